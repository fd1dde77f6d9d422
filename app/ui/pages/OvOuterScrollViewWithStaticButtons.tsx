import type { ReactNode } from 'react';

import { OvOuterScrollView } from './OvOuterScrollView';
import { SafeAreaWrapper } from './SafeAreaWrapper';
import { Colors } from '../theme/colors';

type OvOuterScrollViewWithStaticButtonsProps = {
  readonly children: ReactNode;
  /** Stay below the page while it scrolls. */
  readonly buttons?: ReactNode;
};

/** A page that brings its own buttons. */
export const OvOuterScrollViewWithStaticButtons = ({
  children,
  buttons,
}: OvOuterScrollViewWithStaticButtonsProps) => (
  <OvOuterScrollView
    backgroundColor={Colors.contentBackground}
    footer={buttons && <SafeAreaWrapper hasBottomInset>{buttons}</SafeAreaWrapper>}
  >
    {children}
  </OvOuterScrollView>
);
