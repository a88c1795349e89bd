/*
 * Builds the window for one field boss. From top to bottom it shows the figure with its life bar,
 * the current owner and escape time, the certain and the rare drops, and the cost beside the
 * challenge button. The window title is empty but named, so WildBossPanel can write it.
 */
import { bossFigure } from '~/contests/bosses/BossFigure';
import WildBossPanel from '~/contests/bosses/WildBossPanel';
import { prefab } from '~/engine';
import { bar, button, column, flow, label, modal, pair, row, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * Height of the area for the boss. The figure is placed at 240 - 16 = 224 from the top, which
 * keeps 16 free beneath that point.
 */
const STAGE = 240;

/**
 * The mark shares the figure's left of 272 and has z 3 to lie over it. Its picture is empty here
 * and has to be set at run time.
 */
export default prefab(
  WildBossPanel,
  modal(
    '',
    { title: 'title', w: 600, gap: 10 },
    column(
      { h: STAGE },
      bossFigure('boss', { size: 0.95, at: { left: 272, top: STAGE - 16 } }),
      sprite('mark', '', { at: { left: 272, top: 110 }, z: 3 }),
    ),
    bar('life', 'Red', { w: 407, h: 30, self: 'center', text: 'lifeText' }),
    flow(
      { h: 30, gap: 8, justify: 'start', align: 'center' },
      label('', '当前归属：', { size: 20 }),
      label('owner', '', { size: 20 }),
      label('held', '', { size: 20, quality: 5 }),
    ),
    pair('逃跑时间：', 'escape'),
    label('', '固定掉落', { size: 22, quality: 5 }),
    rewardStrip('sure', { size: 84 }),
    label('', '珍稀掉落', { size: 22, quality: 6 }),
    rewardStrip('rare', { size: 84 }),
    row(
      { h: 64, align: 'center' },
      column({ grow: 1 }, pair('消耗次数：', 'cost')),
      button('challenge', '挑 战', 'change', { w: 180 }),
    ),
  ),
);
