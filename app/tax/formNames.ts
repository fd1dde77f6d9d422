/** A line never ends within the name of a form: "W-9", "W-8BEN". */
export const withWholeFormNames = (text: string): string => text.replace(/W-(?=[89])/g, 'W\u2011');
