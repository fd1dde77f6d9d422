import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';

const WHOLE = ['chromium', 'chromium-browser', 'google-chrome'];
/** Has no browser around its pages: twice as quick, but without a viewer for PDFs. */
const HEADLESS = 'chromium-headless-shell';

const isProgram = (file: string): boolean => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** `CHROMIUM` may name the browser's program; otherwise the first that is on the PATH is taken. */
const findProgram = (names: readonly string[]): string | undefined => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return (
    process.env.CHROMIUM ??
    names.flatMap(name => folders.map(folder => path.join(folder, name))).find(isProgram)
  );
};

/** Does nothing where it cannot be done unasked; waits for who else is installing at that moment. */
const installPackages = (names: string): void => {
  if (process.getuid?.() === 0) {
    console.log(`Installing ${names}…`);
    const update = 'for attempt in $(seq 30); do apt-get update && break; sleep 2; done';
    const install = 'apt-get install -y --no-install-recommends -o DPkg::Lock::Timeout=600';
    spawnSync('sh', ['-c', `${update}; ${install} ${names}`], { stdio: 'ignore' });
  }
};

type Wishes = { readonly withPdfViewer?: boolean };

/** The browser's program; Debian's is installed first, with the flags of countries, where that is needed and can be done unasked. */
export const provideChromium = ({ withPdfViewer = false }: Wishes = {}): string => {
  const wanted = withPdfViewer ? WHOLE : [HEADLESS, ...WHOLE];
  for (const name of withPdfViewer ? ['chromium'] : [HEADLESS, 'chromium']) {
    if (!findProgram(wanted)) {
      installPackages(`${name} fontconfig fonts-noto-color-emoji`);
    }
  }
  const program = findProgram([...wanted, HEADLESS]);
  if (!program) {
    throw new Error(
      'Chromium is missing: install it (sudo apt-get install chromium), or set CHROMIUM to its program.',
    );
  }
  return program;
};

/** The fonts of dialects that most computers draw as empty boxes; has to come before the browser. */
export const provideFontsFor = (dialect = ''): void => {
  const [language = ''] = /^(ja|ko|zh)/.exec(dialect) ?? [];
  if (!language) {
    return;
  }
  const hasFont = () =>
    spawnSync('fc-list', [`:lang=${language}`], { encoding: 'utf8' }).stdout?.trim() !== '';
  if (!hasFont()) {
    installPackages('fonts-noto-cjk');
  }
  if (!hasFont()) {
    console.warn(`There is no font for “${dialect}”: install one (fonts-noto-cjk on Debian).`);
  }
};

export const launchChromium = (wishes?: Wishes): Promise<Browser> =>
  chromium.launch({
    executablePath: provideChromium(wishes),
    args: ['--disable-quic', '--disable-background-networking', '--disable-component-update'],
  });
