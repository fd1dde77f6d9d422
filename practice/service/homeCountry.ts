/*
 * Settles an account's country: the identity's own comes first, then the one its dialect implies,
 * and otherwise US, as for fr.
 */
import type { Account } from './world';

const COUNTRIES = { en_CA: 'CA', en_GB: 'GB', de: 'DE' } as const;

export type HomeCountry = 'US' | 'IN' | (typeof COUNTRIES)[keyof typeof COUNTRIES];

/** Where the participant lives, and banks. */
export const homeCountry = ({ dialect, identity }: Account): HomeCountry =>
  identity.country ?? (dialect in COUNTRIES ? COUNTRIES[dialect as keyof typeof COUNTRIES] : 'US');
