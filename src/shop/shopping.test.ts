/*
 * Plays the shop in a simulated game: a test enters a prepared world, sets money, VIP level or
 * legion through world.edit, opens panels and calls the methods behind their buttons. What the
 * panels show is then held against what the world has booked for the player. The table of prices
 * needs no game. One toast mock serves the whole file and starts each test empty.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import config from '~/boot/config';
import { unitPrice } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import { tellNewDay } from '~/data/server/newDay';
import legionData from '~/data/stores/legionData';
import { director } from '~/engine';
import { wallClock } from '~/engine/clock';
import { enter } from '~/testing';
import { CostCell } from '~/ui/kit/CostLine';
import InsufficientItem from '~/ui/panels/InsufficientItem';
import InsufficientPanel from '~/ui/panels/InsufficientPanel';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { countOf, currencies } from '../../world/things';
import ShoppingItem2 from './ShoppingItem2';
import ShoppingPanel from './ShoppingPanel';
import ShoppingUI from './ShoppingUI';

/** The way to the shop among those to get an item. */
const SHOP = 5;

const toast = vi.fn();
beforeEach(() => {
  toast.mockReset();
  vi.spyOn(uicreator, 'showToast').mockImplementation(toast);
});

// The share counts from the row's VIP level on: 100 at 0.8 is 80 for level 6 but stays 100 for
// level 5. A share of 0 or 1 means no discount. 100 * 0.57 gives 56.99999999999999 in floating
// point, so cutting off the fraction would charge 56.
it.each([
  ['listed', {}, 12, 100],
  ['for the VIP level', { vipCount: 0.8, vipCountLevel: 6 }, 6, 80],
  ['not yet', { vipCount: 0.8, vipCountLevel: 6 }, 5, 100],
  ['a share that a computer rounds down', { vipCount: 0.57 }, 0, 57],
  ['no share', { vipCount: 1 }, 5, 100],
  ['no share either', { vipCount: 0 }, 5, 100],
  ['diamonds only', { shopType: 2, vipCount: 0.5 }, 12, 100],
])('a price: %s', (_, row, vipLv, price) => {
  expect(unitPrice({ shopType: 1, price: '10002_100', ...row }, vipLv)).toBe(price);
});

it('charges what the dialog names, in every currency, for one, some and a thousand, with and without VIP', async () => {
  const game = await enter('max');
  const { userId } = game.me();
  const shop = game.open('showShopping', 1);
  for (const vipLv of [0, 12]) {
    game.world.edit(userId, me => {
      me.vipLv = vipLv;
      for (const currency of Object.values(currencies)) me[currency] = 90_000_000;
      // The entry must be in the prepared bag already, since find adds none. It is filled up again
      // for each VIP level.
      me.backpackList.find(({ itemId }) => itemId === 20_266)!.num = 90_000_000;
    });
    for (const { type } of shop.tabs.tabs) {
      // Tab 3 is the legion's: it is empty without a legion and has a test of its own.
      if (type === 3) continue;
      shop.tabs.choose(type);
      const good = shop.dataList[0]!;
      const currency = Number(uiUtils.getItemXmlIdByType(type));
      for (const num of [1, 9, 1000]) {
        const held = [currency, good.itemId].map(id => countOf(game.me(), id));
        shop.choose(good, num);
        director.run(0.05);
        const dialog = director.canvas.getComponentInChildren(ShoppingPanel)!;
        // Fails early if the search found another dialog than the one for this count. The type
        // stands on both sides only to name the tab in a failure.
        expect([type, dialog.showCount]).toEqual([type, num]);
        dialog.onBuy();
        const [money, bought] = [currency, good.itemId].map(id => countOf(game.me(), id));
        expect([type, held[0]! - money!, bought! - held[1]!]).toEqual([
          type,
          Number(dialog.picNum.string),
          num,
        ]);
        // The check above would pass if dialog and charge were wrong alike, so the total is also
        // worked out from the unit price: nine at 80 must read 720.
        expect(Number(dialog.picNum.string)).toBe(num * unitPrice(good, vipLv));
      }
    }
  }
});

