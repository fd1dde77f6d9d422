import { StyleSheet, Text, View } from 'react-native';

import { strings, toSentenceCase } from '../../core/i18n/strings';
import { OvTouchFeedback } from '../rows/OvTouchFeedback';
import { SafeAreaWrapper } from './SafeAreaWrapper';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import { FontMetrics, ovFontStyle } from '../theme/typography';
import { useHasEnlargedTexts } from '../theme/useHasEnlargedTexts';
import { OvProgressBar } from './OvProgressBar';

const BLANKS = '\u00a0\u00a0';

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.contentBackground,
    borderTopColor: '#dad8d6',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 46 },
  button: { justifyContent: 'center', minHeight: 46, paddingHorizontal: 16 },
  label: {
    ...ovFontStyle('bold'),
    color: Colors.selectedItemColor,
    fontSize: FontMetrics.mediumFontSize,
  },
  // Keeps its place, so that the bar between the buttons keeps its length.
  hidden: { opacity: 0 },
});

type StepButtonProps = {
  readonly name: string;
  /** With its arrow where there is room; a screen reader tells the word alone. */
  readonly label: string;
  readonly word: string;
  readonly onPress: (() => void) | undefined;
};

const StepButton = ({ name, label, word, onPress }: StepButtonProps) => {
  const text = (
    <View style={styles.button}>
      <Text style={styles.label} testID={tID(`${name}${onPress ? 'Visible' : 'Hidden'}`)}>
        {label}
      </Text>
    </View>
  );
  return onPress ? (
    <OvTouchFeedback
      accessibilityLabel={word}
      onPress={onPress}
      pressColor="#d0d0d0"
      testID={tID(name)}
    >
      {text}
    </OvTouchFeedback>
  ) : (
    <View aria-hidden style={styles.hidden} testID={tID(name)}>
      {text}
    </View>
  );
};

export type StepperProps = {
  readonly progress: number;
  readonly backEnabled: boolean;
  readonly nextEnabled: boolean;
  readonly backFn?: () => void;
  readonly nextFn?: () => void;
};

/** The bar below the pages of a guided transaction. */
export const Stepper = ({ progress, backEnabled, nextEnabled, backFn, nextFn }: StepperProps) => {
  const back = toSentenceCase(strings.button_back);
  const next = toSentenceCase(strings.button_next);
  const isEnlarged = useHasEnlargedTexts();
  return (
    <SafeAreaWrapper hasBottomInset style={styles.bar}>
      <View style={styles.row} testID={tID('navigationProgressBarContainer')}>
        <StepButton
          label={isEnlarged ? back : `<${BLANKS}${back}`}
          name="back_button"
          onPress={backEnabled ? backFn : undefined}
          word={back}
        />
        <OvProgressBar progress={progress} />
        <StepButton
          label={isEnlarged ? next : `${next}${BLANKS}>`}
          name="nextButton"
          onPress={nextEnabled ? nextFn : undefined}
          word={next}
        />
      </View>
    </SafeAreaWrapper>
  );
};
