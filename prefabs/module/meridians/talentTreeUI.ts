/*
 * Builds the talent page: tabs for three trees, the tree itself and a panel on the chosen talent.
 * The tree's items are placed from the coordinates in 'hanging' and reach the script TalentTreeUI
 * as 'items[]' in that same order. The lower half of the panel holds three states in one place:
 * raising with a price, a reason for being locked, and the stamp for the highest level.
 */
import { prefab } from '~/engine';
import TalentTreeUI from '~/gear/talents/TalentTreeUI';
import { hanging, ROOTS, SIDE, TREE } from '~/gear/talents/tree';
import {
  button,
  clip,
  column,
  dot,
  iconButton,
  label,
  page,
  rich,
  row,
  skin,
  sprite,
  tabs,
  tapArea,
  use,
} from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import { costLine } from '~/ui/kit/trade';
import Lang from '~/words/Lang';
import talentTreeItem from './talentTreeItem';

/**
 * Width of the panel. Less the padding of 48 it leaves 560, which the face, the gap and the texts
 * fill exactly (96 + 16 + 448).
 */
const WIDTH = 608;
/**
 * Used as the value of 'at', to stretch a node over its whole parent.
 */
const full = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * Coordinates in 'hanging' start at the middle of the tree's bottom edge, with 'up' growing
 * upwards. For right 0 and up 100 the face is centred 100 above that edge. The light is a clip
 * whose bottom is ROOTS above the edge, while the picture within is pushed down by ROOTS, so it
 * stays aligned with the tree and a change of the clip's height reveals more or less of it.
 */
const tree = column<TalentTreeUI>(
  { w: TREE.width, h: TREE.height },
  sprite('', 'talent/tree', { at: { left: 0, top: 0 } }),
  clip(
    { name: 'light', w: TREE.width, h: 120, anchor: [0.5, 0], at: { left: 0, bottom: ROOTS } },
    sprite('', 'talent/light', { at: { left: 0, bottom: -ROOTS } }),
  ),
  ...hanging.map(({ right, up }) =>
    use<TalentTreeUI, never>('items[]', () => talentTreeItem as never, {
      at: { left: TREE.width / 2 + right - SIDE / 2, top: TREE.height - up - SIDE / 2 },
    }),
  ),
);

export default prefab(
  TalentTreeUI,
  page(
    '天赋树',
    { gap: 8 },
    tabs('tabs', [Lang[101875], Lang[101876], Lang[101877]], 'onClickToggleHandler', { dots: 'tabDots[]' }),
    row(
      { h: 44, align: 'center' },
      rich('levels', '', { size: 20, w: 480, wrap: false }),
      iconButton('', 'ui:btnHelp', 'showDes', { at: { right: 0, top: 0 } }),
    ),
    column({ grow: 1, justify: 'center', align: 'center' }, tree),
    skin(
      'dialog',
      { w: WIDTH, h: 268, pad: [20, 24], gap: 8 },
      row(
        { gap: 16 },
        itemFace('face', { size: 96, untouched: true }),
        column(
          { w: 448, gap: 4 },
          label('talentName', '', { size: 24, quality: 5 }),
          label('now', '', { size: 20, w: 448, h: 28, fit: true }),
          label('next', '', { size: 20, w: 448, h: 28, fit: true, quality: 2 }),
        ),
      ),
      column(
        { grow: 1 },
        row(
          { name: 'raising', at: full, justify: 'between', align: 'center' },
          costLine('price', { w: 210 }),
          button('', Lang[101151], 'upLevel', { w: 200 }, dot('dot')),
        ),
        column(
          { at: full, justify: 'center', align: 'center' },
          label('locked', '', { size: 20, quality: 7, align: 'center', lineHeight: 28 }),
        ),
        column({ at: full, justify: 'center', align: 'center' }, stamp('已满级', { name: 'top' })),
      ),
      tapArea(
        '@more',
        'btn_getAway',
        { at: { right: 24, top: 18 } },
        label('', Lang[101154], { size: 20, quality: 3 }),
      ),
    ),
  ),
);
