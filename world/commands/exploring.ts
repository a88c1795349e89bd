import { restore } from '~/data/kit/restore';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { LookforRow } from '~/data/rows';
import type { LookForVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import { type Handlers, RESULT } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { meetSomebody } from '../shared/encounters';
import { note } from '../shared/logs';
import { channels, circles, say } from '../shared/messages';
import { moments } from '../shared/moments';
import { anyOf } from '../shared/odds';
import { give, pay } from '../things';
import { opensAt } from '../wear';
import type { World } from '../world';

const FUNCTION = 7;
/** Attempts, and seconds until one comes back. */
const MOST_ATTEMPTS = 5;
const ATTEMPT_EVERY = 7200;
/** Events that can wait at once, and how often an attempt brings one. */
const SLOTS = 5;
const EVENTS = 0.6;
/** Seconds for which they wait; bandits wait longer once friends were called. */
const LASTS = 900;
const CALLED_LASTS = 6 * 3600;

const BANDITS = 1;
const PARTY = 3;
const MOST_REWARDS = 5;
/** Seconds until friends can be called again. */
const CALL_PAUSE = 9;
/** One of the world's people looks in each minute, and every other one helps. */
const HELP_EVERY = 60;
const HELPS = 0.5;

const NONE = -1;
const none = { [RESULT]: NONE };
const NO_BANDITS = -2;
const TOO_SOON = -3;
const JOINED = -3;

/** Rows of `MsgTemplates` and `GameLogs`; the log of exploring. */
const CALL = 10301;
const BOUGHT = 3001;
const FOUND = 3002;
const LOG = 3;

type Find = Player['own']['finds'][number];

const rowOf = ({ cid }: Find): LookforRow => modelData.getlookforsByid(cid)!;
const isOpen = ({ members }: Find): boolean => members.length < PARTY;

const shown = (world: World, { id, cid, endTime, members }: Find): LookForVo => ({
  id,
  cid,
  endTime,
  joinKillBanditUserList: members.map(userId => cardOf('SimplePlayerVo', world.state.players[userId], world)),
});

/** What was found in a list of things, as a value of the log. */
const value = (rewards: string): string => readItems(rewards).map(({ id, num }) => `15|${id}_${num}`)[0];

/** Enters somebody into a party. The last one wins: everybody who still may gets the reward. */
function join(world: World, find: Find, userId: number): void {
  find.members.push(userId);
  if (isOpen(find)) return;
  find.endTime = world.seconds() + LASTS;
  const { rewards, eventIcon } = rowOf(find);
  for (const member of find.members) {
    if (!world.state.players[member].own.login) continue;
    world.edit(member, them => {
      if (them.playerLog!.killBanditTimes >= MOST_REWARDS) return;
      them.playerLog!.killBanditTimes++;
      give(them, rewards);
      note(them, LOG, FOUND, [`8|${eventIcon}`, value(rewards)], world.seconds());
    });
  }
}

/**
 * Brings what a player has found up to the present: helpers have come, and what was too long ago is gone. A party that was
 * whole by then is paid: a refusal after it would undo that for one of them alone, so the result is answered instead.
 */
function catchUp(me: Player, world: World): Find[] {
  const now = world.seconds();
  const people = world.players().filter(({ own }) => !own.login && own.zone === me.own.zone);
  for (const find of me.own.finds) {
    if (!find.called || !isOpen(find)) continue;
    const name = `raid ${me.userId} ${find.id}`;
    for (const { chance } of moments(name, HELP_EVERY, find.called, Math.min(now, find.endTime))) {
      const helper = anyOf(people, chance)?.userId;
      if (helper && isOpen(find) && !find.members.includes(helper) && chance() < HELPS)
        join(world, find, helper);
    }
    find.called = now;
  }
  me.own.finds = me.own.finds.filter(({ endTime }) => endTime > now);
  return me.own.finds;
}

/** Bandits whom a player has found. */
function raidOf(world: World, userId: number, id: number): Find | undefined {
  if (!world.state.players[userId]) return undefined;
  return world.edit(userId, them => {
    const find = catchUp(them, world).find(one => one.id === id);
    return find && rowOf(find).eventType === BANDITS ? { ...find, members: [...find.members] } : undefined;
  });
}

/** Who follows a call to bandits finds a place there. */
export const needsHelp = (world: World, finder: number, id: number): boolean => {
  const find = raidOf(world, finder, id);
  return !!find && isOpen(find);
};

function spendAttempt({ playerLog }: Player, now: number): void {
  const log = playerLog!;
  const { lookForTimes, lastLookForRecoverTime } = log;
  const { count, since } = restore(lookForTimes, lastLookForRecoverTime, MOST_ATTEMPTS, ATTEMPT_EVERY, now);
  if (!count) refuse(NONE);
  Object.assign(log, { lookForTimes: count - 1, lastLookForRecoverTime: since });
}

/** Exploring the land, and what happens there. */
export const exploring: Handlers = {
  /** Others hear of a player's bandits while the party needs somebody; who belongs to it also when it has won. */
  getLookForInfo(me, { id, targetUserId }, world) {
    if (!targetUserId) return { list: catchUp(me, world).map(find => shown(world, find)) };
    const find = raidOf(world, targetUserId, id);
    const isTold = !!find && (isOpen(find) || find.members.includes(me.userId));
    return isTold ? { list: [shown(world, find)] } : none;
  },

  lookFor(me, { type }, world) {
    const now = world.seconds();
    const place = Object.values(modelData.getLookforShows() ?? {}).find(row => row.type === type) ?? refuse();
    const isEarly = me.level < opensAt(FUNCTION);
    if (isEarly || me.title < place.titleLimit) refuse(NO_BANDITS);
    spendAttempt(me, now);
    meetSomebody(me);
    const finds = catchUp(me, world);
    if (finds.length < SLOTS && Math.random() < EVENTS) {
      const events = Object.values(modelData.data?.Lookfors ?? {}).filter(
        row => Math.floor(row.id / 100) === type,
      );
      const { id: cid, eventType } = anyOf(events)!;
      const members = eventType === BANDITS ? [me.userId] : [];
      const find = { id: ++me.own.lastId, cid, endTime: now + LASTS, members, called: 0 };
      finds.push(find);
      return { info: shown(world, find) };
    }
    const things = place.show.split(',');
    const thing = anyOf(things)!;
    note(me, LOG, FOUND, [`8|${modelData.getlookforsByid(10)?.eventIcon}`, value(thing)], now);
    return { itemVoList: give(me, thing) };
  },

  /** Takes one of the things of an offer, or a place in the party of the player who found bandits. */
  getLookForReward(me, { id, targetUserId }, world) {
    if (targetUserId) {
      const find = raidOf(world, targetUserId, id);
      if (find?.members.includes(me.userId)) return { [RESULT]: JOINED };
      if (!find || !isOpen(find)) return none;
      world.edit(targetUserId, them => join(world, them.own.finds.find(one => one.id === id)!, me.userId));
      return undefined;
    }
    const { finds } = me.own;
    const find = finds.find(one => one.id === id && one.endTime > world.seconds()) ?? refuse(NONE);
    const { eventType, eventIcon, cost, rewards } = rowOf(find);
    if (eventType === BANDITS) refuse(NONE);
    pay(me, cost);
    finds.splice(finds.indexOf(find), 1);
    const things = rewards.split(',');
    const thing = anyOf(things)!;
    note(
      me,
      LOG,
      BOUGHT,
      [`8|${eventIcon}`, `16|${readItems(cost)[0]?.num ?? 0}`, value(thing)],
      world.seconds(),
    );
    return { itemVoList: give(me, thing) };
  },

  /** Calls friends, who read it in the chat. */
  lookForSeekHelp(me, { id }, world) {
    const now = world.seconds();
    const find = catchUp(me, world).find(one => one.id === id);
    if (!find) return none;
    const { eventType, eventIcon } = rowOf(find);
    if (eventType !== BANDITS) return { [RESULT]: NO_BANDITS };
    if (!isOpen(find)) return none;
    if (now - me.playerLog!.lastLookForSeekHelpTime < CALL_PAUSE) return { [RESULT]: TOO_SOON };
    me.playerLog!.lastLookForSeekHelpTime = now;
    if (!find.called) Object.assign(find, { called: now, endTime: now + CALLED_LASTS });
    say(world, circles.calls(me.own.zone), {
      channel: channels.tasks,
      type: 3,
      userId: me.userId,
      tpId: CALL,
      msg: `8|${eventIcon}`,
      param1: String(me.userId),
      param2: String(id),
    });
    return undefined;
  },
};
