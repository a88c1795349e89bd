import type { ChargeRow, RechargeActivityRow, Table } from '../rows';
import { game } from './game';
import { byKey, first } from './makers';
import { type Key, store } from './store';

/** Rewards for all that was ever recharged: no event, so they have no time. */
const ACCUMULATED = 90;

const quickCharge = first('Charges', ['channel', 'quickParam'], null);

/** A table of prices; without it an empty one. Prices stay as they are stored. */
function moneyTransfer<R>(table: Table<R> | undefined, _name?: string, _price?: string): Table<R> {
  return table ?? {};
}

const checkHavePlatformCharge = (channel: string): boolean =>
  store.rows('Charges').some(row => row.channel === channel);

/** Rows of a recharge event, without those of other channels. */
const rechargeRows = (type: Key): RechargeActivityRow[] =>
  store
    .matching('RechargeActivitys', ['type'], [type])
    .filter(row => !row.channel || row.channel === game.rechargeLevel);

/** What is sold for money or by VIP level. */
export const charges = {
  moneyTransfer,
  checkHavePlatformCharge,
  getChargeData: () => moneyTransfer(store.table('Charges')),
  getVIPsAll: () => moneyTransfer(store.table('Vips')),
  getActivityDiceTasks: () => moneyTransfer(store.table('ActivityDiceTasks')),
  getAllVipSupplyGifts: () => moneyTransfer(store.table('VipSupplyGifts')),
  getChargesById: byKey('Charges'),
  getVipItemByVipLv: byKey('Vips'),
  getFlySkyRewardById: byKey('FlySkyGifts'),
  getSendPoTaskInfoById: byKey('SkyDragonTasks'),
  getVipSupplyGiftById: byKey('VipSupplyGifts'),
  getLoopGiftsById: byKey('LoopGifts'),

  /** The offers of a kind on this build's sales channel. */
  getChargesByType(buyType: number): ChargeRow[] {
    const channel = checkHavePlatformCharge(game.channel) ? game.channel : 'default';
    return store.rows('Charges').filter(row => row.buyType === buyType && row.channel === channel);
  },

  getQuickCharges: (param: Key) => quickCharge(game.rechargeLevel, param),

  getRechargeActivitysByType: rechargeRows,

  /** Rewards for all that was ever recharged, by id. */
  getAllTotalRecharge: (): Table<RechargeActivityRow> =>
    Object.fromEntries(rechargeRows(ACCUMULATED).map(row => [row.id, row])),
};
