/*
 * Builds cells, notes and award layers from prefabs on the canvas, fills them as the game would
 * and reads their labels back. Nothing moves by itself: director.run advances the time by hand, so
 * each wait is part of what a test checks. The scene and the role are new for each test, but the
 * bag in packageData is not, so tests that count things call matchLogin themselves. Data, role and
 * equipment log are shared singletons, which the last hook sets back or empties.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import UpgradePanel from '~/city/UpgradePanel';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { infoOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import summonVo from '~/data/player/SummonVo';
import type { TablesRecord } from '~/data/rows';
import type { RewardVo } from '~/data/server/rewards';
import instanceData from '~/data/stores/InstanceData';
import { addPrefabs, director, loadLayout, Node, type Prefab, touch } from '~/engine';
import type { loginBack } from '~/net/messages.generated';
import itemShow from '~prefabs/cell/itemShow';
import newItem from '~prefabs/cell/newItem';
import earningsItem from '~prefabs/module/CustomsPass/earningsItem';
import itemInfoLayer from '~prefabs/module/equipment/itemInfoLayer';
import awardLayer from '~prefabs/panel/awardLayer';
import newUpgrade from '~prefabs/panel/newUpgrade';
import showItemDetial from '~prefabs/panel/showItemDetial';
import { tables } from '../../../world/tables';
import { endPanel } from '../gameContext';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';
import type AwardPanel from './AwardPanel';
import type ItemInfoLayer from './ItemInfoLayer';
import type itemShowComp from './itemShowComp';
import type { Held } from './itemShowComp';
import type itemShowComp_smallNum from './itemShowComp_smallNum';
import type NewEarningsItem from './NewEarningsItem';
import type { Earning, Owner } from './NewEarningsItem';
import type ShowItemDetial from './ShowItemDetial';

/**
 * Both are taken while the module loads, before the hooks put their own in place, so that afterAll
 * can hand back what was there.
 */
const { roleVo } = gameRoleDataManager;
const { data } = modelData;
const warn = vi.spyOn(console, 'warn');
const STONE = 20_112;
const SWORD = 30_601;
const HERO = 8;

beforeAll(async () => {
  // There are no pictures here
  warn.mockImplementation(() => {});
  await loadLayout();
  // A copy goes in, because the purse test reads the imported tables again and must not meet rows
  // that the data layer has changed.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  addPrefabs({
    'cell/itemShow': itemShow,
    'cell/newItem': newItem,
    'module/equipment/itemInfoLayer': itemInfoLayer,
    'panel/awardLayer': awardLayer,
    'panel/newUpgrade': newUpgrade,
    'panel/showItemDetial': showItemDetial,
  });
});
beforeEach(() => {
  director.setScene(new Node('test'));
  summonVo.initEquipLogList([SWORD]);
  // The 77 gold is what later tests count on: the note for 10_002 says 77, and a price of 77 can
  // be paid while 78 cannot.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { gold: 77, money: 5 });
});
afterAll(() => {
  warn.mockRestore();
  // Emptied in place, so whoever holds this same list sees it empty too.
  summonVo.equipLogList.length = 0;
  modelData.data = data;
  gameRoleDataManager.roleVo = roleVo;
  director.setScene(new Node('empty'));
});

/**
 * Takes the first component of the root node. The cast checks nothing, so the type given as C has
 * to be the one the prefab puts there.
 */
const cell = <C>(made: Prefab): C => {
  const node = director.canvas.addChild(made.instantiate());
  return node.components[0] as unknown as C;
};
/**
 * Looks the name up when a test runs. Rows of test.each are evaluated before beforeAll has loaded
 * the tables, so they carry bare ids and a "#" where this name goes in.
 */
const name = (id: number) => infoOf(id)!.name;

