/*
 * Asks whether to register this phone, showing the name it would be registered under. The name
 * starts from a value that is there at once and is replaced when the lookup brings a better one.
 * Both answers go through `decide`, which locks the buttons while the action runs; a failure comes
 * back through the store as the status "FAILED" and shows as an error bar.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { LinkButton, PrimaryButton, TertiaryButton } from '../../ui/buttons/buttonVariants';
import { InfoDialog } from '../../ui/messages/InfoDialog';
import { ErrorBar } from '../../ui/messages/messageBars';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { BulletPointArray } from '../../ui/rows/bulletPoints';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { findDeviceName, getInitialDeviceName } from './deviceName';
import { addDeviceRegistration, skipDeviceRegistration } from './deviceRegistrationActions';
import { getDeviceRegistrationStatus } from './deviceRegistrationSlice';

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 24 },
  text: ovTypography('Body'),
  label: { ...ovTypography('Small'), color: Colors.paragraphSubTextColour },
  name: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  refusal: { ...ovFontStyle('bold'), fontSize: FontMetrics.largeFontSize },
  refusalBox: { marginTop: 8 },
});

/** Asks after a sign-in whether the phone is the participant's own. */
export const DeviceRegistrationScreen = () => {
  const dispatch = useAppDispatch();
  // The screen does not catch failures itself; it reads the outcome from the store.
  const hasFailed = useAppSelector(state => getDeviceRegistrationStatus(state) === 'FAILED');
  // The function itself is passed, not its result, so React calls it for the first render only.
  const [deviceName, setDeviceName] = useState(getInitialDeviceName);
  const [isExplained, setIsExplained] = useState(false);
  // Undefined while no action runs. Any value disables both buttons, but only "TRUST" shows the
  // spinner.
  const [decision, setDecision] = useState<'TRUST' | 'DECLINE'>();

  // Runs once after the first render. The async work sits in an inner function because an effect
  // may return only a cleanup function, not a promise.
  useEffect(() => {
    const look = async () => {
      const name = await findDeviceName();
      // Without a found name the initial one stays, so the screen does not fall back to an empty
      // name.
      if (name) {
        setDeviceName(name);
      }
    };
    void look();
  }, []);

  // Until all of it is done: a second registration in between would make a second credential.
  const decide = async (made: 'TRUST' | 'DECLINE', action: AppThunk<Promise<void>>) => {
    // Set before the dispatch, so the buttons are locked for the whole run of the action.
    setDecision(made);
    await dispatch(action);
    // Opens the buttons again, so that after a failure the participant can try once more or
    // decline.
    setDecision(undefined);
  };

  // The name is read when the trust button is pressed: one that the lookup finds later changes the
  // text on the screen but not the registration already under way. The explanation opens in a
  // dialog of its own and leaves the decision untouched.
  return (
    <>
      {hasFailed && <ErrorBar message={strings.device_registration_generic_error} />}
      <OvOuterScrollView
        backgroundColor={Colors.contentBackground}
        contentContainerStyle={styles.content}
        footer={
          <Footer hideShadow>
            <PrimaryButton
              isDisabled={decision !== undefined}
              onPress={() => void decide('TRUST', addDeviceRegistration(deviceName))}
              showSpinner={decision === 'TRUST'}
              testID="deviceRegistrationTrustDeviceButton"
              text={strings.device_registration_trust_device}
            />
            <TertiaryButton
              isDisabled={decision !== undefined}
              onPress={() => void decide('DECLINE', skipDeviceRegistration())}
              outerStyle={styles.refusalBox}
              testID="deviceRegistrationDontTrustDeviceButton"
              text={strings.device_registration_dont_trust_device}
              textStyle={styles.refusal}
            />
          </Footer>
        }
      >
        <Text style={styles.text}>{strings.device_registration_text_content_one}</Text>
        <Text style={styles.text}>{strings.device_registration_text_content_two}</Text>
        <View>
          <Text style={styles.label}>{strings.device_registration_device_name}</Text>
          <Text style={styles.name}>{deviceName}</Text>
        </View>
        <LinkButton
          isSentenceCase={false}
          onPress={() => setIsExplained(true)}
          testID="deviceRegistrationDisclaimerLink"
          text={strings.device_registration_disclaimer}
        />
      </OvOuterScrollView>
      <InfoDialog
        isVisible={isExplained}
        requestClose={() => setIsExplained(false)}
        testID="deviceRegistrationDisclaimer"
        title={strings.device_registration_disclaimer}
      >
        <BulletPointArray
          input={[
            strings.device_registration_disclaimer_text_content_one,
            strings.device_registration_disclaimer_text_content_two,
          ]}
        />
      </InfoDialog>
    </>
  );
};
