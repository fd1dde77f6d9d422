/*
 * Registers journeys as node tests and runs their steps on an app opened for that one test, in a
 * browser or, when PROGRAM is set, in the phones' own program. Browser journeys share one
 * Chromium, which the first of them launches, but have a context each. A failure is thrown again
 * with the app's own errors and, from a browser, the path of a picture.
 */
import { mkdir } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { after, test } from 'node:test';
import type { Browser } from 'playwright-core';
import { launchChromium, provideFontsFor } from '../../scripts/chromium';
import { beginAsAsked } from '../../practice/clock';
import { messageOf } from '../../practice/messageOf';
import { openApp, type App, type Phone, type Start } from './app';
import { ORDINARY_WAYS } from './ordinaryWays';
import { openProgram } from './programApp';
import { siteUrl } from './site';

/** The phone of this run: every journey is made once on each. */
export const phone: Phone = process.env.PHONE === 'android' ? 'android' : 'ios';

const WINDOW = { viewport: { width: 900, height: 960 }, timezoneId: process.env.PHONE_TZ };

beginAsAsked();

/**
 * The promise is kept, not the browser, so that a second journey awaits the same launch. It stays
 * undefined when no journey opens a browser, and then there is nothing to close.
 */
let browser: Promise<Browser> | undefined;

after(async () => (await browser)?.close());

const pictureOf = async (app: App, name: string): Promise<string> => {
  const folder = path.join(tmpdir(), 'journeys');
  await mkdir(folder, { recursive: true });
  // "walks the four tabs and comes back" becomes walks-the-four-tabs-and-comes-back-ios.png.
  const file = path.join(folder, `${name.replace(/\W+/g, '-')}-${phone}.png`);
  await app.page.screenshot({ path: file });
  return file;
};

const openInBrowser = async (start: Start): Promise<App> => {
  browser ??= launchChromium();
  const context = await (await browser).newContext(WINDOW);
  context.setDefaultTimeout(30_000);
  return openApp(context, await siteUrl(), { os: phone, ...start });
};

/** This run is made on the phones' own program, not in a browser. */
const runsProgram = process.env.PROGRAM !== undefined;
const ways = Object.values(ORDINARY_WAYS).flat();

/** What a participant does in the app, from its start on. Fails, too, when the app throws meanwhile. */
export const journey = (name: string, start: Start, steps: (app: App) => Promise<void>): void => {
  if (runsProgram && !ways.includes(name)) {
    return;
  }
  provideFontsFor(start.dialect);
  void test(name, async () => {
    const app = runsProgram
      ? await openProgram(await siteUrl(), phone, start)
      : await openInBrowser(start);
    try {
      await steps(app);
      // Checked inside the try, so that an error of the app gets its picture too, even if the
      // steps went well.
      if (app.errors.length > 0) {
        throw new Error('The app threw an error.');
      }
    } catch (error) {
      // The picture needs the page, which the finally block closes.
      const picture = runsProgram ? [] : [`Picture: ${await pictureOf(app, name)}`];
      throw new Error([messageOf(error), ...app.errors, ...picture].join('\n'), { cause: error });
    } finally {
      await app.close();
    }
  });
};
