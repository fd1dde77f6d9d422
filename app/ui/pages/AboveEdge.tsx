import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

type AboveEdgeProps = {
  readonly children: ReactNode;
  /** False while nothing is in between. */
  readonly isParted?: boolean;
};

/** For what something else parts from the lower edge of the screen: it leaves no room for that edge. */
export const AboveEdge = ({ children, isParted = true }: AboveEdgeProps) => {
  const insets = useSafeAreaInsets();

  return (
    <SafeAreaInsetsContext value={isParted ? { ...insets, bottom: 0 } : insets}>
      {children}
    </SafeAreaInsetsContext>
  );
};
