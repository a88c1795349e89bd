import type { PetRow } from '~/data/rows';
import { beasts, evolved, pets } from '~art/figures/beasts';
import { neat, share, table, worth } from './kit';
import { evolvedSkills, petSkills } from './Skills';

type Blow = keyof typeof petSkills;

/** Quality grade of each animal, from 4 to 7, its rarity, how it strikes, and what is said of it. Wild ones can be won over, too. */
const grades: Record<string, [star: number, rarity: number, blow: Blow, desc: string]> = {
  fireFox: [4, 0, 'breathe', '尾巴尖上有一点不灭的火，夜里能当灯。'],
  stoneTurtle: [4, 0, 'tide', '走得慢，可是从没迟到过。'],
  boar: [4, 0, 'ram', '跟着它，总能找到蘑菇。'],
  wolf: [4, 0, 'bite', '在营地外守一整夜，早上装作刚来。'],
  raven: [5, 0, 'peck', '收集一切亮晶晶的东西。'],
  moonOwl: [5, 0, 'stars', '满月那天会不见，第二天又在车顶。'],
  bear: [5, 0, 'ram', '看着凶，其实只想要蜂蜜。'],
  spiritDeer: [6, 0, 'stars', '角上总停着几朵小云。'],
  snowWolf: [6, 0, 'bite', '只跟认定的人走。'],
  tigerCub: [6, 0, 'bite', '打呼噜像远处的雷。'],
  phoenix: [7, 0, 'breathe', '唱一声，天就亮了。'],
  dragonling: [7, 1, 'breathe', '说是龙，其实还没断奶。'],
  darkDragon: [7, 2, 'breathe', '从深渊里来，怕黑。'],
};

const animals = new Map([...pets, ...beasts].map(one => [one.key, one]));

/** All kinds in the order of their numbers, which begin at 1. The model is the animal's own id. */
export const petKinds = Object.entries(grades).map(([key, [star, rarity, blow, desc]]) => {
  const { id, name } = animals.get(key)!;
  return { model: id, name, star, rarity, blow, desc };
});

/** The item of which some activate a pet, and raise its stars. */
export const petFragment = (kind: number): number => 20_500 + kind;

const EVOLVED = 100;
const EVOLVES = 7;

/** Kinds with a second form, into which an egg of its own leads. */
export const petEggs = petKinds.flatMap(({ name, star }, i) =>
  star === EVOLVES ? { kind: i + 1, id: 20_520 + i + 1, name: `${name}龙蛋` } : [],
);

function pet(kind: number, evoLevel: number): PetRow {
  const { star, rarity, blow, desc, ...base } = petKinds[kind - 1];
  const egg = petEggs.findIndex(one => one.kind === kind);
  const form = evoLevel ? { ...evolved[egg], model: evolved[egg].id } : base;
  const { name, model } = form;
  const factor = worth(star, rarity) * (1 + 0.5 * evoLevel);
  const atk = share(2 * factor);
  const def = share(0.8 * factor);
  const hp = share(20 * factor);
  return {
    id: kind + EVOLVED * evoLevel,
    typeId: kind,
    evoLevel,
    name,
    star,
    rarity,
    icon: `head/${model}`,
    image: `head/${model}`,
    model,
    type2: 1,
    atkRng: 80,
    face: '',
    battleName: '',
    occupation: 1,
    atkSkill: evoLevel ? evolvedSkills[egg] : petSkills[blow],
    inbornSkillId: 411,
    fragmentId: evoLevel ? petEggs[egg].id : petFragment(kind),
    needNum: evoLevel ? 1 : 10 * (star - 2),
    desc,
    phyAtk: atk,
    magAtk: atk,
    phyDef: def,
    magDef: def,
    hpMax: hp,
    phyAtkGrowth: neat(atk * 2.5),
    magAtkGrowth: neat(atk * 2.5),
    phyDefGrowth: neat(def * 2.5),
    magDefGrowth: neat(def * 2.5),
    hpMaxGrowth: neat(hp * 2.5),
  };
}

/** The base form's id is the kind; pets of grade 7 can evolve once. */
export default table(
  petKinds.flatMap(({ star }, i) => (star === EVOLVES ? [pet(i + 1, 0), pet(i + 1, 1)] : [pet(i + 1, 0)])),
);
