import type { GeneralRow } from '~/data/rows';
import { foes, forms, heroes, type Member, type Role } from '~art/figures/cast';
import { placesOf } from './FightFriends';
import { neat, share, table, things, worth } from './kit';
import { bondsOf } from './Partners';
import SeeGenerals from './SeeGenerals';
import { skillsOf } from './Skills';

/** Heroes by star and rarity; only those of star 7 have one. */
const grades: [star: number, rarity: number, ...heroes: number[]][] = [
  [2, 0, 13, 20],
  [3, 0, 4, 5, 11],
  [4, 0, 1, 2, 3, 18],
  [5, 0, 6, 7, 10, 12, 14],
  [6, 0, 17, 19, 21, 23],
  [7, 0, 8],
  [7, 1, 15, 16],
  [7, 2, 9, 24],
  [7, 3, 22],
];
const gradeOf = new Map(
  grades.flatMap(([star, rarity, ...ids]) => ids.map(id => [id, [star, rarity]] as const)),
);

/** Rarity of the changed forms of heroes, by the hero. */
const finer: { [hero: number]: number } = { 8: 2, 9: 3, 16: 2, 21: 2, 22: 3, 24: 3 };

/** Rarity from which the game asks before a hero is used up. */
const PRECIOUS = 2;

interface Kind {
  type1: number;
  type2: number;
  occupation: number;
  atkRng: number;
  atk: number;
  hp: number;
  phyDef: number;
  magDef: number;
}

/** Numbers of a star 4 hero of each role at level 1. */
const roles: Record<Role, Kind> = {
  melee: { type1: 1, type2: 1, occupation: 1, atkRng: 60, atk: 200, hp: 2600, phyDef: 95, magDef: 75 },
  ranged: { type1: 1, type2: 2, occupation: 2, atkRng: 260, atk: 250, hp: 1900, phyDef: 65, magDef: 65 },
  mage: { type1: 2, type2: 3, occupation: 3, atkRng: 300, atk: 260, hp: 1750, phyDef: 55, magDef: 85 },
  healer: { type1: 2, type2: 3, occupation: 4, atkRng: 300, atk: 190, hp: 2100, phyDef: 65, magDef: 90 },
};

/** The day of a server on which some heroes come. */
const arrivals = new Map(
  Object.values(SeeGenerals).flatMap(({ heroIds, getList }) =>
    heroIds.map((id, i) => [id, getList[i]![0]!] as const),
  ),
);

/** Every level adds this share of the first one. */
const GROWTH = 0.09;

const stories: Record<Role, string> = {
  melee: '走在队伍最前面的人。',
  ranged: '看得最远，也记得每一段路。',
  mage: '行囊里一半是书，一半是糖。',
  healer: '有这位同行，再远的路也不怕。',
};

function general(
  { id, name, role, look }: Pick<Member, 'id' | 'name' | 'role' | 'look'>,
  [star, rarity]: readonly [star: number, rarity: number],
  model = id,
  srcId = id,
): GeneralRow {
  const { atk, hp, phyDef, magDef, ...kind } = roles[role];
  const factor = worth(star, rarity);
  const base = {
    phyAtk: kind.type1 === 1 ? neat(atk * factor) : 0,
    magAtk: kind.type1 === 2 ? neat(atk * factor) : 0,
    phyDef: neat(phyDef * factor),
    magDef: neat(magDef * factor),
    hpMax: neat(hp * factor),
  };
  return {
    id,
    name,
    image: `head/${model}`,
    model,
    star,
    rarity,
    rare: Number(rarity >= PRECIOUS),
    generalRank: star,
    srcId,
    gender: look.includes('face:soft') ? 2 : 1,
    ...kind,
    corps: kind.occupation,
    face: String(model),
    battleName: star >= 5 ? String(model) : '',
    desc: id > 1000 ? '挡在路上的家伙。' : stories[role],
    ...base,
    phyAtkGrow: share(base.phyAtk * GROWTH),
    magAtkGrow: share(base.magAtk * GROWTH),
    phyDefGrow: share(base.phyDef * GROWTH),
    magDefGrow: share(base.magDef * GROWTH),
    hpMaxGrow: share(base.hpMax * GROWTH),
    hitRat: 0.95,
    evdRat: 0.05,
    crtRat: 0.1,
    atcRat: 0.05,
    addDmg: 0.1,
    subDmg: 0.05,
    rage: 50,
    ...skillsOf(srcId, role, star),
    partner: srcId < 1000 ? bondsOf(srcId) : [],
    fightFriend: srcId < 1000 && star === 7 ? placesOf(srcId) : [],
    daysStart: arrivals.get(id) ?? 1,
    daysEnd: 9999,
    spsort: 10 * rarity + star,
    sortPriority: id,
    decompose: things([2, 20100 + (star < 5 ? 13 : 4), neat(2 * 3 ** (star - 2))]),
    accesssType: '7|51',
  };
}

export default table<GeneralRow>([
  ...heroes.map(hero => general(hero, gradeOf.get(hero.id) ?? [4, 0])),
  ...forms.map(form => general({ ...form, id: 200 + form.of }, [7, finer[form.of] ?? 0], form.id, form.of)),
  // Those on the other side of the road; ids from 1001 stay out of the catalogue
  ...foes.map((foe, i) => general({ ...foe, id: 1001 + i }, [3 + (i % 3), 0], foe.id)),
]);
