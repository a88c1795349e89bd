import { prefab } from '~/engine';
import ChoseHead from '~/login/ChoseHead';
import { label, list, modal, skin } from '~/ui/kit';

export default prefab(
  ChoseHead,
  modal(
    '更换头像',
    { w: 608, h: 860, pad: [56, 16, 24, 16] },
    skin('panelInset', { grow: 1, pad: 12 }, list('heads', 'panel/choseHeadItem')),
    label('T_tip', '', { size: 20, align: 'center', quality: 5 }),
  ),
);
