import { useEffect } from 'react';

import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_EXCHANGE_AGREEMENT } from '../../core/navigation/routeNames';
import { selectPtp } from '../../core/session/ptpSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { OvSimpleLoadingScreen } from '../../ui/pages/OvSimpleLoadingScreen';
import { OvSimpleRpcErrorScreen } from '../../ui/pages/OvSimpleRpcErrorScreen';
import { ServicePage } from '../../ui/html/ServicePage';
import { rpcExchangeAgreement } from '../settingsActions';
import { exchangeAgreementKey, type ExchangeAgreementCode } from '../settingsSlice';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    [SCREEN_EXCHANGE_AGREEMENT]: { readonly agreementCode: ExchangeAgreementCode };
  }
}

/** The agreement with a stock exchange that applies to the account, to be read again. */
export const ExchangeAgreementScreen = ({
  route,
}: ScreenProps<typeof SCREEN_EXCHANGE_AGREEMENT>) => {
  const dispatch = useAppDispatch();
  const { agreementCode } = getPassedNavigationProps(route);
  const { employeePK } = useAppSelector(selectPtp);
  const agreement = useAppSelector(
    state =>
      state.settings.exchangeAgreementRpcDatas[exchangeAgreementKey(employeePK, agreementCode)],
  );

  useEffect(() => {
    void dispatch(rpcExchangeAgreement(employeePK, agreementCode));
  }, [dispatch, employeePK, agreementCode]);

  if (agreement?.isError) {
    return <OvSimpleRpcErrorScreen messageText={agreement.errorText} />;
  }
  return agreement?.payload ? (
    <ServicePage html={agreement.payload.contentHtml} testID="exchangeAgreementLoadedWebView" />
  ) : (
    <OvSimpleLoadingScreen />
  );
};
