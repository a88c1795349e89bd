import { isDoubleHour } from '~/contests/goldRoad/hours';
import { MOST_PLUNDERS, marked, payOf, unmarked } from '~/contests/goldRoad/ships';
import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import { readItems } from '~/data/kit/textLists';
import type { AbstractItemVo, goldenRoadBattle } from '~/net/messages.generated';
import { cardOf } from '../card';
import { type Handlers, RESULT } from '../handler';
import { noVoyage, type Player } from '../player';
import { refuse } from '../refusal';
import { announce } from '../shared/messages';
import { countRun, runsToday } from '../shared/runs';
import {
  defend,
  isHome,
  meetRaiders,
  noteFight,
  payFor,
  plunder,
  ROAD,
  seenBy,
  shipOf,
  shipRow,
  takesBox,
} from '../shared/voyages';
import { give, pay } from '../things';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

const WORK = 'voyage';
const PLUNDER = 'plunder';
const WORKS = 10_213;
const PLUNDERS = 10_214;
/** Ships of others on the three pages of the map. */
const SEEN = 17;
const BEST = 5;
/** Chance of a try to get the next quality. */
const chances = [0.7, 0.55, 0.4, 0.3];

const FAILED = 2;
const EMPTY = -3;
/** Row of `MsgTemplates` for a revenge. */
const AVENGED = 10_401;

const left = (me: Player, mode: string, config: number): number =>
  Math.max(0, configured(config) - runsToday(me, mode));
const worksLeft = (me: Player): number => left(me, WORK, WORKS);
const plundersLeft = (me: Player): number => left(me, PLUNDER, PLUNDERS);

/** What the login tells: whether a voyage waits to be paid, and how many are left today. */
export const shipNews = (me: Player, now: number) => ({
  canGetReward: isHome(me, now),
  lastWorkingTimes: functionOpen(me, ROAD) ? worksLeft(me) : 0,
});

/** Pays the present voyage, once. */
function unload(me: Player): AbstractItemVo[] {
  const rewards = give(me, payFor(me));
  Object.assign(me.own.voyage, { isOut: false, quality: 1, plundered: 0, hasLostBox: false });
  return rewards;
}

/** Attacks a ship at sea. */
function raid(me: Player, world: World, them: Player) {
  const ship = shipOf(them, world.seconds());
  if (!ship || ship.plundered >= MOST_PLUNDERS) refuse(EMPTY);
  const { quality, plundered } = ship;
  const now = world.seconds();
  const record = battle(me, them, FightType.GOLDEN_ROAD);
  const isWon = !record.fightResult.winResult;
  const isDouble = isDoubleHour(now);
  countRun(me, PLUNDER);
  noteFight(me, {
    fightTime: now,
    isAttacker: 1,
    fightResult: Number(isWon),
    enemyName: them.userName,
    enemyUserId: them.userId,
    shipId: marked(quality, isDouble),
    bePlunderingTimes: 0,
    bePlunderingRewardId: 0,
  });
  world.edit(them.userId, other => {
    if (other.own.login) defend(other, me, now, isWon);
    else if (isWon) plunder(other, ship);
  });
  if (!isWon) return { fightData: record };
  const row = shipRow(quality);
  // The chest is seldom among the spoils
  const found = takesBox() ? row : { ...row, boxId1: '', boxId2: '' };
  return { fightData: record, itemVoList: give(me, payOf(found, isDouble, 'plunder', plundered + 1)) };
}

