import type { Call } from '../call';

/**
 * The keys of a call are one text, a word for each in the order in which they are sent:
 *
 * `site_id` a text, number, truth value or nothing, `page#` a number, `reason_id[]` a list, `hours{}` an object,
 * `stores~` a list or an object written as JSON text; `type=join|exit` one of these texts, `notes=` the empty
 * one, `page=1#` the number 1, `deleted_at=null` nothing, with "+" for a blank; `@logo` a file, `@logo:image/jpeg`
 * one of that type, `@images[]` any number of files in parts of that name, `@image{}` in numbered parts; a "?"
 * at the end allows the key to be missing, and `''` is the key without a name.
 */
export interface Key {
  name: string;
  kind: 'plain' | 'number' | 'list' | 'object' | 'json';
  /** The only values that the key can have. */
  values: unknown[] | null;
  /** The type of the files, if the key is for files. */
  file: string | null;
  optional: boolean;
}

const KINDS = { '#': 'number', '[]': 'list', '{}': 'object', '~': 'json', '': 'plain' } as const;
const WORD =
  /^(?<at>@?)(?<name>[^#[{~=?:]*)(?<kind>#|\[\]|\{\}|~|)(?::(?<type>[^?]+))?(?:=(?<values>[^?]*))?(?<may>\??)$/;

function readValue(word: string): unknown {
  if (word === 'null') return null;
  return word.endsWith('#') ? Number(word.slice(0, -1)) : word.replaceAll('+', ' ');
}

function keyOf(word: string): Key {
  const parts = WORD.exec(word)?.groups;
  if (!parts) throw new Error(`Unreadable key: ${word}`);
  return {
    name: parts.name === "''" ? '' : parts.name!,
    kind: KINDS[parts.kind as keyof typeof KINDS],
    values: parts.values?.split('|').map(readValue) ?? null,
    file: parts.at ? (parts.type ?? 'application/octet-stream') : null,
    optional: parts.may === '?',
  };
}

export const readKeys = (text: string): Key[] => text.split(/\s+/).filter(Boolean).map(keyOf);

type More = Partial<Pick<Call, 'form' | 'token' | 'headers'>>;
type Define = (operation: string, path: string, keys?: string, more?: More) => Call;

const define =
  (usual: Pick<Call, 'layer' | 'method' | 'form'>, prefix = '', added = ''): Define =>
  (operation, path, keys = '', more = {}) => ({
    ...usual,
    operation: prefix + operation,
    path,
    token: true,
    headers: [],
    keys: readKeys(`${keys} ${added}`),
    ...more,
  });

export const post = define({ layer: 'client', method: 'POST', form: 'json' });
export const get = define({ layer: 'client', method: 'GET', form: 'query' });
export const form = define({ layer: 'client', method: 'POST', form: 'multipart' });

/** The older layer adds the same place and the club's id to all requests except forms. */
const ADDED = 'latitude=24.5631924 longitude=72.6815679 application_id';
export const older = {
  post: define({ layer: 'older', method: 'POST', form: 'json' }, 'API.', ADDED),
  get: define({ layer: 'older', method: 'GET', form: 'query' }, 'API.', ADDED),
  form: define({ layer: 'older', method: 'POST', form: 'multipart' }, 'API.'),
};

/** Marks a call that needs no login token. */
export const open = { token: false };
export const mobile = { headers: ['Platform'] };
export const openMobile = { ...open, ...mobile };
