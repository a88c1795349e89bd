import { isDoubleHour } from '~/contests/goldRoad/hours';
import { MOST_PLUNDERS, marked, payOf } from '~/contests/goldRoad/ships';
import FightType from '~/data/enums/FightType';
import { DAY } from '~/data/kit/days';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { GoldenRoadRow } from '~/data/rows';
import type { GoldenRoadFightLogVo } from '~/net/messages.generated';
import { noVoyage, type Player } from '../player';
import { boutOf, fought } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';
import { raised } from './captives';
import { keepNewest } from './logs';
import { chanceOf, moments } from './moments';
import { anyOf, type Odds, oneOf } from './odds';
import { attackersOf, byStrength } from './rivals';

/** The golden road: who is at sea, and who plunders whom. All of it follows from the clock when somebody asks. */

export const ROAD = 39;
const MOST_LINES = 50;
/** Others sail once in so many voyages' time, with ships of these qualities. */
const REST = 3;
const fleet: Odds = [
  [1, 30],
  [2, 30],
  [3, 20],
  [4, 13],
  [5, 7],
];
/** Attacks on a ship in the time of a voyage. */
const RAIDS = 4;
/** Who lies in wait feels this much stronger: then about half of the attacks succeed. */
const DARING = 1.25;
const BOX_CHANCE = 0.03;

type Voyage = typeof noVoyage;

export const shipRow = (quality: number): GoldenRoadRow => modelData.getAllGoldenRoad()![quality]!;

/** The ship of anybody who is at sea now. */
export function shipOf({ userId, own }: Player, now: number): Voyage | undefined {
  const { voyage } = own;
  if (own.login) return voyage.isOut && voyage.until > now ? voyage : undefined;
  const { time } = shipRow(1);
  const sailed = moments(`sail ${userId}`, REST * time, now - REST * time, now).at(-1);
  if (!sailed || sailed.at + time <= now) return undefined;
  const { at: since, chance } = sailed;
  const quality = oneOf(fleet, chance);
  // Players' plunders are noted, those of others come by the clock
  const others = moments(`raid ${userId}`, time / 2, since, now).filter(raid => raid.chance() < 0.3).length;
  const plundered = Math.min(MOST_PLUNDERS, others + (voyage.since === since ? voyage.plundered : 0));
  return { ...noVoyage, quality, since, until: since + time, plundered, isOut: true };
}

/** Notes a successful plunder of somebody's present voyage. */
export function plunder(them: Player, ship: Voyage): void {
  const { voyage } = them.own;
  if (voyage.since === ship.since) voyage.plundered++;
  else them.own.voyage = { ...noVoyage, since: ship.since, until: ship.until, plundered: 1 };
}

export function noteFight(me: Player, fight: Omit<GoldenRoadFightLogVo, 'fightLogid'>): void {
  const log = me.own.seaLog;
  keepNewest(log, { fightLogid: 1 + (log.at(-1)?.fightLogid ?? 0), ...fight }, MOST_LINES);
}

export const takesBox = (chance = Math.random): boolean => chance() < BOX_CHANCE;

/** An attack on a player's ship, as his log tells it. */
export function defend(
  me: Player,
  attacker: Player,
  at: number,
  isLost: boolean,
  chance = Math.random,
): void {
  const { voyage } = me.own;
  if (isLost) {
    voyage.plundered++;
    voyage.hasLostBox ||= takesBox(chance);
  }
  noteFight(me, {
    fightTime: at,
    isAttacker: 0,
    fightResult: Number(isLost),
    enemyName: attacker.userName,
    enemyUserId: attacker.userId,
    shipId: marked(voyage.quality, isDoubleHour(voyage.since)),
    bePlunderingTimes: 0,
    bePlunderingRewardId: isLost ? voyage.plundered : 0,
  });
}

/** Fights the attacks on a player's ship that are due: people of other servers, about as strong as he is. */
export function meetRaiders(me: Player, world: World): void {
  const { voyage } = me.own;
  const to = Math.min(world.seconds(), voyage.until);
  if (!voyage.isOut || voyage.seen >= to) return;
  const others = world
    .players()
    .filter(({ own, capacity }) => !own.login && own.zone !== me.own.zone && capacity > 0);
  const raiders = attackersOf(me, others, DARING);
  const every = shipRow(voyage.quality).time / RAIDS;
  for (const { at, chance } of moments(`raid ${me.userId}`, every, voyage.seen, to)) {
    if (voyage.plundered >= MOST_PLUNDERS || !raiders.length) break;
    const raider = anyOf(raiders, chance)!;
    const seed = Math.floor(2 ** 31 * chanceOf(`raid ${me.userId} ${at}`)());
    const { fightResult } = fought(boutOf(raider, me, seed), FightType.GOLDEN_ROAD);
    defend(me, raider, at, !fightResult.winResult, chance);
  }
  voyage.seen = to;
}

/** What a player's voyage pays: settled by the hour of sailing, less what was plundered. */
export function payFor(me: Player): string {
  const { quality, since, plundered, hasLostBox } = me.own.voyage;
  const row = shipRow(quality);
  const isDouble = isDoubleHour(since);
  const box = isDouble ? row.boxId2 : row.boxId1;
  const factor = raised(me, 'slaveGoldenRoadBuff');
  const goods = readItems(payOf({ ...row, boxId1: '', boxId2: '' }, isDouble, 'reward', plundered));
  return [hasLostBox ? '' : box, ...goods.map(({ id, num }) => `${id}_${Math.round(factor * num)}`)]
    .filter(Boolean)
    .join(',');
}

const MINUTE = 60;

/** The first moment from then on at which voyages pay double, or don't. */
export function hoursFrom(at: number, isDouble: boolean): number {
  let time = at;
  while (isDoubleHour(time) !== isDouble && time < at + DAY) time += MINUTE - (time % MINUTE);
  return time;
}

/**
 * Lets the double hours begin or be over, with so many seconds left until that changes. The game tells them by its own
 * clock, so the whole world's is moved on to them.
 */
export function setHours(world: World, name?: string | null, left = 0) {
  const now = world.seconds();
  if (name && !['double', 'single'].includes(name))
    throw new Error('the golden road has these phases: double, single');
  if (!name) world.state.ahead = 0;
  else {
    const since = hoursFrom(now, name === 'double');
    const until = hoursFrom(since, name !== 'double');
    world.state.ahead += 1000 * ((left ? Math.max(since, until - left) : since) - now);
  }
  world.save();
  return new Date(world.now()).toString();
}

/** The ship is home and waits to be unloaded. */
export const isHome = ({ own: { voyage } }: Player, now: number): boolean =>
  voyage.isOut && voyage.until <= now;

/** Whom a player meets at sea: those nearest in strength. */
export function seenBy(me: Player, world: World, most: number): { player: Player; ship: Voyage }[] {
  const now = world.seconds();
  const others = world
    .players()
    .filter(one => one.userId !== me.userId && one.userName && functionOpen(one, ROAD));
  return byStrength(others, me.capacity)
    .flatMap(player => {
      const ship = shipOf(player, now);
      return ship ? { player, ship } : [];
    })
    .slice(0, most);
}
