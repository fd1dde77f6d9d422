/*
 * Draws the money, number and date fields and the slider and switch wrappers, and checks what they
 * show and what they hand to their owners. Time is faked, so that today is fixed and delays can be
 * stepped through. Owners are mostly mocks that never pass a new value back; the switch test has a
 * real one with state, since there the field and the switch must follow each other. The number
 * dialect is state shared by the whole module, so it is put back after each test.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import Slider from '@react-native-community/slider';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { setFormatDialect } from '../../core/values/formatDialect';
import { UnparsedMoney, UnparsedNumber } from '../../core/values/unparsed';
import { Colors } from '../theme/colors';
import { OvDateInput } from './OvDateInput';
import { OvInputWrapperWithSlider } from './OvInputWrapperWithSlider';
import { OvInputWrapperWithToggle } from './OvInputWrapperWithToggle';
import { OvMoneyInput } from './OvMoneyInput';
import { OvNumberInput } from './OvNumberInput';

// Months count from zero in Date, so this is 15 January 2027, at noon as the picker's dates are.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 15, 12) }));
// The dialect and the spies on TextInput.prototype would otherwise reach into the tests that
// follow.
afterEach(() => {
  setFormatDialect('en_US');
  jest.restoreAllMocks();
});

describe('OvMoneyInput', () => {
  test.each([
    ['en_US', 'left', ['currencySymbol', 'currencyInput']],
    ['de', 'right', ['currencyInput', 'currencySymbol']],
  ])('in %s, text stands %s and the order is %p', (dialect, textAlign, order) => {
    setFormatDialect(dialect);
    const onChange = jest.fn();
    render(
      <OvMoneyInput
        accessibilityLabel="Amount"
        currency="EUR"
        onChange={onChange}
        value={new UnparsedMoney('EUR')}
      />,
    );

    // The matches come in the order of the tree, so this list tells whether the symbol stands
    // before or after the field.
    expect(screen.getAllByTestId(/^currency/).map(({ props }) => props.testID)).toEqual(order);
    const input = screen.UNSAFE_getByType(TextInput);
    expect(input.props.textAlign).toBe(textAlign);
    fireEvent.changeText(input, '1.234');
    // The owner gets the text as typed, not a parsed amount: 1.234 stays the same text in both
    // dialects, though the dot means something different in each.
    expect(onChange).toHaveBeenCalledWith(new UnparsedMoney('EUR', '1.234'));
  });

  test('an error outdoes a warning', () => {
    render(
      <OvMoneyInput
        accessibilityLabel="Amount"
        currency="EUR"
        hasWarning
        onChange={jest.fn()}
        value={new UnparsedMoney('EUR', 'x')}
      />,
    );
    // The text x is no number, which makes the error; the border must take its colour although
    // hasWarning is set as well.
    const { style } = screen.getByTestId('currencyInput').props;
    expect(StyleSheet.flatten(style).borderColor).toBe(Colors.inputErrorText);
  });
});

test('a number field takes the focus again when its owner asks for it later', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  const blur = jest.spyOn(TextInput.prototype, 'blur');
  const field = (autoFocus: boolean) => (
    <OvNumberInput
      accessibilityLabel="Amount"
      autoFocus={autoFocus}
      onChange={jest.fn()}
      value={new UnparsedNumber()}
    />
  );
  const { rerender } = render(field(false));
  rerender(field(true));
  // The blur comes at once and the focus only by a timer, so focus must still be untouched at this
  // point.
  expect(blur).toHaveBeenCalledTimes(1);
  expect(focus).not.toHaveBeenCalled();

  jest.advanceTimersByTime(100);
  expect(focus).toHaveBeenCalledTimes(1);
});

describe('OvDateInput on an iPhone', () => {
  const onChange = jest.fn();
  const onCancel = jest.fn();
  const field = (value?: string) => (
    <OvDateInput
      accessibilityLabel="Amount"
      onCancel={onCancel}
      onChange={onChange}
      value={value}
    />
  );
  // These helpers look things up at the moment of the call, so they also work after the field was
  // drawn again or the picker was reopened.
  const open = () => fireEvent.press(screen.getByTestId('openDatePicker'));
  const wheel = () => screen.UNSAFE_getByType(DateTimePicker).props;
  // The void keeps act from getting a return value that it could take for something to wait for.
  const turnTo = (date: Date) => act(() => void wheel().onValueChange({}, date));
  const press = (button: string) => fireEvent.press(screen.getByTestId(button));

  // Both mocks are shared by the tests of this block, which compare complete lists of calls.
  beforeEach(() => jest.clearAllMocks());

  // What the wheel shows and what the field gives back differ here: it stands at today, yet Done
  // without a turn reports undefined. The bounds are 1 February of 1900 and of 2100, since month 1
  // is February.
  test('shows today when there is no date, and gives none back when the wheel was not turned', () => {
    render(field());
    open();
    expect(wheel()).toMatchObject({
      value: new Date(2027, 0, 15, 12),
      minimumDate: new Date(1900, 1, 1, 12),
      maximumDate: new Date(2100, 1, 1, 12),
    });
    press('doneButton');
    expect(onChange.mock.calls).toEqual([[undefined]]);
  });

  test('keeps what the wheel was turned to while its owner draws again', () => {
    const { rerender } = render(field('2024-02-29'));
    open();
    turnTo(new Date(2024, 2, 1));
    // The owner still passes the old date, 29 February; drawing again with it must not reset the
    // wheel from 1 March.
    rerender(field('2024-02-29'));
    press('doneButton');
    expect(onChange.mock.calls).toEqual([['2024-03-01']]);
  });

  test('forgets what the wheel was turned to when it is cancelled', () => {
    render(field('2024-02-29'));
    open();
    turnTo(new Date(2024, 2, 1));
    press('cancelButton');
    expect(onCancel).toHaveBeenCalledTimes(1);

    // Opening again has to start from the owner's date, so Done now gives 29 February and not the
    // abandoned 1 March.
    open();
    press('doneButton');
    expect(onChange.mock.calls).toEqual([['2024-02-29']]);
  });
});

test('a screen reader on an iPhone finds the field and not its slider, which it cannot move', () => {
  render(
    <OvInputWrapperWithSlider
      accessibilityLabel="Amount"
      maxValue="5000"
      onChange={jest.fn()}
      step="10"
      value={new UnparsedNumber()}
    >
      <TextInput accessibilityLabel="Amount" testID="field" />
    </OvInputWrapperWithSlider>,
  );
  // Field and slider share one label, and this query throws if it finds more than one match. It
  // succeeds only while the slider is hidden from accessibility.
  const { props } = screen.getByLabelText('Amount', { includeHiddenElements: false });
  expect(props.testID).toBe('field');
});

test('the slider tells a dragged amount when it pauses, and the last one at once', () => {
  const onChange = jest.fn();
  const { unmount } = render(
    <OvInputWrapperWithSlider
      accessibilityLabel="Amount"
      maxValue="5000"
      onChange={onChange}
      step="10"
      value={new UnparsedNumber()}
    >
      {null}
    </OvInputWrapperWithSlider>,
  );
  const { onValueChange, onSlidingComplete } = screen.UNSAFE_getByType(Slider).props;

  // The wait starts anew with each drag: 1000 is replaced after 19 ms and never told, while 1204
  // rests for 20 ms and is told as 1200, the nearest step of 10.
  onValueChange(1000);
  jest.advanceTimersByTime(19);
  onValueChange(1204);
  jest.advanceTimersByTime(20);
  onValueChange(1300);
  // Letting go tells 1406 as 1410 without a wait and drops the waiting 1300. The 1500 after it is
  // still waiting when the wrapper goes away, and must be dropped too.
  onSlidingComplete(1406);
  onValueChange(1500);
  unmount();
  // Lets any timer that outlived the unmount fire, so that a late report would show up in the
  // calls.
  jest.runAllTimers();

  expect(onChange.mock.calls).toEqual([[new UnparsedNumber('1200')], [new UnparsedNumber('1410')]]);
});

test('the select-all switch fills in the maximum and follows what is typed', () => {
  setFormatDialect('de');
  // Records the text that the owner held in the render whose check was called, which shows whether
  // the check saw a current value.
  const checkedTexts: string[] = [];
  const Owner = ({ children }: { readonly children?: ReactNode }) => {
    const [value, setValue] = useState(new UnparsedNumber());
    return (
      <OvInputWrapperWithToggle
        handleInlineErrorsValidation={() => checkedTexts.push(value.rawText)}
        label="Select all"
        maxValue="1234.5"
        onChange={setValue}
        testID="all"
        value={value}
      >
        {children}
        <OvNumberInput accessibilityLabel="Amount" onChange={setValue} value={value} />
      </OvInputWrapperWithToggle>
    );
  };
  render(<Owner />);
  const text = () => screen.getByTestId('numberInput').props.value;
  const isOn = () => screen.getByTestId('allSwitch').props.value;
  const turn = (on: boolean) => fireEvent(screen.getByTestId('allSwitch'), 'valueChange', on);

  // The maximum is given as 1234.5 and appears with the decimal comma of the German dialect.
  // Turning the switch off empties the field.
  turn(true);
  expect([text(), isOn()]).toEqual(['1234,5', true]);
  turn(false);
  expect([text(), isOn()]).toEqual(['', false]);

  fireEvent.changeText(screen.getByTestId('numberInput'), '1.234,5');
  expect(isOn()).toBe(true);
  // A grouping dot did not matter, but a trailing zero does: the amount is the same, yet the
  // switch goes off.
  fireEvent.changeText(screen.getByTestId('numberInput'), '1.234,50');
  expect(isOn()).toBe(false);

  // Of all these changes only one led to a check, and that one saw the filled-in maximum, not the
  // empty text from before.
  expect(checkedTexts).toEqual(['1234,5']);
});
