import type { EffectRow } from '~/data/rows';
import { table } from './kit';
import { evolvedSkills, isRate, passives, petSkills, specials } from './Skills';

const plain = { func: 'damage', isBuff: 0, bullet: 0, ani_up: 20, ani_down: 0, atkRAdd: 0 } as const;

/** Stands around a hero until its shield is used up. */
export const HERO_SHIELD = 539_001;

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
  ...[...petSkills, ...evolvedSkills].map((id, i) => ({
    ...plain,
    id,
    ani_up: 11,
    atkRBase: 12_000 + 1000 * i,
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
  // Buffs, shown over their bearers as long as they last
  {
    ...plain,
    id: 501,
    func: 'buff',
    isBuff: 1,
    ani_up: 21,
    atkRBase: 0,
    target: 'friends',
    prop: { phyAtk_R: 0.2, magAtk_R: 0.2 },
    rounds: 50,
  },
  {
    ...plain,
    id: 502,
    func: 'buff',
    isBuff: 1,
    ani_up: 22,
    atkRBase: 0,
    target: 'friends',
    prop: { phyDef_R: 0.3, magDef_R: 0.3 },
    rounds: 50,
  },
  {
    ...plain,
    id: 503,
    func: 'buff',
    isBuff: 1,
    ani_up: 23,
    atkRBase: 0,
    target: 'foes',
    prop: { phyDef_R: -0.2, magDef_R: -0.2 },
    rounds: 50,
  },
  { ...plain, id: HERO_SHIELD, func: 'buff', isBuff: 1, ani_up: 24, atkRBase: 0, target: 'self' },
]);
