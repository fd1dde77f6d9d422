import { OvDisclosureRow } from '../../../ui/rows/OvDisclosureRow';
import { OvKeyValueRow } from '../../../ui/rows/OvKeyValueRow';

export interface DetailRow {
  readonly label: string;
  readonly value?: string;
  /** The label has the free width, and the value only what it needs. */
  readonly preferLabelWrap?: boolean;
  readonly open?: () => void;
  /** Lines up with the rows around it that open something. */
  readonly isAmongLinks?: boolean;
}

/** Those that have a value to show. */
export const filledRows = (...rows: readonly DetailRow[]): readonly DetailRow[] =>
  rows.filter(({ value }) => value);

export const DetailRows = ({ rows }: { readonly rows: readonly DetailRow[] }) =>
  rows.map(({ label, value, preferLabelWrap, open, isAmongLinks }, index) =>
    open ? (
      <OvDisclosureRow key={index} leftText={label} onPress={open} rightText={value} />
    ) : (
      <OvKeyValueRow
        disclosureIndicator={isAmongLinks ? 'invisible' : undefined}
        key={index}
        leftText={label}
        preferLabelWrap={preferLabelWrap}
        rightText={value}
      />
    ),
  );
