import { log } from '../log';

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

/** Those that a rule picks; one about which it cannot be told is left out. */
export const filterIntact = <Item, Picked extends Item>(
  items: readonly Item[],
  isPicked: (item: Item) => item is Picked,
): readonly Picked[] => mapIntact(items, item => (isPicked(item) ? [item] : [])).flat();

/** All that the given rules find; one that fails leaves out only what it would have found. */
export const gatherIntact = <Row>(...rules: readonly (() => readonly Row[])[]): readonly Row[] =>
  mapIntact(rules, find => find()).flat();
