/*
 * Turns the host's keyboard changes into React Native's keyboard events. One handler, registered
 * on load, builds a single event from the new height and the previous one, and sends it under each
 * name that the phone uses, in order. The query methods ask the host for the height instead of
 * using the stored one.
 */
import type { KeyboardEvent, KeyboardEventName, KeyboardMetrics } from 'react-native';
import { keyboardHeight, onKeyboardChange, phoneScreen } from './hostBridge';
import { phone } from './phone';
import { dismissKeyboard } from './textFields';

type Listener = (event: KeyboardEvent) => void;

const listeners = new Map<KeyboardEventName, Set<Listener>>();

/**
 * The keyboard stands on the screen's lower edge: on a screen 800 high, a height of 300 gives a
 * `screenY` of 500, and a height of 0 gives 800.
 */
const coordinates = (height: number): KeyboardMetrics => {
  const { clientWidth = 0, clientHeight = 0 } = phoneScreen()?.element ?? {};
  return { screenX: 0, screenY: clientHeight - height, width: clientWidth, height };
};

/** Android tells only what has happened. */
const eventNames = (isOpen: boolean): readonly KeyboardEventName[] => {
  const done: KeyboardEventName = isOpen ? 'keyboardDidShow' : 'keyboardDidHide';
  return phone === 'android'
    ? [done]
    : [
        'keyboardWillChangeFrame',
        isOpen ? 'keyboardWillShow' : 'keyboardWillHide',
        'keyboardDidChangeFrame',
        done,
      ];
};

let lastHeight = 0;

/** An iPhone's keyboard leaves through the lower edge as high as it was. */
const closedCoordinates = (): KeyboardMetrics =>
  phone === 'ios'
    ? { ...coordinates(lastHeight), screenY: coordinates(0).screenY }
    : coordinates(0);

onKeyboardChange(() => {
  const height = keyboardHeight();
  // The practice keyboard does not slide, so that a picture never catches it on its way.
  const event: KeyboardEvent = {
    duration: 0,
    easing: 'keyboard',
    startCoordinates: coordinates(lastHeight),
    endCoordinates: height > 0 ? coordinates(height) : closedCoordinates(),
    isEventFromThisApp: true,
  };
  // Replaced only after the event is built, because the start coordinates and `closedCoordinates`
  // need the old height.
  lastHeight = height;
  for (const name of eventNames(height > 0)) {
    // Goes through a copy, so that a listener may add or remove others without changing this
    // round.
    [...(listeners.get(name) ?? [])].forEach(listener => listener(event));
  }
});

export const Keyboard = {
  addListener(name: KeyboardEventName, listener: Listener): { remove: () => void } {
    const others = listeners.get(name) ?? new Set();
    listeners.set(name, others.add(listener));
    return { remove: () => others.delete(listener) };
  },
  // Drops the whole set. A `remove` handed out earlier still holds the old set and cannot touch
  // listeners added later.
  removeAllListeners: (name: KeyboardEventName): void => void listeners.delete(name),
  dismiss: dismissKeyboard,
  isVisible: (): boolean => keyboardHeight() > 0,
  metrics: (): KeyboardMetrics | undefined =>
    keyboardHeight() > 0 ? coordinates(keyboardHeight()) : undefined,
  scheduleLayoutAnimation: (): void => {},
};
