/*
 * Draws the common frame of an overview row: a heading, the amounts passed as children and, on
 * request, a chevron at the right edge. It handles no touches itself; callers wrap it when the row
 * can be opened.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import chevronIcon from '../../images/icon/chevronForward17.png';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovFontStyle } from '../../ui/theme/typography';
import { bandStyle } from '../components/bandStyle';

/**
 * The right padding keeps text clear of the chevron, which lies outside the layout flow. The
 * chevron starts 6 from the edge and is 21 wide, so it ends at 27 and leaves 7 of the 34 free. The
 * padding stays without a chevron, so texts line up across rows.
 */
const styles = StyleSheet.create({
  row: {
    ...bandStyle,
    paddingRight: 34,
  },
  heading: {
    ...ovFontStyle('bold'),
    color: Colors.bodyTextVeryDark,
    fontSize: FontMetrics.mediumFontSize,
    marginBottom: 4,
  },
  indicator: { bottom: 0, justifyContent: 'center', position: 'absolute', right: 6, top: 0 },
  chevron: { height: 21, opacity: 0.7, width: 21 },
});

type OverviewRowProps = {
  readonly heading: string;
  /**
   * Affects the chevron alone, so the caller must keep it in step with whether a tap does
   * anything.
   */
  readonly showDisclosureIndicator: boolean;
  readonly children: ReactNode;
};

/** The frame of a holding's row in the overview. */
export const OverviewRow = ({ heading, showDisclosureIndicator, children }: OverviewRowProps) => (
  <View style={styles.row}>
    <Text style={styles.heading} testID={tID('portfolioChunkName')}>
      {heading}
    </Text>
    {children}
    {showDisclosureIndicator && (
      <View style={styles.indicator}>
        <Image source={chevronIcon} style={styles.chevron} />
      </View>
    )}
  </View>
);
