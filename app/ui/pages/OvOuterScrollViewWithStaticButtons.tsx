import { createContext, type ReactNode, use } from 'react';

import { OvOuterScrollView } from './OvOuterScrollView';
import { SafeAreaWrapper } from './SafeAreaWrapper';
import { Colors } from '../theme/colors';

/** What stands over such a page, and scrolls with it: beside the buttons there may be little room. */
export const ScrolledNote = createContext<ReactNode>(null);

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
    {use(ScrolledNote)}
    {children}
  </OvOuterScrollView>
);
