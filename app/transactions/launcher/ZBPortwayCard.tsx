/*
 * Tells the market value of one retail account and names the account, with the cell for its app
 * below. The '{1}' joined to the translated phrase takes the second value, the account's type and
 * number, which is set without emphasis; the money is the first value.
 */
import { StyleSheet, View } from 'react-native';

import { joinPhrases } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import { formatJsonMoney } from '../../core/values/formatNumbers';
import type { RetailAccount } from '../../portfolio/portfolioQueries';
import { RetailAccountAppCell } from '../../portfolio/retail/appCells';
import { accountTypeAndNumber } from '../../portfolio/retail/retailAccounts';
import { Card } from '../../ui/rows/Card';
import { formatStringWithEmphasis } from '../../ui/theme/styledTemplates';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';

/**
 * The text has a padding of 16 on three sides but only 4 beneath, where the app cell follows
 * within the same card.
 */
const styles = StyleSheet.create({
  body: { padding: 16, paddingBottom: 4 },
  text: { ...ovTypography('Body'), color: Colors.bodyTextVeryDark },
});

/** Company shares in an account at the Zalbrook firm, which are sold in the app of that account. */
export const ZBPortwayCard = ({ retailAccount }: { readonly retailAccount: RetailAccount }) => (
  <Card>
    <View style={styles.body}>
      <WholeWords style={styles.text}>
        {formatStringWithEmphasis(
          joinPhrases(strings.zbpw_transaction_card_body, '{1}'),
          formatJsonMoney(retailAccount.totalMarketValue),
          { text: accountTypeAndNumber(retailAccount), highlight: false },
        )}
      </WholeWords>
    </View>
    <RetailAccountAppCell holdingsType={retailAccount.holdingsType} />
  </Card>
);
