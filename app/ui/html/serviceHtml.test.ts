/*
 * Runs one table of inputs through both clean-ups, so that a row shows how the results for a term
 * and a template differ, down to blank and missing input.
 */
import { fixDictionaryTermHtml, fixTemplateHtmlStripImages } from './serviceHtml';

test.each([
  ['<p>One</p><p>Two<br/>Three</p>', '<p>One</p><p>Two\nThree</p>', '<p>OneTwo\nThree</p>'],
  [
    '< p class="x">One\r\n <span style="y">two</span></p >\n<img src="z">',
    '<p>One two</p><img src="z">',
    '<p>One\r\n two</p>',
  ],
  ['plain', 'plain', '<p>plain</p>'],
  [' \n ', '', ''],
  [undefined, '', ''],
])('%j', (html, dictionaryTerm, template) => {
  expect(fixDictionaryTermHtml(html)).toBe(dictionaryTerm);
  expect(fixTemplateHtmlStripImages(html)).toBe(template);
});
