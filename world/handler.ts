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
