/*
 * Draws the band that names a holding, with a plain name, a fund's name or both, one below the
 * other. The two are independent, and the band itself is drawn even if neither is given.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { SimpleFundInfo } from '../../core/values/simpleFundInfo';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { FontMetrics, ovText } from '../../ui/theme/typography';
import { bandStyle } from './bandStyle';
import { FundNameComponent } from './FundNameComponent';

const styles = StyleSheet.create({
  name: ovText(FontMetrics.mediumFontSize, Colors.bodyText),
});

/**
 * An empty name counts as none. A fund without a long name adds nothing either, because
 * FundNameComponent then returns null.
 */
type PortfolioChunkViewHeaderComponentProps = {
  readonly name?: string;
  readonly simpleFundInfo?: SimpleFundInfo;
};

/** Names the holding at the top of its view. */
export const PortfolioChunkViewHeaderComponent = ({
  name,
  simpleFundInfo,
}: PortfolioChunkViewHeaderComponentProps) => (
  <View style={bandStyle}>
    {name ? (
      <Text accessibilityRole="header" style={styles.name} testID={tID('portfolioChunkHeader')}>
        {name}
      </Text>
    ) : null}
    {simpleFundInfo && <FundNameComponent simpleFundInfo={simpleFundInfo} />}
  </View>
);
