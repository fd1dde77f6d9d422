/** @jest-environment node */
import { fieldOf, textOf } from '../record';
import { listOf, startService, tokenFor } from '../testClient';

/**
 * The server starts while the file loads; the promise is shared, and the test and the closing step
 * each await it.
 */
const service = startService();
afterAll(async () => (await service).close());

test('transactions offer the bank accounts that the participant keeps', async () => {
  const { send } = await service;
  const headers = { Authorization: await tokenFor(send, 'anna') };
  const post = async (path: string, body: unknown) =>
    (await send(path, { method: 'POST', headers, body })).body;
  // Asks the service afresh on each call, so the two expectations see the list before and after
  // the changes.
  const banks = async () =>
    listOf(
      fieldOf(
        await post('ov-ptpapi/v1/bsot-elections/elect-delivery-instructions-selection-data', {
          sotOriginKeys: [],
        }),
        'storedBankReferences',
      ),
    ).map(one => textOf(fieldOf(fieldOf(one, 'bankReference'), 'mainSection'), 'bankName'));
  expect(await banks()).toEqual(['First Harbor Bank', 'Meridian Bank']);

  const accounts = 'rest/participant/v2/payment-instructions';
  // 402 is the second starting account, the one at Meridian Bank. An added account goes behind
  // those that are left, here 401, which gives the order expected at the end.
  await send(`${accounts}/402`, { method: 'DELETE', headers });
  const text = (elementId: string, value: string) => ({ elementId, field: { value } });
  const elements = [text('bankName', 'Eastgate Bank'), text('accountNumber', '123456')];
  await post(`${accounts}/forms/pay`, { sections: [{ elements }] });
  expect(await banks()).toEqual(['First Harbor Bank', 'Eastgate Bank']);
});
