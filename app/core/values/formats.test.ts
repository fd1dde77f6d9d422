import {
  getCurrencySymbolPosition,
  getDecimalSeparator,
  getGroupSeparator,
  getPriorityCurrencies,
  setFormatDialect,
} from './formatDialect';
import {
  DISPLAY_CURRENCY_FULL,
  formatJsonMoney,
  formatJsonMoneyAsPerShareAmount,
  formatJsonMoneyCustomPrecision,
  formatJsonMoneySeparateCurrency,
  formatJsonNumber,
  formatJsonNumberFP,
  formatJsonPercentage,
  formatQuarrowMoney,
  formatQuarrowPrice,
  parseIntoJsonNumberFP,
} from './formatNumbers';
import {
  extractLongJsonLocalDateAndLocalDateTime,
  formatJsonInstant,
  formatJsonLocalDate,
  formatLongJsonLocalDate,
  isWeekend,
} from './formatDates';
import { formatString } from './formatString';
import { quarrowMoneyToJsonMoney } from './money';
import { whereMidnightIsSkipped } from './testClock';
import { UnparsedNumber } from './unparsed';

const nbsp = '\u00a0';
const thin = '\u202f';

afterEach(() => setFormatDialect('en_US'));

test.each([
  ['en', '.', ',', 'START', 'USD'],
  ['en-US', '.', ',', 'START', 'USD'],
  [undefined, '.', ',', 'START', 'USD'],
  ['en_CA', '.', ',', 'START', 'CAD'],
  ['en_GB', '.', ',', 'START', 'GBP'],
  ['en_AU', '.', ',', 'START', 'AUD'],
  ['fr_CA', ',', nbsp, 'END', 'CAD'],
  ['fr', ',', thin, 'END', 'USD'],
  ['es', ',', '.', 'END', 'USD'],
  ['de', ',', '.', 'END', 'USD'],
  ['it', ',', '.', 'END', 'USD'],
  ['nl', ',', '.', 'START', 'USD'],
  ['pt', ',', '.', 'START', 'USD'],
  ['zh_CN', '.', ',', 'START', 'CNY'],
  ['zh_TW', '.', ',', 'START', 'HKD'],
  ['zh_HK', '.', ',', 'START', 'HKD'],
  ['cs', ',', nbsp, 'END', 'USD'],
  ['pl', ',', nbsp, 'END', 'USD'],
  ['ja', '.', ',', 'START', 'USD'],
  ['ko', '.', ',', 'START', 'USD'],
  ['ms', '.', ',', 'START', 'USD'],
  ['fi', ',', nbsp, 'END', 'USD'],
  ['ru', ',', nbsp, 'END', 'RUB'],
  ['sv', ',', nbsp, 'END', 'SEK'],
])('%s writes "%s" and "%s", its symbol at the %s, and offers %s first', (dialect, ...expected) => {
  setFormatDialect(dialect);
  expect([
    getDecimalSeparator(),
    getGroupSeparator(),
    getCurrencySymbolPosition(),
    getPriorityCurrencies()[0],
  ]).toEqual(expected);
});

test.each([
  ['en', '1234', '1,234'],
  ['en', '1234567.5', '1,234,567.5'],
  ['es', '1234', '1.234'],
  ['fr', '1234', `1${thin}234`],
  ['en', '123', '123'],
  ['en', '-123', '-123'],
  ['en', '0012', '12'],
  ['en', '-0.5', '-0.5'],
  ['en', '.5', '0.5'],
  ['en', '1.10', '1.1'],
  ['en', '1.23456789', '1.234567'],
  ['en', '0.0000001', '0.000000'],
  ['en', undefined, ''],
])('in %s the number %s reads %s', (dialect, value, text) => {
  setFormatDialect(dialect);
  expect(formatJsonNumber(value)).toBe(text);
});

test('digits are filled up, rounded or multiplied where asked', () => {
  expect(formatJsonNumber('1.10', 3)).toBe('1.100');
  expect(['1234.5', 2, 0.005, 1e21, undefined].map(formatJsonNumberFP)).toEqual([
    '1,234.5',
    '2',
    '0.01',
    '1,000,000,000,000,000,000,000',
    '',
  ]);
  expect(formatJsonPercentage('0.12345')).toBe('12.345%');
  setFormatDialect('fr');
  expect(formatJsonPercentage('0.12345')).toBe('12,345%');
});

