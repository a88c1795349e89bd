/*
 * Lays out one ranking line whose 90 and 130 side columns match the headings in worldBossUI.ts, so
 * names and shares line up.
 */
import WorldBossItem from '~/contests/bosses/WorldBossItem';
import { prefab } from '~/engine';
import { label, row } from '~/ui/kit';
import { placeMark } from '~/ui/kit/PlaceMark';

export default prefab(
  WorldBossItem,
  row(
    { w: 576, h: 40, align: 'center' },
    placeMark('place', { size: 38, w: 90 }),
    label('player', '', { size: 22, grow: 1, align: 'center' }),
    label('share', '', { size: 22, w: 130, align: 'center', quality: 5 }),
  ),
);
