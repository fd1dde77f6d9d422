import vm from 'node:vm';

/** Hears whatever the program throws, or reports as an error. */
export let report: (error: string) => void = () => {};

let isOn = true;

/** What the program has put off until later never comes. */
export const turnOff = (): void => {
  isOn = false;
};

/** Every way into the program leads through here. */
export const enter = (task: () => unknown): void => {
  if (!isOn) {
    return;
  }
  try {
    task();
  } catch (error) {
    report(error instanceof Error ? (error.stack ?? error.message) : String(error));
  }
};

/** Only somebody who waits for the program keeps the process alive. */
export const later = (task: () => unknown, milliseconds = 0): NodeJS.Timeout =>
  setTimeout(enter, milliseconds, task).unref();

type Task = (...values: readonly unknown[]) => unknown;

type Emitter = { readonly emit: (event: string, value: unknown) => void };

const modulesOfProgram = new Map<string, () => Emitter>();

/** Tells the whole program of an event, as of the phone's back key. */
export const emit = (event: string, value?: unknown): void =>
  enter(() => modulesOfProgram.get('RCTDeviceEventEmitter')?.().emit(event, value));

type Surface = {
  readonly rootTag: number;
  readonly initialProps: object;
  readonly fabric: true;
};

/** What the program finds of a phone, and what it puts there for the phone. */
export type World = {
  RN$AppRegistry?: { readonly runApplication: (name: string, surface: Surface) => void };
  RN$stopSurface?: (rootTag: number) => void;
  [name: string]: unknown;
};

/** A promise of the native side fails with an error of the program's own kind, as on a phone. */
const takeOurErrorsFor = (errorOfProgram: ErrorConstructor): void => {
  Object.defineProperty(errorOfProgram, Symbol.hasInstance, {
    value(this: unknown, value: unknown) {
      return (
        Reflect.apply(Function.prototype[Symbol.hasInstance], this, [value]) ||
        (this === errorOfProgram && value instanceof Error)
      );
    },
  });
};

/** Loads the program, which then waits until the host starts it. */
export const load = (program: vm.Script, nativeSide: World, hearErrors: typeof report): World => {
  report = hearErrors;
  const world: World = {
    ...nativeSide,
    Date,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$registerCallableModule: (name: string, getModule: () => Emitter) =>
      modulesOfProgram.set(name, getModule),
    setTimeout: (task: Task, milliseconds?: number, ...values: readonly unknown[]) =>
      later(() => task(...values), milliseconds),
    setInterval: (task: Task, milliseconds?: number, ...values: readonly unknown[]) =>
      setInterval(enter, milliseconds, () => task(...values)).unref(),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (task: Task) => later(() => task(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (text: string) => {
      if (process.env.SHOW_LOG) {
        console.log(text);
      }
    },
  };
  vm.createContext(world);
  takeOurErrorsFor(vm.runInContext('Error', world));
  enter(() => program.runInContext(world));
  return world;
};
