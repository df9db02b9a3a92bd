import { type Json, type Loose, textOf } from '@/core/record';
import { isIOS, isPhone } from '@/platform/device';

/**
 * The keys that an operation sends, in the order in which they are sent, each with the kind of value that it takes. The
 * compiler checks callers against them.
 */

declare const value: unique symbol;
export interface Kind<T> {
  /** Never set: only its type is used. */
  readonly [value]?: T;
  /** A value that is always the same: callers don't give it. */
  readonly fixed?: Json;
  /** Makes the value from those that callers give. */
  readonly from?: (args: Record<string, unknown>) => unknown;
  /** Turns the caller's value into what is sent. Without this, the value is sent as it is. */
  readonly write?: (value: never) => unknown;
  /** A form has the key once for each value or file, as "images[]". */
  readonly repeated?: true;
  /** Callers give the value, but it isn't sent: `again` and `from` use it. */
  readonly isUnsent?: true;
  /** Left out when two tries are compared: the value may change in between, as a position does. */
  readonly isPassing?: true;
  /** All the values that the back end knows. */
  readonly options?: readonly Json[];
}

/** A text, number or truth value, sent as it is. Undefined becomes null. */
export type Scalar = Loose | undefined;

export const scalar: Kind<Scalar> = {};
export const number: Kind<number> = {};
/**
 * Whether the member wants a switch on, as a like. It isn't sent, since the back end only turns the switch round, but
 * shows later whether the change has arrived.
 */
export const wanted: Kind<boolean> = { isUnsent: true };
/** The ids of the rows on view. If the reply to a new row gets lost, they tell the new one from the others. */
export const idsOnView: Kind<readonly Loose[]> = { isUnsent: true };
const passing: Kind<Scalar> = { isPassing: true };
/** The member's present position. */
export const position = { latitude: passing, longitude: passing };
/** A list or an object. It goes into a JSON body as it is; in a form, each of its entries is a part of its own. */
export const nested: Kind<Json> = {};

/** A text that can't be null: a missing one is sent as "". */
export const textOrEmpty: Kind<Scalar> = { write: (content: Scalar) => (textOf(content) === '' ? '' : content) };
/** A list or an object that is sent as JSON in a text. */
export const jsonText: Kind<Json[] | { [key: string]: Json }> = { write: (json: Json) => JSON.stringify(json) };
/** Several texts in one: "a, b, c". */
export const joined: Kind<readonly string[]> = {
  write: (repeatedTexts: readonly string[]) => repeatedTexts.join(', '),
};

const typed = (type: string) => (content: File | null | undefined) =>
  content && new File([content], content.name, { type });
/** Gives a file the general type that the back end wants, whatever it is. */
export const untyped = typed('application/octet-stream');
const jpeg = typed('image/jpeg');

export const file: Kind<File> = { write: untyped };
/** A file that may be missing: the form then lacks the key. Only forms of the older layer can do that. */
export const fileIfAny: Kind<File | null> = { write: untyped };
/** A file that may be missing: the form then has an empty text. */
export const fileOrEmpty: Kind<File | null> = { write: (content: File | null) => untyped(content) ?? '' };
export const files: Kind<readonly File[]> = { write: (list: readonly File[]) => list.map(untyped), repeated: true };
/** Pictures for the older layer, which calls each of them a JPEG, whatever it is. */
export const jpegs: Kind<readonly File[]> = { write: (list: readonly File[]) => list.map(jpeg) };
export const repeatedJpegs: Kind<readonly File[]> = { ...jpegs, repeated: true };
/** Texts of a form, each in a part of its own. */
export const texts: Kind<readonly Loose[]> = { repeated: true };

/* @__NO_SIDE_EFFECTS__ */
export function fixed(json: Json): Kind<never> {
  return { fixed: json };
}

/* @__NO_SIDE_EFFECTS__ */
export function oneOf<const T extends readonly Json[]>(...options: T): Kind<T[number]> {
  return { options };
}

export type Keys = Record<string, Kind<unknown>>;

type Part = string | Keys;
type Names<S> = S extends `${infer First} ${infer Rest}` ? First | Names<Rest> : S;
type UnionToIntersection<U> = (U extends unknown ? (one: U) => void : never) extends (all: infer I) => void ? I : never;
type Merged<P extends Part> = { [K in Names<Extract<P, string>> & string]: Kind<Scalar> } & ([
  Exclude<P, string>,
] extends [never]
  ? unknown
  : UnionToIntersection<Exclude<P, string>>);

/** Keys in their order, plain ones by their names alone: `keys('site_id title', { images: files }, 'page')`. */
/* @__NO_SIDE_EFFECTS__ */
export function keys<const P extends readonly Part[]>(...parts: P): Merged<P[number]> {
  const named = (names: string) => Object.fromEntries(names.split(' ').map((name) => [name, scalar]));
  return Object.assign({}, ...parts.map((part) => (typeof part === 'string' ? named(part) : part)));
}

type Given<T> = T extends Kind<infer V> ? V : never;
export type Arguments<K extends Keys> = {
  [key in keyof K as [Given<K[key]>] extends [never] ? never : key]: Given<K[key]>;
};

export type Pair = [name: string, value: unknown];

/** Returns the keys with the values to send, in their order. A missing value is null. */
export function valuesOf(keys: Keys, args: Record<string, unknown>): Pair[] {
  return Object.entries(keys).flatMap(([key, kind]): Pair[] => {
    if (kind.isUnsent) return [];
    const value = toSend(key, kind, args);
    return kind.repeated ? ((value as unknown[] | null) ?? []).map((item): Pair => [`${key}[]`, item]) : [[key, value]];
  });
}

function toSend(key: string, { fixed, from, write }: Kind<unknown>, args: Record<string, unknown>): unknown {
  if (fixed !== undefined) return fixed;
  if (from) return from(args);
  return (write ? write(args[key] as never) : args[key]) ?? null;
}

/** Writes query parameters. One without a value is only its key: "page=1&city". */
export function queryOf(values: Pair[]): string {
  return values
    .map(([key, value]) => {
      const parameter = new URLSearchParams({ [key]: value === null ? '' : String(value) }).toString();
      return value === null ? parameter.slice(0, -1) : parameter;
    })
    .join('&');
}

/** Makes a form: all texts first, then all files. Each entry of a list or an object is a part of its own. */
export function formOf(values: Pair[]): FormData {
  const parts = values.flatMap(([name, value]) => partsOf(name, value));
  const form = new FormData();
  for (const [name, value] of parts) if (!(value instanceof Blob)) form.append(name, String(value ?? ''));
  for (const [name, value] of parts) {
    if (value instanceof File) form.append(name, value, nameOnWire(value.name));
    else if (value instanceof Blob) form.append(name, value);
  }
  return form;
}

/**
 * Returns a file's name so that it arrives whole from a phone, which writes forms by itself. It leaves a quotation mark
 * as it is, which would end the name. Android also sends only one byte of each letter, so each byte becomes a letter.
 */
function nameOnWire(name: string): string {
  if (!isPhone) return name;
  const quoted = name.replaceAll('"', '%22');
  return isIOS ? quoted : String.fromCharCode(...new TextEncoder().encode(quoted));
}

function partsOf(name: string, value: unknown): Pair[] {
  if (typeof value !== 'object' || value === null || value instanceof Blob) return [[name, value]];
  return Object.entries(value)
    .filter(([, entry]) => entry !== null && entry !== undefined)
    .flatMap(([key, entry]) => partsOf(`${name}[${key}]`, entry));
}
