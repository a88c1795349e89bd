import { Texture } from 'pixi.js';
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import { Label, Node, Sprite, seeded, useAssets, usePictures, useRandom } from '~/engine';
import type { loginBack } from '~/net/messages.generated';
import uicreator from './uicreator';
import uiUtils from './uiUtils';
import ColorType from './uiUtils/ColorType';

/**
 * Both are read while the module loads, before `beforeAll` puts in rows of its own, so that
 * `afterAll` can give them back.
 */
const { roleVo } = gameRoleDataManager;
const { data } = modelData;

beforeAll(() => {
  const rows = (...ids: number[]) => Object.fromEntries(ids.map(id => [id, { id, name: `n${id}` }]));
  modelData.addData({
    Items: rows(10001, 10002, 10006, 20016),
    Equipments: { 30604: { id: 30604, type: 4 } },
    DragonBalls: { 90002: { id: 90002, type: 4 } },
    Generals: rows(101, 100001),
    Gems: rows(65100),
    MatrixStones: rows(65101),
    Effects: { 7: { id: 7, atkRBase: 1000, atkRAdd: 250.5 } },
  } as unknown as TablesRecord);
});
beforeEach(() => {
  // A new role for each test leaves the real one untouched. Honor has a fraction because only
  // whole amounts count: 7.9 pays for 7 but not for 8.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { money: 100, gold: 20, honor: 7.9 });
});
afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  modelData.data = data;
  useRandom();
});

describe('reward texts', () => {
  // The expected values are type, id, count, intensify level, reincarnate level and first
  // secondary attribute. A hero's fourth part is taken apart by tens: 23 gives level 3 and
  // reincarnation 2, and is also kept whole. An id without a row gets type 0.
  test.each([
    ['20016_3', [2, 20016, 3, 0, 0, 0]],
    ['10002_50', [1, 10002, 50, 0, 0, 0]],
    ['4_101_1_23', [4, 101, 1, 3, 2, 23]],
    ['4_101_1', [4, 101, 1, 0, 0, 0]],
    ['8_101_1', [8, 101, 1, 0, 0, 0]],
    // The row of shoes has a type of its own, and so has that of a dragon ball
    ['30604_2', [3, 30604, 2, 0, 0, 0]],
    ['90002_1', [12, 90002, 1, 0, 0, 0]],
    ['20000_1', [0, 20000, 1, 0, 0, 0]],
  ])('%s', (text, expected) => {
    // The entry before it leaves nothing behind
    const [, reward] = uiUtils.newGetTableAwardList(['4_101_1_79', '', text]);
    // The empty entry yields no reward, which is why the tested text comes second. Values left
    // over from the hero before it would show up as 9, 7 and 79.
    const { type, itemId, num, intensifyLevel, reincarnateLevel, secondaryAttr1 } = reward!;
    expect([type, itemId, num, intensifyLevel, reincarnateLevel, secondaryAttr1]).toEqual(expected);
  });

  // Each limit is tried at its edge: 100 money, 3 of the item in the backpack, 7 honor. No cost at
  // all counts as held, but an unknown id doesn't, even with a count of 0.
  test.each([
    ['', true],
    ['1_10001_100,1_10002_20', true],
    ['1_10001_101', false],
    ['10006_7', true],
    ['10006_8', false],
    ['2_20016_3', true],
    ['2_20016_4', false],
    ['20000_0', false],
  ])('"%s" is held: %s', (text, held) => {
    packageData.matchLogin({ backpackList: [{ itemId: 20016, num: 3, id: 1 }] } as unknown as loginBack);
    const list = uiUtils.newGetTableAwardList(text.split(','));
    expect(uiUtils.getItemEnoughByArray(list)).toBe(held);
  });
});

// A kind alone doesn't promise a row: 88888888 counts as a hero though no table holds it. The
// neighbours 65100 and 65101 are of different kinds, each from its own table.
test.each([
  [65100, 6, true],
  [65101, 10, true],
  [100000, undefined, false],
  [100001, 4, true],
  [88888888, 4, false],
  [30000, undefined, false],
])('id %i is of kind %s', (id, kind, isThere) => {
  expect([uiUtils.getItemInfoByXmlId(id, true), !!uiUtils.getItemInfoByXmlId(id)]).toEqual([kind, isThere]);
});

