import { modeNames } from '~/data/modeNames';
import type { LimitActivityConfigRow } from '~/data/rows';
import { table } from './kit';

type Short = [id: number, icon: string, name: string, desc: string, crossServer?: 1];

/** Modes with hours of their own, by function, in their order; the picture is that of the contest hub. */
// biome-ignore format: one row a mode
const modes: Short[] = [
  [12, '8', modeNames.worldboss, '每天12:30和20:00，全服一起讨伐BOSS。'],
  [15, '11', modeNames.war, '隔天20:30攻城，看王宫守不守得住。'],
  [53, '21', modeNames.invade, '周二、周四12点至20点，四大联盟混战。', 1],
  [39, '20', modeNames.goldroad, '11:00至13:00、23:00至1:00出航，收益双倍。'],
  [22, '12', modeNames.wildboss, '每半小时来一批BOSS，守住它就有奖励。'],
  [8, '5', modeNames.revolt, '魔军一轮接一轮，每轮结束按伤害发奖。'],
  [35, '16', modeNames.crosswildboss, '8:00至次日2:00，和别服的玩家争夺BOSS。', 1],
];

export default table<LimitActivityConfigRow>(
  modes.map(([id, icon, name, desc, crossServer = 0], i) => ({
    id,
    icon,
    desc,
    order: i + 1,
    name,
    crossServer,
  })),
);
