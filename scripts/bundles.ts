/*
 * Bundles the app with Metro and leaves the results under `dist`, in one folder for each platform.
 * `startBundler` opens a single Metro instance and returns the builds that share it: each empties
 * its folder, bundles, then writes code and assets, and a phone's script is compiled on to Hermes
 * bytecode. The builds for different platforms write to separate paths, so they can run side by
 * side, but `end` has to wait until they are done.
 */
import { execFile } from 'node:child_process';
import { copyFile, cp, mkdir, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import {
  getAndroidResourceFolderName,
  getAndroidResourceIdentifier,
} from '@react-native/assets-registry/path-support';
import { runMetro, type AssetData } from 'metro';
import MetroServer from 'metro/private/Server';
import { bundlerConfig } from './bundlerConfig';

type Phone = 'ios' | 'android';
type Platform = Phone | 'web';

const run = promisify(execFile);

/**
 * Removing the folder first keeps assets that the app no longer uses from staying behind; `force`
 * lets the first build pass, when there is no folder yet.
 */
const emptyFolder = async (platform: Platform): Promise<string> => {
  const folder = path.join('dist', platform);
  await rm(folder, { recursive: true, force: true });
  await mkdir(folder, { recursive: true });
  return folder;
};

const scaleSuffix = (scale: number) => (scale === 1 ? '' : `@${scale}x`);

/** Where the app looks for a file of an asset, next to its bundle. */
const assetPath = (asset: AssetData, scale: number, platform: Platform): string =>
  platform === 'android'
    ? path.join(
        getAndroidResourceFolderName(asset, scale),
        `${getAndroidResourceIdentifier(asset)}.${asset.type}`,
      )
    : path.join(asset.httpServerLocation, `${asset.name}${scaleSuffix(scale)}.${asset.type}`);

const copyAssets = async (
  assets: readonly AssetData[],
  folder: string,
  platform: Platform,
): Promise<void> => {
  // `files` and `scales` run in parallel: the file at index 1 has the scale at index 1. A file
  // without a scale counts as scale 1.
  const copies = assets.flatMap(asset =>
    asset.files.map(async (file, index) => {
      const target = path.join(folder, assetPath(asset, asset.scales[index] ?? 1, platform));
      await mkdir(path.dirname(target), { recursive: true });
      await copyFile(file, target);
    }),
  );
  await Promise.all(copies);
};

/** The app finds its pictures by name, so a host that shrinks its resources would leave them out. */
const writeKeepFile = async (assets: readonly AssetData[], folder: string): Promise<void> => {
  const names = assets.map(asset => {
    const [type] = getAndroidResourceFolderName(asset, 1).split('-');
    return `@${type}/${getAndroidResourceIdentifier(asset)}`;
  });
  // `copyAssets` makes a `raw` folder only when an asset belongs there, so it may still be
  // missing.
  await mkdir(path.join(folder, 'raw'), { recursive: true });
  await writeFile(
    path.join(folder, 'raw', 'participant_app_keep.xml'),
    `<resources xmlns:tools="http://schemas.android.com/tools" tools:keep="${names.join(',')}" />\n`,
  );
};

const hermesCompiler = (): string => {
  const folders: Partial<Record<NodeJS.Platform, string>> = {
    darwin: 'osx-bin',
    win32: 'win64-bin',
  };
  // Any system but macOS and Windows gets the Linux program.
  const folder = folders[process.platform] ?? 'linux64-bin';
  return path.resolve('node_modules/hermes-compiler/hermesc', folder, 'hermesc');
};

/** One bundler for everything that is built; to be ended, or the process stays. */
export const startBundler = async () => {
  const metro = await runMetro(await bundlerConfig(), { watch: false });

  const bundle = (platform: Platform, entryFile: string) =>
    metro.build(
      {
        ...MetroServer.DEFAULT_BUNDLE_OPTIONS,
        entryFile,
        platform,
        dev: false,
        minify: platform === 'web',
      },
      { withAssets: true },
    );

  return {
    /** Leaves `main.hbc`, its source map and the assets, for the host app to take in. */
    buildPhone: async (phone: Phone): Promise<void> => {
      const folder = await emptyFolder(phone);
      // Stays, for those who run the program without a phone.
      const script = `${folder}.js`;
      const scriptMap = `${script}.map`;
      const bytecode = path.join(folder, 'main.hbc');
      const bytecodeMap = path.join(folder, 'main.hbc.map');

      const { code, map, assets = [] } = await bundle(phone, 'index.ts');
      await writeFile(script, code);
      await writeFile(scriptMap, map);
      await copyAssets(assets, folder, phone);
      if (phone === 'android') {
        await writeKeepFile(assets, folder);
      }

      const options = ['-O', '-w', '-emit-binary', '-output-source-map'];
      // Besides the bytecode, this writes `main.hbc.map`, which leads from the bytecode back to
      // the bundled script only.
      await run(hermesCompiler(), [...options, '-out', bytecode, script]);
      const compose = 'node_modules/react-native/scripts/compose-source-maps.js';
      // Joins Metro's map (script to sources) with that of Hermes (bytecode to script) and
      // overwrites the latter, so that a position in the bytecode leads to the sources. Needs both
      // maps on disk, hence the order of these steps.
      await run(process.execPath, [compose, scriptMap, bytecodeMap, '-o', bytecodeMap]);
      // Its content now lives on in the joined map.
      await rm(scriptMap);
    },

    /** Leaves a page that any web server can serve, below any path. */
    buildPage: async (): Promise<void> => {
      const folder = await emptyFolder('web');
      const { code, assets = [] } = await bundle('web', 'practice/web/index.ts');
      await writeFile(path.join(folder, 'main.js'), code);
      await copyFile('practice/web/index.html', path.join(folder, 'index.html'));
      await copyFile('practice/host/host.css', path.join(folder, 'host.css'));
      await cp('practice/host/fonts', path.join(folder, 'fonts'), { recursive: true });
      await copyAssets(assets, folder, 'web');
    },

    end: () => metro.end(),
  };
};
