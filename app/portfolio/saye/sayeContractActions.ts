import { getValidJwt } from '../../core/net/accessToken';
import { selectLaunchData } from '../../core/session/launchSlice';
import type { AppThunk } from '../../core/store/types';
import { recordLoader } from '../recordLoader';
import {
  sayeContract,
  sayeContractMaturityStatementWebViewSource,
  sayeContractOptionCertificateWebViewSource,
  sayeContractSummaryTxList,
} from './sayeContractApi';
import { RPC_SAYE_CONTRACT, RPC_SAYE_CONTRACT_SUMMARY_TX_LIST } from './sayeContractSlice';

export const rpcSayeContractSummaryTxList = recordLoader(
  RPC_SAYE_CONTRACT_SUMMARY_TX_LIST,
  sayeContractSummaryTxList,
);
export const rpcSayeContract = recordLoader(RPC_SAYE_CONTRACT, sayeContract);

export type SayeContractFileType = 'OPTION_CERTIFICATE' | 'MATURITY_STATEMENT';

const getFileSource = (fileType: SayeContractFileType) => {
  switch (fileType) {
    case 'OPTION_CERTIFICATE':
      return sayeContractOptionCertificateWebViewSource;
    case 'MATURITY_STATEMENT':
      return sayeContractMaturityStatementWebViewSource;
    default:
      return undefined;
  }
};

/**
 * Where a web view finds a document. It loads by itself, past our requests, so an expired token is
 * renewed before.
 */
export const getSayeContractFileSource =
  (
    sayeContractPK: string,
    fileType: SayeContractFileType,
  ): AppThunk<Promise<ReturnType<typeof sayeContractOptionCertificateWebViewSource> | undefined>> =>
  async (_dispatch, getState) => {
    const launchData = selectLaunchData(getState());
    const getSource = getFileSource(fileType);
    if (!launchData || !getSource) {
      return undefined;
    }
    await getValidJwt(launchData);
    return getSource(launchData, sayeContractPK);
  };
