import { isDeepStrictEqual } from 'node:util';
import type { App } from './support/app';
import { journey, phone } from './support/journey';

const ELECTION = 'rest/participant/v2/grant-election/flexible';

/** Into the box of an award, counted from the top. */
const typePercentage = async (app: App, index: number, percentage: string) => {
  const box = app.phone
    .getByTestId(/flexibleGrantElectionChooseAwardsPercentageValueInsideTextbox$/)
    .nth(index);
  await box.click();
  // The box selects its text a moment after the tap: a digit typed before would be replaced by the next.
  await box.evaluate(() => new Promise(resolve => setTimeout(resolve)));
  await app.page.keyboard.press('Control+A');
  await app.write(percentage);
};

const seeSaved = async (app: App, ...wanted: readonly (readonly number[])[]) => {
  const saved = (await app.requests(`${ELECTION}/`)).map(({ body }) =>
    (
      body as { readonly allowedAwards: readonly { readonly percentageSelected: number }[] }
    ).allowedAwards.map(({ percentageSelected }) => percentageSelected),
  );
  if (!isDeepStrictEqual(saved, wanted)) {
    throw new Error(`Saved was ${JSON.stringify(saved)}`);
  }
};

journey(
  'divides a coming grant among three awards, and changes the choice later',
  { participant: 'anna' },
  async app => {
    await app.answer({ path: `${ELECTION}/901`, status: 404 });
    await app.answer({
      path: `${ELECTION}/901`,
      remove: ['data.flexibleEquityMix.allowedAwards.0.percentageSelected'],
      setNull: ['data.flexibleEquityMix.pastElections.0'],
    });
    await app.tap('Choose award types');
    await app.tap('Try Again');
    await app.see('Before you proceed');
    await app.tap('Next');
    await app.see('60%');
    await app.tap('See your past choices');

    await typePercentage(app, 2, '33');
    await app.tap('Next');
    await app.hear('Enter a number in an increment of 5');
    await app.tap('Enter a number in an increment of 5');
    await typePercentage(app, 2, '20');
    await typePercentage(app, 0, '30');
    await app.tap('Next');
    await app.see('Hang on!');
    await app.tap('OK');
    await typePercentage(app, 1, '50');

    await app.answer({ path: `${ELECTION}/quantity`, status: 500 });
    await app.tap('Next');
    await app.tap('Try Again');
    await app.see('Summary', '720 options', '300 units', '20%');
    // Nobody gets back to the sliders while what they say is being saved.
    await app.answer({ path: `${ELECTION}/`, status: 422, hold: true });
    await app.tap('Save');
    await app.seeNoMore('Cancel');
    await app.back();
    await app.see('Summary');
    if (phone === 'ios') {
      await app.backHalfway();
    }
    await app.release();
    await app.tap('Try Again');
    await app.see('Award types chosen!');
    await app.tap('Done');

    await app.tap('Award types chosen');
    await app.tap('Next');
    await typePercentage(app, 1, '70');
    await typePercentage(app, 2, '0');
    await app.tap('Next');
    await app.see('420 units');
    await app.tap('Save');
    await app.tap('Done');
    await seeSaved(app, [30, 50, 20], [30, 50, 20], [30, 70, 0]);
  },
);

journey(
  'lets the second of two awards follow the first, and asks before leaving',
  { participant: 'vera' },
  async app => {
    await app.press(app.phone.getByText('Choose award types').first());
    await app.tap('Next');
    await typePercentage(app, 0, '70');
    await app.tap('Next');
    await app.see('1,120 options', '120 units');
    await app.seeTestIds('flexibleGrantElectionHeaderCancelButton');
    await app.tap('Cancel');
    await app.tap('No');
    await app.tap('Cancel');
    await app.tap('Yes, cancel');
    await app.seeNoMore('Summary');
    await seeSaved(app);

    // The one award of the other election is all there is to save.
    await app.tap('Choose award types');
    await app.tap('Next');
    await app.see('50 units');
    await app.tap('Save');
    await app.see('Award types chosen!');
  },
);
