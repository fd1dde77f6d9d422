import { changePhoneSettings, newId, phoneSettings } from './phoneSettings';

/** What makes the phone a trusted one; the host keeps it from one sign-in to the next. */

export const createCredential = async (
  tokenPrefix: string,
  activationCode: string,
): Promise<string> => {
  const id = newId(`${tokenPrefix}-${activationCode}`);
  changePhoneSettings({
    credentials: [...phoneSettings.get().credentials, { id, isLinked: false }],
  });
  return id;
};

export const linkToActiveLoginId = async (id: string): Promise<void> =>
  changePhoneSettings({
    credentials: phoneSettings
      .get()
      .credentials.map(one => (one.id === id ? { id, isLinked: true } : one)),
  });

export const deleteCredential = async (id: string): Promise<void> =>
  changePhoneSettings({
    credentials: phoneSettings.get().credentials.filter(one => one.id !== id),
  });
