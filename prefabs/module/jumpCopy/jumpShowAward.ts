/*
 * Gives JumpShowAward a list that grows to fill its panel, with rows made from the
 * `jumpShowAwardItem` prefab, and a `hint` beneath.
 */
import JumpShowAward from '~/campaign/JumpShowAward';
import { prefab } from '~/engine';
import { label, list, modal, skin } from '~/ui/kit';

export default prefab(
  JumpShowAward,
  modal(
    '精灵奖励',
    { h: 620 },
    skin('panelInset', { grow: 1, pad: 10 }, list('list', 'module/jumpCopy/jumpShowAwardItem')),
    label('hint', '', { size: 20, align: 'center', self: 'center' }),
  ),
);
