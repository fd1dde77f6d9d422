import type { ReactElement } from 'react';
import { LayoutAnimation } from 'react-native';
import { TouchableHighlight } from '../buttons/touchables';
import { Colors } from '../theme/colors';
import { tID } from '../theme/testIds';
import type { ListSelectChoice, ListSelectProps } from './ListSelectChoice';

type ChoiceTouchableProps = Pick<ListSelectProps, 'onChange' | 'onlyShowDetailsOnSelect'> & {
  readonly choice: ListSelectChoice;
  readonly isSelected: boolean;
  readonly testID: string;
  readonly children: ReactElement;
};

/** What every choice list does when a row is tapped, the chosen one included. */
export const ChoiceTouchable = ({
  choice,
  isSelected,
  onChange,
  onlyShowDetailsOnSelect,
  testID,
  children,
}: ChoiceTouchableProps) => {
  const choose = () => {
    onChange?.(choice.key);
    if (onlyShowDetailsOnSelect) {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    }
  };

  return (
    <TouchableHighlight
      // Without a label of its own, the row is announced by all its texts.
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      delayPressIn={0}
      disabled={choice.isDisabled}
      onPress={choose}
      testID={tID(testID)}
      underlayColor={Colors.underlayColour}
    >
      {children}
    </TouchableHighlight>
  );
};
