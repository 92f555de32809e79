import { Database } from './browser/database';
import { LocalStore, type Store } from './localStore';

export { LocalStore, type Store } from './localStore';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  cipher: ArrayBuffer;
}

const keyName = 'protected-store-key';
const recordName = (key: string) => `protected:${key}`;

/** The browser holds the key and never gives it out; a page in another tab may have made it first. */
async function findKey(): Promise<CryptoKey> {
  const found = await Database.get<CryptoKey>(keyName);
  if (found) return found;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await Database.add(keyName, made).catch(() => undefined);
  return (await Database.get<CryptoKey>(keyName)) ?? made;
}

let key: CryptoKey | undefined;
const sealingKey = async () => (key ??= await findKey());

async function seal(name: string, value: string) {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = new TextEncoder().encode(value);
  const cipher = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await sealingKey(), data);
  await Database.set(recordName(name), { iv, cipher } satisfies Sealed);
  await LocalStore.remove(name);
}

async function unseal(name: string): Promise<string> {
  const sealed = await Database.get<Sealed>(recordName(name));
  if (!sealed) return '';
  const { iv, cipher } = sealed;
  const data = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await sealingKey(), cipher);
  return new TextDecoder().decode(data);
}

/** For records that carry the token. One that lies in the clear under the same key is taken over. */
export const TokenStore: Store = {
  async get(name) {
    const plain = await LocalStore.get(name);
    if (!plain) return unseal(name);
    await seal(name, plain);
    return plain;
  },
  set: seal,
  async remove(name) {
    await LocalStore.remove(name);
    await Database.remove(recordName(name));
  },
};
