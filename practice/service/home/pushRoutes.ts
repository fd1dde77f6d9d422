/*
 * Registers, updates and removes the phones of an account. Each account has a Map from device id
 * to token, while the ids come from one shared count. POST hands out the id that PUT and DELETE
 * then need in their path.
 */
import { textOf } from '../record';
import { json, notFound, refusal } from '../routes';
import type { Route } from '../routes';
import { keptForAccount } from '../world';

/** The phones that get push notifications, by the id that the service gave them. */
const devicesOf = keptForAccount(() => new Map<string, string>());

// One count for all accounts: a device id of another account is never valid here.
let lastDeviceId = 5000;

const DEVICES = 'rest/participant/v2/push-notifications/user-device';

export const pushRoutes: readonly Route[] = [
  {
    method: 'POST',
    path: DEVICES,
    answer: ({ account, body }) => {
      const deviceToken = textOf(body, 'deviceToken');
      if (!deviceToken) {
        return refusal(422, 'DEVICE_TOKEN_MISSING');
      }
      const devices = devicesOf(account);
      // A token that is already registered gets its old id back, so repeated registration adds no
      // second entry. The Map is keyed by id, hence the search through its values.
      const [knownId] = [...devices].find(([, token]) => token === deviceToken) ?? [];
      if (knownId) {
        return json({ data: { userDeviceId: Number(knownId) } });
      }
      // Raised before use, so the first device gets 5001. The id is text as a key, to match the
      // path parameter, and a number in the answer.
      lastDeviceId += 1;
      devices.set(String(lastDeviceId), deviceToken);
      return json({ data: { userDeviceId: lastDeviceId } });
    },
  },
  {
    method: 'PUT',
    path: `${DEVICES}/:userDeviceId`,
    answer: ({ account, params, body }) => {
      const devices = devicesOf(account);
      const { userDeviceId = '' } = params;
      if (!devices.has(userDeviceId)) {
        return notFound();
      }
      devices.set(userDeviceId, textOf(body, 'deviceToken') ?? '');
      return json({});
    },
  },
  {
    method: 'DELETE',
    path: `${DEVICES}/:userDeviceId`,
    answer: ({ account, params }) =>
      devicesOf(account).delete(params.userDeviceId ?? '') ? json({}) : notFound(),
  },
];
