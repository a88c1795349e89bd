import type { FestivalWelfareRow } from '~/data/rows';
import { table } from './kit';

/** Events to which the festival leads, by their types; draws stand for thirty more. */
export default table<FestivalWelfareRow>([
  { id: 36, actDes: '幸运转盘积分加倍|每次转动都得双倍积分' },
  { id: 37, actDes: '召唤节，节日登场|去看看节日里有谁上路' },
  { id: 38, actDes: '寻宝节，节日登场|去看看节日里藏着什么' },
  { id: 40, actDes: '装备召唤限时开启|召唤有机会获得稀有装备' },
  { id: 41, actDes: '英雄召唤限时开启|召唤有机会获得稀有英雄' },
  { id: 42, actDes: '宝石召唤限时开启|召唤有机会获得高级宝石' },
  { id: 43, actDes: '符文召唤限时开启|召唤有机会获得稀有符文' },
]);
