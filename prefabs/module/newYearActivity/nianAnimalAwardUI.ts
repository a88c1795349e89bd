/*
 * Shows the shared table of rank awards in a tall modal, under the name awards.
 */
import { prefab } from '~/engine';
import NianAnimalAwardUI from '~/events/festival/NianAnimalAwardUI';
import { modal } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';

export default prefab(
  NianAnimalAwardUI,
  modal('排名奖励', { w: 632, h: 860, pad: [56, 12, 16, 12] }, rankAwards('awards')),
);
