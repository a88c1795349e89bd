/*
 * Checks that a page sells what it shows, even when midnight, an offer that runs out or a late
 * answer changes things under it. The function evening sets the world shortly before midnight and
 * hands out tick, which moves clock and scene together; tests press the buy button between ticks
 * and compare the screen with the money paid and the goods received. The last table needs no
 * midnight: it changes something in the world and reads one value of a page before and after.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import globalManager from '~/data/globalManager';
import { midnight } from '~/data/kit/days';
import { Sale } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import { type Component, type ComponentClass, director } from '~/engine';
import { HandClock, useClock } from '~/engine/clock';
import HolidayBuyUI from '~/events/holiday/HolidayBuyUI';
import HolidayLimitBuyGiftUI from '~/events/holiday/HolidayLimitBuyGiftUI';
import HolidayLimitGiftUI from '~/events/holiday/HolidayLimitGiftUI';
import type EventHub from '~/events/hub/EventHub';
import MergeServerBattleTaskUI from '~/events/merge/MergeServerBattleTaskUI';
import everydayGiftsUI from '~/events/packs/everydayGiftsUI';
import RaceConsumeUI from '~/events/race/RaceConsumeUI';
import theGoldsBuyUI from '~/events/race/theGoldsBuyUI';
import weeklyShopMain from '~/events/shops/weeklyShopMain';
import ChildActiveUI from '~/events/wheels/ChildActiveUI';
import SuperLottoUI from '~/events/wheels/SuperLottoUI';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import GoodsCell from '~/ui/kit/GoodsCell';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { noteSpent } from '../../world/events/ledger';
import { setEvent } from '../../world/events/schedule';
import type { Player } from '../../world/player';
import type { World } from '../../world/world';
import BuyGifts from './offers/BuyGifts';
import CustomVipGiftUI from './offers/CustomVipGiftUI';
import flySkyMain from './offers/flySkyMain';
import type OfferPage from './offers/OfferPage';
import ShoppingPanel from './ShoppingPanel';

const award = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
// Clearing forgets the calls but keeps the empty implementations, so nothing is drawn in any test.
beforeEach(() => {
  award.mockClear();
  toast.mockClear();
});

type Game = Awaited<ReturnType<typeof enter>>;
/** What opens a hub of events, and the tab in it. */
type Way = readonly [show: Parameters<Game['open']>[0], tab?: number];

/** Seconds until an answer comes. */
const SLOW = 0.4;

const during =
  (...events: number[]) =>
  (world: World): void => {
    // Five days, so that the event still runs after the midnight that a test crosses.
    for (const event of events) setEvent(world, event, { days: 5 });
  };

function go({ open }: Game, [show, tab]: Way): EventHub {
  const hub = open(show) as unknown as EventHub;
  if (tab !== undefined) hub.strip.choose(tab);
  return hub;
}

const find = <C extends Component>(type: ComponentClass<C>): C =>
  director.canvas.getComponentInChildren(type)!;

/** Money paid in all. */
const paid = ({ me }: Game): number => me().own.recharge.totalRecharge;

/** Both clocks stand so many seconds before midnight, and go on by tenths: `tick` answers the seconds since then. */
async function evening(left: number, prepare?: (world: World) => void) {
  // Made from the real time before Date.now is replaced, since the replacement reads this very
  // clock.
  const clock = new HandClock(Date.now());
  useClock(clock);
  vi.spyOn(Date, 'now').mockImplementation(() => clock.now());
  let day = 0;
  const game = await enter('mid', world => {
    prepare?.(world);
    day = midnight(world.seconds(), 1);
    // The world counts ahead in milliseconds, day and left are seconds. This sets the world's time
    // to day - left: with 3 left, the first tick answers -2.9.
    world.state.ahead += 1000 * (day - left) - world.now();
  });
  // As in the city: from now on the game waits for the new day
  await new Promise<void>(done => globalManager.reLogin(done));
  const tick = () => {
    // The clock moves first, so that the frames run next already see the new time.
    clock.advance(100);
    director.run(0.1);
    return game.world.now() / 1000 - day;
  };
  return { ...game, tick };
}
afterEach(() => {
  // The clock is shared and has to be given back. Tests that did without evening have not replaced
  // Date.now, hence the check below.
  useClock();
  if (vi.isMockFunction(Date.now)) vi.mocked(Date.now).mockRestore();
});

