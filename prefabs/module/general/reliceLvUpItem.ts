/*
 * One attribute row for the list in reliceLvUp, as wide as that list's inside.
 */
import { prefab } from '~/engine';
import ReliceLvUpItem from '~/gear/relics/ReliceLvUpItem';
import { column } from '~/ui/kit';
import { ATTRIBUTE, attributeRow } from '~/ui/kit/Attributes';

export default prefab(ReliceLvUpItem, column({ w: 472, h: ATTRIBUTE }, attributeRow('row', { w: 472 })));
