/*
 * Draws the options of a select field as rows, with one shape each for short, long, switchable and
 * fixed lists. The lists hold no choice of their own: a press reports the key and the wanted state
 * through onItemToggle, and the mark moves only when new options come back. The checkmark lists
 * share CheckmarkListItem, which tells the state before the press, so they turn it round.
 * FilterableList alone keeps state, the text searched for.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';

import { BrandedSwitch } from '../../ui/inputs/BrandedSwitch';
import { InputField } from '../../ui/inputs/InputField';
import { Colors } from '../../ui/theme/colors';
import { ovTypography } from '../../ui/theme/typography';
import type { FormFieldOption } from '../formRecords';
import { searchOptions } from '../searchOptions';
import { CheckmarkListItem } from './CheckmarkListItem';

const styles = StyleSheet.create({
  // Across the page, whose contents stand 16 from its sides.
  list: { marginHorizontal: -16 },
  search: { marginBottom: 8 },
  switchRow: {
    alignItems: 'center',
    borderBottomColor: Colors.cardBorderColor,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
  },
  switchLabel: { ...ovTypography('Body'), flex: 1 },
  lockedLabel: { color: Colors.bodyTextLight },
  box: {
    backgroundColor: Colors.outsideBackground,
    borderColor: Colors.cardBorderColor,
    borderRadius: 4,
    borderWidth: 1,
  },
  boxRow: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 12, paddingVertical: 8 },
  laterBoxRow: { borderTopColor: Colors.cardBorderColor, borderTopWidth: 1 },
  boxText: ovTypography('Body'),
});

interface OptionListProps {
  readonly options: readonly FormFieldOption[];
  /**
   * selected is the state wanted, not the one shown at the time of the press.
   */
  readonly onItemToggle: (key: string, selected: boolean) => void;
}

/** Where several can be chosen, a second press takes back the choice. */
export const CheckmarkList = ({
  options,
  canSelectMultiple,
  onItemToggle,
}: OptionListProps & { readonly canSelectMultiple: boolean }) => (
  <View style={styles.list}>
    {options.map(({ key, description = '', selected = false }, index) => (
      <CheckmarkListItem
        canSelectMultiple={canSelectMultiple}
        description={description}
        key={`choice_list_item_${index}`}
        onPress={(pressed, isChecked) => {
          // Where one choice is allowed, pressing the chosen option reports nothing. An option not
          // yet chosen reports true in both cases, and a chosen one reports false where several
          // are allowed.
          if (canSelectMultiple || !isChecked) {
            onItemToggle(pressed, !isChecked);
          }
        }}
        optionKey={key}
        showCheckmark={selected}
      />
    ))}
  </View>
);

/** For lists that are too long to look through. */
export const FilterableList = ({
  options,
  placeholderText,
  descriptionResolver,
  extraFilterKeys,
  onItemToggle,
}: OptionListProps & {
  readonly placeholderText: string;
  /**
   * Changes only what a row shows; the search goes by the option's own key and description.
   */
  readonly descriptionResolver: (option: FormFieldOption) => string;
  /**
   * Further parts of an option to search, as for a currency by its country.
   */
  readonly extraFilterKeys?: readonly 'countryCode'[];
}) => {
  const [searchFilter, setSearchFilter] = useState('');

  // The search runs again when the text changes and puts the best first, so rows change places.
  // Keyed by option.key, a row goes along with its option, and the unchanged ones need not be
  // drawn again.
  return (
    <>
      <InputField
        accessibilityLabel={placeholderText}
        onChangeText={setSearchFilter}
        outerStyle={styles.search}
        placeholder={placeholderText}
        testID="filterableListInputField"
        value={searchFilter}
      />
      <View style={styles.list}>
        {searchOptions(options, searchFilter, extraFilterKeys).map(option => (
          <CheckmarkListItem
            description={descriptionResolver(option)}
            key={`filterable_list_item_${option.key}`}
            onPress={(pressed, isChecked) => {
              // One choice is all this list takes, so the keyboard goes once it is made. A press
              // on the chosen option does nothing, and the keyboard stays.
              if (!isChecked) {
                Keyboard.dismiss();
                onItemToggle(pressed, true);
              }
            }}
            optionKey={option.key}
            showCheckmark={option.selected ?? false}
          />
        ))}
      </View>
    </>
  );
};

const SwitchRow = ({
  label,
  isEnabled,
  isSelected,
  onToggle,
}: {
  readonly label: string;
  readonly isEnabled: boolean;
  readonly isSelected: boolean;
  readonly onToggle: (isSelected: boolean) => void;
}) => (
  <View style={styles.switchRow}>
    <Text style={[styles.switchLabel, !isEnabled && styles.lockedLabel]}>{label}</Text>
    <BrandedSwitch
      accessibilityLabel={label}
      disabled={!isEnabled}
      onValueChange={onToggle}
      switchState={isSelected}
    />
  </View>
);

/**
 * An option that leaves out editable can be switched. There is no canSelectMultiple here: each
 * switch goes on and off by itself.
 */
export const MultiSelectList = ({ options, onItemToggle }: OptionListProps) =>
  options.map(({ key, description = '', selected = false, editable = true }, index) => (
    <SwitchRow
      isEnabled={editable}
      isSelected={selected}
      key={`choice_list_item_${index}`}
      label={description}
      onToggle={isSelected => onItemToggle(key, isSelected)}
    />
  ));

/** What there was to choose from; the participant cannot change it. */
export const UnavailableList = ({ options }: Pick<OptionListProps, 'options'>) => (
  <View style={styles.box}>
    {options.map(({ key, description }, index) => (
      <View
        key={`unavailable_list_item_${key}`}
        style={[styles.boxRow, index > 0 && styles.laterBoxRow]}
      >
        <Text style={styles.boxText}>{description}</Text>
      </View>
    ))}
  </View>
);
