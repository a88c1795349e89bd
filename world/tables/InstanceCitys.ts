import type { InstanceCityRow } from '~/data/rows';
import { COINS, DIAMONDS, EXP, HERO_EXP, items, neat, range, table } from './kit';
import OnhookMaps from './OnhookMaps';
import { BEFORE_FIRST, bossExp, idleCoins, idleExp, levelAt, PER_CHAPTER, PER_REGION, STAGES } from './road';

const MAPS = Object.values(OnhookMaps).map(({ id }) => id);

/** Places along the road, a chapter each; five lie in each region. */
// biome-ignore format: a region a row
const places = [
  '麦香村', '石桥镇', '风车丘', '老磨坊', '杏花渡',
  '青苔林', '萤火泽', '蘑菇屋', '鹿鸣坡', '千年树下',
  '雾港', '灯塔角', '珊瑚礁', '沉船湾', '潮汐市',
  '黄沙口', '驼铃道', '月牙泉', '风蚀城', '绿洲门',
  '初雪村', '冰湖', '暖泉', '白熊崖', '炉火屋',
  '芦苇荡', '睡莲塘', '蛙声驿', '旧吊桥', '雨巷',
  '红岩谷', '回声崖', '采石场', '鹰巢', '一线天',
  '河灯镇', '夜市', '钟楼', '戏台', '望乡台',
  '硫磺泉', '铸剑庐', '黑曜坡', '火山口', '余烬村',
  '浮空石', '云梯', '鸟群之城', '倒悬林', '虹桥',
  '古井', '石像道', '星象台', '无名碑', '晨曦门',
  '归途', '旧友茶馆', '麦浪', '天穹花园', '星之终点',
];
const spots = ['路口', '小径', '转角', '深处', '尽头'];

/** Bonuses that the chapters of the first places grant in turn: such of `InstanceProps` as the server pays. */
const bonuses = [2, 6, 8, 9, 10];

function stage(n: number): InstanceCityRow {
  const chapter = Math.ceil(n / PER_CHAPTER);
  const step = n - PER_CHAPTER * (chapter - 1);
  const boss = step === PER_CHAPTER;
  const region = Math.ceil(n / PER_REGION);
  const known = chapter <= places.length;
  const level = levelAt(n);
  const exp = bossExp(level);
  const coins = idleCoins(level);
  const place = places[(chapter - 1) % places.length];
  return {
    id: BEFORE_FIRST + n,
    chapter,
    chapter2: `${chapter}--${step}`,
    name: known ? `${place}·${spots[step - 1]}` : `${place}外·${step}`,
    bossReward: items(
      [EXP, exp],
      [COINS, neat(coins / 2)],
      [HERO_EXP, neat(2 * exp)],
      [DIAMONDS, boss ? 10 : 0],
    ),
    boxReward: boss ? items([DIAMONDS, 20], [20_016, 1], [COINS, neat(coins)]) : '',
    icon: boss && known ? chapter : '',
    propType: boss && known ? bonuses[chapter % bonuses.length] : '',
    propValue: boss && known ? 0.01 : '',
    pieceId: chapter,
    cityQuality: region,
    fixedReward: items([EXP, idleExp(level)], [COINS, coins], [HERO_EXP, neat(exp * 6)]),
    stageDiamond: boss ? 20 : -1,
    onhookMapId: MAPS[(region - 1) % MAPS.length],
  };
}

/** The stages of the road, five a chapter, without gaps: the game counts on from one to the next. */
export default table(range(1, STAGES).map(stage));
