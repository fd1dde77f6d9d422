/*
 * Checks how the documents request tidies an answer of the service, and that it rejects one
 * without a list.
 */
import { json, signIn, startTestService, testLaunchData } from '../../core/net/testService';
import { getDocumentsRequest } from './accountDocumentsApi';

test('a category without name and content is none; one of the two will do', async () => {
  signIn();
  const tax = { label: 'Tax', subcategories: [] };
  const unnamed = { subcategories: [{ label: 'Forms', type: 'FORM', documents: [] }] };
  // The first entry has neither label nor usable subcategories, and the text "Tax" has no `label`
  // property, so both are dropped. `tax` stays for its label, `unnamed` for its one subcategory.
  startTestService(() => json(200, { data: [{ subcategories: null }, 'Tax', tax, unnamed] }));
  expect(await getDocumentsRequest(testLaunchData)).toEqual([tax, unnamed]);
});

test('an answer without a list does not say that there are no documents', async () => {
  signIn();
  startTestService(() => json(200, { data: {} }));
  await expect(getDocumentsRequest(testLaunchData)).rejects.toThrow('no list');
});
