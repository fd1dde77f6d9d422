import { readOut } from '../host/readAloud';
import type { Layout } from './layout';
import { enter, later } from './world';

export type Props = {
  readonly [name: string]: unknown;
  readonly testID?: string;
  readonly text?: string;
};

/** A view as React Native keeps it: a new one takes its place when something changes. */
export type View = {
  readonly tag: number;
  /** Whose code draws it on a phone, as "RCTText". */
  readonly kind: string;
  readonly props: Props;
  readonly children: View[];
  /** By which the program knows whom an event is for. */
  readonly handle: object;
};

/** In layout points, from the upper left corner of the screen. */
export type PlacedView = View & {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly parent?: PlacedView;
};

type Handler = (handle: object, event: string, payload: object) => void;

let handler: Handler | undefined;

/** Touches are answered at once, and before whatever else goes on. */
const [TOUCH, ANYTHING_ELSE] = [2, 32];
let priority = ANYTHING_ELSE;

/** Each session draws on a surface of its own; the latest one hides those before. */
let latest: { readonly surface: number; readonly roots: readonly View[] } = {
  surface: 0,
  roots: [],
};

let views: ReadonlyMap<number, PlacedView> = new Map();

/** All that is drawn, each view before those that it holds. */
export const allViews = (): readonly PlacedView[] => [...views.values()];

export const findView = (tag = 0): PlacedView | undefined => views.get(tag);

/** Whoever is gone by now hears nothing. */
export const tell = (tag: number | undefined, event: string, payload: object = {}): void => {
  const view = findView(tag);
  if (view) {
    enter(() => {
      priority = event.startsWith('topTouch') ? TOUCH : ANYTHING_ELSE;
      handler?.(view.handle, event, { target: tag, ...payload });
      priority = ANYTHING_ELSE;
    });
  }
};

const changed = (view: View, children: readonly View[], props?: Props): View => ({
  ...view,
  props: { ...view.props, ...props },
  children: [...children],
});

/** All that it says, as one text. */
export const textOf = ({ props, children }: View): string =>
  props.text ?? children.map(textOf).join('');

type Command = (tag: number, name: string, values: readonly unknown[]) => void;

type Measure = (...values: readonly number[]) => void;

/** What React Native asks of the native side to draw its views, and to measure them. */
export const createViewModules = (layOut: Layout, onDrawn: () => void, onCommand: Command) => {
  let isStale = false;
  let isDue = false;

  const place = () => {
    if (isStale) {
      isStale = false;
      views = layOut(latest.roots);
    }
  };

  /** Whoever measures something gets an answer at once. */
  const placeOf = ({ tag }: View) => {
    place();
    return findView(tag) ?? { x: 0, y: 0, width: 0, height: 0 };
  };

  const viewManager = {
    createNode: (tag: number, kind: string, _: number, props: Props, handle: object): View => ({
      tag,
      kind,
      props: { ...props },
      children: [],
      handle,
    }),
    // The new children are handed over one by one.
    cloneNodeWithNewChildren: (view: View) => changed(view, []),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => changed(view, [], props),
    cloneNodeWithNewProps: (view: View, props: Props) => changed(view, view.children, props),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (surface: number, roots: readonly View[]) => {
      if (surface < latest.surface) {
        return;
      }
      latest = { surface, roots };
      isStale = true;
      if (!isDue) {
        isDue = true;
        later(() => {
          isDue = false;
          place();
          onDrawn();
        });
      }
    },
    registerEventHandler: (given: Handler) => {
      handler = given;
    },
    dispatchCommand: ({ tag }: View, name: string, values: readonly unknown[]) =>
      onCommand(tag, name, values),
    configureNextLayoutAnimation: () => {},
    setIsJSResponder: () => {},
    // Sends a screen reader there, which then reads it.
    sendAccessibilityEvent: (view: View) => readOut(textOf(view)),
    unstable_DefaultEventPriority: ANYTHING_ELSE,
    unstable_DiscreteEventPriority: TOUCH,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => priority,
  };

  const measure = (view: View, answer: Measure) => {
    const { x, y, width, height } = placeOf(view);
    const parent = findView(view.tag)?.parent ?? { x: 0, y: 0 };
    answer(x - parent.x, y - parent.y, width, height, x, y);
  };
  const measureInWindow = (view: View, answer: Measure) => {
    const { x, y, width, height } = placeOf(view);
    answer(x, y, width, height);
  };
  const measureLayout = (view: View, other: View, _fail: unknown, answer: Measure) => {
    const [{ x, y, width, height }, from] = [placeOf(view), placeOf(other)];
    answer(x - from.x, y - from.y, width, height);
  };

  const getBoundingClientRect = (view: View) => {
    const { x, y, width, height } = placeOf(view);
    return [x, y, width, height];
  };

  return {
    viewManager,
    NativeDOMCxx: { getBoundingClientRect, measure, measureInWindow, measureLayout },
  };
};
