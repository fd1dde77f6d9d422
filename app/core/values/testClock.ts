/**
 * Looks with the clock of a phone in a country that changes its clocks at midnight. There the day
 * begins at one, and the phone's engine gives the hour before midnight for it, which is the day before.
 */
export const whereMidnightIsSkipped = <Result>(look: () => Result): Result => {
  const ordinary = Date;
  globalThis.Date = new Proxy(ordinary, {
    construct: (date, args, newTarget) => {
      const [time] = args.length > 2 ? [Reflect.construct(date, args).getTime() - 3_600_000] : args;
      return Reflect.construct(date, time === undefined ? [] : [time], newTarget);
    },
  });
  try {
    return look();
  } finally {
    globalThis.Date = ordinary;
  }
};
