import AsyncStorage from '@react-native-async-storage/async-storage';

/** One record for each account, also when several use the same device. */
const storageKey = (employeePK: string) => `@orvella:notifications${employeePK}`;

/** The ids that the account has seen; undefined before the first are saved. */
export const getNotificationIdsFromDisk = async (
  employeePK: string,
): Promise<readonly string[] | undefined> => {
  const text = await AsyncStorage.getItem(storageKey(employeePK));
  if (text === null) {
    return undefined;
  }
  const ids: unknown = JSON.parse(text);
  if (!Array.isArray(ids)) {
    throw new Error('The read notifications are no list.');
  }
  return ids;
};

export const saveNotificationIdsToDisk = (
  employeePK: string,
  ids: readonly string[],
): Promise<void> => AsyncStorage.setItem(storageKey(employeePK), JSON.stringify(ids));
