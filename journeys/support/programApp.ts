/*
 * Plays journeys on the phones' built program inside this Node process, by giving the methods of
 * App a second form that works on a tree of views instead of a browser page. openProgram sets the
 * window up, loads the phone's modules and starts the compiled script on them. Lookups go through
 * the views and whatever lies over the app, and are repeated by until; taps go through touchAll,
 * which finds its targets, lets time pass and finds them again before touching. A restart swaps
 * phoneNow for a fresh phone, so methods read it anew at each call.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';
import type { PlacedView } from '../../practice/program/views';
import { provideWindow } from '../../practice/program/window';
import { addressFor, App, type Phone, type Start } from './app';

/**
 * Names the module's type without loading it; that is left to loadPhone.
 */
type PhoneWithProgram = typeof import('../../practice/program/phone');

/** All that plays the phone is loaded anew, as a browser does with its page. */
const loadPhone = (): PhoneWithProgram => {
  // Cache keys are absolute paths, so they are compared relative to the working directory, which
  // must be the root of the project. The dot after "practice" matches either kind of path
  // separator. Modules outside these four names, such as practice/clock, stay loaded and keep
  // their state.
  Object.keys(require.cache)
    .filter(file => /^practice.(host|program|stand-ins|web)\b/.test(path.relative('.', file)))
    .forEach(file => delete require.cache[file]);
  return require('../../practice/program/phone');
};

/** What looks the same on a phone. */
const plain = (text: string) => text.replace(/\s+/g, ' ').replaceAll('\u00ad', '').trim();

/**
 * A touch that has been found but not made yet, so that several can be found before the first one
 * changes anything.
 */
type Touch = () => void;

/**
 * Climbs from the view through its parents. A view counts as within itself, and running past the
 * root gives false.
 */
const isWithin = (outer: PlacedView, view?: PlacedView): boolean =>
  view !== undefined && (view === outer || isWithin(outer, view.parent));

/** On the smallest part of the page that holds the view and one of the others. */
const nearestTo = (
  view: PlacedView | undefined,
  others: readonly PlacedView[],
): PlacedView | undefined =>
  view && (others.find(other => isWithin(view, other)) ?? nearestTo(view.parent, others));

/** The phones' own program on a phone without a screen, for journeys in words that need no browser. */
export class ProgramApp extends App {
  private phoneNow = loadPhone();

  constructor(
    url: string,
    private readonly program: vm.Script,
  ) {
    // Without a browser page, inherited methods that use page or phone throw, so what a journey
    // needs here has to be overridden.
    super(url);
  }

  async start(): Promise<void> {
    await this.phoneNow.startPhone(this.program, error => this.errors.push(error));
  }

  override async restart(): Promise<void> {
    // The old phone is turned off while phoneNow still points to it. The compiled program and the
    // list of errors outlive the restart.
    this.phoneNow.turnOff();
    this.phoneNow = loadPhone();
    await this.start();
  }

  override async close(): Promise<void> {
    this.phoneNow.turnOff();
    await this.control('reset');
  }

  /** What bears this text, or this label; of several, the one on top. */
  private findViews(text: string): readonly PlacedView[] {
    const { textOf, viewsInView } = this.phoneNow;
    // Labels must match to the letter, while texts are compared after plain, so a soft hyphen or a
    // line break in them does not matter.
    return viewsInView().filter(
      view =>
        view.props.accessibilityLabel === text ||
        (/^RCT(Virtual)?Text$/.test(view.kind) && plain(textOf(view)) === plain(text)),
    );
  }

  private textsInView(): readonly string[] {
    const { overApp, textOf, viewsInView } = this.phoneNow;
    const own = viewsInView().filter(({ kind }) => kind === 'RCTText');
    return [...own.map(textOf), ...(overApp()?.texts ?? [])].map(plain);
  }

  private async until<Found>(find: () => Found | undefined | false, what: string): Promise<Found> {
    // Looks about every 30 milliseconds for up to 30 seconds. Just undefined and false mean "not
    // yet"; an empty string or 0 would count as found.
    for (const end = Date.now() + 30_000; Date.now() < end; await wait(30)) {
      const found = find();
      if (found !== undefined && found !== false) {
        return found;
      }
    }
    throw new Error(`Waited for ${what}. In view are: ${this.textsInView().join(' | ')}`);
  }

