import { render, screen } from '@testing-library/react-native';

import { PortfolioGrantList } from './PortfolioGrantList';

const fund = { fundPK: '1', shortName: 'F', longName: 'Fund', unitBased: false, cash: false };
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
  render(<PortfolioGrantList grants={[{ ...grant, ...changes }]} simpleFundInfos={[fund]} />);
  expect(screen.getByText('OPT-1')).toBeOnTheScreen();
  expect(screen.queryAllByText('1,200 Outstanding')).toHaveLength(times);
});
