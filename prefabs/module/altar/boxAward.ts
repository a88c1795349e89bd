/*
 * Lays out a reward modal for altarRewardPanel: a strip of rewards above one slot that holds three
 * alternative states. The panel class has to pick which state shows.
 */
import { prefab } from '~/engine';
import altarRewardPanel from '~/legion/altar/altarRewardPanel';
import { button, column, label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Label, button and stamp share the 384-wide slot and overlap, so showing two at once garbles
 * them. The button is centred: 102 + 180 + 102 = 384.
 */
export default prefab(
  altarRewardPanel,
  modal(
    Lang[100611],
    { w: 440 },
    rewardStrip('reward', { size: 104, named: 260, side: 'center' }),
    column(
      { w: 384, h: 68 },
      label('@notReach', '筑造值不足', {
        size: 22,
        quality: 6,
        align: 'center',
        at: { left: 0, right: 0, top: 18 },
      }),
      button('@btnGet', Lang[100350], 'getBtn', { w: 180, at: { left: 102, top: 0 } }),
      stamp('已领取', { name: 'haveGet', at: { left: 126, top: 4 } }),
    ),
  ),
);
