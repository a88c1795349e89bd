import protobuf from 'protobufjs/light.js';
import type { Messages } from './messages.generated';
import root from './proto';
import { messages } from './schema.generated';

/** The fields of a message; one that no file of the schema declares has none. */
export type Body<M extends string> = M extends keyof Messages ? Messages[M] : Record<never, never>;

/** What may be sent as a message: any of its fields. */
export type Fields<M extends string> = M extends keyof Messages
  ? Some<Messages[M]>
  : string extends M
    ? object
    : Record<string, never>;
type Some<T> = T extends (infer E)[]
  ? readonly Some<E>[]
  : T extends object
    ? { readonly [K in keyof T]?: Some<T[K]> | undefined }
    : T;

type Plain = Readonly<Record<string, unknown>>;

const development = import.meta.env?.DEV ?? true;
const reported = new Set<string>();

/** Says once on the console that something passed to a message stays behind. */
function report(text: string): void {
  if (!development || reported.has(text)) return;
  reported.add(text);
  console.warn(text);
}

const limit = (low: number, high: number) => (value: number) =>
  Math.min(Math.max(Math.trunc(value), low), high);
const whole: Record<string, (value: number) => number> = {
  int32: limit(-(2 ** 31), 2 ** 31 - 1),
  int64: limit(Number.MIN_SAFE_INTEGER, Number.MAX_SAFE_INTEGER),
};

/** A value as its field carries it; texts of digits count as numbers and the other way round. */
function scalar(field: protobuf.Field, value: unknown): unknown {
  if (field.type === 'string') return String(value);
  if (field.type === 'bool') return !!value;
  if (field.type === 'bytes') return value;
  const number = Number(value);
  const sent = (whole[field.type]?.(number) ?? number) || 0;
  if (sent !== number) report(`${field.fullName}: ${value} is sent as ${sent}`);
  return sent;
}

function element(field: protobuf.Field, value: unknown): unknown {
  const type = field.resolve().resolvedType;
  return type instanceof protobuf.Type ? fill(type, value as Plain) : scalar(field, value);
}

/** What a message can carry of a record; 0, '' and false need no place on the wire. */
function fill(type: protobuf.Type, plain: Plain): Plain {
  const body: Record<string, unknown> = {};
  for (const name of Object.keys(plain ?? {})) {
    const value = plain[name];
    if (value === undefined || value === null) continue;
    const field = Object.hasOwn(type.fields, name) ? type.fields[name] : undefined;
    if (!field) {
      // An empty declaration says that callers may pass what the server doesn't want.
      if (messages[type.name] !== '') report(`${type.name} has no field "${name}"`);
    } else if (field.map) {
      const entries = Object.entries(value as Plain);
      body[name] = Object.fromEntries(entries.map(([key, one]) => [key, element(field, one)]));
    } else if (field.repeated) {
      if (Array.isArray(value)) body[name] = value.map(one => element(field, one));
      else report(`${type.name}.${name} is a list`);
    } else {
      const sent = element(field, value);
      if (sent || Number.isNaN(sent)) body[name] = sent;
    }
  }
  return body;
}

function typeOf(message: string): protobuf.Type {
  const type = root.proto[message];
  if (!type) throw new Error(`no message "${message}"`);
  return type;
}

/** The bytes of a message. Throws for a name that is none. */
export function encode<M extends string>(message: M, plain: Fields<M>): Uint8Array {
  const type = typeOf(message);
  return type.encode(fill(type, plain as Plain)).finish();
}

/**
 * A message as a plain object with every field: absent numbers are 0, texts '', flags false and lists empty; a record
 * that was not sent is missing. Fields that the schema lacks are skipped. Throws for bytes that are no message.
 */
export function decode<M extends string>(message: M, bytes: Uint8Array): Body<M> {
  const body = typeOf(message).decode(bytes);
  if (!bytes.length) bare.add(body);
  return body as unknown as Body<M>;
}

const bare = new WeakSet<object>();

/** Whether a decoded body came without any bytes; its fields, all at their defaults, don't tell. */
export const isBare = (body: object) => bare.has(body);
