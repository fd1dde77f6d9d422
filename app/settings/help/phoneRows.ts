/*
 * A help phone code is turned into the rows of numbers that a participant sees. Small builders
 * make one row each from a label, an entry of phoneNumbers and optional hours, and the lists for
 * the codes combine them, at times replacing a field. Zalbrook's default numbers are built the
 * same way but do not depend on a code. Nothing is kept between calls: each call builds new rows
 * from the current texts.
 */
import { getCountryDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { phoneNumbers } from './phoneNumbers';

/**
 * One line of the contact page, as text that is ready to show.
 */
export interface PhoneRowInfo {
  /**
   * Left out for a company that has a single number, where there is nothing to tell apart.
   */
  readonly description?: string;
  /**
   * The number as shown, which may include an extension. ContactUsScreen also uses it as the key
   * of the row.
   */
  readonly phoneNumber: string;
  readonly hours?: string;
  /** Where the number that is shown cannot be dialled as it stands. */
  readonly phoneUrlOverride?: string;
}

/**
 * A header with the rows beneath it.
 */
export interface PhoneSection {
  readonly header: string;
  /** None for the name of a region, whose sections follow. */
  readonly rows: readonly PhoneRowInfo[];
}

/**
 * A plain string is both shown and dialled. The pair is for numbers whose shown form has an
 * extension, which must not become part of the dialled digits.
 */
type PhoneNumber = string | { readonly shown: string; readonly dialled: string };

/**
 * Splits a number into what is shown and what is dialled. For germany, phoneNumber becomes "0800
 * 055 5514, ext. 800 555 0142" and phoneUrlOverride "08000555514"; for a plain string no override
 * is set.
 */
const row = (
  description: string | undefined,
  number: PhoneNumber,
  hours?: string,
): PhoneRowInfo => ({
  description,
  hours,
  ...(typeof number === 'string'
    ? { phoneNumber: number }
    : { phoneNumber: number.shown, phoneUrlOverride: number.dialled }),
});

/**
 * This row and the three after it are shared by several codes, so a change here shows in each list
 * that uses them.
 */
const northAmerica = () =>
  row(
    strings.contactUs_phone_northAmerica,
    phoneNumbers.northAmerica,
    strings.contactUs_phone_northAmerica_hours,
  );

/**
 * Carries the ASX trading hours by default; kestraneUnitedKingdom puts other hours in their place.
 */
const australia = () =>
  row(
    strings.contactUs_phone_australia,
    phoneNumbers.australia,
    strings.contactUs_phone_asxTradingHours,
  );

const international = () => row(strings.contactUs_phone_intl, phoneNumbers.international);

const unitedKingdom = () =>
  row(getCountryDescription('GB'), phoneNumbers.unitedKingdom, strings.contactUs_phone_uk_hours);

/**
 * These two tell numbers for the same place apart, as in "Free Phone - United Kingdom" and "Direct
 * Dial - United Kingdom".
 */
const free = (place: string) => `${strings.contactUs_phone_freePhone} - ${place}`;
const direct = (place: string) => `${strings.contactUs_phone_directDial} - ${place}`;

/**
 * Pairs a free and a direct number for the United Kingdom and for North America, while Australia
 * has only a free one. The shared rows are spread first and their description set after, because
 * the later property wins; the other way round the plain label would come back.
 */
const kestraneUnitedKingdom = (): readonly PhoneRowInfo[] => [
  { ...unitedKingdom(), description: free(getCountryDescription('GB')) },
  row(
    direct(getCountryDescription('GB')),
    phoneNumbers.kestraneUnitedKingdomDirect,
    strings.contactUs_phone_uk_hours,
  ),
  { ...northAmerica(), description: free(strings.contactUs_phone_northAmerica) },
  row(
    direct(strings.contactUs_phone_northAmerica),
    phoneNumbers.kestraneNorthAmericaDirect,
    strings.contactUs_phone_northAmerica_hours,
  ),
  {
    ...australia(),
    description: free(strings.contactUs_phone_australia),
    hours: strings.contactUs_phone_australia_hours,
  },
  row(
    strings.contactUs_phone_uk_intl,
    phoneNumbers.unitedKingdomInternational,
    strings.contactUs_phone_uk_hours,
  ),
  international(),
];

/**
 * The first three numbers are pairs with an extension, so they are dialled without it; the other
 * four are plain strings. The international row uses the North American hours.
 */
const torvale = (): readonly PhoneRowInfo[] => [
  row(
    `TORVALE-${getCountryDescription('AU')}`,
    phoneNumbers.torvaleAustralia,
    strings.contactUs_phone_australia_torvale_hours,
  ),
  row(
    getCountryDescription('GB'),
    phoneNumbers.torvaleUnitedKingdom,
    strings.contactUs_phone_uk_torvale_hours,
  ),
  row(
    getCountryDescription('SG'),
    phoneNumbers.torvaleSingapore,
    strings.contactUs_phone_singapore_torvale_hours,
  ),
  row(
    getCountryDescription('CL'),
    phoneNumbers.torvaleChile,
    strings.contactUs_phone_chile_torvale_hours,
  ),
  row(
    getCountryDescription('MY'),
    phoneNumbers.torvaleMalaysia,
    strings.contactUs_phone_malaysia_torvale_hours,
  ),
  row(
    strings.contactUs_phone_northAmerica,
    phoneNumbers.torvaleNorthAmerica,
    strings.contactUs_phone_northAmerica_torvale_hours,
  ),
  row(
    strings.contactUs_phone_intl,
    phoneNumbers.torvaleInternational,
    strings.contactUs_phone_northAmerica_torvale_hours,
  ),
];

/**
 * The German row has to stay third, because phoneSections.test.ts finds it by its position.
 */
const pellamy = (): readonly PhoneRowInfo[] => [
  row(strings.contactUs_phone_hongkong, phoneNumbers.hongKong, strings.contactUs_phone_hk_hours),
  unitedKingdom(),
  row(getCountryDescription('DE'), phoneNumbers.germany, strings.contactUs_phone_germany_hours),
  row(
    getCountryDescription('NL'),
    phoneNumbers.netherlands,
    strings.contactUs_phone_netherlands_hours,
  ),
  northAmerica(),
  international(),
];

/** Whom a participant calls, by the code that the service gives their company. */
export const getPhoneRowInfos = (ptpHelpPhoneCode = ''): readonly PhoneRowInfo[] => {
  // A missing code and one that is not listed both end in the default, so a new code from the
  // service still gets the three general numbers.
  switch (ptpHelpPhoneCode) {
    case 'KESTRANE_UK':
      return kestraneUnitedKingdom();
    case 'KESTRANE_EUROPE':
      // The same three rows as the default, in another order: here the international number leads.
      return [international(), northAmerica(), australia()];
    case 'KESTRANE_NORTH_AMERICA_QELM':
      // Keeps the label and the hours of the North American row and replaces just its number. This
      // relies on phoneNumbers.northAmerica being a plain string: were it a pair, its
      // phoneUrlOverride would survive the spread and the general number would be dialled.
      return [{ ...northAmerica(), phoneNumber: phoneNumbers.qelmNorthAmerica }, international()];
    case 'KESTRANE_NORTH_AMERICA_PYL':
      return [australia(), northAmerica(), international()];
    case 'BRISKWELL_NORTH_AMERICA':
      // No rows at all, which getPhoneSections turns into no section, so that no header stands
      // alone.
      return [];
    case 'HUV':
      // Neither label nor hours: the row shows the bare number.
      return [row(undefined, phoneNumbers.huv)];
    case 'FENNICK_UK':
      return [
        row(
          free(getCountryDescription('GB')),
          phoneNumbers.fennickUnitedKingdom,
          strings.contactUs_phone_uk_hours,
        ),
        row(
          strings.contactUs_phone_intl,
          phoneNumbers.fennickInternational,
          strings.contactUs_phone_uk_hours,
        ),
      ];
    case 'SELVARIN_BANK':
      return [
        row(
          getCountryDescription('ZA'),
          phoneNumbers.selvarinSouthAfrica,
          strings.contactUs_phone_southAfrica_hours,
        ),
        row(
          strings.contactUs_phone_intl,
          phoneNumbers.selvarinInternational,
          strings.contactUs_phone_southAfrica_hours,
        ),
      ];
    case 'TORVALE':
      return torvale();
    case 'PELLAMY':
      return pellamy();
    default:
      return [northAmerica(), australia(), international()];
  }
};

/** Zalbrook's own participants, whose company has no numbers of its own. */
export const defaultZalbrookPhoneNumbers = (): readonly PhoneRowInfo[] => [
  row(
    strings.zb_contact_us_default_americas_toll_free_title,
    phoneNumbers.zalbrookTollFree,
    strings.zb_contact_us_default_americas_toll_free_hours,
  ),
  row(
    strings.zb_contact_us_default_americas_toll_title,
    phoneNumbers.zalbrookToll,
    strings.zb_contact_us_default_americas_toll_hours,
  ),
];
