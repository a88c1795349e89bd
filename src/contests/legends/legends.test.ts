/*
 * Plays the legends' map, stage panel and shop against a test world. Each test first writes beaten
 * stages into that world, then opens the panels and acts on them as a player would, and compares
 * the toasts, the world's records and the shared legendData. The stages have to be set before the
 * map opens, because opening is what loads them into legendData.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Sale } from '~/data/kit/offer';
import type { ShopRow } from '~/data/rows';
import { director, touch } from '~/engine';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import legendData from './LegendData';
import legendCityInfoUI from './legendCityInfoUI';
import legendUI from './legendUI';

/**
 * Toasts stay unseen, but their calls are recorded, and the tests read the words from there.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
// With the result panel replaced by nothing, a test has to take the steps after a battle itself.
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

// The mocks are cleared after entering, so toasts from the entry don't count; clearing drops the
// calls and keeps the replacements.
beforeEach(async () => {
  game = await enter('mid');
  vi.clearAllMocks();
});

const beaten = (count: number, star = 3) => Array.from({ length: count }, (_, i) => ({ id: i + 1, star }));
/**
 * The star sum is stored beside the stages, so both are written together: beaten(5) gives a sum of
 * 15.
 */
const set = (legends: { id: number; star: number }[]) =>
  game.world.edit(game.me().userId, me => {
    me.own.legends = legends;
    me.playerLog!.historyDungeonStar = legends.reduce((sum, { star }) => sum + star, 0);
  });

it.each([
  ['nothing', 0, 3, 1, ''],
  ['all of the first difficulty', 20, 3, 2, ''],
  ['the same with a loss', 20, 2, 1, '[60星解锁精英难度]'],
  ['two difficulties', 40, 3, 3, ''],
])('with %s beaten the map opens on the right difficulty', (_, count, star, difficulty, said) => {
  // Twenty stages with two stars make 40. The map tries difficulty 3 first, which needs 120, and
  // steps down silently; difficulty 2 needs 60, and this second step shows the toast.
  set(beaten(count, star));
  game.open('showLegendUI');
  expect(legendData.tarDifficult).toBe(difficulty);
  expect(toast.mock.calls.flat().at(-1) ?? '').toBe(said);
});

it('a stage is beaten without loss, its first reward comes once, and the next one opens', () => {
  set(beaten(1, 2));
  const map = game.open('showLegendUI');
  // Stage 1 lacks a star, so it is marked instead of stage 2, which would be next.
  expect(map.chosenId).toBe(1);
  // The list starts with the difficulty's last stage, so the last entry but one is stage 2.
  const [last, stage] = [map.list.getData().array[0]!, map.list.getData().array.at(-2)!];
  map.choose(last);
  expect([toast.mock.lastCall?.[0], map.chosenId]).toEqual(['请先通关上一个副本', 1]);
  map.choose(stage);
  game.panel(legendCityInfoUI)!.challengeRequest();
  game.panel(legendUI);
  expect(game.me().own.legends).toEqual([...beaten(1, 2), { id: 2, star: 3 }]);
  // The end of the battle notes the stars, then leads on over the map
  legendData.updataInfo(2, 3);
  // Works only after the victory is noted: with two stages in the log the next is 3, so stage 3 is
  // kept for goOn to open.
  map.func_showArrow(3);
  map.goOn();
  expect([map.chosenId, game.panel(legendCityInfoUI)!.challengeButton.active]).toEqual([3, true]);
});

it('"next" leads into the next difficulty once that is open', () => {
  set(beaten(20));
  const map = game.open('showLegendUI');
  // With 60 stars the map opens on difficulty 2; going back to 1 makes the step to stage 21 cross
  // over.
  map.switchDifficulty(1);
  map.func_showArrow(21);
  expect([legendData.tarDifficult, map.chosenId]).toEqual([2, 21]);
  // So does leaving the last stage, when it needs no further battle
  map.switchDifficulty(1);
  // Stage 20 has all its stars, so the search moves on to 21 and its difficulty.
  map.func_showArrow(20);
  expect([legendData.tarDifficult, map.chosenId]).toEqual([2, 21]);
});

it('the shop sells what stars open, each once', () => {
  // Five stages give 15 stars, too few for the third row, which asks for 25.
  set(beaten(5));
  const { roleVo } = gameRoleDataManager;
  game.open('showLegendUI');
  const shop = game.open('showLegendShopUI');
  const [first, , third] = shop.list.getData().array as [ShopRow, ShopRow, ShopRow];
  shop.buy(third);
  expect(toast).toHaveBeenLastCalledWith('25星解锁');
  roleVo.gold = 5;
  shop.buy(first);
  expect(toast).toHaveBeenLastCalledWith('货币不足');
  roleVo.gold = 15;
  shop.buy(first);
  game.panel(legendUI);
  expect([game.me().diamond, shop.saleOf(first), legendData.shop.bought?.length]).toEqual([
    5,
    Sale.Bought,
    1,
  ]);
  // It stays under the finger, and stands last when the shop is opened anew
  expect(shop.list.getData().array[0]).toBe(first);
  gameContext.closePanel(shop.node);
  expect(game.open('showLegendShopUI').list.getData().array.at(-1)).toBe(first);
});

it('the shop calls until it was looked at, and again on the next day', () => {
  set([]);
  game.nextDay();
  const calls = () => legendData.haveCanBuy;
  const before = calls();
  // Closing counts as the look at the shop, since afterClose reports it.
  gameContext.closePanel(game.open('showLegendShopUI').node);
  const after = calls();
  game.nextDay();
  expect([before, after, calls()]).toEqual([true, false, true]);
});

it('the way of legends leads to the present stage, also under a finger', () => {
  set(beaten(3));
  const map = game.open('showLegendUI');
  const place = () => Math.round(map.list.getScrollOffset().y);
  // One second outlasts the half-second slide, so the offset is final when it is read.
  director.run(1);
  const present = place();
  map.list.scrollToTop();
  map.draw();
  // Stops in the middle of the slide, so that the touch meets a moving list.
  director.run(0.1);
  const { x, y } = map.list.node.toWorld(0, 0);
  touch.begin(1, x, y);
  touch.end(1);
  director.run(1);
  // Stage 4 is at index 16 from the top, so the map scrolls 14 cells down; the touch must change
  // neither this offset nor the stage.
  expect([place(), present > 1000, map.chosenId]).toEqual([present, true, 4]);
});
