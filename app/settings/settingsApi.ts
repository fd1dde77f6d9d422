/*
 * Fetches the settings overview and single exchange agreements of a participant, both below the
 * same path. The overview is returned as it comes, the agreement only once it has content.
 */
import { pathSegment } from '../core/net/participantApi';
import { getRecord } from '../core/net/requests';
import type { OvPtpLaunchData } from '../core/session/launchData';
import type { ExchangeAgreement, ExchangeAgreementCode, SettingsOverview } from './settingsSlice';

const participantPath = (employeePK: string) =>
  `ov-ptpapi/v1/participants/${pathSegment(employeePK)}`;

export const settingsOverview = (
  launchData: OvPtpLaunchData,
  employeePK: string,
): Promise<SettingsOverview> =>
  getRecord(launchData, `${participantPath(employeePK)}/settings-overview`);

export const exchangeAgreement = async (
  launchData: OvPtpLaunchData,
  employeePK: string,
  agreementCode: ExchangeAgreementCode,
): Promise<ExchangeAgreement> => {
  const path = `${participantPath(employeePK)}/agreements/exchange/${pathSegment(agreementCode)}`;
  const agreement = await getRecord<Partial<ExchangeAgreement>>(launchData, path);
  // An empty string fails here as well as a missing field, so whoever gets an `ExchangeAgreement`
  // from here has text to show.
  if (!agreement.contentHtml) {
    throw new Error('The answer holds no agreement');
  }
  return { contentHtml: agreement.contentHtml };
};
