/*
 * Builds one report line as rich text, wrapped at 564 and anchored at a corner.
 */
import ImperialCityFightDailyItem from '~/contests/siege/ImperialCityFightDailyItem';
import { prefab } from '~/engine';
import { flow, rich } from '~/ui/kit';

export default prefab(
  ImperialCityFightDailyItem,
  flow({ dir: 'column', w: 564, anchor: [0, 1], align: 'start' }, rich('richText', '', { size: 20, w: 564 })),
);
