/*
 * Lets a player climb towers layer by layer, sweep layers passed in an earlier climb, and reset
 * for a new one. A tower's record keeps `layer`, the layers passed in this climb, and `maxLayer`,
 * the best so far. A won fight raises `layer` by one, a sweep lifts it to `maxLayer`, and a reset
 * sets it to 0 but leaves `maxLayer`, which is what makes sweeping possible afterwards.
 */
import FightType from '~/data/enums/FightType';
import { priceAfter, readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import type { KillGeneralRow } from '~/data/rows';
import type { KillGeneralVo } from '~/net/messages.generated';
import { foes } from '../battle';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { anyOf } from '../shared/odds';
import { levelOfLayer, towerOpens } from '../tables/KillGenerals';
import { DIAMONDS } from '../tables/kit';
import { powerAt } from '../tables/road';
import { give, giveTogether, payOne } from '../things';
import { battle } from '../verbs';
import { functionOpen } from '../wear';

const TOWERS = 1;
const RESET_PRICES = 10_159;
/** Who stands beside the keeper of a layer. */
const folk = [1004, 1005, 1006, 1004];

const NOTHING_TO_RESET = -1;

const blankTower = (type: number): KillGeneralVo => ({ type, layer: 0, maxLayer: 0, resetCount: 0 });

/** A tower that the player can climb now. */
function towerOf(me: Player, type: number): KillGeneralVo {
  if (!functionOpen(me, TOWERS) || me.level < towerOpens(type)) refuse();
  // The record is made on the first climb, sweep or reset; `getKillGeneralInfo` shows a blank one
  // without storing it.
  if (!me.own.towers.some(tower => tower.type === type)) me.own.towers.push(blankTower(type));
  return me.own.towers.find(tower => tower.type === type)!;
}

/**
 * The order of the rows matters: they are indexed by the number of layers passed, so index 0 has
 * to be the first layer.
 */
const layersOf = (type: number): KillGeneralRow[] =>
  Object.values(modelData.getAllKillGenerals() ?? {}).filter(row => row.type === type);

/** One of the things that may drop on a layer. */
function drop({ rewardShow }: KillGeneralRow): string {
  const drops = rewardShow.split(',');
  return anyOf(drops) ?? '';
}

/** The towers whose layers a hero each keeps. */
export const towers: Handlers = {
  getKillGeneralInfo(me, { type }) {
    if (!Number.isFinite(towerOpens(type))) refuse(UNKNOWN);
    return { ...(me.own.towers.find(tower => tower.type === type) ?? blankTower(type)), rankList: [] };
  },

  killGeneral(me, { type }) {
    const tower = towerOf(me, type);
    // Past the last layer there is no row, and the fight is refused.
    const row = layersOf(type)[tower.layer] ?? refuse();
    const level = levelOfLayer(type, row.layer);
    const keepers = foes([row.showHero, ...folk], level, row.showPower / powerAt(level), true);
    const record = battle(me, keepers, FightType.FIGHT_TYPE_KILL_GENERAL);
    // A `winResult` other than 0 is a defeat, which leaves the tower as it was.
    if (record.fightResult.winResult) return record;
    tower.layer++;
    // Has to be asked before `maxLayer` is raised. From layer 4 with a best of 5 a win brings just
    // the drop; from 5 it makes 6 > 5 and adds the first reward.
    const isFirst = tower.layer > tower.maxLayer;
    tower.maxLayer = Math.max(tower.maxLayer, tower.layer);
    return {
      ...record,
      rewardItemList: [...give(me, drop(row)), ...(isFirst ? give(me, row.firstRewardShow) : [])],
    };
  },

  /** Passes all layers up to the best one, with what drops on them. */
  moppingKillGeneral(me, { type }) {
    const tower = towerOf(me, type);
    if (tower.layer >= tower.maxLayer) refuse();
    // From layer 2 with a best of 5 this takes indexes 2, 3 and 4: three drops and no first
    // rewards.
    const drops = layersOf(type).slice(tower.layer, tower.maxLayer).map(drop);
    tower.layer = tower.maxLayer;
    return { ...tower, itemVoList: giveTogether(me, drops) };
  },

  resetKillGeneral(me, { type }) {
    const tower = towerOf(me, type);
    if (!tower.layer) refuse(NOTHING_TO_RESET);
    if (tower.resetCount >= Number(modelData.getVipItemByVipLv(me.vipLv)?.resetKillGeneralTimes ?? 0))
      refuse();
    const prices = readPrices(modelData.getConfigById(RESET_PRICES)?.value);
    payOne(me, DIAMONDS, priceAfter(prices, tower.resetCount));
    Object.assign(tower, { layer: 0, resetCount: tower.resetCount + 1 });
    return { ...tower };
  },
};
