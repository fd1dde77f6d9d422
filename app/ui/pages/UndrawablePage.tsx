import { StyleSheet, View } from 'react-native';
import { strings } from '../../core/i18n/strings';
import { OvSimpleRpcErrorScreen } from './OvSimpleRpcErrorScreen';
import { SecondaryButton } from '../buttons/buttonVariants';
import type { RefreshControlElement } from './PageRefreshControl';

const styles = StyleSheet.create({ button: { paddingHorizontal: 16 } });

type UndrawablePageProps = {
  readonly onTryAgain?: () => void;
  readonly refreshControl?: RefreshControlElement;
};

/** Stands in for a page that cannot be drawn. */
export const UndrawablePage = ({ onTryAgain, refreshControl }: UndrawablePageProps) => (
  <OvSimpleRpcErrorScreen
    footer={
      <View style={styles.button}>
        <SecondaryButton onPress={onTryAgain} text={strings.dashboard_error_try_again_button} />
      </View>
    }
    messageText={strings.error_generic}
    refreshControl={refreshControl}
  />
);
