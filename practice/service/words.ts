/*
 * Puts the service's texts, numbers and amounts into a participant's dialect. Fixed wording comes
 * from one table per language under shared keys, while figures go through Intl.NumberFormat, for
 * which the dialect is first made into a language tag. The two paths meet only in the dialect they
 * are given: the wording knows two languages, the figures follow the region as well. Nothing here
 * keeps state, so the functions can be called in any order.
 */
import type Big from 'big.js';
import type { Money } from './money';

/** The service words its own texts; here in the two languages that the participants read. */

const ENGLISH = {
  VEST: 'Vesting',
  EXERCISE: 'Exercise',
  RELEASE: 'Release',
  EXPIRY: 'Expiry',
  PURCHASE: 'Purchase',
  CONTRIBUTION: 'Contribution',
  RELEASE_ELECTION: 'Release Election',
  SALE: 'Sale',
  TRANSFER: 'Transfer',
  CASH_WITHDRAWAL: 'Cash Transfer',
  OFFERING_RELEASE: 'Release',
  SAVINGS_REFUND: 'Savings Refund',
  PENDING: 'Pending',
  IN_PROGRESS: 'In progress',
  COMPLETE: 'Complete',
  CANCELLED: 'Cancelled',
  EXPIRED: 'Expired',
  elected: 'Elected',
  notElected: 'Not chosen yet',
  exerciseOptions: 'Exercise Options',
  chooseRelease: 'Choose Release Method',
  HOLD: 'Pay and keep all shares',
  SELL_TO_COVER: 'Sell enough shares to cover the costs',
  SELL_ALL: 'Sell all shares',
  SELL_FOR_TXS: 'Sell enough shares to pay the taxes',
  NO_TXS_WH: 'Keep all shares',
  WH_FOR_TXS_KEEP_BLNC_PAY_FEES_SPRT: 'Withhold shares for the taxes and keep the others',
  ACCRUED_CASH_DIVIDEND_RELEASE: 'Payment of dividend equivalents',
  electionDisclaimer: 'You can change your choice until the day before the vesting.',
  electionFootnote: 'Fractions of a share are paid in cash.',
  released: 'Released',
  tooLateToCancel: 'This transaction can no longer be cancelled.',
  deposit: 'Shares received',
  joinPlan: 'Join the plan',
  shares: 'shares',
  securities: 'Stock certificates',
  grantDate: 'Grant date',
  grantPrice: 'Grant price',
  granted: 'Granted',
  vested: 'Vested',
  used: 'Exercised or released',
  available: 'Available',
  outstanding: 'Outstanding',
  vestings: 'Number of vestings',
  estimatedValue: 'Estimated value',
  status: 'Status',
  active: 'Active',
  ended: 'Ended',
  expiryDate: 'Expiry date',
  valueFootnote: 'Values are estimates before tax and fees, at the latest price of the share.',
  awardsFootnote: 'An award is worth something only once it has vested.',
};

/**
 * The English table sets the keys, with its values widened to plain strings so that another
 * language can fill them.
 */
export type Words = Readonly<Record<keyof typeof ENGLISH, string>>;

/**
 * The annotation makes the compiler refuse this table when a key is missing or unknown, so a text
 * added in English has to be added here too.
 */
