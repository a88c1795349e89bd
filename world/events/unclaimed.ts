import { FESTIVAL, SUPPLIES } from '~/data/events/festival';
import { PASS } from '~/data/events/pass';
import { midnight } from '~/data/kit/days';
import { readItems } from '~/data/kit/textLists';
import { unclaimedSets } from '../commands/godsRace';
import { unclaimedBoxes } from '../commands/lotteries';
import type { Player } from '../player';
import { sendUnclaimed } from '../shared/letters';
import type { World } from '../world';
import { unclaimedPrey } from './beast';
import { DAILY, unclaimedDaily } from './dailyRecharge';
import { unclaimedRebates } from './groupBuying';
import { unclaimedSteps } from './ladders';
import { unclaimedLevels } from './pass';
import { unclaimedFeedback, unclaimedSingles } from './recharging';
import { type Period, periodOf } from './schedule';
import { unclaimedDays, unclaimedSpecial } from './singleRewards';
import { taskSets } from './taskSets';
import { unclaimedTasks } from './tasks';
import type { Waiting } from './verbs';

/** What was reached in an event and can no longer be claimed comes by letter. */

const MAIL = 78;

type Rule = (me: Player, period: Period, world: World) => Waiting[];

/**
 * What waits for a player in an event, by its type. Ladders and tasks needn't stand here, nor events that clear what
 * wasn't taken. One a line, whoever comes next.
 */
const rules: Record<number, Rule> = {
  3: unclaimedSpecial,
  5: unclaimedSingles,
  9: unclaimedFeedback,
  10: unclaimedBoxes,
  11: unclaimedBoxes,
  12: unclaimedBoxes,
  13: unclaimedBoxes,
  23: unclaimedRebates,
  [FESTIVAL]: unclaimedPrey,
  66: unclaimedSets,
  73: unclaimedDays,
  [DAILY]: unclaimedDaily,
  76: unclaimedBoxes,
  78: unclaimedBoxes,
  [PASS]: unclaimedLevels,
};

/** All that waited for a player at a moment. */
const waitingAt = (me: Player, world: World): Waiting[] => [
  ...unclaimedSteps(me, world),
  ...taskSets.flatMap(set => unclaimedTasks(me, set, world)),
  ...Object.entries(rules).flatMap(([type, rule]) => {
    const period = periodOf(world, Number(type), me);
    return period ? rule(me, period, world) : [];
  }),
];

/** With a new day the player gets what ran until his last one and is over now. What the festival takes away is gone. */
export function sendUnclaimedOfEvents(me: Player, world: World): void {
  const now = world.seconds();
  const last = midnight(me.own.today, 1) - 1;
  if (!me.own.login || last >= now) return;
  const over = waitingAt(me, world.at(last)).filter(({ until }) => until <= now);
  for (const { take } of over) take();
  const things = over
    .flatMap(({ rewards }) => rewards.split(','))
    .filter(thing => !readItems(thing).some(({ id }) => SUPPLIES.includes(id)));
  sendUnclaimed(world, me.userId, { mail: MAIL, time: now }, things);
}
