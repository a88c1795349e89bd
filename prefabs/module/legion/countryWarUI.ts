/*
 * Takes its whole layout from `warPage`, given a title and `homeWar`.
 */
import { prefab } from '~/engine';
import CountryWarUI from '~/legion/wars/CountryWarUI';
import { homeWar } from '~/legion/wars/war';
import { warPage } from '~/legion/wars/warPage';

export default prefab(CountryWarUI, warPage('领地战', homeWar));
