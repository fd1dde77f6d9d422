/*
 * Checks what getDocumentsRequest keeps of four entries: the one with neither label nor
 * subcategories and the bare string go, while a label with an empty list, or a list without a
 * label, stays.
 */
import { json, signIn, startTestService, testLaunchData } from '../core/net/testService';
import { getDocumentsRequest } from './documentsApi';

test('a category without name and content is none; one of the two will do', async () => {
  signIn();
  const tax = { label: 'Tax', subcategories: [] };
  const unnamed = { subcategories: [{ label: 'Forms', type: 'FORM', documents: [] }] };
  startTestService(() => json(200, { data: [{ subcategories: null }, 'Tax', tax, unnamed] }));
  expect(await getDocumentsRequest(testLaunchData)).toEqual([tax, unnamed]);
});
