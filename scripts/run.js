/** Runs a script of this folder (`node scripts/run.js build`); first installs the packages if need be. */
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');

// Relative paths, here and in the script that is started, count from the project's root.
process.chdir(path.join(__dirname, '..'));

const packagesIn = lockFile => JSON.parse(fs.readFileSync(lockFile, 'utf8')).packages;

const areInstalled = () => {
  const installedList = 'node_modules/.package-lock.json';
  if (!fs.existsSync(installedList)) {
    return false;
  }
  const installed = packagesIn(installedList);
  // The entry '' is the project itself, and optional packages may be absent, so neither forces an
  // installation.
  return Object.entries(packagesIn('package-lock.json')).every(
    ([place, { version, optional }]) =>
      place === '' || optional || installed[place]?.version === version,
  );
};

if (!areInstalled()) {
  console.log('Installing the packages…');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    process.exit(1);
  }
}

/**
 * Removes the script's name, so that in `run.js test login` the script finds 'login' at argv[2].
 */
const [script] = process.argv.splice(2, 1);
// Lets require load TypeScript; being a package itself, it has to come after the installation.
require('tsx/cjs');
require(`./${script}.ts`);
