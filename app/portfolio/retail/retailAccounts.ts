import { appUsesFeature, ZALBROOK_PORTWAY } from '../../core/brand/featureFlags';
import { joinTexts } from '../../core/values/formatString';
import type { RetailAccount } from '../portfolioQueries';

/** A wealth-management account at the Zalbrook firm. */
export const ZBPW = 'ZBPW';
/** One of its Canadian business. */
export const ZBWC = 'ZBWC';
/** A brokerage account. */
export const VENTREL = 'VENTREL';

const SUPPORTED: readonly string[] = [ZBPW, ZBWC, VENTREL];

export const getSupportedRetailAccounts = (
  retailAccounts: readonly RetailAccount[],
): readonly RetailAccount[] =>
  appUsesFeature(ZALBROOK_PORTWAY)
    ? retailAccounts.filter(({ holdingsType }) => SUPPORTED.includes(holdingsType))
    : [];

export const getOpenSupportedRetailAccounts = (
  retailAccounts: readonly RetailAccount[],
): readonly RetailAccount[] =>
  getSupportedRetailAccounts(retailAccounts).filter(
    ({ accountState }) => accountState === 'OPENED',
  );

/** "Brokerage #771", or "#771" for an account whose type the firm does not tell. */
export const accountTypeAndNumber = ({
  accountType,
  accountNumber,
}: {
  readonly accountType?: string;
  readonly accountNumber?: string | null;
}): string => joinTexts(' ', accountType, `#${accountNumber ?? ''}`);
