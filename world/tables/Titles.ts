import type { TitleRow } from '~/data/rows';
import FunctionOpens from './FunctionOpens';
import { allBase, COINS, DIAMONDS, items, neat, range, table } from './kit';

const ranks = [
  ['行者', '初踏征途'],
  ['游侠', '仗剑四方'],
  ['骑士', '忠勇无双'],
  ['队长', '一呼百应'],
  ['城守', '镇守一方'],
  ['将军', '统御千军'],
  ['侯爵', '威震诸侯'],
  ['王者', '君临天下'],
  ['圣王', '万世敬仰'],
] as const;
const STEPS = 5;
/** The row of `Tasks` with which they begin; some are known by their number. */
const FIRST_TASK = 42_001;

/** For what a title opens only from a function's level on. */
const from = (id: number): string => `（${FunctionOpens[id]!.finishNum}级）`;

/** What they open, each on a line of its own. */
const privileges: Record<number, readonly string[]> = {
  1: ['开启挂机扫荡'],
  2: ['开启第四个上阵位置'],
  3: [`第一个助战位置${from(9)}`, `第一个宝石孔${from(5)}`],
  4: ['开启第五个上阵位置', `第一个符文孔${from(13)}`],
  6: ['可跳过关卡战斗'],
  8: ['魔军入侵一键挑战'],
  10: ['夺宝奇兵可直接查看结果'],
};

/** The road of kings: nine ranks of five steps, each with three tasks that lead to the next. */
export default table<TitleRow>(
  range(1, ranks.length * STEPS).map(id => {
    const rank = Math.ceil(id / STEPS);
    const [name, desStr] = ranks[rank - 1]!;
    const step = id - STEPS * (rank - 1);
    const value = neat(8 * id ** 1.5, 3);
    const life = neat(80 * id ** 1.5, 3);
    return {
      id,
      name: `${name}★${step}`,
      name2: `${name}★${step}`,
      icon: String(rank),
      titleRank: rank,
      starNum: step,
      desStr,
      decList: [`全队攻防+${value}，生命+${life}`, `技能等级上限${id}`, ...(privileges[id] ?? [])],
      taskCondition: [1, 2, 3].map(place => FIRST_TASK + 3 * (id - 1) + place - 1).join('|'),
      award: items([COINS, neat(5000 * id ** 1.3)], [DIAMONDS, 10 + 2 * id]),
      effect: { ...allBase(value), hpMax: life },
    };
  }),
);
