/*
 * Lays out the 守护精灵 modal for JumpCopyUI, with an inset art panel on top, two centred labels below
 * it and a purchase button at the foot. `state`, `time` and `price` name the parts filled at run
 * time, while taps go to `explain` and `buy`.
 */
import JumpCopyUI from '~/campaign/JumpCopyUI';
import { prefab } from '~/engine';
import { button, column, figure, iconButton, label, modal, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The chapter picture keeps an even margin in its panel: 12 from the top plus 276 of height leaves
 * 12 of the 300 below it.
 */
export default prefab(
  JumpCopyUI,
  modal(
    '守护精灵',
    { w: 540, h: 600 },
    skin(
      'panelInset',
      { h: 300, align: 'center' },
      sprite('', 'chapter/46', { at: { left: 12, right: 12, top: 12 }, h: 276 }),
      skin('shine', { at: { left: 82, top: -10 } }),
      figure('', 'fight/spine/spiritDeer', { at: { left: 236, top: 250 }, scale: 1.25 }),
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
