import type vm from 'node:vm';
import { hasSeenInvitations } from '../host/address';
import { clearScreen } from '../host/clearScreen';
import { isAppInFront } from '../host/outside';
import { session, startAsAddressSays } from '../host/session';
import { loginResultOf, type StartProperties } from '../host/startProperties';
import { phone } from '../web/phone';
import { closeKeyboard, followFields, obey } from './keyboard';
import { createLayout } from './layout';
import { createModules } from './nativeModules';
import { followViews, isInView, swipeBack } from './screens';
import { allViews, createViewModules, tell, textOf, type PlacedView } from './views';
import { emit, enter, later, load } from './world';

/** What the app itself notes once somebody has answered its invitations. */
const markInvitationsAsSeen = (properties: StartProperties): void => {
  const { localStorage: storage } = window;
  storage.setItem('@orvella:biometric_teaser', '{"successfulLoginCount":3}');
  for (const { employeePK } of loginResultOf(properties).ptps ?? []) {
    storage.setItem(`PUSH_NOTIFICATION_TEASER_SCREEN_HAS_BEEN_VISITED_${employeePK}`, 'YES');
  }
};

/** Loads the program, and runs it for as long as somebody is signed in. */
export const startPhone = async (
  program: vm.Script,
  report: (error: string) => void,
): Promise<void> => {
  const { default: engine } = await import('yoga-layout');
  const followDrawing = () => {
    followViews();
    followFields();
  };
  const { viewManager, NativeDOMCxx } = createViewModules(
    createLayout(engine),
    followDrawing,
    obey,
  );
  const findModule = createModules({ NativeDOMCxx });
  const world = load(
    program,
    {
      nativeFabricUIManager: viewManager,
      __turboModuleProxy: findModule,
      nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
    },
    report,
  );

  // React Native stays alive from one session to the next; each has a surface of its own.
  let surface = 1;
  const run = (component: string, properties: StartProperties) => {
    surface += 10;
    const rootTag = surface;
    enter(() =>
      world.RN$AppRegistry?.runApplication(component, {
        rootTag,
        initialProps: properties,
        fabric: true,
      }),
    );
    const end = () => world.RN$stopSurface?.(rootTag);
    // Android ends an activity when it finds the time, and that may be when the next one has begun.
    return () => (phone === 'ios' ? enter(end) : later(end, 1000));
  };

  let stop: (() => unknown) | undefined;
  session.subscribe(() => {
    const current = session.get();
    stop?.();
    stop = undefined;
    clearScreen();
    if (current.kind === 'running') {
      if (hasSeenInvitations()) {
        markInvitationsAsSeen(current.properties);
      }
      stop = run(current.component, current.properties);
    }
  });
  document.addEventListener('visibilitychange', () =>
    emit('appStateDidChange', { app_state: isAppInFront() ? 'active' : 'background' }),
  );
  await startAsAddressSays();
};

let touches = 0;

/** By one finger, in the middle. */
export const touch = ({ tag, x, y, width, height }: PlacedView): void => {
  touches += 1;
  const finger = {
    identifier: touches,
    target: tag,
    pageX: x + width / 2,
    pageY: y + height / 2,
  };
  const event = { ...finger, changedTouches: [finger], timestamp: performance.now() };
  tell(tag, 'topTouchStart', { ...event, touches: [finger] });
  tell(tag, 'topTouchEnd', { ...event, touches: [] });
};

/** How a switch stands; undefined as long as it cannot be used. */
export const stateOfSwitch = (view: PlacedView): 'on' | 'off' | undefined => {
  const { disabled, enabled, on, value } = view.props;
  return disabled === true || enabled === false ? undefined : (value ?? on) ? 'on' : 'off';
};

/** A phone has moved the switch before it tells. */
export const flip = (view: PlacedView): void =>
  tell(view.tag, 'topChange', { value: stateOfSwitch(view) === 'off' });

/** The back key first closes the keyboard; an iPhone has the swipe from the left edge. */
export const goBack = (): void => {
  if (phone === 'ios') {
    swipeBack();
  } else if (!closeKeyboard()) {
    emit('hardwareBackPress');
  }
};

/** Tells whether there is a page in view that can be refreshed now. */
export const pullDown = (): boolean => {
  const control = viewsInView().findLast(({ kind }) => /RefreshControl|RefreshLayout/.test(kind));
  const canRefresh = control !== undefined && !control.props.refreshing;
  if (canRefresh) {
    tell(control.tag, 'topRefresh');
  }
  return canRefresh;
};

export const viewsInView = (): readonly PlacedView[] => allViews().filter(isInView);

export { skipTime } from '../host/clock';
export { readAloud } from '../host/readAloud';
export { endSession, signIn } from '../host/session';
export { fetchParticipants } from '../host/startProperties';
export { enterText, focus, textInField, typeText } from './keyboard';
export { overApp, typeIntoDialog } from './overApp';
export { textOf };
export { turnOff } from './world';

/** By how many layout points it stands out of the view that holds it. */
const overhang = ({ x, y, width, height, parent }: PlacedView): number =>
  parent && width * height > 0
    ? Math.max(
        parent.x - x,
        parent.y - y,
        x + width - parent.x - parent.width,
        y + height - parent.y - parent.height,
      )
    : 0;

const mayStandOut = ({ props, parent }: PlacedView): boolean =>
  parent?.kind === 'RCTScrollView' ||
  props.position === 'absolute' ||
  Object.entries(props).some(([name, value]) => name.startsWith('margin') && Number(value) < 0);

/** What runs through its neighbours on the page in view. */
export const misplaced = (): readonly string[] =>
  viewsInView()
    .filter(view => overhang(view) > 10 && !mayStandOut(view))
    .map(view => {
      const text = textOf(view) || view.props.testID || view.kind;
      return `“${text}” stands ${Math.round(overhang(view))} points out of its box.`;
    });
