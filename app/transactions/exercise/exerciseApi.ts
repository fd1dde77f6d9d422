import { ovPostJsonRequest } from '../../core/net/participantApi';
import { readRecord, requireSuccess } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { IsotCreateLaunch } from './isotCreateRecords';
import { isNqGrantUnderCsoRestriction } from './linkedGrants';

export const EXERCISE_PATH = 'ov-ptpapi/v1/isots';

/** Tells what can be exercised of these grants. */
export const createLaunch = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  employeeGrantPKs: readonly string[],
): Promise<Response> =>
  ovPostJsonRequest(launchData, `${EXERCISE_PATH}/create-launch`, { employeePK, employeeGrantPKs });

/** Which of the grants have to wait until one that is linked to them is exercised. */
export const getHeldBackGrantPKs = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  employeeGrantPKs: readonly string[],
): Promise<readonly string[]> => {
  const response = requireSuccess(await createLaunch(launchData, employeePK, employeeGrantPKs));
  const { employeeGrants } = await readRecord<IsotCreateLaunch>(response);
  return (employeeGrants ?? [])
    .filter(isNqGrantUnderCsoRestriction)
    .map(({ employeeGrantPK }) => employeeGrantPK);
};
