import type { CommandName } from '~/net/cmdConfig';
import type { Body, Fields } from '~/net/codec';
import Lang from '~/words/Lang';
import { canClaim, ladder, type Rung } from '../kit/ladder';
import { addId } from '../kit/textLists';
import modelData from '../modelData';
import { Season, seasonSteps } from './seasons';

/** What events count of a player's days. */
export type Figure =
  /** Money paid in all, and today; days with a payment. */
  | 'paid'
  | 'paidToday'
  | 'daysPaid'
  /** Diamonds spent. */
  | 'spent'
  /** Draws of heroes and of equipment. */
  | 'heroDraws'
  | 'gearDraws'
  /** Points of the gods race: what its theme lets grow. */
  | 'racePoints'
  /** Days on which the player was there. */
  | 'daysThere'
  /** Points of the festival, for its tasks. */
  | 'festivalPoints';

/** A reward and the amount that it asks for. */
export interface Step {
  id: number;
  needCharge: number;
  rewards: string;
  /** What it asks for in words of its own, in place of the ladder's text. */
  des?: string;
}

/** An event that rewards an amount, as page, dot and world read it. */
export interface ClaimLadder {
  /** Type of the event. */
  event: number;
  counts: Figure;
  /** The command whose answer tells how far the player is, in the fields named below. */
  record: CommandName;
  reached: string;
  /** Ids of the rewards taken, with "|" between them or what `separator` says. */
  log: string;
  separator?: string;
  /** The set of rows that runs; without it all do. */
  set?: string;
  /** The rows, where they aren't those of the event in `RechargeActivitys`. */
  rows?: () => readonly (Step & { index?: number })[];
  /** The command that claims a reward by its id, and what else it carries. */
  claim: CommandName;
  with?: object;
  /** What a row asks for, and how far the player is with it: "进度:%s/%s". */
  text: string;
  progress: string;
}

type Told<R extends string> = Body<`${R}Back`>;
/** Fields of an answer that hold such values. */
type FieldOf<R extends string, T> = {
  [K in keyof Told<R>]-?: Told<R>[K] extends T ? K & string : never;
}[keyof Told<R>];

/** Fields are checked against the answer that holds them, and the claim's against its command. */
const row = <R extends CommandName, C extends CommandName>(
  rules: Omit<ClaimLadder, 'progress'> & {
    record: R;
    reached: FieldOf<R, number>;
    log: FieldOf<R, string>;
    set?: FieldOf<R, number>;
    claim: C;
    with?: Omit<Fields<C>, 'id'>;
    progress?: string;
  },
): ClaimLadder => ({ progress: Lang[100352], ...rules });

/** What the draws of a pool are paid with. */
const keys = (event: number) =>
  ({
    event,
    counts: 'paid',
    rows: () => modelData.getFlipCardTasks(event),
    text: Lang[100565],
    progress: Lang[100566],
  }) as const;

/** Rebates for draws: their rows count `needTimes`. */
const rebates = (type: number) => () =>
  modelData.getInnRewardActivitysByType(type).map(step => ({ ...step, needCharge: step.needTimes }));

/** Rewards of the gods race: one kind of its rows, the phase being their set. */
const race = (type: number) => () =>
  Object.values(modelData.data?.GodsActivitys ?? {})
    .filter(step => step.type === type)
    .map(({ id, param, date, reward }) => ({ id, needCharge: param, index: date, rewards: reward }));

/** Rewards for recharging in the festival: each of its runs has a set of them. */
const festivalPaid = () =>
  Object.values(modelData.data?.CrossActivitys ?? {}).flatMap(run =>
    modelData
      .getRechargeActivitysByType(34)
      .filter(({ index }) => index === run.rechargeTotalIndex)
      .map(step => ({ ...step, index: run.id })),
  );

/**
 * All events that reward an amount: a further one is a row here. `stepsOf(ladders.total, activeData.serverData)` are
 * its rewards with their states, `isDue` is its dot.
 */
