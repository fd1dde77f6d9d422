/*
 * Asks whether the oldest shares go first or the participant picks them, and for the first of
 * these asks the quantity on the same page. The choice is stored through setTrancheSelectionMode,
 * and the stored mode in turn decides whether the quantity fields are drawn. All page props are
 * passed on to those fields, so both parts work on the same chosen fund.
 */
import { View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { OvSmallListSelect } from '../../../ui/choices/OvSmallListSelect';
import { formatStringWithStyle } from '../../../ui/theme/styledTemplates';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { sellSharesSmallListStyle, TxStyles } from '../../framework/TxStyles';
import { getFundName } from '../withdrawalTexts';
import type { FundPageProps } from './FundPageProps';
import { WithdrawalSpfQuantityEntryContent } from './WithdrawalSpfQuantityEntryContent';

/** Asks which shares go. Of those held longest only a number is needed, which is asked here too. */
export const WithdrawalSpfTrancheSelectionModeComponent = (props: FundPageProps) => {
  const { chosen, setTrancheSelectionMode } = props;
  const { plan, simpleFundInfo, trancheSelectionMode, withdrawalMode } = chosen;
  const isTransfer = withdrawalMode === 'TRANSFER_SHARES';
  // Anything but SPECIFIED counts as oldest first, both when a key comes back from the list and
  // when deciding on the quantity fields, so those also show while no mode is set. Turning the
  // focus off for them keeps the keyboard closed at first and also stops a submit from moving on.
  return (
    <View>
      <TxPageHeader testID="selectedSharesQuestionContainer" textTestID="selectedSharesQuestion">
        {formatStringWithStyle(
          TxStyles.headerTextEmphasis,
          isTransfer
            ? strings.withdrawal_trancheSelectionMode_headerTransfer
            : strings.withdrawal_trancheSelectionMode_headerSell,
          getFundName(simpleFundInfo),
          plan.savingsPlanName,
        )}
      </TxPageHeader>
      <OvSmallListSelect
        choices={[
          {
            key: 'EARLIEST_FIRST',
            label: isTransfer
              ? strings.withdrawal_trancheSelectionMode_transferOldestFirst
              : strings.withdrawal_trancheSelectionMode_sellOldestFirst,
          },
          { key: 'SPECIFIED', label: strings.withdrawal_trancheSelectionMode_tranchePick },
        ]}
        onChange={key =>
          setTrancheSelectionMode(key === 'SPECIFIED' ? 'SPECIFIED' : 'EARLIEST_FIRST')
        }
        selectedKey={trancheSelectionMode}
        styleOverride={sellSharesSmallListStyle()}
      />
      {trancheSelectionMode !== 'SPECIFIED' && (
        <WithdrawalSpfQuantityEntryContent
          {...props}
          autoFocusKeyboardIfSingleMoneySource={false}
        />
      )}
    </View>
  );
};
