import { prefab } from '~/engine';
import { rankAwards } from '~/modes/RankAwards';
import ImperialCityAtkRankAward from '~/siege/ImperialCityAtkRankAward';
import { HIGHEST, modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(
  ImperialCityAtkRankAward,
  modal(Lang[101032], { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankAwards('awards')),
);