export const ladders = {
  total: row({
    event: 1,
    counts: 'paid',
    record: 'getActivityData',
    reached: 'total',
    log: 'totalLog',
    separator: ',',
    set: 'totalModelIndex',
    claim: 'getTotalRechargeActivityReward',
    text: Lang[100351],
  }),
  secondTotal: row({
    event: 2,
    counts: 'paid',
    record: 'getActivityData',
    reached: 'total2',
    log: 'total2Log',
    separator: ',',
    claim: 'getTotalRechargeActivityReward',
    text: Lang[100351],
  }),
  days: row({
    event: 6,
    counts: 'daysPaid',
    record: 'getActivityData',
    reached: 'continuityDays',
    log: 'continuityLog',
    separator: ',',
    claim: 'getActivityRechargeContinuityReward',
    text: '充值 %s 天可领取',
    progress: Lang[100353],
  }),
  today: row({
    event: 21,
    counts: 'paidToday',
    record: 'getActivityData',
    reached: 'dailyTotal2',
    log: 'dailyTotal2Log',
    set: 'dailyTotal2Index',
    claim: 'getTotalRechargeActivityReward',
    text: Lang[100351],
  }),
  heroRebate: row({
    event: 45,
    counts: 'heroDraws',
    record: 'getActivityData',
    reached: 'innHeroTimes',
    log: 'innHeroLog',
    rows: rebates(45),
    claim: 'getInnActivity',
    with: { type: 45 },
    text: '',
    progress: '（%s/%s）',
  }),
  gearRebate: row({
    event: 46,
    counts: 'gearDraws',
    record: 'getActivityData',
    reached: 'innEquipTimes',
    log: 'innEquipLog',
    rows: rebates(46),
    claim: 'getInnActivity',
    with: { type: 46 },
    text: '',
    progress: '（%s/%s）',
  }),
  overflow: row({
    event: 73,
    counts: 'paid',
    record: 'getActivityData2',
    reached: 'superTotal',
    log: 'superTotalLog',
    set: 'superTotalIndex',
    claim: 'getTotalRecharge2Reward',
    with: { type: 73 },
    text: '累充 %s 元',
  }),
  newServer: row({
    event: 63,
    counts: 'paid',
    record: 'getTotalRechargeActivityInfo',
    reached: 'total',
    log: 'totalLog',
    claim: 'openServerActivity',
    text: Lang[100351],
  }),
  moneyCat: row({
    event: 74,
    counts: 'paid',
    record: 'getActivityData2',
    reached: 'moneycatTotal',
    log: 'moneycatLog',
    set: 'moneycatIndex',
    claim: 'getTotalRecharge2Reward',
    with: { type: 74 },
    text: Lang[100351],
  }),
  racePoints: row({
    event: 66,
    counts: 'racePoints',
    record: 'getGodsActivity',
    reached: 'param',
    log: 'log',
    set: 'date',
    rows: race(1),
    claim: 'getGodsRankActivity',
    with: { type: 1 },
    text: '积分达到：%s',
    progress: '%s/%s',
  }),
  racePaid: row({
    event: 66,
    counts: 'paid',
    record: 'getActivityData',
    reached: 'godsMoney',
    log: 'godsMoneyLog',
    set: 'godsRankDate',
    rows: race(3),
    claim: 'getGodsRankActivity',
    with: { type: 3 },
    text: '累计充值%s元',
    progress: '%s/%s',
  }),
  raceSpent: row({
    event: 66,
    counts: 'spent',
    record: 'getActivityData',
    reached: 'godsCost',
    log: 'godsCostLog',
    set: 'godsRankDate',
    rows: race(4),
    claim: 'getGodsRankActivity',
    with: { type: 4 },
    text: '钻石消耗达到%s可获得',
    progress: '%s/%s',
  }),
  /** Tickets for the box of nine. */
  raceTickets: row({
    ...keys(66),
    record: 'getActivityData',
    reached: 'godsMoney',
    log: 'godsNineTaskLog',
    claim: 'getActivityDropBoxReward',
    with: { type: 66 },
  }),
  arrows: row({
    ...keys(19),
    record: 'getActivityData',
    reached: 'shootArrowRecharge',
    log: 'shootArrowRewardLog',
    claim: 'getActivityShootArrowReward',
  }),
  luckyCards: row({
    ...keys(20),
    record: 'getActivityFlipCardInfo',
    reached: 'recharge',
    log: 'rewardLog',
    claim: 'getActivityFlipCardReward',
  }),
  starTickets: row({
    ...keys(70),
    record: 'getActivityData2',
    reached: 'sixstarBoxRecharge',
    log: 'sixstarBoxRewardLog',
    claim: 'getActivityDropBoxReward',
    with: { type: 70 },
  }),
  luckyKeys: row({
    ...keys(71),
    record: 'getActivityData2',
    reached: 'luckBoxRecharge',
    log: 'luckBoxRewardLog',
    claim: 'getActivityDropBoxReward',
    with: { type: 71 },
  }),
  shovels: row({
    ...keys(72),
    record: 'getActivityData2',
    reached: 'dragonBoxRecharge',
    log: 'dragonBoxRewardLog',
    claim: 'getActivityDropBoxReward',
    with: { type: 72 },
  }),
  holidayPaid: row({
    event: 78,
    counts: 'paid',
    record: 'getNationalDayInfo',
    reached: 'totalRecharge',
    log: 'totalRechargeLog',
    rows: () => seasonSteps(modelData.getHolidayActivityByType(Season.PAID)),
    claim: 'getNationalDayReward',
    with: { type: Season.PAID },
    text: Lang[100351],
  }),
  mergePaid: row({
    event: 76,
    counts: 'paid',
    record: 'getMergerServerInfo',
    reached: 'totalRecharge',
    log: 'totalRechargeLog',
    rows: () => seasonSteps(modelData.getMergeServerActivityByType(Season.PAID)),
    claim: 'getMergerServerReward',
    with: { type: Season.PAID },
    text: Lang[100351],
  }),
  festivalPaid: row({
    event: 30,
    counts: 'paid',
    record: 'getActivityCrossInfo',
    reached: 'total3',
    log: 'total3Log',
    set: 'groupId',
    rows: festivalPaid,
    claim: 'getTotalRechargeActivityReward',
    text: Lang[100413],
    progress: `${Lang[100367]}%s/%s`,
  }),
  festivalLogin: row({
    event: 30,
    counts: 'daysThere',
    record: 'getActivityCrossInfo',
    reached: 'loginDays',
    log: 'loginRewardLog',
    set: 'groupId',
    rows: () =>
      Object.values(modelData.data?.CrossActivityDailyRewards ?? {}).map(({ id, days, groupId, award }) => ({
        id,
        needCharge: days,
        index: groupId,
        rewards: award,
      })),
    claim: 'getActivityCrossDailyReward',
    text: '今日登录可领取',
    progress: '(%s/%s)',
  }),
  festivalPoints: row({
    event: 30,
    counts: 'festivalPoints',
    record: 'getActivityCrossInfo',
    reached: 'priceScore',
    log: 'priceBoxLog',
    set: 'groupId',
    rows: () =>
      Object.values(modelData.data?.CrossActivityPriceTaskBoxs ?? {}).map(({ id, need, groupId, award }) => ({
        id,
        needCharge: need,
        index: groupId,
        rewards: award,
      })),
    claim: 'getActivityCrossTaskBoxReward',
    text: '%s',
  }),
} satisfies Record<string, ClaimLadder>;

