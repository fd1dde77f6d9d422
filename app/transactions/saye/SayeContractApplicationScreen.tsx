import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_APPLICATION } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { KeyedRecordPage } from '../../ui/pages/KeyedRecordPage';
import { rpcSayeContractApplication } from './sayeContractApplicationActions';
import { selectSayeContractApplication } from './sayeContractApplicationSlice';
import { SayeApplicationPage } from './SayeApplicationPage';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_SAYE_CONTRACT_APPLICATION]: { readonly contractApplicationPK: string };
  }
}

export const SayeContractApplicationScreen = ({
  route,
}: ScreenProps<typeof SCREEN_SAYE_CONTRACT_APPLICATION>) => {
  const { contractApplicationPK } = getPassedNavigationProps(route);
  const record = useAppSelector(state =>
    selectSayeContractApplication(state, contractApplicationPK),
  );

  return (
    <KeyedRecordPage
      load={rpcSayeContractApplication}
      record={record}
      recordKey={contractApplicationPK}
    >
      {({ applicationHtml }) => (
        <SayeApplicationPage
          applicationHtml={applicationHtml}
          testID="sayeContractApplicationLoadedWebView"
        />
      )}
    </KeyedRecordPage>
  );
};
