import { Children, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import PlatformPagerView, { type PagerViewRef } from 'react-native-pager-view';
import { PageIndicatorGroup } from './PageIndicatorGroup';

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  pages: { overflow: 'hidden' },
});

export type PagerViewHandle = {
  /** Shows a page as if its dot were tapped. */
  readonly onIndicatorPressed: (index: number) => void;
};

type PagerViewProps = {
  readonly children?: ReactNode;
  /** What each page shows, for those who do not see it; else they hear its number. */
  readonly pageNames?: readonly string[];
  /** At the usual size of texts; larger ones get more room. */
  readonly contentHeight: number;
  /** Called once for each move, whether by a swipe or a tap. */
  readonly onPageChanged?: (index: number) => void;
  readonly testID?: string;
  readonly parentKey?: string;
  readonly ref?: Ref<PagerViewHandle>;
};

export const PagerView = ({
  children,
  pageNames,
  contentHeight,
  onPageChanged,
  testID = '',
  parentKey = '',
  ref,
}: PagerViewProps) => {
  const { fontScale } = useWindowDimensions();
  const pages = Children.toArray(children);
  const pager = useRef<PagerViewRef>(null);
  const [pageIndex, setPageIndex] = useState(0);
  // The pager may report a move before the new state is drawn.
  const shownIndex = useRef(pageIndex);

  const changePage = (index: number) => {
    if (index !== shownIndex.current) {
      shownIndex.current = index;
      onPageChanged?.(index);
      setPageIndex(index);
    }
  };

  const onIndicatorPressed = (index: number) => {
    pager.current?.setPage(index);
    changePage(index);
  };

  useImperativeHandle(ref, () => ({ onIndicatorPressed }));

  return (
    <View style={styles.box}>
      <PlatformPagerView
        initialPage={pageIndex}
        onPageSelected={event => changePage(event.nativeEvent.position)}
        ref={pager}
        scrollEnabled={pages.length > 1}
        style={[styles.pages, { height: contentHeight * Math.max(1, fontScale) }]}
      >
        {pages.map((page, index) => (
          <View key={index}>{page}</View>
        ))}
      </PlatformPagerView>
      {pages.length > 1 && (
        <PageIndicatorGroup
          activeIndex={pageIndex}
          count={pages.length}
          names={pageNames}
          onIndicatorPressed={onIndicatorPressed}
          parentKey={`${parentKey}_indicator`}
          testID={`${testID}Viewer`}
        />
      )}
    </View>
  );
};
