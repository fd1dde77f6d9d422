import { openAddress } from '../../core/device/openAddress';

const PAGE_MAIL_OR_CALL = /^\s*(https?|mailto|tel):/i;

/** Leaves the app for a page, a mail or a call: what comes from elsewhere could name any app with any order to it. */
export const openLink = (url: string): void => {
  if (PAGE_MAIL_OR_CALL.test(url)) {
    openAddress(url);
  }
};
