import { View } from 'react-native';
import { CommonStyles } from '../theme/styles';

/** Lists hide it beside a pressed row, so that the row shows no line at its edges. */
export const ListRowSeparator = ({ highlighted = false }: { readonly highlighted?: boolean }) => (
  <View style={[CommonStyles.listRowSeparator, highlighted && CommonStyles.listRowSeparatorHide]} />
);
