/*
 * Makes the two requests for linked accounts: one reads the summary, the other trades the
 * session's access token for one of another account. Both take the launch data as the context of
 * the call, and both reject on failure, which the calling actions turn into an error record or an
 * alert.
 */
import { NativeHybridUtil } from '../../core/host/hostModules';
import { ACCESS_TOKEN_AUTH_TYPE, exchangeToken, JWT_RENEWAL_URL } from '../../core/net/accessToken';
import { getRecord, jwtPost } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { LoginRequirement, MfaOptions } from '../../core/session/loginResult';
import type { JsonMoney } from '../../core/values/money';

export interface LinkedPortfolioSummaryAccount {
  readonly employeePK: string;
  readonly totalValue?: JsonMoney;
  readonly availableValue?: JsonMoney;
  readonly isMobileAppAccessAvailable: boolean;
}

export interface LinkedPortfolioSummary {
  readonly accounts: readonly LinkedPortfolioSummaryAccount[];
}

/** What the service tells of the session under the account that it was switched to. */
interface SwitchedAccount {
  readonly mfaOptions?: MfaOptions | null;
  readonly loginRequirements?: readonly LoginRequirement[] | null;
  readonly uuid?: string | null;
  readonly zbSessionId?: string | null;
}

export const portfolio = async (launchData: OvPtpLaunchData): Promise<LinkedPortfolioSummary> => {
  const summary = await getRecord<LinkedPortfolioSummary>(
    launchData,
    'ov-ptpapi/v1/linkedAccount/portfolio',
  );
  // An empty array passes this check; only an answer without the field is rejected.
  if (!summary.accounts) {
    // A page without any account to choose would lead nowhere, and not say why.
    throw new Error('The answer holds no accounts');
  }
  return summary;
};

export const switchLinkedAccount = async (
  launchData: OvPtpLaunchData,
  employeeId: number,
): Promise<SwitchedAccount> => {
  const { supportedDialect, mfaOptions, uuid } = launchData.loginResult;
  // Fetched before the exchange begins, so `ask` has nothing left to wait for but the request.
  const clientSoftwareVersion = await NativeHybridUtil.getClientSoftwareVersion();
  return exchangeToken<SwitchedAccount>(launchData, {
    // The token is supplied by `exchangeToken` and travels in the body as the proof for the
    // switch.
    ask: async accessToken => {
      const response = await jwtPost(launchData, JWT_RENEWAL_URL, {
        employeeId,
        authType: ACCESS_TOKEN_AUTH_TYPE,
        accessToken,
        locale: supportedDialect,
        mfaOptions,
        uuid,
        clientSoftwareVersion,
      });
      return response.json();
    },
    // The token fields sit at the top level of the answer, so the answer itself is the grant.
    findGrant: answer => answer,
    isForOtherAccount: true,
  });
};
