import protobuf from 'protobufjs/light.js';
import { isPush } from './cmdConfig';
import { commands, messages } from './schema.generated';

// 64-bit values are ordinary numbers here.
protobuf.util.Long = undefined as never;
protobuf.configure();

/** Reads the fields of a message in the form that scripts/wire.ts writes. */
function fields(text: string): Record<string, protobuf.IField> {
  let id = 0;
  const list: [string, protobuf.IField][] = [];
  for (const part of text.split(' ')) {
    const [, name, number, type = 'int32', kind] = /^(\w+)(?:=(\d+))?(?::(\w+))?([*#]?)$/.exec(part) ?? [];
    if (!name) continue;
    id = number ? Number(number) : id + 1;
    const map = kind === '#' ? { keyType: 'string' } : undefined;
    list.push([name, { id, type, ...map, rule: kind === '*' ? 'repeated' : undefined }]);
  }
  return Object.fromEntries(list);
}

/** Lets a type decode into plain objects that have every field: 0, '', false, an empty list. */
function complete(type: protobuf.Type): void {
  const defaults: Record<string, unknown> = {};
  const lists: string[] = [];
  const maps: string[] = [];
  for (const field of type.fieldsArray) {
    if (field.map) maps.push(field.name);
    else if (field.repeated) lists.push(field.name);
    else if (!(field.resolve().resolvedType instanceof protobuf.Type))
      defaults[field.name] = field.typeDefault;
  }
  function Body() {
    const body = { ...defaults };
    for (const name of lists) body[name] = [];
    for (const name of maps) body[name] = {};
    return body;
  }
  type.ctor = Body as never;
}

type Code = (...args: unknown[]) => never;

/** By itself the library writes code for five uses of a type at once; here are two, and seldom both for one type. */
function writeCodeLate(type: protobuf.Type): void {
  const { Reader, Writer, util } = protobuf;
  const write = (codegen: protobuf.Codegen): Code => {
    root.resolveAll();
    const types = type.fieldsArray.map(field => field.resolvedType);
    return codegen({ Reader, Writer, util, types, C: type.ctor }) as Code;
  };
  type.encode = (...args) => {
    type.encode = write(protobuf.encoder(type));
    return type.encode(...args);
  };
  type.decode = (...args) => {
    type.decode = write(protobuf.decoder(type));
    return type.decode(...args);
  };
}

const root = new protobuf.Root();
const proto = Object.create(null) as Readonly<Record<string, protobuf.Type>>;

/** Types are made when they are first asked for, with the types of their fields. */
function typeOf(name: string): protobuf.Type {
  const known = root.get(name) as protobuf.Type | null;
  if (known) return known;
  const type = protobuf.Type.fromJSON(name, {
    // Presence is tracked, so that a 0 on the wire reads 0 as well.
    edition: '2023',
    // A name that was cut within a letter takes nothing else away.
    options: { features: { utf8_validation: 'NONE' } },
    fields: fields(messages[name] ?? ''),
  });
  root.add(type);
  for (const field of type.fieldsArray) if (field.type in messages) typeOf(field.type);
  complete(type);
  writeCodeLate(type);
  return type;
}

const define = (name: string) =>
  Object.defineProperty(proto, name, { enumerable: true, configurable: true, get: () => typeOf(name) });
for (const name of Object.keys(messages)) define(name);
for (const [name, cmd] of Object.entries(commands)) {
  define(name);
  if (!isPush(cmd)) define(`${name}Back`);
}
define('commonErrorBack');

/** Every message type of the wire by its name. */
export default { proto };
