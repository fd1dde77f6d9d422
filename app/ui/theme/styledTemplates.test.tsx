/*
 * Checks how templates are cut into runs, by rendering the runs inside one text and reading back
 * the content and style of each. The dialect is state shared by the tests, so it is set back after
 * each one.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { setFormatDialect } from '../../core/values/formatDialect';
import {
  formatJsonMoneyWithEmphasis,
  formatStringWithElements,
  formatStringWithEmphasis,
} from './styledTemplates';

/**
 * The little that runsOf reads of a rendered text.
 */
type Run = { readonly props: { readonly children: string; readonly style?: unknown } };

/** The runs as [text, is it bold]. */
const runsOf = (runs: ReactNode[]): [string, boolean][] => {
  // Runs are only pieces of a text, so they are drawn inside one; its test id is where the search
  // for them begins.
  render(<Text testID="whole">{runs}</Text>);
  return screen
    .getByTestId('whole')
    .findAllByType(Text)
    .map((run: Run) => [run.props.children, !!run.props.style]);
};

// Without this, the German dialect of the last test would leak into whatever runs after it.
afterEach(() => setFormatDialect('en_US'));

// The number 0 must appear although it is falsy, and {2} stays because there are only two
// arguments. The empty run at the end is what the split leaves behind a closing placeholder.
test('arguments stand out, unless they say otherwise, and placeholders without one stay', () => {
  expect(
    runsOf(formatStringWithEmphasis('Sell {0} of {1}: {2}', 0, { text: '10', highlight: false })),
  ).toEqual([
    ['Sell ', false],
    ['0', true],
    [' of ', false],
    ['10', false],
    [': ', false],
    ['{2}', false],
    ['', false],
  ]);
  // A missing template gives no runs, even with arguments.
  expect(formatStringWithEmphasis(undefined, '5')).toEqual([]);
});

test('elements take their place in the sentence', () => {
  const link = <Text>our site</Text>;
  render(
    <Text testID="whole">{formatStringWithElements('See {0} or {1}.', link, undefined)}</Text>,
  );
  // An undefined element leaves a gap, whereas a placeholder beyond the arguments would stay
  // visible.
  expect(screen.getByTestId('whole')).toHaveTextContent('See our site or .');
});

test('the amount stands out beside its symbol, on either side', () => {
  const money = { amount: '-5', currency: 'EUR' };
  // A function, so that the money is formatted anew after the dialect changes. The filter drops
  // the empty runs around adjoining placeholders.
  const visible = () => runsOf(formatJsonMoneyWithEmphasis(money)).filter(([text]) => text);
  expect(visible()).toEqual([
    ['€', false],
    ['-5.00', true],
  ]);
  setFormatDialect('de');
  expect(visible()).toEqual([
    ['-5,00', true],
    ['€', false],
  ]);
});
