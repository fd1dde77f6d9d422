/*
 * Checks the rounding of parts, the treatment of negative amounts and the space above each bar.
 */
import { toJsonMoney } from '../../core/values/money';
import { stackedBars } from './chartBars';

test('parts are drawn to one scale, and the highest bar fills its room', () => {
  const column = (...amounts: readonly string[]) => ({
    label: '',
    values: amounts.map(amount => toJsonMoney(amount, 'USD')),
    heroSubtitles: [],
  });
  const bars = stackedBars({
    stackedColors: [],
    columns: [column('10.4', '-5'), column('20', '9.5'), column('0', '0')],
  });
  // The second bar is highest with 20 + 10 = 30, so the first lacks 20.
  expect(bars.map(({ parts, space }) => [...parts.map(({ size }) => size), space])).toEqual([
    [10, 0, 20],
    [20, 10, 0],
    [0, 0, 30],
  ]);
});
