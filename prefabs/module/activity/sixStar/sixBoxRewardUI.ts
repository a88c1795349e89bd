/*
 * Binds SixBoxRewardUI to the shared pool preview, with no further options.
 */
import { poolPreview } from '~/events/pools/keyPanel';
import SixBoxRewardUI from '~/events/pools/SixBoxRewardUI';

export default poolPreview(SixBoxRewardUI);
