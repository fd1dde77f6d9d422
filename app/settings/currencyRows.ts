import { getCurrencyDescription } from '../core/i18n/codeTexts';
import { strings } from '../core/i18n/strings';
import { currencyDataMap } from '../core/values/currencies';
import { getCurrencySymbol, getPriorityCurrencies } from '../core/values/formatDialect';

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

const lowerCaseOrder = (a: { description: string }, b: { description: string }) => {
  const [first, second] = [a.description.toLowerCase(), b.description.toLowerCase()];
  return first < second ? -1 : Number(first > second);
};

/** The currencies to choose from; the mark stands at the first row that fits the choice. */
export const currencySections = (
  choice: CurrencyChoice,
  showUnconvertedOption: boolean,
): readonly CurrencySection[] => {
  let isMarkTaken = false;
  const rowsOf = (section: CurrencySectionName, codes: readonly (string | undefined)[]) =>
    codes
      .map(code => ({
        section,
        code,
        description: code ? getCurrencyDescription(code) : strings.currency_noConversion,
        symbol: getCurrencySymbol(code),
      }))
      .sort(section === 'all' ? lowerCaseOrder : () => 0)
      .map((row): CurrencyRow => {
        const isMarked =
          !isMarkTaken &&
          row.code === choice.code &&
          (choice.section === undefined || choice.section === section);
        isMarkTaken ||= isMarked;
        return { ...row, isMarked };
      });

  const sections: CurrencySection[] = [];
  if (showUnconvertedOption) {
    sections.push({ title: undefined, data: rowsOf('unconverted', [undefined]) });
  }
  sections.push(
    {
      title: showUnconvertedOption ? strings.currency_frequentlyUsedCurrencies : undefined,
      data: rowsOf('priority', getPriorityCurrencies()),
    },
    { title: strings.currency_allCurrencies, data: rowsOf('all', Object.keys(currencyDataMap)) },
  );
  return sections;
};
