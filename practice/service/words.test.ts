/** @jest-environment node */
import { setFormatDialect } from '../../app/core/values/formatDialect';
import { formatJsonMoney } from '../../app/core/values/formatNumbers';
import { jsonMoney, money } from './money';
import { writeMoney } from './words';

// Ties writeMoney to the app's own formatter, so that neither can change alone for a whole amount,
// a fraction or a currency without decimals.
test.each(['en_US', 'en_AU', 'de', 'es', 'fi', 'fr_CA', 'ja', 'nl', 'pl'] as const)(
  'in %s, an amount from the service looks like those of the app',
  dialect => {
    // formatJsonMoney takes no dialect, so it is set beforehand.
    setFormatDialect(dialect);
    for (const amount of [money(150, 'EUR'), money(1500.5, 'USD'), money(95500, 'KRW')]) {
      expect(writeMoney(dialect, amount)).toBe(formatJsonMoney(jsonMoney(amount)));
    }
  },
);
