import type { FestivalWelfareRow } from '~/data/rows';
import { table } from './kit';

/** Events to which the festival leads, by their types; draws stand for thirty more. */
export default table<FestivalWelfareRow>([
  { id: 36, actDes: '幸运转盘好礼加倍|转得越多，奖励越丰厚' },
  { id: 37, actDes: '招募英雄，节日加礼|每次招募都有额外的节日礼物' },
  { id: 38, actDes: '寻宝节，宝物更多|每次寻宝都有额外的节日礼物' },
  { id: 40, actDes: '装备召唤限时开启|召唤有机会获得稀有装备' },
  { id: 41, actDes: '英雄召唤限时开启|召唤有机会获得稀有英雄' },
  { id: 42, actDes: '宝石召唤限时开启|召唤有机会获得高级宝石' },
  { id: 43, actDes: '符文召唤限时开启|召唤有机会获得稀有符文' },
]);
