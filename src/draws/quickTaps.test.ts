/*
 * Taps the same spot of a panel again and again and counts from the world's ledger which taps cost
 * diamonds. One group checks that a hasty run of taps does not slide from a free or finished
 * action into a paid one; another checks that quick taps meant to pay all do. Each test gets its
 * game and its tapping hand from stand.
 */
import { expect, test, vi } from 'vitest';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import { type Component, type ComponentClass, director, touch } from '~/engine';
import CopperCashUI from '~/events/welfare/CopperCashUI';
import MonthCard from '~/events/welfare/MonthCard';
import DiamondCarnivalUI from '~/events/wheels/DiamondCarnivalUI';
import { buttonsIn, enter, textsIn } from '~/testing';
import uicreator from '~/ui/uicreator';
import { worldBoss } from '../../world/commands/worldBoss';
import { openEvents, setEvent } from '../../world/events/schedule';
import { setPhase } from '../../world/shared/phases';

const CARNIVAL = 51;
const MONTH_CARD = 41;
// With these replaced, no notice opens over the spot that is being tapped.
for (const notice of ['showToast', 'showAwardLayer', 'showObtainList'] as const)
  vi.spyOn(uicreator, notice).mockImplementation(() => {});

type Game = Awaited<ReturnType<typeof enter>>;

/**
 * For pages inside a larger window: it opens the window, then answers the page itself, so that
 * buttons are sought only there.
 */
const page = (game: Game, type: ComponentClass, show: () => void): Component => {
  show();
  return game.panel(type)!;
};
const panels: Record<string, (game: Game) => Component> = {
  'a sweep of a dungeon': ({ open }) => open('showSweepingUI', modelData.getDailyDungeonsByID(1)[0]!),
  'a quick sweep': ({ open }) => open('showHangUpUI'),
  coins: game => page(game, CopperCashUI, () => game.open('WelfareUI', 5)),
  'a wheel': game => page(game, DiamondCarnivalUI, () => game.open('showActiveUI', CARNIVAL)),
  'a month card': game =>
    page(game, MonthCard, () => game.open('showActiveUI', MONTH_CARD, undefined, MONTH_CARD)),
  'tokens for wishes': ({ open }) => open('showBuyPanel', 20_030),
  'the world boss': ({ open }) => open('showWorldBossUI'),
};

/** Opens a panel, and gives what taps the place of a button there, whatever stands at it by then. */
async function stand(name: string, caption: string) {
  const game = await enter('mid');
  setEvent(game.world, CARNIVAL, { days: 3 });
  activeData.initDataList(openEvents(game.world));
  setPhase(game.world, worldBoss, 'fight');
  game.world.edit(game.me().userId, me => {
    // Enough diamonds that no tap fails for want of them.
    Object.assign(me, { diamond: 10_000, vipLv: 5 });
  });
  const { node } = panels[name]!(game);
  director.run(0.5);
  // White space is dropped before comparing, so a caption broken over lines is still found by how
  // it starts.
  const found = buttonsIn(node).find(button => textsIn(button.node).replace(/\s/g, '').startsWith(caption));
  const { x, y } = found!;
  // Adds up what the last entry of the ledger spent; an empty ledger gives 0.
  const spent = () => Object.values(game.me().own.ledger.at(-1)?.spent ?? {}).reduce((a, b) => a + b, 0);
  /** Answers how many of the taps took diamonds. */
  const tap = (times: number, seconds: number) => {
    let paid = 0;
    for (let i = 0; i < times; i++) {
      const before = spent();
      touch.begin(1, x, y);
      touch.end(1);
      // Time runs on after each tap, so the answer and any lock on the button can play out before
      // the next.
      director.run(seconds);
      // Only a sum that grew counts as paid, so a free action or an ignored tap adds nothing.
      if (spent() > before) paid++;
    }
    return paid;
  };
  return { game, tap };
}

// The last number is the seconds to wait before a tap counts as meant; the wheel needs 9, the
// others 1.
test.each([
  ['a sweep of a dungeon', '扫荡', 1],
  ['a quick sweep', '扫荡', 1],
  ['coins', '兑换1次', 1],
  ['a wheel', '免费', 9],
])(
  '%s: who taps on and on where it was free pays nothing; taps that are meant do',
  async (name, caption, takes) => {
    const { tap } = await stand(name, caption);
    // Ten taps over 2 seconds, then twenty over 10 more: none may cost anything, though the free
    // turn is used up on the way.
    expect([tap(10, 0.2), tap(20, 0.5)]).toEqual([0, 0]);
    director.run(takes);
    // After a pause, three taps spaced by that same time must each be paid.
    expect(tap(3, takes)).toBe(3);
  },
);

test.each([
  ['the world boss', '鼓舞'],
  ['tokens for wishes', '购买'],
])('%s: each of several quick taps takes the price that has risen', async (name, caption) => {
  const { tap } = await stand(name, caption);
  // Here taps only 0.4 seconds apart all have to count, so four taps make four payments.
  expect(tap(4, 0.4)).toBe(4);
});

test('a month card that pays is not bought anew by who taps on', async () => {
  const { game, tap } = await stand('a month card', '30元');
  const end = () => game.me().own.recharge.monthcard1EndTime;
  tap(1, 1);
  const first = end();
  // Ten seconds of tapping on must leave the end of the card where the first purchase put it.
  tap(20, 0.5);
  expect([first > 0, end()]).toEqual([true, first]);
  director.run(1);
  tap(1, 1);
  // A tap after a second of rest is a purchase again and moves the end further out.
  expect(end()).toBeGreaterThan(first);
});
