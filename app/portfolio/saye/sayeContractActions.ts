import { getValidJwt, type ovWebViewSource } from '../../core/net/accessToken';
import { requireLaunchData } from '../../core/session/launchSlice';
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

const fileSources = {
  OPTION_CERTIFICATE: sayeContractOptionCertificateWebViewSource,
  MATURITY_STATEMENT: sayeContractMaturityStatementWebViewSource,
};

export type SayeContractFileType = keyof typeof fileSources;

/**
 * Where a web view finds a document. It loads by itself, past our requests, so an expired token is
 * renewed before.
 */
export const getSayeContractFileSource =
  (
    sayeContractPK: string,
    fileType: SayeContractFileType,
  ): AppThunk<Promise<ReturnType<typeof ovWebViewSource>>> =>
  async (_dispatch, getState) => {
    const launchData = requireLaunchData(getState());
    await getValidJwt(launchData);
    return fileSources[fileType](launchData, sayeContractPK);
  };
