import { midnight } from '~/data/kit/days';
import { readItems } from '~/data/kit/textLists';
import { JoinWay, Post } from '~/data/legions';
import modelData from '~/data/modelData';
import type { CorpsDonateRow } from '~/data/rows';
import type { CorpsLogVo, CorpsPlayerVo, CorpsVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import { blank, type Player } from '../player';
import { Deed } from '../tables/CorpsLogs';
import type { World } from '../world';
import { takeWaiting } from './legionDays';
import { blankDays, weekOf } from './legionRecord';
import { sendUnclaimed } from './letters';
import { keepNewest } from './logs';
import { openBoxes } from './wars';

export { weekOf };

/**
 * Who belongs to which legion: said here alone. A player's record repeats the legion's id and name and the post in it,
 * and only this file writes them there.
 */

export interface Member {
  id: number;
  post: number;
  /** All that was ever given to the legion, and what on the day that begins at `day`. */
  given: number;
  today: number;
  day: number;
  /** When he came in. */
  since: number;
}

/** How a legion begins. What a feature keeps of it stands here as well; a kept legion gets what has come since. */
export const blankLegion = {
  id: 0,
  zone: 0,
  name: '',
  /** Colour of the flag, and the sign on it. */
  icon: 0,
  iconTitle: '',
  level: 1,
  exp: 0,
  notice: '',
  manifesto: '',
  joinWay: JoinWay.FREE as number,
  lvLimit: 1,
  founded: 0,
  members: [] as Member[],
  /** Who would like to come in, and since when. */
  applicants: [] as { id: number; at: number }[],
  /** What was given in the week that begins at `week`. */
  donate: 0,
  week: 0,
  log: [] as CorpsLogVo[],
  days: blankDays,
};
export type Legion = typeof blankLegion;

export type Look = Pick<Legion, 'name' | 'icon' | 'iconTitle'> & Partial<Legion>;

const MOST_LINES = 200;
const HOUR = 3600;

export const legionsOn = (world: World, zone: number): Legion[] =>
  Object.values(world.state.legions.all).filter(legion => legion.zone === zone);

/** The legion of a player, if any. */
export const legionOf = (world: World, { corpsId }: Pick<Player, 'corpsId'>): Legion | undefined =>
  world.state.legions.all[corpsId];

export const memberOf = ({ members }: Legion, userId: number): Member | undefined =>
  members.find(({ id }) => id === userId);
export const leaderOf = ({ members }: Legion): Member =>
  members.find(({ post }) => post === Post.LEADER) ?? members[0]!;

/** What a member's post allows. */
export const mayDo = (legion: Legion, userId: number, what: 'audit' | 'rename' | 'setJoin' | 'kick') =>
  modelData.getCorpsPositionsByPosition(memberOf(legion, userId)?.post ?? 0)?.[what] === 1;

export const hasRoom = ({ level, members }: Legion): boolean =>
  members.length < (modelData.getCorpsByLevel(level)?.memberCount ?? 0);

export const powerOf = (world: World, { members }: Legion): number =>
  members.reduce((sum, { id }) => sum + (world.state.players[id]?.capacity ?? 0), 0);

/** Writes into a player's record where he belongs; he is told of it. */
function note(world: World, userId: number, legion?: Legion): void {
  if (!world.state.players[userId]) return;
  world.edit(userId, them => {
    them.corpsId = legion?.id ?? 0;
    them.corpsName = legion?.name ?? '';
    them.own.legion.post = (legion && memberOf(legion, userId)?.post) ?? 0;
  });
}

/** Enters a line into what the legion remembers. */
export function remember(
  world: World,
  { log }: Legion,
  type: number,
  values: (string | number)[],
  time = world.seconds(),
): void {
  keepNewest(log, { type, param: values.join('|'), time }, MOST_LINES);
  world.save();
}

export const nameOf = (world: World, userId: number): string => world.state.players[userId]?.userName ?? '';

/** A new legion, with its founder at the head. No id is given twice. */
export function foundLegion(world: World, founder: number, look: Look, at = world.seconds()): Legion {
  const { legions } = world.state;
  const id = ++legions.last;
  const zone = world.state.players[founder].own.zone;
  const legion: Legion = { ...structuredClone(blankLegion), founded: at, ...look, id, zone };
  legions.all[id] = legion;
  remember(world, legion, Deed.FOUNDED, [nameOf(world, founder)], at);
  admit(world, legion, founder, Post.LEADER, at);
  return legion;
}

/** Lets a player in. Whoever asked to come in elsewhere has found a home. */
export function admit(
  world: World,
  legion: Legion,
  userId: number,
  post: number = Post.MEMBER,
  at = world.seconds(),
): void {
  for (const other of Object.values(world.state.legions.all))
    if (other.applicants.some(({ id }) => id === userId))
      other.applicants = other.applicants.filter(({ id }) => id !== userId);
  legion.members.push({ id: userId, post, given: 0, today: 0, day: 0, since: at });
  if (post !== Post.LEADER) remember(world, legion, Deed.JOINED, [nameOf(world, userId)], at);
  note(world, userId, legion);
}

/** Letter with what somebody leaves behind. */
const LEFT = 87;

/** Who goes gets what he has reached in the legion and not taken. */
function sendAfter(world: World, legion: Legion, userId: number): void {
  if (!world.state.players[userId]?.own.login) return;
  const time = world.seconds();
  world.edit(userId, them => {
    const boxes = unopenedBoxes(legion, them, time);
    const { legion: notes } = them.own;
    Object.assign(notes, {
      week: weekOf(time),
      boxes: [...boxesOf(them, time), ...boxes.map(({ id }) => id)],
    });
    const things = [
      ...takeWaiting(world, legion, them),
      ...boxes.map(({ rewards }) => rewards),
      ...openBoxes(world, legion, userId),
    ];
    sendUnclaimed(world, userId, { mail: LEFT, time }, things);
  });
}

/**
 * Takes a player out of his legion. The last one closes the door; a leader's place falls to whoever is next.
 * What the legion remembers of it is the caller's to say.
 */
export function takeOut(world: World, userId: number): Legion | undefined {
  const { all } = world.state.legions;
  const legion = Object.values(all).find(one => memberOf(one, userId));
  if (!legion) return undefined;
  sendAfter(world, legion, userId);
  const isLeader = memberOf(legion, userId)!.post === Post.LEADER;
  const heir = isLeader ? nextLeader(legion) : undefined;
  legion.members = legion.members.filter(({ id }) => id !== userId);
  legion.days.lent = legion.days.lent.filter(one => one.userId !== userId);
  if (!legion.members.length) delete all[legion.id];
  if (heir) setPost(world, legion, heir.id, Post.LEADER);
  note(world, userId);
  world.save();
  return legion;
}

/** Who would lead after the leader: a vice leader, else whoever has given most. */
export const nextLeader = ({ members }: Legion): Member | undefined =>
  members
    .filter(({ post }) => post !== Post.LEADER)
    .sort((a, b) => a.post - b.post || b.given - a.given)
    .at(0);

/**
 * Gives a member a post. A new leader takes the place of the old one, who is a plain member from then on; a leader who
 * steps back leaves the lead to whoever is next.
 */
export function setPost(world: World, legion: Legion, userId: number, post: number): void {
  if (post !== Post.LEADER && leaderOf(legion).id === userId) {
    const heir = nextLeader(legion);
    if (!heir) return;
    setPost(world, legion, heir.id, Post.LEADER);
  }
  const changed = legion.members.filter(
    member => member.id === userId || (post === Post.LEADER && member.post === Post.LEADER),
  );
  for (const member of changed) {
    member.post = member.id === userId ? post : Post.MEMBER;
    note(world, member.id, legion);
  }
  world.save();
}

/** Changes what everybody sees of a legion. */
export function rename(world: World, legion: Legion, look: Partial<Look>): void {
  Object.assign(legion, look);
  for (const { id } of legion.members) note(world, id, legion);
  world.save();
}

/** The legion gains experience; enough of it becomes levels. */
export function gainExp(world: World, legion: Legion, exp: number, at = world.seconds()): void {
  legion.exp += exp;
  for (;;) {
    const need = modelData.getCorpsByLevel(legion.level)?.groupExp;
    if (!need || legion.exp < need || !modelData.getCorpsByLevel(legion.level + 1)) break;
    legion.exp -= need;
    legion.level++;
    remember(world, legion, Deed.GREW, [legion.level], at);
  }
  world.save();
}

/** How far this week's gifts have come. */
export const progressOf = ({ week, donate }: Legion, now: number): number =>
  week === weekOf(now) ? donate : 0;

/** The boxes that a player has taken for the gifts of a moment's week, in whichever legion. */
export const boxesOf = ({ own: { legion: notes } }: Player, now: number): number[] =>
  notes.week === weekOf(now) ? [...notes.boxes] : [];

/** The boxes that he could open then. */
export function unopenedBoxes(legion: Legion, player: Player, at: number): { id: number; rewards: string }[] {
  const opened = boxesOf(player, at);
  return modelData
    .getCorpsDonateRewardsByLevel(legion.level)
    .flatMap(({ grade, fixedReward }, i) =>
      progressOf(legion, at) >= grade && !opened.includes(i + 1) ? { id: i + 1, rewards: fixedReward } : [],
    );
}

/** What a member gave on the day of a moment. */
export const givenToday = ({ day, today }: Member, now: number): number =>
  day === midnight(now) ? today : 0;

/** A member has given something in one of the ways of `CorpsDonates`, and earned that contribution. */
export function donate(
  world: World,
  legion: Legion,
  member: Member,
  { exp, grade }: CorpsDonateRow,
  contribution: number,
  at = world.seconds(),
): void {
  member.today = givenToday(member, at) + contribution;
  member.day = midnight(at);
  member.given += contribution;
  legion.donate = progressOf(legion, at) + grade;
  legion.week = weekOf(at);
  remember(world, legion, Deed.GAVE, [nameOf(world, member.id), exp, grade], at);
  gainExp(world, legion, exp, at);
}

/** Who has left a legion must wait for an hour. */
export const isResting = ({ own }: Player, now: number): boolean =>
  now >= own.legion.left && now - own.legion.left < HOUR;

/** Whether a player could come in. */
export const fits = (legion: Legion, { level }: Pick<Player, 'level'>): boolean =>
  hasRoom(legion) && level >= legion.lvLimit;

/** A legion as others see it; `viewer` has applied or not. */
export function shownLegion(world: World, legion: Legion, viewer = 0): CorpsVo {
  const { id, zone, applicants, members, days, log: _log, founded: _founded, week: _week, ...plain } = legion;
  const { waves, lowerLimit, upperLimit } = days;
  const leader = world.state.players[leaderOf(legion).id];
  return {
    ...blank('CorpsVo'),
    ...plain,
    ...{ waves, lowerLimit, upperLimit },
    corpsId: id,
    serverId: zone,
    memberNum: members.length,
    donate: progressOf(legion, world.seconds()),
    power: powerOf(world, legion),
    request: applicants.some(one => one.id === viewer),
    leadPlayerVo: leader && cardOf('SimplePlayerVo', leader, world),
  };
}

/** A member, or somebody who would like to be one, as the legion sees him. */
export function shownMember(world: World, userId: number, member?: Member): CorpsPlayerVo {
  return {
    ...cardOf('CorpsPlayerVo', world.state.players[userId], world),
    post: member?.post ?? 0,
    contribution: member?.given ?? 0,
    contributionToday: member ? givenToday(member, world.seconds()) : 0,
  };
}

/** A price such as "2_10002_500". */
export const priceOf = (config: number) => readItems(modelData.getConfigById(config)?.value)[0];
