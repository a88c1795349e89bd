import type { LookforRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';

type Short = [eventType: number, eventIcon: string, eventDesc: string, rewards: string, diamonds?: number];

const row = (id: number, [eventType, eventIcon, eventDesc, rewards, diamonds = 0]: Short): LookforRow => ({
  id,
  eventType,
  eventIcon,
  eventDesc,
  rewards,
  cost: items([DIAMONDS, diamonds]),
});

/** What can happen in each place; the first names are known to the game, which has a picture for each. */
const events = (place: number): Short[] => [
  [
    1,
    '误入贼窝',
    '树后跳出一伙山贼！对方人多，得找两位朋友来帮忙。',
    ['20016_1', '20015_2', '20016_2', '20115_1'][place - 1],
  ],
  [
    2,
    '酒馆奇遇',
    '老板娘擦着杯子说：“付了酒钱，架子上的东西随你抽一件。”',
    [
      '20094_10,20016_1,20112_20',
      '20095_10,20016_1,20112_30,20015_1',
      '20181_8,20016_2,20110_30',
      '20182_8,20016_3,20115_2,20155_10',
    ][place - 1],
    60 * place,
  ],
  [
    2,
    '英雄王的婚礼',
    '王城里张灯结彩。送上一份贺礼，就能从礼篮里抽一份回礼。',
    [
      '20015_2,20003_5,20002_1,20112_15',
      '20015_3,20004_2,20002_2,20112_30',
      '20015_4,20004_4,20103_1,20164_10',
      '20015_6,20106_1,20103_2,20155_15',
    ][place - 1],
    90 * place,
  ],
  [
    4,
    '偶遇骑士',
    '一位骑士的马累了，他想卖掉多余的行李。',
    ['20002_1', '20104_1', '20102_3', '20105_5'][place - 1],
    40 * place,
  ],
];

/** What happens while exploring: 10 is luck, the others go by their place, from 100 on in the first. */
export default table([
  row(10, [0, '幸运降临', '路边的草丛里，有什么东西在闪光。', '10001_10000']),
  ...range(1, 4).flatMap(place => events(place).map((event, i) => row(100 * place + i, event))),
]);
