/*
 * Puts one list of `summon_zrtj_DescItem` rows into a modal of 600 by 760.
 */
import Summon_zrtj_DescUI from '~/draws/Summon_zrtj_DescUI';
import { prefab } from '~/engine';
import { list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  Summon_zrtj_DescUI,
  modal(Lang[103131], { w: 600, h: 760 }, list('list', 'module/summon/summon_zrtj_DescItem')),
);
