/*
 * Shows one labelled figure of a fund as a row, with quantityValueText turning the datum into text
 * for the display type.
 */
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { OvKeyValueRow } from '../../ui/rows/OvKeyValueRow';
import type { DisplayType } from '../displayType';
import type { QuantityValue } from '../portfolioRecords';
import { quantityValueText } from './savingsPlanFundRows';

type PortfolioQuantityValueDatumComponentProps = {
  readonly label: string;
  /**
   * Passed on even when undefined, so quantityValueText has to cope with a missing figure.
   */
  readonly datum: QuantityValue | undefined;
  readonly displayType: DisplayType;
  readonly simpleFundInfo: SimpleFundInfo | undefined;
};

export const PortfolioQuantityValueDatumComponent = ({
  label,
  datum,
  displayType,
  simpleFundInfo,
}: PortfolioQuantityValueDatumComponentProps) => (
  <OvKeyValueRow
    leftText={label}
    preferLabelWrap
    rightText={quantityValueText(datum, displayType, simpleFundInfo)}
  />
);
