/*
 * Shows the chapter bonus before and after as two pictures with an arrow between, and a button
 * that closes the panel.
 */
import MainArticleUI from '~/campaign/MainArticleUI';
import { prefab } from '~/engine';
import { button, closePanel, column, modal, rich, row, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Texts go below the card, so they may grow without moving it. The row aligns its parts at the top
 * and the arrow's column is 160 high like the card, which keeps the arrow level with the pictures.
 */
const picture = (name: 'before' | 'now', ...below: Parameters<typeof column<MainArticleUI>>[1][]) =>
  column<MainArticleUI>(
    { gap: 12, align: 'center' },
    skin('card', { w: 240, h: 160, pad: 6 }, sprite(name, '', { w: 228, h: 142 })),
    ...below,
  );

export default prefab(
  MainArticleUI,
  modal(
    '章节加成',
    { w: 600, content: 'content', pad: [64, 24, 28, 24], gap: 28 },
    row(
      { gap: 10, align: 'start', justify: 'center' },
      picture('before', rich('beforeT', '', { size: 24, align: 'center', w: 240 })),
      column({ h: 160, justify: 'center' }, sprite('', 'ui:arrowRight')),
      picture('now', rich('nowT', '', { size: 24, align: 'center', w: 240 })),
    ),
    button('', Lang[100140], closePanel, { w: 200, self: 'center' }),
  ),
);
