/*
 * Builds the wishing dialog: a clipped picture on top, then the remaining count with its recovery
 * timer, then a checkbox beside the wish button.
 */
import Levy from '~/contests/income/Levy';
import { prefab } from '~/engine';
import { button, check, clip, column, flow, label, modal, row, skin, sprite } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * 'sky' is an empty layer listed after both sprites and covering the clip area, so content put
 * there is cut at its edges. 'waiting' wraps the timer so both can be hidden together.
 */
export default prefab(
  Levy,
  modal(
    '许愿',
    { w: 604 },
    clip(
      { h: 400 },
      sprite('', 'bg/empowerment/levy_bd', { cover: true, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      sprite('', 'sign/levy', { w: 200, h: 200, at: { left: 174, top: 150 } }),
      column({ name: 'sky', at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    ),
    skin(
      'panelInset',
      { h: 56, dir: 'row', pad: [0, 20], justify: 'between', align: 'center' },
      flow(
        { h: 32, gap: 6, justify: 'start', align: 'center' },
        label('', '剩余次数：', { size: 22 }),
        label('count', '', { size: 22, quality: 5 }),
      ),
      column({ name: 'waiting', w: 250, h: 34 }, timeLine('time', '次数回复：', { size: 22 })),
    ),
    row(
      { h: 60, gap: 40, justify: 'center', align: 'center' },
      check('all', '一键许愿', 'checkAll'),
      button('', '许愿', 'wish', { w: 220 }),
    ),
  ),
);
