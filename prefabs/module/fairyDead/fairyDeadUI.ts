/*
 * Shows the present and next bonus with the condition for reaching it, and below them two large
 * cards that both call 'offer', each with its own kind.
 */
import { prefab } from '~/engine';
import fairyDeadUI from '~/support/fairyDeadUI';
import { column, dot, label, modal, row, skin, sprite, tapArea } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import Lang from '~/words/Lang';

/**
 * The modal's 600 less 30 of padding on each side. The inset takes another 20 a side, hence the
 * WIDTH - 40 within it.
 */
const WIDTH = 540;

/**
 * One card, half the row less the gap: (540 - 16) / 2 = 262. The kind goes to 'offer' as its
 * argument and counts from 1, while the level and dot are told apart only by the order in which
 * the cards are written.
 */
const way = (kind: number, text: string, picture: string) =>
  tapArea<fairyDeadUI>(
    '',
    'offer',
    { w: (WIDTH - 16) / 2, h: 200, arg: kind, pressed: 0.97 },
    skin(
      'cardLight',
      { grow: 1, justify: 'center', align: 'center', gap: 10 },
      sprite('', picture, { w: 88, h: 88 }),
      label('', text, { size: 26, align: 'center' }),
      label('levels[]', '', { size: 22, quality: 2, align: 'center' }),
      dot('dots[]'),
    ),
  );

export default prefab(
  fairyDeadUI,
  modal(
    '祭祀',
    { w: 600, pad: [60, 30, 28, 30], gap: 16 },
    skin(
      'panelInset',
      { pad: [16, 20], gap: 8 },
      row(
        { h: 32, justify: 'between' },
        label('now', '', { size: 22, w: 240 }),
        label('next', '', { size: 22, w: 240, quality: 2, align: 'right' }),
      ),
      attributes('bonus', { w: WIDTH - 40, lines: 1 }),
      column({ h: 28 }, label('condition', '', { size: 18, w: WIDTH - 40, h: 28, fit: true })),
    ),
    row({ gap: 16 }, way(1, Lang[105305], 'sign/hero'), way(2, Lang[105306], 'sign/sword')),
  ),
);
