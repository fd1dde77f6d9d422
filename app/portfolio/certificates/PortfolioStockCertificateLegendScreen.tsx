/*
 * Shows one legend of a certificate in full, its name as a heading above the text, in a scroll
 * view because the text can be longer than the screen. The legend arrives whole in the navigation
 * parameters, so nothing is loaded or read from the store here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND } from '../../core/navigation/routeNames';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Colors } from '../../ui/theme/colors';
import { ovFontStyle, ovTypography } from '../../ui/theme/typography';
import type { StockCertificateLegend } from './stockCertificateRecords';

const styles = StyleSheet.create({
  band: { backgroundColor: Colors.contentBackground, padding: 12 },
  title: { ...ovTypography('Body'), ...ovFontStyle('bold'), marginBottom: 8 },
  text: ovTypography('Body'),
});

/**
 * The parameter is the record itself and not a key, since a legend has no key field by which it
 * could be looked up.
 */
declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND]: { readonly legend: StockCertificateLegend };
  }
}

export const PortfolioStockCertificateLegendScreen = ({
  route,
}: ScreenProps<typeof SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND>) => {
  const { displayName, legendText } = getPassedNavigationProps(route).legend;

  return (
    <OvOuterScrollView>
      <View style={styles.band}>
        <Text accessibilityRole="header" style={styles.title}>
          {displayName}
        </Text>
        <Text style={styles.text}>{legendText}</Text>
      </View>
    </OvOuterScrollView>
  );
};