  private sees(text: string): boolean {
    const cover = this.phoneNow.overApp();
    const shown = [...(cover?.texts ?? []), ...(cover?.buttons ?? []).map(button => button.text)];
    // Views beneath a dialog still count as seen, although reach does not let them be tapped.
    return shown.map(plain).includes(plain(text)) || this.findViews(text).length > 0;
  }

  override async see(...texts: readonly string[]): Promise<void> {
    for (const text of texts) {
      await this.until(() => this.sees(text), `“${text}”`);
    }
  }

  override async seeNoMore(text: string): Promise<void> {
    await this.until(() => !this.sees(text), `“${text}” to go`);
  }

  override async seePart(words: string): Promise<void> {
    const isIn = (text: string) => text.includes(words);
    await this.until(() => this.textsInView().some(isIn), `a text with “${words}”`);
  }

  override async read(words: string): Promise<void> {
    const { viewsInView } = this.phoneNow;
    const isPage = ({ kind, props }: PlacedView) =>
      kind === 'RNCWebView' && JSON.stringify(props.newSource).includes(words);
    await this.until(() => viewsInView().some(isPage), `a page of HTML with “${words}”`);
  }

  private findSwitch(name: string): PlacedView | undefined {
    return this.findViews(name).find(({ kind }) => kind.endsWith('Switch'));
  }

  override async seeSwitch(name: string, state: 'on' | 'off'): Promise<void> {
    const isSo = () => {
      const found = this.findSwitch(name);
      // Undefined for a missing switch and false for one in the other state both keep until
      // waiting.
      return found && this.phoneNow.stateOfSwitch(found) === state;
    };
    await this.until(isSo, `the switch “${name}” to be ${state}`);
  }

  override async flip(name: string): Promise<void> {
    const find = () => {
      const found = this.findSwitch(name);
      return found && (() => this.phoneNow.flip(found));
    };
    await this.touchAll(`the switch “${name}”`, find);
  }

  override async seeTestIds(...testIds: readonly string[]): Promise<void> {
    const { viewsInView } = this.phoneNow;
    for (const id of testIds) {
      // For the id "login", both "login" and "some.app:id/login" match, but "mylogin" does not.
      const isIt = ({ props }: PlacedView) =>
        new RegExp(`(^|:id/)${id}$`).test(String(props.testID));
      await this.until(() => viewsInView().some(isIt), `the test id “${id}”`);
    }
  }

  /** Android reads by itself what appears or changes in some views. */
  override async hear(...texts: readonly string[]): Promise<void> {
    const { readAloud, textOf, viewsInView } = this.phoneNow;
    const saidByItself = () =>
      viewsInView().filter(({ props }) => props.accessibilityLiveRegion === 'polite');
    for (const text of texts) {
      await this.until(
        () => [...readAloud.get(), ...saidByItself().map(textOf)].map(plain).includes(text),
        `somebody to say “${text}”`,
      );
    }
  }

  /** As somebody who has looked at the page for a second: by then nothing moves it any more. */
  private async touchAll(what: string, ...findings: readonly (() => Touch | undefined)[]) {
    // Gives the touches when all of them are found in the same look, and false otherwise, so that
    // no target is touched while another is still missing.
    const findAll = () => {
      const touches = findings.map(find => find());
      return touches.every(touch => touch !== undefined) && touches;
    };
    await this.until(findAll, `${what} to tap`);
    await wait(100);
    // What the phone reports as misplaced joins the errors, which fail the journey at its end.
    // Texts already listed are left out, as the same report may come with the next tap.
    const news = this.phoneNow.misplaced().filter(text => !this.errors.includes(text));
    this.errors.push(...news);
    await this.phoneNow.skipTime(1000);
    // Found a second time because the skipped second may have replaced the views. The touches then
    // run without an await between them, like fingers in the same moment.
    (await this.until(findAll, `${what} to tap`)).forEach(touch => touch());
    await wait(50);
  }

