import { randomUUID } from 'node:crypto';
import type { BrowserContext, Locator, Page } from 'playwright-core';
import type { Arrival } from '../../practice/service/arrivals';
import type { Script } from '../../practice/service/scripts';
import type { LoggedRequest } from '../../practice/service/world';

export type Phone = 'ios' | 'android';

export type Start = {
  readonly os?: Phone;
  /** Who is signed in, by the id that the practice service gives them. */
  readonly participant?: string;
  /** Start-up properties that replace the participant's, one by one. */
  readonly start?: Readonly<Record<string, unknown>>;
  /** Flags that differ from the edition's: "transactionPin" is on, "-documentsSection" off. */
  readonly features?: readonly string[];
  /** Everybody reads the app in it, as "fr_CA". */
  readonly dialect?: string;
  /** The phone's settings ask for texts of twice their size. */
  readonly hasLargeTexts?: boolean;
  /** Of the phone, in layout points; the smallest ones have 320. */
  readonly width?: number;
  /** How long each access token lives. */
  readonly tokenSeconds?: number;
  /** Opens the app as at its very first start, with its invitations. */
  readonly isFirstStart?: boolean;
};

/** What lies behind, in another tab or under a dialog, can be seen but not touched. */
const IN_REACH = ':not([inert] *)';

/** The practice phone in a browser page, with what a person does to it and what one can look up. */
export class App {
  readonly errors: string[] = [];

  constructor(
    protected readonly url: string,
    private readonly browserPage?: Page,
  ) {
    browserPage?.on('pageerror', error => this.errors.push(error.stack ?? error.message));
  }

  get page(): Page {
    if (!this.browserPage) {
      throw new Error('This can be done in a browser only.');
    }
    return this.browserPage;
  }

  get phone(): Locator {
    return this.page.getByRole('main');
  }

  /** What shows this text or bears it as its label; of several, the one on top. */
  find(text: string, among = '*'): Locator {
    return this.phone
      .getByText(text, { exact: true })
      .or(this.phone.getByLabel(text, { exact: true }))
      .and(this.phone.locator(among))
      .filter({ visible: true })
      .last();
  }

  /** On Android it stands behind the identifier of the app. */
  findTestId(testId: string): Locator {
    return this.phone
      .locator(`[data-testid="${testId}"], [data-testid$=":id/${testId}"]`)
      .filter({ visible: true })
      .last();
  }

  /** Others test the app by these identifiers. */
  async seeTestIds(...testIds: readonly string[]): Promise<void> {
    for (const testId of testIds) {
      await this.findTestId(testId).waitFor();
    }
  }

  /** While the keyboard is open, an ordinary scroll view only closes it, and what it covers is out of reach. */
  async tap(text: string): Promise<void> {
    await this.press(this.find(text, IN_REACH));
  }

  async tapTestId(testId: string): Promise<void> {
    await this.press(this.findTestId(testId));
  }

  /** Of somebody who has seen what they tap: the app ignores what comes too soon after a page has changed. */
  async press(target: Locator): Promise<void> {
    await target.waitFor();
    await this.haveSeen();
    await target.click();
  }

  /** Two taps of a finger at the same place, whatever stands there by the second. */
  async tapTwice(text: string, pause = 200): Promise<void> {
    const target = this.find(text, IN_REACH);
    await target.scrollIntoViewIfNeeded();
    const { x, y, width, height } = (await target.boundingBox()) ?? {
      x: 0,
      y: 0,
      width: 0,
      height: 0,
    };
    await this.haveSeen();
    await this.page.mouse.click(x + width / 2, y + height / 2);
    await this.page.waitForTimeout(pause);
    await this.page.mouse.click(x + width / 2, y + height / 2);
  }

  /** Several fingers in the same moment: none finds what another one has changed. */
  async tapTogether(...texts: readonly string[]): Promise<void> {
    const targets = texts.map(text => this.find(text, IN_REACH));
    const elements = await Promise.all(targets.map(target => target.elementHandle()));
    await this.haveSeen();
    await this.page.evaluate(
      found => found.forEach(element => element instanceof HTMLElement && element.click()),
      elements,
    );
  }

  /** As if somebody had looked at the page for a second. */
  private async haveSeen(): Promise<void> {
    await this.page.evaluate(() => window.practiceHost?.skipTime(1000));
  }

