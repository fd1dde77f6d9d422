import { log } from '../net/requests';

/** The rows of a list, without those that cannot be worked out of their records. */
export const mapIntact = <Item, Row>(
  items: readonly Item[],
  toRow: (item: Item) => Row,
): readonly Row[] =>
  items.flatMap(item => {
    try {
      return [toRow(item)];
    } catch (failure) {
      log('A row is left out', failure);
      return [];
    }
  });
