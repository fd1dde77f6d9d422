/*
 * Lists the funds on offer, grouped by plan, and reports the new selection each time a row is
 * pressed. It keeps no state of its own: which rows are ticked or shut out is worked out on each
 * render from the selected keys in the record, so a press shows only once the parent passes a
 * record that holds the reported keys. Groups and rows follow the order in which the funds are
 * offered.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { asLabel } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { FundNameComponent } from '../../../portfolio/components/FundNameComponent';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { Colors } from '../../../ui/theme/colors';
import { tID } from '../../../ui/theme/testIds';
import { ovTypography } from '../../../ui/theme/typography';
import { TxChoiceGroupHeader } from '../../framework/pages/TxChoiceGroupHeader';
import { TxChoiceRow } from '../../framework/pages/TxChoiceRow';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';
import type { WithdrawalPreMode, WithdrawalRecord } from '../withdrawalRecord';
import { getOfferedFunds } from '../offeredFunds';
import type { LaunchSavingsPlan, LaunchSavingsPlanFund } from '../withdrawalAnswers';
import { getAvailableAmountText } from '../withdrawalTexts';

const styles = StyleSheet.create({
  amount: { ...ovTypography('Small'), color: Colors.bodyText, paddingTop: 4 },
});

const ROW_TEST_IDS = {
  row: 'withdrawalChooseSavingsPlanFundRow',
  checked: 'radioButtonSelected',
  unchecked: 'radioButtonNotSelected',
};

const questionOf = (preMode: WithdrawalPreMode): string => {
  switch (preMode) {
    case 'SELL_SHARES':
      return strings.withdrawal_spfChoose_sellShares;
    case 'TRANSFER_SHARES':
      return strings.withdrawal_spfChoose_transferShares;
    case 'TRANSFER_CASH':
      return strings.withdrawal_spfChoose_transferCash;
  }
};

type WithdrawalSpfChooseComponentProps = {
  readonly rawData: WithdrawalRecord;
  /**
   * Gets the whole new selection, not just the key that was pressed.
   */
  readonly onChange: (savingsPlanFundPKs: readonly string[]) => void;
};

/** Asks which funds take part. The first choice decides what can be added to it. */
export const WithdrawalSpfChooseComponent = ({
  rawData,
  onChange,
}: WithdrawalSpfChooseComponentProps) => {
  const offered = getOfferedFunds(rawData);
  const funds = offered.map(({ fund }) => fund);
  const isSelected = ({ savingsPlanFundPK }: LaunchSavingsPlanFund) =>
    rawData.selectedSavingsPlanFundPKs.includes(savingsPlanFundPK);
  // First in the order offered, not in the order pressed. It is undefined while nothing is
  // selected, and then stateOf shuts out no row.
  const first = funds.find(isSelected);

  // Keeps a fund when exactly one of two things holds: it was selected, or it is the one pressed.
  // With A and C selected, pressing B gives A, B, C, and pressing A gives C. Keys of funds that
  // are not on offer drop out.
  const toggle = (pressed: LaunchSavingsPlanFund) =>
    onChange(
      funds
        .filter(fund => isSelected(fund) !== (fund === pressed))
        .map(({ savingsPlanFundPK }) => savingsPlanFundPK),
    );

  // Exclusion is tested before selection. If the first selected fund has the key X, a fund with Y
  // is excluded and another with X stays open; two funds without a key count as alike.
  const stateOf = (fund: LaunchSavingsPlanFund) => {
    if (first && fund.multiSelectKey !== first.multiSelectKey) {
      return 'excluded';
    }
    return isSelected(fund) ? 'checked' : 'unchecked';
  };

  const renderFund = ({ fund, simpleFundInfo }: (typeof offered)[number]) => (
    <Fragment key={fund.savingsPlanFundPK}>
      <TxChoiceRow onPress={() => toggle(fund)} state={stateOf(fund)} testIDs={ROW_TEST_IDS}>
        <FundNameComponent simpleFundInfo={simpleFundInfo} />
        {fund.moneySources?.map(source => (
          <Text key={source.moneySource} style={styles.amount} testID={tID('quantityAmountText')}>
            {!fund.moneySourcesHidden && (
              <Text testID={tID('moneySourceLabel')}>{asLabel(source.moneySourceLabel)}</Text>
            )}
            {getAvailableAmountText(source, simpleFundInfo)}
          </Text>
        ))}
      </TxChoiceRow>
      <ListRowSeparator />
    </Fragment>
  );

  const renderPlan = (plan: LaunchSavingsPlan) => (
    <Fragment key={plan.savingsPlanPK}>
      <TxChoiceGroupHeader name={plan.savingsPlanName} />
      <ListRowSeparator />
      {offered.filter(one => one.plan === plan).map(renderFund)}
    </Fragment>
  );

  // The Set keeps the order of insertion and compares by identity, as renderPlan does, so the
  // funds of one plan must share one plan object to end up in one group.
  return (
    <View style={TxStyles.choicesContainer}>
      <TxPageHeader textTestID="withdrawalChooseSavingsPlanFundMessage">
        {questionOf(rawData.withdrawalPreMode)}
      </TxPageHeader>
      {[...new Set(offered.map(({ plan }) => plan))].map(renderPlan)}
    </View>
  );
};
