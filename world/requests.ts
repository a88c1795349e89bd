/*
 * Turns one incoming command into one reply on its line. The number is looked up as a name, the
 * world is brought up to date, the body is decoded, and the handler runs inside `world.edit` on
 * the player's record. Login is answered before a user is needed. A Refusal is sent with its own
 * result, while another error is logged and answered with UNKNOWN.
 */
import cmdConfig, { type CommandName, replyMessage } from '~/net/cmdConfig';
import { decode, encode } from '~/net/codec';
import { handlers } from './commands';
import { endEvents } from './events/ends';
import { nameSpent } from './events/ledger';
import { liveAmongPlayers } from './folk';
import { type Handler, RESULT } from './handler';
import type { Line } from './line';
import { signIn } from './login';
import { modes } from './modes';
import { OK, Refusal, SIGNED_OUT, TAKEN_OVER, UNKNOWN } from './refusal';
import { liveOn } from './shared/hunters';
import { sayWhatIsDue } from './shared/messages';
import { catchUp } from './shared/phases';
import type { World } from './world';

const empty = new Uint8Array();

function work(
  world: World,
  line: Line,
  cmd: number,
  bytes: Uint8Array,
): { result: number; body: Uint8Array } {
  const name = cmdConfig[cmd];
  // Checked before the world is brought up to date, so a line that was taken over changes nothing.
  if (line.isTakenOver) return { result: name === 'heart_beat' ? TAKEN_OVER : SIGNED_OUT, body: empty };
  catchUp(world, modes);
  endEvents(world);
  sayWhatIsDue(world);
  liveOn(world);
  liveAmongPlayers(world);
  if (name === 'login') return { result: OK, body: signIn(world, line, decode('login', bytes)) };
  if (!line.userId) return { result: SIGNED_OUT, body: empty };
  // Own keys only, or an inherited name such as `toString` would pass for a handler.
  const handler =
    name && Object.hasOwn(handlers, name) ? (handlers[name] as Handler<CommandName>) : undefined;
  if (!handler) return { result: UNKNOWN, body: empty };
  const request = decode(name!, bytes);
  return world.edit(line.userId, me => {
    // The result travels beside the body, so it is taken out before encoding. A handler that
    // returns nothing means OK.
    const { [RESULT]: result = OK, ...fields } = handler(me, request, world) ?? {};
    nameSpent(me, name!);
    return { result, body: encode(`${name}Back`, fields) };
  });
}

/** Every command gets its answer, whatever comes in. */
export function answer(world: World, line: Line, cmd: number, bytes: Uint8Array): void {
  try {
    line.send({ cmd, ...work(world, line, cmd, bytes) });
  } catch (error) {
    if (error instanceof Refusal) {
      line.send({ cmd, result: error.result, body: encode(replyMessage(cmd)!, error.body) });
      return;
    }
    console.error(`${cmdConfig[cmd] ?? cmd}:`, error);
    line.send({ cmd, result: UNKNOWN, body: empty });
  }
}
