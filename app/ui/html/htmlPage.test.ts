/*
 * Checks how HTML is recognised as a page, wrapped, given a viewport and reduced to its body.
 */
import { DefaultOrvellaUserCSS } from './defaultOrvellaUserCSS';
import {
  stripBodyContentsFromHtml,
  withViewport,
  wrapHtmlIfNeeded,
  wrapSimpleHTMLString,
} from './htmlPage';

test.each([
  ['<BODY class="a">text', true],
  ['The word <hTml anywhere', true],
  ['<p>text</p>', false],
  ['', false],
])('takes %j for a page: %s', (html, isPage) => {
  // A page comes back unchanged and a fragment does not, so comparing with the input tells which
  // it was taken for.
  expect(wrapHtmlIfNeeded(html, '.mine {}') === html).toBe(isPage);
});

test('puts a page around a fragment, the styles of the caller last', () => {
  // `$&` has a special meaning in a replacement string; here it must arrive as it was written.
  const page = wrapHtmlIfNeeded('<p>$& text</p>', DefaultOrvellaUserCSS, 0.5);
  expect(page).toMatch(/^<!DOCTYPE HTML>\n<html>/);
  expect(page).toContain('content="width=device-width, initial-scale=0.5"');
  expect(page).toContain(`${DefaultOrvellaUserCSS}\n</style>`);
  expect(page).toContain('<body><p>$& text</p></body>');
  expect(wrapHtmlIfNeeded('')).toContain('initial-scale=1"');
});

// The `|` marks where the element is expected and is removed before the call. Without a closing
// head or an opening body tag that is the end of the text.
test.each([
  ['<head><title>a</title>|</HEAD><body>b</body>'],
  ['<!DOCTYPE html>|<BODY class="a">b</BODY>'],
  ['<html><p>b</p>|'],
])('sets the viewport of %s where the line is', marked => {
  const viewport =
    '<meta name="viewport" content="width=device-width, initial-scale=0.5, user-scalable=1">';
  expect(withViewport(marked.replace('|', ''), 0.5)).toBe(marked.replace('|', viewport));
});

// The match runs from the first opening tag to the last closing one, so two bodies keep the tags
// between them. An unclosed body does not match, and the whole text is wrapped, its tag included.
test.each([
  ['<html><BODY class="a">\n one\n<p>two</p> </BODY></html>', '<body>one\n<p>two</p></body>'],
  [' no body ', '<body>no body</body>'],
  ['<body>a</body><body>b</body>', '<body>a</body><body>b</body>'],
  ['<body>never closed', '<body><body>never closed</body>'],
  [5, ''],
  [undefined, ''],
])('finds the content of %j', (html, content) => {
  expect(stripBodyContentsFromHtml(html)).toBe(content);
});

// Looking for `<p` in either case also finds `<pre>`, which therefore stays unwrapped.
test.each([
  ['word', '<p>word</p>'],
  ['<P>word</P>', '<P>word</P>'],
  ['<pre>word</pre>', '<pre>word</pre>'],
])('makes %j a paragraph', (text, paragraph) => {
  expect(wrapSimpleHTMLString(text)).toBe(paragraph);
});
