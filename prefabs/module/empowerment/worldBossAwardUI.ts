/*
 * Shows the ranking awards in a modal 640 wide and HIGHEST tall, under one line of text taken from
 * Lang.
 */
import WorldBossAwardUI from '~/contests/bosses/WorldBossAwardUI';
import { prefab } from '~/engine';
import { HIGHEST, label, modal } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import Lang from '~/words/Lang';

export default prefab(
  WorldBossAwardUI,
  modal(
    '排名奖励',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    label('', Lang[104167], { size: 20, align: 'center' }),
    rankAwards('awards'),
  ),
);
