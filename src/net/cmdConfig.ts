import type { Messages } from './messages.generated';
import { commands } from './schema.generated';

export type CommandName = keyof typeof commands;

type Table = Readonly<Record<CommandName, number>> & { readonly [number: number]: CommandName | undefined };

/** Every command: a name gives its number, a number its name. */
const cmdConfig = Object.assign(
  Object.create(null),
  commands,
  Object.fromEntries(Object.entries(commands).map(([name, number]) => [number, name])),
) as Table;

export default cmdConfig;

/** Whether a number is one of the server's own messages rather than a request's. */
export const isPush = (cmd: number) => cmd >= 600 && cmd < 700;

/** Name of the message in which the server's frames of a command carry their body. */
export type ReplyMessage<C extends string> = `${C}Back` extends keyof Messages ? `${C}Back` : C;

/** The message in which the server's frames of a command carry their body. */
export function replyMessage(cmd: number): string | undefined {
  const name = cmdConfig[cmd];
  return name && !isPush(cmd) ? `${name}Back` : name;
}
