import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import type { Maybe } from '../../../core/values/valueTests';
import { tID } from '../../../ui/theme/testIds';
import { TxStyles } from '../TxStyles';

type TxChoiceGroupHeaderProps = {
  readonly name: Maybe<string>;
  readonly testID?: string;
  /** What there is to know of them all. */
  readonly children?: ReactNode;
};

/** Names what the rows below have in common, such as their award or their plan. */
export const TxChoiceGroupHeader = ({
  name,
  testID = 'choiceGroupingHeaderText',
  children,
}: TxChoiceGroupHeaderProps) => (
  <View style={TxStyles.choiceGroupingHeader}>
    <Text accessibilityRole="header" style={TxStyles.choiceGroupingHeaderText} testID={tID(testID)}>
      {name}
    </Text>
    {children}
  </View>
);
