import { getRecord, requireLists } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { SavingsPlansAnswer } from './savingsPlanRecords';

export const getSavingsPlansRequest = async (
  launchData: OvPtpLaunchData,
): Promise<SavingsPlansAnswer> =>
  requireLists(
    await getRecord<SavingsPlansAnswer>(launchData, 'rest/participant/v2/savings-plans'),
    'data',
  );
