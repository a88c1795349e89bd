/*
 * Gives RankItem the kit's player row, with look as its option.
 */
import { prefab } from '~/engine';
import { playerRow } from '~/ui/kit/PlayerRow';
import { RankItem } from '~/ui/kit/RankList';

export default prefab(RankItem, playerRow('player', { look: 'look' }));
