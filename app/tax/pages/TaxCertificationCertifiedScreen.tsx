/*
 * Shows a certified result with a single button that ends the workflow. Local state drives the
 * button's spinner from the press until the dispatched ending is done.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { useAppDispatch } from '../../core/store/hooks';
import certifiedDocument from '../../images/common/document_certified.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { SafeAreaWrapper } from '../../ui/pages/SafeAreaWrapper';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { endTaxCertificationWorkflow, type AskingPage } from '../taxCertificationActions';
import { taxStyles } from './TaxPage';

/**
 * result takes all the height that the button leaves, which centres the picture and the title
 * above it and keeps the button at the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.contentBackground },
  result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  button: { padding: 16 },
});

export const TaxCertificationCertifiedScreen = (page: AskingPage) => {
  const dispatch = useAppDispatch();
  const [isEnding, setIsEnding] = useState(false);

  // The flag is set before the await, so the spinner shows while the ending runs, and cleared
  // after it, so the button is usable again if the page is still open.
  const finish = async () => {
    setIsEnding(true);
    await dispatch(endTaxCertificationWorkflow(page));
    setIsEnding(false);
  };

  return (
    <SafeAreaWrapper hasBottomInset hasTopInset style={styles.page}>
      <View style={styles.result}>
        <Image source={certifiedDocument} />
        <PageTitle style={taxStyles.fact}>{strings.tax_certification_certified}</PageTitle>
      </View>
      <View style={styles.button}>
        <PrimaryButton
          onPress={() => void finish()}
          showSpinner={isEnding}
          text={strings.tax_certification_finish}
        />
      </View>
    </SafeAreaWrapper>
  );
};
