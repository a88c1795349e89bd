import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import type { AbstractItemVo, LoopGiftVo } from '~/net/messages.generated';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give } from '../things';

/** Offers that come when a player has just grown, and go after some hours. */

const LASTS = 3 * 3600;
/** 1 comes with wishes, 2 with levels; the charges for each. */
const charges = { 12: 1, 13: 2 } as const;
/** From this role level on there is more for more. */
const GREAT = 80;

/** Every so many days a gift for a leap ahead waits for who comes, of two kinds in turn. */
const LEAP_EVERY = 4;

const rowsOf = (type: number) =>
  Object.values(modelData.data?.LoopGifts ?? {}).filter(({ level }) => (type === 2 ? level > 0 : !level));

/** Of a kind's gifts the one that fits the player. */
const fitting = <R extends { id: number }>(me: Player, rows: readonly R[]): number =>
  rows.at(me.level < GREAT ? 0 : -1)?.id ?? 0;

/** Offers the gift of a type that fits the player, unless one of that type runs. */
export function offerLoopGift(me: Player, type: 1 | 2, now: number, lasts = LASTS): void {
  if (me.loopGifts.some(one => one.type === type && one.giftEndTime > now)) return;
  const giftId = fitting(me, rowsOf(type));
  if (!giftId) return;
  me.loopGifts = [
    ...me.loopGifts.filter(one => one.type !== type),
    { type, giftId, giftEndTime: now + lasts },
  ];
}

/** Offers the gift of the player's day, unless one still runs. */
export function offerLeap(me: Player, day: number, now: number): void {
  if (day % LEAP_EVERY || me.flySkyEndTime > now || me.vipSupplyEndTime > now) return;
  const end = now + LASTS;
  if (day % (2 * LEAP_EVERY)) {
    const flySkyRewardId = fitting(me, Object.values(modelData.data?.FlySkyGifts ?? {}));
    Object.assign(me, { flySkyRewardId, flySkyEndTime: end });
  } else {
    const vipSupplyRewardId = fitting(me, Object.values(modelData.data?.VipSupplyGifts ?? {}));
    Object.assign(me, { vipSupplyRewardId, vipSupplyStartTime: now, vipSupplyEndTime: end });
  }
}

/** Its things, once: what was paid for is over. */
export function payLoopGift(me: Player, { buyType, price, type2 }: ChargeRow, now: number): AbstractItemVo[] {
  const type = charges[buyType as keyof typeof charges];
  const gift = me.loopGifts.find(one => one.type === type && one.giftEndTime > now);
  const row = modelData.getLoopGiftsById(gift?.giftId ?? 0);
  if (!row || row.price !== price || (type === 2 && row.level !== type2)) return refuse();
  me.loopGifts = me.loopGifts.filter(one => one.type !== type);
  return give(me, row.reward);
}

/** What has come, and what is gone: that one ends at 0. */
export const loopGiftNews = (before: readonly LoopGiftVo[], after: readonly LoopGiftVo[]): LoopGiftVo[] => [
  ...before
    .filter(({ type }) => !after.some(one => one.type === type))
    .map(one => ({ ...one, giftEndTime: 0 })),
  ...after.filter(one => !before.includes(one)),
];
