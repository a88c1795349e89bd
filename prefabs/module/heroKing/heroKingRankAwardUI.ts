import { prefab } from '~/engine';
import HeroKingRankAwardUI from '~/heroKing/HeroKingRankAwardUI';
import { rankAwards } from '~/modes/RankAwards';
import { modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(HeroKingRankAwardUI, modal(Lang[105215], { h: 520 }, rankAwards('awards')));
