/*
 * Draws the summary shown before a withdrawal is sent. It joins two sources: what the participant
 * entered, read from the record, and the estimates in the payload of the verify call, matched to
 * each fund by its key. Totals come first, then a block for each fund with its order, breakdown
 * and chosen shares, and last the delivery instructions. Order and delivery data are taken from
 * the functions that also serve the request, rather than put together again here.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import { isJsonNumberPositive } from '../../../core/values/money';
import { FundNameComponent } from '../../../portfolio/components/FundNameComponent';
import { OvKeyValueHeaderRow } from '../../../ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../../ui/rows/OvKeyValueRow';
import { OvKeyValueSpacerRow } from '../../../ui/rows/OvKeyValueSpacerRow';
import { Colors } from '../../../ui/theme/colors';
import { CommonStyles } from '../../../ui/theme/styles';
import { ovFontStyle, ovTypography } from '../../../ui/theme/typography';
import { TxBreakdownComponent } from '../../breakdown/TxBreakdownComponent';
import { TxEstimatedTotalNetProceedsComponent } from '../../breakdown/TxEstimatedTotalNetProceedsComponent';
import { TxSummaryComponent } from '../../breakdown/TxSummaryComponent';
import { TxDeliveryInstructionsVerifySummaryComponent } from '../../delivery/pages/TxDeliveryInstructionsVerifySummaryComponent';
import type { WorkflowPageProps } from '../../framework/WorkflowPage';
import { OrderVerifyComponent } from '../../orders/OrderVerifyComponent';
import { type ChosenFund, getChosenFunds } from '../chosenFund';
import { isSale, isSipPlanType } from '../withdrawalAnswers';
import { quantityOfSource, quantityOfTranche, totalQuantity } from '../withdrawalQuantities';
import type { WithdrawalRecord } from '../withdrawalRecord';
import { getSentOrder, getWithdrawalCreateApiVal } from '../withdrawalRequest';
import { getNeededDeliveryMethodFields } from '../withdrawalSteps';
import { WithdrawalTrancheDescriptionComponent } from './WithdrawalTrancheDescriptionComponent';

const styles = StyleSheet.create({
  fundHeader: { backgroundColor: Colors.contentBackground, gap: 4, padding: 12 },
  planName: { ...ovTypography('Body'), ...ovFontStyle('bold') },
  boxedFund: { margin: 12 },
  source: { ...ovTypography('Small'), ...ovFontStyle('bold'), color: Colors.bodyTextLight },
  selected: { backgroundColor: Colors.contentBackground, gap: 12, padding: 12 },
});

/** The acquisitions that the participant has named. */
const SelectedTranches = ({
  chosen: { fund, quantityRawData },
}: {
  readonly chosen: ChosenFund;
}) => (
  <>
    <OvKeyValueHeaderRow headerText={strings.withdrawal_verify_selectedShares} />
    <View style={styles.selected}>
      {fund.moneySources?.map(({ moneySource, moneySourceLabel, sortedTranches }) => {
        // The entry holds what was typed for this money source; each acquisition then looks up its
        // own quantity in it.
        const entry = quantityOfSource(quantityRawData, moneySource);
        // Acquisitions with no quantity or with zero are left out. Of three with 5, 0 and nothing
        // entered, only the first is listed.
        const tranches = (sortedTranches ?? [])
          .map(tranche => ({ tranche, quantity: quantityOfTranche(entry, tranche).value }))
          .filter(({ quantity }) => isJsonNumberPositive(quantity));
        // A money source of which nothing was picked gives false, which React draws as nothing, so
        // no heading is left without lines below it.
        return (
          tranches.length > 0 && (
            <Fragment key={moneySource}>
              {!fund.moneySourcesHidden && <Text style={styles.source}>{moneySourceLabel}</Text>}
              {tranches.map(({ tranche, quantity }, index) => (
                <WithdrawalTrancheDescriptionComponent
                  fund={fund}
                  key={index}
                  launchTranche={tranche}
                  quantity={quantity}
                />
              ))}
            </Fragment>
          )
        );
      })}
    </View>
  </>
);

