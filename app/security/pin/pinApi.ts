import { exchangeToken } from '../../core/net/accessToken';
import { pathSegment } from '../../core/net/participantApi';
import { getRecord, jwtDelete, jwtPost, readRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';

const PIN_PATH = 'rest/participant/v2/auth/pin';

/** Only a clear no leads to the creation of a PIN. */
export const checkIfPinExists = async (launchData: OvPtpLaunchData): Promise<boolean> => {
  const { data } = await getRecord<{ readonly data?: { readonly pinExists?: boolean } }>(
    launchData,
    PIN_PATH,
  );
  return data?.pinExists !== false;
};

/** The PIN itself never leaves the phone: the service compares digests. */
export const createPin = async (launchData: OvPtpLaunchData, digest: string): Promise<void> => {
  await jwtPost(launchData, PIN_PATH, { pin: digest });
};

export const deletePin = async (launchData: OvPtpLaunchData): Promise<void> => {
  await jwtDelete(launchData, PIN_PATH);
};

/** An accepted PIN gives the session a token with which it may transact; another one fails. */
export const verifyPin = async (
  launchData: OvPtpLaunchData,
  digest: string,
  deviceId: string,
): Promise<void> => {
  await exchangeToken<{ readonly accessToken?: unknown }>(launchData, {
    ask: async () =>
      readRecord(
        await jwtPost(launchData, `${PIN_PATH}/tokens/${pathSegment(deviceId)}`, { pin: digest }),
      ),
    findGrant: ({ accessToken }) => accessToken ?? null,
  });
};
