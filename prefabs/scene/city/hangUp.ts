/*
 * Lays out a single tappable bar with the stage, the experience and the money; a tap calls
 * onClicked.
 */
import MainHangUp from '~/city/MainHangUp';
import { prefab } from '~/engine';
import { digits, label, row, skin, sprite, tapArea } from '~/ui/kit';

/**
 * Shared by both amounts, so they keep one size; the negative spacing draws the digits closer
 * together.
 */
const CREAM = { spacing: -7, scale: 0.8 } as const;

/** The present stage and its income an hour. */
export default prefab(
  MainHangUp,
  tapArea(
    '',
    'onClicked',
    { w: 286, h: 44, dir: 'row', pad: [0, 12], gap: 6 },
    skin('tip', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    label('chapterT', ' ', { size: 20, quality: 5, minW: 54 }),
    row(
      { grow: 1, gap: 4 },
      sprite('', 'icon/exp', { w: 28, h: 28 }),
      digits('expT', 'tavrin_mainCity', 'main_hang_num-', '0', CREAM),
    ),
    row(
      { grow: 1, gap: 4 },
      sprite('', 'icon/money', { w: 28, h: 28 }),
      digits('moneyT', 'tavrin_mainCity', 'main_hang_num-', '0', CREAM),
    ),
  ),
);
