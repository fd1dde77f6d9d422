import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { DrawingGuard } from '../pages/DrawingGuard';
import { SafeAreaWrapper } from '../pages/SafeAreaWrapper';
import { UndrawablePage } from '../pages/UndrawablePage';
import { Colors } from '../theme/colors';

// The colour of the bar that is missing, below the signs of the status bar.
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.navBarBackground } });

const ScreenGuard = ({
  children,
  hasHeader,
}: {
  readonly children: ReactNode;
  readonly hasHeader: boolean;
}) => {
  const [attempt, setAttempt] = useState(0);

  return (
    <DrawingGuard
      fallback={
        <SafeAreaWrapper hasTopInset={!hasHeader} style={styles.page}>
          <UndrawablePage onTryAgain={() => setAttempt(attempt + 1)} />
        </SafeAreaWrapper>
      }
      subject={attempt}
    >
      {children}
    </DrawingGuard>
  );
};

type ScreenLayoutInput = {
  readonly children: ReactElement;
  readonly options: Pick<NativeStackNavigationOptions, 'headerShown'>;
};

/** For a navigator's `screenLayout`: a screen that cannot be drawn leaves its bar, and the others. */
export const guarded = ({ children, options }: ScreenLayoutInput) => (
  <ScreenGuard hasHeader={options.headerShown !== false}>{children}</ScreenGuard>
);
