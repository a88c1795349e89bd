/*
 * Lets a player fight three rivals for runes and claim treasures for the number of robberies won.
 * A refresh stores the rivals in the order of `places`, and a fight uses a rival's position to
 * find its rewards, so both lists must keep the same order. Turns limit the fights, while `robs`
 * only grows and opens the treasures.
 */
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import type { AbstractItemVo, getRobRuneInfoBack } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { anyOf, type Odds, oneOf } from '../shared/odds';
import { findRivals, shownRivals } from '../shared/rivals';
import { spendTurns, turnsOf } from '../shared/runs';
import { give, giveOne } from '../things';
import { runeTurns } from '../turns';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

const ROBBING = 14;
const TOO_FEW = -2;
/** VIP level from which all three cards are the player's. */
const ALL_CARDS = 11;
const RUNE = 5;
const FRAGMENTS = 20_179;

/** The places of rivals: how strong each is beside the player, the stars of its runes, and the fragments besides. */
const places: readonly { share: number; stars: Odds; fragments: number }[] = [
  {
    share: 1,
    stars: [
      [3, 50],
      [4, 32],
      [5, 15],
      [6, 3],
    ],
    fragments: 6,
  },
  {
    share: 0.85,
    stars: [
      [2, 50],
      [3, 32],
      [4, 15],
      [5, 3],
    ],
    fragments: 4,
  },
  {
    share: 0.65,
    stars: [
      [2, 80],
      [3, 20],
    ],
    fragments: 2,
  },
];

function runeOf(stars: Odds): number {
  const star = oneOf(stars);
  const runes = Object.values(modelData.data?.Runes ?? {}).filter(row => row.star === star);
  // Relies on the table having at least one rune for every star that the odds can yield.
  return anyOf(runes)!.id;
}

function stateOf(me: Player, world: World): getRobRuneInfoBack {
  // `taken` is a mere count; since treasures go in order, 2 becomes the list [1, 2] below.
  const { rivals, robs, taken } = me.own.robbing;
  const { count, since } = turnsOf(me, runeTurns(), world.seconds());
  return {
    buyCount: me.own.bought.buyRobRuneTimes ?? 0,
    count,
    lastTime: since,
    totalRobTimes: robs,
    rewardLogList: Array.from({ length: taken }, (_, i) => i + 1),
    enemyList: shownRivals(rivals, world),
  };
}

/** Three rivals whose runes can be robbed. */
export const robbing: Handlers = {
  getRobRuneInfo: (me, _, world) => stateOf(me, world),

  refreshRobRune(me, _, world) {
    if (!functionOpen(me, ROBBING)) refuse();
    const shares = places.map(({ share }) => share);
    // Replaces all three, beaten or not, and costs no turn; the count of robberies stays.
    me.own.robbing.rivals = findRivals(me, world, shares);
    return stateOf(me, world);
  },

  robRuneFight(me, { target }, world) {
    const { rivals } = me.own.robbing;
    // Beaten rivals stay in the list, which keeps the positions of the others, but they can't be
    // found again.
    const at = rivals.findIndex(({ id, isBeaten }) => id === target && !isBeaten);
    const foe = world.state.players[target];
    if (!functionOpen(me, ROBBING) || at < 0 || !foe) refuse();
    // Paid before the battle, so a lost one costs a turn too.
    spendTurns(me, runeTurns(), world.seconds(), 1, TOO_FEW);
    const fightData = battle(me, foe, FightType.FIGHT_TYPE_BATTLE_ROB_RUNE);
    // Any value but 0 means that the player hasn't won, and there is no reward.
    if (fightData.fightResult.winResult) return { fightData };
    rivals[at].isBeaten = true;
    me.own.robbing.robs++;
    const { stars, fragments } = places[at];
    // `places` serves only for the number of cards here; all three are drawn with the odds of the
    // beaten rival. Below VIP 11 the first is given and the other two are merely shown.
    const cards = places.map(() => runeOf(stars));
    const own = me.vipLv >= ALL_CARDS ? cards.length : 1;
    return {
      fightData,
      fixedReward: [giveOne(me, FRAGMENTS, fragments)],
      rewardList: cards.slice(0, own).map(id => giveOne(me, id, 1)),
      showList: cards.slice(own).map(itemId => ({ type: RUNE, itemId, num: 1 }) as AbstractItemVo),
    };
  },

  /** Treasures are claimed one after another. */
  getRuneReward(me, { id }) {
    const state = me.own.robbing;
    const row = modelData.getRuneTreasuresById(id);
    // The robberies are a threshold and aren't used up by claiming.
    if (!row || id !== state.taken + 1 || state.robs < row.robNum) refuse();
    state.taken++;
    return { itemVoList: give(me, row.reward) };
  },
};
