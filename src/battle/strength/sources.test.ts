/*
 * Checks the title and figures of single sources of strength against small tables made by hand.
 * `told` builds a team record from bare heroes and their gear, turns it into a `TeamVo`, and
 * flattens one entry of `sourcesOf` into lines of text. Each case holds such a call, not yet made,
 * beside the lines it must yield.
 */
import { beforeEach, expect, test } from 'vitest';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import type { BattleGeneralRecord, TeamRecord } from '~/data/vo/records';
import TeamVo from '~/data/vo/TeamVo';
import { sourcesOf } from './sources';

const keyed = (...rows: { id: number; [column: string]: unknown }[]) =>
  Object.fromEntries(rows.map(row => [row.id, row]));

/**
 * The seven-star rune at level 5 comes to 0.1 + 5 × 0.01, the 15% expected below; the six-star one
 * must leave no trace in it.
 */
const tables = {
  Generals: keyed({ id: 1, name: '甲', star: 7, partner: [] }, { id: 2, name: '乙', star: 7, partner: [] }),
  Gems: keyed({ id: 60001, gemType: 1, score: 30, attribute: '10022,10028', value: '10,10', allProp: 0.1 }),
  Runes: keyed(
    { id: 80001, star: 6, attribute: '10037', initValue: '1', grow: '1', allAttrBase: 1, allAttrGrow: 1 },
    { id: 80002, star: 7, attribute: '10037', initValue: '0.1', grow: '0.01', allAttrBase: 0.02 },
  ),
  GeneralShields: { 3: { maxValue: 500, shieldRate: 1250 } },
  Relics: keyed(
    { id: 52001, name: '旧', star: 5, allAdd: 0 },
    { id: 52002, name: '新', srcId: 52001, star: 5, allAdd: 0.01, baseProp: { phyAtk: 7 }, growProp: {} },
  ),
  MatrixStones: keyed({ id: 65101, level: 3, prop: { phyAtk: 1, crtRat: 0.001 } }),
  MatrixMasters: { 3: { prop: { hpMax: 300 } } },
  Fetes: keyed(
    { id: 1, type: 1, lv: 3, prop: { crtRat: 0.01 }, reduceRage: 0 },
    { id: 2, type: 2, lv: 1, prop: { rage: 1 }, reduceRage: 2 },
  ),
  FeteMasters: keyed({ id: 1, lv: 1, prop: { phyAtk_R: 0.3 } }),
};
// A fresh copy for each test, so nothing a test changes in a row reaches the next one.
beforeEach(() => modelData.addData(structuredClone(tables) as unknown as TablesRecord));

/** Title and figures of one source. */
function told(type: number, more: object, ...heroes: object[]): string[] {
  // Gear is spread last: a `generalVo` in it replaces the whole default one, which is why
  // `shielded` repeats the ids.
  const battleGeneralObjList = heroes.map((gear, i) => ({
    ...{ location: i, formation: i + 1, generalVo: { id: i + 1, generalXmlId: i + 1 } },
    ...gear,
  })) as unknown as BattleGeneralRecord[];
  const team = TeamVo.coverTeamObj2TeamVo({ battleGeneralObjList, ...more } as unknown as TeamRecord);
  // Types count from 1, places in the list from 0.
  const { titleInfo, figures } = sourcesOf(team)[type - 1]!;
  return [titleInfo, ...figures.map(({ name, value }) => `${name} ${value}`)];
}

const shielded = (shieldLv: number) => ({ generalVo: { id: 1, generalXmlId: 1, shieldLv } });
/**
 * One stone only: positions [6, 6] set it twice, so its attack of 1 is told as 2 and its 0.001 as
 * 0.2%.
 */
const stones = { matrixStoneList: [{ id: 6, xmlId: 65101 }] };

// `bind` puts the call off until the test runs, after `beforeEach` has filled the tables; the
// leading 0 is only `this`.
test.each([
  ['heroes without gems', told.bind(0, 1, {}, {}), ['宝石积分：0分', '全属性加成 0%']],
  [
    'a share for everything stands once',
    told.bind(0, 1, {}, { gemVoList: [{ id: 1, xmlId: 60001 }] }),
    ['宝石积分：30分', '攻击 10', '全属性加成 10%'],
  ],
  ['nobody', told.bind(0, 1, {}), ['']],
  ['runes of six stars', told.bind(0, 3, {}, { runeVoList: [{ id: 1, xmlId: 80001 }] }), ['']],
  [
    'the others',
    told.bind(0, 3, {}, { runeVoList: [1, 2].map(id => ({ id, xmlId: 80000 + id, level: 5 })) }),
    ['7星符文数量：1', '暴击 15%', '全属性加成 2%'],
  ],
  [
    'a shield',
    told.bind(0, 6, {}, shielded(3)),
    ['最强护盾：3级（甲）', '护盾上限： 500', '伤害吸收： 12.5%'],
  ],
  [
    'a changed relic beats a plain one of more steps',
    told.bind(
      0,
      8,
      {},
      { relic: { id: 1, xmlId: 52001, enchantLevel: 9 } },
      { relic: { id: 2, xmlId: 52002 } },
    ),
    ['最强神器：新', '攻击 7'],
  ],
  [
    'a matrix with an empty place has no master',
    told.bind(0, 10, { ...stones, matrixStonePositionId: [6, 0] }),
    ['已激活阵法大师0级', '攻击 1', '暴击 0.1%'],
  ],
  [
    'a full one has',
    told.bind(0, 10, { ...stones, matrixStonePositionId: [6, 6] }),
    ['已激活阵法大师3级', '攻击 2', '生命 300', '暴击 0.2%'],
  ],
  ['sacrifices of one kind', told.bind(0, 11, { heroFeteLv: 3 }), ['已激活祭祀大师0级', '暴击 1%']],
  [
    'of both',
    told.bind(0, 11, { heroFeteLv: 3, equipFeteLv: 1 }),
    ['已激活祭祀大师1级', '暴击 1%', '怒气 1', '攻击加成 30%', '减怒 2'],
  ],
])('%s', (_, tell, lines) => expect(tell()).toEqual(lines));
