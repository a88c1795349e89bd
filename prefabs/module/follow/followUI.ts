/*
 * Builds the gift for following from the portalGift layout, with most wording from Lang.
 */
import { prefab } from '~/engine';
import FollowUI from '~/events/channel/FollowUI';
import Lang from '~/words/Lang';
import { portalGift } from '../realName/realNameUI';

export default prefab(FollowUI, portalGift('关注有礼', Lang[104089], Lang[104071], Lang[104093]));
