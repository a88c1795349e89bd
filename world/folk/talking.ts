import { infoOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import { Call, channels } from '~/data/talk';
import { awaySince } from '../card';
import type { Player } from '../player';
import { inhabited } from '../servers';
import { isWatched } from '../shared/legionDays';
import { readers } from '../shared/letters';
import { circles, say } from '../shared/messages';
import { type Doing, moments } from '../shared/moments';
import { anyOf } from '../shared/odds';
import { BEFORE_FIRST, PER_CHAPTER } from '../tables/road';
import type { World } from '../world';
import { atHome, between, toFriends } from './lines';

/**
 * A few times a day the world's own people talk and call for help, and what one of them has achieved is told to his
 * server.
 */

const HOUR = 3600;
const TALK = 4 * HOUR;
const FAR_TALK = 8 * HOUR;
const NEWS = 5 * HOUR;
const TO_FRIEND = 40 * HOUR;
const RAIDS = 2 * HOUR;
const RAID_LASTS = 6 * HOUR;
const STAGES = 8 * HOUR;
/** Seconds until somebody answers, and what the longest talk takes. */
const PAUSE = 50;
const LONGEST = 5 * PAUSE;
/** Before this hour nobody talks. */
const MORNING = 8;
/** From this level on what somebody does is worth telling, and from this star on what he finds. */
const KNOWN = 50;
const RARE = 5;

const isDay = (at: number): boolean => new Date(1000 * at).getHours() >= MORNING;

/** Who of them is there at a moment, on one server or on any. */
const peopleAt = (world: World, at: number, zone?: number): Player[] =>
  world
    .players()
    .filter(one => !one.own.login && (!zone || one.own.zone === zone) && !awaySince(one, world, at));

/** Two of them talk in turns. Their talks follow one another, so that none comes again soon. */
function chat(
  world: World,
  talks: readonly (readonly string[])[],
  { every, zone }: { every: number; zone?: number },
  from: number,
  to: number,
): Doing[] {
  const [circle, channel] = zone
    ? [circles.server(zone), channels.world]
    : [circles.everybody, channels.servers];
  return moments(`talk ${circle}`, every, from - LONGEST, to).flatMap(({ at, chance }) => {
    if (!isDay(at)) return [];
    const people = peopleAt(world, at, zone);
    const first = anyOf(people, chance);
    const pair = [
      first,
      anyOf(
        people.filter(one => one !== first),
        chance,
      ),
    ];
    const number = Math.floor(at / every) + (zone ?? 0) * 17;
    return talks[number % talks.length].flatMap((msg, i) => {
      const { userId } = pair[i % 2] ?? {};
      const time = at + i * PAUSE;
      if (!userId || time <= from || time > to) return [];
      return { at: time, does: () => say(world, circle, { channel, userId, msg, time }) };
    });
  });
}

const isRare = (id: number): boolean => (infoOf(id)?.star ?? 0) >= RARE;
const wornBy = ({ stanceList, equipmentList }: Player) =>
  equipmentList.filter(({ id }) => stanceList[0].equipment.includes(id));
const heroesOf = ({ stanceList, generalList }: Player) =>
  stanceList.flatMap(({ generalId }) => generalList.find(({ id }) => id === generalId) ?? []);

/** Great moments by their rows of `MsgTemplates`, and what each may tell of somebody. */
const feats: readonly (readonly [template: number, of: (one: Player) => string[]])[] = [
  [10004, ({ instanceVo }) => [`2|${Math.floor((instanceVo!.instanceCityId - BEFORE_FIRST) / PER_CHAPTER)}`]],
  [10003, one => wornBy(one).flatMap(({ equipmentId: id }) => (isRare(id) ? `13|${id}_0` : []))],
  [
    10002,
    one =>
      heroesOf(one).flatMap(({ generalXmlId: id, reincarnateLevel: grade }) =>
        grade ? `12|${id}_${10 * grade}` : [],
      ),
  ],
  [10001, one => heroesOf(one).flatMap(({ generalXmlId: id }) => (isRare(id) ? `12|${id}_0` : []))],
];

function tellNews(world: World, zone: number, at: number, chance: () => number): void {
  const [tpId, of] = feats[Math.floor(at / NEWS) % feats.length];
  const told = peopleAt(world, at, zone).flatMap(one =>
    one.level < KNOWN ? [] : of(one).map(what => `6|${one.userName}&${what}`),
  );
  const msg = anyOf(told, chance);
  if (msg) say(world, circles.server(zone), { channel: channels.system, tpId, msg, time: at });
}

/** One of a player's friends writes to him. */
function write(world: World, userId: number, at: number, chance: () => number): void {
  const ids = new Set(world.state.players[userId].own.friends.map(({ id }) => id));
  const friend = anyOf(
    peopleAt(world, at).filter(one => ids.has(one.userId)),
    chance,
  );
  const msg = toFriends[Math.floor(at / TO_FRIEND) % toFriends.length];
  if (friend)
    say(world, circles.pair(userId, friend.userId), {
      channel: channels.private,
      userId: friend.userId,
      msg,
      time: at,
    });
}

/** Two are fighting bandits, and look for a third. */
export function callToRaid(world: World, { userId, own }: Player, helper: Player, time: number): void {
  const { id: cid, eventIcon } = Object.values(modelData.data!.Lookfors!).find(row => row.eventType === 1)!;
  const id = own.lastId + 1;
  const find = { id, cid, endTime: time + RAID_LASTS, members: [userId, helper.userId], called: 0 };
  world.edit(userId, them => {
    them.own.lastId = id;
    them.own.finds = [...them.own.finds.filter(({ endTime }) => endTime > time), find];
  });
  say(world, circles.calls(own.zone), {
    channel: channels.tasks,
    type: Call.Raid,
    userId,
    tpId: 10301,
    msg: `8|${eventIcon}`,
    param1: String(userId),
    param2: String(id),
    time,
  });
}

/** A member calls his legion to its stage of heroes. */
export function callToStage(world: World, { userId, corpsId }: Player, time: number): void {
  const msg = '公会驻地缺一位援军！';
  say(world, circles.legion(corpsId), { channel: channels.tasks, type: Call.Legion, userId, msg, time });
}

/** There are always raids to join, and players hear of their legion's stage. */
function calls(world: World, from: number, to: number): Doing[] {
  const happens = (name: string, every: number, does: (at: number, chance: () => number) => void) =>
    moments(name, every, from, to).flatMap(({ at, chance }) =>
      isDay(at) ? { at, does: () => does(at, chance) } : [],
    );
  const raids = inhabited.map(zone =>
    happens(`raid ${zone}`, RAIDS, (at, chance) => {
      const people = peopleAt(world, at, zone);
      const caller = anyOf(people, chance);
      const helper = anyOf(
        people.filter(one => one !== caller),
        chance,
      );
      if (caller && helper) callToRaid(world, caller, helper, at);
    }),
  );
  const stages = Object.values(world.state.legions.all).map(legion =>
    happens(`stage ${legion.id}`, STAGES, (at, chance) => {
      const members = peopleAt(world, at).filter(({ corpsId }) => corpsId === legion.id);
      const caller = isWatched(world, legion) && anyOf(members, chance);
      if (caller) callToStage(world, caller, at);
    }),
  );
  return [...raids, ...stages].flat();
}

export const talk = (world: World, from: number, to: number): Doing[] => [
  ...chat(world, between, { every: FAR_TALK }, from, to),
  ...calls(world, from, to),
  ...readers(world).flatMap(userId =>
    moments(`friend of ${userId}`, TO_FRIEND, from, to).flatMap(({ at, chance }) =>
      isDay(at) ? { at, does: () => write(world, userId, at, chance) } : [],
    ),
  ),
  ...inhabited.flatMap(zone => [
    ...chat(world, atHome, { every: TALK, zone }, from, to),
    ...moments(`news ${zone}`, NEWS, from, to).flatMap(({ at, chance }) =>
      isDay(at) ? { at, does: () => tellNews(world, zone, at, chance) } : [],
    ),
  ]),
];
