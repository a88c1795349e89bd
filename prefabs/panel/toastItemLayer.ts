import { prefab } from '~/engine';
import { label, row, skin, sprite } from '~/ui/kit';
import ToastItemLayer from '~/ui/notices/ToastItemLayer';

export default prefab(
  ToastItemLayer,
  skin(
    'toast',
    { w: 360, h: 60, dir: 'row', gap: 10, justify: 'center', align: 'center' },
    sprite('icon', '', { w: 44, h: 44 }),
    label('label', '', { size: 22 }),
    row(
      { name: 'critNode', hidden: true, at: { right: -30, top: 4 } },
      sprite('critCount', '', { w: 30, h: 42 }),
      sprite('critCount2', '', { w: 30, h: 42 }),
    ),
  ),
);
