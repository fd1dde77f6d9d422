/*
 * Shows in the settings that the participant is certified, with the form and the date, and offers
 * to certify again. The record comes from the store: the screen asks for it on mounting, shows a
 * loading page during a refresh, and otherwise leaves it to RecordPage to hand the data to the
 * card. The button only opens the modal; the certification itself runs there.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { endSentence, joinPhrases } from '../core/i18n/joining';
import { dialectOfStrings, strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import { SCREEN_TAX_CERTIFICATION_MODAL } from '../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { loadIfNeeded } from '../core/store/loadRequest';
import { formatDate, formatLongJsonLocalDate } from '../core/values/formatDates';
import { withoutBreaks } from '../core/values/formatString';
import awardRibbon from '../images/taxCertification/award-ribbon.png';
import { PrimaryButton } from '../ui/buttons/buttonVariants';
import { OvOuterScrollView } from '../ui/pages/OvOuterScrollView';
import { OvSimpleLoadingScreen } from '../ui/pages/OvSimpleLoadingScreen';
import { RecordPage } from '../ui/pages/RecordPage';
import { Colors } from '../ui/theme/colors';
import { formatStringWithEmphasis } from '../ui/theme/styledTemplates';
import { ovTypography } from '../ui/theme/typography';
import { withWholeFormNames } from './formNames';
import { startTaxCertificationWorkflow } from './taxCertificationActions';
import type { TaxCertificationData } from './taxCertificationRecords';
import { selectTaxCertificationRequest } from './taxCertificationSlice';
import { getAgreementDate } from './taxForms';

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: Colors.contentBackground },
  panel: { alignItems: 'center', padding: 24, backgroundColor: '#e5f2f7' },
  texts: { alignItems: 'center', gap: 8, padding: 16 },
  title: { ...ovTypography('H6'), textAlign: 'center' },
  message: { ...ovTypography('Body'), textAlign: 'center' },
});

/**
 * Each English dialect, "en_CA" as well as "en_US", gets the month in words, then the day and the
 * year. For other languages that order would read wrongly, so they use the long date of their
 * locale.
 */
const formatCertificationDate = (date: string): string =>
  dialectOfStrings.startsWith('en')
    ? formatDate(date, 'MMMM DD, YYYY')
    : formatLongJsonLocalDate(date);

const Certification = ({ data }: { readonly data: TaxCertificationData }) => {
  // Only "W9" counts as a U.S. person. A missing status or any other type falls to the W-8BEN
  // side. The type is spelt without the hyphen that the form names below carry.
  const isUsPerson = data.certificationStatus?.certificationType === 'W9';
  // Without a date the sentence is left out, while the ribbon and the heading stay.
  const date = getAgreementDate(data, isUsPerson ? 'W-9' : 'W-8BEN');

  // The translated sentence has no place for the date, so "{2}" is joined to its end and filled by
  // the third value. The date thereby closes the sentence, which is why endSentence is applied to
  // it. The first two values switch off the emphasis; the date is passed as a plain text.
  return (
    <View style={styles.card}>
      <View style={styles.panel}>
        <Image source={awardRibbon} />
      </View>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings.tax_certification_certified}
        </Text>
        {date && (
          <Text style={styles.message}>
            {formatStringWithEmphasis(
              joinPhrases(
                strings.settingsOverview_taxCertification_certificationDescription,
                '{2}',
              ),
              { text: isUsPerson ? 'U.S' : 'non-U.S.', highlight: false },
              { text: withWholeFormNames(isUsPerson ? 'W-9' : 'W-8BEN'), highlight: false },
              withoutBreaks(endSentence(formatCertificationDate(date))),
            )}
          </Text>
        )}
      </View>
    </View>
  );
};

/** On which form the participant certified, and the way to do so again. */
export const TaxCertificationSettingsScreen = () => {
  const dispatch = useAppDispatch();
  const request = useAppSelector(selectTaxCertificationRequest);

  useEffect(() => {
    // Loads through the same selector that the screen reads, so a record already there need not be
    // fetched again. Pulling to refresh skips this check and starts the request directly.
    void dispatch(loadIfNeeded(selectTaxCertificationRequest, startTaxCertificationWorkflow));
  }, [dispatch]);

  // Comes before RecordPage, so a refresh hides the old card and the button too.
  if (request.isRefreshing) {
    return <OvSimpleLoadingScreen backgroundColor={Colors.outsideBackground} />;
  }
  return (
    <RecordPage onRefresh={() => void dispatch(startTaxCertificationWorkflow())} record={request}>
      {(data, refreshControl) => (
        <OvOuterScrollView contentContainerStyle={styles.content} refreshControl={refreshControl}>
          <Certification data={data} />
          {data.mobileTaxCertificationEnabled && (
            <PrimaryButton
              onPress={() => pushScreen(SCREEN_TAX_CERTIFICATION_MODAL, {})}
              text={strings.tax_certification_recertify}
            />
          )}
        </OvOuterScrollView>
      )}
    </RecordPage>
  );
};
