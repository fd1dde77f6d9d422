import { isBrand, ZALBROOK } from '../../core/brand/brandIdentity';
import { strings } from '../../core/i18n/strings';
import { drellinSpecificPhoneNumberSections } from './drellinPhoneSections';
import { DRELLIN_CORP_IDS } from './phoneNumbers';
import { defaultZalbrookPhoneNumbers, getPhoneRowInfos, type PhoneSection } from './phoneRows';

/** Zalbrook's participants are told by their company's id, all others by the code that the service sends. */
export const getPhoneSections = (
  ptpHelpPhoneCode: string | undefined,
  zbCorpId: string | undefined,
): readonly PhoneSection[] => {
  if (isBrand(ZALBROOK) && DRELLIN_CORP_IDS.includes(zbCorpId ?? '')) {
    return drellinSpecificPhoneNumberSections();
  }
  const rows = isBrand(ZALBROOK)
    ? defaultZalbrookPhoneNumbers()
    : getPhoneRowInfos(ptpHelpPhoneCode);
  return rows.length > 0 ? [{ header: strings.contactUs_phone_header, rows }] : [];
};
