import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import { useStores } from '~/data/stores';
import toStrongerData from '~/data/ToStrongerData';
import { addPrefabs, type Component, director, loadLayout, Node } from '~/engine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { buttonsIn, tap } from '~/testing';
import insufficientItem from '~prefabs/cell/insufficientItem';
import imperialCityRefreshAtkPanel from '~prefabs/module/empowerment/imperialCityRefreshAtkPanel';
import buyCountUI from '~prefabs/module/shopping/buyCountUI';
import confirmLayer from '~prefabs/panel/confirmLayer';
import insufficientPanel from '~prefabs/panel/insufficientPanel';
import gameContext from '../gameContext';
import type { Hub } from '../hub';
import { closePanel } from '../kit';
import uicreator from '../uicreator';
import type BuyCountUI from './BuyCountUI';
import type ConfirmLayer from './ConfirmLayer';
import type ImperialCityRefreshAtkPanel from './ImperialCityRefreshAtkPanel';
import InsufficientItem from './InsufficientItem';
import type InsufficientPanel from './InsufficientPanel';

/**
 * Held from before the tests replace them, so that afterAll can put the same objects back for
 * whoever shares these singletons.
 */
const { roleVo } = gameRoleDataManager;
const { data } = modelData;
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const warn = vi.spyOn(console, 'warn');
const ITEM = 20_112;
const LIMIT = 5;

beforeAll(async () => {
  // There are no pictures here
  warn.mockImplementation(() => {});
  await loadLayout();
  // The tables hold just what the tests read. Way 99 of the item has no row in ItemGetWays on
  // purpose, and both limits equal LIMIT, so the expected counts below hang on these numbers.
  modelData.addData({
    Vips: { 1: { id: 1, vipLv: 1, buyArenaTimes: LIMIT, wildBossTimes: LIMIT } },
    Configs: {
      10099: { id: 10099, value: '10,20,50' },
      10148: { id: 10148, value: 20 },
      10173: { id: 10173, value: '10,0,50' },
    },
    Items: { [ITEM]: { id: ITEM, name: 'stone', accesssType: '5|12|99' } },
    ItemGetWays: {
      5: { id: 5, name: 'shop', desc: '', icon: '' },
      12: { id: 12, name: 'road', desc: '', icon: '' },
    },
  } as unknown as TablesRecord);
  addPrefabs({
    'cell/insufficientItem': insufficientItem,
    'module/empowerment/imperialCityRefreshAtkPanel': imperialCityRefreshAtkPanel,
    'module/shopping/buyCountUI': buyCountUI,
    'panel/confirmLayer': confirmLayer,
    'panel/insufficientPanel': insufficientPanel,
  });
});
beforeEach(() => {
  // Clears the recorded calls but leaves the mocked toast and console silent. Tests read
  // mock.lastCall, so calls left from an earlier test would mislead them.
  vi.clearAllMocks();
  director.setScene(new Node('test'));
  // A new player for each test, since the price tests overwrite his gold.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { vipLv: 1, gold: 1000 });
  // The two methods are enough of a hub here: an added module lands on the canvas, where open
  // looks, and a removed one is destroyed.
  gameContext.mainCity = {
    addModule: node => void director.canvas.addChild(node),
    removeModule: node => node.destroy(),
  } as Hub;
});
afterAll(() => {
  toast.mockRestore();
  warn.mockRestore();
  gameContext.mainCity = undefined;
  modelData.data = data;
  gameRoleDataManager.roleVo = roleVo;
  director.setScene(new Node('empty'));
});

/**
 * Takes the first component of the child with that name. The type is merely asserted, so the
 * caller must name the class that really sits first on the prefab.
 */
const open = <C extends Component>(name: string) =>
  director.canvas.getChildByName(name)?.components[0] as unknown as C | undefined;

type Buying = (panel: BuyCountUI) => void;
/**
 * Plays a player's typing: the text is put in the box first, then the change and the end of
 * editing are reported in that order.
 */
const type =
  (text: string): Buying =>
  panel => {
    panel.editBox.string = text;
    panel.editBoxChange();
    panel.editBoxEnd();
  };
