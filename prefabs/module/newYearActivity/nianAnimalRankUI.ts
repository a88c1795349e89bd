/*
 * Shows the shared ranking list in a modal of the same size as the awards one.
 */
import { prefab } from '~/engine';
import NianAnimalRankUI from '~/events/festival/NianAnimalRankUI';
import { modal } from '~/ui/kit';
import { rankList } from '~/ui/kit/RankList';
import Lang from '~/words/Lang';

export default prefab(
  NianAnimalRankUI,
  modal(Lang[101972], { w: 632, h: 860, pad: [56, 12, 16, 12] }, rankList('ranks')),
);