test.each([
  [1, 20, 10002, '钻石不足'],
  [2, 7, 10006, '荣誉不足'],
  [7, 0, '', ''],
])('currency %i: %s held', (type, held, id, short) => {
  // The amount, the item id and the text for too little must all know the same type; an unknown
  // one gives 0 and empty texts.
  const told = [
    uiUtils.getMoneyNumByType(type),
    uiUtils.getItemXmlIdByType(type),
    uiUtils.notStringByType(type),
  ];
  expect(told).toEqual([held, id, short]);
});

type Attributes = Parameters<typeof uiUtils.returnShowAttr>;
// Rates are multiplied by the second and fifth arguments: 0.1 × 2 × 0.8 makes 16.00%. A flat value
// takes the second too, 10 × 3 = 30, and then the rate of the same attribute isn't listed. Unknown
// fields such as `other` are left out.
test.each<[Attributes, string]>([
  [[{ magAtk: 120, phyAtk: 300 }], '攻击 : 300'],
  [[{ crtRat: 0.05, rage: 0.5 }], '暴击 : 5.00%,怒气 : 0'],
  [[{ phyDef: 10, phyDef_R: 0.1, other: 4 }, 3], '物防 : 30'],
  [[{ phyDef_R: 0.1 }, 2, 0, false, 0.8], '物防16.00%'],
  [[{ hpMax: 0.2 }, 1, 0, true, 1, true], '血量 : 20.00%'],
  [[undefined, 1, 0.125], '全属性 : 12.50%'],
  [[undefined], ''],
])('attributes %o are told as "%s"', (args, told) => {
  expect(
    uiUtils
      .returnShowAttr(...args)
      .map(({ key, value }) => key + value)
      .join(),
  ).toBe(told);
});

// Between "#" the value grows from level 2 on: 10 + 2 × 5 = 20 at level 3. "$$7$$" names a row of
// Effects, where every level counts: 1000 + 2 × 250.5 = 1501 ten-thousandths, or 15.01%.
test.each([
  ['造成#伤害#点', 3, '造成20点'],
  ['造成$$7$$的伤害', 2, '造成15.01%的伤害'],
  ['没有数字', 9, '没有数字'],
])('the skill "%s" at level %i', (description, level, told) => {
  expect(uiUtils.getStrBySkillAndLevel({ description, initAttrValue: 10, value: 5 }, level)).toBe(told);
});

// The format only tells which parts appear; their order is fixed, and numbers aren't padded.
// Separators stay behind the last part shown, as in "8:".
test.each<[Parameters<typeof uiUtils.formateTime>, string]>([
  [['yyyyMMddhhmmss'], '2024-5-6 7:8:9'],
  [['ss yyyy MM dd hh mm', true], '2024年5月6日 7时8分9秒'],
  [['mm'], '8:'],
  [['yyyyMMdd', false, undefined, '/'], '2024/5/6 '],
])('a date as %o', ([format, chinese, , separator], told) => {
  const time = new Date(2024, 4, 6, 7, 8, 9).getTime();
  expect(uiUtils.formateTime(format, chinese, time, separator)).toBe(told);
});

test('numbers in pictures leave out what has none', () => {
  const texture = {} as never;
  // The minus sign and each digit ask for a frame of their own, and only the 3 has none.
  const frame = (_: string, name: string) =>
    name === 'n-3' ? undefined : { texture, width: 20, height: 30 };
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const show = vi.spyOn(Sprite.prototype, 'show').mockImplementation(() => {});
  usePictures({ frame, picture: () => undefined });
  const row = uiUtils.createNumByAtlas('n-', -1234, 'digits', -10);
  // The 3 keeps its child but adds no width: four pictures of 20 make 80, and four gaps of -10
  // leave 40.
  expect([row.children.length, row.width]).toEqual([5, 40]);
  usePictures(undefined);
  show.mockRestore();
  warn.mockRestore();
});

