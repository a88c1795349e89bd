/*
 * Binds ShootArrowGetPanel to the shared key panel under its own title.
 */
import { keyPanel } from '~/events/pools/keyPanel';
import ShootArrowGetPanel from '~/events/pools/ShootArrowGetPanel';

export default keyPanel(ShootArrowGetPanel, '获取神箭');
