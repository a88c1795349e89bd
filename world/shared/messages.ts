import { channels } from '~/data/talk';
import type { ChatInfoVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import { blank, type Player } from '../player';
import type { World } from '../world';
import { keepNewest } from './logs';

/** What is said in the world: the newest messages of each circle of listeners. */

export { channels };

const MOST_KEPT = 100;
/** What was said longer ago is no news: who is there reads it after the next sign-in. */
const FRESH = 600;

/** Who hears a message. */
export const circles = {
  everybody: 'everybody',
  server: (zone: number) => `server ${zone}`,
  /** Calls for help on a server: among the talk they would push it out. */
  calls: (zone: number) => `server ${zone} calls`,
  legion: (id: number) => `legion ${id}`,
  pair: (one: number, other: number) => `pair ${Math.min(one, other)} ${Math.max(one, other)}`,
};

/** A message as it is kept; what is shown of its sender is looked up when somebody hears it. */
export type Message = Pick<
  ChatInfoVo,
  'id' | 'channel' | 'userId' | 'time' | 'type' | 'tpId' | 'msg' | 'param1' | 'param2'
>;

const belongs = (me: Player, circle: string): boolean => {
  const [kind, ...ids] = circle.split(' ');
  if (kind === 'pair') return ids.includes(String(me.userId));
  if (kind === 'legion') return me.corpsId === Number(ids[0]);
  return kind === 'everybody' || me.own.zone === Number(ids[0]);
};

const isHeard = (me: Player, { userId }: Message): boolean => !me.own.blocked.includes(userId);

/** The message with its sender's card. */
function shown(world: World, message: Message): ChatInfoVo {
  const sender = world.state.players[message.userId];
  return {
    ...(sender ? cardOf('ChatInfoVo', sender, world) : blank('ChatInfoVo')),
    ...message,
  } as ChatInfoVo;
}

/** Says something to a circle. A private message isn't sent back to its writer: the game shows it by itself. */
export function say(world: World, circle: string, said: Partial<Message> & Pick<Message, 'channel'>): void {
  const { state } = world;
  const message: Message = {
    userId: 0,
    type: 1,
    tpId: 0,
    msg: '',
    param1: '',
    param2: '',
    time: world.seconds(),
    ...said,
    id: ++state.lastMessage,
  };
  state.messages[circle] ??= [];
  keepNewest(state.messages[circle], message, MOST_KEPT);
  world.save();
  if (message.time < world.seconds() - FRESH) return;
  const msgList = [shown(world, message)];
  for (const [id, line] of world.lines) {
    const isEcho = message.channel === channels.private && message.userId === id;
    const listener = state.players[id];
    if (!isEcho && belongs(listener, circle) && isHeard(listener, message))
      line.push('updateChatInfo', { msgList });
  }
}

/** Announces a row of `MsgTemplates`. Its values are written as "kind|value": 6 for a text, 15 for a thing. */
export const announce = (
  world: World,
  tpId: number,
  values: string[],
  circle: string = circles.everybody,
): void => say(world, circle, { channel: channels.system, tpId, msg: values.join('&') });

/** What will be said at a moment. */
export interface Planned {
  at: number;
  circle: string;
  said: Partial<Message> & Pick<Message, 'channel'>;
}

/** Says something some seconds from now. No timer runs: what anybody asks after that brings it out. */
export function sayLater(
  world: World,
  circle: string,
  said: Planned['said'],
  [from, to]: readonly [number, number],
): void {
  world.state.planned.push({
    at: world.seconds() + Math.round(from + (to - from) * Math.random()),
    circle,
    said,
  });
}

export function sayWhatIsDue(world: World): void {
  const { state } = world;
  const now = world.seconds();
  const due = state.planned.filter(({ at }) => at <= now);
  if (!due.length) return;
  state.planned = state.planned.filter(({ at }) => at > now);
  for (const { circle, said } of due) say(world, circle, said);
}

/** What a player has heard of late, on one channel or on all. */
export const heardBy = (world: World, me: Player, channel = 0): ChatInfoVo[] =>
  Object.entries(world.state.messages)
    .filter(([circle]) => belongs(me, circle))
    .flatMap(([, messages]) => messages)
    .filter(message => (!channel || message.channel === channel) && isHeard(me, message))
    .sort((a, b) => a.id - b.id)
    .map(message => shown(world, message));
