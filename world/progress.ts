import { idleRates } from '~/data/idleRates';
import { countOf, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { InstanceCityRow } from '~/data/rows';
import type { AbstractItemVo, InstanceVo } from '~/net/messages.generated';
import type { Player } from './player';
import { raised } from './shared/captives';
import { COINS, EXP, HERO_EXP } from './tables/kit';
import { BEFORE_FIRST, levelAt, PER_CHAPTER, powerAt } from './tables/road';
import { Counts } from './tables/Tasks';
import { count } from './tasks';
import { give, giveOne } from './things';

/** A player's way along the main road: what is passed, what it gives, and what it brings in while the player rests. */

const HOUR = 3600;
/** Nothing is paid for less than this. */
export const LEAST_REST = 300;
/** What chapters raise (`InstanceProps`): the income of resting by what comes in, and levies. */
const income: { readonly [id: number]: number | undefined } = { [EXP]: 2, [COINS]: 6, [HERO_EXP]: 8 };
export const LEVIES = 9;
/** The stage with a gift of its own, and the row of `Configs` that holds it. */
const GIFT_STAGE = BEFORE_FIRST + 150;
const GIFT = 10_186;
/** Times the power of a stage's foes from which they flee. */
const CRUSHING = 3;

const stageOf = (id: number): InstanceCityRow | undefined => modelData.getInstancesInfoById(id);
const roadOf = (me: Player): InstanceVo => me.instanceVo!;

/** The last stage with a chapter's box up to a stage. */
const lastBox = (stage: number): number => stage - ((stage - BEFORE_FIRST) % PER_CHAPTER);

/** What all chapters up to a stage raise: "type_share" joined by commas. */
export function shares(stage: number): string {
  const sums = new Map<number, number>();
  for (let id = BEFORE_FIRST + PER_CHAPTER; id <= stage; id += PER_CHAPTER) {
    const { propType, propValue } = stageOf(id) ?? {};
    if (propType) sums.set(propType, (sums.get(propType) ?? 0) + Number(propValue));
  }
  return [...sums].map(([type, share]) => `${type}_${Number(share.toFixed(4))}`).join(',');
}

/** The share by which passed chapters raise something for a player. */
export const raisedByRoad = (me: Player, type: number): number => countOf(roadOf(me).prop, type, ',');

/** Lets a role stand behind a stage, with all boxes up to it claimed. */
export function standAt(me: Player, stage: number): void {
  Object.assign(roadOf(me), { instanceCityId: stage, rewardCityId: lastBox(stage), prop: shares(stage) });
}

/** Diamonds that each won stage lays aside, up to so many in all. */
const STAGE_GOLD = 10;
const MOST_GOLD = 10_000;

function collectGold({ own: { recharge } }: Player, stages = 1): void {
  const { instanceGold, instanceGoldSum } = recharge;
  recharge.instanceGold = Math.min(instanceGold + STAGE_GOLD * stages, MOST_GOLD - instanceGoldSum);
}

/** The next stage is won. Answers its rewards. */
export function passStage(me: Player): AbstractItemVo[] {
  const road = roadOf(me);
  road.instanceCityId = Math.max(road.instanceCityId, BEFORE_FIRST) + 1;
  count(me, Counts.ANY_STAGE);
  collectGold(me);
  // The game shows it by itself
  if (road.instanceCityId === GIFT_STAGE) give(me, String(modelData.getConfigById(GIFT)?.value));
  const factor = raised(me, 'slaveLevelBuff');
  return readItems(stageOf(road.instanceCityId)?.bossReward).map(({ id, num }) =>
    giveOne(me, id, Math.floor(num * factor)),
  );
}

/**
 * Where the guardian spirit would take the role from the stage it has just won: over all foes that flee, but never
 * past the last one of a chapter. 0 for nowhere.
 */
export function jumpFrom(me: Player, now: number): number {
  if (me.own.recharge.guardianGeniusEndTime <= now) return 0;
  const from = roadOf(me).instanceCityId;
  let to = from;
  while ((to + 1 - BEFORE_FIRST) % PER_CHAPTER && stageOf(to + 1) && flees(to + 1, me.capacity)) to++;
  return to > from ? to : 0;
}

const flees = (stage: number, power: number): boolean =>
  power >= CRUSHING * powerAt(levelAt(stage - BEFORE_FIRST));

/** The boxes of all chapters passed since one was claimed. */
export function claimBox(me: Player): AbstractItemVo[] | undefined {
  const road = roadOf(me);
  const claimed = Math.max(road.rewardCityId, BEFORE_FIRST);
  const last = lastBox(road.instanceCityId);
  if (last <= claimed) return undefined;
  road.rewardCityId = last;
  road.prop = shares(last);
  const rewards: AbstractItemVo[] = [];
  for (let box = claimed + PER_CHAPTER; box <= last; box += PER_CHAPTER)
    rewards.push(...give(me, stageOf(box)?.boxReward ?? ''));
  return rewards;
}

/** Pays what the heroes earned since it was paid last, for some hours at most. */
export function payRest(
  me: Player,
  now: number,
  isWinged = false,
): { itemVoList: AbstractItemVo[]; time: number } {
  // The clock may have been set back
  if (me.own.paid > now) me.own.paid = now;
  const time = now - me.own.paid;
  const income = stageOf(roadOf(me).instanceCityId)?.fixedReward;
  if (time < LEAST_REST) return { itemVoList: [], time };
  const isNew = !me.own.paid || !income;
  me.own.paid = now;
  if (isNew) return { itemVoList: [], time: 0 };
  return { itemVoList: payHours(me, Math.min(time / HOUR, me.vipLv >= 3 ? 12 : 6), now, isWinged), time };
}

/** Gives what the heroes earn in so many hours where they stand. */
export function payHours(me: Player, hours: number, now: number, isWinged = false): AbstractItemVo[] {
  const { monthcard1EndTime, monthcard2EndTime } = me.own.recharge;
  const { month, lifetime, wings } = idleRates(isWinged);
  const cards = (monthcard1EndTime >= now ? month : 0) + (monthcard2EndTime === 1 ? lifetime : 0);
  const patrol = raised(me, 'slaveNotOnlineBuff');
  return readItems(stageOf(roadOf(me).instanceCityId)?.fixedReward).flatMap(({ id, num }) => {
    const road = 1 + raisedByRoad(me, income[id] ?? 0);
    const more = id === EXP ? cards + wings * road : 0;
    const count = Math.floor(num * hours * patrol * (road + more));
    return count ? giveOne(me, id, count) : [];
  });
}
