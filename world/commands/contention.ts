/*
 * Runs a mode in which a player fights a set of rivals and earns boxes by beating them. The rivals
 * and the boxes already taken live together in me.own.contention, and both are replaced at once by
 * renew. btGetInfo draws the first set, btFight marks rivals as beaten, and btGetReward or
 * btRefresh pays for the boxes that isReady finds open.
 */
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import type { btGetInfoBack } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { findRivals, shownRivals } from '../shared/rivals';
import { spendTurns, turnsOf } from '../shared/runs';
import { give, giveOne } from '../things';
import { treasureTurns } from '../turns';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

const CONTENTION = 10;
const TOO_FEW = -2;
/** Currency of the mode's shop, for each victory. */
const POINTS = 10_010;
const PER_VICTORY = 20;
/** How strong the six rivals are beside the player. */
const shares = [1.05, 0.95, 0.9, 0.8, 0.75, 0.65];
const PER_BOX = 2;
const BOXES = [1, 2, 3];

/**
 * Boxes count from 1 and the comma-separated parts from 0, so box 2 reads the part at index 1.
 */
const rewardOf = (box: number): string =>
  String(modelData.getConfigById(10_073)?.value ?? '').split(',')[box - 1];

/** A box was earned and not taken yet. */
const isReady = ({ own: { contention } }: Player, box: number): boolean =>
  contention.rivals.filter(({ isBeaten }) => isBeaten).length >= box * PER_BOX &&
  !contention.taken.includes(box);

function stateOf(me: Player, world: World): btGetInfoBack {
  const { rivals, taken } = me.own.contention;
  const { count, since } = turnsOf(me, treasureTurns(), world.seconds());
  return {
    buyCount: me.own.bought.buyBattleForTreasureTimes ?? 0,
    count,
    lastTime: since,
    rewardLogList: [...taken],
    enemyList: shownRivals(rivals, world),
  };
}

/**
 * Replacing the whole record drops victories and taken boxes together; keeping either would open
 * boxes unearned or lock new ones.
 */
const renew = (me: Player, world: World): void => {
  me.own.contention = { rivals: findRivals(me, world, shares), taken: [] };
};

/** Six rivals for treasures: each second one that is beaten opens a box. */
export const contention: Handlers = {
  btGetInfo(me, _, world) {
    // Draws rivals just when there are none, so looking again doesn't undo victories.
    if (functionOpen(me, CONTENTION) && !me.own.contention.rivals.length) renew(me, world);
    return stateOf(me, world);
  },

  btFight(me, { target }, world) {
    const rival = me.own.contention.rivals.find(({ id, isBeaten }) => id === target && !isBeaten);
    const foe = world.state.players[target];
    if (!functionOpen(me, CONTENTION) || !rival || !foe) refuse();
    // Paid before the battle, so a defeat costs a turn too.
    spendTurns(me, treasureTurns(), world.seconds(), 1, TOO_FEW);
    const record = battle(me, foe, FightType.FIGHT_TYPE_BATTLE_FOR_TREASURE);
    if (record.fightResult.winResult) return record;
    // A truthy winResult has returned above, so this is a victory. The rival is the stored object
    // itself, and the mark therefore counts for isReady.
    rival.isBeaten = true;
    return { ...record, rewardItemList: [giveOne(me, POINTS, PER_VICTORY)] };
  },

  /** What was earned is paid with it. */
  btRefresh(me, _, world) {
    if (!functionOpen(me, CONTENTION)) refuse();
    const ready = BOXES.filter(box => isReady(me, box));
    // Has to come before renew, which wipes the victories that the boxes depend on. With five
    // rivals beaten and box 1 taken, box 2 is paid here, while box 3 needs six.
    const itemVoList = ready.flatMap(box => give(me, rewardOf(box)));
    renew(me, world);
    return { ...stateOf(me, world), itemVoList };
  },

  btGetReward(me, { rewardIndex }) {
    // The check against BOXES matters for 0, which would need no victory at all in isReady.
    if (!BOXES.includes(rewardIndex) || !isReady(me, rewardIndex)) refuse();
    // Once noted here, the box fails isReady, so neither this command nor btRefresh pays it again.
    me.own.contention.taken.push(rewardIndex);
    return { itemVoList: give(me, rewardOf(rewardIndex)) };
  },
};
