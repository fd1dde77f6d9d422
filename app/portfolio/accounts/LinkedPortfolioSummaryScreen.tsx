/*
 * Loads the summary of the linked accounts when the screen mounts and hands the stored record to
 * `RecordPage`, which calls the child function with the summary and a refresh control. Requests go
 * out through the store and the record comes back through the selector, so the screen keeps no
 * state of its own.
 */
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { RecordPage } from '../../ui/pages/RecordPage';
import { SafeAreaWrapper } from '../../ui/pages/SafeAreaWrapper';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import { CommonStyles } from '../../ui/theme/styles';
import { rpcLinkedPortfolioSummary } from './linkedAccountActions';
import { LinkedPortfolioSummaryLoadedScreen } from './LinkedPortfolioSummaryLoadedScreen';

/** Where a participant with several accounts chooses the one to work with. */
export const LinkedPortfolioSummaryScreen = () => {
  const dispatch = useAppDispatch();
  // The empty key is the one under which `rpcLinkedPortfolioSummary` files its record; the two
  // must stay equal.
  const summary = useAppSelector(state => state.linkedAccount.linkedPortfolioSummaryRpcDatas['']);

  useEffect(() => {
    void dispatch(rpcLinkedPortfolioSummary());
  }, [dispatch]);

  return (
    <SafeAreaWrapper hasBottomInset hasTopInset style={CommonStyles.basicContainer}>
      <LightPageStatusBar />
      <RecordPage onRefresh={() => void dispatch(rpcLinkedPortfolioSummary(true))} record={summary}>
        {(linkedPortfolioSummary, refreshControl) => (
          <LinkedPortfolioSummaryLoadedScreen
            linkedPortfolioSummary={linkedPortfolioSummary}
            refreshControl={refreshControl}
          />
        )}
      </RecordPage>
    </SafeAreaWrapper>
  );
};
