import { getCurrencyDescription } from '../../core/i18n/codeTexts';
import { strings } from '../../core/i18n/strings';
import { compareTexts } from '../../core/values/compareTexts';
import { currencyDataMap } from '../../core/values/currencies';
import { getCurrencySymbol, getPriorityCurrencies } from '../../core/values/formatDialect';

type CurrencySectionName = 'unconverted' | 'priority' | 'all';

export interface CurrencyRow {
  readonly section: CurrencySectionName;
  /** Absent for amounts that stay in their own currencies. */
  readonly code: string | undefined;
  readonly description: string;
  readonly symbol: string;
  readonly isMarked: boolean;
}

interface CurrencySection {
  readonly title: string | undefined;
  readonly data: readonly CurrencyRow[];
}

export interface CurrencyChoice {
  readonly code: string | undefined;
  /** Where it was chosen; some currencies stand in two sections. */
  readonly section?: CurrencySectionName;
}

const byLowerCaseDescription = (a: { description: string }, b: { description: string }) =>
  compareTexts(a.description.toLowerCase(), b.description.toLowerCase());

/** The currencies to choose from; the mark stands at the first row that fits the choice. */
export const currencySections = (
  choice: CurrencyChoice,
  showUnconvertedOption: boolean,
): readonly CurrencySection[] => {
  const rowsOf = (section: CurrencySectionName, codes: readonly (string | undefined)[]) =>
    codes.map(code => ({
      section,
      code,
      description: code ? getCurrencyDescription(code) : strings.currency_noConversion,
      symbol: getCurrencySymbol(code),
    }));
  const sections = [
    ...(showUnconvertedOption
      ? [{ title: undefined, rows: rowsOf('unconverted', [undefined]) }]
      : []),
    {
      title: showUnconvertedOption ? strings.currency_frequentlyUsedCurrencies : undefined,
      rows: rowsOf('priority', getPriorityCurrencies()),
    },
    {
      title: strings.currency_allCurrencies,
      rows: rowsOf('all', Object.keys(currencyDataMap)).sort(byLowerCaseDescription),
    },
  ];
  const marked = sections
    .flatMap(({ rows }) => rows)
    .find(
      ({ code, section }) =>
        code === choice.code && (!choice.section || choice.section === section),
    );
  return sections.map(({ title, rows }) => ({
    title,
    data: rows.map(row => ({ ...row, isMarked: row === marked })),
  }));
};