/** Takes back what a plunder of the own ship has taken. */
function revenge(me: Player, world: World, them: Player, { battleType }: goldenRoadBattle) {
  const fight = me.own.seaLog.find(({ fightLogid }) => fightLogid === battleType) ?? refuse();
  const { isAttacker, fightResult, enemyUserId, shipId, bePlunderingRewardId } = fight;
  if (isAttacker || fightResult !== 1 || enemyUserId !== them.userId) refuse();
  const record = battle(me, them, FightType.GOLDEN_ROAD);
  countRun(me, PLUNDER);
  if (record.fightResult.winResult) return { fightData: record };
  fight.fightResult = 2;
  announce(world, AVENGED, [`6|${me.userName}`, `6|${them.userName}`]);
  const { value, isDouble } = unmarked(shipId);
  // All that the game has shown as the prize, the chest too
  const prize = payOf(shipRow(value), isDouble, 'plunder', bePlunderingRewardId);
  return { fightData: record, itemVoList: give(me, prize) };
}

/** The golden road: ships that bring goods home, and those who lie in wait for them. */
export const goldRoad: Handlers = {
  goldenRoadInfo(me, _, world) {
    meetRaiders(me, world);
    const now = world.seconds();
    const { quality, until, plundered, isOut } = me.own.voyage;
    return {
      lastWorkingTimes: worksLeft(me),
      lastPlunderTimes: plundersLeft(me),
      isWorking: isOut,
      endWorkingTime: until,
      shipId: quality,
      bePlunderingTimes: plundered,
      // What waits to be taken
      itemVoList: isHome(me, now) ? readItems(payFor(me)).map(({ id, num }) => ({ itemId: id, num })) : [],
      goldenRoadShipVoList: seenBy(me, world, SEEN).map(({ player, ship }) => ({
        playerVo: cardOf('SimplePlayerVo', player, world),
        endTime: ship.until,
        quality: ship.quality,
        bePlunderingTimes: ship.plundered,
      })),
    };
  },

  /** Tries to get a better ship. Who fails comes down to the quality before. */
  goldenRoadLevelUpShip(me) {
    const { voyage } = me.own;
    if (!functionOpen(me, ROAD) || voyage.isOut || !worksLeft(me) || voyage.quality >= BEST) refuse();
    pay(me, shipRow(voyage.quality).cost);
    if (Math.random() < chances[voyage.quality - 1]!) {
      voyage.quality++;
      return undefined;
    }
    voyage.quality = Math.max(1, voyage.quality - 1);
    return { [RESULT]: FAILED };
  },

  goldenRoadStartWorking(me, _, world) {
    const { voyage } = me.own;
    if (!functionOpen(me, ROAD) || voyage.isOut || !worksLeft(me)) refuse();
    countRun(me, WORK);
    const since = world.seconds();
    const { quality } = voyage;
    me.own.voyage = {
      ...noVoyage,
      quality,
      since,
      until: since + shipRow(quality).time,
      isOut: true,
      seen: since,
    };
    return undefined;
  },

  /** The one way to the pay of a voyage that has come home by itself. */
  goldenRoadGetReward(me, _, world) {
    meetRaiders(me, world);
    if (!isHome(me, world.seconds())) refuse();
    return { itemVoList: unload(me) };
  },

  goldenRoadQuicklyWorked(me, _, world) {
    meetRaiders(me, world);
    const { voyage } = me.own;
    const now = world.seconds();
    if (!voyage.isOut || voyage.until <= now) refuse();
    pay(me, shipRow(voyage.quality).quicklyCost);
    return { itemVoList: unload(me) };
  },

  goldenRoadBattle(me, body, world) {
    const them = world.state.players[body.enemyUserId] ?? refuse();
    if (!functionOpen(me, ROAD) || !plundersLeft(me) || them.own.zone === me.own.zone) refuse();
    return body.battleType ? revenge(me, world, them, body) : raid(me, world, them);
  },

  goldenRoadFightLog(me, _, world) {
    meetRaiders(me, world);
    return { fightLogList: me.own.seaLog };
  },

  goldenRoadCrossPlayerInfo(_, { enemyUserId }, world) {
    const them = world.state.players[enemyUserId] ?? refuse();
    return { simplePlayerVo: cardOf('SimplePlayerVo', them, world) };
  },
};
