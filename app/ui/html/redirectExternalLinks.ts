import { openLink } from './openLink';

const LOCAL_ADDRESS = /^file:|^https?:\/\/localhost:\d+(\/|$)|^about:blank$/;

/** Lets the web view finish the refused load before the app goes to the background. */
const DELAY_BEFORE_LEAVING = 250;

/** The load filter of HTML texts in a web view: they keep to their own page, other addresses leave the app. */
export const redirectExternalLinks = ({ url }: { readonly url: string }): boolean => {
  if (LOCAL_ADDRESS.test(url)) return true;
  if (!url.startsWith('react-js-navigation://')) {
    setTimeout(() => openLink(url), DELAY_BEFORE_LEAVING);
  }
  return false;
};

/** The filter of a page with an address of its own, which may lead to others of the web. */
export const redirectFromWeb = (request: { readonly url: string }): boolean =>
  /^https?:/i.test(request.url) || redirectExternalLinks(request);
