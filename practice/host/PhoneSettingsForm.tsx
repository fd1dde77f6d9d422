import { phone } from '../web/phone';
import { useCell } from './cell';
import { tellAppItIsActive } from './outside';
import { changePhoneSettings, phoneSettings, type PhoneSettings } from './phoneSettings';

const PERMISSIONS = [
  ['denied', 'Not asked yet'],
  ['granted', 'Allowed'],
  ['blocked', 'Not allowed'],
] as const satisfies readonly (readonly [PhoneSettings['notificationPermission'], string])[];

/** Who changes a phone's settings has left the app and comes back to it. */
const change = (changes: Partial<PhoneSettings>) => {
  changePhoneSettings(changes);
  tellAppItIsActive();
};

export const PhoneSettingsForm = () => {
  const { notificationPermission, notificationsOn, fingerprintEnrolled } = useCell(phoneSettings);

  return (
    <div className="settings">
      <label>
        <span>Notifications</span>
        <select
          value={notificationPermission}
          onChange={({ target }) => {
            const chosen = PERMISSIONS.find(([permission]) => permission === target.value);
            if (chosen) {
              change({ notificationPermission: chosen[0] });
            }
          }}
        >
          {PERMISSIONS.map(([permission, text]) => (
            <option key={permission} value={permission}>
              {text}
            </option>
          ))}
        </select>
      </label>
      {phone === 'android' && (
        <>
          <label>
            <span>Notifications of this app</span>
            <input
              type="checkbox"
              checked={notificationsOn}
              onChange={({ target }) => change({ notificationsOn: target.checked })}
            />
          </label>
          <label>
            <span>Fingerprint set up</span>
            <input
              type="checkbox"
              checked={fingerprintEnrolled}
              onChange={({ target }) => change({ fingerprintEnrolled: target.checked })}
            />
          </label>
        </>
      )}
    </div>
  );
};
