/*
 * Lays out the notice dialog, whose scroll area holds both a plain message and the full agreement.
 * GameNotice can use the one panel for either text by choosing which of them shows, and it can
 * reword the title and the button.
 */
import { prefab } from '~/engine';
import { agreement } from '~/login/agreement';
import GameNotice from '~/login/GameNotice';
import { button, column, flow, label, modal, scroll, skin } from '~/ui/kit';

/**
 * The agreement sections are built once, when this module loads, with one column for each heading
 * and text pair. They share the name sections[] and keep the order of the agreement data.
 */
export default prefab(
  GameNotice,
  modal(
    '公告',
    { title: 'title', stays: true },
    skin(
      'panelInset',
      { name: 'ground', h: 660, pad: 16 },
      scroll(
        'scrollView',
        {},
        label('message', '', { size: 22, lineHeight: 34, wrap: true }),
        flow(
          { name: 'agreement', dir: 'column', gap: 18 },
          ...agreement.map(([heading, text]) =>
            column<GameNotice>(
              { name: 'sections[]', gap: 6 },
              label('', heading, { size: 24, quality: 5 }),
              label('', text, { size: 20, lineHeight: 30, wrap: true }),
            ),
          ),
        ),
      ),
    ),
    button('', '确定', 'sure', { caption: 'T_sure', w: 200, self: 'center' }),
  ),
);
