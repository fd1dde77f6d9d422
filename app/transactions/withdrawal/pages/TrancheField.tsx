/*
 * Wraps QuantityField for a single tranche, adding its description, its available quantity and the
 * rule that judges what is typed. The exported component is memoized with its own comparison,
 * which looks at four props and leaves the others out.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { joinList } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { formatExactNumber } from '../../../core/values/formatNumbers';
import { formatString } from '../../../core/values/formatString';
import type { UnparsedNumber } from '../../../core/values/unparsed';
import type { ChosenFund } from '../chosenFund';
import { getTrancheError } from '../quantityRules';
import { getTrancheRows } from '../trancheRows';
import type { LaunchMoneySource, LaunchTranche } from '../withdrawalAnswers';
import { QuantityField } from './QuantityField';
import { WithdrawalTrancheDescriptionComponent } from './WithdrawalTrancheDescriptionComponent';

const styles = StyleSheet.create({ description: { paddingBottom: 8 } });

type TrancheFieldProps = {
  /**
   * Left out of the comparison: a change here alone does not draw the field again.
   */
  readonly chosen: ChosenFund;
  readonly source: LaunchMoneySource;
  /**
   * Compared by identity, as is the quantity. Fresh copies with equal contents would draw every
   * field again.
   */
  readonly tranche: LaunchTranche;
  readonly quantity: UnparsedNumber;
  readonly error: string | undefined;
  readonly autoFocus: boolean;
  /**
   * Also not compared, like checkPage. The field may keep the callback of an earlier render, so
   * neither should depend on values captured then.
   */
  readonly onChange: (quantity: UnparsedNumber) => void;
  readonly checkPage: () => void;
};

/**
 * The spoken name joins the label of the money source with the first description row, and manages
 * without that row if there is none.
 */
const Field = ({
  chosen,
  source,
  tranche,
  quantity,
  error,
  autoFocus,
  onChange,
  checkPage,
}: TrancheFieldProps) => (
  <QuantityField
    autoFocus={autoFocus}
    availableTexts={[
      formatString(
        strings.withdrawal_withdrawableQuantity_sharesAvailable,
        formatExactNumber(tranche.quantity),
      ),
    ]}
    checkPage={checkPage}
    chosen={chosen}
    error={error}
    isWrong={typed => !!getTrancheError(typed, tranche, chosen)}
    maximum={tranche.quantity}
    name={joinList(source.moneySourceLabel, getTrancheRows(tranche, chosen.fund)[0]?.join(' '))}
    onChange={onChange}
    value={quantity}
  >
    <View style={styles.description}>
      <WithdrawalTrancheDescriptionComponent fund={chosen.fund} launchTranche={tranche} />
    </View>
  </QuantityField>
);

/** How much of one acquisition goes. There can be hundreds: a keystroke draws only its own again. */
export const TrancheField = memo(
  Field,
  (a, b) =>
    a.tranche === b.tranche &&
    a.quantity === b.quantity &&
    a.error === b.error &&
    a.autoFocus === b.autoFocus,
);
