/*
 * Shows the contract that is about to end, before the participant confirms. The facts about it
 * come from the launch answer, and the money from the verify answer. Whether savings are paid back
 * decides if the proceeds, the breakdown and the delivery instructions appear; the kind of closing
 * adds only the expiry date. Nothing is changed or fetched here.
 */
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { formatJsonMoney } from '../../../core/values/formatNumbers';
import { formatSentence } from '../../../core/values/formatString';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../../ui/rows/OvKeyValueRow';
import { TxBreakdownComponent } from '../../breakdown/TxBreakdownComponent';
import { TxEstimatedTotalNetProceedsComponent } from '../../breakdown/TxEstimatedTotalNetProceedsComponent';
import { TxDeliveryInstructionsVerifySummaryComponent } from '../../delivery/pages/TxDeliveryInstructionsVerifySummaryComponent';
import { TxInfoMessage } from '../../framework/pages/TxPageHeader';
import { type ClosingRecord, DELIVERED, getClosingApiVal, paysSavingsBack } from './closingRules';

/** The contract that ends, and where its savings go. */
export const ClosingVerifyPage = ({ rawData }: { readonly rawData: ClosingRecord }) => {
  const { kind, rpcLaunch, rpcVerify } = rawData;
  // With no launch answer the parts are undefined, and the page still renders, with an empty
  // contract number and no warning.
  const { warningMessage, summary, deliveryInstructionsSelectionData } = rpcLaunch.payload ?? {};
  // Asked once for both places below, so that the total at the top never appears without its
  // breakdown and delivery at the bottom.
  const isPaidBack = paysSavingsBack(rawData);
  // Pairs of label and value, in the order they are shown. The label also serves as the React key,
  // so two rows must not share one. The expiry date is spread in as a list of one or none, which
  // keeps its place after the maturity date without leaving an empty row for other kinds.
  const rows = [
    [strings.sayeContract_label_contractNumber, summary?.contractNumber ?? ''],
    [
      strings.sayeContract_label_term,
      formatSentence(strings.sayeContract_label_termYears, summary?.contractTermInYears),
    ],
    [strings.sayeContract_label_startDate, formatJsonLocalDate(summary?.contractStartDate)],
    [strings.sayeContract_label_maturityDate, formatJsonLocalDate(summary?.maturityDate)],
    ...(kind === 'REFUND'
      ? [[strings.sayeContract_label_expiryDate, formatJsonLocalDate(summary?.expiryDate)]]
      : []),
    [
      strings.sayeContract_label_contributionAmount,
      formatSentence(
        strings.sayeContract_label_contributionAmountPerMonth,
        formatJsonMoney(summary?.monthlyContributionAmount),
      ),
    ],
  ];

  // The warning stands above the contract and does not depend on a payment, while an empty text
  // shows no message at all.
  return (
    <View>
      {isPaidBack && (
        <TxEstimatedTotalNetProceedsComponent
          labelOverride={strings.sayeContract_verify_estimatedSavingsToBeRefunded}
          totalNetProceeds={rpcVerify.payload?.totalNetProceeds}
        />
      )}
      {!!warningMessage && <TxInfoMessage>{warningMessage}</TxInfoMessage>}
      <OvKeyValueHeaderRow headerText={summary?.contractDefName} />
      {rows.map(([label, value]) => (
        <OvKeyValueRow key={label} leftText={label} rightText={value} />
      ))}
      {isPaidBack && (
        <>
          <TxBreakdownComponent txBreakdown={rpcVerify.payload?.estimatedBreakdown} />
          <TxDeliveryInstructionsVerifySummaryComponent
            deliveryInstructions={getClosingApiVal(rawData).deliveryInstructions}
            neededDeliveryMethodFields={DELIVERED}
            selectionData={deliveryInstructionsSelectionData}
          />
        </>
      )}
    </View>
  );
};
