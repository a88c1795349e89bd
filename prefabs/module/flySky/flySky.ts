/*
 * Builds a timed offer from offerTree and adds a centred subscribing control below it.
 */
import { subscribing } from '~/channels/MyRadio';
import { prefab } from '~/engine';
import flySkyMain from '~/shop/offers/flySkyMain';
import { offerTree } from '~/shop/offers/offerTree';

export default prefab(
  flySkyMain,
  offerTree('限时特惠', '一飞冲天', 'banner/quest', { below: [subscribing('radio', { self: 'center' })] }),
);
