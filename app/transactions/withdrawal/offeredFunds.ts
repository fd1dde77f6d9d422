import { isPopulatedArray } from '../../core/values/valueTests';
import { getSipChoices } from './sipAllocation';
import { isSipPlanType, type LaunchSavingsPlanFund } from './withdrawalAnswers';
import type { WithdrawalRecord } from './withdrawalRecord';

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

type Asked = Pick<WithdrawalRecord, 'rpcLaunch' | 'withdrawalPreMode'>;

/** The funds that there is something of; one that the service does not describe is none. */
export const getOfferedFunds = ({ rpcLaunch: { payload: launch }, withdrawalPreMode }: Asked) => {
  const mode = withdrawalPreMode === 'SELL_SHARES' ? 'SELL_SHARES_BULK' : withdrawalPreMode;
  return (launch?.savingsPlans ?? []).flatMap(plan =>
    (plan.funds ?? []).flatMap(fund => {
      const info = launch?.simpleFundInfos?.find(({ fundPK }) => fundPK === fund.fundPK);
      if (!launch || !info || !isCounted(fund)) {
        return [];
      }
      // Of an incentive plan that holds less than a whole share, nothing can be transferred.
      if (isSipPlanType(fund.savingsPlanType) && getSipChoices(mode, launch, fund).length === 0) {
        return [];
      }
      // Not every fund names its currency; the steps of its price do.
      const currency = info.currency ?? fund.limitOrderSelectionData?.limitPriceIncrement?.currency;
      return { plan, fund, simpleFundInfo: { ...info, currency } };
    }),
  );
};

/** The only fund that there is needs no choice. */
export const getAutoSelectedSpfPK = (asked: Asked): string | null => {
  const [onlyOne, ...others] = getOfferedFunds(asked);
  return onlyOne && others.length === 0 ? onlyOne.fund.savingsPlanFundPK : null;
};
