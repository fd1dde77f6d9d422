/*
 * Renders the field and its label and checks what a user would meet: which message wins while the
 * field is focused, typed in, left and sent, which keyboard opens, and which texts a label shows.
 * It also checks that the field's handle is given out once and moves the focus.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, TextInput } from 'react-native';
import { InputField, type InputFieldHandle } from './InputField';
import { Label } from './Label';

/** The pattern `^\d+$`. */
const onlyDigits = {
  validationRuleType: 'REGEX',
  value: 'XlxkKyQ=',
  errorMessage: 'Digits only',
};

/**
 * Undefined when no message is on screen, since the query then gives null.
 */
const message = () => screen.queryByTestId('errorMessageText')?.props.children;

test('shows the answer of the service until something is typed, and broken rules once it is left', () => {
  // The value stays "12x" throughout, because no handler takes up what is typed. The rule is thus
  // broken from the start, but hidden behind the service's answer.
  const field = (isSending = false) => (
    <InputField
      errorMessage="Unknown account"
      shouldResetValidationErrors={isSending}
      testID="account"
      validationRules={[onlyDigits]}
      value="12x"
    />
  );
  const { rerender } = render(field());
  const input = screen.getByTestId('account');
  expect(message()).toBe('Unknown account');
  expect(input).toHaveProp('accessibilityHint', 'Unknown account');

  fireEvent(input, 'focus');
  expect(message()).toBe('Unknown account');

  // Typing drops the answer, and the rule has to wait as long as the field has the focus.
  fireEvent.changeText(input, '12xy');
  expect(message()).toBeUndefined();

  fireEvent(input, 'blur');
  expect(message()).toBe('Digits only');

  // Raising the flag changes nothing yet. Only its fall brings the answer back, although the text
  // of the answer is the same as before.
  rerender(field(true));
  expect(message()).toBe('Digits only');

  rerender(field(false));
  expect(message()).toBe('Unknown account');
});

test.each([
  ['ios', 'INTEGER', 'number-pad'],
  ['android', 'INTEGER', 'numeric'],
  ['ios', 'FLOAT', 'default'],
  ['android', 'TEXT', 'default'],
] as const)('on %s, a field for %s opens the keyboard "%s"', (phone, inputFieldType, keyboard) => {
  jest.replaceProperty(Platform, 'OS', phone);
  const { rerender } = render(<InputField inputFieldType={inputFieldType} label="Amount" />);
  expect(screen.getByLabelText('Amount').props.keyboardType).toBe(keyboard);

  rerender(
    <InputField inputFieldType={inputFieldType} keyboardType="decimal-pad" label="Amount" />,
  );
  expect(screen.getByLabelText('Amount').props.keyboardType).toBe('decimal-pad');
});

test('hands itself over once, to be given the focus later', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  const getRef = jest.fn<void, [InputFieldHandle]>();
  const { rerender } = render(<InputField getRef={getRef} />);
  rerender(<InputField getRef={getRef} value="1" />);
  expect(getRef).toHaveBeenCalledTimes(1);

  act(() => getRef.mock.calls[0]?.[0].onFocus());
  expect(focus).toHaveBeenCalled();
});

// A label of one blank counts as none, so the last row leaves just "Optional", even with a link.
test.each([
  [{ isOptional: true }, []],
  [{ isOptional: true, label: 'Bank' }, ['Bank', 'Optional']],
  [{ isOptional: true, label: ' ', link: { linkType: 'FORM_LINK_INTERNAL' } }, ['Optional']],
])('the label of %p reads %p', (props, texts) => {
  render(<Label {...props} />);
  expect(screen.queryAllByText(/./).map(text => text.props.children)).toEqual(texts);
});
