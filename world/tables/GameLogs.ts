/*
 * Keeps the log texts as templates, cut at their %s marks once when the table is made. The values
 * of an entry go between the pieces in order, so the number and order of the marks must match what
 * is logged under that id. Ids are written by hand and don't rise steadily down the list, so a new
 * one has to be compared with all of them.
 */
import type { GameLogRow } from '~/data/rows';
import { table } from './kit';

/**
 * There is one piece more than there are marks: 5002 has three marks and four pieces. A line that
 * begins with a mark gets an empty first piece, which has to stay, or the values would move by one
 * place.
 */
const line = (id: number, value: string): GameLogRow => ({ id, value: value.split('%s') });

/** Lines of the game's logs. Values stand between the pieces. */
export default table([
  line(1001, '%s成功征召了%s！'),
  line(3001, '%s中花费%s，换得%s。'),
  line(3002, '%s，获得%s。'),
  line(5001, '你向%s挑战，惜败。'),
  line(5002, '你战胜了%s，获得积分%s，奥义结晶%s。'),
  line(5003, '%s前来挑战，被你击退了。'),
  line(5004, '%s前来挑战，夺走奥义结晶%s。'),
  // Lords and captives: orders first, with the captive's name
  line(15_001, '您命令苦工%s献唱了一首征服，许愿收益提高。'),
  line(15_002, '您指派苦工%s随船出海，黄金商路收益提高。'),
  line(15_003, '您安排苦工%s打头阵，关卡收益提高。'),
  line(15_004, '您安排苦工%s去巡逻，挂机收益提高。'),
  line(15_005, '苦工%s吃得太饱，什么也没干。'),
  line(15_006, '您战胜了%s的%s，将其抓为苦工。'),
  line(15_007, '%s的%s战胜了您，将您抓为苦工。'),
  line(15_008, '您战胜了%s的%s，却被其幸运逃脱。'),
  line(15_009, '%s的%s战胜了您，您幸运逃脱。'),
  line(15_010, '%s的%s夺走了您的苦工%s。'),
  line(15_011, '您反抗%s成功，恢复了自由。'),
  line(15_012, '您的苦工%s反抗成功，离您而去。'),
  line(15_013, '%s战胜了您的主人%s，您恢复了自由。'),
  line(15_014, '%s战胜了您，救走了苦工%s。'),
  line(15_015, '您战胜了%s，解救了%s。'),
  line(15_016, '苦工%s干完了活，为您产出%s领主积分。'),
  line(15_017, '您为%s干完了活，恢复了自由。'),
  line(15_018, '您压榨了苦工%s，一次收取%s领主积分。'),
  line(15_019, '%s没能战胜您的主人%s。'),
  line(4001, '挑战%s获胜，当前%s。'),
  line(4002, '挑战%s失败，当前%s。'),
  line(4003, '击退了%s的挑战，当前%s。'),
  line(4004, '被%s击败，当前%s。'),
  line(14_001, '%s猛攻%s的守军，造成%s点伤害。'),
  line(14_002, '%s施展了%s。'),
  line(14_003, '%s攻破了这道防线！'),
  // What others buy in the festival
  line(14_101, '%s抢购了%s。'),
  // Mines held across servers
  line(16_001, '您击退守卫，占领了%s。'),
  line(16_002, '您加入了%s，与同服玩家一起采矿。'),
  line(16_003, '您攻破%s的矿工，夺下了%s。'),
  line(16_004, '您在%s击败了%s的%s。'),
  line(16_005, '您在%s没能击败%s的%s。'),
  line(16_006, '您没能击退%s的守卫。'),
  line(16_007, '%s的%s攻打%s，被您击退了。'),
  line(16_008, '%s的%s在%s击败了您，同服玩家还在坚守。'),
  line(16_009, '%s的%s攻破了%s，您离开了矿山。'),
  line(16_010, '您在%s采满六小时，收工了。'),
  // Events: who won what
  line(8001, '恭喜%s抽中%s！'),
  line(16_011, '%s收工了：矿山进入休眠。'),
]);
