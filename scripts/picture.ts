/*
 * Opens the app in Chromium, carries out the steps of the command line and saves a screenshot. The
 * options are parsed once, when the script loads, and are read from there by everything below: the
 * settings by name, the steps as tokens in the order they were typed. One take covers the whole
 * path from starting the browser to closing it. It reports whether the screen wanted a PDF viewer,
 * in which case the whole take is repeated in a browser that has one.
 */
import { parseArgs } from 'node:util';
import { setTimeout as wait } from 'node:timers/promises';
import { openApp, type App } from '../journeys/support/app';
import { launchChromium, provideFontsFor } from './chromium';
import { messageOf } from '../practice/messageOf';

const PHONES = ['ios', 'android'] as const;

const HELP = `Takes a picture of a screen, after some steps in the app:

  npm start     (in a terminal of its own; everybody can use the same one)
  npm run picture -- --participant anna --os android --out /tmp/x.png --tap Portfolio --scroll 400

What to open:
  --url ADDRESS          another server than http://localhost:3000/, or a whole address of a page
  --os ios|android       the phone
  --participant ID       who is signed in; without it the page asks
  --start JSON           start-up properties that replace the participant's
  --first                the app as at its very first start, with its invitations
  --features LIST        flags that differ from the edition's: transactionPin,-documentsSection
  --dialect fr_CA        the language, whoever is signed in
  --large                texts of twice their size
  --width 320            a narrow phone
Steps, taken in the order given:
  --tap TEXT             what shows or bears this text
  --tapId TEST_ID
  --type TEXT            into the field tapped last
  --scroll PIXELS
  --back, --refresh
  --open ROUTE           a screen of the tab in view that nothing leads to, as brandingList
  --wait MILLISECONDS
The picture:
  --out FILE             /tmp/picture.png unless told otherwise
  --page                 with what is beside the phone
  --zoom 2               with more detail

Errors of the page are printed. Every picture begins with fresh data.`;

/**
 * The values group repeated options by name, so they lose the order between, say, a --tap and a
 * later --scroll. The tokens keep it, which is why both are asked for.
 */
const { values, tokens } = parseArgs({
  tokens: true,
  options: {
    help: { type: 'boolean' },
    url: { type: 'string', default: 'http://localhost:3000/' },
    os: { type: 'string' },
    participant: { type: 'string' },
    start: { type: 'string' },
    out: { type: 'string', default: '/tmp/picture.png' },
    first: { type: 'boolean', default: false },
    features: { type: 'string' },
    dialect: { type: 'string' },
    large: { type: 'boolean', default: false },
    width: { type: 'string' },
    page: { type: 'boolean', default: false },
    zoom: { type: 'string', default: '1' },
    tap: { type: 'string', multiple: true },
    tapId: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    scroll: { type: 'string', multiple: true },
    back: { type: 'boolean', multiple: true },
    refresh: { type: 'boolean', multiple: true },
    open: { type: 'string', multiple: true },
    wait: { type: 'string', multiple: true },
  },
});

/**
 * Receives every option, settings included: names such as 'os' or 'out' fall through to the
 * default and do nothing. A new step needs a case here as well as an entry in the parser's
 * options, with multiple set if it may be repeated.
 */
const takeStep = async (app: App, name: string, value: string): Promise<void> => {
  switch (name) {
    case 'tap':
      await app.tap(value);
      return wait(500);
    case 'tapId':
      await app.tapTestId(value);
      return wait(500);
    case 'type':
      return app.page.keyboard.type(value);
    case 'scroll':
      // The wheel acts on what lies under the mouse, so the pointer has to be over the phone
      // first. A value of 400 scrolls down by 400 pixels, a negative one up.
      await app.phone.hover();
      return app.page.mouse.wheel(0, Number(value));
    case 'back':
      await app.back();
      return wait(500);
    case 'refresh':
      await app.refresh();
      return wait(500);
    case 'open':
      await app.open(value);
      return wait(500);
    case 'wait':
      return wait(Number(value));
    default:
      return undefined;
  }
};

/** The browser that starts quicker shows nothing in place of a PDF. */
const missesPdf = ({ page }: App): Promise<boolean> =>
  page.evaluate(
    () =>
      !navigator.pdfViewerEnabled && document.querySelector('iframe[src*="#toolbar="]') !== null,
  );

/** Gives whether it has to be taken once more, with a viewer for PDFs. */
const take = async (withPdfViewer = false): Promise<boolean> => {
  // The viewer is chosen when the browser starts, so a take that turns out to need it can't switch
  // over and has to begin again.
  const browser = await launchChromium({ withPdfViewer });
  try {
    const context = await browser.newContext({
      viewport: { width: 900, height: 960 },
      deviceScaleFactor: Number(values.zoom),
    });
    // The first visit of a fresh server waits until the app is bundled.
    context.setDefaultNavigationTimeout(180_000);
    // This limit holds for actions such as taps; the navigation limit above takes precedence for
    // page loads, whichever of the two is set first.
    context.setDefaultTimeout(10_000);
    context.on('console', message => {
      if (message.type() === 'error') {
        console.error(message.text());
      }
    });
    const app = await openApp(context, values.url, {
      os: PHONES.find(os => os === values.os),
      participant: values.participant,
      start: values.start === undefined ? undefined : JSON.parse(values.start),
      features: values.features?.split(','),
      dialect: values.dialect,
      hasLargeTexts: values.large,
      width: values.width === undefined ? undefined : Number(values.width),
      isFirstStart: values.first,
    });
    // An answer that the app has no use for can stay open for good.
    await app.page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
    await wait(500);
    // The picture is taken in the finally block, so a step that fails still leaves one of the
    // screen where it got stuck. The error then travels on to the end of the script, which prints
    // it.
    try {
      for (const token of tokens) {
        if (token.kind === 'option') {
          await takeStep(app, token.name, token.value ?? '');
        }
      }
      // The await matters: without it the finally block would start, and could close the app,
      // before the page has answered.
      return await missesPdf(app);
    } finally {
      await wait(500);
      // The whole page is taken when --page asks for it, and also when no phone is visible, as
      // there would be nothing to cut out.
      const shown = values.page || !(await app.phone.isVisible()) ? app.page : app.phone;
      await shown.screenshot({ path: values.out });
      app.errors.forEach(error => console.error(error));
      console.log(values.out);
      await app.close();
    }
  } finally {
    await browser.close();
  }
};

const begin = async () => {
  if (values.help) {
    console.log(HELP);
    return;
  }
  provideFontsFor(values.dialect);
  // The second take repeats all steps from a fresh start and writes over the first picture. Its
  // own result is ignored, so there are at most two.
  if (await take()) {
    await take(true);
  }
};

begin().catch((error: unknown) => {
  console.error(messageOf(error));
  process.exitCode = 1;
});
