const storeName = 'values';

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('tavomi', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(storeName);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function run<T>(mode: IDBTransactionMode, ask: (values: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  const database = await open();
  try {
    return await new Promise((resolve, reject) => {
      const transaction = database.transaction(storeName, mode);
      const request = ask(transaction.objectStore(storeName));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
    });
  } finally {
    database.close();
  }
}

/** Holds what local storage can't: keys and ciphers, and what the pages share with the service worker. */
export const Database = {
  get: <T>(key: string) => run<T | undefined>('readonly', (values) => values.get(key)),
  set: (key: string, value: unknown) => run('readwrite', (values) => values.put(value, key)),
  /** Fails where the key has a value already. */
  add: (key: string, value: unknown) => run('readwrite', (values) => values.add(value, key)),
  remove: (key: string) => run('readwrite', (values) => values.delete(key)),
  /** The values of all keys that start so. */
  list: <T>(prefix: string): Promise<T[]> =>
    run('readonly', (values) => values.getAll(IDBKeyRange.bound(prefix, `${prefix}\uffff`))),
};
