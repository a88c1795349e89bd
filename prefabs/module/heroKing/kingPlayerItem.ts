import { prefab } from '~/engine';
import KingPlayerItem from '~/heroKing/KingPlayerItem';
import { playerRow } from '~/ui/kit/PlayerRow';

export default prefab(KingPlayerItem, playerRow('player', { look: 'look' }));