  /** Taps a button on the card that bears this text. */
  async tapOnCard(text: string, button: string): Promise<void> {
    await this.press(
      this.phone
        .locator(IN_REACH)
        .filter({ has: this.page.getByText(text, { exact: true }) })
        .filter({ has: this.page.getByText(button, { exact: true }) })
        .last()
        .getByText(button, { exact: true })
        .first(),
    );
  }

  /** Writes that into the last field of the page on top, or the one of this name, in place of what stands there. */
  async fill(text: string, name?: string): Promise<void> {
    await this.phone.getByRole('textbox', { name }).filter({ visible: true }).last().fill(text);
  }

  /** Types into the field that has the keyboard, in the app or in a dialog. */
  async write(text: string): Promise<void> {
    await this.page.keyboard.type(text);
  }

  /** Types behind what stands in the field of this name, as fingers do; the one on top. */
  async type(field: string, text: string): Promise<void> {
    const input = this.phone.getByLabel(field).last();
    await input.press('End');
    await input.pressSequentially(text);
  }

  async textIn(field: string): Promise<string> {
    return this.phone.getByRole('textbox', { name: field }).inputValue();
  }

  /** Waits until every one of the texts shows. */
  async see(...texts: readonly string[]): Promise<void> {
    for (const text of texts) {
      await this.find(text).waitFor();
    }
  }

  /** Waits until a text shows that holds these words. */
  async seePart(words: string): Promise<void> {
    await this.phone.getByText(words).filter({ visible: true }).last().waitFor();
  }

  /** Waits until a page of HTML says so, which the app keeps apart from its own. */
  async read(words: string): Promise<void> {
    await this.phone.frameLocator('iframe').getByText(words).first().waitFor();
  }

  async flip(name: string): Promise<void> {
    await this.press(this.phone.getByRole('switch', { name }));
  }

  /** Waits until the switch shows this and can be used. */
  async seeSwitch(name: string, state: 'on' | 'off'): Promise<void> {
    await this.phone
      .getByRole('switch', { name, checked: state === 'on', disabled: false })
      .waitFor();
  }

  /** Goes down the page from its top until the text shows: a long list draws only what is near. */
  async scrollTo(text: string): Promise<void> {
    const turnWheel = async (pixels: number) => {
      await this.page.mouse.wheel(0, pixels);
      await this.page.waitForTimeout(100);
    };
    /** What is seen while the page still moves may be gone when it has stopped. */
    const showsForGood = async () => {
      const isVisible = () => this.find(text).isVisible();
      if (!(await isVisible())) {
        return false;
      }
      await this.page.waitForTimeout(200);
      return isVisible();
    };
    await this.phone.hover();
    await turnWheel(-100_000);
    for (let step = 0; step < 40 && !(await showsForGood()); step += 1) {
      // A wheel stays with the page that it began on, also when that has just closed, until the mouse moves.
      await this.phone.hover({ position: { x: 190 + (step % 2), y: 400 } });
      await turnWheel(400);
    }
    await this.see(text);
  }

  /** Waits until a screen reader has said each of the texts without being asked. */
  async hear(...texts: readonly string[]): Promise<void> {
    const said = this.page.getByRole('list', { name: 'What a screen reader said' });
    for (const text of texts) {
      await said.getByText(text, { exact: true }).first().waitFor();
    }
  }

  /** What shows in view and goes on in the next line within a word. */
  async brokenWords(): Promise<readonly string[]> {
    return this.phone.evaluate(phone => {
      const range = document.createRange();
      const texts = document.createTreeWalker(phone, NodeFilter.SHOW_TEXT);
      const broken: string[] = [];
      for (let text = texts.nextNode(); text; text = texts.nextNode()) {
        const words = text.parentElement?.closest('[inert]') ? '' : (text.nodeValue ?? '');
        for (const { 0: word, index } of words.matchAll(/[\p{L}\p{N}]+/gu)) {
          range.setStart(text, index);
          range.setEnd(text, index + word.length);
          if (range.getClientRects().length > 1) {
            broken.push(word);
          }
        }
      }
      return broken;
    });
  }

  /** Waits until the text is gone. */
  async seeNoMore(text: string): Promise<void> {
    await this.find(text).waitFor({ state: 'hidden' });
  }

