/** The nought of each script that phones type digits in; its one to nine follow it. */
const NOUGHTS = '٠۰०০੦૦୦௦౦೦൦๐໐༠၀០᠐０'.split('').map(nought => nought.charCodeAt(0));

/** "١٢٣" as "123": a phone may write digits in the script of its own language. */
export const toAsciiDigits = (text: string): string =>
  text.replace(/[^ -~]/g, sign => {
    const code = sign.charCodeAt(0);
    const nought = NOUGHTS.find(one => code >= one && code < one + 10);
    return nought === undefined ? sign : String(code - nought);
  });
