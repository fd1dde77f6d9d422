/*
 * The phone sections for participants of the Drellin companies are put together here, region by
 * region. Each region has a function that builds its account rows, and region() wraps these into
 * three sections that go one after the other into a single flat list. The order of the arrays is
 * the order on the screen. Texts are read from strings when the functions are called, not when the
 * module loads.
 */
import { strings } from '../../core/i18n/strings';
import type { PhoneRowInfo, PhoneSection } from './phoneRows';

/**
 * The label comes first, then the number as it is shown.
 */
type NumberIn = readonly [place: string, phoneNumber: string];

/**
 * Gives every number in the list the same hours. These rows have no phoneUrlOverride, so the
 * number shown is also the one handed on for the call.
 */
const withHours = (hours: string, numbers: readonly NumberIn[]): readonly PhoneRowInfo[] =>
  numbers.map(([description, phoneNumber]) => ({ description, phoneNumber, hours }));

/**
 * A region becomes three sections: its name without rows, the account questions, and tech support.
 * Tech support has the same two numbers and the Americas hours in every region. With the seven
 * account rows of the Americas the row counts are 0, 7 and 2, which phoneSections.test.ts checks,
 * so adding a number here means changing the counts there.
 */
const region = (header: string, accountQuestions: readonly PhoneRowInfo[]): PhoneSection[] => [
  { header, rows: [] },
  { header: strings.zb_contact_us_drellin_account_questions_subtitle, rows: accountQuestions },
  {
    header: strings.zb_contact_us_drellin_tech_support_subtitle,
    rows: withHours(strings.zb_contact_us_drellin_americas_hours, [
      [strings.zb_contact_us_drellin_united_states_tech_support_toll_free_title, '1-800-555-0170'],
      [strings.zb_contact_us_drellin_non_united_states_tech_support_toll_title, '+1 201 555 0170'],
    ]),
  },
];

/**
 * Labels name single countries except for the first and the last row, which cover the wider area:
 * toll-free at the top, toll at the end.
 */
const americas = (): readonly PhoneRowInfo[] =>
  withHours(strings.zb_contact_us_drellin_americas_hours, [
    [strings.zb_contact_us_drellin_americas_account_questions_toll_free_title, '1-800-555-0171'],
    [strings.zb_contact_us_drellin_argentina_account_questions_toll_free_title, '0800 055 5171'],
    [strings.zb_contact_us_drellin_brazil_account_questions_toll_free_title, '0800 055 5172'],
    [strings.zb_contact_us_drellin_costa_rica_account_questions_toll_free_title, '0800 055 5173'],
    [strings.zb_contact_us_drellin_chile_account_questions_toll_free_title, '800 055 174'],
    [strings.zb_contact_us_drellin_columbia_account_questions_toll_free_title, '01 800 055 5175'],
    [strings.zb_contact_us_drellin_north_america_account_questions_toll_title, '+1 201 555 0171'],
  ]);

/**
 * Ten rows, all with the European hours. Saudi Arabia takes two of them, because its number
 * depends on the phone network.
 */
const europe = (): readonly PhoneRowInfo[] =>
  withHours(strings.zb_contact_us_drellin_europe_hours, [
    [
      strings.zb_contact_us_drellin_europe_majority_account_questions_toll_free_title,
      '00 800 0555 0180',
    ],
    [
      strings.zb_contact_us_drellin_europe_morocco_account_questions_toll_free_title,
      '080 005 5181',
    ],
    [
      strings.zb_contact_us_drellin_europe_romania_account_questions_toll_free_title,
      '0800 055 182',
    ],
    [
      strings.zb_contact_us_drellin_europe_turkey_account_questions_toll_free_title,
      '00 800 0555 0183',
    ],
    [
      strings.zb_contact_us_drellin_europe_saudi_arabia_stc_account_questions_toll_free_title,
      '800 055 5184',
    ],
    [
      strings.zb_contact_us_drellin_europe_saudi_arabia_other_account_questions_toll_free_title,
      '800 055 5185',
    ],
    [strings.zb_contact_us_drellin_europe_jordan_account_questions_toll_free_title, '0800 05586'],
    [strings.zb_contact_us_drellin_europe_bahrain_account_questions_toll_free_title, '8000 5587'],
    [strings.zb_contact_us_drellin_europe_uae_account_questions_toll_free_title, '800 055 5188'],
    [strings.zb_contact_us_drellin_europe_account_questions_toll_title, '+44 20 7946 0189'],
  ]);

/**
 * Built in three pieces, since the row for mobile phones in China needs hours of its own and must
 * stay next to the other Chinese numbers. The pieces give 3 + 1 + 5 = 9 rows.
 */
const asiaPacific = (): readonly PhoneRowInfo[] => {
  // Shared by the two withHours lists and by the mobile row, which adds a second line to it after
  // a line break.
  const hours = strings.zb_contact_us_drellin_asia_hours;
  return [
    ...withHours(hours, [
      [
        strings.zb_contact_us_drellin_asia_majority_account_questions_toll_free_title,
        '00 800 0555 0190',
      ],
      [strings.zb_contact_us_drellin_asia_china_account_questions_toll_free_title, '400 055 5191'],
      [
        strings.zb_contact_us_drellin_asia_china_drellin_network_account_questions_toll_free_title,
        '8 055 5192',
      ],
    ]),
    {
      description:
        strings.zb_contact_us_drellin_asia_china_account_questions_mobile_phone_toll_free_title,
      phoneNumber: '400 055 5193',
      hours: `${hours}\n${strings.zb_contact_us_drellin_asia_china_account_questions_mobile_number_description}`,
    },
    ...withHours(hours, [
      [
        strings.zb_contact_us_drellin_asia_india_account_questions_toll_free_title,
        '000 800 055 5194',
      ],
      [
        strings.zb_contact_us_drellin_asia_vietnam_viettel_account_questions_toll_free_title,
        '1800 0555 95',
      ],
      [
        strings.zb_contact_us_drellin_asia_vietnam_vnpt_account_questions_toll_free_title,
        '1800 0555 96',
      ],
      [
        strings.zb_contact_us_drellin_asia_indonesia_account_questions_toll_free_title,
        '001 803 0555 197',
      ],
      [strings.zb_contact_us_drellin_asia_account_questions_toll_title, '+61 2 5550 0198'],
    ]),
  ];
};

/** Three regions, each with numbers for questions about the account and about the app. */
export const drellinSpecificPhoneNumberSections = (): readonly PhoneSection[] => [
  ...region(strings.zb_contact_us_drellin_americas_section_title, americas()),
  ...region(strings.zb_contact_us_drellin_europe_section_title, europe()),
  ...region(strings.zb_contact_us_drellin_asia_pacific_section_title, asiaPacific()),
];
