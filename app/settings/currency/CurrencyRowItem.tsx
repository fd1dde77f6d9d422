import { Image, StyleSheet, Text, View } from 'react-native';

import checkmarkIcon from '../../images/icon/checkmark.png';
import { TouchableHighlight } from '../../ui/buttons/touchables';
import { Colors } from '../../ui/theme/colors';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { WholeWords } from '../../ui/theme/WholeWords';
import type { CurrencyRow } from './currencyRows';

const text = ovText(FontMetrics.optionsCellFontSize);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: Colors.contentBackground,
  },
  description: { ...text, flex: 1, color: Colors.bodyTextVeryDark },
  symbol: { ...text, marginLeft: 8, color: Colors.bodyTextLight },
  mark: { width: 16, height: 16, marginLeft: 8 },
});

interface CurrencyRowItemProps {
  readonly row: CurrencyRow;
  readonly isDisabled: boolean;
  readonly onPress: () => void;
}

export const CurrencyRowItem = ({ row, isDisabled, onPress }: CurrencyRowItemProps) => {
  const lines = useHasEnlargedTexts() ? undefined : 1;

  return (
    <TouchableHighlight
      accessibilityRole="radio"
      accessibilityState={{ checked: row.isMarked, disabled: isDisabled }}
      disabled={isDisabled}
      onPress={onPress}
      underlayColor={Colors.touchableUnderlayColor}
    >
      <View style={styles.row}>
        <WholeWords numberOfLines={lines} style={styles.description}>
          {row.description}
        </WholeWords>
        <Text style={styles.symbol}>{row.symbol}</Text>
        <View style={styles.mark}>
          {row.isMarked && (
            <Image
              source={checkmarkIcon}
              style={{ width: 16, height: 16 }}
              tintColor={Colors.lightBackgroundInteractiveColor}
            />
          )}
        </View>
      </View>
    </TouchableHighlight>
  );
};
