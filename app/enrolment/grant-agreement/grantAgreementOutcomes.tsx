import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import type { ReactNode } from 'react';

import { appUsesFeature, DOCUMENTS_SECTION } from '../../core/brand/featureFlags';
import { endSentence, joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import {
  dismissModal,
  navigateToNestedTabScreen,
  type NavigationHandle,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_DOCUMENT_CATEGORY_LIST,
  type SCREEN_GRANT_AGREEMENT_DECLINED,
  type SCREEN_GRANT_AGREEMENT_SUCCESS,
} from '../../core/navigation/routeNames';
import { SETTINGS_TAB } from '../../core/session/tabsSlice';
import { useAppSelector } from '../../core/store/hooks';
import acceptedImage from '../../images/branded/grant-accept.png';
import declinedImage from '../../images/branded/grant-decline.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { formatStringWithElements } from '../../ui/theme/styledTemplates';
import { tID } from '../../ui/theme/testIds';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { selectGrant } from './grantAgreementSlice';

const styles = StyleSheet.create({
  image: { aspectRatio: 1.5, height: 'auto', width: '100%' },
  texts: { padding: 16 },
  title: { ...ovTypography('H5'), marginBottom: 8, textAlign: 'center' },
  message: { ...ovTypography('Body'), textAlign: 'center' },
  grantName: ovFontStyle('bold'),
  hint: {
    ...ovTypography('Small'),
    marginBottom: 16,
    paddingHorizontal: 16,
    textAlign: 'center',
  },
  link: { color: Colors.hyperlinkColor, textDecorationLine: 'underline' },
});

type OutcomeProps = {
  readonly navigation: NavigationHandle;
  readonly image: ImageSourcePropType;
  readonly name: 'grantAgreementAccept' | 'grantAgreementDecline';
  readonly children: ReactNode;
  readonly hint?: ReactNode;
};

const Outcome = ({ navigation, image, name, children, hint }: OutcomeProps) => (
  <OvOuterScrollView
    backgroundColor={Colors.contentBackground}
    footer={
      <Footer>
        <PrimaryButton
          onPress={() => dismissModal(navigation)}
          testID={`${name}DoneButton`}
          text={strings.button_done}
        />
      </Footer>
    }
    footerNote={hint}
  >
    <Image source={image} style={styles.image} testID={tID(`${name}Image`)} />
    <View style={styles.texts}>{children}</View>
  </OvOuterScrollView>
);

const GrantName = () => {
  const grant = useAppSelector(selectGrant);

  return (
    <Text style={styles.grantName} testID={tID('grantAgreementAcceptName')}>
      {grant?.grantName}
    </Text>
  );
};

export const GrantAgreementSuccessScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_GRANT_AGREEMENT_SUCCESS>) => {
  const showDocuments = () =>
    navigateToNestedTabScreen(navigation, SETTINGS_TAB, SCREEN_DOCUMENT_CATEGORY_LIST, false);

  return (
    <Outcome
      hint={
        appUsesFeature(DOCUMENTS_SECTION) && (
          <Text style={styles.hint}>
            {formatStringWithElements(
              strings.grant_agreement_documents_link_message,
              <Text
                accessibilityRole="link"
                onPress={showDocuments}
                style={styles.link}
                testID={tID('accountDocumentsLink')}
              >
                {strings.grant_agreement_documents_link_label}
              </Text>,
            )}
          </Text>
        )
      }
      image={acceptedImage}
      name="grantAgreementAccept"
      navigation={navigation}
    >
      <PageTitle style={styles.title} testID={tID('grantAgreementAcceptTitle')}>
        {strings.grant_agreement_accept_success_title}
      </PageTitle>
      <Text style={styles.message} testID={tID('grantAgreementAcceptMessage')}>
        {formatStringWithElements(
          joinPhrases(strings.grant_agreement_accept_success_message, '{0}'),
          <GrantName />,
        )}
      </Text>
    </Outcome>
  );
};

export const GrantAgreementDeclinedScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_GRANT_AGREEMENT_DECLINED>) => (
  <Outcome image={declinedImage} name="grantAgreementDecline" navigation={navigation}>
    <PageTitle style={styles.message} testID={tID('grantAgreementDeclineMessage')}>
      {formatStringWithElements(
        joinPhrases(
          strings.grant_agreement_decline_message,
          endSentence('{0}'),
          strings.grant_agreement_decline_submessage,
        ),
        <GrantName />,
      )}
    </PageTitle>
  </Outcome>
);
