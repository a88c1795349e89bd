import { prefab } from '~/engine';
import NewGeneralUI from '~/heroes/NewGeneralUI';
import { column, page, skin, sprite, tabs } from '~/ui/kit';
import { heroHeader } from '~/ui/kit/HeroHeader';
import Lang from '~/ui/Lang';

const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

export default prefab(
  NewGeneralUI,
  page(
    '',
    {
      underBar: true,
      close: 'close',
      pad: [8, 12, 0, 12],
      gap: 8,
      behind: [
        sprite('bg_content', '', { cover: true, at: { left: 0, right: 0, top: 0 }, h: 620 }),
        skin('dialog', {
          name: 'bg_down',
          anchor: [0.5, 0],
          at: { left: -12, right: -12, bottom: -12 },
          h: 431,
        }),
      ],
    },
    column({ h: 104 }),
    column(
      { grow: 1 },
      column({ name: 'showNode', ...full }, heroHeader('header')),
      column({ name: 'otherNode', ...full }),
    ),
    tabs('tabs', [Lang[101396], Lang[101151], Lang[101397], Lang[101398], Lang[101399]], 'btnHandler', {
      dots: 'redList[]',
    }),
  ),
);
