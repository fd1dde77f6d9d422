/*
 * Shows the total market value of a retail account in large type, with one line per share holding
 * below it. It only formats what the account carries.
 */
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { formatJsonMoney, formatJsonNumberFP } from '../../core/values/formatNumbers';
import { formatString } from '../../core/values/formatString';
import { LargeText } from '../../ui/theme/LargeText';
import { ovTypography } from '../../ui/theme/typography';
import type { RetailAccount } from '../portfolioQueries';

const styles = StyleSheet.create({
  box: { alignItems: 'center', padding: 16 },
  title: ovTypography('Body'),
  value: { ...ovTypography('H5'), marginBottom: 8 },
  shares: ovTypography('Small'),
});

/** What a retail account is worth, and the shares in it. */
export const PortfolioRetailAccountDetailsTotalRow = ({
  retailAccount: { totalMarketValue, shareHoldings },
}: {
  /**
   * `shareHoldings` may be absent, and then only the value is shown. A single holding gives just
   * its quantity; with two or more, each line also names its symbol to tell them apart. The key
   * joins symbol and exchange, so one symbol held on two exchanges still gives two distinct keys.
   */
  readonly retailAccount: RetailAccount;
}) => (
  <View style={styles.box}>
    <Text style={styles.title}>{strings.portfolio_retailAccount_details_totalValue}</Text>
    <LargeText style={styles.value}>{formatJsonMoney(totalMarketValue)}</LargeText>
    {shareHoldings?.map(({ symbol, exchange, quantity }) => (
      <Text key={`${symbol}:${exchange}`} style={styles.shares}>
        {shareHoldings.length === 1
          ? formatString(
              strings.portfolio_retailAccount_details_shares,
              formatJsonNumberFP(quantity),
            )
          : formatString(
              strings.portfolio_retailAccount_details_multiFundShares,
              formatJsonNumberFP(quantity),
              symbol,
            )}
      </Text>
    ))}
  </View>
);
