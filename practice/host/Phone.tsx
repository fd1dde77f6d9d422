/*
 * Assembles the phone from a screen element, which is handed to the host bridge, and the layers
 * around it. The `dialogs`, `outside` and `keyboard` cells decide which layers appear. While a
 * dialog or an outside place covers the screen, it is inert; the element that last had the focus
 * is remembered and gets it back afterwards.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { setPhoneScreen } from '../web/hostBridge';
import { followTouches } from '../web/keyboardTouches';
import { phone } from '../web/phone';
import { followLiveRegions } from '../web/screenReader';
import { AlertDialog } from './AlertDialog';
import { ActionSheet } from './ActionSheet';
import { chosenDialect, phoneWidth } from './address';
import { useCell } from './cell';
import { dialogs } from './dialogs';
import { keyboard } from './keyboard';
import { OnScreenKeyboard } from './OnScreenKeyboard';
import { NotificationBanner } from './NotificationBanner';
import { outside } from './outside';
import { OutsideApp } from './OutsideApp';
import { SessionPage } from './SessionPage';
import { StatusBar } from './StatusBar';

/**
 * TypeScript would otherwise reject the custom properties in the `style` of the phone.
 */
declare module 'react' {
  interface CSSProperties {
    /** Of the phone, where it is not the usual one. */
    readonly '--width'?: string;
    /** How high the open keyboard is. */
    readonly '--keyboard'?: string;
  }
}

const INSETS =
  phone === 'ios'
    ? { top: 47, right: 0, bottom: 34, left: 0 }
    : { top: 24, right: 0, bottom: 0, left: 0 };

export const Phone = () => {
  const screen = useRef<HTMLDivElement>(null);
  // A ref, because remembering the focus should not cause another render.
  const lastFocus = useRef<HTMLElement | null>(null);
  // Only the last dialog is drawn; its id serves as the key, so the next one starts with fresh
  // state.
  const dialog = useCell(dialogs).at(-1);
  const place = useCell(outside);
  const openKeyboard = useCell(keyboard);
  const isCovered = dialog !== undefined || place !== undefined;

  useLayoutEffect(() => {
    if (screen.current) {
      // Runs once, before the first paint. React draws no children into this element, so it leaves
      // alone whatever is put there.
      setPhoneScreen({ element: screen.current, insets: INSETS });
      followTouches(screen.current);
      followLiveRegions(screen.current);
    }
  }, []);

  // A covered screen loses the keyboard's focus and gets it back where it was.
  useEffect(() => {
    // If something else has taken the focus meanwhile, it keeps it. The effect runs after `inert`
    // is gone from the page, since an inert element cannot be focused.
    if (!isCovered && document.activeElement === document.body) {
      lastFocus.current?.focus({ preventScroll: true });
    }
  }, [isCovered]);

  return (
    <main
      className={`phone ${phone}`}
      style={{ '--width': phoneWidth(), '--keyboard': `${openKeyboard?.height ?? 0}px` }}
      aria-label={phone === 'ios' ? 'iPhone' : 'Android phone'}
    >
      <div
        ref={screen}
        className="screen"
        lang={chosenDialect()?.replace('_', '-')}
        inert={isCovered}
        onFocus={({ target }) => {
          lastFocus.current = target;
        }}
        onBlur={({ currentTarget }) => {
          // What the app itself took the focus from does not get it back.
          if (!currentTarget.inert) {
            // Moving between two fields clears this and sets it again at once, as blur comes
            // before focus.
            lastFocus.current = null;
          }
        }}
      />
      <SessionPage />
      {place && <OutsideApp place={place} />}
      <StatusBar />
      <NotificationBanner />
      {dialog?.kind === 'alert' && <AlertDialog key={dialog.id} dialog={dialog} />}
      {dialog?.kind === 'sheet' && <ActionSheet key={dialog.id} dialog={dialog} />}
      <OnScreenKeyboard keyboard={openKeyboard} isForApp={!isCovered} />
    </main>
  );
};
