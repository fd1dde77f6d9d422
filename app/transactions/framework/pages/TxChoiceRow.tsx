/*
 * Draws a choice as a row in which one state value decides the mark, the accessibility role, the
 * container's style and whether it is disabled. The row remembers nothing: a press calls onPress,
 * and the mark changes once the caller passes another state. The text comes from the children, and
 * an optional explanation is offered to screen readers as an action on the row.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import checkedCircle from '../../../images/icon/circleCheckmark.png';
import emptyCircle from '../../../images/icon/circleOutline.png';
import lock from '../../../images/icon/icon-lock.png';
import { OvTouchFeedback } from '../../../ui/rows/OvTouchFeedback';
import { Colors } from '../../../ui/theme/colors';
import { InFirstLine } from '../../../ui/theme/InFirstLine';
import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../TxStyles';

const styles = StyleSheet.create({
  description: { flex: 1 },
  lock: { height: 24, marginLeft: 3, width: 24 },
});

type TxChoiceRowProps = {
  /** "excluded" by what is chosen already; a tap on a "locked" one asks why it is. */
  readonly state: 'checked' | 'unchecked' | 'excluded' | 'locked';
  /** What a screen reader says of a lock. */
  readonly lockedHint?: string;
  /**
   * Receives presses on checked, unchecked and locked rows alike, so the caller has to tell from
   * the state whether to toggle the choice or to explain the lock.
   */
  readonly onPress: () => void;
  /** What a button inside the row opens: an iPhone's screen reader reaches only the row itself. */
  readonly explanation?: { readonly title: string; readonly open: () => void };
  /**
   * Replaces the usual IDs as a whole, which is why all three have to be given. The lock's own ID
   * stays fixed.
   */
  readonly testIDs?: Readonly<Record<'row' | 'checked' | 'unchecked', string>>;
  /** Describes it. */
  readonly children: ReactNode;
};

/**
 * The values are typed as plain strings, so a caller's own IDs fit the parameter of mark, which
 * borrows its type from here.
 */
const USUAL_TEST_IDS = {
  row: 'touchChoice',
  checked: 'choiceCheckboxChecked',
  unchecked: 'choiceCheckboxUnchecked',
};

/**
 * A state added to the union needs a case here; without one this would return undefined and the
 * row would show no mark.
 */
const mark = (state: TxChoiceRowProps['state'], testIDs: typeof USUAL_TEST_IDS) => {
  switch (state) {
    case 'checked':
      return (
        <Image
          source={checkedCircle}
          style={TxStyles.choiceCheckboxImage}
          testID={tID(testIDs.checked)}
          tintColor={Colors.lightBackgroundInteractiveColor}
        />
      );
    case 'unchecked':
      return (
        <Image
          source={emptyCircle}
          style={TxStyles.choiceCheckboxImage}
          testID={tID(testIDs.unchecked)}
          tintColor={Colors.messageSectionHeaderText}
        />
      );
    // Gets no tint, unlike the two circles, and takes its size from the styles above.
    case 'locked':
      return <Image source={lock} style={styles.lock} testID={tID('choiceLockedIcon')} />;
    // The checkbox container is rendered all the same; the row's style and its disabled state tell
    // that it cannot be picked.
    case 'excluded':
      return null;
  }
};

/** What is to take part in a transaction, or not: a grant, a fund. */
export const TxChoiceRow = ({
  state,
  lockedHint,
  onPress,
  explanation,
  testIDs = USUAL_TEST_IDS,
  children,
}: TxChoiceRowProps) => (
  <OvTouchFeedback
    accessibilityActions={explanation && [{ name: 'explain', label: explanation.title }]}
    accessibilityHint={state === 'locked' ? lockedHint : undefined}
    accessibilityRole={state === 'locked' ? 'button' : 'checkbox'}
    accessibilityState={{ checked: state === 'checked', disabled: state === 'excluded' }}
    disabled={state === 'excluded'}
    onAccessibilityAction={explanation?.open}
    onPress={onPress}
    pressColor={Colors.touchableUnderlayColor}
    testID={tID(testIDs.row)}
  >
    <View
      style={[
        TxStyles.choiceContainer,
        state === 'excluded' && TxStyles.choiceContainerNotSelectable,
      ]}
      testID={tID('choiceGrantContainer')}
    >
      <View style={TxStyles.choiceCheckboxContainer} testID={tID('choiceCheckboxContainer')}>
        <InFirstLine of="Small">{mark(state, testIDs)}</InFirstLine>
      </View>
      <View style={styles.description}>{children}</View>
    </View>
  </OvTouchFeedback>
);