const most: Buying = panel => panel.btn_max();

// With 1 of 5 bought, the most is 4 for 20 + 50 + 50 + 50 = 170; the last price of '10,20,50'
// repeats. With 25 gold one attempt at 10 fits, but two would cost 30. Typing 99 after 2 bought is
// cut to the 3 left, at 50 each. An empty box counts as 1, a text that is no number as 0.
test.each<[kind: number, bought: number, gold: number, what: Buying, count: number, price: number]>([
  [2, 1, 1000, most, 4, 170],
  [2, 0, 25, most, 1, 10],
  [2, 0, 5, most, 0, 0],
  [8, 0, 1000, type('3'), 3, 110],
  [2, 2, 1000, type('99'), 3, 150],
  [2, 0, 1000, type(''), 1, 10],
  [2, 0, 1000, type('many'), 0, 0],
  [2, 0, 1000, panel => [panel.btn_add(), panel.btn_add(), panel.btn_sub()], 2, 30],
])(
  'attempts of kind %i, %i bought, %i diamonds: %o chooses %i for %i',
  (kind, bought, gold, what, count, price) => {
    // Set before the panel opens, so that it finds this amount from the start.
    gameRoleDataManager.roleVo.gold = gold;
    uicreator.showBuyCountUI(kind, bought);
    director.run(0.1);
    const panel = open<BuyCountUI>('buyCountUI')!;
    what(panel);
    expect([panel.showCount, panel.editBox.string, panel.picNum.string]).toEqual([
      count,
      `${count}`,
      `${price}`,
    ]);
  },
);

test('a purchase is told to the mode and counted; one that comes too late says so', () => {
  const sent = vi.spyOn(serviceProxy, 'buyWildBossTimes').mockImplementation(() => {});
  // Plays the reply by calling the second argument of the latest request; without a request before
  // it, this throws.
  const answer = (result: number) =>
    sent.mock.lastCall![1]!({ head: { cmd: 0, result, sendTime: 0 }, body: {} } as Reply<never>);
  // Starts at 1 so that the 2 bought attempts must be added to it, giving 3, and not simply
  // stored.
  const bosses = { wildbosslist: { times: 1 } };
  useStores(() => bosses);
  const bought = vi.fn();
  uicreator.showBuyCountUI(8, 0, bought);
  director.run(0.1);
  const panel = open<BuyCountUI>('buyCountUI')!;
  panel.btn_add();
  panel.onBuy();
  // The second press comes before any answer and must not send again, which the single entry in
  // the expected calls proves.
  panel.onBuy();
  expect(sent.mock.calls.map(([fields]) => fields)).toEqual([{ num: 2 }]);
  answer(1);
  expect([open('buyCountUI'), bosses.wildbosslist.times, toast.mock.lastCall]).toEqual([
    undefined,
    3,
    ['购买成功'],
  ]);
  uicreator.showBuyCountUI(8, 0, bought);
  director.run(0.1);
  open<BuyCountUI>('buyCountUI')!.onBuy();
  // A refused purchase closes the panel and shows a message, yet the callback's calls stay at the
  // one from the first purchase.
  answer(-1);
  expect([open('buyCountUI'), toast.mock.lastCall]).toEqual([undefined, ['活动未开放或已结束']]);
  expect(bought.mock.calls).toEqual([[2]]);

  // All 5 attempts are used up, so the message comes at once and no panel is left on the canvas.
  uicreator.showBuyCountUI(8, LIMIT);
  director.run(0.1);
  expect([open('buyCountUI'), toast.mock.lastCall]).toEqual([
    undefined,
    ['购买次数已达上限，提升VIP可增加购买次数'],
  ]);
  sent.mockRestore();
  useStores();
});

