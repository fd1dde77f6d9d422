import { ovPostJsonRequest, pathSegment } from '../core/net/participantApi';
import type { OvPtpLaunchData } from '../core/session/launchData';

/** Without a currency the service goes back to the amounts' own ones. */
export const setDisplayCurrency = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  currencyCode: string | undefined,
) =>
  ovPostJsonRequest(
    launchData,
    `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/display-currency`,
    currencyCode,
  );
