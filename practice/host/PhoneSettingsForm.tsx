/*
 * Draws the part of the phone's own settings that the app depends on, as a form outside the app.
 * Its values come from the phoneSettings cell and none are kept in component state: an input calls
 * change, the cell is updated, and the form renders again with the new value. Forgetting a
 * credential takes another way, through deleteCredential.
 */
import { phone } from '../web/phone';
import { useCell } from './cell';
import { deleteCredential } from './credentials';
import { tellAppState } from './outside';
import { changePhoneSettings, phoneSettings, type PhoneSettings } from './phoneSettings';

/**
 * Pairs each permission with its text, in the order of the options. The satisfies clause checks
 * the values against PhoneSettings but keeps their literal types, which change needs below.
 */
const PERMISSIONS = [
  ['denied', 'Not asked yet'],
  ['granted', 'Allowed'],
  ['blocked', 'Not allowed'],
] as const satisfies readonly (readonly [PhoneSettings['notificationPermission'], string])[];

/** Who changes a phone's settings has left the app and comes back to it. */
const change = (changes: Partial<PhoneSettings>) => {
  // The settings change first, so that whatever tellAppState sets off can already read the new
  // values.
  changePhoneSettings(changes);
  tellAppState();
};

type SwitchProps = {
  readonly label: string;
  readonly isOn: boolean;
  readonly onChange: (isOn: boolean) => void;
};

/**
 * Controlled by isOn: a click shows only once the cell has changed and the form has rendered
 * again.
 */
const Switch = ({ label, isOn, onChange }: SwitchProps) => (
  <label>
    {label}
    <input type="checkbox" checked={isOn} onChange={({ target }) => onChange(target.checked)} />
  </label>
);

export const PhoneSettingsForm = () => {
  const { notificationPermission, notificationsOn, fingerprintEnrolled, credentials } =
    useCell(phoneSettings);

  return (
    <div className="settings">
      <label>
        <span aria-hidden>Notifications</span>
        <select
          aria-label="Notifications"
          value={notificationPermission}
          onChange={({ target }) => {
            // The select hands over a plain string. Looking it up gives back the typed permission
            // without a cast, and a value that is not in the list changes nothing.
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
          <Switch
            label="Notifications of this app"
            isOn={notificationsOn}
            onChange={isOn => change({ notificationsOn: isOn })}
          />
          <Switch
            label="Fingerprint set up"
            isOn={fingerprintEnrolled}
            onChange={isOn => change({ fingerprintEnrolled: isOn })}
          />
        </>
      )}
      {credentials.map(({ id, isLinked }) => (
        <label key={id}>
          {isLinked ? 'Trusted phone' : 'Credential, not in use'}
          <button type="button" onClick={() => void deleteCredential(id)}>
            Forget
          </button>
        </label>
      ))}
    </div>
  );
};
