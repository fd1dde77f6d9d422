/** "xxx-xx-6789": only the last four characters can be read. */
export const maskIdentifier = (identifier: string): string =>
  identifier.slice(0, -4).replace(/[a-z\d]/gi, 'x') + identifier.slice(-4);