/** How much of each money source goes, where that says more than the total. */
const SelectedMoneySources = ({
  chosen: { fund, quantityRawData, withdrawalMode },
}: {
  readonly chosen: ChosenFund;
}) => {
  // Keeps only the sources with a quantity above zero, so the count below is of sources that take
  // part, not of all that the fund has.
  const sources = (fund.moneySources ?? [])
    .map(({ moneySource, moneySourceLabel }) => ({
      moneySource,
      moneySourceLabel,
      quantity: quantityOfSource(quantityRawData, moneySource).quantity.value,
    }))
    .filter(({ quantity }) => isJsonNumberPositive(quantity));
  // With a single source its quantity would only repeat the total, so it is listed for incentive
  // plans alone. With 5 from one source and 3 from another, both lines show.
  const isTelling = sources.length > 1 || isSipPlanType(fund.savingsPlanType);
  // Nothing is drawn, heading included, for a transfer of cash or where the fund hides its money
  // sources.
  return withdrawalMode !== 'TRANSFER_CASH' && isTelling && !fund.moneySourcesHidden ? (
    <>
      <OvKeyValueHeaderRow headerText={strings.withdrawal_verify_selectedShares} />
      {sources.map(({ moneySource, moneySourceLabel, quantity }) => (
        <OvKeyValueRow
          key={moneySource}
          leftText={moneySourceLabel ?? ''}
          rightText={formatExactNumber(quantity)}
        />
      ))}
    </>
  ) : null;
};

/** The whole withdrawal, as it will be sent, with what it is expected to bring. */
export const WithdrawalVerifyComponent = ({ rawData }: WorkflowPageProps<WithdrawalRecord>) => {
  // May be missing, which is why each read below is optional; the entered data is still drawn
  // then, without the estimates.
  const verifyData = rawData.rpcVerify.payload;
  const funds = getChosenFunds(rawData);
  // A single fund is drawn without a box and gets a spacer above it; several are boxed to set them
  // apart.
  const isOnlyOne = funds.length === 1;

  const renderFund = (chosen: ChosenFund) => {
    const { savingsPlanFundPK } = chosen.fund;
    // Matched by key and not by position, so the answer may list the funds in another order or
    // leave some out. A fund without an estimate simply shows no breakdown.
    const estimate = verifyData?.savingsPlanFunds?.find(
      one => one.savingsPlanFundPK === savingsPlanFundPK,
    );
    // The mode decides which list can be shown: picked acquisitions for SPECIFIED, otherwise the
    // quantities of each money source. When there is only one fund the style is false, which React
    // Native ignores.
    return (
      <View
        key={savingsPlanFundPK}
        style={!isOnlyOne && [CommonStyles.boxWithShadow, styles.boxedFund]}
      >
        <View style={styles.fundHeader}>
          <Text accessibilityRole="header" style={styles.planName}>
            {chosen.plan.savingsPlanName}
          </Text>
          <FundNameComponent simpleFundInfo={chosen.simpleFundInfo} />
        </View>
        <OrderVerifyComponent
          orderAttributes={getSentOrder(chosen)}
          orderQuantity={totalQuantity(chosen.quantityRawData)}
        />
        {estimate?.estimatedBreakdown && (
          <TxBreakdownComponent txBreakdown={estimate.estimatedBreakdown} />
        )}
        {chosen.trancheSelectionMode === 'SPECIFIED' ? (
          <SelectedTranches chosen={chosen} />
        ) : (
          <SelectedMoneySources chosen={chosen} />
        )}
      </View>
    );
  };

  // Net proceeds are shown for sales only; a transfer brings none. The funds keep the order that
  // getChosenFunds gives them.
  return (
    <View>
      {isSale(rawData.withdrawalMode) && (
        <TxEstimatedTotalNetProceedsComponent totalNetProceeds={verifyData?.totalNetProceeds} />
      )}
      <TxSummaryComponent showFillAmounts showSummarySold summary={verifyData?.summary} />
      {isOnlyOne && <OvKeyValueSpacerRow height={30} />}
      {funds.map(renderFund)}
      <TxDeliveryInstructionsVerifySummaryComponent
        deliveryInstructions={getWithdrawalCreateApiVal(rawData).deliveryInstructions}
        neededDeliveryMethodFields={getNeededDeliveryMethodFields(rawData)}
        selectionData={rawData.rpcDeliveryInstructionsSelectionData.payload}
      />
    </View>
  );
};
