/*
 * Runs two wars between legions with the same functions: the handlers pass `ways.home` or
 * `ways.cross`, which bring the war, its attack limit and its refusal codes. The shared state is
 * the theatre, with its cities, scores, legions and opened boxes. `partOf` finds it together with
 * the player's legion and the attacks left, and the map, attacks and boxes start there. Rankings
 * read the theatre directly, so they don't make a legion join. City ids count from 1, array
 * indexes from 0.
 */
import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { CorpsBattleRankVo } from '~/net/messages.generated';
import { damageIn, titan } from '../battle';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import { blank, type Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { ranked } from '../shared/ladders';
import { type Legion, leaderOf, legionOf, shownLegion } from '../shared/legions';
import { phaseOf } from '../shared/phases';
import { countRun, runsToday } from '../shared/runs';
import {
  crossWar,
  fighting,
  heldBy,
  hit,
  homeWar,
  levelOf,
  rowsOf,
  scoresOf,
  targetsOf,
  theatreOf,
  timesOf,
} from '../shared/wars';
import { give } from '../things';
import { battle } from '../verbs';
import type { World } from '../world';

const NO_LEGION = -1;
const NOT_PART = -2;
const SHOWN = 10;
const ONE_KEY = 5;

const dailyAttacks = (): number => configured(10_130);

/** What tells the two wars apart for those who fight: the day's limits, and the results of an attack. */
const ways = {
  home: {
    war: homeWar,
    limit: 'buyCountryWarTimes',
    type: FightType.FIGHT_TYPE_CORPS_BATTLE,
    none: -3,
    over: -2,
    fallen: -4,
  },
  cross: {
    war: crossWar,
    limit: 'crossCorpsBattleTines',
    type: FightType.FIGHT_TYPE_CROSS_CORPS_BATTLE,
    none: -4,
    over: -3,
    fallen: -5,
  },
} as const;
type Way = (typeof ways)[keyof typeof ways];

/** The player's part in a war. At home a legion that was founded meanwhile joins it. */
function partOf(me: Player, world: World, { war, limit }: Way) {
  const home = legionOf(world, me) ?? refuse(NO_LEGION);
  const theatre = theatreOf(world, war, me.own.zone);
  // At home even a look at the map can add the legion and save the world, since `map` comes
  // through here too.
  if (!theatre.legions.includes(home.id)) {
    if (war.isCross) refuse(NOT_PART);
    theatre.legions.push(home.id);
    world.save();
  }
  const buyCount = me.own.bought[limit] ?? 0;
  // With 10 a day, 2 bought and 9 used there are 3 left. The floor of 0 keeps the count from going
  // negative if the limit drops below what was used.
  const count = Math.max(0, dailyAttacks() + buyCount - runsToday(me, war.mode.name));
  return { home, theatre, count, buyCount };
}

function map(me: Player, world: World, way: Way) {
  const { theatre, count, buyCount } = partOf(me, world, way);
  const legions = fighting(world, theatre.legions);
  return {
    ...{ count, buyCount },
    cityLv: 1,
    breakRewardLog: theatre.taken[me.userId] ?? [],
    cityVoList: theatre.cities.map(({ life, most, holder }, i) => {
      // If no fighting legion is found for the holder, this is undefined and both legion fields
      // are left out.
      const [held] = fighting(world, [holder]);
      return {
        cityId: i + 1,
        percent: life / most,
        curHp: life,
        maxHp: most,
        ...(held && { corpsVo: shownLegion(world, held), corpsLeaderInfo: shownLeader(world, held) }),
      };
    }),
    corpsTargetCityVoList: legions.flatMap(({ id, icon, iconTitle, name }) => {
      const targetCityList = targetsOf(theatre, id);
      return targetCityList.length ? { corpsId: id, icon, iconTitle, name, targetCityList } : [];
    }),
  };
}

const shownLeader = (world: World, legion: Legion) =>
  cardOf('SimplePlayerVo', world.state.players[leaderOf(legion).id], world);

/** Legions by score (1) or on one city (3), players by damage (2). */
function ranks(me: Player, world: World, { war }: Way, type: number, cityId: number) {
  const theatre = theatreOf(world, war, me.own.zone);
  // Undefined for ids off the map, such as 0; a city's ranking is then empty and `percent` is 0.
  const city = theatre.cities[cityId - 1];
  // Types other than 2 and 3 fall to the legions' scores. The keys are user ids for type 2 and
  // legion ids otherwise, so `mine` has to follow the same choice.
  const scores = type === 2 ? theatre.players : type === 3 ? (city?.damage ?? {}) : scoresOf(war, theatre);
  const all = ranked(scores);
  const mine = type === 2 ? me.userId : me.corpsId;
  // Places are given before entries that can't be shown are dropped: if the second is gone the
  // list reads 1, 3, which still agrees with `myRank`.
  const rankList = all.slice(0, SHOWN).flatMap(([id, rankValue], i): CorpsBattleRankVo | [] => {
    const row = { ...blank('CorpsBattleRankVo'), rank: i + 1, rankValue };
    if (type === 2) {
      const player = world.state.players[id];
      // The order of the spreads counts: the blank fields in `row` lie over the card, so `lookOf`
      // comes last to put the player's name, level and the like back.
      return player ? { ...cardOf('CorpsBattleRankVo', player, world), ...row, ...lookOf(player) } : [];
    }
    const [legion] = fighting(world, [id]);
    if (!legion) return [];
    const { name, icon, iconTitle, level: lv, zone: serverId } = legion;
    const percent = city ? rankValue / city.most : 0;
    const breakCityNum = heldBy(theatre, id);
    return { ...row, corpsId: id, name, icon, iconTitle, lv, serverId, percent, breakCityNum };
  });
  // Searches the whole ranking, not just the ten shown; without a place the rank is -1.
  const place = all.findIndex(([id]) => id === mine);
  return {
    rankList,
    myRank: place < 0 ? -1 : place + 1,
    myRankValue: scores[mine] ?? 0,
    myBreakNum: heldBy(theatre, me.corpsId),
  };
}
const lookOf = ({ userId, headIcon: head, userName: name, level: lv, vipLv }: Player) => ({
  ...{ userId, head, name, lv, vipLv },
});

function attack(me: Player, world: World, way: Way, { cityId, times }: { cityId: number; times: number }) {
  const { war, none, over, fallen, type } = way;
  const { home, theatre, count } = partOf(me, world, way);
  const city = theatre.cities[cityId - 1] ?? refuse(UNKNOWN);
  const row = rowsOf(war)[cityId - 1]!;
  if (phaseOf(world, war.mode).name !== 'fight') refuse(over);
  if (!city.life) refuse(fallen);
  if (!count) refuse(none);
  // The wish is held between 1 and 5, then cut to what is left: 9 with 3 left makes 3, and 0 makes
  // 1. `count` is at least 1 after the check above.
  const most = Math.min(count, Math.max(1, Math.min(ONE_KEY, times)));
  const garrison = readIds(modelData.getTeamNPCsInfoById(row.bossArmy)?.npc);
  // One battle is fought, and its damage is used again for each blow of the loop below.
  const record = battle(me, titan(garrison, levelOf(world, theatre), city), type);
  const dealt = damageIn(record);
  let [damage, useTimes] = [0, 0];
  // Blows for which a fallen city has no use stay with the player
  for (; useTimes < most && city.life; useTimes++) damage += hit(city, home.id, me.userId, theatre, dealt);
  // Counts the blows struck, not those asked for: if the city falls on the second of 5, 2 are used
  // up and 2 rewards follow.
  countRun(me, war.mode.name, useTimes);
  world.save();
  const rewardItemList = Array.from({ length: useTimes }, () => give(me, row.reward2)).flat();
  return { fightData: { ...record, rewardItemList }, damage, percent: damage / city.most, useTimes };
}

function openBox(me: Player, world: World, way: Way, cityId: number) {
  const { home, theatre } = partOf(me, world, way);
  const row = rowsOf(way.war)[cityId - 1] ?? refuse(UNKNOWN);
  // Goes by who holds the city now, so a legion that has lost it can't open its box.
  if (theatre.cities[cityId - 1]?.holder !== home.id) refuse(-3);
  const taken = theatre.taken[me.userId] ?? [];
  if (taken.includes(cityId)) refuse(-2);
  // Kept by player, not by legion, so members of the holding legion can open the same city's box
  // once each.
  theatre.taken[me.userId] = [...taken, cityId];
  world.save();
  return { itemVoList: give(me, row.reward3) };
}

/** Legions at war for the cities of a map: on their server, and between servers. */
export const wars: Handlers = {
  /** Once a war is over the next one's times are told. */
  getCorpsBattleInfo(me, _, world) {
    const phase = phaseOf(world, homeWar.mode);
    const { beginTime, endTime } = timesOf(homeWar, phase);
    const isOver = phase.name === 'rest';
    // During the rest both times move by the same span: with `begun` at 300 and `next` at 900, by
    // 600.
    const later = isOver ? phase.next - phase.begun : 0;
    return { ...map(me, world, ways.home), beginTime: beginTime + later, endTime: endTime + later };
  },
  getCorpsBattleRank(me, { type, cityId }, world) {
    if (!legionOf(world, me)) refuse(NO_LEGION);
    return ranks(me, world, ways.home, type, cityId);
  },
  corpsBattleFight: (me, body, world) => attack(me, world, ways.home, body),
  getCorpsBattleReward: (me, { cityId }, world) => openBox(me, world, ways.home, cityId),

  /** Without a legion of the player's server among them there is no time to tell. */
  crossCorpsBattleInfo(me, _, world) {
    const phase = phaseOf(world, crossWar.mode);
    const { cities: _cities, legions, last } = theatreOf(world, crossWar, me.own.zone);
    const joined = fighting(world, legions);
    if (!joined.some(({ zone }) => zone === me.own.zone)) return { groupTime: 0 };
    const isOver = phase.name === 'rest';
    // During the rest the winner is the first of the current scores; in other phases it is the one
    // kept in `last`.
    const winner = isOver
      ? ranked(scoresOf(crossWar, theatreOf(world, crossWar, me.own.zone)))[0]?.[0]
      : last;
    const [first] = fighting(world, [winner ?? 0]);
    const later = isOver ? phase.next - phase.begun : 0;
    const { groupTime, beginTime, endTime } = timesOf(crossWar, phase);
    return {
      groupTime: groupTime + later,
      beginTime: beginTime + later,
      endTime: endTime + later,
      ...(first && { firstVo: shownLegion(world, first) }),
      joinCorpsVoList: joined.map(({ id, zone, name }) => ({ corpsId: id, serverId: zone, name })),
    };
  },
  crossCorpsBattleCityInfo: (me, _, world) => map(me, world, ways.cross),
  crossCorpsBattleRankInfo: (me, { type, cityId }, world) => ranks(me, world, ways.cross, type, cityId),
  crossCorpsBattleFight: (me, body, world) => attack(me, world, ways.cross, body),
  getCrossCorpsBattleReward: (me, { cityId }, world) => openBox(me, world, ways.cross, cityId),
};
