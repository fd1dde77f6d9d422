/**
 * Everything that has to hold before a change lands; stops at the first kind of check that fails. With a
 * word, only the unit tests and journeys whose path holds it.
 */
import { spawn } from 'node:child_process';
import { readdir } from 'node:fs/promises';
import path from 'node:path';
import { startBundler } from './bundles';
import { provideChromium } from './chromium';
import { ORDINARY_WAYS } from '../journeys/support/ordinaryWays';
import { messageOf } from '../practice/messageOf';

type Outcome = {
  readonly passed?: number;
  readonly failed?: number;
  /** What to read when the check has failed. */
  readonly failure?: string;
};

type Check = {
  readonly name: string;
  /** Which files it is about, where it can do with some of them. */
  readonly files?: RegExp;
  readonly run: (files: readonly string[]) => Promise<Outcome>;
};

const word = (process.argv[2] ?? '').toLowerCase();

const filesAsked = async (pattern: RegExp): Promise<readonly string[]> => {
  const folders = ['app', 'packages', 'practice', 'journeys'].map(async folder =>
    (await readdir(folder, { recursive: true })).map(file => path.join(folder, file)),
  );
  return (await Promise.all(folders))
    .flat()
    .filter(file => pattern.test(file) && file.toLowerCase().includes(word));
};

const node = (
  args: readonly string[],
  env: NodeJS.ProcessEnv = {},
): Promise<{ readonly succeeded: boolean; readonly output: string }> =>
  new Promise((resolve, reject) => {
    const child = spawn(process.execPath, args, { env: { ...process.env, ...env } });
    let output = '';
    const collect = (chunk: unknown) => {
      output += String(chunk);
    };
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('error', reject);
    child.on('close', code => resolve({ succeeded: code === 0, output }));
  });

/** Runs the commands at the same time; each is a file below node_modules with its arguments. */
const tools = async (
  ...commands: readonly (readonly [string, ...string[]])[]
): Promise<Outcome> => {
  const runs = await Promise.all(
    commands.map(([tool, ...args]) => node([`node_modules/${tool}`, ...args])),
  );
  const failed = runs.filter(({ succeeded }) => !succeeded);
  return failed.length > 0 ? { failure: failed.map(({ output }) => output).join('\n') } : {};
};

/** The number before or after a word on the lines of a test runner's summary. */
const numberIn = (output: string, pattern: RegExp): number =>
  Number(pattern.exec(output)?.[1] ?? 0);

const unitTests = async (files: readonly string[]): Promise<Outcome> => {
  const jest = 'node_modules/jest/bin/jest.js';
  const { succeeded, output } = await node([jest, '--runTestsByPath', ...files]);
  return {
    passed: numberIn(output, /^Tests:.*?(\d+) passed/m),
    // A file that does not load has no tests to count.
    failed:
      numberIn(output, /^Tests:.*?(\d+) failed/m) ||
      numberIn(output, /^Test Suites:.*?(\d+) failed/m),
    failure: succeeded ? undefined : output,
  };
};

const bundled = async (
  build: (bundler: Awaited<ReturnType<typeof startBundler>>) => Promise<unknown>,
): Promise<Outcome> => {
  const bundler = await startBundler();
  try {
    await build(bundler);
    return {};
  } finally {
    await bundler.end();
  }
};

const journeysOn = async (
  phone: 'ios' | 'android',
  files: readonly string[],
  env: NodeJS.ProcessEnv,
): Promise<Required<Outcome>> => {
  const { succeeded, output } = await node(
    ['--import', 'tsx', '--test', '--test-concurrency=4', '--test-reporter=spec', ...files],
    { PHONE: phone, ...env },
  );
  return {
    passed: numberIn(output, /^ℹ pass (\d+)$/m),
    failed: numberIn(output, /^ℹ fail (\d+)$/m) + numberIn(output, /^ℹ cancelled (\d+)$/m),
    // The runner tells the failures twice: among the others, and once more at the end.
    failure: succeeded ? '' : (output.split(/^✖ failing tests:$/m)[1] ?? output),
  };
};

