import { type Card, cardPays } from '../events/cards';
import { canClaim, hasMoreThanClaimed, reached, reachedInTurn } from '../events/claims';
import { DAILY_AMOUNTS, dailySteps } from '../events/dailyRecharge';
import { feedbackSteps } from '../events/feedback';
import { type ClaimLadder, isDue, ladders } from '../events/ladders';
import { rollsLeft } from '../events/luckyRolls';
import { singlesOf } from '../events/singles';
import { type Fund, fundState } from '../events/superFunds';
import { diceSteps } from '../events/tower';
import { canClaim as waitsIn } from '../kit/ladder';
import { hasId } from '../kit/textLists';
import modelData from '../modelData';
import { stores, write } from '../stores';
import timeUtil from '../timeUtil';
import type { ActiveData } from './activeData';

/** Lit or not; without an answer the dot stays as it is, for a later reply or the event's own panel to set. */
type Rule = (events: ActiveData) => boolean | undefined;
type Rules = { [name: `refresh_${number}`]: Rule };

const recharges = (type: number) => modelData.getRechargeActivitysByType(type);
/** The rows of an event that run now; it has several sets. */
const running = (type: number, index: number | undefined) =>
  recharges(type).filter(row => row.index === index);

/** A reward of an open event waits. */
const waits =
  (ladder: ClaimLadder): Rule =>
  events =>
    events.judgeActiveOnByType(ladder.event) &&
    isDue(ladder, ladder.record === 'getActivityData2' ? events.activeData2 : events.serverData);

/** One of these cards still has today's reward. */
const cardsPay =
  (...cards: Card[]): Rule =>
  ({ serverData: { rechargeInfo } }) =>
    cards.some(card => cardPays(rechargeInfo, card, timeUtil.getCurTime()));

const fundPays = (fund: Fund): boolean => fundState(stores.RechargeInfo, fund, timeUtil.getCurTime()).pays;

/** Boxes for recharging, opened one after another. */
const hasBox = (type: number, sum?: number, log?: string): boolean =>
  hasMoreThanClaimed(reachedInTurn(modelData.getFlipCardTasks(type), sum), log);

/** Gifts of goods that run, each "id_end", and the ids of those that were taken today. */
const resourceGifts: Rule = ({ serverData: { rechargeInfo } }) => {
  const { resGiftEndTime, resGiftLog } = rechargeInfo ?? {};
  if (!resGiftEndTime) return undefined;
  return resGiftEndTime.split('|').some(gift => {
    const [id, end] = gift.split('_').map(Number);
    return end > timeUtil.getCurTime() && !hasId(resGiftLog, id, ',');
  });
};

/** Steps of three kinds: free ones, the day's liveness, recharging. */
const dice: Rule = events => {
  if (!events.judgeActiveOnByType(18)) return undefined;
  const { diceRecharge = 0, diceRewardLog } = events.serverData;
  const liveness = stores.TaskData?.getactiveTask().at(-1)?.curValue ?? 0;
  return waitsIn(diceSteps(diceRewardLog, diceRecharge, liveness));
};

const specialGift: Rule = events => {
  const { totalSpecialId, totalSpecialSum = 0, totalSpecialReward } = events.serverData;
  if (!events.judgeActiveOnByType(61)) return undefined;
  const step = recharges(61).find(({ id }) => id === totalSpecialId);
  return !!step && totalSpecialSum >= step.needCharge && !totalSpecialReward;
};

/** Its store sets the dot when the wheel is known. */
const thanks: Rule = events => {
  if (events.serverData.specialTurnCanOpen) stores.thanksFeedBackData?.initData();
  return undefined;
};

const godsRace: Rule = events => {
  if (!events.judgeActiveOnByType(66)) return undefined;
  const { godsRankDate = 0 } = events.serverData;
  if (godsRankDate > 0 && godsRankDate <= 3) stores.TheGodsRaceData?.refreRedState?.(events.serverData);
  else write(stores.TheGodsRaceData, { data: 1 });
};

const dailyRecharge: Rule = ({ activeData2: told = {} }) => {
  const steps = running(75, told.dailyRechargeIndex);
  const days = { days: told.dailyRechargeSum, taken: told.dailyRechargeLog };
  write(stores.TheGodsRaceData, {
    dailyRed: DAILY_AMOUNTS.some(amount => waitsIn(dailySteps(steps, amount, days))),
  });
};

