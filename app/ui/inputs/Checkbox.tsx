/*
 * Draws a row with a box to tick and a label in plain text or HTML. The ticked state lives in the
 * component: a tap tells the owner the new value and then stores it. That state and the disabled
 * flag together choose one look, which sets the icon, its tint and the end of the image's test ID.
 */
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { joinList } from '../../core/i18n/joining';
import checkedBox from '../../images/checkbox/ic_check_box.png';
import disabledBox from '../../images/checkbox/checkbox-disabled.png';
import emptyBox from '../../images/checkbox/ic_check_box_outline_blank.png';
import { TouchableWithoutFeedback } from '../buttons/touchables';
import { BrandedHTMLView } from '../html/BrandedHTMLView';
import { wrapSimpleHTMLString } from '../html/htmlPage';
import { Colors } from '../theme/colors';
import { InFirstLine } from '../theme/InFirstLine';
import { ovTypography } from '../theme/typography';
import { WholeWords } from '../theme/WholeWords';

const styles = StyleSheet.create({
  // A finger finds a single line, too.
  row: { flexDirection: 'row', minHeight: 44, paddingVertical: 10 },
  box: { height: 16, marginRight: 12, width: 16 },
  label: { flexShrink: 1, marginRight: 32 },
  text: ovTypography('Body'),
  disabledText: { color: '#5c6f74' },
});

/**
 * The keys also end the image's test ID, so renaming one changes what a test has to look for.
 */
const BOXES = {
  Checked: { source: checkedBox, tintColor: Colors.primaryButtonFillColor },
  Disabled: { source: disabledBox, tintColor: '#c1c9cb' },
  Unchecked: { source: emptyBox, tintColor: Colors.tabBarItem },
};

type CheckboxProps = {
  readonly label: string;
  /** What it is about, where a screen reader finds several of the same label. */
  readonly subject?: string;
  /**
   * An HTML label goes to its own view, which gets neither the disabled text colour nor the
   * label's test ID.
   */
  readonly isHTML?: boolean;
  readonly disabled?: boolean;
  /** For a box that moves within its page, and begins anew there. */
  readonly wasSelected?: boolean;
  readonly outerStyle?: StyleProp<ViewStyle>;
  /**
   * A prefix: "terms" gives "termsCheckbox" for the row, "termsCheckboxChecked" for a ticked image
   * and "termsCheckboxLabel" for a plain label.
   */
  readonly testID?: string;
  /**
   * Gets the state after the tap, so true for a box that was just ticked.
   */
  readonly onToggle?: (isSelected: boolean) => void;
};

/** Starts empty and remembers the taps itself: its owner only hears of them. */
export const Checkbox = ({
  label,
  subject,
  isHTML = false,
  disabled = false,
  wasSelected = false,
  outerStyle,
  testID = '',
  onToggle,
}: CheckboxProps) => {
  // The prop only seeds the state at mounting; changing it later does not tick or clear the box.
  const [isSelected, setIsSelected] = useState(wasSelected);
  // Disabling changes the icon of an empty box only. One that is both ticked and disabled keeps
  // the "Checked" look, though it no longer takes taps.
  const emptyLook = disabled ? 'Disabled' : 'Unchecked';
  const look = isSelected ? 'Checked' : emptyLook;
  const { source, tintColor } = BOXES[look];

  return (
    <TouchableWithoutFeedback
      accessibilityLabel={subject && joinList(label, subject)}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected, disabled }}
      disabled={disabled}
      onPress={() => {
        onToggle?.(!isSelected);
        setIsSelected(!isSelected);
      }}
      testID={`${testID}Checkbox`}
    >
      <View style={[styles.row, outerStyle]}>
        <InFirstLine of="Body">
          <Image
            source={source}
            style={[styles.box, { tintColor }]}
            testID={`${testID}Checkbox${look}`}
          />
        </InFirstLine>
        <View style={styles.label}>
          {isHTML ? (
            <BrandedHTMLView html={wrapSimpleHTMLString(label)} />
          ) : (
            <WholeWords
              style={[styles.text, disabled && styles.disabledText]}
              testID={`${testID}CheckboxLabel`}
            >
              {label}
            </WholeWords>
          )}
        </View>
      </View>
    </TouchableWithoutFeedback>
  );
};
