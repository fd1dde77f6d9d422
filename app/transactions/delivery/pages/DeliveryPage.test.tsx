/*
 * Checks which cheque currencies the company executive page offers, depending on how the cash
 * itself is delivered.
 */
import { render, screen } from '@testing-library/react-native';

import { DeliveryPage } from './DeliveryPage';

const CHEQUE = 'CASH_MAIL_TO_PARTICIPANT';

// If the cash is paid by cheque in USD, only USD remains on offer; if it goes to the plan, the
// stored USD does not narrow the list and both currencies appear.
test.each<[string, readonly string[]]>([
  [CHEQUE, ['Cheque (USD)']],
  ['CASH_XFER_TO_ESPP', ['Cheque (NOK)', 'Cheque (USD)']],
])('beside %s, the company pays by %j', (cashDeliveryMethod, offered) => {
  render(
    <DeliveryPage
      deliveryInstructions={{ cashDeliveryMethod, chequeCurrency: 'USD' }}
      neededFields={['CASH', 'COMPANY_EXEC']}
      onChange={jest.fn()}
      selectionData={{
        allowedMethods: [
          { deliveryMethod: CHEQUE, label: 'Cheque', enabledForCompanyExecDelivery: true },
        ],
        orderedAllowedChequeCurrencies: ['NOK', 'USD'],
        storedAddresses: [{ address: { city: 'Oslo' } }],
      }}
      step="STEP_DELIVERY_METHOD_CHOOSE_COMPANY_EXEC"
    />,
  );
  // Collects the labels in the order shown, so the comparison covers order as well as content.
  const shown = screen.getAllByText(/^Cheque/).map(({ props }) => props.children);
  expect(shown).toEqual(offered);
});
