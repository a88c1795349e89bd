import FightShowAttr from '~/battle/FightShowAttr';
import { prefab } from '~/engine';
import { modal, scroll } from '~/ui/kit';

/** Opened from a battle, for either side. */
export default prefab(FightShowAttr, modal('属性详情', { w: 596, h: 860 }, scroll('sources', { gap: 10 })));
