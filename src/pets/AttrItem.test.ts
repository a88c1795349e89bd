/*
 * Checks what the pet panel promises about growth against the real data tables. One half reads the
 * texts of an `AttrItem` built from its prefab, the other asks `attrData` directly for a pet's
 * life.
 */
import { beforeAll, expect, test } from 'vitest';
import attrData from '~/data/attr/AttrData';
import modelData from '~/data/modelData';
import FightBeastVo from '~/data/vo/FightBeastVo';
import { loadLayout } from '~/engine';
import prefab from '~prefabs/module/fightingBeast/beastLevelAttrItem';
import { tables } from '../../world/tables';
import AttrItem from './AttrItem';

beforeAll(async () => {
  await loadLayout();
  modelData.addData(structuredClone(tables));
});

/**
 * Gives the step text followed by the values, so that two items can be compared whole.
 */
const shown = (type: number, level: number): string[] => {
  const item = prefab.instantiate().getComponent(AttrItem)!;
  const dataVo = new FightBeastVo();
  dataVo.init({ petId: 1, level, evoLevel: 0 } as Parameters<FightBeastVo['init']>[0]);
  item.initPrefab(type, undefined, false, { dataVo });
  return [item.step, ...item.values].map(({ string }) => string);
};

test('a pet gives more one level on, but for the last level', () => {
  // Type 12 at level 9 must read like type 11 at level 10; at 200 both show level 200.
  expect(shown(12, 9)).toEqual(shown(11, 10));
  expect(shown(12, 9)).not.toEqual(shown(11, 9));
  expect(shown(12, 200)).toEqual(shown(11, 200));
});

test.each([1, 60, 200])('an evolved pet of level %i is half as strong again, whatever its stars', level => {
  const life = (evoLevel: number, intensifyLevel: number): number => {
    const pet = new FightBeastVo();
    pet.init({ petId: 11, level, intensifyLevel, evoLevel } as Parameters<FightBeastVo['init']>[0]);
    return attrData.getPetVoAttr(pet).hpMax ?? 0;
  };
  // One digit of precision lets the ratio miss 1.5 by less than 0.05.
  for (const stars of [0, 3, 6]) expect(life(1, stars) / life(0, stars)).toBeCloseTo(1.5, 1);
});