// A count of 1 is left out. 123,456 is shortened to 12.35万, while 99,999 still stands in full, and
// 10_002 is written out even at ten digits where 10_001 is not. Level 15 reads as the better grade
// plus 15 - 10 = 5 in the name, yet the badge keeps the whole +15. The five swords and three
// heroes show no count, since kinds 3 and 4 are not among the counted ones.
test.each<[more: Partial<Held> & { row: number }, name: string, count: string, grade: string]>([
  [{ row: STONE, num: 1 }, '#', '', ''],
  [{ row: STONE, num: 99_999 }, '#', '99999', ''],
  [{ row: STONE, num: 123_456 }, '#', '12.35万', ''],
  [{ row: 10_001, type: 1, num: 1_234_567_890 }, '#', '12.35亿', ''],
  [{ row: 10_002, type: 1, num: 1_234_567_890 }, '#', '1234567890', ''],
  [{ row: SWORD, xmlId: SWORD, type: 3, num: 5, enchantLevel: 15 }, '卓越·#+5', '', '+15'],
  [{ row: SWORD, xmlId: SWORD, type: 3, enchantLevel: 20 }, '完美·#', '', '+20'],
  [{ row: SWORD, xmlId: SWORD, type: 3, enchantLevel: 3 }, '#+3', '', '+3'],
  [{ row: HERO, xmlId: HERO, type: 4, num: 3 }, '#', '', ''],
])('a thing of the bag %o is named %s and counted "%s"', ({ row, ...more }, named, count, grade) => {
  const shown = cell<itemShowComp>(itemShow);
  shown.init(null, [{ xmlInfo: infoOf(row)!, ...more }]);
  const { face } = shown;
  expect([face.caption!.string, face.count.text, face.grade.text]).toEqual([
    named.replace('#', name(row)),
    count,
    grade,
  ]);
});

test('cells of a reward text tell grade, chance and day, and are filled anew', () => {
  const row = director.canvas.addChild(new Node('row', 600, 120));
  const cells = () => row.children.map(node => node.components[0] as unknown as itemShowComp_smallNum);
  // A part is either id_count or type_id_count_grade. Grade 20 of the hero and 10 of the sword are
  // what put a prefix before the name and a badge on the cell.
  const text = `${STONE}_10000,4_${HERO}_1_20,3_${SWORD}_1_10,10002_9999`;
  uiUtils.showItems(row, text, undefined, true, 0.8, true, [125, 3, 1, 500]);
  expect(cells().map(({ face }) => [face.caption!.string, face.count.text, face.grade.text])).toEqual([
    [name(STONE), '1万', ''],
    [`神·${name(HERO)}`, '', 'g'],
    [`卓越•${name(SWORD)}`, '', '-'],
    [name(10_002), '9999', ''],
  ]);
  // Chances come in thousandths and are shown in hundredths: 125 / 10 gives 12.5 and 3 / 10 gives
  // 0.3.
  expect(cells().map(({ gailv }) => gailv.text)).toEqual(['12.5-', '0.3-', '0.1-', '50-']);

  // The copy keeps the cells of the first call, so that the list isn't compared with itself after
  // the second one.
  const before = row.children.slice();
  uiUtils.showItems(row, text, undefined, true, 0.8, false, [], 2, true);
  expect(row.children).toEqual(before);
  // In this mode the day count takes the place of the name in all four cells, so neither grade nor
  // item name may be left from the first filling.
  expect(cells().map(({ face }) => face.caption!.string)).toEqual([11, 12, 13, 14].map(n => `累计${n}天`));
});

// The arguments follow the entry in initData. The first one hides the name and also the count,
// unless an owner or the third argument brings the count back. The line at the bottom is expected
// for 10_002 with an owner of type 2, but not for the stone with the same owner. A number of 0 or
// 1 gives no count.
test.each<[entry: Earning, args: [boolean?, Owner?, boolean?], name: string, count: string, mark: boolean]>([
  [{ type: 2, itemId: STONE, num: 3 }, [], '#', '3', false],
  [{ type: 2, itemId: STONE, num: 3 }, [true], '', '', false],
  [{ type: 2, itemId: STONE, num: 3 }, [true, undefined, true], '', '3', false],
  [{ type: 2, itemId: STONE, num: 3 }, [true, { type: 2 }], '', '3', false],
  [{ type: 2, itemId: STONE, num: 0 }, [false, {}], '#', '', false],
  [{ type: 1, itemId: 10_002, num: 123_456 }, [], '#', '123456', false],
  [{ type: 1, itemId: 10_002, num: 5 }, [false, { type: 2 }], '#', '5', true],
  [
    { type: 4, itemId: HERO, generalXmlId: HERO, intensifyLevel: 3, reincarnateLevel: 2 },
    [],
    '神·#+3',
    '',
    false,
  ],
  [{ type: 3, itemId: SWORD, num: 1 }, [false, { type: 110 }], '#', '', false],
])('the reward %o for %o is named "%s" and counted "%s"', (entry, args, named, count, isLed) => {
  const shown = cell<NewEarningsItem>(earningsItem);
  const id = Number(entry.itemId);
  // The table row is added here and not in the cases above, as it can't be looked up before the
  // tables are loaded.
  shown.initData({ ...entry, xmlInfo: infoOf(id) }, ...args);
  expect([shown.face.caption!.string, shown.face.count.text, shown.bottomLine.active]).toEqual([
    named.replace('#', name(id)),
    count,
    isLed,
  ]);
});

