/*
 * Draws one quantity field for each acquisition on offer, grouped by money source. The fields,
 * their current quantities and their errors are tied together by a key made from the money source
 * and the acquisition, and edits go back through setTrancheQuantity. Long lists are drawn in two
 * passes, so that the page appears before all its rows are ready.
 */
import { Fragment, useDeferredValue } from 'react';
import { View } from 'react-native';

import { ListRowSeparator } from '../../../ui/rows/ListRowSeparator';
import { errorAtField } from '../../framework/pageErrors';
import { TxChoiceGroupHeader } from '../../framework/pages/TxChoiceGroupHeader';
import { TxPriceHeader } from '../../quotes/TxPriceHeader';
import {
  getOfferedTranches,
  quantityOfSource,
  quantityOfTranche,
  trancheKey,
} from '../withdrawalQuantities';
import type { FundPageProps } from './FundPageProps';
import { TrancheField } from './TrancheField';
import { WithdrawalSpfQuantityEntryHeader } from './WithdrawalSpfQuantityEntryHeader';

/** Of each money source, more than a screen holds. There can be hundreds: the others follow once these show. */
const ROWS_AT_ONCE = 10;

/** Asks how much of each acquisition goes. */
export const WithdrawalSpfQuantityEntryTrancheSelectionComponent = ({
  chosen,
  errors,
  isErrorFocused,
  setTrancheQuantity,
  checkPage,
}: FundPageProps) => {
  const { fund, simpleFundInfo, quantityRawData } = chosen;
  // The first render uses 10, then React renders again in the background with Infinity, and
  // slice(0, Infinity) takes all. Of 300 acquisitions in one money source, 10 show at first and
  // then 300. The limit holds for each source, not for the page.
  const drawnRows = useDeferredValue(Infinity, ROWS_AT_ONCE);
  const sources = (fund.moneySources ?? []).map(source => ({
    source,
    entry: quantityOfSource(quantityRawData, source.moneySource),
    tranches: getOfferedTranches(source).map(tranche => ({
      tranche,
      field: trancheKey(source.moneySource, tranche),
    })),
  }));
  // The topmost field with an error, looked up among all rows, even those not drawn yet. Just one
  // field may take the focus, or several would compete for it.
  const fieldInError = sources
    .flatMap(({ tranches }) => tranches)
    .find(({ field }) => errorAtField(errors, field))?.field;

  return (
    <View>
      <WithdrawalSpfQuantityEntryHeader chosen={chosen} />
      <TxPriceHeader simpleFundInfo={simpleFundInfo} />
      <ListRowSeparator />
      {sources.map(({ source, entry, tranches }) => (
        <Fragment key={source.moneySource}>
          {!fund.moneySourcesHidden && <TxChoiceGroupHeader name={source.moneySourceLabel} />}
          {tranches.slice(0, drawnRows).map(({ tranche, field }, index) => (
            <TrancheField
              autoFocus={isErrorFocused && field === fieldInError}
              checkPage={checkPage}
              chosen={chosen}
              error={errorAtField(errors, field)}
              key={`${field}_${index}`}
              onChange={quantity => setTrancheQuantity(source.moneySource, tranche, quantity)}
              quantity={quantityOfTranche(entry, tranche)}
              source={source}
              tranche={tranche}
            />
          ))}
        </Fragment>
      ))}
    </View>
  );
};
