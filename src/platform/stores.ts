/*
 * Passes on the local store and adds one over Expo's secure store, whose null for a missing record
 * becomes ''.
 */
import * as SecureStore from 'expo-secure-store';

import type { Store } from './localStore';

export { LocalStore, type Store } from './localStore';

/** For records that carry the token. */
export const TokenStore: Store = {
  get: async (key) => (await SecureStore.getItemAsync(key)) ?? '',
  set: (key, value) => SecureStore.setItemAsync(key, value),
  remove: (key) => SecureStore.deleteItemAsync(key),
};
