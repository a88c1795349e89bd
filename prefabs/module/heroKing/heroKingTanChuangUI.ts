/*
 * Builds the champion pop-up: a time line of text, the podium, and two buttons below it.
 */
import HeroKingTanChuangUI from '~/contests/heroKing/HeroKingTanChuangUI';
import { prefab } from '~/engine';
import { button, gap, label, modal, row } from '~/ui/kit';
import { podium } from '~/ui/kit/Podium';
import Lang from '~/words/Lang';

/**
 * The time label is 600 wide, which is the 632 modal less 16 of padding on each side.
 */
export default prefab(
  HeroKingTanChuangUI,
  modal(
    '英雄王',
    { w: 632, pad: [56, 16, 24, 16] },
    label('time', '', { size: 20, w: 600, h: 28, fit: true, align: 'center' }),
    podium('podium'),
    row(
      { h: 60, align: 'center', pad: [0, 20] },
      button('', '换一位季军', 'clickChangeHero', { look: 'Blue', size: 22 }),
      gap(),
      button('', Lang[105216], 'btn_qianWang', { w: 220 }),
    ),
  ),
);
