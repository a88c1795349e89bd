/*
 * Plays the shops against a simulated game world: each test enters as a prepared player, schedules
 * events, opens a hub or a dialog and buys through the page's own methods. Most checks compare
 * what the page lists with what the world has recorded, so that both the local bookkeeping and the
 * server's side are covered. Events set in the world reach the client only once initDataList is
 * given the open ones, which is why that call comes before a hub is opened.
 */
import { expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { Sale } from '~/data/kit/offer';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import { Button, type ComponentClass } from '~/engine';
import HolyStoneShopUI from '~/events/packs/HolyStoneShopUI';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import FutureAward from '~/ui/items/FutureAward';
import uicreator from '~/ui/uicreator';
import { openEvents, setEvent } from '../../../world/events/schedule';
import type GoodsPage from './GoodsPage';
import GoodsRow from './GoodsRow';
import groupShopping from './groupShopping';
import HeroKingGiftUI from './HeroKingGiftUI';
import KingTreasureUI from './KingTreasureUI';
import PrivilegegiftUI from './PrivilegegiftUI';
import WeekMonthGiftUI from './WeekMonthGiftUI';
import weeklyShopMain from './weeklyShopMain';

// The award layer is silenced, as purchases would otherwise open it; toasts are silenced too, but
// kept as a spy so that tests can read the last one.
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
/**
 * Reads the list's data, not its cells, so goods scrolled out of view are included. Call it again
 * after a purchase, since drawing makes new objects.
 */
const goods = (page: GoodsPage) => page.list.getData().array;

test('a treasure that is used up keeps its place, is last when the page opens again, and new after midnight', async () => {
  const game = await enter('late');
  setEvent(game.world, 8, { days: 3 });
  activeData.initDataList(openEvents(game.world));
  const hub = game.open('showActiveShopUI', 8);
  const page = () => game.panel(KingTreasureUI)!;
  const [first] = goods(page());
  // The bound comes from the good as it was first read, while the good to buy is fetched anew on
  // each turn with its current state.
  for (let i = 0; i < first!.left; i++) page().buy(goods(page())[0]!);
  expect(goods(page())[0]).toMatchObject({ id: first!.id, sale: Sale.Bought });
  // Leaving the tab and coming back opens the page again, which is when the used-up good moves
  // from first to last.
  hub.strip.choose(60);
  hub.strip.choose(8);
  expect(goods(page()).at(-1)).toMatchObject({ id: first!.id, sale: Sale.Bought });
  // The new day brings five goods, and the one used up is not among them.
  game.nextDay();
  const ids = goods(page()).map(({ id }) => id);
  expect([ids.length, ids.includes(first!.id)]).toEqual([5, false]);
});

test.each<[page: ComponentClass<GoodsPage>, opener: 'showActiveShopUI', tab: number]>([
  [KingTreasureUI, 'showActiveShopUI', 8],
  [HolyStoneShopUI, 'showActiveShopUI', 41],
  [weeklyShopMain, 'showActiveShopUI', 60],
  [groupShopping, 'showType_TotalRechargeUI' as 'showActiveShopUI', 23],
  [PrivilegegiftUI, 'WelfareUI' as 'showActiveShopUI', 1],
])('the prices of %o follow the purse while it is open', async (type, opener, tab) => {
  const game = await enter('late');
  for (const event of [8, 23, 60]) setEvent(game.world, event, { days: 3 });
  activeData.initDataList(openEvents(game.world));
  // Sets both currencies in the world's record of the player, the way a change from outside the
  // page would come in.
  const hold = (diamond: number, superStone: number) =>
    game.world.edit(game.me().userId, me => Object.assign(me, { diamond, superStone }));
  const isPayable = () => {
    let found = false;
    // found is returned straight after this call, so the cells must be handed over before getCells
    // returns.
    game.panel(type)!.list.getCells(cells => {
      found = cells.some(cell => {
        const { buyButton } = cell.getComponent(GoodsRow)!.goods;
        // A good counts as payable when its buy button is shown and not idle; one such row is
        // enough.
        return buyButton.active && !buyButton.getComponent(Button)!.isIdle;
      });
    });
    return found;
  };
  hold(0, 0);
  game.open(opener, tab);
  // The page stays open from here on: empty purse, full purse, empty purse again must give false,
  // true, false.
  const seen = [isPayable()];
  hold(100_000, 1000);
  seen.push(isPayable());
  hold(0, 0);
  expect([...seen, isPayable()]).toEqual([false, true, false]);
});

test('each shop says in its own words how often a good can be bought', async () => {
  const game = await enter('late');
  for (const event of [8, 79]) setEvent(game.world, event, { days: 3 });
  activeData.initDataList(openEvents(game.world));
  // Gives the text of the first good before and after one purchase.
  const limits = (type: new () => GoodsPage) => {
    const page = game.panel(type)!;
    const all = () => goods(page).map(good => good.limits);
    const before = all()[0];
    page.buy(goods(page)[0]!);
    return [before, all()[0]];
  };
  const hub = game.open('showActiveShopUI', 8);
  // This shop counts down what is left, from 5/5 to 4/5, while the packs below count up what was
  // bought, from 0/3 to 1/3.
  expect(limits(KingTreasureUI)).toEqual(['次数：5/5', '次数：4/5']);
  hub.strip.choose(79);
  expect(limits(WeekMonthGiftUI)).toEqual(['限购：0/3', '限购：1/3']);
});

test('a purchase whose answer is lost with the line is paid once, and the page knows of it afterwards', async () => {
  const game = await enter('late');
  // first is declared further down; that works because the function is called only after it has
  // its value.
  const bargain = () => goods(game.panel(weeklyShopMain)!).find(({ id }) => id === first!.id)!;
  setEvent(game.world, 60, { days: 3 });
  activeData.initDataList(openEvents(game.world));
  const hub = game.open('showActiveShopUI', 60);
  const [first] = goods(game.panel(weeklyShopMain)!);
  const { diamond } = game.me();
  const line = game.world.lines.get(game.me().userId)!;
  // The world still carries out this command but its answer never arrives, so the client can't
  // know that it has paid.
  line.silent = ['weeklyShopActivity'];
  game.panel(weeklyShopMain)!.buy(first!);
  line.silent = [];
  globalManager.reLogin();
  // The city closes all panels then
  hub.strip.choose(15);
  hub.strip.choose(60);
  // The bargain shows as bought though no answer told so, and the purse is down by 100, the price
  // of a single purchase.
  expect([bargain().sale, diamond - game.me().diamond]).toEqual([Sale.Bought, 100]);
});

test("gifts of VIP levels: what can be had, what is locked, what was bought; the tab's dot goes out with the last", async () => {
  const game = await enter('late');
  const { vipLv } = gameRoleDataManager.roleVo;
  game.open('WelfareUI', 1);
  const page = game.panel(PrivilegegiftUI)!;
  const levels = () => goods(page).map(({ id }) => id);
  expect(levels().slice(0, 3)).toEqual([0, 1, 2]);
  // The list starts at level 0, so index and level agree here: vipLv + 1 is the first gift above
  // the player's level.
  page.buy(goods(page)[vipLv + 1]!);
  expect(toast).toHaveBeenLastCalledWith(`vip${vipLv + 1}可购买`);
  // Each gift is pressed twice, and the second press must add nothing. The dot is still lit before
  // each first press, as at least that gift is left.
  for (let level = 0; level <= vipLv; level++) {
    expect(welfareData.statusList[1]).toBe(true);
    page.buy(goods(page)[level]!);
    page.buy(goods(page)[level]!);
  }
  // Levels 0 to vipLv make vipLv + 1 gifts, so a second entry for any of them would show in the
  // length.
  expect([game.me().own.welfare.superKacLog.length, welfareData.statusList[1]]).toEqual([vipLv + 1, false]);
});

test('who has risen in the tournament finds the offers once the city is free, and buys each up to its limit', async () => {
  const game = await enter('max');
  const offers: (() => void)[] = [];
  // Stands in for the city: it collects the openers instead of running them, which lets the test
  // see that the offer waits.
  Object.assign(gameContext, { mainCity: { offer: (_: string, open: () => void) => offers.push(open) } });
  game.world.edit(game.me().userId, me => {
    Object.assign(me, { generalKingGiftIds: '21,22,23', generalKingGiftStartTime: game.world.seconds() });
  });
  expect([offers.length, game.panel(HeroKingGiftUI)]).toEqual([1, undefined]);
  offers[0]!();
  const page = game.panel(HeroKingGiftUI)!;
  const [first] = goods(page);
  const { diamond } = game.me();
  // One press more than the limit. With 3 left it presses four times, yet only 3 * 120 = 360
  // diamonds may be gone.
  for (let i = 0; i < first!.left + 1; i++) page.buy(goods(page)[0]!);
  expect([goods(page)[0]!.sale, diamond - game.me().diamond]).toEqual([Sale.Bought, 3 * 120]);
  expect(goods(page).map(({ limits }) => limits)).toEqual(['可购买:0/3', '可购买:2/2', '可购买:1/1']);
  // The client's own log and the world's must agree: id 21, bought three times.
  expect([gameRoleDataManager.roleVo.generalKingGiftLogs, game.me().generalKingGiftLogs]).toEqual([
    '21_3',
    '21_3',
  ]);
});

test('a group offer: who has bought it empties a box as soon as enough others have joined, and the dots go out', async () => {
  const game = await enter('late');
  setEvent(game.world, 23, { days: 5 });
  activeData.initDataList(openEvents(game.world));
  const hub = game.open('showType_TotalRechargeUI', 23);
  const page = game.panel(groupShopping)!;
  const [offer, , , dear] = goods(page);
  const states = () => page.boxesOf(offer!.id).map(({ state }) => state);
  const isLit = () => hub.tabs.find(({ type }) => type === 23)!.dot!();
  // Looks into a box and returns the dialog's state text with the caption of its button, or false
  // where it has none. It then takes the award or closes, so that no dialog is left for the next
  // call.
  const open = (box: number) => {
    page.lookInto(page.boxesOf(offer!.id)[box]!);
    const dialog = game.panel(FutureAward)!;
    const told = [dialog.stateT.string, dialog.getBtn.active && dialog.getText.string];
    if (dialog.getBtn.active) dialog.getAward();
    else dialog.close();
    return told;
  };
  expect(open(0)).toEqual(['您尚未参与惊喜团购，无法领取返利宝箱！', false]);
  // The copy is marked as locked by hand, so the refusal doesn't depend on the player's real
  // level.
  page.buy({ ...dear!, sale: Sale.Locked });
  expect(toast).toHaveBeenLastCalledWith('vip等级不足，请充值！');
  page.buy(offer!);
  const { Below, Ready, Taken } = Claim;
  expect([goods(page)[0]!.sale, states()]).toEqual([Sale.Bought, [Ready, Below, Below, Below]]);
  expect(open(3)).toEqual(['未达成', false]);

  // The others buy, too
  game.world.state.ahead += 86_400_000;
  // The page keeps its old totals until it asks anew; only then does the second box turn ready.
  page.refreshMsg();
  expect([states(), isLit()]).toEqual([[Ready, Ready, Below, Below], true]);
  // The boxes are opened in this order: the second look at box 1 finds it already taken.
  expect([open(0), open(1), open(1)]).toEqual([
    ['', '开 启'],
    ['', '开 启'],
    ['已领取', false],
  ]);
  expect([states(), isLit(), game.panel(FutureAward)]).toEqual([
    [Taken, Taken, Below, Below],
    false,
    undefined,
  ]);
});
