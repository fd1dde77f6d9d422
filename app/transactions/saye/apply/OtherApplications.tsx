import { TxInfoMessage } from '../../framework/pages/TxPageHeader';
import { describeApplication } from '../EligibleSayeContractSummary';
import { getApplications, type SayeContractApplyRecord } from './sayeContractApplyRules';

/** Whoever was not told that an application has arrived would apply for as much again. */
export const OtherApplications = ({
  rawData: { replaceContractApplicationPK, rpcLaunch },
}: {
  readonly rawData: SayeContractApplyRecord;
}) =>
  getApplications(rpcLaunch.payload)
    .filter(({ contractApplicationPK }) => contractApplicationPK !== replaceContractApplicationPK)
    .map((application, index) => (
      <TxInfoMessage key={index}>{describeApplication(application)}</TxInfoMessage>
    ));
