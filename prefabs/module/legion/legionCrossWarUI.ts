/*
 * Builds the cross-server war page by handing the crossWar settings to the shared warPage layout.
 */
import { prefab } from '~/engine';
import LegionCrossWarUI from '~/legion/wars/LegionCrossWarUI';
import { crossWar } from '~/legion/wars/war';
import { warPage } from '~/legion/wars/warPage';

export default prefab(LegionCrossWarUI, warPage('跨服领地战', crossWar));