// An empty text and a 0 are different answers: 10_001 tells no number at all, while the hero and
// 91_000 are told as 0.
test.each<[id: number, owned: string, type?: number]>([
  [10_001, ''],
  [10_002, '拥有：77'],
  [STONE, '拥有：40', 2],
  [SWORD, '拥有：2', 3],
  [HERO, '拥有：0', 4],
  [91_000, '拥有：0', 12],
])('a note tells how many of %i the player owns: "%s"', (id, owned, type) => {
  // Two entries share this equipment id and differ only in their own id, so the sword must come
  // out as 2.
  const equipment = { equipmentId: SWORD, level: 1, num: 1 };
  packageData.matchLogin({
    backpackList: [{ itemId: STONE, num: 40, id: 1 }],
    equipmentList: [
      { ...equipment, id: 1 },
      { ...equipment, id: 2 },
    ],
  } as unknown as loginBack);
  const anchor = director.canvas.addChild(new Node('anchor', 104, 104));
  uicreator.showItemDetial(anchor, id, true, type);
  director.run(0.1);
  // Looked up anew at each call, because the same question is asked again after the note has
  // closed.
  const open = () => director.canvas.getChildByName('showItemDetial');
  expect((open()!.components[0] as ShowItemDetial).showHaveCountT.string).toBe(owned);
  anchor.emit('close');
  director.run(0.3);
  expect(open()).toBeUndefined();
});

test('one note for skills: the next icon that is tapped takes it over', () => {
  const explain = (name: string, x: number) => {
    const anchor = director.canvas.addChild(new Node(name, 80, 80));
    anchor.x = x;
    uicreator.showItemInfoLayer(
      { xmlInfo: { id: 1, name, description: `${name}。` }, skillLevel: 1 },
      anchor,
    );
    director.run(0.1);
    // All notes on the canvas are gathered, so a second one left open would show as an extra
    // entry. The sign of x tells that the note moved to the side of the icon: -200 gives -1 and
    // 200 gives 1.
    const notes = director.canvas.children.filter(node => node.name === 'itemInfoLayer');
    return notes.map(note => {
      const { itemNameT, descT } = note.components[0] as unknown as ItemInfoLayer;
      return [itemNameT.string, descT.string, Math.sign(note.x)];
    });
  };
  expect(explain('火', -200)).toEqual([['火', '火。', -1]]);
  expect(explain('冰', 200)).toEqual([['冰', '冰。', 1]]);
});

test('what tables ask for is counted in the purse and in the bag', () => {
  // The first row with a price will do. Its text begins with the item id, which parseInt reads up
  // to the first character that is no digit.
  const cost = Object.values(tables.StarPowers!).find(({ compound }) => compound)!.compound;
  const isHeld = (text: string) => uiUtils.getItemEnoughByArray(uiUtils.getTableAwardList(text.split(',')));
  const hold = (num: number) =>
    packageData.matchLogin({
      backpackList: [{ itemId: Number.parseInt(cost, 10), num, id: 1 }],
    } as unknown as loginBack);
  hold(0);
  // Having exactly the price is enough: 77 gold pays 77 but not 78.
  expect([isHeld(cost), isHeld('10002_77'), isHeld('10002_78')]).toEqual([false, true, false]);
  hold(99);
  expect(isHeld(cost)).toBe(true);
});

