/*
 * Holds the quick estimate of a hero's base attributes to numbers worked out from three tiny
 * tables. A case puts a hero in the bag and bonds in the stores, asks for the estimate by the
 * hero's id, and compares just the names it expects. Bag and stores are shared module state, so
 * both are reset after every case.
 */
import { afterEach, expect, test } from 'vitest';
import { heroes } from '../bag/stores';
import modelData from '../modelData';
import type { TablesRecord } from '../rows';
import { useStores } from '../stores';
import combatPowersVo from './CombatPowersVo';

afterEach(() => {
  useStores();
  heroes.fill();
});

const bond = (effect: object, isActive = true) => ({ fetterVo: { effect }, isActive });

// At level 3 two levels of growth count, 1000 + 2 × 10, and the skill at level 2 gives 10 + 5.
test.each([
  ['its row alone', {}, [], { hpMax: 1000, phyAtk: 100 }],
  ['levels and skills', { level: 3, skillLevel: [2] }, [], { hpMax: 1020, phyAtk: 100 + 15 }],
  [
    'bonds that hold',
    {},
    [bond({ hpMax: 0.05 }), bond({ hpMax: 0.05 }), bond({ hpMax: 9 }, false)],
    { hpMax: 1100 },
  ],
  ['the first share of a bond', {}, [bond({ hpMax: 0.1, phyDef: 9 })], { hpMax: 1100, phyDef: 40 }],
])('a hero is worth %s', (_, more, bonds, expected) => {
  modelData.addData({
    Generals: {
      1: { id: 1, star: 4, hpMax: 1000, phyAtk: 100, phyDef: 40, hpMaxGrow: 10, inbornSkillId: [501] },
    },
    GeneralIntensifys: { 1: { star: 4, intensifyLevel: 0, intensifyGrow: 1, ratio: 1 } },
    Skills: { 501: { occasion: 'out_battle', attribute: 10022, initAttrValue: 10, value: 5 } },
  } as unknown as TablesRecord);
  heroes.add({ id: 7, generalXmlId: 1, level: 1, ...more });
  useStores(() => ({ getOneHeroAssistant: () => bonds }));
  const estimate = combatPowersVo.getHeroZongShuxing(7);
  for (const [name, value] of Object.entries(expected))
    expect(estimate[name as 'hpMax']).toBeCloseTo(value!, 9);
  expect(combatPowersVo.getHeroZongShuxing(8).hpMax).toBe(0);
});
