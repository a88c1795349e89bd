/*
 * Builds the ranking rewards dialog, leaving its entire content to the shared `rankAwards` part.
 */
import HeroKingRankAwardUI from '~/contests/heroKing/HeroKingRankAwardUI';
import { prefab } from '~/engine';
import { modal } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import Lang from '~/words/Lang';

export default prefab(HeroKingRankAwardUI, modal(Lang[105215], { h: 520 }, rankAwards('awards')));
