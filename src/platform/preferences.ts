import { isPhone } from './device';
import { secrets } from './secrets';

export type Preference = string | number | boolean;

export interface PreferenceStore {
  get(key: string): Preference | undefined;
  set(key: string, value: Preference): void;
  /** Waits until all values set so far are stored. */
  saved(): Promise<void>;
}

/** Stores values for the next start, as JSON texts by their keys. */
interface Shelf {
  readAll(): Promise<[string, string][]>;
  write(key: string, value: string): Promise<void>;
}

/** The keys of the member's credentials, which are only stored encrypted. */
const SECRET = new Set(['loginToken', 'userData', 'endedSessions']);
const PREFIX = 'pref.';

const browserShelf: Shelf = {
  async readAll() {
    return Object.entries(localStorage).filter(([key]) => key.startsWith(PREFIX));
  },
  async write(key, value) {
    localStorage.setItem(key, value);
  },
};

async function phoneShelf(): Promise<Shelf> {
  const { Preferences } = await import('@capacitor/preferences');
  return {
    async readAll() {
      const keys = (await Preferences.keys()).keys.filter((key) => key.startsWith(PREFIX));
      return Promise.all(
        keys.map(async (key): Promise<[string, string]> => [key, (await Preferences.get({ key })).value ?? '']),
      );
    },
    write: (key, value) => Preferences.set({ key, value }),
  };
}

async function open(): Promise<{ store: PreferenceStore; secretsRead: Promise<unknown> }> {
  // The credentials take longer to read than all others, so they come first.
  const found = Promise.all(
    Array.from(SECRET, async (key) => ({ key, value: await secrets.read(key).catch(() => null) })),
  );
  const values = new Map<string, Preference>();
  const shelf = isPhone ? await phoneShelf() : browserShelf;
  for (const [key, source] of await shelf.readAll().catch(() => [])) {
    try {
      values.set(key.slice(PREFIX.length), JSON.parse(source));
    } catch {
      // A damaged value counts as missing.
    }
  }
  const secretsRead = found.then((all) => {
    for (const { key, value } of all) if (value !== null) values.set(key, value);
  });

  let pending = Promise.resolve();
  const store: PreferenceStore = {
    get: (key) => values.get(key),
    set(key, value) {
      values.set(key, value);
      pending = pending
        .then(() =>
          SECRET.has(key) ? secrets.write(key, String(value)) : shelf.write(PREFIX + key, JSON.stringify(value)),
        )
        // If the storage is full or forbidden, the value lasts until the app is closed.
        .catch(() => {});
    },
    saved: () => pending,
  };
  return { store, secretsRead };
}

let opened: ReturnType<typeof open> | undefined;

/**
 * Returns the app's one key-value store, which reads from memory. With a `key`, it comes as soon as that one can be
 * read. Otherwise it waits for the credentials, which take longer.
 */
export async function preferences(key?: string): Promise<PreferenceStore> {
  opened ??= open();
  const { store, secretsRead } = await opened;
  if (key === undefined || SECRET.has(key)) await secretsRead;
  return store;
}

/** Reads all values again, as other tabs may have changed them. */
export async function readPreferencesAgain(): Promise<void> {
  await (await preferences()).saved();
  opened = open();
  await opened;
}

/** Calls back when another tab has changed this value. This tab has the old one until `readPreferencesAgain`. */
export function onChangedElsewhere(key: string, callback: () => void): void {
  if (isPhone) return;
  addEventListener('storage', (event) => {
    if (event.key === PREFIX + key) callback();
  });
  // After the way back from another address, the browser may show the old page, which has missed all changes since.
  addEventListener('pageshow', ({ persisted }) => {
    if (persisted) callback();
  });
}
