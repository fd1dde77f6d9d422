/*
 * Shows the title and the large amount above the charts, centred in one column. Both boxes have a
 * minimum height, so the layout below stays put when a one-line title becomes two lines or the
 * amount is not there yet.
 */
import { StyleSheet, View } from 'react-native';

import type { JsonMoney } from '../../core/values/money';
import { Colors } from '../../ui/theme/colors';
import { LargeText } from '../../ui/theme/LargeText';
import { ovFontStyle } from '../../ui/theme/typography';
import { useHasEnlargedTexts } from '../../ui/theme/useHasEnlargedTexts';
import { MoneyHeader } from '../MoneyHeader';

/**
 * Used for the title's line height and for the room kept free, 2 * 22 = 44, so the two change
 * together.
 */
const LINE_HEIGHT = 22;

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  // Room for two lines: the chart must not move under the finger that selects a part of it.
  titleBox: {
    minHeight: 2 * LINE_HEIGHT,
    justifyContent: 'center',
    marginBottom: 6,
    marginHorizontal: 16,
  },
  title: {
    ...ovFontStyle('bold'),
    color: Colors.bodyTextLight,
    fontSize: 18,
    lineHeight: LINE_HEIGHT,
    textAlign: 'center',
  },
  value: { minHeight: 48 },
});

type HeroTitleProps = {
  readonly title: string;
  /** Its place stays free until it is known. */
  readonly value: JsonMoney | undefined;
};

/**
 * Enlarged texts lift the limit of two lines, so a long title then grows the box instead of being
 * cut. A zero amount is still a record and is shown; only undefined leaves the place empty.
 */
export const HeroTitle = ({ title, value }: HeroTitleProps) => (
  <View style={styles.column}>
    <View style={styles.titleBox}>
      <LargeText
        numberOfLines={useHasEnlargedTexts() ? undefined : 2}
        style={styles.title}
        testID="chartsContainerHeroTitle"
      >
        {title}
      </LargeText>
    </View>
    <View style={styles.value}>
      {value && (
        <MoneyHeader
          fontSizeCurrency={24}
          fontSizeHeader={42}
          fontStyle="bold"
          precision={0}
          testID="chartsContainerMoneyHeader"
          value={value}
        />
      )}
    </View>
  </View>
);
