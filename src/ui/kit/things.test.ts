/*
 * Checks how the raw numbers of items, gear and reward texts become the short texts of a cell.
 * Most cases call the plain functions of `things` and compare what they return. The last one
 * builds a real face and shows one thing after another on it, since marks left over from an
 * earlier thing only appear when a cell is used again.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import modelData from '~/data/modelData';
import GemVo from '~/data/vo/GemVo';
import LawMasterVo from '~/data/vo/LawMasterVo';
import MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import RelicVo from '~/data/vo/RelicVo';
import RuneVo from '~/data/vo/RuneVo';
import { director, loadLayout, usePictures } from '~/engine';
import { pictures } from '~art/index';
import { facePrefab } from './faces';
import { GearMarks } from './GearMarks';
import ItemFace from './ItemFace';
import { ownedThing, prizesOf, refined } from './things';

beforeAll(loadLayout);

test('refining is written with a sign for each ten levels', () => {
  const levels = [0, 1, 9, 10, 15, 19, 20];
  expect(levels.map(refined)).toEqual(['', '+1', '+9', '-', '-+5', '-+9', '@']);
});

test('rankings call awakened heroes so, and their counts are short', () => {
  vi.spyOn(modelData, 'getHeroXmlInfo').mockReturnValue({ id: 101, name: '苍狼' } as never);
  const told = (text: string) => prizesOf(text).map(({ name, count }) => [name, count]);
  // The second field is the hero, the third the count, the last what chooses the title. 20 has a
  // title, 15 has none, and 30 has one but belongs to type 3, where titles aren't looked up. A
  // count of 1 is written as nothing.
  expect(told('4_101_1_20,4_101_2_15,3_20016_2_30')).toEqual([
    ['神• 苍狼', ''],
    [undefined, '2'],
    [undefined, '2'],
  ]);
  // 10000 itself is still written in full. Above it the tenth is cut, not rounded: 15999 / 1000
  // gives 15, so 1.5.
  const counts = [10_000, 15_000, 15_999, 20_000, 19_999_999];
  expect(counts.flatMap(count => told(`1_10001_${count}`)[0]![1])).toEqual([
    '10000',
    '1.5万',
    '1.5万',
    '2万',
    '1999.9万',
  ]);
});

test('of gear that is worn, cells tell what it was raised to', () => {
  // Each is given `num: 3`, so an undefined count below shows that gear doesn't pass its number
  // on.
  const of = <Vo extends object>(Kind: new () => Vo, xmlInfo: object, fields: Partial<Vo> = {}) =>
    Object.assign(new Kind(), { num: 3, ...fields, xmlInfo });
  const told = [
    of(RuneVo, { star: 6 }, { LV: 4, enhanceLevel: 2, enchantmentLv: 1 }),
    of(GemVo, { star: 6, level: 9 }),
    of(LawMasterVo, { star: 6, level: 9 }),
    of(RelicVo, { star: 6 }, { level: 5, enchantLevel: 2 }),
    of(MagicWeaponVo, { star: 6 }, { enhanceLevel: 0 }),
  ].map(vo => {
    const { count, star, level, grade, enchanted } = ownedThing(vo);
    return [count, star, level, grade, enchanted];
  });
  // A gem drops star and level though its row has both, and a law master takes its level from the
  // row. An enhancement of 0 gives an empty grade, not undefined.
  expect(told).toEqual([
    [undefined, 6, 4, '+2', 1],
    [undefined, undefined, undefined, undefined, undefined],
    [undefined, undefined, 9, undefined, undefined],
    [undefined, 6, 5, '+2', undefined],
    [undefined, 6, undefined, '', undefined],
  ]);
});

test('a cell that showed gear keeps none of its marks for what it shows next', () => {
  usePictures(pictures);
  const face = director.canvas.addChild(facePrefab().instantiate()).getComponent(ItemFace)!;
  const shown = [
    { breach: 3, enchanted: 12, state: 'label_zhuzhan' },
    { count: 5 },
    { breach: 1 },
    undefined,
  ].map(thing => {
    face.show(thing);
    const { breach, badge, enchanted, state } = face.node.getComponentInChildren(GearMarks)!;
    return [breach.text, badge.active && enchanted.text, !!state.shown];
  });
  expect(shown).toEqual([
    ['sss', '12', true],
    ['', false, false],
    ['s', false, false],
    ['', false, false],
  ]);
});
