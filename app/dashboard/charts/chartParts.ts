import { joinList } from '../../core/i18n/joining';
import { formatJsonMoneyCustomPrecision } from '../../core/values/formatNumbers';
import { roundJsonMoney, roundNumStr, type JsonMoney } from '../../core/values/money';

/** A slice, or a piece of a bar: what a tap on it shows above the chart. */
export interface ChartPart {
  readonly key: string;
  readonly heroSubtitle: string;
  readonly value: JsonMoney;
}

/** What a chart shows as selected, and what a tap on one of its parts does. */
export interface ChartSelection {
  readonly selectedKey: string | undefined;
  readonly handleSelect: (part: ChartPart, isSelected: boolean) => void;
}

export const wholeMoneyText = (value: JsonMoney): string =>
  formatJsonMoneyCustomPrecision(roundJsonMoney(value), 0, 0);

/** For the size of a part; below zero there is nothing to draw. */
export const drawnNumber = ({ amount }: JsonMoney): number =>
  Math.max(0, Number(roundNumStr(amount)));

/** What a screen reader says of the part. */
export const spokenText = ({ heroSubtitle, value }: ChartPart): string =>
  joinList(heroSubtitle, wholeMoneyText(value));