test.each<[name: string, event: number, page: ComponentClass<Component>, ...way: Way]>([
  ['限量礼包', 78, HolidayLimitGiftUI, 'showHolidayAcivityUI', 2],
  ['限购礼包', 78, HolidayLimitBuyGiftUI, 'showHolidayAcivityUI', 5],
  ['每日礼包', 78, HolidayBuyUI, 'showHolidayAcivityUI', 6],
  ['每日豪礼', 66, theGoldsBuyUI, 'showTheGodsRaceUI', 9],
  ['每日礼包', 52, everydayGiftsUI, 'showEverydayGiftsUI'],
])(
  'at midnight %s of event %i waits for the new day, and sells what it shows',
  async (_, event, page, ...way) => {
    const game = await evening(3, during(event));
    go(game, way);
    game.late(SLOW);
    let now = game.tick();
    // Stops at about -1.0. The bound lies between two tenths, so that rounding cannot add or drop
    // a tick.
    while (now < -1.05) now = game.tick();
    const before = paid(game);
    let shown: unknown[] = [];
    // Notes the screen just before each press, so that shown ends as what stood there at the press
    // that paid. If nothing is ever paid, the loop ends at 9 and the look at the last award fails
    // the test.
    while (paid(game) === before && now < 9) {
      // A list that has just opened has no cells yet
      const cell = find(page).node.getComponentInChildren(GoodsCell);
      const faces = [cell?.face, ...(cell?.rewards?.faces ?? [])];
      shown = [cell?.prices[0]?.string, ...faces.flatMap(face => face?.thing?.id ?? [])];
      cell?.buy();
      now = game.tick();
    }
    director.run(1);
    const came = award.mock.lastCall![0].map(({ xmlId }) => xmlId);
    expect([`${paid(game) - before}元`, ...came]).toEqual(shown);
    // The purchase went through only when more than two seconds of the new day were over, and the
    // presses that failed were all answered by this one message.
    expect([now > 2, new Set(toast.mock.calls.flat())]).toEqual([true, new Set([Lang[101465]])]);
  },
);

test('the legion sells nothing else in the place of what was chosen before midnight', async () => {
  const game = await evening(3);
  game.world.edit(game.me().userId, me => {
    Object.assign(me, { corpsId: 1, corpsContribution: 5000 });
  });
  const shop = game.open('showShopping', 3);
  const shelf = () => shop.dataList.map(({ itemId }) => itemId).join();
  const old = shelf();
  shop.choose(shop.dataList[0]!);
  const dialog = game.panel(ShoppingPanel)!;
  game.late(SLOW);
  while (game.tick() < -1.05);
  // The dialog is pressed until it closes or nine seconds have passed.
  while (dialog.isValid && game.tick() < 9) dialog.onBuy();
  director.run(1);
  const { corpsContribution } = game.me();
  // The changed shelf proves that the new day came; the untouched 5000 prove that no press bought
  // from it.
  expect([corpsContribution, shelf() === old, toast.mock.lastCall]).toEqual([5000, false, [Lang[101465]]]);
});

type Stand = (me: Player, end: number) => void;
const loopGift =
  (type: number, giftId: number): Stand =>
  (me, giftEndTime) => {
    // Takes the place of the gift of the same type and leaves other types alone, so that there is
    // one for each type.
    me.loopGifts = [...me.loopGifts.filter(one => one.type !== type), { type, giftId, giftEndTime }];
  };
const supply =
  (vipSupplyRewardId: number): Stand =>
  (me, vipSupplyEndTime) =>
    void Object.assign(me, { vipSupplyRewardId, vipSupplyEndTime });
const flight =
  (flySkyRewardId: number): Stand =>
  (me, flySkyEndTime) =>
    void Object.assign(me, { flySkyRewardId, flySkyEndTime });

test.each<
  [
    name: string,
    page: ComponentClass<OfferPage>,
    show: () => void,
    first: Stand,
    price: number,
    next: Stand,
    nextPrice: number,
  ]
