import WorldBossItem from '~/contests/bosses/WorldBossItem';
import { prefab } from '~/engine';
import { column, label, row, sprite } from '~/ui/kit';

export default prefab(
  WorldBossItem,
  row(
    { w: 576, h: 40, align: 'center' },
    column(
      { w: 90, h: 40 },
      sprite('medal', '', { w: 38, h: 38, at: { left: 26, top: 1 } }),
      label('place', '', { size: 22, align: 'center', at: { left: 0, right: 0, top: 6 } }),
    ),
    label('player', '', { size: 22, grow: 1, align: 'center' }),
    label('share', '', { size: 22, w: 130, align: 'center', quality: 5 }),
  ),
);
