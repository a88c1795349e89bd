import JumpCopyUI from '~/campaign/JumpCopyUI';
import { prefab } from '~/engine';
import { button, column, figure, iconButton, label, modal, skin, sprite } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(
  JumpCopyUI,
  modal(
    '守护精灵',
    { w: 540, h: 620 },
    skin(
      'panelInset',
      { h: 300, align: 'center' },
      sprite('', 'chapter/46', { at: { left: 12, right: 12, top: 12 }, h: 276 }),
      figure('', 'fight/spine/jin', { at: { left: 242, top: 240 }, scale: 1.2 }),
      sprite('state', '', { at: { left: 74, top: 40 } }),
      iconButton('', 'ui:btnHelp', 'explain', { at: { right: 18, top: 18 } }),
    ),
    column(
      { gap: 10, align: 'center', grow: 1, justify: 'center' },
      label('', Lang[105146], { size: 26, quality: 5, align: 'center' }),
      label('time', '', { size: 22, quality: 2, align: 'center' }),
    ),
    button('', '', 'buy', { caption: 'price', w: 240, self: 'center' }),
  ),
);
