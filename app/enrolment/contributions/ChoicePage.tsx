/*
 * Shows a step with a few choices, one of which is marked from the start. A tap changes only the
 * page's own state; the caller hears of the choice through onNext when the participant goes on.
 * Frame, heading and button come from EnrolmentPage, while this component supplies the rows and
 * decides when the button can be pressed.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TouchableWithoutFeedback } from '../../ui/buttons/touchables';
import { RadioButton } from '../../ui/choices/RadioButton';
import { Colors } from '../../ui/theme/colors';
import { InFirstLine } from '../../ui/theme/InFirstLine';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import { EnrolmentPage } from './EnrolmentPage';

/**
 * The style called next draws the line between two rows; it goes on each row but the first.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
  next: { borderTopColor: Colors.cardBorderColor, borderTopWidth: 1 },
  texts: { flex: 1, gap: 4 },
  title: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  details: ovTypography('Body'),
});

interface Choice<Key> {
  readonly key: Key;
  readonly title: string;
  readonly details?: string;
}

/**
 * Key is usually a union of literals, so that onNext receives one of the known keys and not just
 * any text. The keys have to differ within the list, as they also identify the rows for React.
 */
type ChoicePageProps<Key> = {
  readonly title: string;
  readonly description?: ReactNode;
  readonly choices: readonly Choice<Key>[];
  readonly firstChoice: Key;
  /** Holds already: nobody can go on with it. */
  readonly choiceInForce?: Key;
  readonly onNext: (chosen: Key) => void;
};

/** One of a few ways to go on; it counts once the participant has gone on. */
export const ChoicePage = <Key extends string>({
  title,
  description,
  choices,
  firstChoice,
  choiceInForce,
  onNext,
}: ChoicePageProps<Key>) => {
  // The state stays undefined until a row is tapped, and the default is worked out on each render.
  // If firstChoice changes from one key to another before a tap, the mark moves along; after a tap
  // the participant's own choice stays.
  const [chosen = firstChoice, setChosen] = useState<Key>();

  // The button is disabled while the marked choice is the one in force. Without choiceInForce the
  // comparison is with undefined, which no key equals, so the button stays enabled. The whole row
  // takes the tap and carries the radio role and checked state, not just the small button in it.
  return (
    <EnrolmentPage
      button={{ isDisabled: chosen === choiceInForce, onPress: () => onNext(chosen) }}
      description={description}
      title={title}
    >
      <View accessibilityRole="radiogroup">
        {choices.map((choice, index) => (
          <TouchableWithoutFeedback
            accessibilityRole="radio"
            accessibilityState={{ checked: choice.key === chosen }}
            key={`choice_row_${choice.key}`}
            onPress={() => setChosen(choice.key)}
          >
            <View style={[styles.choice, index > 0 && styles.next]}>
              <InFirstLine of="Body">
                <RadioButton isSelected={choice.key === chosen} radioButtonId={choice.key} />
              </InFirstLine>
              <View style={styles.texts}>
                <Text style={styles.title}>{choice.title}</Text>
                {choice.details && <Text style={styles.details}>{choice.details}</Text>}
              </View>
            </View>
          </TouchableWithoutFeedback>
        ))}
      </View>
    </EnrolmentPage>
  );
};