const GERMAN: Words = {
  VEST: 'Unverfallbarkeit',
  EXERCISE: 'Ausübung',
  RELEASE: 'Freigabe',
  EXPIRY: 'Verfall',
  PURCHASE: 'Kauf',
  CONTRIBUTION: 'Beitrag',
  RELEASE_ELECTION: 'Wahl der Freigabe',
  SALE: 'Verkauf',
  TRANSFER: 'Übertragung',
  CASH_WITHDRAWAL: 'Auszahlung',
  OFFERING_RELEASE: 'Freigabe',
  SAVINGS_REFUND: 'Rückzahlung',
  PENDING: 'Ausstehend',
  IN_PROGRESS: 'In Bearbeitung',
  COMPLETE: 'Abgeschlossen',
  CANCELLED: 'Storniert',
  EXPIRED: 'Abgelaufen',
  elected: 'Gewählt',
  notElected: 'Noch nicht gewählt',
  exerciseOptions: 'Optionen ausüben',
  chooseRelease: 'Art der Freigabe wählen',
  HOLD: 'Bezahlen und alle Aktien behalten',
  SELL_TO_COVER: 'Genug Aktien verkaufen, um die Kosten zu decken',
  SELL_ALL: 'Alle Aktien verkaufen',
  SELL_FOR_TXS: 'Genug Aktien verkaufen, um die Steuern zu zahlen',
  NO_TXS_WH: 'Alle Aktien behalten',
  WH_FOR_TXS_KEEP_BLNC_PAY_FEES_SPRT: 'Aktien für die Steuern einbehalten, die anderen behalten',
  ACCRUED_CASH_DIVIDEND_RELEASE: 'Zahlung von Dividendenäquivalenten',
  electionDisclaimer: 'Sie können Ihre Wahl bis zum Tag vor der Unverfallbarkeit ändern.',
  electionFootnote: 'Bruchteile einer Aktie werden bar ausgezahlt.',
  released: 'Freigegeben',
  tooLateToCancel: 'Diese Transaktion kann nicht mehr storniert werden.',
  deposit: 'Aktien eingegangen',
  joinPlan: 'Am Programm teilnehmen',
  shares: 'Aktien',
  securities: 'Aktienzertifikate',
  grantDate: 'Gewährt am',
  grantPrice: 'Ausübungspreis',
  granted: 'Gewährt',
  vested: 'Unverfallbar',
  used: 'Ausgeübt oder freigegeben',
  available: 'Verfügbar',
  outstanding: 'Ausstehend',
  vestings: 'Anzahl der Tranchen',
  estimatedValue: 'Geschätzter Wert',
  status: 'Status',
  active: 'Aktiv',
  ended: 'Beendet',
  expiryDate: 'Verfallsdatum',
  valueFootnote: 'Die Werte sind Schätzungen vor Steuern und Gebühren zum letzten Aktienkurs.',
  awardsFootnote: 'Eine Zuteilung ist erst dann etwas wert, wenn sie unverfallbar ist.',
};

/**
 * Only the exact dialect "de" gets German; any other, "de_AT" or an unknown one included, falls
 * back to English.
 */
export const wordsIn = (dialect: string): Words => (dialect === 'de' ? GERMAN : ENGLISH);

/**
 * Intl refuses a tag with an underscore with a RangeError, so "en_GB" becomes "en-GB"; a dialect
 * without a region, such as "de", stays as it is. Only the first underscore is replaced.
 */
const locale = (dialect: string): string => dialect.replace('_', '-');

/**
 * Formats 1.5 and takes its second character: "1,5" gives a comma in German, "1.5" a point in
 * English. This relies on the sample having one digit before the separator.
 */
export const decimalSeparator = (dialect: string): string =>
  new Intl.NumberFormat(locale(dialect)).format(1.5).charAt(1);

/**
 * Intl's defaults apply: digits are grouped and at most three decimals are kept, so 1234.5678
 * becomes "1,234.568" in "en_US" and "1.234,568" in "de".
 */
export const writeNumber = (dialect: string, value: Big): string =>
  new Intl.NumberFormat(locale(dialect)).format(value.toNumber());

/**
 * The currency decides the number of decimals, the dialect where the sign stands: 1234.5 in USD is
 * "$1,234.50" in "en_US", while yen get no decimals. The currency has to be a three-letter code,
 * or Intl throws.
 */
export const writeMoney = (dialect: string, { amount, currency }: Money): string =>
  new Intl.NumberFormat(locale(dialect), { style: 'currency', currency }).format(amount.toNumber());
