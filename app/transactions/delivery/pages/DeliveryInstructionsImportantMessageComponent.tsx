/*
 * Shows a message that asks for no choice: an optional note on top, then a titled band and the
 * text below it. The currency control and payroll pages of `DeliveryPage` are built from it.
 */
import { Text, View } from 'react-native';

import type { Maybe } from '../../../core/values/valueTests';
import { PageTitle } from '../../../ui/pages/PageTitle';
import { TxStyles } from '../../framework/TxStyles';
import { DeliveryInstructionsVerifyHeader } from './DeliveryInstructionsVerifyHeader';

type DeliveryInstructionsImportantMessageComponentProps = {
  readonly subHeaderText?: string;
  readonly messageLabel: string;
  /**
   * A null or undefined message leaves the text block empty, while the title still appears.
   */
  readonly messageDetail: Maybe<string>;
};

export const DeliveryInstructionsImportantMessageComponent = ({
  subHeaderText,
  messageLabel,
  messageDetail,
}: DeliveryInstructionsImportantMessageComponentProps) => (
  <View>
    <DeliveryInstructionsVerifyHeader subHeaderText={subHeaderText} />
    <View style={[TxStyles.infoHeader, TxStyles.infoHeaderBorder]}>
      <PageTitle style={TxStyles.infoHeaderText}>{messageLabel}</PageTitle>
    </View>
    <View style={TxStyles.listMessageBlock}>
      <Text style={TxStyles.listMessageText}>{messageDetail}</Text>
    </View>
  </View>
);
