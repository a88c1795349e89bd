import CityBackdrop from '~/city/CityBackdrop';
import { prefab } from '~/engine';
import { column, sprite } from '~/ui/kit';

/** The painted road; taller and wider than the screen, which shows its middle. */
export default prefab(
  CityBackdrop,
  column(
    { justify: 'center', align: 'center' },
    sprite('ground', '', { w: 720, h: 1400 }),
    column({ name: 'heroes', at: { left: '50%', top: '50%' }, w: 0, h: 0 }),
  ),
);
