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
const findChromium = (): string | undefined =>
  process.env.CHROMIUM ??
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap(folder => NAMES.map(name => path.join(folder, name)))
    .find(isProgram);

const INSTALL = 'apt-get update && apt-get install -y --no-install-recommends chromium';

/** The browser's program; Debian's is installed first where that is needed and can be done unasked. */
export const provideChromium = (): string => {
  if (!findChromium() && process.getuid?.() === 0) {
    console.log('Installing Chromium…');
    spawnSync('sh', ['-c', INSTALL], { stdio: 'ignore' });
  }
  const program = findChromium();
  if (!program) {
    throw new Error(
      'Chromium is missing: install it (sudo apt-get install chromium), or set CHROMIUM to its program.',
    );
  }
  return program;
};

export const launchChromium = (): Promise<Browser> =>
  chromium.launch({
    executablePath: provideChromium(),
    args: ['--disable-quic', '--disable-background-networking', '--disable-component-update'],
  });
