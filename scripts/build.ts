/** Leaves the app in `dist`: bytecode for both phones, and a page with the practice phone. */
import { startBundler } from './bundles';
import { messageOf } from '../practice/messageOf';

const build = async () => {
  const bundler = await startBundler();
  try {
    await Promise.all([
      bundler.buildPhone('ios'),
      bundler.buildPhone('android'),
      bundler.buildPage(),
    ]);
    console.log('Built dist/ios, dist/android and dist/web.');
  } finally {
    await bundler.end();
  }
};

build().catch((error: unknown) => {
  console.error(messageOf(error));
  process.exitCode = 1;
});
