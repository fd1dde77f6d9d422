/** Who can sign in: the people, their accounts, and what the service asks of them first. */

import type { HomeCountry } from './homeCountry';

/**
 * The keys are what the participant list uses to name a company, and as const lets Company be
 * derived from them. The function at copies a whole record into an identity, so a field added here
 * reaches the identities too and has to be declared there. Each companyPK belongs to one company
 * and should stay distinct.
 */
const COMPANIES = {
  larkmoor: { companyPK: '301', companyName: 'Larkmoor Instruments Inc.' },
  tesselby: { companyPK: '302', companyName: 'Tesselby Foods plc' },
  cranmere: { companyPK: '303', companyName: 'Cranmere Rail Ltd.' },
  oberthal: { companyPK: '304', companyName: 'Oberthal Antriebe AG' },
  quillfern: { companyPK: '305', companyName: 'Quillfern Robotics' },
  dalmaji: { companyPK: '306', companyName: 'Dalmaji Optics Co.' },
} as const;

/**
 * Derived from the table, so a misspelt company in the participant list fails to compile, and a
 * new company needs no second entry here.
 */
type Company = keyof typeof COMPANIES;

/**
 * One account of one person with one company. Somebody with several accounts has an identity for
 * each, with its own key, currency and access, while dialect and login requirements sit on the
 * participant and are shared.
 */
export type Identity = {
  /**
   * Distinct across the participant list, not just within a company. Other code builds on it:
   * message keys append an index, so 1001 gives 10011, 10012 and 10013, and the home tasks look up
   * a blackout by it.
   */
  readonly employeePK: string;
  /**
   * Belongs to the account, not the person, and may be spelled differently between accounts: 1005
   * has only an initial where 1003 has the full first name. Do not match accounts by it.
   */
  readonly name: string;
  /**
   * The key into COMPANIES. The two fields after it come from the same record, so build identities
   * through the function at, which keeps the three in agreement.
   */
  readonly company: Company;
  readonly companyPK: string;
  readonly companyName: string;
  /**
   * Given for each account, so one person may see several currencies: accounts 1003 to 1006 use
   * USD, CAD, GBP and EUR.
   */
  readonly displayCurrency: string;
  /** Where they live, when their language does not tell. */
  readonly country?: HomeCountry;
  /** Only an open account can be worked with in the app. */
  readonly access: 'OPEN' | 'BROWSER_ONLY' | 'LOCKED' | 'NOT_MIGRATED';
};

/**
 * One sign-in with its accounts. The optional fields are left out for the ordinary case, so a
 * plain participant needs only an id, a description, a dialect, an account and an empty list of
 * requirements.
 */
export type Participant = {
  /**
   * findParticipant returns the first match, so a second entry with the same id could not be
   * reached through it.
   */
  readonly id: string;
  /**
   * Tells which situation the sample participant stands for; keep it in step when the data change.
   */
  readonly description: string;
  /**
   * Chooses the wording, and also the country when the identity has none: en_CA gives CA, en_GB
   * gives GB, de gives DE, and others such as en_US or fr give US. A change of dialect can
   * therefore change the country too.
   */
  readonly dialect: string;
  /** The first is the one with which they sign in. */
  readonly accounts: readonly [Identity, ...Identity[]];
  /**
   * Empty where nothing is asked before the accounts open. With two entries, as for account 1030,
   * verification stands before the agreement, in the order its description gives.
   */
  readonly loginRequirements: readonly string[];
  /** By authenticator app, by phone or through client service, unless these say less. */
  readonly verificationMethods?: readonly string[];
  /** The host passes on a login result that is cut off. */
  readonly loginResultIsBroken?: boolean;
};

/**
 * Copies the key and name from the company record, so they cannot disagree with it. Access is OPEN
 * unless stated, so only exceptions name it. Country is no parameter: account 1081 spreads the
 * result and adds IN, which homeCountry then prefers to the US that en_US would give.
 */
const at = (
  company: Company,
  employeePK: string,
  name: string,
  displayCurrency: string,
  access: Identity['access'] = 'OPEN',
): Identity => ({ employeePK, name, company, ...COMPANIES[company], displayCurrency, access });

/**
 * The employee keys do not run in order here: 1031 follows 1009, and 1015 stands last. Look
 * through the whole list before giving a new account a number, since a key used twice would mix up
 * whatever is looked up by it.
 */
