import type { Maybe } from '../values/valueTests';
import { strings } from './strings';

/** Turns a code of the service into its text in the dialect in force, or shows the code itself. */
const textOfCode =
  (keyPrefix: string) =>
  (code: Maybe<string>): string => {
    const texts: Readonly<Record<string, string | undefined>> = strings;
    return code ? (texts[keyPrefix + code] ?? code) : '';
  };

export const getBankReferenceTypeDescription = textOfCode('_BankReferenceTypeCode_');
export const getClearingCodeTypeDescription = textOfCode('_ClearingCodeType_');
export const getClearingCodeTypeAltDescription = textOfCode('_ClearingCodeType_alt_');
export const getCountryDescription = textOfCode('_CountryCode_');
export const getCountryAltDescription = textOfCode('_CountryCode_alt_');
export const getCurrencyDescription = textOfCode('_CurrencyCode_');
export const getCurrencyAltDescription = textOfCode('_CurrencyCode_alt_');
export const getDrsAccountFallbackTypeDescription = textOfCode('_DrsAccountFallbackTypeCode_');
export const getOrderSubTypeDescription = textOfCode('_OrderSubTypeCode_');
/** Most provinces come with their country: "US_DC". */
export const getProvinceDescription = textOfCode('_ProvinceCode_');
export const getProvinceAltDescription = textOfCode('_ProvinceCode_alt_');
