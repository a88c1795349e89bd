/*
 * Joins each configured row with the player's state for it and with its cost and return as sums.
 * Each call builds the list anew from the stores.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { type Offer, offerState, Sale } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ZeroGiftRow } from '~/data/rows';
import welfareData from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';

/** A pack whose diamonds come back. */
export type ZeroGift = Offer<ZeroGiftRow> & { paid: number; returned: number };

/**
 * Amounts are added whatever the item is: 100 of one and 50 of another make 150.
 */
const sum = (items: string) => readItems(items).reduce((total, { num }) => total + num, 0);

/** Those that run or are still to come. */
export function zeroGifts(): ZeroGift[] {
  const { roleVo } = gameRoleDataManager;
  // One reading serves filter and state alike. With openDays 3 and lastDays 2 a row is kept
  // through day 4, as 5 < 5 fails.
  const today = timeUtil.openDay();
  return Object.values(modelData.getAllZeroGift() ?? {})
    .filter(({ openDays, lastDays }) => today < openDays + lastDays)
    .map(row => ({
      ...row,
      ...offerState({ id: row.id, firstDay: row.openDays }, roleVo, welfareData.zeroGiftLogs, today),
      paid: sum(row.costItems),
      returned: sum(row.returnItems),
    }));
}

/** The midnight that ends a pack's days. */
export const endOf = ({ openDays, lastDays }: ZeroGiftRow): number =>
  timeUtil.getZoreTime(openDays + lastDays - timeUtil.openDay());

export const canBuyZeroGift = (): boolean => zeroGifts().some(({ sale }) => sale === Sale.Open);
