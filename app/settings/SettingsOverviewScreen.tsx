import { useEffect } from 'react';

import { selectPtp } from '../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { isRpcDataLoaded } from '../core/store/rpcData';
import { RecordPage } from '../ui/pages/RecordPage';
import { loadSettings } from './settingsActions';
import { SettingsOverviewLoadedScreen } from './SettingsOverviewLoadedScreen';
import { selectSettingsOverviews } from './settingsSlice';

export const SettingsOverviewScreen = () => {
  const dispatch = useAppDispatch();
  const { employeePK } = useAppSelector(selectPtp);
  const overview = useAppSelector(selectSettingsOverviews)[employeePK];

  useEffect(() => {
    if (employeePK) {
      dispatch(loadSettings());
    }
  }, [dispatch, employeePK]);

  return (
    <RecordPage
      onRefresh={() => dispatch(loadSettings(true))}
      record={overview?.isError || isRpcDataLoaded(overview) ? overview : undefined}
    >
      {(settingsOverview, refreshControl) => (
        <SettingsOverviewLoadedScreen
          refreshControl={refreshControl}
          settingsOverview={settingsOverview}
        />
      )}
    </RecordPage>
  );
};
