/*
 * Plays the draw events and the lineup rewards through their real panels against a simulated
 * world, then compares the client's stores with what that world has booked. Smaller tests feed the
 * rule for an event's dot and the grouping of the log directly. The panel tests sign in first, and
 * those for events open a single event before any panel is shown.
 */
import { expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim } from '~/data/kit/ladder';
import packageData from '~/data/packageData';
import summonVo from '~/data/player/SummonVo';
import activeData from '~/data/stores/activeData';
import summonData from '~/data/stores/SummonData';
import timeUtil from '~/data/timeUtil';
import { director } from '~/engine';
import type { ActivityRecruitLogVo } from '~/net/messages.generated';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import allSummonData from './allSummonData';
import CongratulationsPanel from './CongratulationsPanel';
import { logLines } from './drawLog';
import gemSummonUI from './gemSummonUI';
import { waits } from './Lottery';
import rechargeTipUI from './rechargeTipUI';
import Summon_zrtjItem from './Summon_zrtjItem';

/** Signs in with that event alone open. */
async function during(type: number, login: string) {
  const game = await enter(login);
  const now = game.world.seconds();
  // The event began ten seconds ago and has an hour left; the second test moves the clock just
  // past that end.
  const event = { type, beginTime: now - 10, endTime: now + 3600, param: 0 };
  game.world.state.events = [event];
  activeData.updateInfo(event);
  return game;
}

it('an event is drawn, its box claimed and its tokens exchanged, and all agrees with the world', async () => {
  const game = await during(11, 'max');
  const panel = game.open('showGemSummonUI', 11);
  const { me } = game;
  const first = me().diamond;
  summonVo.summonFalgs = true;
  panel.drawOne();
  panel.drawTen();
  // The result draws again what it shows
  game.panel(CongratulationsPanel)!.againClick();
  // Only the two tenfold draws cost diamonds, 3980 each and 7960 together, as the single one was
  // free.
  expect(gameRoleDataManager.roleVo.gold).toBe(first - 2 * 3980);
  // One draw, then ten, then ten again make the score of 21, and the free draw is used up.
  expect([allSummonData.score, allSummonData.residueFreeTime]).toEqual([21, 0]);
  expect(panel.boxes.boxes).toHaveLength(4);

  panel.openBox(0);
  expect(allSummonData.boxes.map(({ state }) => state)).toEqual([
    Claim.Taken,
    Claim.Below,
    Claim.Below,
    Claim.Below,
  ]);

  const shop = game.open('showSummonShopUI');
  const held = () => packageData.getItemNumByXmlId(20_312);
  const tokens = held();
  const [hero, ...others] = allSummonData.goods;
  shop.exchange(hero!);
  // The second exchange must change nothing: tokens fall by 300 once, and the world has one
  // purchase booked.
  shop.exchange(hero!);
  expect(held()).toBe(tokens - 300);
  // The goods that are sold out move behind all others, which keep their order.
  expect(allSummonData.goods.map(({ id }) => id)).toEqual([...others.map(({ id }) => id), hero!.id]);
  const { draws, taken, bought } = me().own.events['event 11']!;
  expect([draws, `${taken}`, bought]).toEqual([allSummonData.score, allSummonData.boxLog, { [hero!.id]: 1 }]);
  expect(allSummonData.exchangeLog).toBe(`${hero!.id}_1`);
});

it('who lacks the diamonds is shown the way to more, and an event that is over closes its panel', async () => {
  const game = await during(12, 'mid');
  const panel = game.open('showGemSummonUI', 12);
  panel.drawTen();
  expect(game.panel(rechargeTipUI)).toBeDefined();
  expect(allSummonData.score).toBe(0);

  panel.closeBtn();
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  // Only event 12 is open, so asking for 13 gives a toast.
  uicreator.showGemSummonUI(13);
  director.run(0.1);
  expect(toast).toHaveBeenCalledWith('活动未开启');

  // Its end passes while the answer is on its way
  game.late(1);
  uicreator.showGemSummonUI(12);
  // The event ends 3600 seconds after the start, so this puts the clock behind its end before the
  // answer, a second late, has come.
  timeUtil.initServerTime(timeUtil.getCurTime() + 3601);
  director.run(1.5);
  // The first toast was for event 13; the second tells that event 12 is over, and its panel is
  // gone.
  expect([toast.mock.calls.length, game.panel(gemSummonUI)]).toEqual([2, undefined]);
});

// With 30 points and only box 111 taken another box still waits; once 112 is in the log too,
// nothing does.
it.each([
  ['a free draw', { freeTimes: 2, score: 0, boxLog: '' }, true],
  ['a box that was reached', { freeTimes: 0, score: 30, boxLog: '111' }, true],
  ['nothing new', { freeTimes: 0, score: 30, boxLog: '111|112' }, false],
])('the dot of an event is lit by what waits: %s', async (_, info, isLit) => {
  expect(waits(11, { exchangeLog: '', ...info })).toBe(isLit);
});

it('tells what was drawn by days, the newest first', () => {
  // Months count from 0 in a Date, so 4 is May and the head reads 2026-5.
  const entry = (day: number, userName: string, num = 1) =>
    ({
      userName,
      time: new Date(2026, 4, day).getTime() / 1000,
      item: { itemId: 22, num },
    }) as ActivityRecruitLogVo;
  // Read from the end, the log gives c, b, a. The entry a goes under the head that c has opened
  // for the 8th, and the 9th follows with b.
  const lines = logLines([entry(8, 'a'), entry(9, 'b', 5), entry(8, 'c')]);
  expect(lines.map(line => ('date' in line ? line.date : `${line.userName}${line.itemNum}`))).toEqual([
    '2026-5-8',
    'c1',
    'a1',
    '2026-5-9',
    'b5',
  ]);
});

it('a lineup pays once for each hero and once for all, also for one that has left since', async () => {
  const game = await enter('max');
  const panel = game.open('showBrowse_zrtj');
  const row = panel.list.content.getComponentInChildren(Summon_zrtjItem);
  const { diamond } = game.me();
  for (const hero of row!.heroes) {
    // The first click claims and hides the chest; the second finds none and opens the preview
    // instead, so no hero pays twice.
    hero.clicked();
    hero.clicked();
  }
  // One hero leaves in the world after its reward was taken, and the lineup must still count as
  // complete.
  game.world.edit(game.me().userId, me => {
    me.generalList = me.generalList.filter(({ generalXmlId }) => generalXmlId !== 1);
  });
  row!.box.tap();
  row!.box.tap();
  // The gain of 100 covers the heroes and the chest together, though each was tapped twice.
  expect(game.me().diamond - diamond).toBe(100);
  expect(summonData.receiveList).toEqual(game.me().own.lineups);
  expect(summonData.isReceive(1, 0)).toBe(false);
});
