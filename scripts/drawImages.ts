/**
 * Draws the app's images from app/images/sources, each as a PNG at the three densities of phones:
 *
 *     npx tsx scripts/drawImages.ts [part of a path]
 *
 * The width and height of a source are the image's size in layout points.
 */
import { mkdir, readdir, readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { launchChromium } from './chromium';
import { messageOf } from '../practice/messageOf';

const IMAGES = join(__dirname, '..', 'app', 'images');
const SOURCES = join(IMAGES, 'sources');
const SUFFIXES = { 1: '', 2: '@2x', 3: '@3x' };

const drawImages = async (wanted: string) => {
  const sources = (await readdir(SOURCES, { recursive: true })).filter(
    path => path.endsWith('.svg') && path.includes(wanted),
  );

  const browser = await launchChromium();

  for (const [density, suffix] of Object.entries(SUFFIXES)) {
    const page = await browser.newPage({ deviceScaleFactor: Number(density) });
    for (const source of sources) {
      const target = join(IMAGES, source.replace(/\.svg$/, `${suffix}.png`));
      await mkdir(dirname(target), { recursive: true });
      await page.setContent(
        `<style>body { margin: 0 } svg { display: block }</style>${await readFile(join(SOURCES, source), 'utf8')}`,
      );
      await page.locator('svg').screenshot({ path: target, omitBackground: true });
    }
  }

  await browser.close();
  console.log(`${sources.length} images drawn`);
};

drawImages(process.argv[2] ?? '').catch((error: unknown) => {
  console.error(messageOf(error));
  process.exit(1);
});
