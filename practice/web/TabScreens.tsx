import { View, type ViewProps } from 'react-native';

const unreachable = { inert: true };

export const MaybeScreenContainer = View;

/** A tab in the background can be reached neither by keyboard nor by a screen reader. */
export const MaybeScreen = ({ active, ...props }: ViewProps & { readonly active: number }) => (
  <View {...props} {...(active === 0 && unreachable)} />
);