  /** Android's back key; on an iPhone the swipe from the left edge, which closes no modal. */
  async back(): Promise<void> {
    await this.press(this.page.getByRole('button', { name: 'Back', exact: true }).last());
  }

  /** An iPhone's swipe from the left edge that is let go halfway. */
  async backHalfway(): Promise<void> {
    await this.page.getByRole('button', { name: 'Halfway', exact: true }).click();
  }

  /** Puts the app away and comes back to it, at once or hours later. */
  async beAway(hours = 0): Promise<void> {
    await this.page.getByRole('button', { name: 'Home', exact: true }).last().click();
    await this.page.evaluate(time => window.practiceHost?.runAhead(time), hours * 3_600_000);
    await this.tap('Back to the app');
  }

  /** Pulls down the screen in view. */
  async refresh(): Promise<void> {
    await this.page.getByRole('button', { name: 'Refresh', exact: true }).last().click();
  }

  /** Opens a screen of the tab in view, by the name of its route, that nothing in the app leads to. */
  async open(routeName: string): Promise<void> {
    await this.page.evaluate(name => window.practiceHost.openScreen(name), routeName);
  }

  /** As the phone does by itself after a long rest. */
  async endSession(): Promise<void> {
    await this.page.evaluate(() => window.practiceHost.endSession(true));
  }

  async signInAgainAs(name: string): Promise<void> {
    await this.tap('Sign in again');
    await this.press(this.phone.getByRole('button', { name }).first());
  }

  /** Prescribes an answer of the service, for the next such request unless `times` says more. */
  async answer(script: Script): Promise<void> {
    await this.control('scripts', script);
  }

  /** Sends the answers that the service holds back. */
  async release(): Promise<void> {
    await this.control('release');
  }

  /** What the app has asked of the service so far, oldest first. */
  async requests(path?: string): Promise<readonly LoggedRequest[]> {
    const response = await fetch(`${this.url}practice/log`);
    const log: readonly LoggedRequest[] = await response.json();
    return log.filter(request => path === undefined || request.path === path);
  }

  /** The texts, calls and e-mails that the participant got so far, oldest first. */
  async arrivals(): Promise<readonly Arrival[]> {
    const response = await fetch(`${this.url}practice/arrivals`);
    return response.json();
  }

  /** The app's calls on a host module so far, as [operation, arguments]. */
  hostCalls(module: string): Promise<readonly (readonly [string, readonly unknown[]])[]> {
    return this.page.evaluate(
      name =>
        window.practiceHost.calls
          .filter(([called]) => called === name)
          .map(([, operation, args]) => [operation, args] as const),
      module,
    );
  }

  /** As if the phone had ended the app, and somebody opens it again. */
  async restart(): Promise<void> {
    await this.page.reload();
  }

  async close(): Promise<void> {
    await this.page.context().close();
    await this.control('reset');
  }

  /** Steers what else moves in the world: `exchange` opens and closes it, `fill` sells shares of an order, `decide` answers a wish to change it. */
  async control(what: string, body?: unknown): Promise<void> {
    const response = await fetch(`${this.url}practice/${what}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    if (!response.ok) {
      throw new Error(`The practice service refused "${what}": ${await response.text()}`);
    }
  }
}

/** Below an address of its own, so that no other visit changes its data. */
export const addressFor = (site: string, wanted: Start): URL => {
  const url = new URL(site);
  url.pathname += `w/${randomUUID()}/`;

  const parameters = {
    os: wanted.os,
    participant: wanted.participant,
    start: wanted.start && JSON.stringify(wanted.start),
    features: wanted.features?.join(','),
    dialect: wanted.dialect,
    largeTexts: wanted.hasLargeTexts ? '' : undefined,
    width: wanted.width?.toString(),
    tokenSeconds: wanted.tokenSeconds?.toString(),
    invited: wanted.isFirstStart ? undefined : '',
  };
  for (const [name, value] of Object.entries(parameters)) {
    if (value !== undefined) {
      url.searchParams.set(name, value);
    }
  }
  return url;
};

export const openApp = async (
  context: BrowserContext,
  site: string,
  wanted: Start,
): Promise<App> => {
  const url = addressFor(site, wanted);
  const app = new App(`${url.origin}${url.pathname}`, await context.newPage());
  await app.page.goto(url.href);
  return app;
};
