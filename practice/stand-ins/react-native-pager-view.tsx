/*
 * Imitates the phone's pager with a scrolling row in which each page is as wide as the view. Calls
 * through the ref and the user's own scrolling both end in scroll events; once these pause, the
 * page is worked out from the scroll position and reported if it is a new one.
 */
import { Children, useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { View } from 'react-native';
import type { PagerViewMethods, PagerViewProps } from 'react-native-pager-view';

type Props = Pick<
  PagerViewProps,
  'children' | 'initialPage' | 'scrollEnabled' | 'style' | 'testID'
> & {
  readonly onPageSelected?: (event: {
    readonly nativeEvent: { readonly position: number };
  }) => void;
  readonly ref?: Ref<Pick<PagerViewMethods, 'setPage' | 'setPageWithoutAnimation'>>;
};

/** A page is reported when it has come to rest: once for each move, however it was made. */
const RESTING_MILLISECONDS = 80;

/** Pages side by side that snap into place; keys and wheel scroll them as a finger does. */
const PagerView = ({
  children,
  initialPage = 0,
  onPageSelected,
  scrollEnabled = true,
  style,
  testID,
  ref,
}: Props) => {
  const scroller = useRef<HTMLDivElement>(null);
  // The page last reported, kept in a ref since a change of it needs no new drawing. initialPage
  // counts only on mounting.
  const restingPage = useRef(initialPage);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const showPage = (page: number, behavior: ScrollBehavior) =>
    scroller.current?.scrollTo({ left: page * scroller.current.clientWidth, behavior });

  // The app steers through these two; neither reports the page itself, as the scrolling they cause
  // does that.
  useImperativeHandle(ref, () => ({
    setPage: page => showPage(page, 'smooth'),
    setPageWithoutAnimation: page => showPage(page, 'instant'),
  }));

  useEffect(() => {
    // Sets the first page without a report: the position then equals restingPage.
    showPage(restingPage.current, 'instant');
    // A report still waiting must not reach the app after the pager is gone.
    return () => clearTimeout(timer.current);
  }, []);

  const reportRestingPage = () => {
    const { scrollLeft = 0, clientWidth = 1 } = scroller.current ?? {};
    // Rounds to the nearest page, as a position can be slightly off: 790 in a view 390 wide is
    // 2.03, thus page 2.
    const position = Math.round(scrollLeft / clientWidth);
    // A swipe let go too early snaps back to the same page and is no move.
    if (position !== restingPage.current) {
      restingPage.current = position;
      onPageSelected?.({ nativeEvent: { position } });
    }
  };

  return (
    <View style={style} testID={testID}>
      <div
        ref={scroller}
        style={{
          display: 'flex',
          flex: 1,
          overflowX: scrollEnabled ? 'auto' : 'hidden',
          scrollSnapType: 'x mandatory',
          scrollbarWidth: 'none',
        }}
        onScroll={() => {
          // Every scroll event starts the wait anew, so pages merely passed on the way are not
          // reported.
          clearTimeout(timer.current);
          timer.current = setTimeout(reportRestingPage, RESTING_MILLISECONDS);
        }}
      >
        {Children.map(children, page => (
          <div
            style={{
              display: 'grid',
              flex: '0 0 100%',
              gridTemplateColumns: 'minmax(0, 1fr)',
              scrollSnapAlign: 'start',
            }}
          >
            {page}
          </div>
        ))}
      </div>
    </View>
  );
};

export default PagerView;
