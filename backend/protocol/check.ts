/*
 * Reads an incoming request into one plain shape and compares that with a `Call` of the protocol.
 * `readRequest` must run first, as it uses up the body; its result then goes to `faultsOf`
 * together with the request's headers. The form found while reading decides how part names and
 * values are compared, because JSON keeps types while queries and forms carry texts. An empty list
 * of faults means that the request is this call.
 */
import type { Call, Received } from '../call';
import type { Key } from './notation';

/**
 * Values have their JSON types if the form is `json`, and are texts or lists of texts otherwise.
 * Files are listed by part name, even if there is just one.
 */
export type Sent = Pick<Received, 'values' | 'files'> & { form: Call['form'] };

/** Returns the values and files of a request, and in which form they came. Null if the body can't be read. */
export async function readRequest(request: Request): Promise<Sent | null> {
  const query = Object.fromEntries(new URL(request.url).searchParams);
  if (request.method === 'GET') return { form: 'query', values: query, files: {} };
  const type = request.headers.get('content-type') ?? '';
  try {
    if (type.startsWith('multipart/form-data')) return readForm(await request.formData());
    if (!type.startsWith('application/json')) return null;
    const values = JSON.parse(await request.text());
    if (typeof values !== 'object' || values === null || Array.isArray(values)) return null;
    // A POST call can carry its values in the address, as `joinEvent` does. It is known by an
    // empty JSON object as the body next to a query that isn't empty. If the body has keys, the
    // query is ignored.
    const isQuery = Object.keys(query).length > 0 && Object.keys(values).length === 0;
    return isQuery ? { form: 'query', values: query, files: {} } : { form: 'json', values, files: {} };
  } catch {
    return null;
  }
}

function readForm(form: FormData): Sent | null {
  const values: Record<string, unknown> = {};
  const files: Record<string, File[]> = {};
  for (const [name, value] of form) {
    // A repeated file name or a repeated name with "[]" grows a list, while any other repeated
    // text keeps its last value. The brackets stay in the name, since `isOf` looks for them.
    if (value instanceof File) files[name] = [...(files[name] ?? []), value];
    // The real back end only reads texts that come before the files.
    else if (Object.keys(files).length > 0) return null;
    else if (name.endsWith('[]')) values[name] = [...((values[name] as string[]) ?? []), value];
    else values[name] = value;
  }
  return { form: 'multipart', values, files };
}

const PLACED = ['lang', 'application_id', 'DeviceType', 'latitude', 'longitude', 'app_version'];
/**
 * `Platfrom` and `Platform` are two different headers here, and which of them is wanted depends on
 * the layer and the method. Headers outside this list, such as the content type, are never
 * reported.
 */
const KNOWN = [...PLACED, 'Platfrom', 'Platform', 'Charset', 'API_SECURITY_KEY'];
function headersOf({ layer, method, headers }: Call): string[] {
  if (layer === 'plain') return headers;
  if (layer === 'client') return [...PLACED, 'Platfrom', 'API_SECURITY_KEY', ...headers];
  return [...PLACED, ...(method === 'GET' ? ['Platfrom'] : ['Platform', 'Charset'])];
}

/**
 * Whether a part of the request belongs to the key. In forms, each entry of a list or an object is a part of its own.
 */
function isOf({ name, kind }: Key, part: string, form: Call['form']): boolean {
  // In a form, `reason_id[]` is matched by the part `reason_id[]`, and `image_name{}` by
  // `image_name[0]` and `image_name[1]`. In JSON and queries the bare name stands for the whole
  // value.
  if (form !== 'multipart') return part === name;
  if (kind === 'list') return part === `${name}[]`;
  return kind === 'object' ? part.startsWith(`${name}[`) : part === name;
}

function isFitting({ kind, values }: Key, value: unknown, form: Call['form']): boolean {
  // JSON must match in type as well: `page=1#` takes 1 but not "1". Elsewhere the known value is
  // compared as text, so 1 fits "1" and null fits an empty text.
  if (values) return values.some((known) => (form === 'json' ? known === value : String(known ?? '') === value));
  // Must come before the next line, because JSON text is a string in whichever form it is sent.
  // Just its first character is looked at; it isn't parsed.
  if (kind === 'json') return typeof value === 'string' && /^[[{]/.test(value);
  if (form !== 'json') return true;
  if (kind === 'number') return typeof value === 'number';
  if (kind === 'list') return Array.isArray(value);
  if (kind === 'object') return value === null || (typeof value === 'object' && !Array.isArray(value));
  return value === null || typeof value !== 'object';
}

/** Returns why a request isn't this call. The words leave out its values, which may be secrets. */
export function faultsOf(call: Call, { form, values, files }: Sent, headers: Headers): string[] {
  const isEmpty = call.keys.length === 0 && Object.keys(values).length === 0;
  // A wrong form ends the comparison at once, since names and values can't be matched under the
  // wrong rules. A call without keys may come as `query` or `json`, as there is nothing to tell
  // these apart by.
  if (call.form !== form && !(isEmpty && form !== 'multipart')) return [`came as ${form}, not as ${call.form}`];

  const faults: string[] = [];
  if (call.token !== headers.has('authorization')) faults.push(call.token ? 'lacks its login token' : 'takes no token');
  const wanted = headersOf(call);
  for (const name of KNOWN) {
    // Reports both a wanted header that is missing and a known one that this call doesn't send.
    if (headers.has(name) !== wanted.includes(name)) {
      faults.push(`${wanted.includes(name) ? 'lacks' : 'takes no'} header ${name}`);
    }
  }

  const texts = call.keys.filter(({ file }) => !file);
  const pictures = call.keys.filter(({ file }) => file);
  for (const [keys, parts] of [[texts, values] as const, [pictures, files] as const]) {
    for (const part in parts) if (!keys.some((key) => isOf(key, part, form))) faults.push(`has the unknown ${part}`);
    for (const key of keys) {
      const own = Object.keys(parts).filter((part) => isOf(key, part, form));
      // A form has no part for an empty list or object, so its absence must be allowed there. In
      // JSON an empty list still has to be sent as `[]`.
      const mayMiss = key.optional || (form === 'multipart' && (key.kind === 'list' || key.kind === 'object'));
      if (own.length === 0 && !mayMiss) faults.push(`lacks ${key.name}`);
      if (own.some((part) => !isRight(key, parts[part], form))) faults.push(`has a wrong ${key.name}`);
    }
  }
  return faults;
}

function isRight(key: Key, value: unknown, form: Call['form']): boolean {
  // Without a type in the notation, `key.file` is `application/octet-stream`, so a picture sent as
  // `image/jpeg` would be wrong for such a key.
  return key.file ? (value as File[]).every(({ type }) => type === key.file) : isFitting(key, value, form);
}
