import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { RecordPage, type RecordPageProps } from '../../ui/pages/RecordPage';
import type { DisplayCurrency } from '../portfolioRecords';
import { selectDisplayCurrency } from '../portfolioSlice';

type RefreshableRecordProps<Payload> = Omit<RecordPageProps<Payload>, 'onRefresh'> & {
  readonly recordKey: string;
  /** For a page that shows more than its record: what else a pull loads. */
  readonly onRefresh?: () => void;
  /** Fills the cache: `rpcGrantDetail` and its like. */
  readonly load: (
    key: string,
    displayCurrency: DisplayCurrency,
    isRefreshing?: boolean,
  ) => AppThunk<unknown>;
};

/**
 * The page of one record that holds amounts: it is loaded when the page opens, again when the
 * participant chooses another display currency, and on a pull.
 */
export const RefreshableRecord = <Payload,>({
  recordKey,
  load,
  onRefresh,
  ...page
}: RefreshableRecordProps<Payload>) => {
  const dispatch = useAppDispatch();
  const displayCurrency = useAppSelector(selectDisplayCurrency);

  useEffect(() => {
    dispatch(load(recordKey, displayCurrency));
  }, [dispatch, displayCurrency, load, recordKey]);

  return (
    <RecordPage
      {...page}
      onRefresh={() => {
        dispatch(load(recordKey, displayCurrency, true));
        onRefresh?.();
      }}
    />
  );
};
