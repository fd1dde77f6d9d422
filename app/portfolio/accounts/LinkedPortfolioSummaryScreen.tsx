import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { OvSimpleLoadingScreen } from '../../ui/components/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../../ui/components/OvSimpleRpcErrorScreen';
import { SafeAreaWrapper } from '../../ui/components/SafeAreaWrapper';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import { CommonStyles } from '../../ui/theme/styles';
import { rpcLinkedPortfolioSummary } from './linkedAccountActions';
import { LinkedPortfolioSummaryLoadedScreen } from './LinkedPortfolioSummaryLoadedScreen';
import { TintedRefreshControl } from '../components/TintedRefreshControl';

const LinkedPortfolioSummary = () => {
  const dispatch = useAppDispatch();
  const summary = useAppSelector(state => state.linkedAccount.linkedPortfolioSummaryRpcDatas['']);

  useEffect(() => {
    void dispatch(rpcLinkedPortfolioSummary());
  }, [dispatch]);

  const refreshControl = (
    <TintedRefreshControl
      onRefresh={() => void dispatch(rpcLinkedPortfolioSummary(true))}
      refreshing={!!summary?.isRefreshing}
    />
  );
  if (summary?.isError) {
    return (
      <OvSimpleRpcErrorScreen messageText={summary.errorText} refreshControl={refreshControl} />
    );
  }
  return summary?.payload ? (
    <LinkedPortfolioSummaryLoadedScreen
      linkedPortfolioSummary={summary.payload}
      refreshControl={refreshControl}
    />
  ) : (
    <OvSimpleLoadingScreen />
  );
};

/** Where a participant with several accounts chooses the one to work with. */
export const LinkedPortfolioSummaryScreen = () => (
  <SafeAreaWrapper hasBottomInset hasTopInset style={CommonStyles.basicContainer}>
    <LightPageStatusBar />
    <LinkedPortfolioSummary />
  </SafeAreaWrapper>
);
