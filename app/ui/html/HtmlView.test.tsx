/*
 * Checks HtmlView and BrandedHTMLView by rendering HTML and reading the drawn text, its styles and
 * the callbacks. The whole text is found by its test id, single pieces by their words.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';
import { BrandedHTMLView } from './BrandedHTMLView';
import { HtmlView } from './HtmlView';

/**
 * Merges nested style arrays into one object in which later entries have won, as they do on the
 * screen.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

// In the case of the nested list the inner items are at depth 2, so they are indented by 2 - 1 = 1
// em space; the outer ones at depth 1 get none.
test.each([
  ['nothing', undefined, ''],
  ['paragraphs', '<p>One</p>\n<p>Two<br/>\n Three</p>', 'One\n\nTwo\nThree'],
  ['line breaks of our own texts', 'Chosen <b>method</b>.\n\nMore. ', 'Chosen method.\n\nMore. '],
  ['line breaks of a page', '<body>\n <p>Dear\n  Anna,</p>\n</body>', 'Dear Anna,'],
  ['entities', 'AT&amp;T &lt;5&nbsp;%', 'AT&T <5\u00a0%'],
  [
    'a list after a text',
    'You need:<ul><li>a <i>pen</i></li><li>time</li></ul>',
    'You need:\n\n• a pen\n• time',
  ],
  [
    'numbered items that start late, with a list inside',
    '<ol start="4"><li><p>Four</p><ol type="i"><li>x</li><li>y</li></ol></li><li>Five</li></ol>',
    '4. Four\n\n\u2003i. x\n\u2003ii. y\n5. Five',
  ],
  ['a footnote sign after an amount', 'USD 100<sup>12</sup>', 'USD 100¹²'],
  [
    'rows of a table',
    '<table><tr><th>Plan</th><th>Shares</th></tr><tr><td>A</td><td>5</td></tr></table>',
    'Plan\u2003Shares\nA\u20035',
  ],
  [
    'empty paragraphs and many breaks',
    '<p>&nbsp;</p><p>A<br><br><br><br>B</p><p></p><p>C</p>',
    'A\n\nB\n\nC',
  ],
  [
    'scripts, styles and titles',
    '<title>T</title><style>p {}</style><script>go()</script>Text',
    'Text',
  ],
  ['tags that are never closed', '<p>A <b>bold<p>B', 'A bold\n\nB'],
])('draws %s', (_what, value, expected) => {
  render(<HtmlView value={value} />);
  // The default normalizer trims and collapses blanks, which would hide a wrong number of line
  // breaks, so this one returns the text untouched.
  expect(screen.getByTestId('brandedHtmlContent')).toHaveTextContent(expected, {
    normalizer: text => text,
  });
});

test('opens a link outside the app as one whole, and drops what the phone cannot open', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no app for it'));
  render(<HtmlView value='See <a href="https://example.com/?a=1&amp;b=2">our <b>terms</b></a>.' />);

  // The link consists of two runs, `our ` and the bold `terms`. They share an address, so they are
  // drawn inside one pressable text, whose name joins both.
  fireEvent.press(screen.getByRole('link', { name: 'our terms' }));
  expect(openURL).toHaveBeenCalledWith('https://example.com/?a=1&b=2');
});

test('replaces the base style of a tag whole, and only with the next text', () => {
  const red = { b: { color: 'red' } };
  const { rerender } = render(<HtmlView value="<b>one</b>" />);
  rerender(<HtmlView stylesheet={red} value="<b>one</b>" />);
  // The value is still the same, so HtmlView goes on drawing with the props it kept from the first
  // render.
  expect(styleOf('one')).toEqual({ fontWeight: '500' });

  // A new value makes HtmlView take over the current props. The weight of 500 is gone then,
  // because the entry is not merged with the base style.
  rerender(<HtmlView stylesheet={red} value="<b>two</b>" />);
  expect(styleOf('two')).toEqual({ color: 'red' });
});

test('reads like the text around it, with links and headings that stand out', () => {
  render(
    <BrandedHTMLView html='<p><b>bold</b></p><h1><b>title</b></h1><a href="x:"><b>link</b></a>' />,
  );
  expect(screen.getByTestId('brandedHtmlContent')).toHaveStyle({ fontSize: 16 });
  expect(styleOf('bold')).toMatchObject({ fontWeight: 'bold' });
  expect(styleOf('title')).toMatchObject({ fontSize: 36 });
  // The `b` inside the link asks for bold, but link styles are applied last, so the weight of 500
  // holds.
  expect(styleOf('link')).toMatchObject({ color: '#007AFF', fontWeight: '500' });
});

test('reports what it cannot draw', () => {
  const onError = jest.fn();
  const failure = new Error('no');
  // The renderer is called within the `try` of HtmlView's conversion, so its error reaches
  // `onError` through an effect and the text stays empty.
  const renderNode = () => {
    throw failure;
  };
  render(<HtmlView onError={onError} renderNode={renderNode} value="text" />);
  expect(onError).toHaveBeenCalledWith(failure);
  expect(screen.getByTestId('brandedHtmlContent')).toHaveTextContent('');
});
