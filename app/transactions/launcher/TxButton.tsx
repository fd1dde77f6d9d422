import { useWindowDimensions, View } from 'react-native';

import { OutlinedButton, type OutlinedButtonProps } from '../../ui/buttons/OutlinedButton';

/** Two buttons share a row where their labels leave room. */
const NARROWEST = 145;

/** A button of a card. */
export const TxButton = (props: OutlinedButtonProps) => {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={{ flexBasis: NARROWEST * Math.max(1, fontScale), flexGrow: 1, flexShrink: 1 }}>
      <OutlinedButton {...props} />
    </View>
  );
};
