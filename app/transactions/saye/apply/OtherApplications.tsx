import { withoutNulls } from '../../../core/net/requests';
import { TxInfoMessage } from '../../framework/pages/TxPageHeader';
import { describeApplication } from '../EligibleSayeContractSummary';
import { applicationsOf } from '../sayeContractApplicationApi';
import type { SayeContractApplyRecord } from './sayeContractApplyRules';

/** Whoever was not told that an application has arrived would apply for as much again. */
export const OtherApplications = ({
  rawData: { replaceContractApplicationPK, rpcLaunch },
}: {
  readonly rawData: SayeContractApplyRecord;
}) =>
  applicationsOf(withoutNulls(rpcLaunch.payload?.eligibleSayeContract ?? {}))
    .filter(({ contractApplicationPK }) => contractApplicationPK !== replaceContractApplicationPK)
    .map((application, index) => (
      <TxInfoMessage key={index}>{describeApplication(application)}</TxInfoMessage>
    ));
