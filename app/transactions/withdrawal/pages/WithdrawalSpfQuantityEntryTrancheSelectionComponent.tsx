import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { formatJsonNumber } from '../../../core/values/formatNumbers';
import { formatString, joinTexts } from '../../../core/values/formatString';
import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { errorAtField } from '../../framework/pageErrors';
import { TxChoiceGroupHeader } from '../../framework/pages/TxChoiceGroupHeader';
import { TxPriceHeader } from '../../quotes/TxPriceHeader';
import { getPrecisionError } from '../quantityRules';
import { getTrancheRows } from '../trancheRows';
import type { LaunchMoneySource } from '../withdrawalAnswers';
import {
  quantityOfSource,
  quantityOfTranche,
  trancheKey,
  withTrancheQuantity,
} from '../withdrawalQuantities';
import type { FundPageProps } from './FundPageProps';
import { QuantityField } from './QuantityField';
import { WithdrawalSpfQuantityEntryHeader } from './WithdrawalSpfQuantityEntryHeader';
import { WithdrawalTrancheDescriptionComponent } from './WithdrawalTrancheDescriptionComponent';

const styles = StyleSheet.create({ description: { paddingBottom: 8 } });

/** Asks how much of each acquisition goes. */
export const WithdrawalSpfQuantityEntryTrancheSelectionComponent = ({
  chosen,
  errors,
  isErrorFocused,
  setQuantities,
  checkPage,
}: FundPageProps) => {
  const { fund, simpleFundInfo, quantityRawData } = chosen;
  const moneySources = fund.moneySources ?? [];
  const fieldInError = moneySources
    .flatMap(({ moneySource, sortedTranches }) =>
      (sortedTranches ?? []).map(tranche => trancheKey(moneySource, tranche)),
    )
    .find(field => errorAtField(errors, field));

  const renderTranches = ({ moneySource, moneySourceLabel, sortedTranches }: LaunchMoneySource) =>
    (sortedTranches ?? []).map((tranche, index) => {
      const field = trancheKey(moneySource, tranche);
      return (
        <QuantityField
          autoFocus={isErrorFocused && field === fieldInError}
          availableTexts={[
            formatString(
              strings.withdrawal_withdrawableQuantity_sharesAvailable,
              formatJsonNumber(tranche.quantity),
            ),
          ]}
          checkPage={checkPage}
          chosen={chosen}
          error={errorAtField(errors, field)}
          isWrong={quantity => !!getPrecisionError(quantity, chosen)}
          key={`${field}_${index}`}
          maximum={tranche.quantity}
          name={joinTexts(', ', moneySourceLabel, getTrancheRows(tranche, fund)[0]?.join(' '))}
          onChange={quantity =>
            setQuantities(withTrancheQuantity(quantityRawData, moneySource, tranche, quantity))
          }
          value={quantityOfTranche(quantityOfSource(quantityRawData, moneySource), tranche)}
        >
          <View style={styles.description}>
            <WithdrawalTrancheDescriptionComponent fund={fund} launchTranche={tranche} />
          </View>
        </QuantityField>
      );
    });

  return (
    <View>
      <WithdrawalSpfQuantityEntryHeader chosen={chosen} />
      <TxPriceHeader simpleFundInfo={simpleFundInfo} />
      <ListRowSeparator />
      {moneySources.map(source => (
        <Fragment key={source.moneySource}>
          {!fund.moneySourcesHidden && <TxChoiceGroupHeader name={source.moneySourceLabel} />}
          {renderTranches(source)}
        </Fragment>
      ))}
    </View>
  );
};
