/*
 * Answers one JSON request against a world: the command is encoded and run on a line that only
 * collects frames, and the last frame collected becomes the reply, with the earlier ones in its
 * `rl`. A session outlives its request when a successful login has put it under the sid in its
 * reply.
 */
import cmdConfig, { type CommandName, replyMessage } from '~/net/cmdConfig';
import { decode, encode } from '~/net/codec';
import { type Frame, Line } from './line';
import { OK } from './refusal';
import { answer } from './requests';
import type { World } from './world';

/** The game over plain HTTP: requests as JSON, and what would be pushed rides on the next reply. */

interface Session {
  line: Line;
  frames: Frame[];
}

const sessions = new WeakMap<World, Map<string, Session>>();

const record = ({ cmd, result, body }: Frame) => ({
  head: { cmd: cmdConfig[cmd] ?? cmd, result, sendTime: Date.now() },
  body: decode(replyMessage(cmd) ?? 'commonErrorBack', body),
});

export function play(
  world: World,
  { head, body }: { head?: { cmd?: unknown; sid?: unknown }; body?: object },
) {
  const name = String(head?.cmd) as CommandName;
  const cmd = cmdConfig[name];
  if (typeof cmd !== 'number') return undefined;
  const known = sessions.get(world) ?? new Map<string, Session>();
  sessions.set(world, known);

  const frames: Frame[] = [];
  // An unknown sid gets a new session, which is dropped after this reply unless a login succeeds.
  const session = known.get(String(head?.sid)) ?? {
    frames,
    line: new Line(
      frame => frames.push(frame),
      () => {},
    ),
  };
  answer(world, session.line, cmd, encode(name, body ?? {}));

  // Emptied in place, since the line goes on pushing into this same array.
  const all = session.frames.splice(0).map(record);
  const reply = all.pop();
  if (!reply) return undefined;
  if (name === 'login' && reply.head.result === OK) known.set((reply.body as { sid: string }).sid, session);
  return { ...reply, body: { ...reply.body, rl: all } };
}
