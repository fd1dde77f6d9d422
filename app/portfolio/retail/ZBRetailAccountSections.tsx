import { StyleSheet, View } from 'react-native';

import { Colors } from '../../ui/theme/colors';
import { VentrelSection } from './VentrelSection';
import { ZBWealthManagementSection } from './ZBWealthManagementSection';
import { ZBZirudeRovuvoSection } from './ZBZirudeRovuvoSection';

const styles = StyleSheet.create({
  spacer: { backgroundColor: Colors.outsideBackground, height: 40 },
});

/** The participant's accounts at the Zalbrook firm, at the end of a view. */
export const ZBRetailAccountSections = () => (
  <>
    <View style={styles.spacer} />
    <VentrelSection />
    <ZBWealthManagementSection />
    <ZBZirudeRovuvoSection />
  </>
);
