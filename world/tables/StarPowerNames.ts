import type { StarPowerNameRow } from '~/data/rows';
import { table } from './kit';

/** The eleven beads of star power, in order. */
export default table<StarPowerNameRow>(
  ['天枢', '天璇', '天玑', '天权', '玉衡', '开阳', '摇光', '洞明', '隐元', '紫微', '长庚'].map((name, i) => ({
    id: i + 1,
    name,
    icon: `star${i + 1}`,
  })),
);
