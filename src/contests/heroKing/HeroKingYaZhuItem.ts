/*
 * Fills one row of the list of stakes, turning an open bout into the two sides that the shared
 * Bout draws. A tap on a side goes back to the panel, which asks the player and sends the stake.
 */
import type { HeroKingPlayerVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type Bout from '../tournament/Bout';
import type { Contender } from '../tournament/BoutSide';
import type { OpenBout } from './finals';
import type HeroKingYaZhuUI from './HeroKingYaZhuUI';
import { contenderOf, stakePrice } from './sides';

/** A bout that is open to stakes. */
export default class HeroKingYaZhuItem extends viewCell {
  bout!: Bout;
  private shown?: OpenBout;
  private panel?: HeroKingYaZhuUI;

  init(index: number, { array, fatherUI }: ListData<OpenBout> & { fatherUI: HeroKingYaZhuUI }): void {
    const bout = array[index];
    this.shown = bout;
    this.panel = fatherUI;
    // A row whose index lies beyond the array is hidden, and its former bout is forgotten, so
    // stake can't act on it.
    this.node.active = !!bout;
    if (!bout) return;
    const { atk, def, atkBetOnNum, defBetOnNum, yaZhuName } = bout;
    const all = atkBetOnNum + defBetOnNum;
    const { num, name } = stakePrice();
    const side = (one: HeroKingPlayerVo | undefined, stakes: number, key: 'atk' | 'def') => {
      const contender = contenderOf(one);
      return (
        contender && {
          ...contender,
          tag: undefined,
          stakes: stakes > 0 ? String(stakes) : '',
          share: all > 0 ? Math.round((100 * stakes) / all) / 100 : undefined,
          price: yaZhuName === 'no' ? `${name}:${num}` : undefined,
          backed: yaZhuName === key,
        }
      );
    };
    const sides: [Contender | undefined, Contender | undefined] = [
      side(atk, atkBetOnNum, 'atk'),
      side(def, defBetOnNum, 'def'),
    ];
    this.bout.show({ title: format(Lang[105188], atk?.groupId ?? 0, def?.groupId ?? 0), sides });
  }

  stake(side: number): void {
    if (this.shown) this.panel?.back(this.shown, side);
  }
}
