import { isStringNullOrEmpty, type Maybe } from '../../core/values/valueTests';
import type { TxRpcState } from './txRpcState';

export interface WithDirectionForm {
  readonly rpcDirectionForm: TxRpcState<{ readonly directionFormHtml?: Maybe<string> }>;
}

/** The company's form, which goes back with the transaction: without its text nobody goes on. */
export const directionFormCall = {
  record: 'rpcDirectionForm',
  actionName: 'RPC_DIRECTION',
  takeOver: <RawData extends WithDirectionForm>(rawData: RawData): RawData => {
    if (isStringNullOrEmpty(rawData.rpcDirectionForm.payload?.directionFormHtml)) {
      throw new Error('The form has no text');
    }
    return rawData;
  },
} as const;
