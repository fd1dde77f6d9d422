/*
 * Shows the app's lists, segments and other controls for choosing, together with its pager. The
 * lists and the segmented control are told from outside what is selected, so Chooser and Segments
 * hold that in state and pass it back down after each change. Every use of them has a state of its
 * own: a choice in one exhibit leaves the others as they are.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Checklist } from '../../../app/ui/choices/Checklist';
import type { ListSelectChoice } from '../../../app/ui/choices/ListSelectChoice';
import { OvRoundCheckboxListSelect } from '../../../app/ui/choices/OvRoundCheckboxListSelect';
import { OvSegmentedControl } from '../../../app/ui/choices/OvSegmentedControl';
import { OvSmallListSelect } from '../../../app/ui/choices/OvSmallListSelect';
import { PagerView } from '../../../app/ui/choices/PagerView';
import { RadioButton } from '../../../app/ui/choices/RadioButton';
import { ovTypography } from '../../../app/ui/theme/typography';
import type { ExhibitGroup } from './exhibits';
import { Stack } from './Stack';

/**
 * Each option stands for a different case: plain details, a long German label with details in
 * HTML, an error text without details, and a disabled option. detailsIsHtml belongs to the one
 * text that contains tags. The keys must differ, because the selection is held as a key.
 */
const options: readonly ListSelectChoice[] = [
  { key: 'SELL', label: 'Sell all', details: 'The proceeds are sent to your bank account.' },
  {
    key: 'COVER',
    label: 'Verkauf zur Deckung der Steuern und Gebühren',
    details:
      'Wir verkaufen <b>nur so viele Aktien</b>, wie für Steuern und Gebühren nötig sind, und schreiben Ihnen die übrigen gut.',
    detailsIsHtml: true,
  },
  { key: 'KEEP', label: 'Keep all', errorText: 'Your country does not allow this.' },
  { key: 'GIVE', label: 'Give away', details: 'Not offered', isDisabled: true },
];

/**
 * Lets Chooser draw either list. The props it passes must therefore suit both of them, which the
 * compiler checks.
 */
type AnyList = typeof OvSmallListSelect | typeof OvRoundCheckboxListSelect;

/**
 * With short set, the list shows details only for the selected option; otherwise the details do
 * not depend on the selection.
 */
const Chooser = ({ List, short }: { readonly List: AnyList; readonly short: boolean }) => {
  // Must be the key of one of the options, or the list would open with nothing selected. The type
  // is a plain string, so the compiler does not notice a key that is missing from the options.
  const [selectedKey, setSelectedKey] = useState('SELL');
  return (
    <List
      choices={options}
      onChange={setSelectedKey}
      onlyShowDetailsOnSelect={short}
      selectedKey={selectedKey}
    />
  );
};

const Segments = ({ values }: { readonly values: readonly string[] }) => {
  // An index into values, not the text: with QUANTITY and VALUE, 0 selects QUANTITY and 1 selects
  // VALUE. The German exhibit works unchanged for that reason.
  const [selectedIndex, setSelectedIndex] = useState(0);
  return (
    <OvSegmentedControl onChange={setSelectedIndex} selectedIndex={selectedIndex} values={values} />
  );
};

/**
 * Makes an element from a text, for places that take finished content, such as the items of
 * Checklist and the pages of PagerView.
 */
const body = (text: string) => <Text style={ovTypography('Body')}>{text}</Text>;

/**
 * The chosen and disabled list has a fixed selectedKey and no onChange, so its selection stays at
 * GIVE. In the pager the text of each page is also its React key, so no two pages may have the
 * same text.
 */
export const choices: ExhibitGroup = {
  title: 'Choices and pages',
  exhibits: [
    {
      title: 'OvSmallListSelect',
      element: <Chooser List={OvSmallListSelect} short={false} />,
    },
    {
      title: 'OvSmallListSelect with details on selection',
      element: <Chooser List={OvSmallListSelect} short />,
    },
    {
      title: 'OvRoundCheckboxListSelect',
      element: <Chooser List={OvRoundCheckboxListSelect} short={false} />,
    },
    {
      title: 'OvRoundCheckboxListSelect, chosen and disabled',
      element: (
        <OvRoundCheckboxListSelect
          choices={[
            { key: 'GIVE', label: 'Give away', details: 'Chosen before', isDisabled: true },
          ]}
          selectedKey="GIVE"
        />
      ),
    },
    {
      title: 'Checklist',
      element: (
        <Stack>
          <Checklist
            items={[
              { type: 'NORMAL', contents: body('You contribute 5% of your salary.') },
              {
                type: 'WARNING',
                contents: body(
                  'Änderungen sind erst im nächsten Angebotszeitraum wieder möglich, auch wenn sich Ihr Gehalt ändert.',
                ),
              },
            ]}
          />
        </Stack>
      ),
    },
    {
      title: 'RadioButton',
      element: (
        <Stack>
          <RadioButton />
          <RadioButton isSelected />
        </Stack>
      ),
    },
    {
      title: 'OvSegmentedControl',
      element: (
        <Stack>
          <Segments values={['QUANTITY', 'VALUE']} />
          <Segments values={['ANZAHL DER WERTPAPIERE', 'GESAMTWERT']} />
        </Stack>
      ),
    },
    {
      title: 'PagerView',
      element: (
        <PagerView contentHeight={80} testID="pages">
          {['First page', 'Second page', 'Third page'].map(text => (
            <View key={text} style={{ alignItems: 'center', padding: 24 }}>
              {body(text)}
            </View>
          ))}
        </PagerView>
      ),
    },
  ],
};
