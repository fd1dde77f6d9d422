import { memo } from 'react';
import { View } from 'react-native';

import { OvDisclosureIndicatorAppender } from '../../../ui/rows/OvDisclosureIndicatorAppender';
import { OvTouchFeedback } from '../../../ui/rows/OvTouchFeedback';
import { CommonStyles } from '../../../ui/theme/styles';
import { tID } from '../../../ui/theme/testIds';
import {
  getUniqueIdentifierFor,
  isCancelledOrExpired,
  type TxListItem,
} from '../list-item/txListItem';
import { TxListItemHeaderComponent } from '../list-item/TxListItemHeaderComponent';
import { TxListItemOrderChangeComponent } from '../list-item/TxListItemOrderChangeComponent';
import { TxListItemProceedsComponent } from '../list-item/TxListItemProceedsComponent';
import { TxListItemSummaryComponent } from '../list-item/TxListItemSummaryComponent';
import { TxOutsideBrokerLabel } from '../list-item/TxOutsideBrokerLabel';
import { openTransaction } from './openTransaction';

/**
 * Of a release that is sold for its taxes there is nothing to see until it is complete, and of a kind
 * that the app does not know nothing at all.
 */
const hasDetails = (txListItem: TxListItem): boolean =>
  !!getUniqueIdentifierFor(txListItem) &&
  (txListItem.bsotMethod !== 'SELL_FOR_TXS' || !!txListItem.statusComplete);

type TxHistoryRowProps = {
  readonly txListItem: TxListItem;
  readonly onHighlight: () => void;
  readonly onUnhighlight: () => void;
};

const Row = ({ txListItem, onHighlight, onUnhighlight }: TxHistoryRowProps) => {
  const isOpenable = hasDetails(txListItem);
  const texts = (
    <>
      <TxListItemHeaderComponent txListItem={txListItem} />
      <TxListItemSummaryComponent txListItem={txListItem} />
      <TxListItemProceedsComponent txListItem={txListItem} />
      <TxListItemOrderChangeComponent fullDetail={false} txListItem={txListItem} />
    </>
  );
  const row = (
    <View
      style={[
        CommonStyles.txListItemContainer,
        isCancelledOrExpired(txListItem) && CommonStyles.txListItemCancelledContainer,
        !isOpenable && CommonStyles.txListItemUnsuppportedContainer,
      ]}
      testID={tID('innerTransactionRow')}
    >
      <TxOutsideBrokerLabel transaction={txListItem} />
      {isOpenable ? <OvDisclosureIndicatorAppender>{texts}</OvDisclosureIndicatorAppender> : texts}
    </View>
  );

  return isOpenable ? (
    <OvTouchFeedback
      onHideUnderlay={onUnhighlight}
      onPress={() => openTransaction(txListItem)}
      onShowUnderlay={onHighlight}
      testID={tID('transactionRow')}
    >
      {row}
    </OvTouchFeedback>
  ) : (
    <View testID={tID('transactionRow')}>{row}</View>
  );
};

/**
 * Drawn again only for another transaction: a long list hands its rows new functions at every turn,
 * which do the same.
 */
export const TxHistoryRow = memo(Row, (a, b) => a.txListItem === b.txListItem);
