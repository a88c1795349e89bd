/*
 * Gives GoldItem a single 44 by 44 copper icon as its tree.
 */
import { prefab } from '~/engine';
import GoldItem from '~/ui/items/GoldItem';
import { sprite } from '~/ui/kit';

export default prefab(GoldItem, sprite('', 'icon/copper', { w: 44, h: 44 }));