export const PARTICIPANTS: readonly Participant[] = [
  {
    id: 'anna',
    description: 'Options, share units, a purchase plan and certificates, in US dollars',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1001', 'Anna Whitlock', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'ben',
    description: 'Nothing yet',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1002', 'Ben Okafor', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'carla',
    description: 'Five accounts: two open, one for the browser only, one locked, one not migrated',
    dialect: 'en_CA',
    accounts: [
      at('larkmoor', '1003', 'Carla Mendes', 'USD'),
      at('cranmere', '1004', 'Carla Mendes', 'CAD'),
      at('tesselby', '1005', 'C. Mendes', 'GBP', 'BROWSER_ONLY'),
      at('oberthal', '1006', 'Carla Mendes', 'EUR', 'LOCKED'),
      at('quillfern', '1007', 'Carla Mendes', 'USD', 'NOT_MIGRATED'),
    ],
    loginRequirements: [],
  },
  {
    id: 'dieter',
    description: 'German, in euros, in a trading blackout',
    dialect: 'de',
    accounts: [at('oberthal', '1008', 'Dieter Lohmann', 'EUR')],
    loginRequirements: [],
  },
  {
    id: 'emma',
    description: 'UK savings contracts in each status, in pounds',
    dialect: 'en_GB',
    accounts: [at('tesselby', '1009', 'Emma Thackeray', 'GBP')],
    loginRequirements: [],
  },
  {
    id: 'sally',
    description: 'UK savings contracts to apply for, pause, cancel and be refunded from',
    dialect: 'en_GB',
    accounts: [at('tesselby', '1031', 'Sally Brightwell', 'GBP')],
    loginRequirements: [],
  },
  {
    id: 'farid',
    description: 'A private company that shows quantities only',
    dialect: 'en_US',
    accounts: [at('quillfern', '1010', 'Farid Nasser', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'greta',
    description: 'Must verify with a code first, which the page shows beside the phone',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1011', 'Greta Lindqvist', 'USD')],
    loginRequirements: ['ZALBROOK_TWO_FACTOR_AUTHENTICATION'],
  },
  {
    id: 'tilda',
    description: 'Must verify, by phone only, then accept terms (feature xacNyseLoginReq)',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1030', 'Tilda Averbeck', 'USD')],
    loginRequirements: ['TOTP_TWO_FACTOR_LOGIN', 'EXCHANGE_AGREEMENT_NYSE'],
    verificationMethods: ['CSC', 'OTP'],
  },
  {
    id: 'hugo',
    description: 'Is asked to register the device (iOS); a private company that shows values',
    dialect: 'en_US',
    accounts: [at('quillfern', '1012', 'Hugo Marchetti', 'USD')],
    loginRequirements: ['DEVICE_REGISTRATION'],
  },
  {
    id: 'ines',
    description: 'Must certify for US tax first (iOS), with a code by e-mail',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1013', 'Ines Duarte', 'USD')],
    loginRequirements: ['DEFAULT_US_CERTIFICATION'],
  },
  {
    id: 'paul',
    description: '40 award types, 200 grants, 500 past events and 92 transactions',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1014', 'Paul Hartnell', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'quinn',
    description: '1,000 transactions, and vests whose release can be chosen one by one',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1016', 'Quinn Abara', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'luc',
    description:
      'Canadian options that wait for others, some underwater, and rights settled in cash',
    dialect: 'en_CA',
    accounts: [at('cranmere', '1017', 'Luc Gagnon', 'CAD')],
    loginRequirements: [],
  },
  {
    id: 'nora',
    description: 'Shares of several plans to sell in every way, and cash in three currencies',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1021', 'Nora Castellan', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'uma',
    description: 'Shares to sell and vests to come under currency control, without a bank account',
    dialect: 'en_US',
    accounts: [{ ...at('larkmoor', '1081', 'Uma Raghavan', 'USD'), country: 'IN' }],
    loginRequirements: [],
  },
  {
    id: 'jisoo',
    description:
      'Numbers at the edge: eight decimals, prices in steps of 100 won, options that end today',
    dialect: 'en_US',
    accounts: [at('dalmaji', '1095', 'Jisoo Baek', 'KRW')],
    loginRequirements: [],
  },
  {
    id: 'ravi',
    description: 'A UK share incentive plan, whose company wants sales cleared and signed for',
    dialect: 'en_GB',
    accounts: [at('tesselby', '1022', 'Ravi Chandar', 'GBP')],
    loginRequirements: [],
  },
  {
    id: 'theo',
    description: 'The same plan after leaving the company',
    dialect: 'en_GB',
    accounts: [at('tesselby', '1023', 'Theo Marsden', 'GBP')],
    loginRequirements: [],
  },
  {
    id: 'vera',
    description: 'New grants with every kind of agreement, and awards to choose between',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1041', 'Vera Solberg', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'mira',
    description: 'Purchase plans of every kind, at each point of their year',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1061', 'Mira Lundgren', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'olga',
    description: 'Bank accounts in five countries',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1051', 'Olga Lindahl', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'jonas',
    description: 'Must certify for US tax in both accounts (iOS), in the first by date of birth',
    dialect: 'en_GB',
    accounts: [
      at('larkmoor', '1071', 'Jonas Reinholt', 'USD'),
      at('quillfern', '1072', 'Jonas Reinholt', 'USD'),
    ],
    loginRequirements: ['DEFAULT_US_CERTIFICATION'],
  },
  {
    id: 'nils',
    description:
      'Is no longer certified for US tax (iOS), and may not be in the app on either form',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1073', 'Nils Aronsen', 'USD')],
    loginRequirements: ['DEFAULT_US_CERTIFICATION'],
  },
  {
    id: 'lena',
    description:
      'Certified for US tax (iOS), and may be again; reads the app in French, tax forms in English',
    dialect: 'fr',
    accounts: [at('larkmoor', '1074', 'Lena Charbonneau', 'USD')],
    loginRequirements: [],
  },
  {
    id: 'old',
    description: 'An old host app, whose login result does not parse',
    dialect: 'en_US',
    accounts: [at('larkmoor', '1015', 'Otto Lindgren', 'USD')],
    loginResultIsBroken: true,
    loginRequirements: [],
  },
];

/**
 * Compares the id exactly, including case, and gives undefined for an unknown one, which the
 * caller must handle.
 */
export const findParticipant = (id: string): Participant | undefined =>
  PARTICIPANTS.find(participant => participant.id === id);
