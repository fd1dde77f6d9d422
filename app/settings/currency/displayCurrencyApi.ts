import { pathSegment } from '../../core/net/participantApi';
import { jwtPost } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';

/** Without a currency the service goes back to the amounts' own ones. Fails when it refuses. */
export const setDisplayCurrency = (
  launchData: OvPtpLaunchData,
  employeePK: string,
  currencyCode: string | undefined,
) =>
  jwtPost(
    launchData,
    `ov-ptpapi/v1/participants/${pathSegment(employeePK)}/display-currency`,
    currencyCode,
  );
