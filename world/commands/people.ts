import { Call, channels, LONGEST, maySpeak } from '~/data/talk';
import { cardOf } from '../card';
import { publicLog } from '../events/publicLogs';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { legionOf } from '../shared/legions';
import { circles, heardBy, say, sayLater } from '../shared/messages';
import { anyOf } from '../shared/odds';
import { recruitLog } from '../shared/wanderers';
import type { World } from '../world';
import { needsHelp } from './exploring';

const RECRUITS = 1;

const NOBODY = -1;
const AWAY = -2;
const TOO_SOON = -4;
const REPEATED = -10;
/** Seconds between a player's messages, and until the same people can be told the same again. */
const PAUSE = 3;
const AGAIN = 60;

/** Seconds in which the world's own people answer, and what. */
const ANSWERED = [2, 6] as const;
const answers = [
  '在呢，刚从竞技场回来。',
  '哈哈，说得对！',
  '等我打完这一关就来。',
  '你的队伍越来越强了。',
  '好，回头见！',
  '我正缺金币呢……',
];

/** Who hears a message of the player on that channel; nobody where players don't write. */
function listeners(me: Player, channel: number, receiver: number): string | undefined {
  if (channel === channels.world) return circles.server(me.own.zone);
  if (channel === channels.servers) return circles.everybody;
  if (channel === channels.legion && me.corpsId) return circles.legion(me.corpsId);
  return channel === channels.private ? circles.pair(me.userId, receiver) : undefined;
}

function checkPartner(me: Player, receiver: number, world: World): Player {
  const them = world.state.players[receiver];
  if (!them || receiver === me.userId) refuse(NOBODY);
  if (cardOf('FriendVo', them, world).logoutTime) refuse(AWAY);
  return them;
}

/** One of the world's people in the player's legion, who is there. Not everything that is said has an answer. */
function someMember(me: Player, world: World): Player | undefined {
  const there = (legionOf(world, me)?.members ?? []).flatMap(({ id }) => {
    const one = world.state.players[id];
    return one.own.login || cardOf('FriendVo', one, world).logoutTime ? [] : one;
  });
  return there[Math.floor(2 * there.length * Math.random())];
}

/** What people say, and what is noted of their doings. */
export const people: Handlers = {
  chatSend(me, { channel, receiver, msg }, world) {
    const circle = listeners(me, channel, receiver);
    const length = [...msg].length;
    if (!circle || !msg.trim() || length > LONGEST || !maySpeak(me)) refuse(UNKNOWN);
    const partner = channel === channels.private ? checkPartner(me, receiver, world) : undefined;
    const now = world.seconds();
    if (now - me.own.said.at < PAUSE) refuse(TOO_SOON);
    const last = world.state.messages[circle]?.findLast(({ userId }) => userId === me.userId);
    if (last?.msg === msg && Math.abs(now - last.time) < AGAIN) refuse(REPEATED);
    me.own.said.at = now;
    say(world, circle, { channel, userId: me.userId, msg });
    const listener = channel === channels.legion ? someMember(me, world) : partner;
    if (listener && !listener.own.login) {
      const answer = anyOf(answers)!;
      sayLater(world, circle, { channel, userId: listener.userId, msg: answer }, ANSWERED);
    }
    return undefined;
  },

  /** Of the calls to bandits only those that still lead somewhere. */
  getChatMessage: (me, { channel }, world) => ({
    msgList: heardBy(world, me, channel).filter(
      ({ type, param1, param2 }) => type !== Call.Raid || needsHelp(world, Number(param1), Number(param2)),
    ),
  }),

  /** All can read who recruited whom, and the logs of some events; any other is the player's own. The newest line first. */
  getGameLog: ({ own }, { type }, world) => ({
    logs:
      type === RECRUITS ? recruitLog(world) : (publicLog(world, type) ?? (own.logs[type] ?? []).toReversed()),
  }),
};
