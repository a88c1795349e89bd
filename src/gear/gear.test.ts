/*
 * Checks the rules of two stores, `lawMasterData` for stones and `talentTreeData` for talents,
 * against a handful of table rows. These stores, like `modelData` and `packageData`, are shared by
 * all tests, so the hooks load the tables before each test and empty everything after it. No
 * server takes part: the request for a talent is replaced by a spy, and the test gives the answers
 * itself.
 */
import { afterAll, afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { TablesRecord } from '~/data/rows';
import lawMasterData from '~/data/stores/LawMasterData';
import { Component, director, Node } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import talentTreeData from './TalentTreeData';

const stone = (id: number, title: string, level: number) => ({ id, title, level, star: level });
const keyed = <Row extends { id: number }>(...rows: Row[]) =>
  Object.fromEntries(rows.map(row => [row.id, row]));
/**
 * The gaps matter. Stone 5 is the highest of its title, so nothing can be made of it, and talent
 * 102 is the only one with others before it.
 */
const tables = {
  Items: { 20134: { id: 20134 } },
  MatrixStones: keyed(
    stone(1, '暴击', 1),
    stone(2, '暴击', 2),
    stone(3, '攻击', 1),
    stone(4, '攻击', 3),
    stone(5, '攻击', 11),
  ),
  MatrixMasters: { 1: { id: 1 }, 2: { id: 2 } },
  Talents: keyed(
    { id: 101, target: 1, star: 1 },
    { id: 102, target: 1, star: 2, parent: [101, 103], unLockLevel: 5 },
    { id: 103, target: 1, star: 1 },
    { id: 201, target: 2, star: 1 },
  ),
  TalentLevels: keyed(
    { id: 1, star: 1, level: 1, costNum: '20134_3' },
    { id: 2, star: 1, level: 6, costNum: '20134_30' },
    { id: 3, star: 2, level: 1, costNum: '2_20134_5' },
  ),
};
/**
 * A missing list stays undefined, so that a comparison fails plainly instead of throwing here.
 */
const ids = (list?: readonly { id: number }[]) => list?.map(({ id }) => id);

beforeEach(() => {
  // Each test gets its own copy, so that nothing a store changes in the rows reaches the next
  // test.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  packageData.initItemList();
});
afterEach(() => {
  modelData.addData({});
  lawMasterData.initMatrixStoneList();
  lawMasterData.initEquipMatrixStone([]);
  talentTreeData.initTalentList();
  packageData.initItemList();
});
// Only the last test sets spies, so restoring them once at the end is enough.
afterAll(() => vi.restoreAllMocks());

describe('matrix stones', () => {
  // Stones get their ids from their places, counted from 1, and the tests rely on that. `[2, 9,
  // 1]` in first place is stone 1: nine of xmlId 2 with status 1, which means set.
  const fill = (...stones: [xmlId: number, num?: number, status?: number, secondaryAttr1?: number][]) =>
    lawMasterData.initMatrixStoneList(
      stones.map(([xmlId, num = 1, status = 0, secondaryAttr1 = 0], at) => ({
        id: at + 1,
        xmlId,
        num,
        status,
        secondaryAttr1,
      })),
    );

  test('two of a title are set at most, but each can be swapped for its own', () => {
    fill([1, 1, 1], [1, 1, 1], [2], [4], [3, 1, 1]);
    // The nine slots hold ids of stones, not xmlIds, and 0 is an empty slot. Here two stones of
    // the first title are set and one of the second.
    lawMasterData.initEquipMatrixStone([1, 2, 5, 0, 0, 0, 0, 0, 0]);
    expect(lawMasterData.getCanEquipStoneTitle()).not.toContain('暴击');
    // Slot 3 is empty, so only the title with one stone set may go there. Slot 0 holds the full
    // title itself, so stone 3 may replace it too, listed after stone 4 with its higher level.
    expect(ids(lawMasterData.replaceableStoneList(3, true))).toEqual([4]);
    expect(ids(lawMasterData.replaceableStoneList(0, true))).toEqual([4, 3]);
    // `full` is a stone whose title already has its two, `free` one whose title still has room.
    const [full, free] = [3, 4].map(id => lawMasterData.findStoneVoById(id));
    const isBetter = (stone?: typeof full) => [1, 0].map(id => lawMasterData.isHaveBatterStone(id, stone));
    expect([isBetter(full), isBetter(free), isBetter()]).toEqual([
      [false, false],
      [true, true],
      [true, true],
    ]);
  });

  test('the lowest of nine gives the bonus, an empty slot none', () => {
    fill([2, 9, 1], [4]);
    expect(lawMasterData.getStoneLimitLevel()).toBe(0);
    // One slot has level 3 and eight have level 2, so the lowest is 2 and the master with id 2
    // answers.
    lawMasterData.initEquipMatrixStone([2, ...Array(8).fill(1)]);
    expect(lawMasterData.getStoneLimitLevel()).toEqual({ id: 2 });
  });

  test.each([
    [
      'four of a kind',
      [
        [1, 3],
        [1, 1],
      ],
      true,
    ],
    [
      'three, and one that is set',
      [
        [1, 3],
        [1, 1, 1],
      ],
      false,
    ],
    [
      'three, and one that was melted',
      [
        [1, 3],
        [1, 1, 0, 3],
      ],
      false,
    ],
    ['four at the top', [[5, 4]], false],
  ] as const)('a dot calls for compounding with %s', (_, stones, isLit) => {
    // The cases are readonly tuples because of `as const`, which `fill` does not accept without
    // the cast.
    fill(...(stones as unknown as Parameters<typeof fill>));
    expect(lawMasterData.compoundRedAll()).toBe(isLit);
  });

  test('a stone melts with another of its level, or with its like', () => {
    fill([1, 1], [3, 2], [4], [1, 1, 0, 3]);
    const partner = (id: number) => ids(lawMasterData.getStoneSmeltList(lawMasterData.findStoneVoById(id)));
    // A stack of two counts as two entries, which is why id 2 is repeated. Stone 3 is missing
    // because its level is 3 and not 1, and stone 4 because it was melted.
    expect([partner(1), partner(2)]).toEqual([
      [2, 2],
      [1, 2, 2],
    ]);
    // Without a stone to match, all that are not melted are offered, the highest level first; the
    // flag asks for the melted ones instead.
    expect(ids(lawMasterData.getStoneSmeltList(0))).toEqual([3, 1, 2, 2]);
    expect(ids(lawMasterData.getStoneSmeltList(undefined, true))).toEqual([4]);
  });
});

describe('talents', () => {
  const dots = () => [1, 2, 3].map(page => talentTreeData.getTalentRedByType(page));

  test('all stand in the list; a later login changes them in place', () => {
    talentTreeData.initTalentList([{ talentId: 201, level: 2 }]);
    const talent = talentTreeData.findTalentVoById(201);
    // Talents that the server named come first, the rest of the table follows.
    expect(ids(talentTreeData.talentList)).toEqual([201, 101, 102, 103]);
    talentTreeData.initTalentList([{ talentId: 201, level: 3 }]);
    // The reference taken before the second login shows the new level, so panels that hold a
    // talent stay up to date.
    expect([talentTreeData.findTalentVoById(201), talent?.level]).toEqual([talent, 3]);
  });

  test('light a dot when those before them stand high enough and the cost is there', () => {
    talentTreeData.initTalentList([
      { talentId: 101, level: 5 },
      { talentId: 103, level: 4 },
      { talentId: 201, level: 1 },
    ]);
    packageData.initItemList([{ itemId: 20134, num: 5 }]);
    // Talent 102 asks for level 5 of both 101 and 103, and 103 is still at 4.
    expect(dots()).toEqual([false, false, false]);
    talentTreeData.updateInfo([{ talentId: 103, level: 5 }]);
    expect(dots()).toEqual([true, false, false]);
    // The first level of 102 costs five, so four are too few although both parents are high
    // enough.
    packageData.initItemList([{ itemId: 20134, num: 4 }]);
    expect(talentTreeData.getAllTalentsRed()).toBe(false);
  });

  test('are raised one at a time, by the level that the server tells or by one', () => {
    const request = vi.spyOn(serviceProxy, 'talentLevelUp').mockImplementation(() => {});
    const lacking = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
    // Calls the reply handler of the latest request, so the test decides when the server answers.
    const answer = (result: number, talentList: object[] = []) =>
      (request.mock.lastCall![1] as (reply: object) => void)({ head: { result }, body: { talentList } });
    const raised = vi.fn();
    const panel = director.canvas.addChild(new Node('tree')).addComponent(Component);
    const raise = () => talentTreeData.requestByType(2, 101, raised, () => {}, panel);
    talentTreeData.initTalentList([]);
    // The second tap comes before any answer and must not send a second request.
    for (let tap = 0; tap < 2; tap++) raise();
    expect(request).toHaveBeenCalledTimes(1);
    // This answer names no talent, so the level rises by one; the next one names level 2 outright.
    answer(1);
    raise();
    answer(1, [{ talentId: 101, level: 2 }]);
    expect([talentTreeData.findTalentVoById(101)?.level, raised.mock.calls.length]).toEqual([2, 2]);
    raise();
    // A refusal for lack of material opens the panel for item 20134 and leaves `raised` uncalled.
    answer(-1000);
    expect([lacking.mock.lastCall?.[0], raised.mock.calls.length]).toEqual([20134, 2]);
  });
});
