/*
 * Lists the magic weapons and derives id, skill and decompose amounts from place, star and rarity.
 * A weapon of star 4 gives "2,4" and one of star 7 gives "8,16".
 */
import type { MagicWeaponRow } from '~/data/rows';
import { table } from './kit';

type Short = [name: string, icon: string, star: number, desc: string, rarity?: number];

/**
 * Order sets the ids, so new weapons belong at the end. Among those of star 7 the rarity also
 * picks the skill, 421 to 424, so two with equal rarity would share one.
 */
const weapons: Short[] = [
  ['问路竹杖', 'jade-bo', 4, '迷路时把它立起来，往倒下的方向走。'],
  ['听雨伞', 'ice-umbrella', 4, '撑开是伞，收起来是剑。'],
  ['焚香炉', 'fire-bowl', 5, '烟会画出敌人的样子。'],
  ['折光镜', 'ice-mirror', 5, '把太阳折进口袋。'],
  ['千机扇', 'golden-handheld-fan', 6, '扇骨十八根，故事十八个。'],
  ['镇海戟', 'ice-trident', 6, '插在哪里，哪里就退潮。'],
  ['斩风', 'silver-piercing-sword+wind', 7, '风被切开，又合上。'],
  ['映月', 'crescent-blade+moon', 7, '刃上永远是满月。', 1],
  ['逐日', 'sun-spear', 7, '追得上太阳，追不上你。', 2],
  ['问天', 'golden-winged-sword', 7, '它问，天答。', 3],
];

/** Magic weapons: id 53001 on; those of star 7 have a skill. */
export default table<MagicWeaponRow>(
  weapons.map(([name, icon, star, desc, rarity = 0], i) => ({
    id: 53_001 + i,
    name,
    star,
    rarity,
    icon: `icon/magicweapon/${icon}`,
    accesssType: '45',
    desc,
    skillId: star === 7 ? 421 + rarity : 0,
    decompose: `${2 * (star - 3)},${4 * (star - 3)}`,
  })),
);
