import { modes } from '~/data/events/roulette';
import type { Fields } from '~/net/codec';
import type { Player } from '../player';
import { give } from '../things';
import type { World } from '../world';
import { turnWheel } from './roulette';
import { drawTreasure } from './treasures';

/** What events give for an advert that was watched, by its kind. One a line, whoever comes next. */
export const adverts: Record<
  number,
  ((me: Player, world: World) => Fields<'advertisingSendBack'>) | undefined
> = {
  // A ticket for the jackpot, a coupon for the tree
  3: me => ({ itemVoList: give(me, '20196_1') }),
  // Turns of the wheel of fortune, a draw
  9: (me, world) => turnWheel(me, modes[0], world),
  10: (me, world) => turnWheel(me, modes[1], world),
  11: (me, world) => {
    const { id, score, itemVoList } = drawTreasure(me, world);
    return { id, score, itemVoList };
  },
  13: me => ({ itemVoList: give(me, '20173_1') }),
};
