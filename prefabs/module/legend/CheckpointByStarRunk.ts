/*
 * Shows the 星数排行 ranking in a tall modal, leaving the rows to `rankList`.
 */
import { prefab } from '~/engine';
import CheckpointByStarRunk from '~/modes/CheckpointByStarRunk';
import { rankList } from '~/modes/RankList';
import { HIGHEST, modal } from '~/ui/kit';

export default prefab(
  CheckpointByStarRunk,
  modal('星数排行', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
