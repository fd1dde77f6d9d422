export type Phone = 'ios' | 'android';

const query = new URLSearchParams(window.location.search);

/** The phone that this page plays: `?os=ios` or `?os=android` in its address, for as long as it is open. */
export const phone: Phone = query.get('os') === 'android' ? 'android' : 'ios';

/** With `&largeTexts` the phone's settings ask for texts of twice their size. */
export const fontScale = query.has('largeTexts') ? 2 : 1;
