/*
 * Shows the running total of the chosen tranches and marks it when the fund's rules reject it.
 * Readability, total and rule errors are worked out anew on each render from the chosen fund. A
 * bubble is added in the one case where a missing whole number is the sole complaint.
 */
import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import { isJsonNumberZero } from '../../../core/values/money';
import { AnnouncedView } from '../../../ui/messages/AnnouncedView';
import { ErrorBubble } from '../../../ui/messages/ErrorBubble';
import { Colors } from '../../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { validateSpfQuantityByTranche } from '../quantityRules';
import { totalQuantity } from '../withdrawalQuantities';
import type { FundPageProps } from './FundPageProps';

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-end',
    backgroundColor: Colors.contentBackground,
    borderTopColor: Colors.hairlineSeparator,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  text: { ...ovTypography('Body'), color: Colors.bodyText },
  total: { ...ovFontStyle('bold'), fontVariant: ['tabular-nums'] },
  wrong: { color: Colors.inputErrorText },
});

/** What the acquisitions add up to while they are chosen. */
export const WithdrawalShareTotal = ({ chosen }: Pick<FundPageProps, 'chosen'>) => {
  const { quantityRawData, withdrawalMode } = chosen;
  // One unreadable entry is enough to show the error text instead of a sum. Without any tranches
  // this is true, as every holds for an empty list.
  const isReadable = quantityRawData.moneySources.every(({ specifiedTranches }) =>
    specifiedTranches.every(({ quantity }) => quantity.isValid),
  );
  const total = totalQuantity(quantityRawData);
  const errors = validateSpfQuantityByTranche(chosen);
  // A total of zero is not marked, even if the rules report errors, because nothing has been
  // chosen yet.
  const isValid = isReadable && (isJsonNumberZero(total) || errors.length === 0);

  const [error, ...others] = errors;
  // Two or more errors give an empty message, and so no bubble.
  const message = typeof error === 'object' && others.length === 0 ? error.message : '';
  // Recognized by comparing texts, so the rules must report these very strings.
  const mustBeWhole =
    (withdrawalMode === 'TRANSFER_SHARES' &&
      message === strings.txWorkflow_errorMessage_enterWholeNumber) ||
    (withdrawalMode === 'SELL_SHARES_REALTIME' &&
      message === strings.txWorkflow_errorMessage_quantityMustBeWholeOrAll);

  const label = asLabel(strings.general_total);
  const sum = isReadable ? formatExactNumber(total) : strings.general_error;

  // At zero the announcement is empty, while the sum is still drawn.
  return (
    <View style={styles.row}>
      <AnnouncedView message={isReadable && isJsonNumberZero(total) ? '' : label + sum}>
        <Text style={styles.text}>
          {label}
          <Text style={[styles.total, !isValid && styles.wrong]}>{sum}</Text>
        </Text>
      </AnnouncedView>
      {mustBeWhole && (
        <ErrorBubble errorMessage={strings.txWorkflow_errorMessage_transferMustBeWhole} />
      )}
    </View>
  );
};
