/*
 * Draws one quantity field for each money source of the chosen fund, under a heading and the
 * price. The typed values live in the quantity data of the chosen fund: each field reads its own
 * entry from there, and an edit sends back a new version of the whole data. The limits and the
 * marking of wrong input come from the same rules that validate the page, so field and page agree.
 */
import { Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { errorAtField } from '../../framework/pageErrors';
import { TxStyles } from '../../framework/TxStyles';
import { TxPriceHeader } from '../../quotes/TxPriceHeader';
import { getMaximum, getSourceError } from '../quantityRules';
import type { LaunchMoneySource } from '../withdrawalAnswers';
import { quantityOfSource, withQuantity } from '../withdrawalQuantities';
import { getAvailableAmountText } from '../withdrawalTexts';
import type { FundPageProps } from './FundPageProps';
import { QuantityField } from './QuantityField';
import { WithdrawalSpfQuantityEntryHeader } from './WithdrawalSpfQuantityEntryHeader';

type WithdrawalSpfQuantityEntryContentProps = FundPageProps & {
  /** False where the page asks for something else first. */
  readonly autoFocusKeyboardIfSingleMoneySource?: boolean;
};

/** Asks how many shares, or how much cash, of each money source. */
export const WithdrawalSpfQuantityEntryContent = ({
  chosen,
  autoFocusKeyboardIfSingleMoneySource = true,
  errors,
  setQuantities,
  checkPage,
  handleNext,
}: WithdrawalSpfQuantityEntryContentProps) => {
  const { fund, simpleFundInfo, withdrawalMode, quantityRawData } = chosen;
  // A fund without money sources gives a page with no fields rather than a failure.
  const moneySources = fund.moneySources ?? [];
  const isTransferOfShares = withdrawalMode === 'TRANSFER_SHARES';
  // Decides two things at once: whether the field takes the focus, and whether submitting from the
  // keyboard moves on to the next page. With several fields, or with the focus turned off by the
  // caller, neither happens.
  const isOnlyField = autoFocusKeyboardIfSingleMoneySource && moneySources.length === 1;

  // A transfer of shares can show two lines, the whole shares that can go and the quantity held.
  // The finished texts are compared, so the second line is left out when it would repeat the
  // first.
  const availableTexts = (source: LaunchMoneySource): readonly string[] => {
    if (!isTransferOfShares) {
      return [getAvailableAmountText(source, simpleFundInfo)];
    }
    const template = strings.withdrawal_withdrawableQuantity_sharesHeld;
    const available = getAvailableAmountText(source, simpleFundInfo, { isWhole: true });
    const held = getAvailableAmountText(source, simpleFundInfo, { template });
    // Where some are restricted, both tell the same.
    return available === held ? [available] : [available, held];
  };

  return (
    <View>
      <WithdrawalSpfQuantityEntryHeader chosen={chosen} />
      <TxPriceHeader simpleFundInfo={simpleFundInfo} />
      <ListRowSeparator />
      {moneySources.map(source => {
        // What can be typed at most depends on the mode: of 10.75 held, a sale may take 10.75, but
        // a transfer of shares only 10.
        const { moneySource, withdrawableIncludingRestricted: held } = source;
        // Empty when the fund hides its money sources or the source has no label; the empty text
        // then also suppresses the heading above the field.
        const label = (!fund.moneySourcesHidden && source.moneySourceLabel) || '';
        return (
          <View
            accessibilityLabel={simpleFundInfo.cash ? undefined : 'Quantity Input Container'}
            key={moneySource}
          >
            <QuantityField
              autoFocus={isOnlyField}
              availableTexts={availableTexts(source)}
              checkPage={checkPage}
              chosen={chosen}
              error={errorAtField(errors, moneySource)}
              isWrong={quantity => !!getSourceError(quantity, source, chosen)}
              maximum={getMaximum(held, chosen)}
              name={label}
              onChange={quantity =>
                setQuantities(withQuantity(quantityRawData, moneySource, quantity))
              }
              onSubmit={isOnlyField ? handleNext : undefined}
              value={quantityOfSource(quantityRawData, moneySource).quantity}
            >
              {label !== '' && (
                <View style={TxStyles.quantityInputSimpleHeader}>
                  <Text style={TxStyles.quantityInputSimpleHeaderText}>{label}</Text>
                </View>
              )}
            </QuantityField>
          </View>
        );
      })}
    </View>
  );
};
