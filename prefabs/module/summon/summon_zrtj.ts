/*
 * Shows one list of `summon_zrtjItem` rows in a modal of 624 by 900.
 */
import Summon_zrtj from '~/draws/Summon_zrtj';
import { prefab } from '~/engine';
import { list, modal } from '~/ui/kit';

export default prefab(
  Summon_zrtj,
  modal('阵容推荐', { w: 624, h: 900, pad: [56, 20, 20, 20] }, list('list', 'module/summon/summon_zrtjItem')),
);
