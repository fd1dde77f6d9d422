import type { Account } from './world';

const COUNTRIES = { en_CA: 'CA', en_GB: 'GB', de: 'DE' } as const;

type HomeCountry = 'US' | (typeof COUNTRIES)[keyof typeof COUNTRIES];

/** Where the participant lives, and banks. */
export const homeCountry = ({ dialect }: Pick<Account, 'dialect'>): HomeCountry =>
  dialect in COUNTRIES ? COUNTRIES[dialect as keyof typeof COUNTRIES] : 'US';
