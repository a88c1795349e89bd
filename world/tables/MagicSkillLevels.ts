import type { MagicSkillLevelRow } from '~/data/rows';
import { items, range, table } from './kit';

const MANUAL = 20107;

/** The skill that reborn heroes learn; values in hundredths of a percent. */
export default table<MagicSkillLevelRow>(
  range(1, 10).map(level => ({
    id: level,
    name: `魔化·${'一二三四五六七八九十'[level - 1]}阶`,
    skillValue: 300 * level,
    cost: items([MANUAL, 5 * level]),
    needEnhanceLv: 38 + 2 * level,
  })),
);
