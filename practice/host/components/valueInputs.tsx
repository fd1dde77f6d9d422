/*
 * Shows the app's value inputs side by side as exhibits, each with a few starting values. An input
 * here is controlled: it gets its value and reports changes through onChange, so small wrappers
 * keep that value in React state and feed every change back. The exported group renders these
 * wrappers with static props, and the wrapper's start seeds the state once. No state is shared
 * between exhibits, so typing in one leaves the others as they were.
 */
import { type ComponentProps, useState } from 'react';
import { UnparsedMoney, UnparsedNumber } from '../../../app/core/values/unparsed';
import { OvDateInput } from '../../../app/ui/inputs/OvDateInput';
import { OvInputWrapperWithSlider } from '../../../app/ui/inputs/OvInputWrapperWithSlider';
import { OvInputWrapperWithToggle } from '../../../app/ui/inputs/OvInputWrapperWithToggle';
import { OvMoneyInput } from '../../../app/ui/inputs/OvMoneyInput';
import { OvNumberInput } from '../../../app/ui/inputs/OvNumberInput';
import { OvPicker } from '../../../app/ui/inputs/OvPicker';
import type { ExhibitGroup } from './exhibits';
import { Stack } from './Stack';

/**
 * The props of an input without the two that its wrapper supplies, plus an optional text to begin
 * with. Omitting them makes it a type error for an exhibit to pass a value that would compete with
 * the state.
 */
type Started<Props> = Omit<Props, 'onChange' | 'value'> & { readonly start?: string };

/**
 * Takes start out of the props, so that the input gets only props of its own.
 */
const Money = ({ start, ...props }: Started<ComponentProps<typeof OvMoneyInput>>) => {
  // The function form builds the amount on the first render only. The currency is read at that
  // moment too: a later change of the prop would reach the input but not the amount already held.
  const [value, setValue] = useState(() => new UnparsedMoney(props.currency, start));
  return <OvMoneyInput {...props} onChange={setValue} value={value} />;
};

/**
 * Works as Money does, but the number carries no currency. Without a start, it is built from
 * undefined.
 */
const Quantity = ({ start, ...props }: Started<ComponentProps<typeof OvNumberInput>>) => {
  const [value, setValue] = useState(() => new UnparsedNumber(start));
  return <OvNumberInput {...props} onChange={setValue} value={value} />;
};

/**
 * Holds the date as plain text such as 2027-02-28, so the state needs no object built for it.
 * Without a start the value is undefined, and the input stays controlled by this state all the
 * same.
 */
const Day = ({ start, ...props }: Started<ComponentProps<typeof OvDateInput>>) => {
  const [value, setValue] = useState(start);
  return <OvDateInput {...props} onChange={setValue} value={value} />;
};

/**
 * The state holds the key of an item, not its label: a start of GTC selects the item with that key
 * in orderTypes.
 */
const Choice = ({ start, ...props }: Started<ComponentProps<typeof OvPicker>>) => {
  const [value, setValue] = useState(start);
  return <OvPicker {...props} onChange={setValue} value={value} />;
};

/**
 * Joins a slider and a number field over one value. Both get the same state and the same setter,
 * so moving the slider changes the field and typing moves the slider. The children are left out of
 * the props because the field is built here, with the label and the maximum of the wrapper.
 */
const Slid = (
  props: Omit<Started<ComponentProps<typeof OvInputWrapperWithSlider>>, 'children'>,
) => {
  const [value, setValue] = useState(() => new UnparsedNumber(props.start));
  return (
    <OvInputWrapperWithSlider {...props} onChange={setValue} value={value}>
      <OvNumberInput
        accessibilityLabel={props.accessibilityLabel}
        maxValue={props.maxValue}
        onChange={setValue}
        value={value}
      />
    </OvInputWrapperWithSlider>
  );
};

/**
 * The toggle and the field share one value, as in Slid. It begins as a number built from no text,
 * and maxValue goes to both, so that they agree on what the whole amount is.
 */