it('a dialog counts as far as the money goes, and says why it stops', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, me => {
    me.diamond = 950;
  });
  const shop = game.open('showShopping', 1);
  shop.choose(shop.dataList[0]!);
  const dialog = game.panel(ShoppingPanel)!;
  const step = (by: number) => {
    // Cleared first, so that a step without a message answers undefined and not the message
    // before.
    toast.mockClear();
    dialog.btn_step(undefined, by);
    return [dialog.showCount, toast.mock.lastCall?.[0]];
  };
  // Each step starts from the count that the last one left. 950 diamonds pay for nine: 1 + 10 is
  // cut to 9 without a word, and the next step, which changes nothing, is answered by a message.
  // The lower end, 1, works the same way.
  expect([step(10), step(1), step(-10), step(-1)]).toEqual([
    [9, undefined],
    [9, Lang[100324]],
    [1, undefined],
    [1, Lang[102156]],
  ]);
  dialog.editBox.string = '50';
  dialog.editBoxChange();
  expect(dialog.showCount).toBe(9);
  game.world.edit(game.me().userId, me => {
    me.diamond = 950_000;
  });
  // Money is no limit now, but 1000 is: 995 + 10 stops there, and this limit is told at once.
  dialog.refreshCountAndMoney(995);
  expect(step(10)).toEqual([1000, Lang[102157]]);
});

it('what is short elsewhere is offered once, in the missing number, and then bought', async () => {
  const game = await enter('guide');
  const stone = 20_112;
  uicreator.showInsufficientPanel(stone, undefined, undefined, stone, 7);
  const ways: (InsufficientItem | undefined)[] = [];
  // The ways are searched right after this call, so the test relies on the callback running at
  // once.
  game.panel(InsufficientPanel)!.tableView.getCells(cells => {
    ways.push(...cells.map(cell => cell.getComponent(InsufficientItem)));
  });
  ways.find(way => way?.id === SHOP)!.onClick();
  const dialog = game.panel(ShoppingPanel)!;
  expect([dialog.dataVo.itemId, dialog.showCount]).toEqual([stone, 7]);
  const held = packageData.getItemNumByXmlId(stone);
  dialog.onBuy();
  expect(packageData.getItemNumByXmlId(stone)).toBe(held + 7);
  // The request for seven is used up by now: opening the tab again must not bring the dialog back.
  const shop = game.panel(ShoppingUI)!;
  shop.open(1);
  expect(game.panel(ShoppingPanel)).toBeUndefined();
});

it('a locked shop says so and the first one opens; only a lack of money is told as one', async () => {
  const game = await enter('guide');
  const shop = game.open('showShopping', 63);
  expect([toast.mock.calls, shop.type, shop.tabs.chosen]).toEqual([[[Lang[101925]]], 1, 1]);

  shop.choose(shop.dataList[0]!);
  const dialog = game.panel(ShoppingPanel)!;
  toast.mockClear();
  // The row went off sale meanwhile
  const row = modelData.getShopItemById(dialog.dataVo.id)!;
  // This changes the row that the shop itself reads, so it is set back before the next press,
  // which is to fail for want of diamonds alone.
  row.daysEnd = 1;
  dialog.onBuy();
  row.daysEnd = undefined;
  game.world.edit(game.me().userId, me => {
    me.diamond = 0;
  });
  dialog.onBuy();
  // Two presses, one toast: the sale that ended is told in words, while the lack of diamonds opens
  // the panel for item 10002.
  expect(toast.mock.calls).toEqual([[Lang[104374]]]);
  expect(game.panel(InsufficientPanel)?.itemId).toBe(10_002);
});

