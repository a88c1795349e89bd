import protobuf from 'protobufjs/light.js';
import { replyMessage } from './cmdConfig';
import type { Messages } from './messages.generated';
import root from './proto';
import { commands, messages } from './schema.generated';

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

const LIMITS: Record<string, [low: number, high: number]> = {
  int32: [-(2 ** 31), 2 ** 31 - 1],
  int64: [Number.MIN_SAFE_INTEGER, Number.MAX_SAFE_INTEGER],
  double: [-Number.MAX_VALUE, Number.MAX_VALUE],
};

/** How one field takes a value. */
type Take = (value: unknown) => unknown;

/** Texts of digits count as numbers and the other way round. */
function takeScalar({ type, fullName }: protobuf.Field): Take {
  if (type === 'string') return String;
  if (type === 'bool') return Boolean;
  const limits = LIMITS[type];
  if (!limits) return value => value;
  const [low, high] = limits;
  return value => {
    if ((value as number) === ((value as number) | 0)) return value;
    const number = Number(value);
    const whole = type === 'double' ? number : Math.trunc(number);
    const sent = Math.min(Math.max(whole, low), high) || 0;
    if (sent !== number) report(`${fullName.slice(7)}: ${value} is sent as ${sent}`);
    return sent;
  };
}

function takeField(field: protobuf.Field): Take {
  const { resolvedType, name, parent, map, repeated } = field.resolve();
  const one: Take =
    resolvedType instanceof protobuf.Type
      ? value => fill(resolvedType, (value ?? {}) as Plain)
      : takeScalar(field);
  if (map) {
    return value => Object.fromEntries(Object.entries(value as Plain).map(([key, each]) => [key, one(each)]));
  }
  if (!repeated) return one;
  return value => {
    if (Array.isArray(value)) return value.map(one);
    report(`${parent?.name}.${name} is a list`);
    return undefined;
  };
}

const takes = new Map<protobuf.Type, Map<string, Take>>();

function takesOf(type: protobuf.Type): Map<string, Take> {
  const known = takes.get(type);
  if (known) return known;
  const made = new Map(type.fieldsArray.map(field => [field.name, takeField(field)]));
  takes.set(type, made);
  return made;
}

/** What a message can carry of a record; 0, '' and false need no place on the wire. */
function fill(type: protobuf.Type, plain: Plain): Plain {
  const fields = takesOf(type);
  const body: Record<string, unknown> = {};
  for (const name of Object.keys(plain)) {
    const value = plain[name];
    if (value === undefined || value === null) continue;
    const take = fields.get(name);
    if (take) {
      const sent = take(value);
      if (sent) body[name] = sent;
    } else if (messages[type.name] !== '') {
      // An empty declaration says that callers may pass what the server doesn't want.
      const text = `${type.name} has no field "${name}"`;
      if (import.meta.env?.MODE === 'test') throw new Error(text);
      report(text);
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

/** Readies what reads the server's messages, a record at each turn: else whoever asks first has to wait for it. */
export function* readyToRead(first: readonly string[]): Generator<void> {
  const ready = new Set<protobuf.Type>();
  const waiting = [...Object.values(commands).map(replyMessage), ...first.toReversed()];
  while (waiting.length) {
    const type = typeOf(waiting.pop()!);
    if (ready.has(type)) continue;
    ready.add(type);
    type.decode(new Uint8Array());
    for (const { resolvedType } of type.fieldsArray)
      if (resolvedType instanceof protobuf.Type) waiting.push(resolvedType.name);
    yield;
  }
}

const bare = new WeakSet<object>();

/** Whether a decoded body came without any bytes; its fields, all at their defaults, don't tell. */
export const isBare = (body: object) => bare.has(body);