test('awards wait for one another; each calls on when it has been seen', () => {
  const log: string[] = [];
  instanceData.instanceRewordType = 1;
  // Replaced by a log entry, so that its place among the callbacks can be checked and the real one
  // doesn't run.
  const hookOn = vi.spyOn(uicreator, 'showMainHookOn').mockImplementation(() => void log.push('income'));
  const give = (id: number) => [{ xmlId: id, xmlInfo: infoOf(id), num: 2 }] as unknown as RewardVo[];
  const layers = () => director.canvas.children.filter(node => node.name === 'awardLayer');
  const tap = () => {
    const { item } = layers()[0]!.components[0] as unknown as AwardPanel;
    // Read before the touch, which may close the layer and bring on the next award.
    const shown = item.dataVo?.xmlInfo.id;
    touch.begin(1, 0, 500);
    touch.end(1);
    return shown;
  };
  uicreator.showAwardLayer(give(STONE), () => log.push('first'));
  uicreator.showAwardLayer([], () => log.push('none'));
  director.run(0.1);
  uicreator.showAwardLayer(give(10_002), () => log.push('second'));
  director.run(0.1);
  expect(layers()).toHaveLength(1);
  tap();
  // A tap this soon after opening doesn't count: the award stays and nobody is called.
  expect(log).toEqual([]);
  director.run(0.5);
  // The empty award opens no layer, but its callback still waits its turn behind the first one.
  expect([tap(), log]).toEqual([STONE, ['income', 'first', 'none']]);
  director.run(0.6);
  expect([tap(), log]).toEqual([10_002, ['income', 'first', 'none', 'second']]);
  expect([layers(), instanceData.instanceRewordType]).toEqual([[], 0]);
  hookOn.mockRestore();
});

test('each award shows all its things at their full size, also after a smaller one that was closed early', () => {
  const give = (count: number) => Array(count).fill({ xmlId: STONE, xmlInfo: infoOf(STONE), num: 2 });
  const layer = () => director.canvas.getChildByName('awardLayer')!.components[0] as unknown as AwardPanel;
  // Both are queued at once, the smaller one first, so the second layer follows one that had only
  // five things.
  for (const count of [5, 8]) uicreator.showAwardLayer(give(count));
  director.run(0.6);
  touch.begin(1, 0, 500);
  touch.end(1);
  director.run(1.5);
  const shown = layer()
    .list.content.children.flatMap(group => group.children)
    .filter(({ live }) => live);
  expect(shown.map(({ scaleX, scaleY }) => [scaleX, scaleY])).toEqual(Array(8).fill([1, 1]));
  layer().node.destroy();
});

test('an award that was taken away with all panels is forgotten', () => {
  const give = (id: number) => [{ xmlId: id, xmlInfo: infoOf(id), num: 2 }] as unknown as RewardVo[];
  uicreator.showAwardLayer(give(STONE));
  director.run(0.1);
  const layer = director.canvas.getChildByName('awardLayer')!;
  // The layer goes without a tap. If its award still counted as open, the next would wait for good
  // and no layer would be found below.
  endPanel(layer, () => layer.removeFromParent());
  uicreator.showAwardLayer(give(10_002));
  director.run(0.1);
  const { item } = director.canvas.getChildByName('awardLayer')!.components[0] as unknown as AwardPanel;
  expect(item.dataVo?.xmlInfo.id).toBe(10_002);
  layer.destroy();
});

test('a single award stands in a light, but on weak phones', () => {
  const isLit = [false, true].map(isWeak => {
    config.isQQMinigameAndorid = isWeak;
    uicreator.showAwardLayer([{ xmlId: STONE, xmlInfo: infoOf(STONE), num: 2 }] as unknown as RewardVo[]);
    director.run(0.1);
    const layer = director.canvas.getChildByName('awardLayer')!;
    const { light } = layer.components[0] as unknown as AwardPanel;
    layer.destroy();
    director.run(0.1);
    return light.node.active;
  });
  // Set back before the expectation, so that a failure there doesn't leave the flag on for later
  // tests.
  config.isQQMinigameAndorid = false;
  expect(isLit).toEqual([true, false]);
});

test('a new level is told after the reward that came with it', () => {
  // Three answers: undefined when there is no panel, false when it is there but holds its content
  // back, true when it is seen.
  const told = () => director.canvas.getChildByName('newUpgrade')?.getComponent(UpgradePanel)?.content.active;
  uicreator.showUpgraderPanle(20, 21);
  uicreator.showAwardLayer([{ xmlId: STONE, xmlInfo: infoOf(STONE), num: 2 }] as unknown as RewardVo[]);
  director.run(4);
  // The level was asked for first, yet even after 4 seconds it waits for the award to go.
  expect(told()).toBe(false);
  director.canvas.getChildByName('awardLayer')!.destroy();
  director.run(1);
  expect(told()).toBe(true);
  director.run(3);
  expect(told()).toBeUndefined();
});
