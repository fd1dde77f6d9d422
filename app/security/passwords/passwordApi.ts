import { ovPostFormRequest } from '../../core/net/participantApi';
import { readRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';

/** The one to sign in with, or the one that confirms transactions. */
export type OwnPassword = 'ACCOUNT_PASSWORD' | 'TRANSACTION_PASSWORD';

export interface PasswordChangeAnswer {
  readonly type?:
    | 'SUCCESS'
    | 'LOCKED'
    | 'INCORRECT_OLD_PASSWORD'
    | 'NEW_PASSWORD_ILLEGAL'
    | 'ZB_IDP_UPDATE_PASSWORD';
  readonly passwordRuleViolationMessages?: readonly string[];
}

/** The service tells a refusal as it tells a success, and also with status 422. */
export const changeOwnPassword = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  passwordType: OwnPassword,
  oldPassword: string,
  newPassword: string,
): Promise<PasswordChangeAnswer> =>
  readRecord(
    await ovPostFormRequest(launchData, 'ov-ptpapi/v1/password/changeOwnPassword', {
      employeePK,
      passwordType,
      oldPassword,
      newPassword,
    }),
  );
