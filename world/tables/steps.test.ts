/*
 * Checks what players are told about steps, and that packs and the main line fit the tables. The
 * ladders are functions because the panels' code may read `modelData`, which is filled after the
 * list is built but before the tests run. Each then yields rows of steps that are compared with
 * their neighbours.
 */
import { beforeAll, expect, it } from 'vitest';
import { attrLines, decimals } from '~/data/attr/lines';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type HeroVo from '~/data/vo/HeroVo';
import { heldPlaces } from '~/events/newServer/newopenserCompetitionUI';
import { partnerGains } from '~/heroes/FightFriendItem';
import { ballLines } from '~/pets/balls';
import { aideBonus } from '~/support/aides';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { tables } from './index';
import { COINS, EXP, range } from './kit';
import { PER_CHAPTER } from './road';
import { Counts } from './Tasks';

beforeAll(() => modelData.addData(structuredClone(tables)));

/**
 * Object.values gives whole-number keys in rising order, however the table was written. The
 * ladders and the main line below rely on that order.
 */
const rows = <R>(table: Record<number, R>): R[] => Object.values(table);

/** Steps in a row, as their panels tell them. */
const ladders: [of: string, ladders: () => readonly (readonly unknown[])[]][] = [
  [
    'a chapter that was passed',
    () => [
      rows(tables.InstanceCitys)
        .filter((_, i) => !i || (i + 1) % PER_CHAPTER === 0)
        .map(({ fixedReward }) =>
          readItems(fixedReward).flatMap(({ id, num }) =>
            id === COINS || id === EXP ? convertMoneyNum2Str(num) : [],
          ),
        ),
    ],
  ],
  [
    'a dragon ball',
    () =>
      rows(tables.DragonBalls).map(xmlInfo =>
        range(0, 20).map(enhanceLevel =>
          ballLines({ xmlId: xmlInfo.id, xmlInfo, enhanceLevel } as DragonBallVo),
        ),
      ),
  ],
  [
    'the master of sacrifices',
    () => [rows(tables.FeteMasters).map(({ prop }) => attrLines(prop, { rate: decimals(0) }))],
  ],
  [
    'an aide',
    () =>
      [...new Set(rows(tables.GeneralAideProps).map(({ heroId }) => heroId))].map(xmlId =>
        range(0, 10).map(awakenLevel => aideBonus({ xmlId, awakenLevel } as HeroVo)),
      ),
  ],
  [
    'a place in the contests of a new server',
    () => range(1, 14).map(day => heldPlaces(day, []).map(({ value }) => value)),
  ],
];

it.each(ladders)('%s reads different with each step', (_, told) => {
  // As JSON, lists and objects compare by content; two separate objects would otherwise differ
  // even when they read the same.
  const texts = told().map(steps => steps.map(step => JSON.stringify(step)));
  // Looks at direct neighbours within one ladder: a, b, b is refused, while a, b, a passes.
  expect(texts.flatMap(steps => steps.filter((text, i) => text === steps[i - 1]))).toEqual([]);
});

it('a battle partner raises further what its place gives', () => {
  const told = rows(tables.FightFriends).map(row => partnerGains(row, 0).map(({ name }) => name));
  // The first two gains must carry the same name, so a partner with a single gain is refused as
  // well.
  expect(told.filter(([now, next]) => now !== next)).toEqual([]);
});

it('the main line asks for each stage once, one after the other', () => {
  const stages = rows(tables.Tasks).flatMap(({ type, logicType, logicParam }) =>
    type === 0 && logicType === Counts.STAGE ? Number(logicParam) : [],
  );
  // One comparison covers both rules: a repeated stage makes the right side shorter, and a wrong
  // order makes it differ. Gaps between stages are allowed. The sort needs its comparator, since
  // by default 10 would come before 5.
  expect(stages).toEqual([...new Set(stages)].sort((a, b) => a - b));
});

/** What steps take, by the pack that is sold where something of it is missing. */
const rebirths = [1, 2, 3, 30, 31, 32, 33].map((key, i): [number, string[]] => [
  key,
  rows(tables.GeneralIntensifys).flatMap(({ intensifyLevel, needItems }) =>
    intensifyLevel === 10 * (i + 1) ? needItems : [],
  ),
]);
// For the rebirths, the place in the list sets the level: pack 1 goes with level 10, and pack 30,
// fourth in line, with level 40.
it.each<[number, string[]]>([
  ...rebirths,
  [5, rows(tables.EquipEnchantments).map(({ needMaterials }) => needMaterials)],
  [18, rows(tables.GeneralShields).map(({ cost }) => cost)],
])('pack %i holds all that its steps take', (key, costs) => {
  const held = readItems(modelData.getQuickCharges(key)?.monthCardRewards).map(({ id }) => id);
  const taken = new Set(costs.flatMap(cost => readItems(cost).map(({ id }) => id)));
  // Coins are exempt: a pack need not hold them.
  taken.delete(COINS);
  expect([...taken].filter(id => id && !held.includes(id))).toEqual([]);
  // If no row matched, nothing would be missing and the check above would pass without testing
  // anything.
  expect(taken.size).toBeGreaterThan(0);
});
