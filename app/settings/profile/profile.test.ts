/*
 * Covers the writing of names, the names of e-mail languages and the loading of a profile, the
 * last with a real store against a test service.
 */
import { json, settle, signIn, startTestService } from '../../core/net/testService';
import { createTestStore } from '../../start/testStore';
import { EmailLanguageNames } from './EmailLanguageNames';
import { nameFormat } from './nameFormat';
import { getParticipantProfile } from './profileActions';

// A word runs up to the next space, so "MARIE" after the hyphen gets no capital. A bracket cannot
// start a word, which is why "(ÅKE)" keeps its Å. First letters are left as they are: "mary" stays
// small.
test.each([
  ['SMITH, JOHN', 'Smith, John'],
  ["mary o'NEIL", "mary o'neil"],
  ['ANNE-MARIE DU PONT', 'Anne-marie Du Pont'],
  ['élodie MARTIN', 'élodie Martin'],
  ['ŁUKASZ (ÅKE)', 'Łukasz (Åke)'],
])('%s is written %s', (text, name) => {
  expect(nameFormat(text)).toBe(name);
});

test.each([
  ['nb', 'Norwegian (Bokmål)'],
  ['de-CH', 'German (Switzerland)'],
  ['sr-Cyrl-SP', 'Serbian (Cyrillic) (Serbia and Montenegro)'],
  ['de-US', undefined],
  ['en_US', undefined],
])('the language %s is called %s', (code, name) => {
  expect(EmailLanguageNames.get(code)).toBe(name);
});

test('a profile is asked for once at a time, and outlives a later failure', async () => {
  const profile = { data: { emailAddress: 'anna@mail.example' } };
  // One answer for the first load and a failure for the later one.
  const answers = [json(200, profile), json(500)];
  const { requests } = startTestService(() => answers.shift()!);
  signIn();
  const store = createTestStore();
  const load = () => store.dispatch(getParticipantProfile());

  // The second call starts while the first still waits for its answer, finds isRefreshing set and
  // returns without a request.
  await Promise.all([load(), load()]);
  expect(requests).toHaveLength(1);
  await load();
  await settle();
  expect(store.getState().profile).toMatchObject({ profile, isRefreshing: false, error: true });
});
