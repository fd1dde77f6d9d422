/*
 * Draws a card with a title, a refresh link and one line for each row that getQuoteRows makes of
 * the answer. It asks for nothing itself: the parent passes in the state of the question together
 * with its refresh. That state chooses the body, which is the error text, a spinner while there is
 * neither error nor answer, or the rows. A row without a move counts as level and keeps the colour
 * of the value style.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { asLabelAlone } from '../../core/i18n/joining';
import { strings } from '../../core/i18n/strings';
import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { LinkButton } from '../../ui/buttons/buttonVariants';
import { Colors } from '../../ui/theme/colors';
import { PRICE_MOVE_COLORS } from '../../ui/theme/priceMove';
import { sideBySide } from '../../ui/theme/sideBySide';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { getQuoteRows } from './quoteRows';
import type { ShortQuote } from './quotesApi';
import type { FreshAnswer } from './useFreshAnswer';

/**
 * Title and label may shrink, so a long text gives way to the link or value beside it.
 */
const styles = StyleSheet.create({
  box: {
    borderColor: Colors.cardBorderColor,
    borderRadius: 4,
    borderWidth: 1,
    margin: 16,
    padding: 12,
  },
  header: {
    ...sideBySide.line,
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  title: { ...ovTypography('Body'), color: Colors.headingText, flexShrink: 1 },
  row: { ...sideBySide.line, paddingVertical: 4 },
  label: { ...ovTypography('Small'), color: Colors.bodyText, flexShrink: 1 },
  value: { ...ovTypography('Small'), color: Colors.headingText, ...sideBySide.right },
});

type ExtendedShortQuoteComponentProps = {
  readonly simpleFundInfo: SimpleFundInfo;
  /**
   * Has the shape that useFreshAnswer returns. Its refresh clears the shown answer before asking,
   * so the link disappears together with the rows and the spinner stands until an answer or an
   * error comes. This keeps a second tap from asking again meanwhile.
   */
  readonly quote: FreshAnswer<ShortQuote> & { readonly refresh: () => void };
};

/** The market of a fund beside the order that sells it. */
export const ExtendedShortQuoteComponent = ({
  simpleFundInfo,
  quote: { isError, answer, refresh },
}: ExtendedShortQuoteComponentProps) => (
  <View style={styles.box}>
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title} testID={tID('extendedQuoteTitle')}>
        {strings.quote_realTimeQuote}
      </Text>
      {(answer || isError) && (
        <LinkButton
          text={strings.general_refresh}
          onPress={refresh}
          testID={tID('extendedQuoteRefreshButton')}
        />
      )}
    </View>
    {isError && <Text style={styles.label}>{strings.general_error}</Text>}
    {!isError && !answer && <ActivityIndicator size="large" />}
    {answer &&
      getQuoteRows(answer, simpleFundInfo).map(({ key, label, value, move = 'level' }) => (
        <View key={key} style={styles.row}>
          <Text style={styles.label} testID={tID('extendedQuoteLabel')}>
            {asLabelAlone(label)}
          </Text>
          <Text
            style={[styles.value, move !== 'level' && { color: PRICE_MOVE_COLORS[move] }]}
            testID={tID('extendedQuoteValue')}
          >
            {value}
          </Text>
        </View>
      ))}
  </View>
);
