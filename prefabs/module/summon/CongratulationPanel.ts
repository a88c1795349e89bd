/*
 * Shows the result of a draw for `CongratulationsPanel`, over a backdrop. From top to bottom come
 * a head with banner and purchase line, the reveal itself, and a foot with the buttons for going
 * back and drawing again. Head and foot start hidden, so at first the reveal stands without them.
 * The question goes in last, after everything it may have to cover.
 */
import CongratulationsPanel from '~/draws/CongratulationsPanel';
import { drawButton } from '~/draws/DrawButton';
import { drawQuestion } from '~/draws/DrawQuestion';
import { reveal } from '~/draws/Reveal';
import { prefab } from '~/engine';
import { button, closePanel, column, figure, flow, label, row, sprite } from '~/ui/kit';
import { backdrop } from '~/ui/kit/templates';

/**
 * Base for the texts; keys written after the spread win, so `sureCount` ends up at size 28 instead
 * of 24.
 */
const line = { size: 24, align: 'center' } as const;

export default prefab(
  CongratulationsPanel,
  column(
    { justify: 'center', align: 'center', gap: 44 },
    backdrop('', 225),
    column(
      { name: 'head', hidden: true, w: 608, align: 'center', gap: 10 },
      row({ w: 400, h: 120 }, figure('banner', 'vfx/zhaohuanchenggong', { at: { left: 200, top: 60 } })),
      flow(
        { h: 40, gap: 8, justify: 'center', align: 'center' },
        label('', '购买', line),
        sprite('currency', '', { w: 36, h: 36 }),
        label('purchase', '', { ...line, quality: 5 }),
      ),
      label('gift', '', { ...line, quality: 3 }),
    ),
    reveal('reveal'),
    column(
      { name: 'foot', hidden: true, w: 608, h: 170, align: 'center', gap: 16 },
      column(
        { h: 34 },
        flow(
          { name: 'sure', h: 34, gap: 6, justify: 'center', align: 'center' },
          label('sureVerb', '', line),
          label('sureCount', '10', { ...line, size: 28, quality: 2 }),
          label('', '次可得', line),
          label('', 'SR', { ...line, size: 28, quality: 6 }),
          label('sureKind', '', line),
        ),
      ),
      row(
        { gap: 60, align: 'end' },
        button('@back', '返回', closePanel, { look: 'Blue', w: 190 }),
        drawButton('again', 'againClick', { w: 190 }),
      ),
    ),
    drawQuestion('question'),
  ),
);
