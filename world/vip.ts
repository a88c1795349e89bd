import modelData from '~/data/modelData';
import type { Player } from './player';

/** Counts so much towards the next VIP levels. */
export function raiseVip(me: Player, points: number): void {
  me.totalRecharge += points;
  while ((modelData.getVipItemByVipLv(me.vipLv + 1)?.rexp ?? Number.POSITIVE_INFINITY) <= me.totalRecharge)
    me.vipLv++;
}
