import MapInfo from '~/campaign/MapInfo';
import { prefab } from '~/engine';
import { column, sprite } from '~/ui/kit';

/** The idle road itself, with the marks on it. */
export default prefab(
  MapInfo,
  column(
    { w: 720, h: 1400 },
    sprite('bg', '', { at: { left: 0, top: 0 }, w: 720, h: 1400 }),
    column({ name: 'gridLayer', at: { left: 0, right: 0, top: 0, bottom: 0 } }),
  ),
);