test('the newest picture wins, whatever arrives first', () => {
  const answers: (() => void)[] = [];
  const texture = {} as never;
  // Only notes what would be drawn, since the texture is an empty object. It has to be a
  // `function`, as an arrow would not get the sprite as `this`.
  const show = vi.spyOn(Sprite.prototype, 'show').mockImplementation(function (this: Sprite, shown) {
    this.shown = shown;
  });
  useAssets({
    load: (path, kind, done) => {
      const content = { texture, width: path === 'big' ? 640 : 10, height: 568 };
      // Answers wait here until the test calls them, so it decides their order.
      answers.push(() => done(undefined, { kind, path, content }));
    },
    keys: ({ path }) => [path],
    release: path => void released.push(path),
  });
  const released: string[] = [];
  const sprite = new Node('icon').addComponent(Sprite);
  for (const path of ['old', 'big', 'new']) uiUtils.loadItemIcon(path, sprite, undefined, path === 'old');
  // The newest comes first, then the two outdated ones.
  for (const at of [2, 0, 1]) answers[at]!();
  // A width of 10 rules out "big" but not "old", which is equally wide; the released paths settle
  // that, as "new" isn't among them.
  expect([sprite.shown?.width, released]).toEqual([10, ['old', 'big']]);
  sprite.node.destroy();
  useAssets();
  show.mockRestore();
});

test('a picture from another server that comes late does not cover a newer one', async () => {
  const images: { onload?(): void; width: number }[] = [];
  // Takes the place of the browser's image and loads nothing: the test sets the width and calls
  // `onload` itself.
  class Remote {
    width = 50;
    constructor() {
      images.push(this);
    }
  }
  vi.stubGlobal('Image', Remote);
  const made = vi.spyOn(Texture, 'from').mockReturnValue({} as never);
  const show = vi.spyOn(Sprite.prototype, 'show').mockImplementation(function (this: Sprite, shown) {
    this.shown = shown;
  });
  const sprite = new Node('head').addComponent(Sprite);
  for (const name of ['before', 'now']) uicreator.showHeadWith(sprite.node, '', `https://heads/${name}`);
  // Makes the second request recognisable, as both images start with a width of 50.
  images[1]!.width = 60;
  for (const at of [1, 0]) images[at]!.onload!();
  // Lets callbacks of promises that are already settled run before the sprite is looked at.
  await Promise.resolve();
  expect(sprite.shown?.width).toBe(60);
  sprite.node.destroy();
  for (const mock of [made, show]) mock.mockRestore();
  vi.unstubAllGlobals();
});

// Style 14 has a colour of its own that overrides the quality, and style 9 also narrows the
// outline from the 2 set below to 0.3.
test.each([
  [0, 0, ColorType.TAVRIN_WHITE, 2],
  [9, 0, ColorType.TAVRIN_RED, 2],
  [3, 14, ColorType.CHAT_NORMAL, 2],
  [0, 9, ColorType.SPECIAL_BLACK, 0.3],
])('a label of quality %i in style %i', (quality, style, color, width) => {
  const label = new Node('label').addComponent(Label);
  label.outline = { color: 0, width: 2 };
  uiUtils.getLabelColor(label, quality, style);
  expect([label.node.color, label.outline.width]).toEqual([color, width]);
});

test('random values stay within their bounds', () => {
  // A fixed seed gives the same draws in each run, so the test can't fail by chance.
  useRandom(seeded(3));
  // The bounds are passed with the higher one first, and both ends must still turn up.
  const draws = Array.from({ length: 300 }, () => uiUtils.randomNum(4, 1));
  expect([...new Set(draws)].sort()).toEqual([1, 2, 3, 4]);
  expect(uiUtils.randomNum(1, 2, 3)).toBeCloseTo(1.5, -1);
  expect(uiUtils.changeRandomName()).toMatch(/^[a-z]{3}\d{3}$/);
  // Each result is the start of the next draw, so the bounds of 1 and 4 must hold along a chain of
  // 300 steps and not just for the first triple.
  for (let triple: [number, number, number] = [1, 2, 1], i = 0; i < 300; i++) {
    const next = uiUtils.randomCoherentList(triple);
    expect(Math.min(...next)).toBeGreaterThanOrEqual(1);
    expect(Math.max(...next)).toBeLessThanOrEqual(4);
    triple = next;
  }
});
