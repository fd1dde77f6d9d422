import { mkdir } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { after, test } from 'node:test';
import type { Browser } from 'playwright-core';
import { launchChromium, provideFontsFor } from '../../scripts/chromium';
import { beginAsAsked } from '../../practice/clock';
import { messageOf } from '../../practice/messageOf';
import { openApp, type App, type Phone, type Start } from './app';
import { siteUrl } from './site';

/** The phone of this run: every journey is made once on each. */
export const phone: Phone = process.env.PHONE === 'android' ? 'android' : 'ios';

const WINDOW = { viewport: { width: 900, height: 960 }, timezoneId: process.env.PHONE_TZ };

beginAsAsked();

let browser: Promise<Browser> | undefined;

after(async () => (await browser)?.close());

const pictureOf = async (app: App, name: string): Promise<string> => {
  const folder = path.join(tmpdir(), 'journeys');
  await mkdir(folder, { recursive: true });
  const file = path.join(folder, `${name.replace(/\W+/g, '-')}-${phone}.png`);
  await app.page.screenshot({ path: file });
  return file;
};

/** What a participant does in the app, from its start on. Fails, too, when the app throws meanwhile. */
export const journey = (name: string, start: Start, steps: (app: App) => Promise<void>): void => {
  provideFontsFor(start.dialect);
  void test(name, async () => {
    browser ??= launchChromium();
    const context = await (await browser).newContext(WINDOW);
    context.setDefaultTimeout(30_000);
    const app = await openApp(context, await siteUrl(), { os: phone, ...start });
    try {
      await steps(app);
      if (app.errors.length > 0) {
        throw new Error('The app threw an error.');
      }
    } catch (error) {
      const picture = `Picture: ${await pictureOf(app, name)}`;
      throw new Error([messageOf(error), ...app.errors, picture].join('\n'), { cause: error });
    } finally {
      await app.close();
    }
  });
};
