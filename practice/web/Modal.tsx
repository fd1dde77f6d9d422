/*
 * Draws a modal into a layer of its own, appended to the phone's screen, or to the body if there
 * is no screen. `Modal` mounts `ShownModal` only while visible, so opening and closing are its
 * mount and unmount. Its effects attach the layer, move the focus into it, and then call `onShow`
 * and listen for back gestures; the cleanups undo this.
 */
import { useEffect, useEffectEvent, useInsertionEffect, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { View, type ModalProps } from 'react-native';
import { focusWindow, onBackPress, onSwipeBack, phoneScreen } from './hostBridge';

// Plain records: React Native is still loading when it loads this file.
const styles = {
  modal: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  opaque: { backgroundColor: 'white' },
} as const;

type Props = Pick<ModalProps, 'visible' | 'transparent' | 'children' | 'testID' | 'onDismiss'> & {
  readonly onShow?: () => void;
  readonly onRequestClose?: () => void;
};

const MODAL = 'data-modal';

const screenElement = () => phoneScreen()?.element ?? document.body;

/** Only the modal on top can be reached by keyboard. */
const keepFocusOnTop = (layers: readonly Element[]) => {
  // With an app layer and two modals, `top` is 2 and the first two layers become inert. Without a
  // modal it is -1, and every layer can be reached again.
  const top = layers.findLastIndex(layer => layer.hasAttribute(MODAL));
  layers.forEach((layer, index) => layer.toggleAttribute('inert', index < top));
};

const ShownModal = ({
  transparent,
  children,
  testID,
  onShow,
  onDismiss,
  onRequestClose,
}: Props) => {
  const [layer] = useState(() => document.createElement('div'));
  // These effect events read the latest props, so that the effect below can run once per mount and
  // still call the current callbacks.
  const shown = useEffectEvent(() => onShow?.());
  const dismissed = useEffectEvent(() => onDismiss?.());
  const closeRequested = useEffectEvent(() => onRequestClose?.());

  // Before the texts in it measure themselves.
  useInsertionEffect(() => {
    screenElement().append(layer);
  }, [layer]);

  useLayoutEffect(() => {
    const screen = screenElement();
    // Has to be read before the layer takes the focus, so that closing can give it back.
    const opener = document.activeElement;
    layer.setAttribute(MODAL, '');
    keepFocusOnTop([...screen.children]);
    layer.setAttribute('tabindex', '-1');
    layer.setAttribute('style', 'outline: none');
    layer.focus();
    return () => {
      // The layer must be gone before the others are sorted out again: only then does the one
      // beneath lose `inert`, and an opener inside an inert layer cannot take the focus.
      layer.remove();
      focusWindow();
      keepFocusOnTop([...screen.children]);
      if (opener instanceof HTMLElement) {
        opener.focus({ preventScroll: true });
      }
    };
  }, [layer]);

  useEffect(() => {
    shown();
    const stopListening = [
      onBackPress(() => {
        closeRequested();
        // Marks the press as handled even if no `onRequestClose` was given.
        return true;
      }),
      // An iPhone's swipe stops here: what lies beneath stays.
      onSwipeBack(() => ({ depth: Infinity, isFocused: true, swipe: () => true })),
    ];
    return () => {
      stopListening.forEach(stop => stop());
      dismissed();
    };
  }, []);

  return createPortal(
    <View
      role="dialog"
      aria-modal
      testID={testID}
      style={[styles.modal, !transparent && styles.opaque]}
    >
      {children}
    </View>,
    layer,
  );
};

const Modal = ({ visible = true, ...props }: Props) => visible && <ShownModal {...props} />;

export default Modal;
