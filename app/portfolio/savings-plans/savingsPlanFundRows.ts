import { strings } from '../../core/i18n/strings';
import { formatJsonMoney, formatJsonNumber } from '../../core/values/formatNumbers';
import { isJsonNumberZero } from '../../core/values/money';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import type { DisplayType } from '../displayType';
import type { QuantityValue, SavingsPlanFundChunkDetail } from '../portfolioRecords';

/** A line of a fund's holding: the header of a section, or an amount. */
export type FundRow =
  | { readonly header: string }
  | { readonly label: string; readonly datum: QuantityValue | undefined };

/** Money that the fund holds is money however amounts are shown. */
export const quantityValueText = (
  datum: QuantityValue | undefined,
  displayType: DisplayType,
  fund: SimpleFundInfo | undefined,
): string =>
  displayType === 'VALUE' || fund?.cash
    ? formatJsonMoney(datum?.value)
    : formatJsonNumber(datum?.quantity);

const totalRow = ({ total }: SavingsPlanFundChunkDetail, displayType: DisplayType): FundRow => ({
  label: displayType === 'VALUE' ? strings.portfolio_espp_total : strings.portfolio_totalShares,
  datum: total,
});

/** A UK incentive plan: what of the available shares would be taxed. */
export const getMainDataRowsSip = (
  fund: SavingsPlanFundChunkDetail,
  displayType: DisplayType,
): readonly FundRow[] => [
  totalRow(fund, displayType),
  { header: strings.portfolio_espp_available },
  { label: strings.portfolio_espp_subjectToTax, datum: fund.availableSubjectToTax },
  { label: strings.portfolio_espp_freeFromTax, datum: fund.availableFreeFromTax },
];

/** Every other plan: sections for what is vested, restricted and bought with which money. */
export const getMainDataRowsNonSip = (
  fund: SavingsPlanFundChunkDetail,
  displayType: DisplayType,
): readonly FundRow[] => {
  const { available, availableIncludingRestricted, unvested, restricted, moneySources } = fund;
  return [
    totalRow(fund, displayType),
    { label: strings.portfolio_espp_available, datum: available },
    // Compared as texts: "100" and "100.0" count as different.
    ...(available?.quantity === availableIncludingRestricted?.quantity
      ? []
      : [
          {
            label: strings.portfolio_espp_availableIncludingRestricted,
            datum: availableIncludingRestricted,
          },
        ]),
    // A section is left out when nothing is unvested or restricted, not when that is unknown.
    ...(isJsonNumberZero(unvested?.quantity)
      ? []
      : [
          { header: strings.portfolio_espp_vestingHeader },
          { label: strings.portfolio_espp_vested, datum: fund.vested },
          { label: strings.portfolio_espp_unvested, datum: unvested },
        ]),
    ...(isJsonNumberZero(restricted?.quantity)
      ? []
      : [
          { header: strings.portfolio_espp_restrictionHeader },
          { label: strings.portfolio_espp_unrestricted, datum: fund.unrestricted },
          { label: strings.portfolio_espp_restricted, datum: restricted },
        ]),
    ...(fund.moneySourceBreakdownToBeShown && moneySources?.length
      ? [
          { header: strings.portfolio_espp_typeOfMoney },
          ...moneySources.map(({ moneySourceLabel, total }) => ({
            label: moneySourceLabel,
            datum: total,
          })),
        ]
      : []),
  ];
};
