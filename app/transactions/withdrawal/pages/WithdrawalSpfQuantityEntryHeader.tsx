/*
 * Draws the heading of the quantity pages, with the question worded for the kind of withdrawal and
 * the names of the fund and the plan filled in.
 */
import { strings } from '../../../core/i18n/strings';
import { formatStringWithEmphasis } from '../../../ui/theme/styledTemplates';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import type { ChosenFund } from '../chosenFund';
import type { WithdrawalMode } from '../withdrawalAnswers';
import { getFundName } from '../withdrawalTexts';

const questionOf = (withdrawalMode: WithdrawalMode): string => {
  // Both kinds of sale share one question. There is no default case, so under strict type checks a
  // mode added to the type has to be given a question here before this compiles.
  switch (withdrawalMode) {
    case 'SELL_SHARES_REALTIME':
    case 'SELL_SHARES_BULK':
      return strings.withdrawal_withdrawalQuantity_headerSell;
    case 'TRANSFER_SHARES':
      return strings.withdrawal_withdrawalQuantity_headerTransferShares;
    case 'TRANSFER_CASH':
      return strings.withdrawal_withdrawalQuantity_headerTransferCash;
  }
};

/** Asks how much of which fund. */
export const WithdrawalSpfQuantityEntryHeader = ({
  chosen: { withdrawalMode, simpleFundInfo, plan },
}: {
  readonly chosen: ChosenFund;
}) => (
  <TxPageHeader testID="howManySharesContainer" textTestID="howManySharesQuestion">
    {formatStringWithEmphasis(
      questionOf(withdrawalMode),
      getFundName(simpleFundInfo),
      plan.savingsPlanName,
    )}
  </TxPageHeader>
);