it('the legion sells stacks once each, and other goods for contribution; without a legion the tab is empty', async () => {
  const game = await enter('late');
  const { userId } = game.me();
  const shop = game.open('showShopping', 3);
  expect([shop.dataList, shop.empty.active, shop.refreshing.active]).toEqual([[], true, false]);
  game.world.edit(userId, me => {
    Object.assign(me, { corpsId: 1, corpsContribution: 1000 });
  });
  shop.open(3);
  expect([shop.dataList.length, shop.empty.active]).toEqual([9, false]);
  const good = shop.dataList.find(({ price }) => price === '10015_500' || price === '10015_400')!;
  const { itemId, num, order } = good;
  const held = countOf(game.me(), itemId);
  shop.choose(good);
  const dialog = game.panel(ShoppingPanel)!;
  dialog.onBuy();
  expect(countOf(game.me(), itemId)).toBe(held + num);
  expect(game.me().corpsContribution).toBe(1000 - Number(dialog.picNum.string));
  // The purchase is booked under the good's order on both sides, in the client's list and in the
  // world's log.
  expect(legionData.shopItemList[order]!.bought).toBe(1);
  expect(game.world.state.players[userId]!.own.legionShop.buyLogs[order]).toBe(1);
  shop.choose(good);
  expect([toast.mock.lastCall, game.panel(ShoppingPanel)]).toEqual([[Lang[102153]], undefined]);

  // A refresh clears the marks of what was bought. After three more requests the last toast must
  // be Lang[102158].
  shop.refreshCorpsShopRequest();
  expect(shop.dataList.every(({ bought }) => !bought)).toBe(true);
  shop.refreshCorpsShopRequest();
  shop.refreshCorpsShopRequest();
  shop.refreshCorpsShopRequest();
  expect(toast).toHaveBeenLastCalledWith(Lang[102158]);
});

it('an open shop follows a new day', async () => {
  const game = await enter('max');
  const shop = game.open('showShopping', 1);
  const seasonal = () => shop.dataList.some(({ daysEnd }) => daysEnd);
  expect(seasonal()).toBe(true);
  const now = wallClock.now();
  // The spy answers a fixed number read beforehand; calling the clock inside it would reach the
  // spy itself. Until it is restored, time stands still 13 days ahead.
  const clock = vi.spyOn(wallClock, 'now').mockImplementation(() => now + 13 * 86_400_000);
  tellNewDay();
  expect(seasonal()).toBe(false);
  clock.mockRestore();
});

it('with charging closed nothing leads to it', async () => {
  const game = await enter('mid');
  // Set before the shop opens, and set back afterwards because the tests share this object.
  config.isCloseCharge = true;
  const shop = game.open('showShopping', 1);
  expect(shop.addGem.active).toBe(false);
  config.isCloseCharge = false;
});

it('cells draw what a good costs', async () => {
  const game = await enter('max');
  game.open('showShopping', 1);
  const cell = game.panel(ShoppingItem2)!;
  expect([cell.goods.prices[0]!.string, cell.goods.tagText.string]).toEqual(['80', '8折']);
});

it('tokens for wishes cost more each time, up to the limit of the VIP level; used, they count', async () => {
  const game = await enter('mid');
  const { userId } = game.me();
  game.world.edit(userId, me => {
    Object.assign(me, { diamond: 1000, vipLv: 0 });
  });
  const told = vi.fn();
  const panel = game.open('showBuyPanel', 20_030, told);
  panel.useIt();
  expect(toast).toHaveBeenLastCalledWith('许愿令数量不足');
  const left: number[] = [];
  for (let i = 0; i < 6; i++) {
    panel.buy();
    left.push(game.me().diamond);
  }
  // The prices go 10, 10, 20, 20, 30. The sixth try takes nothing, as VIP level 0 has reached its
  // limit.
  expect(left).toEqual([990, 980, 960, 940, 910, 910]);
  const { needed } = panel.price.node.getComponentInChildren(CostCell)!;
  expect([toast.mock.lastCall, needed.string]).toEqual([['提升VIP等级可获得更多购买次数'], '/30']);
  panel.useIt();
  // Toast and world must agree on ten wishes. The callback has run six times, as many as five
  // purchases and one use.
  expect([toast.mock.lastCall, game.me().own.gained.wish, told.mock.calls.length]).toEqual([
    ['[许愿次数*10]'],
    10,
    6,
  ]);
});
