/*
 * Tests the tables and their checker from both sides: the real tables raise no complaint, and each
 * spoiled copy raises the expected one. Further checks want levels that rise strictly, and rows
 * for the ids that the sources under src write out as numbers.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { beforeAll, describe, expect, it } from 'vitest';
import modelData from '~/data/modelData';
import type { AttrMap, TablesRecord } from '~/data/rows';
import { checkTables } from './check';
import { tables } from './index';

describe('the sample tables', () => {
  it('are sound', () => {
    expect(checkTables(tables)).toEqual([]);
  });

  // Each case has a title, a change that spoils the tables, and the complaint it must cause.
  it.each<[string, (all: Required<TablesRecord>) => void, string]>([
    [
      'a thing that is not there',
      all => (all.Tasks[1001].award = '29000_1'),
      'Tasks 1001: award has no thing 29000_1',
    ],
    [
      'a hero without a figure',
      all => (all.Generals[1].model = 999),
      'Generals 1: model names no Models 999',
    ],
    [
      'an id out of range',
      all => (all.Gems[70000] = { ...all.Gems[60001], id: 70000 }),
      'Gems 70000: out of range',
    ],
    [
      'a number as text',
      all => Object.assign(all.Items[10002], { useEffect: '0' }),
      'Items 10002: useEffect is a string',
    ],
    ['a key that differs from the id', all => (all.Runes[80201].id = 80202), 'Runes 80201: its id is 80202'],
    ['a missing level 0', all => delete all.GeneralIntensifys[73000], 'GeneralIntensifys 7 3: no level 0'],
    [
      'equipment of a star that nothing refines',
      all => (all.Equipments[30701].star = 8),
      'Equipments 30701: no EquipmentStrengthenings of its star',
    ],
    ['a gap in the road', all => delete all.InstanceCitys[400200], 'InstanceCitys 400201: out of line'],
    [
      'a function with the id of a task',
      all => (all.Tasks[13] = { ...all.Tasks[1001], id: 13 }),
      'FunctionOpens 13: also a task',
    ],
    [
      'a pack that cannot be bought',
      all => (all.LoopGifts[1].price = 7),
      'LoopGifts 1: 0 charges on default',
    ],
    [
      'a pack that two charges fit',
      all => {
        // The copy differs from its model in nothing but the id, so both charges fit the same
        // pack.
        const charge = Object.values(all.Charges).find(({ buyType }) => buyType === 12)!;
        all.Charges[500] = { ...charge, id: 500 };
      },
      'LoopGifts 1: 2 charges',
    ],
  ])('are refused with %s', (_, spoil, message) => {
    // A fresh copy for each case keeps one spoiled table from reaching the next case.
    const all = structuredClone(tables) as Required<TablesRecord>;
    spoil(all);
    // One change may cause several complaints; it is enough that the expected one is among them.
    expect(checkTables(all).join('\n')).toContain(message);
  });
});

describe('each level gives more than the one before', () => {
  const { EmblemLevels, MagicTrains, EquipEnchantments, DragonBallEnhances } = tables;
  // The largest single attribute speaks for the level; smaller ones may stand still.
  const most = (gives: AttrMap) => Math.max(...Object.values(gives));

  // The first of each pair tells ladders apart. Research joins gain and type, so 'atk1' and 'atk2'
  // are judged separately.
  it.each<[string, [thing: number | string, gives: number][]]>([
    [
      'emblems',
      (['phyAtk', 'magAtk', 'phyDef', 'magDef', 'hpMax'] as const).flatMap(place =>
        Object.values(EmblemLevels).map(level => [place, level[place]!]),
      ),
    ],
    [
      'research',
      (['atk', 'hp', 'douDef'] as const).flatMap(gain =>
        Object.values(MagicTrains).map(level => [gain + level.type, level[gain]]),
      ),
    ],
    [
      'enchantments',
      Object.values(EquipEnchantments).map(({ equipXmlId, prop }) => [equipXmlId, most(prop)]),
    ],
    ['dragon balls', Object.values(DragonBallEnhances).map(({ xmlId, attr }) => [xmlId, most(attr)])],
  ])('%s', (_, levels) => {
    // Keeps a table that has become nearly empty from passing for want of levels.
    expect(levels.length).toBeGreaterThan(100);
    // Neighbours are compared only when they belong to the same thing, so its levels have to stand
    // together and in order. After ['atk1', 50], ['atk2', 3] starts a new ladder and passes, but
    // ['atk1', 50] again is idle.
    const idle = levels.filter(([thing, gives], i) => {
      const before = levels[i - 1];
      return before?.[0] === thing && gives <= before[1];
    });
    expect(idle).toEqual([]);
  });
});

describe('what the code asks of the tables by number', () => {
  // The slash at the end matters, because file names are appended to this text directly.
  const root = fileURLToPath(new URL('../../src/', import.meta.url));
  const sources = readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts') && !file.includes('generated'))
    .map(file => readFileSync(root + file, 'utf8'))
    .join('\n');
  // Finds numbers written straight after the bracket; ids passed by variable escape it.
  // Underscores have to go first, since Number('10_001') is NaN.
  const asked = (call: RegExp) => [
    ...new Set([...sources.matchAll(call)].map(([, id]) => Number(id!.replaceAll('_', '')))),
  ];

  beforeAll(() => modelData.addData(structuredClone(tables)));

  it.each([
    ['Configs', /(?:getConfigById|configured|titleOpen)\(([\d_]+)/g],
    ['FunctionOpens', /(?:getFunctionOpen|functionOpen)\(([\d_]+)/g],
    ['Items', /getItemXmlInfo\(([\d_]+)/g],
  ] as const)('is there: %s', (table, call) => {
    // If the whole table were absent, each id asked of it would be listed.
    expect(asked(call).filter(id => !modelData.data?.[table]?.[id])).toEqual([]);
  });
});
