/*
 * Turns pairs of a catalogue key and a value into rows of the UI. A section can be put together as
 * plain `ReferenceRow` data, with empty fields dropped, and `getI18nRows` makes elements of it at
 * the end.
 */
import { strings, type StringCatalogueTable } from '../../core/i18n/strings';
import type { Maybe } from '../../core/values/valueTests';
import { OvKeyValueRow } from '../../ui/rows/OvKeyValueRow';
import { tID } from '../../ui/theme/testIds';

/** A row with a text of the catalogue as label. The prefix tells rows of two sections apart. */
export const getI18nRow = (
  labelKey: keyof StringCatalogueTable,
  value: Maybe<string>,
  keyPrefix?: string,
) => {
  const id = keyPrefix ? `${keyPrefix}_${labelKey}` : labelKey;
  return (
    <OvKeyValueRow key={id} leftText={strings[labelKey]} rightText={value ?? ''} testID={tID(id)} />
  );
};

export type ReferenceRow = readonly [
  labelKey: keyof StringCatalogueTable,
  value: string | undefined,
];

/**
 * An empty string counts as unfilled, just like undefined. The result is a list of one or none, so
 * that it can be spread into a longer list.
 */
export const rowIfFilled = (...row: ReferenceRow): readonly ReferenceRow[] => (row[1] ? [row] : []);

export const getI18nRows = (rows: readonly ReferenceRow[], keyPrefix?: string) =>
  rows.map(([labelKey, value]) => getI18nRow(labelKey, value, keyPrefix));
