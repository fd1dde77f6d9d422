/*
 * Checks what withoutLinks leaves of a disclaimer, comparing the exact text.
 */
import { withoutLinks } from './disclaimerText';

const link = '<a href="x">Terms</a>';

// Breaks next to a link differ from others: two that follow a link go with it, whereas of three
// without a link the first pair becomes one and the third stays.
test.each([
  ['a link with two breaks', `<p>Text</p>${link}<br/> <br />I agree`, '<p>Text</p>I agree'],
  ['nothing but links', `${link} <br/>${link}`, ''],
  ['a link in capitals', '<A HREF="x">Terms</A>I agree', 'I agree'],
  ['a link over two lines', '<a href="x">Terms\nof use</a>', '<a href="x">Terms\nof use</a>'],
  [
    'words in tags that begin alike',
    `<address>By <abbr title="x">AGM</abbr> vote</address>${link}I agree`,
    '<address>By <abbr title="x">AGM</abbr> vote</address>I agree',
  ],
  ['an empty paragraph', 'One<p> </p>Two', 'OneTwo'],
  ['three breaks', 'One<br/><br/><br/>Two', 'One<br/><br/>Two'],
  ['no text', null, ''],
])('%s', (_, html, text) => {
  expect(withoutLinks(html)).toBe(text);
});