const SelectAll = ({ label, maxValue }: { readonly label: string; readonly maxValue: string }) => {
  const [value, setValue] = useState(() => new UnparsedNumber());
  return (
    <OvInputWrapperWithToggle
      label={label}
      maxValue={maxValue}
      onChange={setValue}
      testID="selectAll"
      value={value}
    >
      <OvNumberInput
        accessibilityLabel="Shares"
        maxValue={maxValue}
        onChange={setValue}
        placeholderText="Shares"
        value={value}
      />
    </OvInputWrapperWithToggle>
  );
};

/**
 * The keys are what Choice takes as start and what the validator below compares; the labels are
 * only for display. A key changed here has to be changed there too.
 */
const orderTypes = [
  { key: 'DAY', label: 'Day order' },
  { key: 'GTD', label: 'Good till date' },
  { key: 'GTC', label: 'Gültig bis zur Ausführung oder bis auf Widerruf' },
];

/**
 * The starts include values on and beyond a limit: 100 equals its maximum and 100.5 exceeds it,
 * while 2024-02-29 lies one day after its latest date. Of the sliders, 95 is no multiple of the
 * step 10 and 1234567.5 none of the step 1, but only the second sets
 * allowMaxEvenIfNotMultipleOfStep.
 */
export const valueInputs: ExhibitGroup = {
  title: 'Amounts, dates and choices',
  exhibits: [
    {
      title: 'OvMoneyInput',
      element: (
        <Stack>
          <Money accessibilityLabel="Amount" currency="USD" placeholderText="Amount" />
          <Money accessibilityLabel="Amount" currency="CHF" start="1,234.50" />
          <Money accessibilityLabel="Amount" currency="EUR" hasWarning start="12" />
          <Money accessibilityLabel="Amount" currency="EUR" hasWarning start="twelve" />
          <Money accessibilityLabel="Amount" currency="GBP" huge maxValue="500" start="250" />
        </Stack>
      ),
    },
    {
      title: 'OvNumberInput',
      element: (
        <Stack>
          <Quantity accessibilityLabel="Shares" placeholderText="Voraussichtliche Stückzahl" />
          <Quantity accessibilityLabel="Shares" disallowZero maxValue="100" start="100" />
          <Quantity accessibilityLabel="Shares" disallowZero maxValue="100" start="100.5" />
          <Quantity accessibilityLabel="Shares" start="12345678901234567890" />
        </Stack>
      ),
    },
    {
      title: 'OvDateInput',
      element: (
        <Stack>
          <Day accessibilityLabel="Good till" />
          <Day
            accessibilityLabel="Good till"
            maxValue="2027-12-31"
            minValue="2027-01-01"
            start="2027-02-28"
          />
          <Day accessibilityLabel="Good till" maxValue="2024-02-28" start="2024-02-29" />
        </Stack>
      ),
    },
    {
      title: 'OvPicker',
      element: (
        <Stack>
          <Choice accessibilityLabel="Order type" items={orderTypes} />
          <Choice accessibilityLabel="Order type" items={orderTypes} start="DAY" />
          <Choice accessibilityLabel="Order type" items={orderTypes} start="GTC" />
          <Choice
            accessibilityLabel="Order type"
            items={orderTypes}
            start="GTD"
            validator={key => key === 'GTD'}
          />
        </Stack>
      ),
    },
    {
      title: 'OvInputWrapperWithSlider',
      element: (
        <Stack>
          <Slid accessibilityLabel="Contribution" maxValue="95" start="40" step="10" />
          <Slid
            accessibilityLabel="Contribution"
            allowMaxEvenIfNotMultipleOfStep
            maxValue="1234567.5"
            start="5"
            step="1"
          />
          <Slid
            accessibilityLabel="Contribution"
            maxValue="500"
            minValue="5"
            start="250"
            step="5"
            vertical
          />
        </Stack>
      ),
    },
    {
      title: 'OvInputWrapperWithToggle',
      element: (
        <Stack>
          <SelectAll label="Select all" maxValue="1234.5" />
          <SelectAll label="Alle verfügbaren Aktien auswählen" maxValue="100" />
        </Stack>
      ),
    },
  ],
};
