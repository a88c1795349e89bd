/*
 * Reuses `legionRow` with its rank shown for the war ranking.
 */
import { prefab } from '~/engine';
import { legionRow } from '~/legion/LegionRow';
import CountryWarRankItem from '~/legion/wars/CountryWarRankItem';

export default prefab(CountryWarRankItem, legionRow('legion', { ranked: true }));
