/*
 * Gives FightUnit a bare node without size or children.
 */
import FightUnit from '~/battle/FightUnit';
import { prefab } from '~/engine';
import { column } from '~/ui/kit';

export default prefab(FightUnit, column({ w: 0, h: 0 }));
