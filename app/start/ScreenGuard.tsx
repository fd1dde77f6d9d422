import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useAppDispatch } from '../core/store/hooks';
import { resetDashboardData } from '../dashboard/dashboardActions';
import { ErrorStateView } from '../ui/components/ErrorStateView';
import { SafeAreaWrapper } from '../ui/components/SafeAreaWrapper';
import { TintedRefreshControl } from '../ui/components/TintedRefreshControl';
import { Colors } from '../ui/theme/colors';

// The colour of the bar that is missing, below the signs of the status bar.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.navBarBackground } });

const Apology = ({ tryAgain }: { readonly tryAgain: () => void }) => {
  const dispatch = useAppDispatch();
  const refresh = () => {
    // The home tab alone keeps what it holds when it opens again.
    dispatch(resetDashboardData());
    tryAgain();
  };
  return (
    <SafeAreaWrapper hasTopInset style={styles.page}>
      <ErrorStateView
        refreshControl={<TintedRefreshControl refreshing={false} onRefresh={refresh} />}
      />
    </SafeAreaWrapper>
  );
};

/**
 * Keeps a record that cannot be drawn from taking the whole app down: what lies within apologises
 * instead, and is drawn anew when the participant pulls it down.
 */
export class ScreenGuard extends Component<{ readonly children: ReactNode }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  private readonly tryAgain = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? <Apology tryAgain={this.tryAgain} /> : this.props.children;
  }
}

/** For a navigator's `screenLayout`: guards each of its screens by itself. */
export const guarded = ({ children }: { readonly children: ReactNode }) => (
  <ScreenGuard>{children}</ScreenGuard>
);
