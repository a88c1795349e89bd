import { readDraws } from '~/data/events/pools';
import { addId, hasId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ChargeRow, VipLimitBuyDrawRow } from '~/data/rows';
import type { AbstractItemVo, getActivityDataBack } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { anyOf } from '../shared/odds';
import { give } from '../things';

/** Four packs for a player who has just become a better customer, and the draws that they unlock. */

/** It opens with the first VIP level from here on, for so long. */
const FROM_VIP = 3;
const LASTS = 48 * 3600;

const Refusal = { EMPTY: -2, TODAY: -4, LOCKED: -5 } as const;
const NOT_OFFERED = -2;
const OVER = -3;

const groups = (): VipLimitBuyDrawRow[] => Object.values(modelData.getVipLimitBuyDraw() ?? {});

export function openVipShop(me: Player, now: number, lasts = LASTS): void {
  Object.assign(me.own.vipShop, { endTime: now + lasts, drawId: me.own.vipShop.drawId || 1 });
}

/** Once for each player. */
export function followVip(me: Player, before: number, now: number): void {
  if (me.vipLv > before && me.vipLv >= FROM_VIP && !me.own.vipShop.endTime) openVipShop(me, now);
}

/** Each pack once; what it costs counts towards the draws. */
export function payVipPack(me: Player, { price }: ChargeRow, now: number): AbstractItemVo[] {
  const { vipShop } = me.own;
  const pack = Object.values(modelData.data?.VipLimitBuys ?? {}).find(row => row.price === price) ?? refuse();
  if (vipShop.endTime <= now) refuse(OVER);
  if (hasId(vipShop.buyLog, pack.id)) refuse(-2);
  vipShop.buyLog = addId(vipShop.buyLog, pack.id);
  vipShop.totalMoney += price;
  return give(me, pack.item);
}

/** As the common record of events tells it. */
export function vipShopOf({ own: { vipShop } }: Player): Partial<getActivityDataBack> {
  const { endTime, totalMoney, drawId, totalHadDraw } = vipShop;
  return {
    activityVipLimitBuyEndTime: endTime,
    activityVipLimitBuyDrawOpen: Number(endTime > 0 && drawId <= groups().length),
    activityVipLimitBuyTotalMoney: totalMoney,
    activityVipLimitBuyDrawId: drawId,
    activityVipLimitBuyHadDraw: totalHadDraw,
  };
}

export const vipShop: Handlers = {
  getActivityVipLimitBuyInfo: ({ own }) => (own.vipShop.endTime ? own.vipShop : refuse(NOT_OFFERED)),

  /** One a day: something of the group that wasn't drawn yet. */
  activityVipLimitBuyDraw(me) {
    const shop = me.own.vipShop;
    const group = groups().find(({ id }) => id === shop.drawId) ?? refuse(Refusal.EMPTY);
    if (shop.totalHadDraw) refuse(Refusal.TODAY);
    if (shop.totalMoney < group.price) refuse(shop.totalMoney ? Refusal.EMPTY : Refusal.LOCKED);
    const things = group.item.split(',');
    const drawn = readDraws(shop.drawLog).map(({ reward }) => reward);
    const left = things.flatMap((_, i) => (drawn.includes(i) ? [] : i));
    const drawIndex = anyOf(left)!;
    const isLast = left.length === 1;
    shop.drawLog = isLast ? '' : [shop.drawLog, `${group.id}_${drawIndex}`].filter(Boolean).join('|');
    shop.drawId += Number(isLast);
    shop.totalHadDraw = 1;
    return {
      itemVoList: give(me, things[drawIndex]!),
      drawIndex,
      drawId: shop.drawId,
      drawLog: shop.drawLog,
    };
  },
};
