import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { OvOuterListView } from '../../ui/pages/OvOuterListView';
import { RefreshableRecord } from '../components/RefreshableRecord';
import { rpcSayeContract } from './sayeContractActions';
import { SayeContractLoadedScreen } from './SayeContractLoadedScreen';
import { selectSayeContract } from './sayeContractSlice';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_SAYE_CONTRACT]: { readonly sayeContractPK: string };
  }
}

export const SayeContractScreen = ({ route }: ScreenProps<typeof SCREEN_SAYE_CONTRACT>) => {
  const { sayeContractPK } = getPassedNavigationProps(route);
  const record = useAppSelector(state => selectSayeContract(state, sayeContractPK));

  return (
    <RefreshableRecord load={rpcSayeContract} record={record} recordKey={sayeContractPK}>
      {(sayeContract, refreshControl) => (
        <OvOuterListView refreshControl={refreshControl}>
          <SayeContractLoadedScreen sayeContract={sayeContract} />
        </OvOuterListView>
      )}
    </RefreshableRecord>
  );
};
