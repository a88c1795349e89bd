/*
 * Serves the pages of the race: its ladders and shop, a draw of nine chosen gifts, and boxes for
 * sets bought. Each command finds the running period first and works on the player's notes for it,
 * where purchases, claimed boxes, the chosen gifts and the draws are kept. Gifts have to be chosen
 * before cards can be drawn, and the choice is final. The daily recharge shares a command with the
 * ladders and is told apart by its type.
 */
import { shops } from '~/data/events/eventShops';
import { ladders } from '~/data/events/ladders';
import { addDraw, poolOf } from '~/data/events/pools';
import { eventDay } from '~/data/events/spans';
import modelData from '~/data/modelData';
import type { getGodsActivityBack } from '~/net/messages.generated';
import { claimDaily, DAILY } from '../events/dailyRecharge';
import { claimStep, reachedOn, takenOn } from '../events/ladders';
import { notesOf } from '../events/notes';
import { phaseOfRace } from '../events/racePoints';
import { type Period, runningPeriod } from '../events/schedule';
import { boughtIn, soldBy } from '../events/shops';
import { claim, type Waiting, waitingIn } from '../events/verbs';
import { type Handlers, instead } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { anyOf } from '../shared/odds';
import { give, payOne } from '../things';
import type { World } from '../world';

/** The race of the gods, and the daily recharge that runs along with it. */

const RACE = 66;
/** Kinds of rows whose sums `getGodsActivity` tells. */
const Kind = { SHOP: 2, PAID: 3, SPENT: 4 } as const;
const TICKET = 20_306;
const TIERS = [1, 2, 3];

/** What a race notes besides: the nine gifts that were chosen, and which card held which. */
const nineOf = (me: Player, race: Period) => notesOf(me, race, () => ({ chosen: [] as number[], drawn: '' }));

/** Purchases of the sets for money. */
const setsBought = (me: Player, race: Period): number => {
  // Adds up the purchases of each set offered in this phase; a set never bought has no entry and
  // counts as 0.
  const { bought } = notesOf(me, race);
  return modelData
    .getGodsActivityByType(5, phaseOfRace(race))
    .reduce((sum, { id }) => sum + (bought[id] ?? 0), 0);
};
/**
 * Each box has a `param`, the number of sets it needs. With 3 sets bought, boxes for 1 and 3 can
 * be claimed and one for 5 can't; unclaimedSets and godsBuySendGiftBox apply the same test.
 */
const boxesOf = (race: Period) => modelData.getGodsActivityByType(7, phaseOfRace(race));

/** Boxes for sets bought. */
export const unclaimedSets = (me: Player, race: Period): Waiting[] =>
  waitingIn(
    me,
    race,
    boxesOf(race)
      .filter(({ param }) => setsBought(me, race) >= param)
      .map(({ id, reward }) => ({ id, rewards: reward })),
  );

/** All that the race's pages show. */
function recordOf(me: Player, race: Period, world: World): Partial<getGodsActivityBack> {
  // Read through nineOf so that `chosen` and `drawn` exist even before the player has picked
  // anything.
  const { taken, chosen, drawn } = nineOf(me, race);
  // `taken` is filtered by these ids below, so that the log of boxes names nothing else that was
  // claimed.
  const boxes = boxesOf(race).map(({ id }) => id);
  return {
    param: reachedOn(me, ladders.racePoints, world),
    log: takenOn(me, ladders.racePoints, world).join('|'),
    date: phaseOfRace(race),
    days: eventDay(race, world.seconds()),
    itemList: soldBy(me, shops.raceDays, world, race).map(({ itemId, num }) => ({ itemId, itemNum: num })),
    chooseIds: chosen,
    chooseRewardLog: drawn,
    taskLog: takenOn(me, ladders.raceTickets, world).join('|'),
    totalCharge: reachedOn(me, ladders.raceTickets, world),
    buyGiftTimes: setsBought(me, race),
    buyGiftLog: taken.filter(id => boxes.includes(id)).join('|'),
    shopLog: boughtIn(me, race),
  };
}

export const godsRace: Handlers = {
  getGodsActivity: instead((me, { type }, world) => {
    const race = runningPeriod(world, RACE, me);
    const date = phaseOfRace(race);
    // Only the two kinds with a ladder are found here. Other types give undefined and go on to the
    // shop, or else to the whole record.
    const sum = { [Kind.PAID]: ladders.racePaid, [Kind.SPENT]: ladders.raceSpent }[type];
    if (sum) return { param: reachedOn(me, sum, world), log: takenOn(me, sum, world).join('|'), date };
    if (type === Kind.SHOP) return { param: me.vipLv, log: boughtIn(me, race), date };
    return recordOf(me, race, world);
  }),

  /** The gifts are chosen once, so many of each tier. */
  nineGiftChooser(me, { ids }, world) {
    const race = runningPeriod(world, RACE, me);
    const nine = nineOf(me, race);
    if (nine.chosen.length) refuse();
    const tiers = TIERS.map(tier => modelData.getRewardByType(tier, phaseOfRace(race)));
    // A tier's first row tells how many gifts it needs: a `max` of 3 in each of the three tiers
    // asks for nine ids. A tier without rows needs none.
    const isWhole = tiers.every(
      rows => rows.filter(({ id }) => ids.includes(id)).length === (rows[0]?.max ?? 0),
    );
    const all = tiers.flat().map(({ id }) => id);
    // The count above looks at rows, so it would miss an id sent twice or one from no tier; the
    // other two tests catch these.
    if (!isWhole || new Set(ids).size < ids.length || !ids.every(id => all.includes(id))) refuse(-2);
    nine.chosen = [...ids];
    return undefined;
  },

  /** Each card holds another one of the nine. */
  nineGiftDraw(me, { index }, world) {
    const nine = nineOf(me, runningPeriod(world, RACE, me));
    const gifts = nine.chosen.map(id => modelData.getSelectRewardById(id)?.reward ?? '');
    const { rewards, left, open } = poolOf({ rewards: gifts.join(), costs: '' }, nine.drawn);
    // Cards are numbered from 1, and one that is already open can't be drawn again. Both are
    // checked before the ticket is paid.
    if (!(index >= 1 && index <= rewards.length) || open.has(index)) refuse();
    payOne(me, TICKET, 1, -2);
    // The card's content is decided only now, among the gifts still left. An unopened card implies
    // that there is one, so the result is taken as present.
    const idIndex = anyOf(left)!;
    // Notes the card together with its gift, so the next draw knows both as used and recordOf can
    // show them.
    nine.drawn = addDraw(nine.drawn, index, idIndex);
    nine.draws++;
    return { idIndex, itemVoList: give(me, rewards[idIndex]!) };
  },

  /** A box for so many sets bought. */
  godsBuySendGiftBox(me, { id }, world) {
    const race = runningPeriod(world, RACE, me);
    const box = boxesOf(race).find(one => one.id === id) ?? refuse();
    // The sets are counted anew at the moment of claiming, and the outcome of the comparison is
    // handed to `claim`.
    return claim(me, race, { id, rewards: box.reward }, setsBought(me, race) >= box.param);
  },

  /** Of the daily recharge, and of the ladders that share the command. */
  getTotalRecharge2Reward: instead((me, body, world) =>
    body.type === DAILY
      ? claimDaily(me, body.id, world)
      : (claimStep('getTotalRecharge2Reward', me, body, world) ?? refuse()),
  ),
};
