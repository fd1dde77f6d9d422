/*
 * Draws a themed checkbox with an optional label. It keeps no state: the mark follows the checked
 * prop and a press only reports the opposite value, so the parent has to store it and pass it
 * back. Box and label share one pressable, so a press on either toggles.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../ui/buttons/touchables';
import type { Theme } from './Theme';
import { useStyles } from './ThemeContext';
import { Typography } from './Typography';

/**
 * The container's flex-start keeps the pressable as narrow as its content instead of stretching it
 * across the parent. The label may shrink, so a long one wraps beside the box.
 */
const buildStyles = ({ borders, checkbox, colors, radii }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'flex-start' },
    row: { flexDirection: 'row' },
    box: {
      alignItems: 'center',
      backgroundColor: colors.contentBackground,
      borderColor: colors.checkbox.borderColor,
      borderRadius: radii.s,
      borderWidth: borders.s,
      height: checkbox.height,
      justifyContent: 'center',
      marginTop: 2,
      width: checkbox.width,
    },
    mark: {
      backgroundColor: colors.primaryBackground,
      borderRadius: radii.xs,
      height: '75%',
      width: '75%',
    },
    spacer: { width: checkbox.spacing },
    label: { flexShrink: 1 },
  });

type CheckboxProps = {
  readonly checked: boolean;
  /**
   * Gets the wanted value, not the current one: true when pressed while unchecked.
   */
  readonly onValueChange: (checked: boolean) => void;
  /**
   * When missing or empty, the spacer is left out too.
   */
  readonly labelText?: string;
};

export const Checkbox = ({ checked, onValueChange, labelText }: CheckboxProps) => {
  const styles = useStyles(buildStyles);
  return (
    <View style={styles.container}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityState={{ checked }}
        hitSlop={12}
        onPress={() => onValueChange(!checked)}
        style={styles.row}
      >
        <View style={styles.box}>{checked && <View style={styles.mark} />}</View>
        {labelText ? (
          <>
            <View style={styles.spacer} />
            <View style={styles.label}>
              <Typography variant="paragraph">{labelText}</Typography>
            </View>
          </>
        ) : null}
      </Pressable>
    </View>
  );
};
