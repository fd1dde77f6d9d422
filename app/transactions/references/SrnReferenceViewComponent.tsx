/*
 * Lays out an entry of the register as rows of label and value; name and number have their rows
 * even when empty, delivery method and address only when present.
 */
import { strings } from '../../core/i18n/strings';
import { formatAddress } from '../../core/values/formatAddress';
import { OvKeyValueRow } from '../../ui/rows/OvKeyValueRow';
import { getI18nRow } from './referenceRows';
import type { SrnReference } from './referenceRecords';

type SrnReferenceViewComponentProps = {
  readonly srnReference: SrnReference;
  /**
   * Stands as the label of a row without a value, ahead of the others; an empty name adds no row,
   * just as an absent one.
   */
  readonly deliveryMethodName?: string;
};

/** An entry in the register of shareholders to be read, its number in full. */
export const SrnReferenceViewComponent = ({
  srnReference: { registeredName, accountNumber, address },
  deliveryMethodName,
}: SrnReferenceViewComponentProps) => (
  <>
    {deliveryMethodName ? <OvKeyValueRow leftText={deliveryMethodName} preferLabelWrap /> : null}
    <OvKeyValueRow
      leftText={strings.srnReference_registeredName}
      preferLabelWrap
      rightText={registeredName}
    />
    <OvKeyValueRow
      leftText={strings.srnReference_srnAccountNumber}
      preferLabelWrap
      rightText={accountNumber}
    />
    {address ? getI18nRow('srnReference_registeredAddress', formatAddress(address)) : null}
  </>
);
