import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatQuarrowMoney, formatQuarrowPrice } from '../../core/values/formatNumbers';
import { PageTitle } from '../../ui/pages/PageTitle';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import type { GrantAgreementOverview } from './grantAgreementApi';

const styles = StyleSheet.create({
  box: { marginBottom: 24 },
  title: { ...ovTypography('H5'), textAlign: 'center' },
  subtitle: { ...ovTypography('Body'), marginTop: 4, textAlign: 'center' },
});

type Figures = NonNullable<GrantAgreementOverview['grantOverview']>;

/** What was granted: its value where the company tells one, else how many units and at which price. */
export const GrantDetails = ({ figures }: { readonly figures: Figures }) => {
  const { awardName, fundName, grantPrice, quantity, totalValue } = figures;

  return totalValue ? (
    <View style={styles.box}>
      <PageTitle style={styles.title} testID={tID('totalValue')}>
        {formatQuarrowMoney(totalValue)}
      </PageTitle>
      <Text style={styles.subtitle} testID={tID('awardName')}>
        {awardName}
      </Text>
    </View>
  ) : (
    <View style={styles.box}>
      <PageTitle style={styles.title} testID={tID('quantityAwardNameMessage')}>
        {[quantity, awardName].filter(Boolean).join(' ')}
        {grantPrice && (
          <Text testID={tID('grantPrice')}>
            {` ${strings.grant_agreement_at_label} ${formatQuarrowPrice(grantPrice)}`}
          </Text>
        )}
      </PageTitle>
      <Text style={styles.subtitle} testID={tID('fundName')}>
        {fundName}
      </Text>
    </View>
  );
};
