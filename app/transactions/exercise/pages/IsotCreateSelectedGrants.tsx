/*
 * Lists the selected grants with the details that matter before a quantity is entered, taking the
 * grants, the price choice and the method from rawData at each render.
 */
import { View } from 'react-native';

import { TxStyles } from '../../framework/TxStyles';
import { getGrantPriceChoice } from '../exerciseOrder';
import { getPreQuantityInfoRows } from '../exerciseInfoRows';
import { getMethodOption, getSelectedGrants } from '../exerciseQuantities';
import type { IsotCreateRawData } from '../isotCreateRawData';
import { IsotCreateGrantList } from './IsotCreateGrantList';

type IsotCreateSelectedGrantsProps = {
  readonly rawData: IsotCreateRawData;
  /**
   * Handed on as it is to getPreQuantityInfoRows, undefined included. The page that chooses
   * between the adjusted and the original price sets it.
   */
  readonly showBothPrices?: boolean;
};

/** The chosen grants, below a question about all of them. */
export const IsotCreateSelectedGrants = ({
  rawData,
  showBothPrices,
}: IsotCreateSelectedGrantsProps) => (
  <View style={TxStyles.backgroundedItemsBlock}>
    <IsotCreateGrantList
      grants={getSelectedGrants(rawData)}
      infoRowsOf={grant =>
        getPreQuantityInfoRows(
          rawData.rpcLaunch.payload ?? {},
          grant,
          getGrantPriceChoice(rawData),
          getMethodOption(rawData)?.method,
          showBothPrices,
        )
      }
    />
  </View>
);
