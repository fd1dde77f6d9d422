import {
  type ComponentPropsWithRef,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import { type ColorValue, type HostInstance, ScrollView } from 'react-native';
import { useKeyboardTop } from '../../core/device/keyboard';
import { Colors } from '../theme/colors';
import { AboveKeyboard } from './AboveKeyboard';
import { distanceIntoView } from './distanceIntoView';
import { FooterNote } from './Footer';
import { useHasRoomForNotes } from './useHasRoomForNotes';

type OvOuterScrollViewProps = ComponentPropsWithRef<typeof ScrollView> & {
  readonly backgroundColor?: ColorValue;
  /** Stays below the scrolling part, and above the keyboard. */
  readonly footer?: ReactNode;
  /**
   * Stands over the buttons of the `Footer`. Where that would leave no room for the page, it is the
   * page's end.
   */
  readonly footerNote?: ReactNode;
};

const measure = (
  element: HostInstance | null | undefined,
  use: (span: { readonly top: number; readonly bottom: number }) => void,
) => element?.measureInWindow((_left, top, _width, height) => use({ top, bottom: top + height }));

/**
 * The page that scrolls, of every form too: the field that has the focus stays in view above the
 * keyboard, a tap on a button works at once, and one beside the fields closes the keyboard.
 */
export const OvOuterScrollView = ({
  backgroundColor = Colors.outsideBackground,
  footer,
  footerNote,
  children,
  ref,
  onBlur,
  onFocus,
  onLayout,
  onScroll,
  ...scrollViewProps
}: OvOuterScrollViewProps) => {
  const isKeyboardOpen = useKeyboardTop() !== undefined;
  const hasRoomForNote = useHasRoomForNotes();
  const scrollView = useRef<ScrollView>(null);
  const focusedField = useRef<HostInstance>(null);
  const offset = useRef(0);

  useImperativeHandle(ref, () => scrollView.current!, []);

  const showField = () => {
    if (!isKeyboardOpen) {
      return;
    }
    measure(focusedField.current, field =>
      measure(scrollView.current?.getNativeScrollRef(), view => {
        const distance = distanceIntoView(field, view);
        if (distance !== 0) {
          scrollView.current?.scrollTo({ y: offset.current + distance });
        }
      }),
    );
  };
  const keyboardMoved = useEffectEvent(showField);
  useEffect(() => keyboardMoved(), [isKeyboardOpen]);

  return (
    <AboveKeyboard style={{ backgroundColor }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...scrollViewProps}
        automaticallyAdjustContentInsets={false}
        onBlur={event => {
          focusedField.current = null;
          onBlur?.(event);
        }}
        onFocus={event => {
          focusedField.current = event.target;
          showField();
          onFocus?.(event);
        }}
        onLayout={event => {
          showField();
          onLayout?.(event);
        }}
        onScroll={event => {
          offset.current = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
        ref={scrollView}
      >
        {children}
        {!hasRoomForNote && footerNote}
      </ScrollView>
      <FooterNote value={hasRoomForNote && footerNote}>{footer}</FooterNote>
    </AboveKeyboard>
  );
};