const inFull = (money: Parameters<typeof formatJsonMoney>[0]) =>
  formatJsonMoney(money, 0, DISPLAY_CURRENCY_FULL);

test.each([
  ['en', formatJsonMoney, '-5 USD', '$-5.00'],
  ['en', formatJsonMoneyCustomPrecision, '-5 USD', '-$5.00'],
  ['en', formatJsonMoney, '1234.565 USD', '$1,234.57'],
  ['en', formatJsonMoney, '-2.345 USD', '$-2.35'],
  ['en', formatJsonMoney, '-0.001 USD', '$0.00'],
  ['en', formatJsonMoneyCustomPrecision, '-2.349 USD', '-$2.34'],
  ['en', formatJsonMoney, '1234.5 JPY', '¥1,235'],
  ['en', inFull, '1234.5 JPY', 'JPY¥1,235'],
  ['en', inFull, '5 CAD', 'CA$5.00'],
  ['en', formatJsonMoney, '5 CHF', `CHF${nbsp}5.00`],
  ['en', formatJsonMoney, '5 XYZ', `XYZ${nbsp}5.00`],
  ['en', formatJsonMoney, '0.5 BHD', `BHD${nbsp}0.500`],
  ['en', formatJsonMoneyAsPerShareAmount, '12.3456789 USD', '$12.345679'],
  ['en', formatJsonMoneyAsPerShareAmount, '10 USD', '$10.00'],
  ['en', formatJsonMoneyAsPerShareAmount, '0.12345 USD', '$0.12345'],
  ['de', formatJsonMoney, '-1234.5 EUR', '-1.234,50€'],
  ['de', formatJsonMoneyCustomPrecision, '-1234.5 EUR', '-1.234,50€'],
  ['de', formatJsonMoney, '5 CHF', `5,00${nbsp}CHF`],
  ['sv', formatJsonMoney, '5 SEK', '5,00kr'],
  ['sv', formatJsonMoney, '5 USD', `5,00${nbsp}US$`],
  ['ms', formatJsonMoney, '5 MYR', `RM${nbsp}5.00`],
] as const)('in %s, %p of %s is %s', (dialect, format, money, text) => {
  setFormatDialect(dialect);
  expect(format(quarrowMoneyToJsonMoney(money))).toBe(text);
});

test('money formats give nothing for nothing, and its parts apart', () => {
  expect(formatJsonMoney(undefined)).toBe('');
  expect(formatQuarrowMoney('1234.567 USD')).toBe('$1,234.56');
  expect(formatQuarrowMoney('1234.567')).toBe('');
  expect(['0.0045 USD', '12.3489 USD', ''].map(formatQuarrowPrice)).toEqual([
    '$0.0045',
    '$12.3489',
    '',
  ]);
  expect(formatJsonMoneySeparateCurrency({ amount: '1234.56', currency: 'USD' })).toEqual({
    value: '1,234',
    currencySymbol: '$',
    currencySymbolPosition: 'START',
  });
});

const INVALID = 'invalid';

/** With what a field reads, where that differs. */
test.each<
  [dialect: string, typed: string | undefined, value: string | null, inField?: string | null]
>([
  ['en', '1,234.50', '1234.50'],
  ['en', '-.5', '-0.5'],
  ['en', '1.', '1'],
  ['en', '.', '0'],
  ['en', '+5', '5'],
  ['en', '01500', '1500'],
  ['en', '-00.50', '-0.50'],
  ['en', ' ', null],
  ['en', undefined, null],
  ['en', '1.2.3', INVALID],
  ['en', '1e5', INVALID],
  ['en', 'abc', INVALID],
  ['en', '--5', INVALID],
  ['en', '-', INVALID],
  ['en', '1.-5', INVALID],
  ['en', '-1,500', '-1500'],
  ['en', '12,5', '125', INVALID],
  ['en', '0,125', '125', INVALID],
  ['en', '1500,000', '1500000', INVALID],
  ['en', ',500', '500', INVALID],
  ['en', '1 500', '1500'],
  ['de', '1.234.567,8', '1234567.8'],
  ['de', '1.5', '15', INVALID],
  ['fr', '1 234,5', '1234.5'],
  ['fr', `1${nbsp}234,5`, '1234.5'],
  ['fr', `1${thin}234,5`, '1234.5'],
  ['fr', '12 5', '125', INVALID],
  ['fr', '12.5', INVALID],
  ['en', '١٢٣', INVALID, '123'],
  ['fr', '١٢٫٥', INVALID, '12.5'],
  ['ja', '１，０５０．５', INVALID],
  ['ja', '１０５０．５', INVALID, '1050.5'],
])('in %s, "%s" typed reads as %s', (dialect, typed, value, inField = value) => {
  const result = (read: string | null) =>
    read === INVALID ? { value: null, isValid: false } : { value: read, isValid: true };
  setFormatDialect(dialect);
  expect(parseIntoJsonNumberFP(typed)).toEqual(result(value));
  expect(new UnparsedNumber(typed)).toMatchObject(result(inField));
});