test('a way to what is missing: when it lets him go the panel closes, and its opener hears of it', () => {
  const log: unknown[] = [];
  // Stands in for the real jump and agrees to it by calling goodbye. The log notes whether the
  // panel was still open at that time.
  const jump = vi.spyOn(toStrongerData, 'Jump').mockImplementation((way, wish, goodbye) => {
    log.push([way, wish, !!open('insufficientPanel')]);
    goodbye?.();
  });
  const left = (way?: number) => log.push([open('insufficientPanel'), way]);
  uicreator.showInsufficientPanel(ITEM, left, undefined, ITEM, 3);
  director.run(0.1);
  const { tableView } = open<InsufficientPanel>('insufficientPanel')!;
  // Inactive cells are skipped, so way 99, which has no row, must not turn up among the names.
  const ways = tableView.content.children
    .flatMap(line => line.children.filter(cell => cell.active))
    .map(cell => cell.getComponent(InsufficientItem)!);
  expect(ways.map(({ shoppingName }) => shoppingName.string)).toEqual(['shop', 'road']);
  ways[0]!.onClick();
  // The order matters: the panel is still open when the way is asked for, and already gone when
  // the opener hears of way 5.
  expect(log).toEqual([
    [5, { needBuyId: ITEM, needBuyNum: 3 }, true],
    [undefined, 5],
  ]);

  uicreator.showInsufficientPanel(ITEM, left);
  director.run(0.1);
  const { node } = open<InsufficientPanel>('insufficientPanel')!;
  // The cross is a plain close, so the opener hears nothing and the log stays at 2 entries.
  tap(buttonsIn(node).find(({ node: button }) => button.name === 'close')!.node);
  expect([log.length, open('insufficientPanel')], 'closed at once').toEqual([2, undefined]);
  jump.mockRestore();
});

test('a long question breaks into lines, and only the confirm button confirms', () => {
  const sure = vi.fn();
  // The tags must not count as text: 40 characters remain, and they fill 3 lines of 30, hence a
  // height of 90.
  uicreator.showConfirmLayer('<b>真</b>的'.repeat(20), sure);
  director.run(0.1);
  const { width, height } = open<ConfirmLayer>('confirmLayer')!.nameTipsRT.node;
  expect([width > 400, width <= 440, height]).toEqual([true, true, 3 * 30]);
  open<ConfirmLayer>('confirmLayer')!.close();
  expect([sure.mock.calls.length, open('confirmLayer')]).toEqual([0, undefined]);
  // The question belongs to this node. Destroying the node has to take the question away without
  // confirming it.
  const asker = director.canvas.addChild(new Node('asker'));
  uicreator.showConfirmLayer('?', sure, undefined, undefined, asker);
  director.run(0.1);
  asker.destroy();
  expect([sure.mock.calls.length, open('confirmLayer')]).toEqual([0, undefined]);
  // Even without a hub the layer has to reach the canvas and close again after its button.
  gameContext.mainCity = undefined;
  uicreator.showDoneLayer('!', sure);
  director.run(0.1);
  open<ConfirmLayer>('confirmLayer')!.sureBtnClick();
  expect([sure.mock.calls.length, open('confirmLayer')]).toEqual([1, undefined]);
});

// Without arguments the panel uses its own title and text, with the 20 from config 10148 as the
// price. Colour tags are stripped before comparing, so the expected texts are plain.
test.each([
  [[], '刷新时间', '是否花费20钻石立即刷新攻城时间'],
  [['丢弃英雄', '真要<color=#EE4545>丢弃</c>？'], '丢弃英雄', '真要丢弃？'],
])('a coloured question %j is only answered by its confirm button', (said, title, text) => {
  const sure = vi.fn();
  const ask = () => {
    uicreator.showImperialCityRefreshAtkPanel(sure, ...said);
    director.run(0.1);
    return open<ImperialCityRefreshAtkPanel>('imperialCityRefreshAtkPanel');
  };
  const panel = ask()!;
  expect([panel.titleT.string, panel.text.string.replace(/<.*?>/g, '')]).toEqual([title, text]);
  closePanel(panel);
  expect([sure.mock.calls.length, panel.isValid]).toEqual([0, false]);
  const again = ask()!;
  again.sureBtn();
  // The same mock serves both rounds, so 1 also shows that the closed first panel never confirmed.
  expect([sure.mock.calls.length, again.isValid]).toEqual([1, false]);
});
