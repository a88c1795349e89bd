/*
 * Lays out one card of the legionCopyUI list: title and name, the boss figure with a stamp over
 * it, a life bar, a best line, rewards, and one slot for the card's action. The action slot stacks
 * its parts in the same place, so the component decides which of them is seen.
 */
import { bossFigure } from '~/contests/bosses/BossFigure';
import { prefab } from '~/engine';
import LegionCopyItem from '~/legion/days/LegionCopyItem';
import { bar, button, column, label, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Card width that the inner widths are derived from. With 12 of padding on each side the content
 * is W - 24 = 182 wide, and the boss stands at half of that, 91.
 */
const W = 206;

/**
 * The outer column is 8 wider and 8 taller than the card, which leaves the space between
 * neighbours in the list. fightButton, chestButton, yilingqu and weilingqu share one 150 by 64
 * box, so two shown together would overlap.
 */
export default prefab(
  LegionCopyItem,
  column(
    { w: W + 8, h: 748 },
    skin(
      'card',
      { w: W, h: 740, pad: [14, 12], gap: 10, align: 'center' },
      label('titleT', '', { size: 24, quality: 5, align: 'center' }),
      label('nameT', '', { size: 20, w: W - 20, h: 28, fit: true, align: 'center' }),
      column(
        { w: W - 24, h: 330 },
        bossFigure('boss', { size: 1.15, at: { left: (W - 24) / 2, bottom: 40 } }),
        stamp(Lang[101671], { name: 'yijibai', at: { left: 25, bottom: 110 } }),
      ),
      bar('life', 'Red', { w: W - 30, h: 26, text: 'lifeT' }),
      label('best', '', { size: 18, w: W - 16, h: 44, wrap: true, fit: true, align: 'center' }),
      rewardStrip('awardList', { size: 56, side: 'center', w: W - 16 }),
      column(
        { w: 150, h: 64 },
        button('@fightButton', Lang[100834], 'fight', { w: 150, at: { left: 0, top: 0 } }),
        button('@chestButton', Lang[100240], 'getReward', { w: 150, at: { left: 0, top: 0 } }),
        stamp('已领取', { name: 'yilingqu', at: { left: 9, top: 2 } }),
        label('@weilingqu', '未开启', {
          size: 22,
          quality: 6,
          align: 'center',
          at: { left: 0, right: 0, top: 16 },
        }),
      ),
    ),
  ),
);
