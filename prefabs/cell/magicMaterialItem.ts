/*
 * Gives magicMaterialItem one 44 by 44 dust icon as its tree.
 */
import { prefab } from '~/engine';
import magicMaterialItem from '~/gear/magicMaterialItem';
import { sprite } from '~/ui/kit';

export default prefab(magicMaterialItem, sprite('', 'icon/item/dust', { w: 44, h: 44 }));
