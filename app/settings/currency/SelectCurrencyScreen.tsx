import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { OvKeyValueHeaderRow } from '../../ui/rows/OvKeyValueHeaderRow';
import { SectionListWithSeparator } from '../../ui/rows/SectionListWithSeparator';
import { CommonStyles } from '../../ui/theme/styles';
import { CurrencyRowItem } from './CurrencyRowItem';
import { currencySections, type CurrencyChoice, type CurrencyRow } from './currencyRows';

const styles = StyleSheet.create({ list: { flex: 1 } });

interface SelectCurrencyScreenProps {
  readonly initialSelectedCurrency: string | undefined;
  /** Rejects when the choice did not go through; the mark then returns to where it was. */
  readonly onChange: (currencyCode: string | undefined) => Promise<void>;
  readonly showUnconvertedOption: boolean;
  readonly headerMessage: string;
}

export const SelectCurrencyScreen = ({
  initialSelectedCurrency,
  onChange,
  showUnconvertedOption,
  headerMessage,
}: SelectCurrencyScreenProps) => {
  const [choice, setChoice] = useState<CurrencyChoice>({ code: initialSelectedCurrency });
  const [isChanging, setIsChanging] = useState(false);

  const choose = async ({ code, section }: CurrencyRow) => {
    setChoice({ code, section });
    setIsChanging(true);
    try {
      await onChange(code);
    } catch {
      setChoice(choice);
    } finally {
      setIsChanging(false);
    }
  };

  // The currency may also change without a choice, once an earlier one turns out to have gone through.
  const marked =
    isChanging || choice.code === initialSelectedCurrency
      ? choice
      : { code: initialSelectedCurrency };

  return (
    <View style={CommonStyles.basicGreyContainer}>
      {headerMessage !== '' && (
        <View style={CommonStyles.pageHeaderInfoMessage}>
          <Text style={CommonStyles.pageHeaderInfoMessageTextLeft}>{headerMessage}</Text>
        </View>
      )}
      <SectionListWithSeparator
        keyExtractor={({ section, code }) => `${section}-${code}`}
        renderItem={({ item }) => (
          <CurrencyRowItem isDisabled={isChanging} onPress={() => void choose(item)} row={item} />
        )}
        renderSectionHeader={({ section: { title } }) =>
          title === undefined ? null : <OvKeyValueHeaderRow headerText={title} />
        }
        sections={currencySections(marked, showUnconvertedOption)}
        stickySectionHeadersEnabled={false}
        style={styles.list}
      />
    </View>
  );
};
