/*
 * Binds ShootArrowRewardUI to the shared pool preview, with no further options.
 */
import { poolPreview } from '~/events/pools/keyPanel';
import ShootArrowRewardUI from '~/events/pools/ShootArrowRewardUI';

export default poolPreview(ShootArrowRewardUI);
