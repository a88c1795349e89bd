/*
 * Lays out one row of the harm ranking: place, legion, harm and share.
 */
import { prefab } from '~/engine';
import HarmItem from '~/legion/wars/HarmItem';
import { column, label, skin } from '~/ui/kit';
import { placeMark } from '~/ui/kit/PlaceMark';

/**
 * The four widths and three gaps take 546 of the 548 inside the padding. Change them together with
 * `heads` in `countryWarCityInfo`.
 */
export default prefab(
  HarmItem,
  column(
    { w: 580, h: 56 },
    skin(
      'card',
      { w: 580, h: 52, dir: 'row', pad: [0, 16], gap: 12, align: 'center' },
      placeMark('rankT', { size: 40 }),
      label('legionNameT', '', { size: 20, w: 220, h: 28, fit: true }),
      label('harmT', '', { size: 20, quality: 5, w: 140, align: 'right' }),
      label('scaleT', '', { size: 20, w: 110, align: 'right' }),
    ),
  ),
);