  private touchOf(view: PlacedView | undefined): Touch | undefined {
    return view && (() => this.phoneNow.touch(view));
  }

  /** What lies over the app takes every tap. */
  private reach(text: string): Touch | undefined {
    // With a cover but no such button on it, the result is undefined and the caller goes on
    // waiting, even if the app beneath shows the same text.
    const cover = this.phoneNow.overApp();
    return cover
      ? cover.buttons.find(button => plain(button.text) === text)?.press
      : this.touchOf(this.findViews(text).at(-1));
  }

  override async tap(text: string): Promise<void> {
    await this.tapTogether(text);
  }

  override async tapTogether(...texts: readonly string[]): Promise<void> {
    await this.touchAll(texts.join(' and '), ...texts.map(text => () => this.reach(text)));
  }

  override async tapOnCard(text: string, button: string): Promise<void> {
    // Climbs from the text until an ancestor also holds one of the buttons. With two cards that
    // both have a "Sell" button, the text's own card is reached before the list around them, so
    // its own button is taken.
    const find = () => this.touchOf(nearestTo(this.findViews(text).at(-1), this.findViews(button)));
    await this.touchAll(`“${button}” on “${text}”`, find);
  }

  override async refresh(): Promise<void> {
    // The pull is itself what until repeats, so it is tried again until pullDown answers with
    // something other than undefined or false.
    await this.until(() => this.phoneNow.pullDown(), 'a page to refresh');
  }

  override async scrollTo(text: string): Promise<void> {
    // Nothing is scrolled here; the text has to come into view by itself.
    await this.see(text);
  }

  override async type(field: string, text: string): Promise<void> {
    await this.tap(field);
    await this.write(text);
  }

  /** The last one in view, or the one of this name. */
  private async findField(name?: string): Promise<PlacedView> {
    const isIt = ({ kind, props }: PlacedView) =>
      kind.includes('TextInput') && (name === undefined || props.accessibilityLabel === name);
    return this.until(
      () => this.phoneNow.viewsInView().findLast(isIt),
      name === undefined ? 'a field' : `the field “${name}”`,
    );
  }

  override async fill(text: string, name?: string): Promise<void> {
    const { tag } = await this.findField(name);
    // enterText is told no field, so the focus has to be set first.
    this.phoneNow.focus(tag);
    this.phoneNow.enterText(text);
    await wait(50);
  }

  override async textIn(name: string): Promise<string> {
    return this.phoneNow.textInField((await this.findField(name)).tag);
  }

  override async write(text: string): Promise<void> {
    // A dialog over the app takes the typing before any field of the app.
    if (this.phoneNow.overApp()) {
      this.phoneNow.typeIntoDialog(text);
    } else {
      await this.phoneNow.typeText(text);
    }
  }

  override async back(): Promise<void> {
    await wait(100);
    // The same rest as before a tap, since the app ignores what comes too soon after a page has
    // changed.
    await this.phoneNow.skipTime(1000);
    this.phoneNow.goBack();
    await wait(50);
  }

  override async endSession(): Promise<void> {
    this.phoneNow.endSession(true);
  }

  override async signInAgainAs(name: string): Promise<void> {
    const { fetchParticipants, signIn } = this.phoneNow;
    // The first participant whose label contains the name is taken, so part of a label is enough.
    const next = (await fetchParticipants()).find(({ label }) => label.includes(name));
    if (!next) {
      throw new Error(`Nobody is called ${name}.`);
    }
    signIn(next);
  }
}

let program: vm.Script | undefined;

const programOf = (phone: Phone): vm.Script => {
  const filename = `dist/${phone}.js`;
  // Read and compiled once per process. Later calls get the first script whatever phone they name,
  // which works because a run keeps to one phone.
  return (program ??= new vm.Script(readFileSync(filename, 'utf8'), { filename }));
};

export const openProgram = async (site: string, phone: Phone, wanted: Start): Promise<App> => {
  const address = addressFor(site, { os: phone, ...wanted });
  // The window gets its address before the constructor loads the phone's modules, and the program
  // starts last.
  provideWindow(address);
  const app = new ProgramApp(`${address.origin}${address.pathname}`, programOf(phone));
  await app.start();
  return app;
};
