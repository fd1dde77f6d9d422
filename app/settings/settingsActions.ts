import { loaderByKey, rpcGenericActionCreator } from '../core/store/rpcData';
import { exchangeAgreement, settingsOverview } from './settingsApi';
import {
  exchangeAgreementKey,
  RPC_EXCHANGE_AGREEMENT,
  RPC_SETTINGS_OVERVIEW,
  type ExchangeAgreementCode,
} from './settingsSlice';

export const rpcSettingsOverview = loaderByKey(RPC_SETTINGS_OVERVIEW, settingsOverview);

export const rpcExchangeAgreement = (
  employeePK: string,
  agreementCode: ExchangeAgreementCode,
  isRefreshing = false,
) =>
  rpcGenericActionCreator(
    RPC_EXCHANGE_AGREEMENT,
    exchangeAgreementKey(employeePK, agreementCode),
    isRefreshing,
    exchangeAgreement,
    employeePK,
    agreementCode,
  );
