/** What a build sets: store identifiers, addresses, numbers and keys. Nothing here is a secret. */

const PLENFORD = 'https://www.plenford.example';
const HOLDMERE = 'https://www.holdmere.example';

/** A page that opens as it is, or one that is meant for the browser's reader view. */
const page = (url: string) => ({ url, readerMode: false });
const article = (url: string) => ({ url, readerMode: true });

const appStorePage = (appleAppID: string) => page(`itms-apps://apps.apple.com/app/id${appleAppID}`);

const plenfordAppleAppID = '1000000001';
const holdmereAppleAppID = '1000000002';

export const plenfordSettings = {
  appleAppID: plenfordAppleAppID,
  brandURLs: {
    defaultHost: page(PLENFORD),
    pingFederateHost: page(PLENFORD),
    retrieveAccountNumber: page(`${PLENFORD}/find-your-login`),
    resetPassword: page(`${PLENFORD}/reset-password`),
    generalConditions: article(''),
    privacyAndSecurity: article(''),
    support: page(`${PLENFORD}/workplace/support`),
    contactUs: article(`${PLENFORD}/stock-plans/contact`),
    appStore: appStorePage(plenfordAppleAppID),
    akamaiSupport: page(`${PLENFORD}/redirect/support`),
  },
  ZalbrookURLs: {
    help: article(`${PLENFORD}/learning?visit=mobile`),
    ZBPSWebsiteTermsAndConditions: article(`${PLENFORD}/legal/website-terms`),
    ZBPSMobileTermsAndConditions: article(`${PLENFORD}/legal/mobile-terms`),
    privacyNotice: article(`${PLENFORD}/legal/privacy-notice`),
    usPrivacyPolicyAndNotice: article(`${PLENFORD}/legal/us-privacy`),
    privacyPledge: article(`${PLENFORD}/legal/privacy-pledge`),
    onlineFraud: article(`${PLENFORD}/online-security`),
    businessContinuity: page(`${PLENFORD}/legal/business-continuity.pdf`),
    finra: page('https://brokercheck.example'),
    financialWellness: page(`${PLENFORD}/learning?visit=mobile`),
  },
};

export const holdmereSettings = {
  appleAppID: holdmereAppleAppID,
  brandURLs: {
    defaultHost: page(HOLDMERE),
    pingFederateHost: page(HOLDMERE),
    retrieveAccountNumber: page(`${HOLDMERE}/find-your-login`),
    resetPassword: page(`${HOLDMERE}/reset-password`),
    generalConditions: page(`${HOLDMERE}/general-conditions`),
    privacyAndSecurity: page(`${HOLDMERE}/privacy`),
    support: page(`${HOLDMERE}/contact`),
    contactUs: page(`${HOLDMERE}/help/contact-support`),
    appStore: appStorePage(holdmereAppleAppID),
    akamaiSupport: page(`${HOLDMERE}/redirect/support`),
  },
};

/** The App Store pages of the Zalbrook firm's own apps. */
export const zalbrookAppPages = {
  wealthManagement: 'itms-apps://apps.apple.com/app/id1000000003',
  zirudeRovuvo: 'itms-apps://apps.apple.com/app/id1000000004',
  ventrel: 'https://apps.apple.com/app/id1000000005',
};

/** Who cannot prove who they are calls here, free of charge. */
export const NORTH_AMERICA_TOLL_FREE_PHONE_NUMBER = '1-800-555-0142';
export const ZALBROOK_US_TOLL_FREE_PHONE_NUMBER = '1-800-555-0143';

/** Key of the in-app analytics SDK. Whoever switches its feature flag on sets it. */
export const analyticsApplicationKey = '';

interface TaxFormReceiver {
  readonly fax: string;
  /** An address may have several lines. */
  readonly regularMail: { readonly recipient: string; readonly address: string };
  readonly overnightCourier: { readonly recipient: string; readonly address: string };
}

/**
 * Who takes tax forms that were completed on paper. People send their tax numbers there, so the app
 * names nobody until whoever answers for it fills this in.
 */
export const taxFormReceivers: {
  readonly orvella?: TaxFormReceiver;
  readonly otherBrands?: TaxFormReceiver;
} = {};
