/*
 * Stacks three account sections under a spacer, one for each supported holdings type. They differ
 * only in the texts, the app cell and the type they give to `ZBAccountsSection`, which reads the
 * store and filters by that type. All three depend on the same request, so its spinner or error
 * appears in each of them.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { Colors } from '../../ui/theme/colors';
import { VentrelAppCell, ZBWealthManagementAppCell, ZBZirudeRovuvoAppCell } from './appCells';
import { VENTREL, ZBPW, ZBWC } from './retailAccounts';
import { ZBAccountsSection } from './ZBAccountsSection';

/**
 * The spacer is drawn even when all three sections turn out empty.
 */
const styles = StyleSheet.create({
  spacer: { backgroundColor: Colors.outsideBackground, height: 40 },
});

const VentrelSection = () => (
  <ZBAccountsSection
    appCell={<VentrelAppCell />}
    errorMessage={strings.ventrel_loading_accountError}
    headerText={strings.ventrel_accounts_header}
    holdingsType={VENTREL}
  />
);

const ZBWealthManagementSection = () => (
  <ZBAccountsSection
    appCell={<ZBWealthManagementAppCell />}
    errorMessage={strings.zb_wealth_management_loading_accountError}
    headerText={strings.zb_wealth_management_accounts_header}
    holdingsType={ZBPW}
  />
);

const ZBZirudeRovuvoSection = () => (
  <ZBAccountsSection
    appCell={<ZBZirudeRovuvoAppCell />}
    errorMessage={strings.zb_zirude_rovuvo_loading_accountError}
    headerText={strings.zb_zirude_rovuvo_accounts_header}
    holdingsType={ZBWC}
  />
);

/** The participant's accounts at the Zalbrook firm, at the end of a view. */
export const ZBRetailAccountSections = () => (
  <>
    <View style={styles.spacer} />
    <VentrelSection />
    <ZBWealthManagementSection />
    <ZBZirudeRovuvoSection />
  </>
);
