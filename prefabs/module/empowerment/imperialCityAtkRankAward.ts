/*
 * Builds the siege attack rank award window, a tall modal around the shared rank awards part.
 */
import ImperialCityAtkRankAward from '~/contests/siege/ImperialCityAtkRankAward';
import { prefab } from '~/engine';
import { HIGHEST, modal } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import Lang from '~/words/Lang';

export default prefab(ImperialCityAtkRankAward, modal(Lang[101032], { h: HIGHEST }, rankAwards('awards')));