>([
  ['专属礼包', CustomVipGiftUI, () => uicreator.showCustomVipGiftUI(), supply(1), 30, supply(2), 98],
  ['一飞冲天', flySkyMain, () => uicreator.showFlySky(), flight(1), 12, flight(2), 68],
  ['许愿礼包', BuyGifts, () => uicreator.showBuyGifts(1), loopGift(1, 1), 6, loopGift(1, 2), 12],
  ['升级礼包', BuyGifts, () => uicreator.showBuyGifts(2), loopGift(2, 3), 30, loopGift(2, 4), 68],
])(
  '%s: an offer in the place of another is seen before it is bought, and has its own time',
  async (...row) => {
    const [, type, show, first, price, next, nextPrice] = row;
    // An hour before midnight, so that no new day comes between the presses.
    const game = await evening(3600);
    const stand = (offer: Stand, left: number) =>
      game.world.edit(game.me().userId, me => offer(me, game.world.seconds() + left));
    stand(first, 3);
    show();
    const panel = game.panel(type)!;
    const before = paid(game);
    // The price is read before the press, since buying may change what the page shows.
    const press = () => {
      const { string } = panel.price;
      panel.buy();
      return [string, paid(game) - before];
    };
    // The second offer comes while the page still shows the first, so the first press must pay
    // nothing: 30元 on the screen, 0 paid.
    stand(next, 600);
    const seen = [press()];
    // The first one's time runs out
    for (let tenth = 0; tenth < 40; tenth++) game.tick();
    // Forty ticks are four seconds: more than the first offer's three, far less than the second's
    // 600. Now screen and payment agree, as in 98元 and 98.
    seen.push(press());
    expect(seen).toEqual([
      [`${price}元`, 0],
      [`${nextPrice}元`, nextPrice],
    ]);
  },
);

/**
 * The charge is looked up by its price, which must exist among those of type 1.
 */
const charge = (page: ComponentClass<Component>, money: number): void =>
  void pay(find(page), modelData.getChargesByType(1).find(({ price }) => price === money)!);
const tickets = (page: ComponentClass<SuperLottoUI | ChildActiveUI>) => () => find(page).one.price.string;

// The texts are what the page says before and after. The task stands at 176 of 500; 648 more would
// make 824, but it shows no more than 500.
test.each<
  [
    what: string,
    events: number[],
    way: Way,
    happens: (game: Game, hub: EventHub) => void,
    says: () => unknown,
    ...texts: unknown[],
  ]
>([
  [
    'a payment for a task after a merge',
    [76],
    ['showMergeAcivitiesUI', 4],
    () => charge(MergeServerBattleTaskUI, 648),
    () =>
      find(MergeServerBattleTaskUI)
        .list.getData()
        .array.find(({ progress }) => String(progress).endsWith('/500)'))?.progress,
    '(176/500)',
    '(500/500)',
  ],
  [
    'diamonds spent that came back with the same draw',
    [66],
    ['showTheGodsRaceUI', 5],
    ({ world, me }, { strip }) => {
      // Spent in the world without a press on this page. Leaving the tab and coming back must show
      // 2500 + 300.
      world.edit(me().userId, draft => noteSpent(draft, 300));
      strip.choose(4);
      strip.choose(5);
    },
    () => find(RaceConsumeUI).sum.string,
    '2500',
    '2800',
  ],
  [
    'a payment that is told while another tab is open',
    [78],
    ['showHolidayAcivityUI', 2],
    (_, { strip }) => {
      // The answer takes 0.4 seconds and the tab is left at once, so it arrives while tab 0 is
      // open.
      find(HolidayLimitGiftUI).buy();
      strip.choose(0);
      director.run(2);
      strip.choose(2);
    },
    () => find(HolidayLimitGiftUI).goods.buyButton.active,
    true,
    false,
  ],
  [
    'tickets',
    [64],
    ['showSuperLottoUI'],
    () => charge(SuperLottoUI, 98),
    tickets(SuperLottoUI),
    '3/1',
    '13/1',
  ],
  [
    'tickets',
    [84],
    ['showChildActiveUI'],
    () => charge(ChildActiveUI, 98),
    tickets(ChildActiveUI),
    '3/1',
    '13/1',
  ],
  [
    'a VIP level',
    [60],
    ['showActiveShopUI', 60],
    ({ world, me }) => world.edit(me().userId, draft => void Object.assign(draft, { vipLv: 3 })),
    () =>
      find(weeklyShopMain)
        .list.getData()
        .array.find(({ vip }) => vip === 3)?.sale === Sale.Locked,
    true,
    false,
  ],
])('a page knows of %s during event %j', async (_, events, way, happens, says, ...texts) => {
  const game = await enter('mid', during(...events));
  // One VIP level below the row that the last case unlocks.
  game.world.edit(game.me().userId, me => void Object.assign(me, { vipLv: 2, diamond: 1000 }));
  const hub = go(game, way);
  game.late(SLOW);
  // Lets the delayed answers arrive, so that the first reading is of a filled page.
  director.run(1);
  const before = says();
  happens(game, hub);
  director.run(2);
  expect([before, says()]).toEqual(texts);
});
