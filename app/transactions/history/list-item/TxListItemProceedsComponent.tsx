/*
 * Draws the proceeds of a transaction as one detail row, or nothing at all when there are none to
 * tell.
 */
import { Text, View } from 'react-native';

import { CommonStyles } from '../../../ui/theme/styles';
import { tID } from '../../../ui/theme/testIds';
import type { TxListItem } from './txListItem';
import { getProceedsText } from './txListItemTexts';

export const TxListItemProceedsComponent = ({
  txListItem,
}: {
  readonly txListItem: TxListItem;
}) => {
  // An empty string means no proceeds; the whole row is then left out, so that no blank line
  // remains.
  const text = getProceedsText(txListItem);

  return text ? (
    <View style={CommonStyles.txListItemDetailRow}>
      <Text style={CommonStyles.txListItemDetailRowText} testID={tID('listItemDetailRowText')}>
        {text}
      </Text>
    </View>
  ) : null;
};
