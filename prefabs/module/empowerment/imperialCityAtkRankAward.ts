import { prefab } from '~/engine';
import { rankAwards } from '~/modes/RankAwards';
import ImperialCityAtkRankAward from '~/siege/ImperialCityAtkRankAward';
import { HIGHEST, modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(ImperialCityAtkRankAward, modal(Lang[101032], { h: HIGHEST }, rankAwards('awards')));
