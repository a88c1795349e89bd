import { periodOf, setEvent } from '../../world/events/schedule';
import { leaveStock } from '../../world/events/stock';
import { playerOf } from '../../world/login';
import type { Flow } from '../play';

const HOLIDAY = 78;
const MERGE = 76;
const VOUCHER = 61;

/**
 * Draws from the ring are watched or cut short, and paid once. Two players want the last gift of a day, and one gets it.
 */
const holiday: Flow = async (play, { world }) => {
  for (const type of [HOLIDAY, MERGE]) setEvent(world, type, { days: 7 });
  // Its voucher is offered as soon as somebody stands in the city
  setEvent(world, VOUCHER, { days: 0 });
  const me = () => world.state.players[playerOf(world, 'max').userId]!;

  await play.signIn('max');
  await play.see('挑战');
  await play.call('uicreator', 'showMergeAcivitiesUI');
  await play.tap('mergeServerActivityUI/strip/right');
  await play.tap('mergeServerActivityUI/幸运抽奖');
  await play.see('mergeServerLotteryUI/寻宝10次');
  const { diamond } = me();
  await play.tap('mergeServerLotteryUI/免 费');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  await play.tap('mergeServerLotteryUI/寻宝10次');
  await play.until('the draws', () => me().diamond === diamond - 2680);
  await play.page.waitForTimeout(5000);
  // The next tap leads to the award
  await play.tap('mergeServerLotteryUI/heading');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  await play.tap('mergeServerActivityUI/close');
  await play.gone('mergeServerActivityUI');

  await play.call('uicreator', 'showHolidayAcivityUI');
  await play.see('holidayBuyUI/6元');
  const other = await play.another();
  await other.open('as=late');
  await other.see('enterBtn', 90_000);
  await other.tap('enterBtn');
  await other.see('挑战');
  await other.call('uicreator', 'showHolidayAcivityUI');
  const period = periodOf(world, HOLIDAY)!;
  leaveStock(world, period, { id: 78_301, stock: 300 }, 1);
  const paid = () => ['max', 'late'].map(name => playerOf(world, name).own.recharge.totalRecharge);
  const [mine, theirs] = paid();
  await other.tap('holidayBuyUI/6元');
  await other.tap('awardLayer/确定');
  await play.tap('holidayBuyUI/6元');
  await play.see('holidayBuyUI/已售罄');
  const now = paid();
  if (now[0] !== mine || now[1] !== theirs! + 6) throw new Error(`the last gift was paid by ${now}`);
  await other.page.close();
};

export default holiday;
