/*
 * Draws the last page after a withdrawal was submitted: a header, a message and the reference
 * number. The message is a common prefix, an empty line and a text that depends on the withdrawal
 * mode. The number is read from the submit response and can be selected for copying.
 */
import { Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { tID } from '../../../ui/theme/testIds';
import { TxCompleteComponent } from '../../framework/pages/TxCompleteComponent';
import { TxStyles } from '../../framework/TxStyles';
import type { WorkflowPageProps } from '../../framework/WorkflowPage';
import type { WithdrawalMode } from '../withdrawalAnswers';
import type { WithdrawalRecord } from '../withdrawalRecord';

/** What happens next. */
const messageOf = (withdrawalMode: WithdrawalMode | null): string => {
  // There is no default case on purpose of the types: under strict null checks the compiler then
  // reports a mode that was added without a text.
  switch (withdrawalMode) {
    case 'SELL_SHARES_REALTIME':
      return strings.withdrawal_complete_message_body_sellSharesRealtime;
    case 'SELL_SHARES_BULK':
      return strings.withdrawal_complete_message_body_sellSharesBulk;
    case 'TRANSFER_SHARES':
      return strings.withdrawal_complete_message_body_transferShares;
    case 'TRANSFER_CASH':
      return strings.withdrawal_complete_message_body_transferCash;
    // The record allows a missing mode; the message then consists of the prefix and the line
    // breaks.
    case null:
      return '';
  }
};

/**
 * The payload is read with optional chaining, so without a response the label stands alone and the
 * page still renders.
 */
export const WithdrawalCompleteComponent = ({
  rawData: { withdrawalMode, rpcSubmit },
  exitWorkflow,
}: WorkflowPageProps<WithdrawalRecord>) => (
  <TxCompleteComponent
    exitWorkflow={exitWorkflow}
    header={strings.withdrawal_complete_header}
    plainTextMessage={`${strings.withdrawal_complete_message_prefix}\n\n${messageOf(withdrawalMode)}`}
    testIDs={{
      icon: 'circleWithCheckMarkIcon',
      header: 'circleWithCheckMarkLabel',
      message: 'circleWithCheckMarkMessage',
    }}
  >
    <View style={TxStyles.completeScreenReferenceNumberHeader}>
      <Text
        style={TxStyles.completeScreenReferenceNumberHeaderText}
        testID={tID('circleWithCheckMarkReferenceNumberLabel')}
      >
        {strings.txWorkflow_complete_referenceNumber_single}
      </Text>
    </View>
    <View style={TxStyles.completeScreenReferenceNumber}>
      <Text
        selectable
        style={[
          TxStyles.completeScreenReferenceNumberText,
          TxStyles.completeScreenReferenceNumberTextBold,
        ]}
        testID={tID('circleWithCheckMarkReferenceNumber')}
      >
        {rpcSubmit.payload?.withdrawalReferenceNumberBase}
      </Text>
    </View>
  </TxCompleteComponent>
);
