/** Whether a typed code or PIN can be one: ASCII digits and nothing else. */
export const onlyNumericCharacters = (text: string): boolean => /^[0-9]+$/.test(text);
