import MainArticleUI from '~/campaign/MainArticleUI';
import { prefab } from '~/engine';
import { backdrop, button, column, rich, row, skin, sprite } from '~/ui/kit';
import Lang from '~/ui/Lang';

const picture = (name: 'before' | 'now', ...below: Parameters<typeof column<MainArticleUI>>[1][]) =>
  column<MainArticleUI>(
    { gap: 12, align: 'center' },
    skin('card', { w: 240, h: 160, pad: 6 }, sprite(name, '', { w: 228, h: 142 })),
    ...below,
  );

export default prefab(
  MainArticleUI,
  column(
    { justify: 'center', align: 'center' },
    backdrop('onClose', 190),
    skin(
      'dialog',
      { name: 'content', w: 600, pad: [40, 24, 28, 24], gap: 28, align: 'center' },
      row(
        { gap: 10, align: 'start', justify: 'center' },
        picture('before', rich('beforeT', '', { size: 24, align: 'center', w: 240 })),
        column({ h: 160, justify: 'center' }, sprite('', 'ui:arrowRight')),
        picture('now', rich('nowT', '', { size: 24, align: 'center', w: 240 })),
      ),
      button('', Lang[100140], 'onClose', { w: 200 }),
    ),
  ),
);
