import { randomBytes } from 'node:crypto';
import { midnight, offsetAt } from '~/data/kit/days';
import { encode } from '~/net/codec';
import type { login } from '~/net/messages.generated';
import { newPlayer } from './accounts';
import { shipNews } from './commands/goldRoad';
import { noteThere } from './events/ledger';
import { offerLeap } from './events/loopGifts';
import { openEvents } from './events/schedule';
import { goalsOf } from './events/titleGoals';
import type { Line } from './line';
import type { Player } from './player';
import { LEAST_REST, payRest } from './progress';
import { refuse, TAKEN_OVER } from './refusal';
import { HOME, isOpen } from './servers';
import { newsOf } from './shared/captives';
import { isWinged, wingsFor } from './shared/wings';
import type { World } from './world';

const SIGNATURE_EXPIRED = -120;
const LONGEST_ID = 40;
/** Sample accounts that have a role before they first sign in. */
const samples = new Set(['guide', 'mid', 'late', 'max']);

const findPlayer = (world: World, login: string, zone: number): Player | undefined =>
  world.players().find(({ own }) => own.login === login && own.zone === zone);

export const playerOf = (world: World, login: string, zone = HOME): Player =>
  findPlayer(world, login, zone) ?? newPlayer(world, login, zone);

interface Identity {
  openid?: unknown;
  access_token?: unknown;
  token?: unknown;
  openkey?: unknown;
}

/** The account that a channel vouches for by its token: there are those of the development page's hosts. */
function accountOf({ openid, access_token, token, openkey }: Identity): string {
  const proof = access_token ?? token ?? openkey;
  if (proof === undefined) return String(openid ?? '');
  const [, name = ''] = /^dev-(\w+)$/.exec(String(proof)) ?? [];
  return name === 'new' || samples.has(name) ? name : '';
}

/** The login server's answer to a channel identity. Any id is an account, but only while developing. */
export function exchange(world: World, identity: Identity): object {
  const login = accountOf(identity);
  if (!world.isDevelopment || !login || login.length > LONGEST_ID) return { retcode: SIGNATURE_EXPIRED };
  const { accId, secret } = world.accountOf(login);
  if (samples.has(login)) playerOf(world, login);
  const roles = world.players().filter(({ own }) => own.login === login);
  return {
    retcode: 200,
    roleInfo: roles.map(({ own, userId, lastLoginTime, level, vipLv }) => ({
      serverId: own.zone,
      roleId: String(userId),
      time: lastLoginTime,
      level,
      vipLv,
    })),
    secret,
    bindStatus: 0,
    // What the player names where he asks for help
    bindCode: accId.toUpperCase(),
    isNew: roles.length ? 0 : 1,
    accId,
  };
}

/** How long the player has been here today, told at the next login. */
function countTime(me: Player, world: World): void {
  const now = world.seconds();
  me.todayOnlineTime += Math.max(0, now - Math.max(me.own.seen, midnight(now)));
}

/** Opens a session on a game server: binds the role to the line and answers its whole record. */
export function signIn(world: World, line: Line, { secret, serverId }: login): Uint8Array {
  const account = world.state.accounts.find(one => one.secret === secret);
  if (!account || !isOpen(serverId)) return refuse();
  const { userId } = playerOf(world, account.login, serverId);

  const other = world.lines.get(userId);
  if (other && other !== line) {
    other.push('commonCode', { code: TAKEN_OVER });
    other.isTakenOver = true;
  }
  if (line.userId !== userId) signOut(world, line);
  line.userId = userId;
  world.lines.delete(userId);

  const { lastLoginTime, own: before } = world.state.players[userId];
  // Who signs in again on the same line has been told of everything
  const seen = other === line ? world.seconds() : before.seen;
  world.edit(userId, me => {
    const now = world.seconds();
    if (other) countTime(me, world);
    if (me.lastLoginTime < midnight(now)) offerLeap(me, world.day(me), now);
    me.lastLoginTime = me.own.seen = now;
    noteThere(me);
    // Who was away for a moment is paid by the heartbeat, like who stays
    const isBack = now - seen >= LEAST_REST;
    me.offlineLoot = isBack ? payRest(me, now, isWinged(me, world)) : { itemVoList: [], time: 0 };
  });
  world.lines.set(userId, line);

  const me = world.state.players[userId];
  const { own: _, ...record } = me;
  return encode('loginBack', {
    ...record,
    timeLimitTaskList: goalsOf(me),
    ...wingsFor(me, world),
    ...newsOf(world, userId, seen),
    ...shipNews(me, world.seconds()),
    sid: randomBytes(8).toString('hex'),
    serverDate: world.now(),
    utcOffset: String(offsetAt(world.seconds())),
    openDays: world.day(me),
    serverOpenTime: Math.floor(world.opened(me)),
    lastLoginTime,
    activityConfigList: openEvents(world, me),
    ip: '127.0.0.1',
  });
}

/** The line is closed: who was signed in on it is away from now on. */
export function signOut(world: World, line: Line): void {
  const { userId } = line;
  if (!userId || world.lines.get(userId) !== line) return;
  world.lines.delete(userId);
  world.edit(userId, me => {
    countTime(me, world);
    me.own.seen = world.seconds();
  });
}
