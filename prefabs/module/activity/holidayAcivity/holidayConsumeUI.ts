/*
 * Builds the holiday spending rank tab. The result of rankBody is spread because tabPage takes its
 * body parts as separate arguments.
 */
import HolidayConsumeUI from '~/events/holiday/HolidayConsumeUI';
import { tabPage } from '~/events/hub/TabPage';
import { rankBody } from '~/events/ladders/RankPage';
import Lang from '~/words/Lang';

export default tabPage(
  HolidayConsumeUI,
  { title: '消费排行', picture: 'bg/holidayActivity/consumeRank_bg', time: Lang[100507] },
  ...rankBody<HolidayConsumeUI>({ sum: Lang[100410], rule: Lang[104047] }),
);
