import { getRecord } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { SavingsPlansAnswer } from './savingsPlanRecords';

export const getSavingsPlansRequest = (launchData: OvPtpLaunchData): Promise<SavingsPlansAnswer> =>
  getRecord(launchData, 'rest/participant/v2/savings-plans');
