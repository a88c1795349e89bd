import { prefab } from '~/engine';
import flySkyMain from '~/recharge/flySkyMain';
import { subscribing } from '~/recharge/MyRadio';
import { offerTree } from '~/recharge/offerTree';

export default prefab(
  flySkyMain,
  offerTree('限时特惠', '一飞冲天', 'banner/quest', subscribing('radio', { self: 'center' })),
);
