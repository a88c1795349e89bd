/*
 * Builds the gift reward preview, spreading the tiers from prizeTiers as the modal's children.
 */
import { prefab } from '~/engine';
import { prizeTiers } from '~/events/pools/LookRewardItem';
import LookGiftRewardUI from '~/events/race/LookGiftRewardUI';
import { modal } from '~/ui/kit';

export default prefab(
  LookGiftRewardUI,
  modal('奖励预览', { w: 620 }, ...prizeTiers<LookGiftRewardUI>('tiers[]')),
);
