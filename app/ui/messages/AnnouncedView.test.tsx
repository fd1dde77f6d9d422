/*
 * Presses a button repeatedly under changing errors and compares what is sent to the screen reader
 * on each platform. The bar first appears with the first press, and each press moves on to the
 * next error.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import { Button } from '../buttons/Button';
import { ErrorBar } from './messageBars';

const Page = ({ errors }: { readonly errors: readonly string[] }) => {
  const [tries, setTries] = useState(0);
  return (
    <>
      <Button onPress={() => setTries(tries + 1)} text="Verify" />
      {tries > 0 && <ErrorBar message={errors[tries - 1]} />}
    </>
  );
};

// The second press brings the same text again, which Android's live region would keep silent
// about; that is the one announcement made there.
test.each([
  ['ios', ['Too short', 'Too short', 'Too long']],
  // Its live regions say by themselves what is new.
  ['android', ['Too short']],
] as const)('on %s, whoever tries again hears what is wrong again', (os, said) => {
  jest.replaceProperty(Platform, 'OS', os);
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  announce.mockClear();
  const errors = ['Too short', 'Too short', 'Too long'];
  render(<Page errors={errors} />);
  errors.forEach(() => fireEvent.press(screen.getByText('Verify')));
  expect(announce.mock.calls.map(([text]) => text)).toEqual(said);
});
