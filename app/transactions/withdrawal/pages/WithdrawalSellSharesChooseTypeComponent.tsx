/*
 * Offers the two ways of selling shares as a list and reports the chosen one as a withdrawal mode.
 * It holds no state: the selection shown is the mode passed in.
 */
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import type { WithdrawalMode } from '../withdrawalAnswers';

type WithdrawalSellSharesChooseTypeComponentProps = {
  /**
   * With null or one of the transfer modes neither choice matches, so nothing is preselected.
   */
  readonly withdrawalMode: WithdrawalMode | null;
  /**
   * Receives one of the two sale modes. The comparison in the list's handler narrows the key to
   * the type, and any key but SELL_SHARES_REALTIME is passed on as SELL_SHARES_BULK.
   */
  readonly onChange: (withdrawalMode: WithdrawalMode) => void;
};

/** Asks whether the shares go to market at once or together with those of others. */
export const WithdrawalSellSharesChooseTypeComponent = ({
  withdrawalMode,
  onChange,
}: WithdrawalSellSharesChooseTypeComponentProps) => (
  <View>
    <TxPageHeader>{strings.withdrawal_sellSharesChooseType_header}</TxPageHeader>
    <OvSmallListSelect
      choices={[
        {
          key: 'SELL_SHARES_REALTIME',
          label: strings.withdrawal_sellSharesChooseType_realtime_label,
          details: strings.withdrawal_sellSharesChooseType_realtime_description,
        },
        {
          key: 'SELL_SHARES_BULK',
          label: strings.withdrawal_sellSharesChooseType_bulk_label,
          details: [
            strings.withdrawal_sellSharesChooseType_bulk_description1,
            strings.withdrawal_sellSharesChooseType_bulk_description2,
            strings.withdrawal_sellSharesChooseType_bulk_description3,
          ].join('\n\n'),
        },
      ]}
      onChange={key =>
        onChange(key === 'SELL_SHARES_REALTIME' ? 'SELL_SHARES_REALTIME' : 'SELL_SHARES_BULK')
      }
      selectedKey={withdrawalMode}
    />
  </View>
);
