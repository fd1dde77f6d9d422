/*
 * Loads the settings of the current account and passes them to the loaded page once they are
 * complete. The record is looked up by `employeePK`, so another account brings its own record and
 * its own load. `RecordPage` gets no record until everything needed is there, or until the
 * overview has failed.
 */
import { useEffect } from 'react';

import { appUsesFeature, TAX_CERTIFICATION } from '../core/brand/featureFlags';
import { selectPtp } from '../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import { isRequestReducerLoadingWithoutErrors } from '../core/store/requestReducer';
import { isRpcDataLoaded } from '../core/store/rpcData';
import { selectTaxCertificationRequest } from '../tax/taxCertificationSlice';
import { RecordPage } from '../ui/pages/RecordPage';
import { loadSettings } from './settingsActions';
import { SettingsOverviewLoadedScreen } from './SettingsOverviewLoadedScreen';
import { selectSettingsOverviews } from './settingsSlice';

export const SettingsOverviewScreen = () => {
  const dispatch = useAppDispatch();
  const { employeePK } = useAppSelector(selectPtp);
  const overview = useAppSelector(selectSettingsOverviews)[employeePK];
  const taxCertification = useAppSelector(selectTaxCertificationRequest);
  // With the tax feature on, the page also waits for the certification request. That wait ends on
  // an error too, so failed taxes do not hold back the other settings.
  const isLoaded =
    isRpcDataLoaded(overview) &&
    !(appUsesFeature(TAX_CERTIFICATION) && isRequestReducerLoadingWithoutErrors(taxCertification));

  // Nothing is loaded while there is no `employeePK`.
  useEffect(() => {
    if (employeePK) {
      dispatch(loadSettings());
    }
  }, [dispatch, employeePK]);

  return (
    <RecordPage
      onRefresh={() => dispatch(loadSettings(true))}
      record={overview?.isError || isLoaded ? overview : undefined}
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
