/** Service texts in capitals, as names: "SMITH, JOHN" becomes "Smith, John". */
export const nameFormat = (text: string): string =>
  text.replace(/[\w\u00c0-\uffff]\S*/g, word => word.charAt(0) + word.slice(1).toLowerCase());
