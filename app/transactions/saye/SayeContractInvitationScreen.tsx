import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_SAYE_CONTRACT_INVITATION } from '../../core/navigation/routeNames';
import { useAppSelector } from '../../core/store/hooks';
import { ServicePage } from '../../ui/html/ServicePage';
import { KeyedRecordPage } from '../../ui/pages/KeyedRecordPage';
import { rpcSayeContractInvitation } from './sayeContractApplicationActions';
import { selectSayeContractInvitation } from './sayeContractApplicationSlice';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_SAYE_CONTRACT_INVITATION]: { readonly contractInvitationPK: string };
  }
}

export const SayeContractInvitationScreen = ({
  route,
}: ScreenProps<typeof SCREEN_SAYE_CONTRACT_INVITATION>) => {
  const { contractInvitationPK } = getPassedNavigationProps(route);
  const record = useAppSelector(state => selectSayeContractInvitation(state, contractInvitationPK));

  return (
    <KeyedRecordPage
      load={rpcSayeContractInvitation}
      record={record}
      recordKey={contractInvitationPK}
    >
      {({ invitationHtml }) => (
        <ServicePage html={invitationHtml} testID="sayeContractInvitationLoadedWebView" />
      )}
    </KeyedRecordPage>
  );
};
