import { isPopulatedArray, type Maybe } from '../../core/values/valueTests';
import {
  isSipPlanType,
  type LaunchSavingsPlanFund,
  type WithdrawalCreateLaunch,
} from './withdrawalAnswers';

/** Of a fund whose quantities are not all told, nobody can say what may be sold. */
const isCounted = ({
  savingsPlanType,
  moneySources,
  sipAllocationBlocks,
}: LaunchSavingsPlanFund): boolean =>
  isPopulatedArray(moneySources) &&
  (isSipPlanType(savingsPlanType)
    ? (sipAllocationBlocks ?? []).every(({ quantity }) => !!quantity)
    : moneySources.every(source => !!source.withdrawableIncludingRestricted));

/** The funds that there is something of; one that the service does not describe is none. */
export const getOfferedFunds = (launch: Maybe<WithdrawalCreateLaunch>) =>
  (launch?.savingsPlans ?? []).flatMap(plan =>
    (plan.funds ?? []).flatMap(fund => {
      const info = launch?.simpleFundInfos?.find(({ fundPK }) => fundPK === fund.fundPK);
      if (!info || !isCounted(fund)) {
        return [];
      }
      // Not every fund names its currency; the steps of its price do.
      const currency = info.currency ?? fund.limitOrderSelectionData?.limitPriceIncrement?.currency;
      return { plan, fund, simpleFundInfo: { ...info, currency } };
    }),
  );

/** The only fund that there is needs no choice. */
export const getAutoSelectedSpfPK = (launch: Maybe<WithdrawalCreateLaunch>): string | null => {
  const [onlyOne, ...others] = getOfferedFunds(launch);
  return onlyOne && others.length === 0 ? onlyOne.fund.savingsPlanFundPK : null;
};
