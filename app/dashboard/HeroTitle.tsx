/*
 * Stacks a centred title above a large bold amount, which MoneyHeader rounds to whole units
 * because the precision is 0.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { JsonMoney } from '../core/values/money';
import { Colors } from '../ui/theme/colors';
import { ovFontStyle } from '../ui/theme/typography';
import { MoneyHeader } from './MoneyHeader';

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: {
    ...ovFontStyle('bold'),
    color: Colors.bodyTextLight,
    fontSize: 18,
    marginBottom: 6,
    textAlign: 'center',
  },
});

type HeroTitleProps = { readonly title: string; readonly value: JsonMoney };

/**
 * MoneyHeader adds suffixes to the test id it gets, so the figures are found as
 * chartsContainerMoneyHeaderValue and the symbol as chartsContainerMoneyHeaderCurrency.
 */
export const HeroTitle = ({ title, value }: HeroTitleProps) => (
  <View style={styles.column}>
    <Text style={styles.title} testID="chartsContainerHeroTitle">
      {title}
    </Text>
    <MoneyHeader
      fontSizeCurrency={24}
      fontSizeHeader={42}
      fontStyle="bold"
      precision={0}
      testID="chartsContainerMoneyHeader"
      value={value}
    />
  </View>
);
