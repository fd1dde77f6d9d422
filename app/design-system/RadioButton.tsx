/*
 * Draws one option of a radio group: a circle, with a dot when selected, beside a view that
 * describes the option. It keeps no state: a press is only reported through onPress, and the dot
 * moves once the parent passes a new isSelected. The description lies inside the pressable row, so
 * pressing it counts too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../ui/buttons/touchables';
import type { Theme } from './Theme';
import { useStyles } from './ThemeContext';

/**
 * Circle and dot are round because each radius is half the size: 16 with radii.m of 8, and 10 with
 * 5. Change size and radius together.
 */
const buildStyles = ({ borders, colors, radii, radioButton, radioCircle, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', padding: spacing.m },
    radioBox: {
      alignItems: 'flex-start',
      flex: 1,
      flexDirection: 'row',
      height: radioButton.height,
      maxWidth: radioButton.width,
    },
    circle: {
      alignItems: 'center',
      borderColor: colors.brandPalettesV1.base.foregroundLight7,
      borderRadius: radii.m,
      borderWidth: borders.s,
      height: radioCircle.height,
      justifyContent: 'center',
      width: radioCircle.width,
    },
    dot: {
      backgroundColor: colors.primaryBackground,
      borderRadius: radioCircle.selectedRadius,
      height: radioCircle.selectedHeight,
      width: radioCircle.selectedWidth,
    },
    details: { flex: 1 },
  });

/**
 * The key has to be unique within a group, which compares it to find the checked choice.
 */
export type RadioChoice = { readonly key: string; readonly detailsView: ReactNode };

type RadioButtonProps = {
  readonly choice: RadioChoice;
  readonly isSelected: boolean;
  readonly onPress: () => void;
};

export const RadioButton = ({ choice, isSelected, onPress }: RadioButtonProps) => {
  const styles = useStyles(buildStyles);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.radioBox}>
        <View style={styles.circle}>{isSelected && <View style={styles.dot} />}</View>
      </View>
      <View style={styles.details}>{choice.detailsView}</View>
    </Pressable>
  );
};
