import type { ComponentProps } from 'react';
import { DrawingGuard } from './DrawingGuard';
import type { RefreshControlElement } from './PageRefreshControl';
import { UndrawablePage } from './UndrawablePage';

type PageGuardProps = Pick<ComponentProps<typeof DrawingGuard>, 'children'> & {
  /** The page's own; it loads what is drawn anew. */
  readonly refreshControl: RefreshControlElement;
};

/** For a page out of loaded records: when they cannot be drawn, it offers to load them again. */
export const PageGuard = ({ children, refreshControl }: PageGuardProps) => {
  const { onRefresh, refreshing } = refreshControl.props;

  return (
    <DrawingGuard
      fallback={<UndrawablePage onTryAgain={onRefresh} refreshControl={refreshControl} />}
      subject={refreshing}
    >
      {children}
    </DrawingGuard>
  );
};
