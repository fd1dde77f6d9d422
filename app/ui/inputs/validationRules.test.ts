/*
 * Feeds rules, encoded as the service would send them, to the resolver and checks which messages
 * come back. An empty list means that the text passed, whether the pattern matched or could not be
 * read.
 */
import { resolveValidationRules } from './validationRules';

declare const btoa: (text: string) => string;

/**
 * Swaps the two base64 characters that the address alphabet replaces, the reverse of what the
 * resolver does before decoding.
 */
const urlSafe = (pattern: string) => btoa(pattern).replaceAll('+', '-').replaceAll('/', '_');

test.each([
  ['matches anywhere', 'ab1', btoa('\\d+'), true],
  ['matches the whole text only where it says so', 'ab1', btoa('^\\d+$'), false],
  ['minds capitals', 'ABC', btoa('^[a-z]+$'), false],
  ['reads the alphabet for addresses', 'ÿ?', urlSafe('^ÿ\\?>?$'), true],
  ['does without padding', 'x', btoa('^\\d$').replaceAll('=', ''), false],
  ['lets an unreadable rule pass', 'x', '%', true],
  ['lets a broken pattern pass', 'x', btoa('('), true],
])('a pattern %s', (_what, text, value, passes) => {
  const rule = { validationRuleType: 'REGEX', value, errorMessage: 'Wrong' };
  expect(resolveValidationRules(text, [rule])).toEqual(passes ? [] : ['Wrong']);
});

// The text breaks the digits pattern throughout, so a message is missing here only because it is
// blank or because its rule type is not known.
test('gives the messages in the order of the rules, without blank ones', () => {
  const digits = { validationRuleType: 'REGEX', value: btoa('^\\d+$') };
  expect(
    resolveValidationRules('x', [
      { ...digits, errorMessage: 'One' },
      { ...digits, errorMessage: ' ' },
      { ...digits, validationRuleType: 'LENGTH', errorMessage: 'Unknown' },
      { ...digits, errorMessage: 'Two' },
    ]),
  ).toEqual(['One', 'Two']);
});