test('dates follow the dialect at every change, not only the first', () => {
  const dates = ['de', 'fr', 'de', 'zh_HK', 'en_US'].map(dialect => {
    setFormatDialect(dialect);
    return formatJsonLocalDate('2024-01-05');
  });
  expect(dates).toEqual([
    '5. Jan. 2024',
    '5 janv. 2024',
    '5. Jan. 2024',
    '2024年1月5日',
    'Jan 5, 2024',
  ]);
});

test.each(['fr', 'fr_CA'])('%s numbers only the first day of a month', dialect => {
  setFormatDialect(dialect);
  expect(['2024-10-01', '2024-10-02', '2024-10-11'].map(formatLongJsonLocalDate)).toEqual([
    '1er octobre 2024',
    '2 octobre 2024',
    '11 octobre 2024',
  ]);
});

test('times without an offset are those of the phone, others are converted', () => {
  expect(formatJsonInstant('2024-01-05T15:04:00')).toBe('Jan 5, 2024 3:04 PM');
  expect(formatJsonInstant(new Date(2024, 0, 5, 15, 4).toISOString())).toBe('Jan 5, 2024 3:04 PM');
  expect(extractLongJsonLocalDateAndLocalDateTime('2024-01-05T15:04:00')).toEqual({
    date: 'January 5, 2024',
    time: '3:04 PM',
  });
  expect(formatJsonLocalDate(undefined)).toBe('');
  expect(formatJsonLocalDate('soon')).toBe('soon');
  expect(['2024-01-05', '2024-01-06', '2024-01-07', undefined].map(isWeekend)).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

test('a date alone is that day, also where its midnight is skipped', () => {
  const look = () => [formatJsonLocalDate('2027-04-30'), isWeekend('2027-05-01')];
  expect(whereMidnightIsSkipped(look)).toEqual(['Apr 30, 2027', true]);
});

describe('the warning that the keyboard may lack the separator', () => {
  const fresh = (): typeof import('./formatDialect') => {
    jest.resetModules();
    return require('./formatDialect');
  };
  afterEach(() => jest.restoreAllMocks());

  test('comes with a requested dialect that differs, and stays', () => {
    const dialect = fresh();
    dialect.configureFormatDialect('en_GB', 'en_US');
    expect(dialect.getMismatchedDecimalSeparator()).toBe(false);
    dialect.configureFormatDialect('fr', 'en_US');
    expect(dialect.getDecimalSeparator()).toBe(',');
    expect(dialect.getMismatchedDecimalSeparator()).toBe(true);
    dialect.configureFormatDialect('en_US', 'en_US');
    expect(dialect.getMismatchedDecimalSeparator()).toBe(true);
  });

  test("comes with the phone's own separator, on iOS", () => {
    const dialect = fresh();
    dialect.setNativeDecimalSeparator(',');
    dialect.configureFormatDialect('en_US', 'en_US');
    expect(dialect.getMismatchedDecimalSeparator()).toBe(true);
  });
});

test.each([
  ['供款将用于购买 {0}', '股票', '供款将用于购买股票'],
  ['供款将用于购买 {0}', 'ADR', '供款将用于购买 ADR'],
  ['请在 {0} 之前注册', '2024年1月5日', '请在 2024年1月5日之前注册'],
  ['您有 {0} 股股票', 5, '您有 5 股股票'],
])('"%s" with %j', (template, value, text) => {
  expect(formatString(template, value)).toBe(text);
});

test('templates are filled with texts as they are', () => {
  expect(formatString('{0} of {1}, {0}', '$1,234.57', 5)).toBe('$1,234.57 of 5, $1,234.57');
  expect(formatString('{0} and {1}', undefined)).toBe(' and {1}');
  expect(formatString(undefined, 'x')).toBe('');
});
