import { setFormatDialect } from '../../core/values/formatDialect';
import { currencySections, type CurrencyChoice } from './currencyRows';

const marks = (choice: CurrencyChoice) =>
  currencySections(choice, true).flatMap(({ data }) =>
    data.filter(({ isMarked }) => isMarked).map(({ section, code }) => [section, code]),
  );

test.each<[CurrencyChoice, readonly unknown[]]>([
  [{ code: undefined }, [['unconverted', undefined]]],
  [{ code: 'USD' }, [['priority', 'USD']]],
  [{ code: 'USD', section: 'all' }, [['all', 'USD']]],
  [{ code: 'SEK' }, [['all', 'SEK']]],
  [{ code: 'XYZ' }, []],
])('the mark for %j', (choice, expected) => {
  setFormatDialect('en_US');
  expect(marks(choice)).toEqual(expected);
});

test('frequent currencies come in the order of the dialect, all in that of their names', () => {
  setFormatDialect('fr_CA');
  const [, priority, all] = currencySections({ code: undefined }, true);

  expect(priority?.data[0]).toMatchObject({ code: 'CAD', description: 'Canadian Dollars' });
  expect(all?.data).toHaveLength(104);
  expect(all?.data.slice(0, 2).map(({ code }) => code)).toEqual(['DZD', 'AOA']);
});
