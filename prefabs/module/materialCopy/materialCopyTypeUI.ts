import { prefab } from '~/engine';
import MaterialCopyTypeUI from '~/modes/MaterialCopyTypeUI';
import { button, column, HIGHEST, iconButton, label, list, modal, row, skin } from '~/ui/kit';

export default prefab(
  MaterialCopyTypeUI,
  modal(
    '材料副本',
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
    list('list', 'module/materialCopy/materialCopyTypeItem'),
  ),
);
