/*
 * Builds the panel for getting lucky cards from the shared keyPanel.
 */
import getPanel from '~/events/pools/getPanel';
import { keyPanel } from '~/events/pools/keyPanel';

export default keyPanel(getPanel, '获取幸运卡');
