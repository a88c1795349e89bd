/*
 * Puts one named item face of size 88 into a 96 wide column without a set height.
 */
import { prefab } from '~/engine';
import PrivilegegIftItemSmall from '~/shop/recharge/PrivilegegIftItemSmall';
import { column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(PrivilegegIftItemSmall, column({ w: 96 }, itemFace('face', { size: 88, named: true })));
