/*
 * Builds the dialog of one material dungeon: the turns left and the means to buy more above a list
 * of grades. The title given to the modal is empty, because a picture takes its place.
 */
import MaterialCopyTypeUI from '~/contests/dungeons/MaterialCopyTypeUI';
import { prefab } from '~/engine';
import { button, column, HIGHEST, iconButton, label, list, modal, row, skin, sprite } from '~/ui/kit';

/**
 * The title picture is centred on the top edge: left 320 is half of the width 640, and its anchor
 * is its middle. The row with the plus button and the recharge button both go by 'buying[]', so a
 * change of that name must reach both.
 */
export default prefab(
  MaterialCopyTypeUI,
  modal(
    '',
    { w: 640, h: HIGHEST, pad: [56, 24, 20, 24] },
    skin(
      'panelInset',
      { h: 92, dir: 'row', pad: [8, 16], align: 'center' },
      column(
        { grow: 1, gap: 4 },
        label('turns', '', { size: 22, h: 32, quality: 5 }),
        row(
          { name: 'buying[]', h: 36, gap: 10, align: 'center' },
          label('further', '', { size: 20, w: 290 }),
          iconButton('', 'ui:btnPlus', 'buy'),
        ),
      ),
      button('@buying[]', '充值', 'recharge', { look: 'Blue' }),
    ),
    // As large as the titles of other dialogs
    sprite('title', '', { scale: 0.82, anchor: [0.5, 0.5], at: { left: 320, top: 0 }, z: 9 }),
    list('list', 'module/materialCopy/materialCopyTypeItem'),
  ),
);
