let ahead = 0;

/** By how many milliseconds `Date` runs ahead of this computer's clock. */
export const clockAhead = (): number => ahead;

/** Has `Date` tell another time, from which it goes on. Timers and animations do not notice. */
export const runAhead = (milliseconds: number): void => {
  const computersNow = Date.now;
  ahead = milliseconds;
  Date.now = () => computersNow() + milliseconds;
  globalThis.Date = new Proxy(Date, {
    construct: (date, args, newTarget) =>
      Reflect.construct(date, args.length === 0 ? [date.now()] : args, newTarget),
  });
};

/** `NOW=2027-02-28T23:58` is when everything begins; a day alone begins at its noon. */
export const beginAsAsked = (): void => {
  const { NOW: now } = process.env;
  if (!now) {
    return;
  }
  const time = Date.parse(now.includes('T') ? now : `${now}T12:00`);
  if (Number.isNaN(time)) {
    throw new Error(`NOW=${now}: write it as 2027-02-28T23:58.`);
  }
  runAhead(time - Date.now());
};
