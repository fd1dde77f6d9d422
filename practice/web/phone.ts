export type Phone = 'ios' | 'android';

/** The phone that this page plays: `?os=ios` or `?os=android` in its address, for as long as it is open. */
export const phone: Phone =
  new URLSearchParams(window.location.search).get('os') === 'android' ? 'android' : 'ios';
