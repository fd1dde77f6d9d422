/*
 * Checks when a grant's row says what is outstanding. Each case changes at most one field of a
 * live grant: "1200" must read "1,200 Outstanding" only if the grant is live and its fund is
 * listed, while the grant number shows in every case.
 */
import { render, screen } from '@testing-library/react-native';

import { testFund } from '../testPortfolio';
import { PortfolioGrantList } from './PortfolioGrantList';

const grant = {
  employeeGrantPK: '1',
  grantNumber: 'OPT-1',
  grantDate: '2024-01-05',
  expired: false,
  outstandingQuantity: '1200',
  fundPK: '1',
};

test.each([
  [1, 'is live', {}],
  [0, 'has expired', { expired: true }],
  [0, 'is in a fund that the service forgot to list', { fundPK: '2' }],
])('says %s times what is outstanding when a grant %s', (times, _, changes) => {
  render(
    <PortfolioGrantList grants={[{ ...grant, ...changes }]} simpleFundInfos={[testFund('1')]} />,
  );
  expect(screen.getByText('OPT-1')).toBeOnTheScreen();
  expect(screen.queryAllByText('1,200 Outstanding')).toHaveLength(times);
});
