import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { strings } from '../core/i18n/strings';
import { dismissModal, pushScreen, type NavigationHandle } from '../core/navigation/navigation';
import { SCREEN_TAX_CERTIFICATION_CANCEL_CONFIRMATION } from '../core/navigation/routeNames';
import { logout } from '../core/session/logout';
import { useAppSelector } from '../core/store/hooks';
import { canCancel } from '../ui/navigation/headerCancelButtons';
import { HeaderRightButton } from '../ui/navigation/HeaderRightButton';
import { MultilineHeader } from '../ui/navigation/MultilineHeader';
import { Branding } from '../ui/theme/colors';
import { tID } from '../ui/theme/testIds';
import { withWholeFormNames } from './formNames';
import { selectIsReCertifying, selectTaxForm } from './taxCertificationSlice';
import { getHeaderSubtitle, getHeaderTitle } from './taxCertificationSteps';

const styles = StyleSheet.create({ button: { color: Branding.primary.base.background } });

/** Names the form, and tells how far the participant has come with it. */
export const TaxCertificationHeader = ({ currentStep }: { readonly currentStep: string }) => {
  const form = useAppSelector(selectTaxForm);

  return (
    <MultilineHeader
      forceLightTheme
      subtitle={getHeaderSubtitle(form, currentStep)}
      title={withWholeFormNames(getHeaderTitle(form))}
    />
  );
};

type HeaderButtonProps = { readonly navigation: NavigationHandle };

/** At sign-in the app cannot be used without a certification, so this offers other ways to one. */
export const TaxCertificationHeaderCancelButton = ({ navigation }: HeaderButtonProps) => {
  const isReCertifying = useAppSelector(selectIsReCertifying);

  return (
    canCancel(useRoute()) && (
      <HeaderRightButton
        onPress={() =>
          isReCertifying
            ? dismissModal(navigation)
            : pushScreen(SCREEN_TAX_CERTIFICATION_CANCEL_CONFIRMATION, {})
        }
        testID={tID('taxCertificationHeaderCancelButton')}
        text={strings.button_cancel}
        textStyle={styles.button}
      />
    )
  );
};

export const TaxCertificationHeaderSignOutButton = ({ navigation }: HeaderButtonProps) => {
  const isReCertifying = useAppSelector(selectIsReCertifying);

  return (
    <HeaderRightButton
      onPress={() => (isReCertifying ? dismissModal(navigation) : logout(false))}
      testID={tID('taxCertificationHeaderSignOutButton')}
      text={isReCertifying ? strings.button_cancel : strings.settingsOverview_logout}
      textStyle={styles.button}
    />
  );
};
