/*
 * Lays out the entry page of the cross-server war. The top panel shows either the last winner,
 * with flag and three text lines, or a placeholder; the middle one shows the state, a captioned
 * time and the enter button; the bottom row opens rules, legions, ranks, rewards and shop.
 * LegionCrossServerUI fills the named parts and answers the taps.
 */
import { prefab } from '~/engine';
import { legionFlag } from '~/legion/LegionFlag';
import LegionCrossServerUI from '~/legion/wars/LegionCrossServerUI';
import { button, column, flow, label, page, row, skin } from '~/ui/kit';
import { signButton } from '~/ui/kit/signButton';

/**
 * Pins a child to all four edges of its parent, which lets two children cover the same area.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * The winner and nobody columns both fill the same 540 wide area, so one has to be hidden while
 * the other shows. FULL is spread before the row settings, which add direction and alignment
 * without touching the edges.
 */
export default prefab(
  LegionCrossServerUI,
  page(
    '',
    { underBar: true, ground: 'bg/legion/legion_bg', gap: 20 },
    skin(
      'panel',
      { h: 330, pad: [20, 24], gap: 12, align: 'center' },
      label('', '上一轮的胜者', { size: 26, quality: 5, align: 'center' }),
      column(
        { grow: 1, w: 540 },
        column(
          { name: 'winner', ...FULL, dir: 'row', gap: 32, align: 'center', justify: 'center' },
          legionFlag('flag', { w: 130 }),
          column(
            { w: 330, gap: 12 },
            label('nameT', '', { size: 24, h: 32, fit: true }),
            label('leaderT', '', { size: 22, h: 30, fit: true }),
            label('serverT', '', { size: 22, h: 30, fit: true }),
          ),
        ),
        column(
          { name: 'nobody', ...FULL, align: 'center', justify: 'center' },
          label('', '虚位以待', { size: 44, font: 'title', align: 'center', color: 0xb9c4e4 }),
        ),
      ),
    ),
    skin(
      'panel',
      { pad: [20, 24], gap: 14, align: 'center' },
      label('state', '', { size: 24, align: 'center' }),
      flow(
        { h: 36, gap: 8, align: 'center' },
        label('caption', '', { size: 22 }),
        label('time', '', { size: 26, quality: 5 }),
      ),
      button('enterButton', '进入战场', 'enter', { w: 240 }),
    ),
    row(
      { justify: 'between' },
      signButton('book', '规则', 'showRules'),
      signButton('legion', '参战公会', 'showLegions'),
      signButton('ranking', '排行', 'showRanks'),
      signButton('gift', '奖励', 'showRewards'),
      signButton('shop', '军功商店', 'showShop'),
    ),
  ),
);
