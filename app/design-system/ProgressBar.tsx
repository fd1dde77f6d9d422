/*
 * Draws a horizontal bar filled to a percentage, with an optional label above or below and an
 * optional error message underneath. The progress is clamped first, and the same number then sets
 * the width of the fill and the value told to screen readers, so the two agree.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from './Theme';
import { useStyles } from './ThemeContext';
import { Typography } from './Typography';

/**
 * LEFT, CENTER and RIGHT are looked up by the value of labelAlignment, so these keys must match
 * that type.
 */
const buildStyles = ({ colors: { brandPalettesV1 } }: Theme) =>
  StyleSheet.create({
    LEFT: { alignItems: 'flex-start' },
    CENTER: { alignItems: 'center' },
    RIGHT: { alignItems: 'flex-end' },
    track: {
      backgroundColor: brandPalettesV1.navigation.keyline,
      marginVertical: 16,
      width: '100%',
    },
    fill: { backgroundColor: brandPalettesV1.navigation.selected, height: 4 },
    error: { color: brandPalettesV1.danger.base.background },
  });

type ProgressBarProps = {
  /** In percent. */
  readonly progress?: number;
  readonly label?: string;
  readonly labelPlacement?: 'TOP' | 'BOTTOM';
  readonly labelAlignment?: 'LEFT' | 'CENTER' | 'RIGHT';
  /**
   * Shown only while hasError is true; a missing or empty message draws nothing.
   */
  readonly errorMessage?: string;
  readonly hasError?: boolean;
};

export const ProgressBar = ({
  progress = 0,
  label,
  labelPlacement = 'TOP',
  labelAlignment = 'LEFT',
  errorMessage,
  hasError = false,
}: ProgressBarProps) => {
  const styles = useStyles(buildStyles);
  // Cuts off what lies outside the range: -5 becomes 0 and 150 becomes 100.
  const percentage = Math.min(Math.max(progress, 0), 100);
  const labelText = label ? <Typography>{label}</Typography> : null;

  return (
    <View>
      <View style={styles[labelAlignment]}>
        {labelPlacement === 'TOP' && labelText}
        <View
          accessibilityLabel={label}
          accessibilityRole="progressbar"
          accessibilityValue={{ min: 0, max: 100, now: percentage }}
          style={styles.track}
        >
          <View style={[styles.fill, { width: `${percentage}%` }]} testID="progress-fill" />
        </View>
        {labelPlacement !== 'TOP' && labelText}
      </View>
      {hasError && errorMessage ? (
        <Typography style={styles.error}>{errorMessage}</Typography>
      ) : null}
    </View>
  );
};