/** Just after midnight on a Sunday that ends a month, when clocks change and it is Saturday elsewhere. */
const AWKWARD_DAY = { NOW: '2027-10-31T00:30', TZ: 'Europe/Berlin' };

const journeysOnBoth = async (
  files: readonly string[],
  env: NodeJS.ProcessEnv = {},
): Promise<Outcome> => {
  const [ios, android] = await Promise.all([
    journeysOn('ios', files, env),
    journeysOn('android', files, process.env.NOW ? env : { ...AWKWARD_DAY, ...env }),
  ]);
  return {
    passed: ios.passed + android.passed,
    failed: ios.failed + android.failed,
    failure: `${ios.failure}${android.failure}` || undefined,
  };
};

const journeys = (files: readonly string[]): Promise<Outcome> => {
  provideChromium();
  return journeysOnBoth(files);
};

/** Without a browser: the program that people get, on the native side that `practice/program` plays. */
const ordinaryWays = async (): Promise<Outcome> => {
  const files = Object.keys(ORDINARY_WAYS).map(name => `journeys/${name}.journey.ts`);
  const count = 2 * Object.values(ORDINARY_WAYS).flat().length;
  const outcome = await journeysOnBoth(files, { PROGRAM: 'yes' });
  const isWhole = outcome.failure !== undefined || outcome.passed === count;
  const failure = `${outcome.passed} journeys were made, not ${count}: ordinaryWays.ts names others.`;
  return isWhole ? outcome : { ...outcome, failure };
};

const UNIT_TESTS = /\.test\.tsx?$/;
const JOURNEYS = /\.journey\.ts$/;

const CHECKS: readonly Check[] = [
  { name: 'Formatting', run: () => tools(['oxfmt/bin/oxfmt', '--check', '.']) },
  { name: 'Lint', run: () => tools(['oxlint/bin/oxlint', '--type-aware']) },
  {
    name: 'Types',
    run: () =>
      tools(
        ['typescript/bin/tsc', '--noEmit', '-p', '.'],
        ['typescript/bin/tsc', '--noEmit', '-p', 'practice'],
      ),
  },
  { name: 'Unit tests', files: UNIT_TESTS, run: unitTests },
  {
    name: 'iOS and Android bundles',
    run: () => bundled(({ buildPhone }) => Promise.all([buildPhone('ios'), buildPhone('android')])),
  },
  { name: 'Browser page', files: JOURNEYS, run: () => bundled(({ buildPage }) => buildPage()) },
  { name: 'Ordinary ways on the program of both phones', run: ordinaryWays },
  { name: 'Journeys on both phones', files: JOURNEYS, run: journeys },
];

const checkAll = async () => {
  const fine: string[] = [];
  let passed = 0;
  let failed = 0;
  let stoppedAt: string | undefined;

  for (const { name, files, run } of CHECKS) {
    const asked = files ? await filesAsked(files) : [];
    if (word !== '' && asked.length === 0) {
      continue;
    }
    process.stdout.write(`${name} … `);
    const began = Date.now();
    const outcome = await run(asked).catch((error: unknown): Outcome => ({
      failure: messageOf(error),
    }));
    const seconds = Math.ceil((Date.now() - began) / 1000);
    passed += outcome.passed ?? 0;
    failed += outcome.failed ?? 0;

    if (outcome.failure !== undefined) {
      console.log(`failed (${seconds} s)\n\n${outcome.failure.trim()}\n`);
      stoppedAt = name;
      break;
    }
    console.log(`fine (${seconds} s)`);
    fine.push(name);
  }

  if (stoppedAt !== undefined) {
    console.log(`\nFailed: ${stoppedAt}. What comes after it was not checked.`);
    process.exitCode = 1;
  } else if (fine.length === 0) {
    console.log(`No unit test or journey has "${word}" in its path.`);
    process.exitCode = 1;
  }
  console.log(`\nFine: ${fine.join(', ') || 'nothing'}.`);
  console.log(`${passed} passed, ${failed} failed`);
};

void checkAll();
