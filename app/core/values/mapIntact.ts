import { log } from '../net/requests';

/** The rows of a list, without those that cannot be worked out of their records. */
export const mapIntact = <Item, Row>(
  items: readonly Item[],
  toRow: (item: Item, index: number) => Row,
): readonly Row[] =>
  items.flatMap((item, index) => {
    try {
      return [toRow(item, index)];
    } catch (failure) {
      log('A row is left out', failure);
      return [];
    }
  });

/** All that the given rules find; one that fails leaves out only what it would have found. */
export const gatherIntact = <Row>(...rules: readonly (() => readonly Row[])[]): readonly Row[] =>
  mapIntact(rules, find => find()).flat();
