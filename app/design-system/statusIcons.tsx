/*
 * Draws four status signs and wraps each in an icon that takes its colour from the theme.
 * createMark turns a path into a bare shape; createIcon closes over a shape, a test ID and a
 * palette and gives a component without props. Colours are read while an icon is drawn, so it has
 * to stand below a theme provider.
 */
import { type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { useTheme } from './ThemeContext';

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
});

/** The shapes are 16 wide and high; the sign inside is cut out of them. */
const createMark = (path: string) => (props: SvgProps) => (
  <Svg height={16} viewBox="0 0 16 16" width={16} {...props}>
    <Path d={path} fillRule="evenodd" />
  </Svg>
);

/**
 * Two half circles, from the top (8, 0) to the bottom (8, 16) and back, since a single arc cannot
 * end where it starts.
 */
const DISC = 'M8 0a8 8 0 1 1 0 16A8 8 0 1 1 8 0z';

export const ErrorMark = createMark(`${DISC}M7 3.5h2v5.5h-2zM7 10.5h2v2h-2z`);
const InfoMark = createMark(`${DISC}M7 3.5h2v2h-2zM7 7h2v5.5h-2z`);
const SuccessMark = createMark(`${DISC}M12.6 5.6l-1.4-1.4L6.8 8.6 4.8 6.6 3.4 8l3.4 3.4z`);
const WarningMark = createMark('M8 1l8 14H0zM7 6h2v4.5h-2zM7 11.5h2v2h-2z');

const createIcon =
  (
    Mark: ComponentType<SvgProps>,
    name: string,
    palette: 'danger' | 'primary' | 'success' | 'warning',
  ) =>
  () => {
    const { brandPalettesV1 } = useTheme().colors;
    return (
      <View aria-hidden style={styles.box} testID={name}>
        <Mark fill={brandPalettesV1[palette].dark.background} />
      </View>
    );
  };

export const ErrorIcon = createIcon(ErrorMark, 'danger-icon', 'danger');
export const InfoIcon = createIcon(InfoMark, 'info-icon', 'primary');
export const SuccessIcon = createIcon(SuccessMark, 'success-icon', 'success');
export const WarningIcon = createIcon(WarningMark, 'warning-icon', 'warning');
