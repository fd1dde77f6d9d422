/** For `sort`: by character codes, which puts ISO dates of one form in their order. */
export const compareTexts = (a: string, b: string): number => Number(a > b) - Number(a < b);
