/*
 * Fills a row of the attackers' ranking and offers `damageText` for wording damage. An index
 * without an entry hides the node, and the next entry shows it again.
 */
import type { KindomAttackerRankVo } from '~/net/messages.generated';
import type PlayerRow from '~/ui/kit/PlayerRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const WAN = 10_000;
/**
 * The bound itself is still written in full: 1000000 stays as it is, while 1239999 is rounded down
 * to 123 万.
 */
const LONG = 1_000_000;

/** Damage as the ranking tells it: whole 万 above a million. */
export const damageText = (damage: number): string =>
  damage > LONG ? format(Lang[100338], Math.floor(damage / WAN)) : String(damage);

/** Somebody who storms the city. */
export default class ImperialCityFightItemAtk extends viewCell {
  player!: PlayerRow;

  init(index: number, { array }: ListData<KindomAttackerRankVo>): void {
    const one = array[index];
    this.node.active = !!one;
    if (!one) return;
    const { rank: place, head, vipLv: vip, userName: name, rankValue } = one;
    this.player.show({ place, head, vip, name, value: damageText(rankValue) });
  }
}
