/** The one app that the host sets up. */
export const getApp = (): object => ({});
