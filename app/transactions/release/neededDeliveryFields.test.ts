/*
 * Checks the fields and their order for several methods; the name constructor makes sure that a
 * property inherited from Object.prototype is not taken for an entry of the table.
 */
import { getNeededDeliveryMethodFieldsFromFields } from './neededDeliveryFields';

test.each([
  ['SELL_FOR_TXS', false, false, ['SHARE']],
  ['SAYE_SELL_FOR_TXS', true, true, ['ADR', 'CASH', 'DONATE_RESIDUAL_TO_CHARITY']],
  ['PAYROLL', false, false, ['COMPANY_EXEC']],
  ['TRANSACT_LATER', false, false, []],
  ['constructor', false, false, []],
])('%s needs to know of', (method, deliverAsAdr, askForDonateResidualToCharity, fields) => {
  const option = { method, askForDonateResidualToCharity };
  expect(getNeededDeliveryMethodFieldsFromFields(option, deliverAsAdr)).toEqual(fields);
});
