import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

const isProgram = (file: string): boolean => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** `CHROMIUM` may name the browser's program; otherwise it is looked for on the PATH. */
export const findChromium = (): string | undefined =>
  process.env.CHROMIUM ??
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap(folder => NAMES.map(name => path.join(folder, name)))
    .find(isProgram);

/** Installs Debian's Chromium where that can be done unasked. */
export const provideChromium = (): void => {
  if (findChromium()) {
    return;
  }
  const commands = [['update'], ['install', '-y', '--no-install-recommends', 'chromium']];
  const installed =
    process.getuid?.() === 0 &&
    commands.every(args => spawnSync('apt-get', args, { stdio: 'ignore' }).status === 0);
  if (!installed) {
    throw new Error(
      'Chromium is missing: install it (sudo apt-get install chromium), or set CHROMIUM to its program.',
    );
  }
};

export const launchChromium = (): Promise<Browser> => {
  const executablePath = findChromium();
  if (!executablePath) {
    throw new Error('Chromium is missing: install it, or set CHROMIUM to its program.');
  }
  return chromium.launch({
    executablePath,
    args: ['--disable-quic', '--disable-background-networking', '--disable-component-update'],
  });
};
