import { type ReactNode } from 'react';
import { Text, View } from 'react-native';

import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../../framework/TxStyles';

type DeliveryInstructionsVerifyHeaderProps = {
  readonly headerText?: ReactNode;
  readonly subHeaderText?: string;
};

export const DeliveryInstructionsVerifyHeader = ({
  headerText,
  subHeaderText,
}: DeliveryInstructionsVerifyHeaderProps) => (
  <>
    {headerText ? (
      <View style={TxStyles.headerRow} testID={tID('deliveryHeaderInformation')}>
        <Text accessibilityRole="header" style={TxStyles.headerText}>
          {headerText}
        </Text>
      </View>
    ) : null}
    {subHeaderText ? (
      <View style={TxStyles.infoMessage} testID={tID('deliveryInstructionsSubHeaderInformation')}>
        <Text style={TxStyles.infoMessageText}>{subHeaderText}</Text>
      </View>
    ) : null}
  </>
);
