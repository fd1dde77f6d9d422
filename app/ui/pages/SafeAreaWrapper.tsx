import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type SafeAreaWrapperProps = {
  readonly style?: StyleProp<ViewStyle>;
  readonly hasTopInset?: boolean;
  readonly hasBottomInset?: boolean;
  readonly children?: ReactNode;
};

/** Its padding above and below is the safe area's alone; that of `style` never applies. */
export const SafeAreaWrapper = ({
  style,
  hasTopInset = false,
  hasBottomInset = false,
  children,
}: SafeAreaWrapperProps) => {
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View
      style={[
        style,
        { paddingBottom: hasBottomInset ? bottom : 0, paddingTop: hasTopInset ? top : 0 },
      ]}
    >
      {children}
    </View>
  );
};
