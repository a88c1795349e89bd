/*
 * Builds the card event's reward preview from the shared poolPreview.
 */
import { poolPreview } from '~/events/pools/keyPanel';
import lookRewardUI from '~/events/pools/lookRewardUI';

export default poolPreview(lookRewardUI);
