import { AccessibilityInfo as BrowserAccessibilityInfo } from 'react-native-web';
import { hostPage } from './hostBridge';
import { phone } from './phone';
import { focusedField } from './textFields';

const say = (text: string | null | undefined): void => {
  if (text) {
    hostPage().readOut(text);
  }
};

/** Sends a screen reader to an element, which it then reads. */
const visit = (element: HTMLElement): void => {
  say(element.getAttribute('aria-label') ?? element.textContent);
  // Keys go on from there, unless somebody is typing.
  if (!focusedField()) {
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  }
};

/** Here a screen reader always listens. */
export const AccessibilityInfo = {
  ...BrowserAccessibilityInfo,
  announceForAccessibility: say,
  announceForAccessibilityWithOptions: say,
  sendAccessibilityEvent: (element: HTMLElement, event: string) => {
    if (event === 'focus') {
      visit(element);
    }
  },
};

const LIVE = '[aria-live=polite], [aria-live=assertive]';

const liveRegionsAt = (node: Node): readonly Element[] => {
  const element = node instanceof Element ? node : node.parentElement;
  const around = element?.closest(LIVE);
  return around ? [around] : [...(element?.querySelectorAll(LIVE) ?? [])];
};

/** What appears or changes in a live region is read out, on Android only. */
export const followLiveRegions = (screen: HTMLElement): void => {
  if (phone !== 'android') {
    return;
  }
  new MutationObserver(changes => {
    const changed = changes.flatMap(({ addedNodes, target, type }) =>
      type === 'characterData' ? [target] : [...addedNodes],
    );
    new Set(changed.flatMap(liveRegionsAt)).forEach(region => {
      if (region.checkVisibility() && !region.closest('[inert]')) {
        say(region.textContent);
      }
    });
  }).observe(screen, { characterData: true, childList: true, subtree: true });
};