/** When each event has something to claim. */
export const firstRules = {
  refresh_0: events => events.judgeActiveOnByType(7) && rollsLeft(events.serverData) > 0,
  /** Only its own panel tells, as also of talents. */
  refresh_1: () => undefined,
  refresh_2: cardsPay(1, 2),
  refresh_3: resourceGifts,
  refresh_4: events => events.judgeActiveOnByType(5) && waitsIn(singlesOf(events.serverData)),
  refresh_5: waits(ladders.days),
  refresh_6: waits(ladders.total),
  refresh_7: waits(ladders.secondTotal),
  refresh_8: events => events.judgeActiveOnByType(9) && waitsIn(feedbackSteps(events)),
  refresh_9: dice,
  refresh_10: ({ serverData }) => hasBox(20, serverData.flipCardRecharge, serverData.flipCardRewardLog),
  refresh_11: events => events.judgeActiveOnByType(53) && !!events.serverData.hasBreakEggNum,
  refresh_12: ({ serverData: { shootArrowRecharge, shootArrowRewardLog } }) =>
    hasMoreThanClaimed(reached(modelData.getFlipCardTasks(19), shootArrowRecharge), shootArrowRewardLog),
  refresh_13: cardsPay(3, 4),
  refresh_14: () => undefined,
  /** The event's own store sets the dot when its tasks are known. */
  refresh_15: events => {
    if (events.judgeActiveOnByType(59)) stores.DracoSendPoData?.initData();
    return undefined;
  },
  refresh_16: specialGift,
  refresh_18: godsRace,
  refresh_19: events => events.judgeActiveOnByType(51) && !!stores.diamondCarnivalData?.isReady,
  refresh_20: () => fundPays(1) || fundPays(2),
  refresh_21: thanks,
  refresh_22: () => stores.SummonData?.setGroupShopRed(),
  refresh_23: () => stores.PlayerTitleData?.setDoubleElevenMainRed(),
} satisfies Rules;

/** The same for events whose state is asked for later. */
export const laterRules = {
  refresh_70: ({ activeData2: told }) => hasBox(70, told?.sixstarBoxRecharge, told?.sixstarBoxRewardLog),
  refresh_71: ({ activeData2: told }) => hasBox(71, told?.luckBoxRecharge, told?.luckBoxRewardLog),
  refresh_72: ({ activeData2: told }) => hasBox(72, told?.dragonBoxRecharge, told?.dragonBoxRewardLog),
  refresh_73: events => {
    const { superTotal = 0, superTotalIndex, superTotalLog } = events.activeData2 ?? {};
    const steps = running(73, superTotalIndex);
    return superTotal > 0 && (canClaim(steps, superTotal, superTotalLog) || events.getOverflowRew());
  },
  refresh_74: waits(ladders.moneyCat),
  refresh_75: dailyRecharge,
} satisfies Rules;

/** Those that follow from the clock, or from what nobody tells: they are looked at now and then. */
export const passing = [
  'refresh_2',
  'refresh_3',
  'refresh_13',
  'refresh_15',
  'refresh_20',
] satisfies (keyof typeof firstRules)[];

export const rules = { ...firstRules, ...laterRules };
export type RuleName = keyof typeof rules;
export const namesOf = (some: Partial<typeof rules>) => Object.keys(some) as RuleName[];

/** The events' tabs, in the order by which others address their dots, with the rule that lights each. */
export const tabs: readonly (readonly [type: number, rule?: RuleName])[] = [
  [7, 'refresh_0'],
  [8],
  [41, 'refresh_2'],
  [40, 'refresh_3'],
  [5, 'refresh_4'],
  [6, 'refresh_5'],
  [1, 'refresh_6'],
  [2, 'refresh_7'],
  [9, 'refresh_8'],
  [18, 'refresh_9'],
  [20, 'refresh_10'],
  [53, 'refresh_11'],
  [19, 'refresh_12'],
  [12, 'refresh_13'],
  [57],
  [59, 'refresh_15'],
  [61, 'refresh_16'],
  [70, 'refresh_70'],
  [71, 'refresh_71'],
  [72, 'refresh_72'],
  [73, 'refresh_73'],
  [74, 'refresh_74'],
  [75],
  [51, 'refresh_19'],
  [64, 'refresh_20'],
  [68, 'refresh_21'],
  [23, 'refresh_22'],
  [82, 'refresh_23'],
];
