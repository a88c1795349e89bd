import type { AttrMap, EffectRow } from '~/data/rows';
import { table } from './kit';
import { buffs, evolvedSkills, isRate, passives, petSkills, specials } from './Skills';

const plain = { func: 'damage', isBuff: 0, bullet: 0, ani_up: 20, ani_down: 0, atkRAdd: 0 } as const;

/** Stands around a hero until its shield is used up. */
export const HERO_SHIELD = 539_001;

/** Something that lasts, shown over its bearers: it raises or lowers some attributes by a share. */
const lasting = (id: number, ani_up: number, target: 'friends' | 'foes', prop: AttrMap): EffectRow => ({
  ...plain,
  id,
  func: 'buff',
  isBuff: 1,
  ani_up,
  atkRBase: 0,
  target,
  prop,
  rounds: 50,
});
const { courage, guard, weakness } = buffs;
const attacks = (percent: number) => ({ phyAtk_R: percent / 100, magAtk_R: percent / 100 });
const defences = (percent: number) => ({ phyDef_R: percent / 100, magDef_R: percent / 100 });

/** What skills do to whom. Shares of the attack stand in hundredths of a percent. */
export default table<EffectRow>([
  { ...plain, id: 1, atkRBase: 10_000, target: 'foe' },
  { ...plain, id: 2, atkRBase: 10_000, target: 'foe', bullet: 1 },
  { ...plain, id: 3, atkRBase: 10_000, target: 'foe', bullet: 2 },
  { ...plain, id: 4, atkRBase: 9000, target: 'foe', bullet: 3 },
  ...Object.entries(specials).map(([hero, [, , target, percent, vfx]]) => {
    const heals = target === 'friends' || target === 'weakFriend';
    const id = 100 + Number(hero);
    const row = { ...plain, id, atkRBase: 100 * percent, atkRAdd: percent, target, ani_up: vfx };
    return heals ? { ...row, func: 'heal' } : row;
  }),
  // What passive skills tell of their rates
  ...passives.flatMap(([, , attribute, start, step], i) =>
    isRate(attribute)
      ? { ...plain, id: 201 + i, atkRBase: start - step, atkRAdd: step, target: 'friends' as const }
      : [],
  ),
  // How strong an animal is, its grade says; a second form strikes harder
  ...[...Object.values(petSkills), ...evolvedSkills].map(id => ({
    ...plain,
    id,
    ani_up: 11,
    atkRBase: evolvedSkills.includes(id) ? 19_000 : 15_000,
    atkRAdd: 200,
    target: 'foe' as const,
  })),
  ...[1000, 1200, 1500, 2000].map((atkRAdd, i) => ({
    ...plain,
    id: 421 + i,
    atkRBase: 0,
    atkRAdd,
    target: 'foe' as const,
  })),
  lasting(courage.id, 21, 'friends', attacks(courage.percent)),
  lasting(guard.id, 22, 'friends', defences(guard.percent)),
  lasting(weakness.id, 23, 'foes', defences(-weakness.percent)),
  { ...plain, id: HERO_SHIELD, func: 'buff', isBuff: 1, ani_up: 24, atkRBase: 0, target: 'self' },
]);
