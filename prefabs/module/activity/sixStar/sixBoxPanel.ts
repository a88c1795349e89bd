/*
 * Binds SixBoxPanel to the shared key panel under its own title.
 */
import { keyPanel } from '~/events/pools/keyPanel';
import SixBoxPanel from '~/events/pools/SixBoxPanel';

export default keyPanel(SixBoxPanel, '充值领券');
