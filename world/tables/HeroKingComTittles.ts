import type { HeroKingComTittleRow } from '~/data/rows';
import { boutsOf, Stage } from '../tournaments/kingStages';
import { range, table } from './kit';

/** What the stages of the tournament of kings are called. */
export default table<HeroKingComTittleRow>(
  range(0, Stage.OVER).map(id => ({
    id,
    title2: id ? boutsOf(id) : '休赛期',
    title3: '结果计算中',
    title4: id && id < Stage.OVER ? `距${boutsOf(id)}` : '距下个赛季',
  })),
);
