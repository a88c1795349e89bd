import { DAY } from '~/data/kit/days';
import { JoinWay, Post } from '~/data/legions';
import modelData from '~/data/modelData';
import { cardOf } from '../card';
import type { Player } from '../player';
import { HOME, inhabited } from '../servers';
import { crown } from '../shared/firstLegion';
import { daysOf, lentBy, openBag, openChests, reachStage } from '../shared/legionDays';
import {
  admit,
  donate,
  foundLegion,
  hasRoom,
  type Legion,
  type Look,
  legionOf,
  legionsOn,
  setPost,
  takeOut,
  weekOf,
} from '../shared/legions';
import { phaseOf } from '../shared/phases';
import { chooseAnew, crossWar, homeWar, theatreOf } from '../shared/wars';
import type { World } from '../world';

interface Sample extends Look {
  /** Members among the world's own people. */
  count: number;
  /** Its leader hasn't been there for some days. */
  isLeft?: boolean;
  /** So many more would like to come in. */
  asking?: number;
}

const ICONS = 4;
const LED = '凌云公会';
const SMALL = '星火公会';

/** The legions of each server that has people; the first ones, where there are fewer people. */
const samples: Sample[] = [
  {
    name: LED,
    icon: 0,
    iconTitle: '云',
    level: 5,
    exp: 900,
    donate: 130,
    joinWay: JoinWay.APPROVAL,
    lvLimit: 30,
    notice: '每天捐献，一起打领地战。新人有问题随时问！',
    manifesto: '同行千里，共赴凌云。',
    count: 10,
    asking: 3,
  },
  { name: SMALL, icon: 1, iconTitle: '星', manifesto: '小而温暖，慢慢来。', count: 5, isLeft: true },
  { name: '满江红', icon: 3, iconTitle: '满', manifesto: '人已满，心相连。', count: 10 },
  { name: '四海堂', icon: 2, iconTitle: '海', level: 2, manifesto: '四海之内皆兄弟。', count: 6 },
  {
    name: '问剑阁',
    icon: 3,
    iconTitle: '剑',
    level: 4,
    joinWay: JoinWay.APPROVAL,
    lvLimit: 20,
    manifesto: '以剑会友。',
    count: 5,
  },
  { name: '天下盟', icon: 0, iconTitle: '盟', level: 6, lvLimit: 120, manifesto: '只招高手。', count: 5 },
  { name: '田园居', icon: 2, iconTitle: '田', manifesto: '种田养花，偶尔打架。', count: 4 },
  {
    name: '夜行人',
    icon: 1,
    iconTitle: '夜',
    joinWay: JoinWay.APPROVAL,
    manifesto: '夜里上线的看过来。',
    count: 3,
  },
];

/** The same under other names, for the other servers. */
const elsewhere = [
  '铁血丹心',
  '春秋阁',
  '白鹭洲',
  '万里行',
  '龙门客栈',
  '青山不老',
  '金戈铁马',
  '一叶舟',
  '紫气东来',
  '沧海盟',
  '落日城',
  '清风徐来',
];

/** The sample accounts and their places. Others hold these until an account first signs in. */
const seats: Record<string, [legion: string, post: number]> = {
  max: [LED, Post.LEADER],
  late: [LED, Post.VICE],
  mid: [SMALL, Post.MEMBER],
};

/** Share of a server's people who have a legion. */
const SETTLED = 0.8;

/** Lets the people of each server found their legions. Players who are there already find their places in them. */
export function sampleLegions(world: World): void {
  const names = [...elsewhere];
  for (const zone of new Set(world.players().map(({ own }) => own.zone))) {
    const people = world.players().filter(({ own }) => !own.login && own.zone === zone);
    let left = Math.floor(SETTLED * people.length);
    for (const sample of samples) {
      if (left < sample.count) continue;
      left -= sample.count;
      const name = zone === HOME ? undefined : names.shift();
      // Where servers meet, the flags of their first legions differ
      const icon = (sample.icon + inhabited.indexOf(zone as never)) % ICONS;
      settle(world, people, name ? { ...sample, name, icon, iconTitle: name[0]! } : sample);
    }
  }
  for (const me of world.players())
    if (me.own.login && !legionOf(world, me)) takeSeat(world, me.userId, me.own.login);
}

/** Takes as many of these people as a legion has members. */
function settle(world: World, people: Player[], { count, isLeft, asking = 0, ...look }: Sample): void {
  const able = people.filter(({ level }) => level >= (look.lvLimit ?? 1));
  const leader = able.find(one => isAway(one, world) === !!isLeft) ?? able[0];
  if (!leader) return;
  const now = world.seconds();
  // A sample account may have founded it for itself
  const known = legionsOn(world, leader.own.zone).find(({ name }) => name === look.name);
  const legion = known ?? foundLegion(world, leader.userId, look, now - 15 * DAY);
  if (known) {
    Object.assign(known, look);
    admit(world, known, leader.userId, Post.MEMBER, now - 10 * DAY);
  }
  take(people, leader);
  for (const one of able.filter(them => them !== leader).slice(0, count - 1)) {
    admit(world, legion, one.userId, Post.MEMBER, now - 10 * DAY);
    take(people, one);
  }
  if (legion.members.length > 3) setPost(world, legion, legion.members[1]!.id, Post.VICE);
  const waiting = asking ? people.filter(({ level }) => level >= legion.lvLimit).slice(-asking) : [];
  legion.applicants = waiting.map(({ userId }) => ({ id: userId, at: now - 3600 }));
  remind(world, legion);
}

