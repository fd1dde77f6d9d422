/*
 * Sorts a price change into up, down or level and gives each outcome its background colour from
 * the theme, so that a caller goes from change to move to colour.
 */
import type { ColorText } from '../../../packages/utility/colors';
import {
  isJsonNumberNegative,
  isJsonNumberPositive,
  type JsonNumber,
} from '../../core/values/money';
import type { Maybe } from '../../core/values/valueTests';
import { Colors } from './colors';

/** How a price has moved, by its change in money or in percent. */
export type PriceMove = 'up' | 'down' | 'level';

/**
 * Level is what remains when neither test holds, as for a change of zero.
 */
export const priceMoveOf = (change: Maybe<JsonNumber>): PriceMove => {
  if (isJsonNumberNegative(change)) {
    return 'down';
  }
  return isJsonNumberPositive(change) ? 'up' : 'level';
};

/**
 * The Record type makes the compiler ask for a colour as soon as PriceMove gains a member.
 */
export const PRICE_MOVE_COLORS: Readonly<Record<PriceMove, ColorText>> = {
  up: Colors.stockPositiveBackground,
  down: Colors.stockNegativeBackground,
  level: Colors.stockNeutralBackground,
};
