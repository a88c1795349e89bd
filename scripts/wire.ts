// Makes the types and the compact schema of the wire from src/net/schema: npx tsx scripts/wire.ts
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import protobuf from 'protobufjs';

const net = fileURLToPath(new URL('../src/net/', import.meta.url));
const HEAD = '// Made by scripts/wire.ts from src/net/schema. After a change there run it again.\n';
/**
 * An int64 is typed as a plain number as well. A scalar in neither table, such as float, makes
 * generate throw.
 */
const NUMBERS = new Set(['int32', 'int64', 'double']);
const SCALARS: Record<string, string> = { string: 'string', bool: 'boolean', bytes: 'Uint8Array' };

/** The texts of the generated files by their names. */
export function generate(): Record<string, string> {
  const schema = `${net}schema/`;
  // Commands are parsed into a root of their own, apart from the messages, since they are looked
  // up as an enum and not turned into interfaces.
  const root = new protobuf.Root();
  const commandRoot = new protobuf.Root();
  // Sorted, so that the generated text doesn't depend on the order in which the system lists the
  // folder.
  for (const file of readdirSync(schema).sort()) {
    const into = file === 'commands.proto' ? commandRoot : root;
    // keepCase leaves field names as the schema spells them, and alternateCommentMode lets
    // ordinary comments there reach the generated interfaces.
    protobuf.parse(readFileSync(schema + file, 'utf8'), into, { keepCase: true, alternateCommentMode: true });
  }
  // Only messages directly in the package "proto" are taken. A field whose type is an enum or a
  // message nested in another ends in the error of typeOf.
  const types = (root.get('proto') as protobuf.Namespace).nestedArray.filter(
    one => one instanceof protobuf.Type,
  );
  return {
    'messages.generated.ts': messages(types),
    'schema.generated.ts': compact(types) + commands(commandRoot.lookupEnum('command.Command')),
  };
}

/** An interface for every message, and a table of them by name. */
function messages(types: protobuf.Type[]): string {
  const names = new Set(types.map(type => type.name));
  const typeOf = (field: protobuf.Field) => {
    const known = NUMBERS.has(field.type) ? 'number' : SCALARS[field.type];
    if (!known && !names.has(field.type)) throw new Error(`${field.fullName}: no type ${field.type}`);
    return known ?? field.type;
  };
  const line = (field: protobuf.Field) => {
    const type = typeOf(field);
    if (field.map) return `  ${field.name}: Record<string, ${type}>;\n`;
    if (field.repeated) return `  ${field.name}: ${type}[];\n`;
    // A single message may be absent and gets a question mark; scalars, lists and maps are
    // declared as present.
    return `  ${field.name}${names.has(type) ? '?' : ''}: ${type};\n`;
  };
  const comment = (type: protobuf.Type) =>
    type.comment ? `/** ${type.comment.replaceAll('\n', ' ')} */\n` : '';
  // A message without fields becomes object, because an empty interface would accept strings and
  // numbers too.
  const all = types.map(type =>
    type.fieldsArray.length
      ? `${comment(type)}export interface ${type.name} {\n${type.fieldsArray.map(line).join('')}}\n`
      : `${comment(type)}export type ${type.name} = object;\n`,
  );
  const table = types.map(type => `  ${type.name}: ${type.name};\n`).join('');
  return `${HEAD}${all.join('')}\nexport interface Messages {\n${table}}\n`;
}

/**
 * The same for the codec, a text a message: `name=number:type` for each field, `*` behind a list and `#` behind a map.
 * The type is int32 and the number the next one where they are left out.
 */
function compact(types: protobuf.Type[]): string {
  // An int32 "id" with number 1, a string "name" with 2 and a list "ranks" of int32 with 5 become
  // "id name:string ranks=5*". Numbers are compared with the field before, so the order of fields
  // must survive into the codec. For a map the type is that of its values.
  const text = (type: protobuf.Type) => {
    let last = 0;
    const parts = type.fieldsArray.map(field => {
      const number = field.id === last + 1 ? '' : `=${field.id}`;
      last = field.id;
      const kind = field.map ? '#' : field.repeated ? '*' : '';
      return field.name + number + (field.type === 'int32' ? '' : `:${field.type}`) + kind;
    });
    return `  ${type.name}: '${parts.join(' ')}',\n`;
  };
  return `${HEAD}export const messages: Record<string, string> = {\n${types.map(text).join('')}};\n`;
}

/**
 * Follows the text of compact in the same file, and so brings no heading of its own.
 */
function commands(table: protobuf.Enum): string {
  const names = Object.keys(table.values);
  // protobufjs keeps the parentheses of a custom option in its key, so "send" is found under
  // "(send)".
  const option = (name: string, key: string): string | undefined => table.valuesOptions?.[name]?.[`(${key})`];
  const form = (name: string) => {
    const number = table.values[name]!;
    // The option decides first. Without it, 600 to 699 count as "none": command 650 then stands in
    // the table of commands but in neither list of requests.
    return option(name, 'send') ?? (number >= 600 && number < 700 ? 'none' : 'body');
  };
  const list = (wanted: string) =>
    names
      .filter(name => form(name) === wanted)
      .map(name => `  ${option(name, 'as') ?? name}: '${name}',\n`)
      .join('');
  return `
export const commands = {\n${names.map(name => `  ${name}: ${table.values[name]},\n`).join('')}} as const;

/** Request functions that take a body and a callback, with their commands. */
export const bodyRequests = {\n${list('body')}} as const;

/** Request functions that take a callback alone. */
export const callbackRequests = {\n${list('callback')}} as const;
`;
}

// Importing generate from elsewhere writes nothing; only running this script does.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const [file, text] of Object.entries(generate())) writeFileSync(net + file, text);
}
