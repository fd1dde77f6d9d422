/*
 * Checks how many decimals the price of a company value shows.
 */
import { render, screen } from '@testing-library/react-native';

import { toJsonMoney } from '../../core/values/money';
import { FMVQuote } from './FMVQuote';

// A price below a cent keeps its four decimals, while 14.7 is padded to two.
test.each([
  ['0.0045', '0.0045'],
  ['14.7', '14.70'],
])('a share worth %s dollars reads %s', (amount, text) => {
  render(<FMVQuote fundName="" lastUpdatedDate="" quoteMoney={toJsonMoney(amount, 'USD')} />);
  expect(screen.getByTestId('quoteContainerMoneyHeaderValue')).toHaveTextContent(text);
});
