/*
 * Lays out the page of nine gift boxes: a strip for box coupons, three lines of places in a card,
 * and a caption with the price of one coupon.
 */
import { tabPage } from '~/events/hub/TabPage';
import { keyStrip } from '~/events/pools/keyStrip';
import { poolPlace } from '~/events/pools/PoolPlace';
import SelectBoxUI from '~/events/race/SelectBoxUI';
import { column, flow, label, row, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Each call adds three entries to places[], so the three calls below number them 0 to 8, line by
 * line.
 */
const line = () =>
  row<SelectBoxUI>(
    { justify: 'center', gap: 44 },
    poolPlace('places[]'),
    poolPlace('places[]'),
    poolPlace('places[]'),
  );

/**
 * The flying box starts hidden in a column stretched over the whole card, which centres it without
 * moving the lines.
 */
export default tabPage(
  SelectBoxUI,
  {
    title: '九重礼盒',
    text: '每个礼盒里都有一份你选的奖励',
    picture: 'bg/theGodsRace/luckyBox_bg',
    time: Lang[100507],
    help: true,
  },
  keyStrip('礼盒券：', '获取礼券'),
  skin(
    'card',
    { grow: 1, pad: 16, gap: 10, justify: 'center' },
    line(),
    line(),
    line(),
    flow(
      { h: 32, gap: 8, justify: 'center', align: 'center' },
      label('', Lang[105049], { size: 20 }),
      label('', '礼盒券 1', { size: 20, quality: 5 }),
    ),
    column(
      { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' },
      sprite('@flying', 'bg/box/box_red_ready', { w: 180, h: 180, hidden: true }),
    ),
  ),
);
