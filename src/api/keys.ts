import { type Json, type Loose, textOf } from '@/core/record';
import { isIOS, isPhone } from '@/platform/device';

/**
 * What an operation sends, key by key: the wire's names in the wire's order, each with the kind of value
 * that it takes. The compiler checks callers against it.
 */

declare const value: unique symbol;
export interface Kind<T> {
  /** Only the type matters. */
  readonly [value]?: T;
  /** A value that belongs to the operation: callers don't give it. */
  readonly fixed?: Json;
  /** A value that follows from what callers give. */
  readonly from?: (args: Record<string, unknown>) => unknown;
  /** How the caller's value is written for the wire, where it doesn't go as it is. */
  readonly write?: (value: never) => unknown;
  /** Where a form names the key once for each value or file: "images[]". */
  readonly repeated?: true;
  /** Callers give it, but it isn't sent. */
  readonly isUnsent?: true;
  /** It may be another one at the next try of the same change. */
  readonly isPassing?: true;
  /** All the values that the back end knows. */
  readonly options?: readonly Json[];
}

/** A text, number or truth value, sent as it is; nothing goes out as null. */
export type Scalar = Loose | undefined;

export const scalar: Kind<Scalar> = {};
export const number: Kind<number> = {};
/** What the member wants a switch to be, where the back end only turns it round: it tells whether that has arrived. */
export const wanted: Kind<boolean> = { isUnsent: true };
/** The ids of the rows on view, from which a new one is told if its reply gets lost. */
export const idsOnView: Kind<readonly Loose[]> = { isUnsent: true };
const passing: Kind<Scalar> = { isPassing: true };
/** Where the member is by now. */
export const position = { latitude: passing, longitude: passing };
/** A list or an object inside a JSON body, or spread over the parts of a form of the older layer. */
export const nested: Kind<Json> = {};

/** A text that the back end wants even when there is none: nothing goes out as the empty text. */
export const textOrEmpty: Kind<Scalar> = { write: (content: Scalar) => (textOf(content) === '' ? '' : content) };
/** A list or an object that travels as JSON inside one text. */
export const jsonText: Kind<Json[] | { [key: string]: Json }> = { write: (json: Json) => JSON.stringify(json) };
/** Several texts in one: "a, b, c". */
export const joined: Kind<readonly string[]> = {
  write: (repeatedTexts: readonly string[]) => repeatedTexts.join(', '),
};

const typed = (type: string) => (content: File | null | undefined) =>
  content && new File([content], content.name, { type });
/** The back end wants files without a type of their own. */
export const untyped = typed('application/octet-stream');
const jpeg = typed('image/jpeg');

export const file: Kind<File> = { write: untyped };
/** Left out of the form when there is none; only forms of the older layer can. */
export const fileIfAny: Kind<File | null> = { write: untyped };
/** An empty text says that there is none. */
export const fileOrEmpty: Kind<File | null> = { write: (content: File | null) => untyped(content) ?? '' };
export const files: Kind<readonly File[]> = { write: (list: readonly File[]) => list.map(untyped), repeated: true };
/** The older layer calls every picture a JPEG, whatever it is. */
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

/** What goes out, in its order: callers' values and fixed ones, nothing as null. */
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

/** Query parameters; one without a value goes out as its bare key. */
export function queryOf(values: Pair[]): string {
  return values
    .map(([key, value]) => {
      const parameter = new URLSearchParams({ [key]: value === null ? '' : String(value) }).toString();
      return value === null ? parameter.slice(0, -1) : parameter;
    })
    .join('&');
}

/** A form: all texts first, then all files; the entries of a list or an object are parts of their own. */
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
 * Phones write a form by themselves. Unlike browsers they leave a quotation mark as it is, which would end the name,
 * and Android keeps one byte of each letter: so each byte goes out as a letter of its own.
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
