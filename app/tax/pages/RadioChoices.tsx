/*
 * Draws a column of texts with radio buttons, in which the whole row reacts to a tap. It keeps no
 * state: a tap reports the row's index through onChoose, and the mark moves only when the parent
 * passes that index back as chosenIndex.
 */
import { StyleSheet, Text, View } from 'react-native';

import { TouchableHighlight } from '../../ui/buttons/touchables';
import { RadioButton } from '../../ui/choices/RadioButton';
import { Colors } from '../../ui/theme/colors';
import { InFirstLine } from '../../ui/theme/InFirstLine';
import { taxStyles } from './TaxPage';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 44, paddingVertical: 10 },
  text: { ...taxStyles.text, flex: 1 },
});

interface RadioChoicesProps {
  readonly choices: readonly string[];
  /**
   * Undefined means that nothing is chosen yet; it equals no index, so no row is marked.
   */
  readonly chosenIndex: number | undefined;
  readonly onChoose: (index: number) => void;
}

export const RadioChoices = ({ choices, chosenIndex, onChoose }: RadioChoicesProps) => (
  <View accessibilityRole="radiogroup">
    {choices.map((choice, index) => (
      <TouchableHighlight
        accessibilityRole="radio"
        accessibilityState={{ checked: index === chosenIndex }}
        key={`${index}_${choice}`}
        onPress={() => onChoose(index)}
        underlayColor={Colors.touchableUnderlayColor}
      >
        <View style={styles.row}>
          <InFirstLine of="Body">
            <RadioButton isSelected={index === chosenIndex} />
          </InFirstLine>
          <Text style={styles.text}>{choice}</Text>
        </View>
      </TouchableHighlight>
    ))}
  </View>
);
