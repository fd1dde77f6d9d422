/** The service desk's numbers, which a build sets. */
export const phoneNumbers = {
  northAmerica: '1-800-555-0142',
  australia: '1800 975 707',
  international: '+1 201 555 0142',
  hongKong: '800 055 514',
  unitedKingdom: '0808 157 0142',
  unitedKingdomInternational: '+44 20 7946 0142',
  /** A carrier takes the call, then asks for the rest. */
  germany: { shown: '0800 055 5514, ext. 800 555 0142', dialled: '08000555514' },
  netherlands: '0800 055 5142',
  kestraneUnitedKingdomDirect: '+44 20 7946 0150',
  kestraneNorthAmericaDirect: '+1 201 555 0150',
  qelmNorthAmerica: '1-800-555-0151',
  huv: '1-800-555-0152',
  fennickUnitedKingdom: '0808 157 0153',
  fennickInternational: '+44 20 7946 0153',
  selvarinSouthAfrica: '0800 055 514',
  selvarinInternational: '+27 80 005 5514',
  torvaleAustralia: { shown: '1800 975 708, ext. 800 555 0154', dialled: '1800975708' },
  torvaleUnitedKingdom: { shown: '0808 157 0154, ext. 800 555 0154', dialled: '08081570154' },
  torvaleSingapore: { shown: '800 055 5154, ext. 800 555 0154', dialled: '8000555154' },
  torvaleChile: '800 055 154',
  torvaleMalaysia: '1 800 05 5154',
  torvaleNorthAmerica: '1-800-555-0154',
  torvaleInternational: '+1 201 555 0154',
  zalbrookTollFree: '1-800-555-0143',
  zalbrookToll: '+1 201 555 0143',
} as const;

/** The companies, by their id at Zalbrook, whose participants have numbers of their own. */
export const DRELLIN_CORP_IDS: readonly string[] = ['corp-304', 'corp-305'];
