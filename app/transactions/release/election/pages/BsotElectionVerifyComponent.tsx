/*
 * Shows the election for a last look before it is submitted: proceeds, method, share type,
 * summary, breakdowns, delivery and the selected origins. Nothing can be changed here; everything
 * is derived from rawData on each render. The figures come from the payload of rpcVerify, the
 * wording from that of rpcPostOriginSelectionData.
 */
import { View } from 'react-native';

import { strings } from '../../../../core/i18n/strings';
import { OvKeyValueHeaderRow } from '../../../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../../../ui/rows/OvKeyValueRow';
import { tID } from '../../../../ui/theme/testIds';
import { TxBreakdownComponent } from '../../../breakdown/TxBreakdownComponent';
import { TxEstimatedTotalNetProceedsComponent } from '../../../breakdown/TxEstimatedTotalNetProceedsComponent';
import { TxSummaryComponent } from '../../../breakdown/TxSummaryComponent';
import { TxDeliveryInstructionsVerifySummaryComponent } from '../../../delivery/pages/TxDeliveryInstructionsVerifySummaryComponent';
import { TxStyles } from '../../../framework/TxStyles';
import { findDictionaryValue } from '../../../grant-description/findDictionaryValue';
import {
  type BsotElectionRecord,
  getBsotElectionApiVal,
  getMethodOption,
  getNeededDeliveryMethodFields,
  getSelectedElectables,
  shouldPromptForAdrOrOrdinaryShares,
} from '../bsotElectionRules';
import { BsotElectionElectableList } from './BsotElectionElectableList';

/** The whole election, as it will be sent, with what it is expected to bring. */
export const BsotElectionVerifyComponent = ({
  rawData,
}: {
  readonly rawData: BsotElectionRecord;
}) => {
  const { rpcVerify, rpcPostOriginSelectionData } = rawData;
  // These three are read from the API form of the election and not from the raw choices, so the
  // page follows what that form holds.
  const { method, deliverAsAdr, deliveryInstructions } = getBsotElectionApiVal(rawData);
  // Either payload may be absent, hence the optional chaining below. Without an offer the share
  // type row is left out and the header falls back to the one for grants; without verification
  // data there are no breakdowns.
  const offer = rpcPostOriginSelectionData.payload;
  const verifyData = rpcVerify.payload;
  const option = getMethodOption(rawData);
  const textOf = (key: string) => findDictionaryValue(offer?.dictionaryEntries, key);

  // The net proceeds stand at the top only for PAYROLL and SELL_ALL. The share type is told only
  // if the offer allows ADRs and the question applies to this election, so that no answer appears
  // to a question that was not put. The breakdowns are keyed by position.
  return (
    <View>
      {(method === 'PAYROLL' || method === 'SELL_ALL') && (
        <TxEstimatedTotalNetProceedsComponent totalNetProceeds={verifyData?.totalNetProceeds} />
      )}
      {option && (
        <OvKeyValueRow leftText={option.sentenceLabel ?? ''} testID={tID('bsotSelectedMethod')} />
      )}
      {offer?.allowAdr && shouldPromptForAdrOrOrdinaryShares(rawData) && (
        <OvKeyValueRow
          leftText={textOf('SHARE_TYPE')}
          rightText={textOf(deliverAsAdr ? 'SHARE_TYPE_ADR' : 'SHARE_TYPE_ORDINARY_SHARES')}
        />
      )}
      <TxSummaryComponent showFillAmounts showSummarySold summary={verifyData?.summary} />
      {verifyData?.sections?.map(({ estimatedBreakdown }, index) => (
        <TxBreakdownComponent key={`section_${index}`} txBreakdown={estimatedBreakdown} />
      ))}
      <TxDeliveryInstructionsVerifySummaryComponent
        deliveryInstructions={deliveryInstructions}
        neededDeliveryMethodFields={getNeededDeliveryMethodFields(rawData)}
        selectionData={rawData.rpcDeliveryInstructionsSelectionData.payload}
      />
      <OvKeyValueHeaderRow
        headerText={
          offer?.saye ? strings.sayeContract_label_contract : strings.general_selectedGrants
        }
      />
      <View style={TxStyles.verifySelectedItemsBlock}>
        <BsotElectionElectableList electables={getSelectedElectables(rawData)} />
      </View>
    </View>
  );
};
