import type { CommandName } from '~/net/cmdConfig';
import type { Body, Fields } from '~/net/codec';
import type { Player } from './player';
import type { World } from './world';

/** On an answer: its result, where a success has another one than 1. */
export const RESULT = Symbol('result');

/**
 * Does what a command asks and answers the fields of its reply. `me` is the player's record, free to be changed: the
 * player is told of every change before the reply, and a refusal undoes it all.
 */
export type Handler<N extends CommandName> = (
  me: Player,
  body: Body<N>,
  world: World,
) => (Fields<`${N}Back`> & { [RESULT]?: number }) | undefined;

export type Handlers = { [N in CommandName]?: Handler<N> };

const replacing = new WeakSet<object>();

/** Marks a handler that takes the place of an earlier file's, such as one that follows from a table. */
export function instead<N extends CommandName>(handler: Handler<N>): Handler<N> {
  replacing.add(handler);
  return handler;
}

/** The handlers of several files as one list. Two for a command are a mistake unless the later one is marked. */
export function together(...files: readonly Handlers[]): Handlers {
  const all: Handlers = {};
  for (const file of files) {
    for (const [name, handler] of Object.entries(file)) {
      if (name in all && !replacing.has(handler)) {
        throw new Error(`"${name}" has two handlers: mark the later one by "instead"`);
      }
      Object.assign(all, { [name]: handler });
    }
  }
  return all;
}
