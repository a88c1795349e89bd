import type { InstancePropRow } from '~/data/rows';
import { table } from './kit';

/** What passed chapters raise. */
export default table<InstancePropRow>([
  { id: 1, propDesc: '全队攻击' },
  { id: 2, propDesc: '挂机经验' },
  { id: 3, propDesc: '全队生命' },
  { id: 4, propDesc: '全队物防' },
  { id: 5, propDesc: '全队法防' },
  { id: 6, propDesc: '挂机金币' },
  { id: 7, propDesc: '奖励数量' },
  { id: 8, propDesc: '英雄经验' },
  { id: 9, propDesc: '许愿收益' },
  { id: 10, propDesc: '公会贡献' },
]);
