import { NativeHybridUtil } from '../../core/host/hostModules';
import {
  ACCESS_TOKEN_AUTH_TYPE,
  getHeldJwt,
  getValidJwt,
  JWT_RENEWAL_URL,
  setJwtFromAnswer,
} from '../../core/net/accessToken';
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
  readonly mfaOptions: MfaOptions;
  readonly loginRequirements?: readonly LoginRequirement[];
  readonly uuid: string;
  readonly zbSessionId: string;
}

export const portfolio = (launchData: OvPtpLaunchData): Promise<LinkedPortfolioSummary> =>
  getRecord(launchData, 'ov-ptpapi/v1/linkedAccount/portfolio');

/** Exchanges the token in force for one of another account; the host is not told of it. */
export const switchLinkedAccount = async (
  launchData: OvPtpLaunchData,
  employeeId: number,
): Promise<SwitchedAccount> => {
  const { supportedDialect, mfaOptions, uuid } = launchData.loginResult;
  const held = getHeldJwt();
  const clientSoftwareVersion = await NativeHybridUtil.getClientSoftwareVersion();
  const response = await jwtPost(launchData, JWT_RENEWAL_URL, {
    employeeId,
    authType: ACCESS_TOKEN_AUTH_TYPE,
    // An expired one is renewed first: the body must carry the token in force.
    accessToken: await getValidJwt(launchData),
    locale: supportedDialect,
    mfaOptions,
    uuid,
    clientSoftwareVersion,
  });
  const answer: SwitchedAccount = await response.json();
  setJwtFromAnswer(answer, held);
  return answer;
};
