/*
 * Renders the top of a delivery page: a heading, a highlighted note, both or neither, depending on
 * which texts are given.
 */
import { type ReactNode } from 'react';
import { Text, View } from 'react-native';

import { tID } from '../../../ui/theme/testIds';
import { TxPageHeader } from '../../framework/pages/TxPageHeader';
import { TxStyles } from '../../framework/TxStyles';

type DeliveryInstructionsVerifyHeaderProps = {
  readonly headerText?: ReactNode;
  readonly subHeaderText?: string;
};

/**
 * An empty text counts as absent. The conditions end in `null` instead of using `&&`, because `&&`
 * would hand an empty string to React Native outside a `Text`, which it does not allow.
 */
export const DeliveryInstructionsVerifyHeader = ({
  headerText,
  subHeaderText,
}: DeliveryInstructionsVerifyHeaderProps) => (
  <>
    {headerText ? (
      <TxPageHeader testID="deliveryHeaderInformation">{headerText}</TxPageHeader>
    ) : null}
    {subHeaderText ? (
      <View style={TxStyles.infoMessage} testID={tID('deliveryInstructionsSubHeaderInformation')}>
        <Text style={TxStyles.infoMessageText}>{subHeaderText}</Text>
      </View>
    ) : null}
  </>
);
