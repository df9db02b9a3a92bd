import { isPhone } from './device';

/** Stores texts encrypted. */
interface Secrets {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
}

/** The phone's keychain or keystore. */
const phone: Secrets = {
  async read(key) {
    const { SecureStorage } = await import('@aparajita/capacitor-secure-storage');
    const value = await SecureStorage.get(key);
    return typeof value === 'string' ? value : null;
  },
  async write(key, value) {
    const { SecureStorage } = await import('@aparajita/capacitor-secure-storage');
    await SecureStorage.set(key, value);
  },
};

const DATABASE = 'secrets';
const KEYS = 'keys';
const TEXTS = 'texts';

function resultOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

interface Opened {
  database: IDBDatabase;
  key: Promise<CryptoKey>;
}

/** Stores texts in the browser's database. Scripts can use the key that encrypts them, but not read it. */
function browser(): Secrets {
  let opened: Promise<Opened> | undefined;

  async function keyIn(database: IDBDatabase): Promise<CryptoKey> {
    const known: CryptoKey | undefined = await resultOf(database.transaction(KEYS).objectStore(KEYS).get('key'));
    if (known) return known;
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // Looked up again in the transaction that writes, so that two tabs opened at once end up with the same key.
    const keys = database.transaction(KEYS, 'readwrite').objectStore(KEYS);
    const stored: CryptoKey | undefined = await resultOf(keys.get('key'));
    if (!stored) await resultOf(keys.put(fresh, 'key'));
    return stored ?? fresh;
  }

  async function open(): Promise<Opened> {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore(KEYS);
      request.result.createObjectStore(TEXTS);
    };
    const database = await resultOf(request);
    // Not awaited, so that the texts are read meanwhile. If there are none, its failure doesn't matter.
    const key = keyIn(database);
    key.catch(() => {});
    return { database, key };
  }

  /**
   * Runs `use` with the database. If that fails, opens it anew and tries again: browsers close it when they clear the
   * page's data, Safari also while the page is out of use, and it can't be opened while data is being cleared.
   */
  async function withDatabase<T>(use: (opened: Opened) => Promise<T>): Promise<T> {
    try {
      opened ??= open();
      return await use(await opened);
    } catch {
      opened = open();
      return use(await opened);
    }
  }

  return {
    read: (name) =>
      withDatabase(async ({ database, key }) => {
        const stored: { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer } | undefined = await resultOf(
          database.transaction(TEXTS).objectStore(TEXTS).get(name),
        );
        if (!stored) return null;
        const data = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: stored.iv }, await key, stored.data);
        return new TextDecoder().decode(data);
      }),
    write: (name, value) =>
      withDatabase(async ({ database, key }) => {
        const iv = crypto.getRandomValues(new Uint8Array(12));
        const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key, new TextEncoder().encode(value));
        await resultOf(database.transaction(TEXTS, 'readwrite').objectStore(TEXTS).put({ iv, data }, name));
      }),
  };
}

/** For pages without protected storage, as over plain http: the secrets last until the page is closed. */
const none: Secrets = { read: async () => null, write: async () => {} };

function canProtect(): boolean {
  try {
    return typeof indexedDB !== 'undefined' && typeof crypto !== 'undefined' && crypto.subtle !== undefined;
  } catch {
    // Where nothing may be stored, some browsers throw as soon as `indexedDB` is read.
    return false;
  }
}

export const secrets: Secrets = isPhone ? phone : canProtect() ? browser() : none;
