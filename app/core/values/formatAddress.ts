import { getCountryDescription } from '../i18n/codeTexts';
import type { Maybe } from './valueTests';

/** Every field may be missing, and an empty text means the same. */
export interface Address {
  readonly addressLine1?: string;
  readonly addressLine2?: string;
  readonly addressLine3?: string;
  readonly city?: string;
  /** "US_NY"; of a territory "PR". */
  readonly province?: string;
  readonly postalCode?: string;
  readonly country?: string;
}

const TWO_NO_BREAK_SPACES = '\u00a0\u00a0';

/** "US_NY" to "NY". */
const getProvinceIsoCode = (province: string): string => province.slice(province.indexOf('_') + 1);

const cityLine = ({ city, province, postalCode }: Address): string => {
  if (!city) return '';
  const hasPostalCode = !!postalCode && postalCode.toLowerCase() !== 'n/a';
  return [
    city,
    province && ` ${getProvinceIsoCode(province)}`,
    hasPostalCode && TWO_NO_BREAK_SPACES + postalCode,
  ]
    .filter(Boolean)
    .join('');
};

/** The lines of a letter's address. */
export const formatAddress = (address: Maybe<Address>): string =>
  address
    ? [
        address.addressLine1,
        address.addressLine2,
        address.addressLine3,
        cityLine(address),
        getCountryDescription(address.country),
      ]
        .filter(Boolean)
        .join('\n')
        .trim()
    : '';
