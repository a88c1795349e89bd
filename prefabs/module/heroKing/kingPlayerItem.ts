/*
 * Draws one player row whose `look` action is named here.
 */
import KingPlayerItem from '~/contests/heroKing/KingPlayerItem';
import { prefab } from '~/engine';
import { playerRow } from '~/ui/kit/PlayerRow';

export default prefab(KingPlayerItem, playerRow('player', { look: 'look' }));
