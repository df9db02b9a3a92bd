import { isPhone } from './device';
import { secrets } from './secrets';

export type Preference = string | number | boolean;

export interface PreferenceStore {
  get(key: string): Preference | undefined;
  set(key: string, value: Preference): void;
  /** Settles once all writes so far are persisted. */
  saved(): Promise<void>;
}

/** Where the values outlive the process: key to JSON text. */
interface Shelf {
  readAll(): Promise<[string, string][]>;
  write(key: string, value: string): Promise<void>;
}

/** The member's credentials: these never reach a shelf in the clear. */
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
  // These take longer.
  const found = Promise.all(
    Array.from(SECRET, async (key) => ({ key, value: await secrets.read(key).catch(() => null) })),
  );
  const values = new Map<string, Preference>();
  const shelf = isPhone ? await phoneShelf() : browserShelf;
  for (const [key, source] of await shelf.readAll().catch(() => [])) {
    try {
      values.set(key.slice(PREFIX.length), JSON.parse(source));
    } catch {
      // A damaged value counts as never written.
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
        // Full or forbidden storage: the value holds for this run.
        .catch(() => {});
    },
    saved: () => pending,
  };
  return { store, secretsRead };
}

let opened: ReturnType<typeof open> | undefined;

/**
 * The one key-value store of the app; reads come from its copy in memory. Whoever names the key that they need waits
 * for the credentials only if it is one of them: those take longer to read.
 */
export async function preferences(key?: string): Promise<PreferenceStore> {
  opened ??= open();
  const { store, secretsRead } = await opened;
  if (key === undefined || SECRET.has(key)) await secretsRead;
  return store;
}

/** Takes over what other tabs have written since. */
export async function readPreferencesAgain(): Promise<void> {
  await (await preferences()).saved();
  opened = open();
  await opened;
}

/** Calls back when another tab of the browser has changed that value; this one goes on with what it has read until `readPreferencesAgain`. */
export function onChangedElsewhere(key: string, callback: () => void): void {
  if (isPhone) return;
  addEventListener('storage', (event) => {
    if (event.key === PREFIX + key) callback();
  });
  // Back from another address, the browser may show the page as it was left; it has heard of no change meanwhile.
  addEventListener('pageshow', ({ persisted }) => {
    if (persisted) callback();
  });
}
