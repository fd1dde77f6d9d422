/*
 * Loads one savings contract application by its key and shows it once the record is there. The
 * effect dispatches the load, the selector reads the record for the same key from the store, and
 * `RecordPage` hands the loaded application to the screen that draws it.
 */
import { useEffect } from 'react';

import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_APPLICATION } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { rpcSayeContractApplication } from '../../transactions/saye/sayeContractApplicationActions';
import { selectSayeContractApplication } from '../../transactions/saye/sayeContractApplicationSlice';
import { RecordPage } from '../../ui/pages/RecordPage';
import { SayeContractApplicationLoadedScreen } from './SayeContractApplicationLoadedScreen';

declare module '../../core/navigation/routeProps' {
  // Adds this route's props to the shared `RouteProps` by declaration merging. `import type` is
  // enough for the constant, as it serves here as a type key.
  interface RouteProps {
    [SCREEN_SAYE_CONTRACT_APPLICATION]: { readonly contractApplicationPK: string };
  }
}

export const SayeContractApplicationScreen = ({
  route,
}: ScreenProps<typeof SCREEN_SAYE_CONTRACT_APPLICATION>) => {
  const { contractApplicationPK } = getPassedNavigationProps(route);
  const dispatch = useAppDispatch();
  const record = useAppSelector(state =>
    selectSayeContractApplication(state, contractApplicationPK),
  );

  // Runs again when another key is passed; unlike a refresh, it leaves out the second argument.
  useEffect(() => {
    void dispatch(rpcSayeContractApplication(contractApplicationPK));
  }, [contractApplicationPK, dispatch]);

  return (
    <RecordPage
      onRefresh={() => void dispatch(rpcSayeContractApplication(contractApplicationPK, true))}
      record={record}
    >
      {sayeContractApplication => (
        <SayeContractApplicationLoadedScreen sayeContractApplication={sayeContractApplication} />
      )}
    </RecordPage>
  );
};
