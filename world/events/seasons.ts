import { Season } from '~/data/events/seasons';
import { midnight } from '~/data/kit/days';
import { moneyOf } from '~/data/kit/money';
import type { SeasonRow } from '~/data/rows';
import type { CommandName } from '~/net/cmdConfig';
import type { getNationalDayInfoBack } from '~/net/messages.generated';
import type { Player } from '../player';
import { refuse } from '../refusal';
import type { World } from '../world';
import { claimStep, laddersIn } from './ladders';
import { paidIn, rankedSpending, spentIn } from './ledger';
import { notesOf } from './notes';
import type { Ranking } from './ranking';
import { type Period, periodOf, runningPeriod } from './schedule';
import { shopsIn } from './shops';
import { claimTask, type EventTask, type TaskSet, tasksOf } from './tasks';
import { claim } from './verbs';

/**
 * Events that fill a week with rewards: for logins, tasks, recharges, places and what is sold each day. A further one is a
 * record like this; its recharges are a row of the ladders, its gifts one of the shops.
 */
interface SeasonRules {
  type: number;
  rows: (kind: number) => readonly SeasonRow[];
  record: CommandName;
  claim: CommandName;
  /** Tasks that count diamonds spent, and money paid in hundredths. */
  spending: number;
  paying: number;
  /** How the game is told of its tasks; without it, it asks. */
  tell?: TaskSet['tell'];
  mail: number;
}

const TAKEN = -1;
const BELOW = -2;
const HOUR = 3600;

type SeasonTask = EventTask & { hours?: number };

const loginsOf = (me: Player, period: Period) => notesOf(me, period, () => ({ logins: 0, claimedOn: 0 }));

export function season({ type, rows, record, claim: claims, spending, paying, tell, mail }: SeasonRules) {
  const tasks: TaskSet<SeasonTask> = {
    period: (world, me) => periodOf(world, type, me),
    rows: () =>
      rows(Season.TASKS).map(({ id, param, param1, param2, reward, desc: describe }) => ({
        id,
        logicType: param2,
        finishNum: param,
        describe,
        award: reward,
        hours: param1,
      })),
    // What is done after its hours no longer counts
    span: ({ hours = 0 }, { beginTime }) => ({ beginTime, endTime: beginTime + HOUR * hours }),
    counts: (me, { id }, span) =>
      id === spending ? spentIn(me, span) : id === paying ? 100 * moneyOf(paidIn(me, span)) : undefined,
    tell,
  };

  const ranking: Ranking = {
    type,
    score: rankedSpending,
    places: () =>
      rows(Season.RANKS).map(({ param: first, param1, param2: needs, reward: rewards }) => ({
        first,
        last: param1 || undefined,
        needs,
        rewards,
      })),
    most: 120_000,
    mail,
  };

  /** All that its pages show; nothing while it is closed. */
  function told(me: Player, world: World): Partial<getNationalDayInfoBack> {
    const period = periodOf(world, type, me);
    if (!period) return {};
    const { logins, claimedOn } = loginsOf(me, period);
    return {
      ...laddersIn(record, me, world),
      ...shopsIn(record, me, world),
      taskList: tasksOf(me, tasks, world),
      sevenDays: logins,
      sevenDaysTime: claimedOn === midnight(world.seconds()) ? claimedOn : 0,
    };
  }

  /** The reward of a login: one a day, in their order. */
  function claimLogin(me: Player, id: number, world: World) {
    const period = runningPeriod(world, type, me);
    const place = rows(Season.LOGIN).findIndex(row => row.id === id);
    const { reward } = rows(Season.LOGIN)[place] ?? refuse(BELOW);
    const notes = loginsOf(me, period);
    const today = midnight(world.seconds());
    const isNext = place === notes.logins && notes.claimedOn !== today;
    const rewards = claim(me, period, { id, rewards: reward }, isNext, { taken: TAKEN, below: BELOW });
    Object.assign(notes, { logins: notes.logins + 1, claimedOn: today });
    return rewards;
  }

  function claimReward(me: Player, body: { type: number; id: number }, world: World) {
    if (body.type === Season.LOGIN) return claimLogin(me, body.id, world);
    if (body.type === Season.TASKS) return claimTask(me, tasks, body.id, world);
    return claimStep(claims, me, body, world) ?? refuse(BELOW);
  }

  return { tasks, ranking, told, claimReward };
}
