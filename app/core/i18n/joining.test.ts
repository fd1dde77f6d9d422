/*
 * Checks the marks and blanks that the app puts between texts it joins by itself. The marks follow
 * the dialect in force, which is reset after each test, whereas the blanks in `joinPhrases` depend
 * on nothing but the two characters that meet. The phrases below are therefore joined correctly
 * while US English is in force.
 */
import { asLabel, endSentence, joinList, joinPhrases, withRemark } from './joining';
import { setStringsDialect } from './strings';

afterEach(() => setStringsDialect('en_US'));

test.each([
  ['en_GB', 'Total: 5', 'a, b', 'Plan.', 'a (b)'],
  ['fr', 'Total\u00a0: 5', 'a, b', 'Plan.', 'a (b)'],
  ['fr_CA', 'Total\u00a0: 5', 'a, b', 'Plan.', 'a (b)'],
  ['ja', 'Total: 5', 'a、b', 'Plan。', 'a（b）'],
  ['zh_CN', 'Total：5', 'a，b', 'Plan。', 'a（b）'],
  // Reads US English, so it is joined like that.
  ['zh_TW', 'Total: 5', 'a, b', 'Plan.', 'a (b)'],
])('%s joins texts with its own marks', (dialect, label, list, sentence, remark) => {
  setStringsDialect(dialect);
  expect([
    `${asLabel('Total')}5`,
    joinList('a', 'b'),
    endSentence('Plan'),
    withRemark('a', 'b'),
  ]).toEqual([label, list, sentence, remark]);
});

// "。" before "您" is a full-width mark, so no blank follows. "予" before "A" gets one, since only
// two such characters in a row go without. Korean syllables lie outside the range and keep theirs.
test.each([
  [['您已暂停供款。', '您可以更改。'], '您已暂停供款。您可以更改。'],
  [['供款为 $5', '（每个发薪周期）', '，直至 6 月。'], '供款为 $5（每个发薪周期），直至 6 月。'],
  [['您将', '停止供款'], '您将停止供款'],
  [['您已接受授予', 'Annual Award'], '您已接受授予 Annual Award'],
  [['終了日:', '2024年1月5日'], '終了日: 2024年1月5日'],
  [['일시 중지했습니다.', '변경할 수 있습니다.'], '일시 중지했습니다. 변경할 수 있습니다.'],
  [['Paused.', '', undefined, 'Change it.'], 'Paused. Change it.'],
])('%j are joined with a blank only where their script has one', (phrases, text) => {
  expect(joinPhrases(...phrases)).toBe(text);
});

test('a date that ends with a full stop needs no other one', () => {
  expect(endSentence('5 января 2024 г.')).toBe('5 января 2024 г.');
});
