import { useEffect } from 'react';

import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_APPLICATION } from '../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { rpcSayeContractApplication } from '../../transactions/saye/sayeContractApplicationActions';
import { selectSayeContractApplication } from '../../transactions/saye/sayeContractApplicationSlice';
import { OvSimpleLoadingScreen } from '../../ui/components/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../../ui/components/OvSimpleRpcErrorScreen';
import { SayeContractApplicationLoadedScreen } from './SayeContractApplicationLoadedScreen';
import { TintedRefreshControl } from '../components/TintedRefreshControl';

declare module '../../core/navigation/routeProps' {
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

  useEffect(() => {
    void dispatch(rpcSayeContractApplication(contractApplicationPK));
  }, [contractApplicationPK, dispatch]);

  if (record?.isError) {
    return (
      <OvSimpleRpcErrorScreen
        messageText={record.errorText}
        refreshControl={
          <TintedRefreshControl
            onRefresh={() => {
              void dispatch(rpcSayeContractApplication(contractApplicationPK, true));
            }}
            refreshing={record.isRefreshing}
          />
        }
      />
    );
  }
  return record?.payload ? (
    <SayeContractApplicationLoadedScreen sayeContractApplication={record.payload} />
  ) : (
    <OvSimpleLoadingScreen />
  );
};
