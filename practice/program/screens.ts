import { onArrival } from '../web/hostBridge';
import { windowMetrics } from './screen';
import { allViews, tell, type PlacedView, type View } from './views';

/** How many milliseconds a screen takes to move in or out. */
const MOVE = 400;

const isScreen = ({ kind }: View) => kind === 'RNSScreen' || kind === 'RNSModalScreen';

/** Of those in a stack, the one that covers the others. */
const screenOnTop = (stack?: View): View | undefined =>
  stack?.kind === 'RNSScreenStack' ? stack.children.findLast(isScreen) : undefined;

const shown = new Map<number, number | undefined>();

/** The screen that comes and the one that goes both hear that they begin and end to move, also the first one of a stack. */
const moveScreens = (stack: View): void => {
  const comes = screenOnTop(stack)?.tag;
  const goes = shown.get(stack.tag);
  if (comes !== goes) {
    shown.set(stack.tag, comes);
    tell(goes, 'topWillDisappear');
    tell(comes, 'topWillAppear');
    onArrival(MOVE, () => {
      tell(goes, 'topDisappear');
      tell(comes, 'topAppear');
    });
  }
};

const lastTold = new Map<string, string>();

const tellNews = ({ tag }: View, event: string, payload: object): void => {
  const [key, news] = [`${event} ${tag}`, JSON.stringify(payload)];
  if (lastTold.get(key) !== news) {
    lastTold.set(key, news);
    tell(tag, event, payload);
  }
};

/** Tells the views what a phone tells them once they are drawn. */
export const followViews = (): void => {
  for (const view of allViews()) {
    if (view.props.onLayout) {
      const { x, y } = view.parent ?? { x: 0, y: 0 };
      const layout = { x: view.x - x, y: view.y - y, width: view.width, height: view.height };
      tellNews(view, 'topLayout', { layout });
    }
    if (view.kind === 'RNCSafeAreaProvider') {
      tellNews(view, 'topInsetsChange', windowMetrics);
    } else if (view.kind === 'RCTModalHostView') {
      tellNews(view, 'topShow', {});
    } else if (view.kind === 'RNSScreenStack') {
      moveScreens(view);
    }
  }
};

/** Neither covered by another screen nor in another tab. */
export const isInView = (view: PlacedView): boolean => {
  const { parent, props } = view;
  const isCovered = isScreen(view) && parent && (screenOnTop(parent) ?? view).tag !== view.tag;
  return (
    !isCovered &&
    props.display !== 'none' &&
    props.activityState !== 0 &&
    (parent === undefined || isInView(parent))
  );
};

/** An iPhone has closed a screen that was swiped away before it tells. */
export const swipeBack = (): void => {
  const stack = allViews().findLast(
    view => screenOnTop(view) && view.children.filter(isScreen).length > 1 && isInView(view),
  );
  const swiped = screenOnTop(stack);
  if (swiped && swiped.props.gestureEnabled !== false) {
    const event = swiped.props.preventNativeDismiss ? 'topNativeDismissCancelled' : 'topDismissed';
    tell(swiped.tag, event, { dismissCount: 1 });
  }
};