/** The ladder of an event. */
export const ladderOf = (event: number): ClaimLadder | undefined =>
  Object.values<ClaimLadder>(ladders).find(one => one.event === event);

type Fieldset = Readonly<Record<string, unknown>>;
const field = (told: object | undefined, name?: string) => (name ? (told as Fieldset)?.[name] : undefined);

/** The rewards that can be reached, in the order of the tables. */
export function rowsOf({ event, rows, set }: ClaimLadder, told?: object): readonly Step[] {
  const all = rows?.() ?? modelData.getRechargeActivitysByType(event);
  return set ? all.filter(({ index }) => index === field(told, set)) : all;
}

/** How far the player is. */
export const reachedOf = ({ reached }: ClaimLadder, told?: object): number =>
  (field(told, reached) as number | undefined) ?? 0;

/** The rewards and how each stands by the server's record, as lists show them. */
export const stepsOf = (one: ClaimLadder, told?: object): Rung<Step>[] =>
  ladder(rowsOf(one, told), {
    reached: reachedOf(one, told),
    needs: ({ needCharge }) => needCharge,
    taken: field(told, one.log) as string | undefined,
    separator: one.separator,
  });

/** A reward waits: the event's dot. */
export const isDue = (one: ClaimLadder, told?: object): boolean => canClaim(stepsOf(one, told));

/** Enters a reward that was claimed into the record. */
export function noteClaim({ log, separator }: ClaimLadder, told: object, id: number): void {
  Object.assign(told, { [log]: addId(field(told, log) as string | undefined, id, separator) });
}

/** The ladder whose reward a command claims, and that reward: several share one command, the id tells which it is. */
export function claimedBy(
  command: CommandName,
  { id, ...rest }: { id: number; type?: number },
): { ladder: ClaimLadder; step: Step } | undefined {
  for (const one of Object.values<ClaimLadder>(ladders)) {
    const { type } = { type: rest.type, ...one.with };
    if (one.claim !== command || type !== rest.type) continue;
    const step = (one.rows?.() ?? modelData.getRechargeActivitysByType(one.event)).find(
      each => each.id === id,
    );
    if (step) return { ladder: one, step };
  }
  return undefined;
}

/** The record's fields, as the server tells them. */
export const toldOf = (
  { reached, log, separator = '|', set }: ClaimLadder,
  state: { reached: number; taken: readonly number[]; set?: number },
): object => ({
  [reached]: state.reached,
  [log]: state.taken.join(separator),
  ...(set && { [set]: state.set ?? 1 }),
});
