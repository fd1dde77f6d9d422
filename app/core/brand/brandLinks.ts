import {
  brandConfiguration,
  type BrandConfiguration,
  type BrandURLKey,
} from './brandConfiguration';

export const DEFAULT_HOST = 'defaultHost';
export const PING_FEDERATE_HOST = 'pingFederateHost';
export const RETRIEVE_ACCOUNT_NUMBER = 'retrieveAccountNumber';
export const RESET_PASSWORD = 'resetPassword';
export const GENERAL_CONDITIONS = 'generalConditions';
export const PRIVACY_AND_SECURITY = 'privacyAndSecurity';
export const SUPPORT = 'support';
export const CONTACT_US = 'contactUs';
export const APPSTORE = 'appStore';

/** The address of one of the edition's pages; empty when the edition has no such page. */
export const getBrandURL = (key: BrandURLKey): string => brandConfiguration().brandURLs[key].url;

/** The maker's own pages, which the client firm's edition lacks, whatever the brand key is. */
export const getZalbrookURLs = (): BrandConfiguration['ZalbrookURLs'] =>
  brandConfiguration().ZalbrookURLs;
