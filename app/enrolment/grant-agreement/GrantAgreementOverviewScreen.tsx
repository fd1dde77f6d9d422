import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import {
  pushScreen,
  type NavigationHandle,
  type ScreenProps,
} from '../../core/navigation/navigation';
import {
  SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE,
  type SCREEN_GRANT_AGREEMENT_OVERVIEW,
} from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { isObjectPresent } from '../../core/values/valueTests';
import { convertFileFormatToDocumentType } from '../../documents/documentType';
import { useDocumentOpener } from '../../documents/useDocumentOpener';
import illustration from '../../images/branded/grant_agreement_jumping.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { Checkbox } from '../../ui/inputs/Checkbox';
import { WarningIconTypes, WarningMessageView } from '../../ui/messages/WarningMessageView';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { DocumentListItem } from '../../ui/rows/DocumentListItem';
import { Branding, Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';
import { mustConfirmEach, NOTHING_READ, type Reading } from './acceptanceRules';
import type { GrantAgreementDocument, GrantAgreementOverview } from './grantAgreementApi';
import { selectGrant } from './grantAgreementSlice';
import { GrantDecisionButtons } from './GrantDecisionButtons';
import { GrantDetails } from './GrantDetails';
import { useGrantDecision } from './useGrantDecision';

const styles = StyleSheet.create({
  content: { padding: 16 },
  illustration: { alignSelf: 'center', height: 250, marginBottom: 16, maxWidth: '100%' },
  instruction: { marginBottom: 16 },
  card: {
    borderColor: Colors.cardBorderColor,
    borderRadius: 4,
    borderWidth: 1,
    marginBottom: 8,
    padding: 16,
  },
  cardTitle: ovTypography('H6'),
  grantName: { ...ovTypography('Body'), marginBottom: 16, marginTop: 4 },
  // It speaks of what is above it, not of the next document.
  confirmation: { marginBottom: 12 },
});

/** For documents without a name of their own. */
const DEFAULT_FILE_NAME = 'GrantAgreement.pdf';

const withDocument = (
  documents: ReadonlySet<GrantAgreementDocument>,
  document: GrantAgreementDocument,
  isIn: boolean,
): ReadonlySet<GrantAgreementDocument> => {
  const others = [...documents].filter(other => other !== document);
  return new Set(isIn ? [...others, document] : others);
};

type LoadedOverviewProps = {
  readonly navigation: NavigationHandle;
  readonly grant: GrantAgreementOverview;
};

const LoadedOverview = ({ navigation, grant }: LoadedOverviewProps) => {
  const { grantId, grantAgreement, grantName, grantOverview, otherDocuments = [] } = grant;
  const decision = useGrantDecision(navigation, grant);
  const isDeciding = decision.underWay !== undefined;
  const [reading, setReading] = useState<Reading>(NOTHING_READ);
  const { openDocument, abandonDocument } = useDocumentOpener();
  const hasToConfirm = mustConfirmEach(grant);

  const markAsViewed = (document: GrantAgreementDocument) => () =>
    setReading(known => ({ ...known, viewed: withDocument(known.viewed, document, true) }));

  const openAgreement = () => {
    if (isDeciding) {
      return;
    }
    abandonDocument();
    const markAgreementAsViewed = markAsViewed(grantAgreement);
    if (grantAgreement.fileFormat === 'HTML') {
      const { templateId } = grantAgreement;
      pushScreen(SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE, {
        grantId,
        templateId,
        markAgreementAsViewed,
      });
    } else {
      openDocument(grantAgreement, {
        displayName: strings.grant_agreement_card_title,
        defaultFileName: DEFAULT_FILE_NAME,
        onViewed: markAgreementAsViewed,
      });
    }
  };

  const openOther = (document: GrantAgreementDocument) => () =>
    openDocument(document, {
      displayName: document.templateName,
      defaultFileName: DEFAULT_FILE_NAME,
      onViewed: markAsViewed(document),
      onFailed: markAsViewed(document),
    });

  const confirmation = (
    document: GrantAgreementDocument,
    name: string | undefined,
    testID: string,
  ) =>
    hasToConfirm && (
      <Checkbox
        disabled={isDeciding || !reading.viewed.has(document)}
        label={strings.grant_agreement_read_and_understood_generic_label}
        onToggle={isTicked =>
          setReading(known => ({
            ...known,
            confirmed: withDocument(known.confirmed, document, isTicked),
          }))
        }
        outerStyle={styles.confirmation}
        subject={name}
        testID={testID}
      />
    );

  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      contentContainerStyle={styles.content}
      footer={
        <Footer>
          <GrantDecisionButtons {...decision} grant={grant} reading={reading} />
        </Footer>
      }
    >
      <Image
        resizeMode="contain"
        source={illustration}
        style={styles.illustration}
        testID={tID('grantAgreementJumpingImage')}
      />
      {isObjectPresent(grantOverview) && <GrantDetails figures={grantOverview} />}
      {hasToConfirm && otherDocuments.length > 0 && (
        <View style={styles.instruction}>
          <WarningMessageView
            backgroundColor={`${Branding.warning.lightest.background}33`}
            iconTintColor={Branding.warning.dark.background}
            iconType={WarningIconTypes.infoCircle}
            message={strings.grant_agreement_read_and_understood_description}
            testID="grantAgreement"
          />
        </View>
      )}
      <View style={styles.card}>
        <WholeWords
          accessibilityRole="header"
          style={styles.cardTitle}
          testID={tID('grantAgreementTitle')}
        >
          {strings.grant_agreement_card_title}
        </WholeWords>
        <Text style={styles.grantName} testID={tID('grantAgreementName')}>
          {grantName}
        </Text>
        <PrimaryButton
          isSentenceCase
          onPress={openAgreement}
          testID="viewGrantAgreementButton"
          text={strings.grant_agreement_view_agreement_label}
        />
      </View>
      {confirmation(grantAgreement, strings.grant_agreement_card_title, 'grantAgreement')}
      {otherDocuments.map(document => {
        const name = document.templateName || document.fileName;
        return (
          <View key={document.templateId}>
            <DocumentListItem
              isDisabled={isDeciding}
              name={name}
              onPress={openOther(document)}
              testID="grantAgreementDocument"
              type={convertFileFormatToDocumentType(document.fileFormat)}
            />
            {confirmation(document, name, 'grantAgreementDocument')}
          </View>
        );
      })}
    </OvOuterScrollView>
  );
};

export const GrantAgreementOverviewScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_GRANT_AGREEMENT_OVERVIEW>) => {
  const grant = useAppSelector(selectGrant);

  return grant && <LoadedOverview grant={grant} navigation={navigation} />;
};