const take = (people: Player[], one: Player): void => void people.splice(people.indexOf(one), 1);

const isAway = (one: Player, world: World): boolean => {
  const { logoutTime } = cardOf('CorpsPlayerVo', one, world);
  return !!logoutTime && world.seconds() - logoutTime > 2 * DAY;
};

/** What the members gave so far: in all, and this week. */
function remind(world: World, legion: Legion): void {
  const { level, exp, donate: known } = legion;
  const now = world.seconds();
  const row = modelData.data?.CorpsDonates?.[1];
  if (!row) return;
  legion.members.forEach((member, i) => {
    member.given = row.contribution * (3 + ((7 * i) % 40));
    if (i % 2)
      donate(world, legion, member, row, row.contribution, Math.max(weekOf(now), now - 3600 * (i + 1)));
  });
  // Joining long ago is no news, and what it has come to stands above
  Object.assign(legion, { level, exp, donate: known || legion.donate, week: weekOf(now) });
  legion.log.sort((a, b) => a.time - b.time);
}

/** A sample account takes its place, with a legion of its own where the server has none. */
export function takeSeat(world: World, userId: number, like: string): void {
  const [name, post] = Object.hasOwn(seats, like) ? seats[like]! : [];
  if (!name || !post) return;
  const { zone } = world.state.players[userId].own;
  const legion = legionsOn(world, zone).find(one => one.name === name);
  if (legion) {
    // Whoever held it until now steps back
    const holder = legion.members.find(one => one.post === post);
    if (holder && post === Post.VICE) setPost(world, legion, holder.id, Post.MEMBER);
    const last = legion.members.findLast(
      ({ id, post: held }) => held === Post.MEMBER && !world.state.players[id].own.login,
    );
    if (!hasRoom(legion) && last) takeOut(world, last.id);
    admit(world, legion, userId);
    if (post !== Post.MEMBER) setPost(world, legion, userId, post);
    if (post === Post.LEADER) {
      comeFar(world, legion, userId);
      fightOn(world, legion, userId);
    }
  } else if (post === Post.LEADER) {
    const { count: _count, asking: _asking, ...look } = samples.find(one => one.name === name)!;
    foundLegion(world, userId, look);
  }
}

/**
 * The legion has won the last war at home, so it fights between servers as well. In both wars it holds two cities, the box
 * of one is still closed; a third is damaged, and a fourth was lost.
 */
function fightOn(world: World, { id: home, zone }: Legion, userId: number): void {
  crown(world, zone, home);
  for (const war of [homeWar, crossWar]) {
    const theatre = war.isCross ? chooseAnew(world, war, zone) : theatreOf(world, war, zone);
    const rival = theatre.legions.find(id => id !== home);
    if (!rival) continue;
    theatre.last ||= rival;
    if (phaseOf(world, war.mode).name === 'matched') continue;
    [home, home, 0, rival].forEach((holder, i) => {
      const city = theatre.cities[i]!;
      const most = Math.round(0.6 * city.most);
      const rest = city.most - most;
      const damage = holder ? { [holder]: most, [holder === home ? rival : home]: rest } : { [home]: rest };
      Object.assign(city, { holder, damage, life: holder ? 0 : most });
      theatre.players[userId] = (theatre.players[userId] ?? 0) + Math.round(rest / 2);
    });
    theatre.taken[userId] = [2];
  }
}

/** What the legion has done together today and this week, its leader among them. */
function comeFar(world: World, legion: Legion, userId: number): void {
  const days = daysOf(world, legion);
  const others = legion.members.flatMap(({ id }) => (id === userId ? [] : (world.state.players[id] ?? [])));
  // Two bosses are beaten, five of the dungeon's, and one of their chests is left
  while (days.firsts.length < 2) days.firsts.push(others[days.firsts.length]!.userId);
  reachStage(world, legion, 6);
  world.edit(userId, me => openChests(me, days, 1, 2, 3, 4));
  days.lent = [world.state.players[userId], ...others]
    .slice(0, 4)
    .flatMap((one, place) => lentBy(one, place) ?? []);
  // The second bag, by a guess of his own the day before
  openBag(world, legion, 2, [10, 45]);
  const guessed = world.seconds() - DAY;
  if (guessed >= weekOf(world.seconds()))
    world.edit(userId, me => void Object.assign(me.own.legionDays, { guessed, week: days.week }));
}
