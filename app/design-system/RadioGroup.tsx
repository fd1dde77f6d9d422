/*
 * Lists choices as radio buttons and keeps the key of the checked one in its own state. A press
 * stores the new key and then reports it to the caller, who is told of the choice but doesn't
 * control it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type RadioChoice, RadioButton } from './RadioButton';
import type { Theme } from './Theme';
import { useStyles } from './ThemeContext';

const buildStyles = ({ colors, radioGroup }: Theme) =>
  StyleSheet.create({
    separator: {
      ...radioGroup,
      backgroundColor: colors.brandPalettesV1.base.foregroundLight8,
      height: StyleSheet.hairlineWidth,
    },
  });

type RadioGroupProps = {
  readonly choices: readonly RadioChoice[];
  readonly onItemSelected: (key: string) => void;
  /** Chosen at first; later changes are ignored. */
  readonly defaultSelectionId?: string;
  /**
   * Draws a line after each choice, the last one included.
   */
  readonly showSeparator?: boolean;
};

export const RadioGroup = ({
  choices,
  onItemSelected,
  defaultSelectionId = '',
  showSeparator = false,
}: RadioGroupProps) => {
  const styles = useStyles(buildStyles);
  // A default that matches no choice, such as "C" among "A" and "B", leaves the whole group
  // unchecked until the first press.
  const [selectedKey, setSelectedKey] = useState(defaultSelectionId);

  return (
    <View accessibilityRole="radiogroup">
      {choices.map(choice => (
        <View key={choice.key} testID={`RadioGroupChoice_${choice.key}`}>
          <RadioButton
            choice={choice}
            isSelected={choice.key === selectedKey}
            onPress={() => {
              // Pressing the checked choice again changes nothing here, but onItemSelected is
              // still called.
              setSelectedKey(choice.key);
              onItemSelected(choice.key);
            }}
          />
          {showSeparator && <View style={styles.separator} />}
        </View>
      ))}
    </View>
  );
};
