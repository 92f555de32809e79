import AsyncStorage from '@react-native-async-storage/async-storage';

export interface Store {
  /** The empty text stands for a missing value. */
  get(key: string): Promise<string>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export const LocalStore: Store = {
  get: async (key) => (await AsyncStorage.getItem(key)) ?? '',
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
};

/** For the few who tell a value that was emptied from one that never was. */
export const storedOrNull = (key: string): Promise<string | null> => AsyncStorage.getItem(key);

export const storedKeys = () => AsyncStorage.getAllKeys();

export const removeTogether = (keys: string[]): Promise<void> => AsyncStorage.multiRemove(keys);

/** Values that belong together: they are written at once. */
export const storeTogether = (values: Record<string, string>): Promise<void> =>
  AsyncStorage.multiSet(Object.entries(values));
