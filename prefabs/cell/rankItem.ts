import { prefab } from '~/engine';
import { RankItem } from '~/modes/RankList';
import { playerRow } from '~/ui/kit/PlayerRow';

export default prefab(RankItem, playerRow('player', { look: 'look' }));
