/*
 * Plays quick and repeated taps against the game's panels to see which taps count and which cost
 * diamonds. The first test goes through the plain panels and sorts what lies under the second tap.
 * The others build on `stand`, which signs in, opens a panel and gives `taps`, to hit one spot and
 * count payments, and `aim`, to move to another spot. `game.late` sets the delay of answers
 * against the pace of the taps.
 */
import { expect, test, vi } from 'vitest';
import IntegralArenaUI from '~/contests/integral/IntegralArenaUI';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import activeData from '~/data/stores/activeData';
import { Button, director, type Node, type Point, touch } from '~/engine';
import { buttonsIn, enter, named, plainPanels, textsIn } from '~/testing';
import { gloryTeam } from '../../world/commands/glory';
import { worldBoss } from '../../world/commands/worldBoss';
import { openEvents, setEvent } from '../../world/events/schedule';
import { setPhase } from '../../world/shared/phases';
import { peakBattle } from '../../world/tournaments/peakBattle';
import gameContext from './gameContext';
import uicreator from './uicreator';

const CARNIVAL = 51;
const MONTH_CARD = 41;
const RACE = 66;
const RACE_SHOP = 3;

/**
 * Climbs to the nearest node made from a prefab, or to the root if there is none.
 */
const panelOf = (node: Node): Node => (node.resName || !node.parent ? node : panelOf(node.parent));

const tap = (x: number, y: number): void => {
  touch.begin(1, x, y);
  touch.end(1);
};

test('of two quick taps the second leaves alone what the first has opened or uncovered', async () => {
  await enter('max');
  // Some panels lack what they are opened for, and say so
  vi.spyOn(console, 'error').mockImplementation(() => {});
  let pressed: Button[] = [];
  const { click } = Button.prototype;
  // Notes which button was clicked and still lets the click do its work.
  vi.spyOn(Button.prototype, 'click').mockImplementation(function (this: Button, finger) {
    pressed.push(this);
    click.call(this, finger);
  });

  const counts = { within: 0, closes: 0, withheld: 0 };
  const wrong: string[] = [];
  plainPanels.forEach(({ name, path, show }, i) => {
    /** With another panel below, which comes to light once this one is left. */
    const open = () => {
      gameContext.mainCity!.removeAllModule!();
      // For the first panel the index is -1, so the last one lies below it.
      plainPanels.at(i - 1)!.show();
      director.run(0.2);
      show();
      director.run(0.5);
      return named(path, director.canvas);
    };
    const panel = open();
    for (const { x, y } of panel ? buttonsIn(panel) : []) {
      // The places come from one opening, but a tap may change or close the panel, so it is opened
      // afresh for each place.
      open();
      const first = touch.at(x, y)!;
      const panelBefore = panelOf(first);
      pressed = [];
      tap(x, y);
      director.run(0.15);
      const next = touch.at(x, y);
      const button = next?.getComponent(Button);
      // Nothing is learnt where the first tap pressed no button, or where no button that works
      // lies there afterwards.
      if (!pressed.length || !button?.interactable) continue;
      // The second tap may count within the same panel, or on a button whose rule is harmless;
      // elsewhere it must be withheld.
      const kind =
        panelOf(next!) === panelBefore ? 'within' : touch.rule(next!).harmless ? 'closes' : 'withheld';
      counts[kind]++;
      pressed = [];
      tap(x, y);
      // Wrong is a withheld button that was pressed, and equally one of the other kinds that was
      // not.
      if (pressed.includes(button) === (kind === 'withheld'))
        wrong.push(`${name}: ${first.name}, then ${next!.name}`);
    }
  });
  expect(wrong).toEqual([]);
  // If one kind did not occur at all, the check above would have proved nothing about it.
  expect(Object.values(counts).every(Boolean), JSON.stringify(counts)).toBe(true);
});

/** Opens a panel, and gives what taps the place of a button there again and again, whatever stands at it by then. */
async function stand(open: () => void, caption: RegExp, role = 'max') {
  const game = await enter(role);
  // These notices are silenced so that they don't come to lie over the tapped place.
  for (const notice of ['showToast', 'showAwardLayer', 'showObtainList'] as const)
    vi.spyOn(uicreator, notice).mockImplementation(() => {});
  setPhase(game.world, gloryTeam, 'season', 5 * 86_400);
  setPhase(game.world, peakBattle, 'score', 500);
  setPhase(game.world, worldBoss, 'fight');
  for (const event of [CARNIVAL, RACE]) setEvent(game.world, event, { days: 3 });
  // The events were set after the sign-in, so the client's list is filled again from the world.
  activeData.initDataList(openEvents(game.world));
  // Nobody is asked before a draw is paid
  summonVo.summonFalgs = true;
  open();
  director.run(1);
  const find = (caption: RegExp) =>
    buttonsIn(director.canvas).find(({ node }) => caption.test(textsIn(node)))!;
  let at = find(caption);
  // The world answers inside `send` and only the reply is held back, so a payment shows here
  // before the client hears of it.
  const spent = () => Object.values(game.me().own.ledger.at(-1)?.spent ?? {}).reduce((a, b) => a + b, 0);
  /** Answers how many of the taps took diamonds. */
  const taps = (times: number, seconds: number, held = 0) => {
    let paid = 0;
    for (let i = 0; i < times; i++) {
      const before = spent();
      touch.begin(1, at.x, at.y);
      director.run(held);
      touch.end(1);
      director.run(seconds);
      if (spent() > before) paid++;
    }
    return paid;
  };
  // Looks the button up once; later taps go to that place even if something else lies there by
  // then.
  const aim = (next: RegExp) => {
    at = find(next);
  };
  return { game, taps, aim };
}

/** How late answers come, and how soon the next tap. */
const hurries = [0.05, 0.15, 0.3, 0.8].flatMap(late => [0.1, 0.2, 0.35, 0.5].map(pause => [late, pause]));

test.each<[string, RegExp, () => void, number?]>([
  ['coins', /兑换1次/, () => uicreator.WelfareUI(5)],
  ['mates', /再次寻找/, () => uicreator.showGloryTeamSelectFriendUI(1)],
  ['rivals', /刷新对手/, () => uicreator.showPeakBattleScoreChallengeUI(undefined)],
  ['a dungeon', /^扫\s荡/, () => uicreator.showSweepingUI(modelData.getDailyDungeonsByID(1)[0]!)],
  ['a quick sweep', /^扫\s荡/, () => uicreator.showHangUpUI()],
  ['a wheel', /^免\s费/, () => uicreator.showActiveUI(CARNIVAL), 9],
])(
  'who taps on and on where %s was free pays nothing; each tap that is meant does',
  async (_, caption, open, takes = 1) => {
    const { game, taps } = await stand(open, caption);
    // The 16 pairs of delay and pause follow each other in one game, ten taps each, so 160 taps
    // must cost nothing.
    for (const [late, pause] of hurries) {
      game.late(late!);
      expect(taps(10, pause!), `${pause} s apart, answers after ${late} s`).toBe(0);
    }
    // After a rest, taps as far apart as the row says are meant, and each of the three must pay.
    // The wheel needs 9 s between them.
    director.run(takes);
    expect(taps(3, takes)).toBe(3);
  },
);

test.each<[string, RegExp, () => void, number?]>([
  ['cheers', /鼓舞/, () => uicreator.showWorldBossUI(), 4],
  ['tokens for wishes', /^购\s买/, () => uicreator.showBuyPanel(20_030)],
  ['coins', /兑换1次/, () => uicreator.WelfareUI(5)],
  ['mates', /再次寻找/, () => uicreator.showGloryTeamSelectFriendUI(1)],
  ['rivals', /刷新对手/, () => uicreator.showPeakBattleScoreChallengeUI(undefined)],
])('who pays may pay on, however the price rises: %s', async (_, caption, open, most = 8) => {
  for (const late of [0.15, 0.3, 0.8])
    for (const held of [0.08, 0.2]) {
      const { game, taps } = await stand(open, caption);
      // Uses up free goes, three at most, and stops at the first tap that pays.
      for (let free = 3; free && !taps(1, 1); free--);
      game.late(late);
      // Before an answer nothing more can be asked for
      const each = late > 0.35 ? 2 : 1;
      expect(taps(most, 0.35, held), `answers after ${late} s`).toBeGreaterThanOrEqual(most / each);
    }
});

test('who taps on at the result of a draw draws again with every second tap, past the lights; in a hurry only once', async () => {
  const { game, taps, aim } = await stand(() => uicreator.showSummon(), /召唤1次/);
  game.late(0.15);
  // Makes the first draw and gives it 6 s, so that the button for drawing again can be found.
  taps(1, 6);
  aim(/再召唤/);
  expect([taps(20, 0.4), taps(20, 0.25)]).toEqual([10, 1]);
});

test('who taps on where a dialog asks for a price by now buys nothing', async () => {
  const { game, taps } = await stand(() => {
    const { canvas } = director;
    uicreator.showIntegralArenaUI();
    director.run(0.5);
    // The empty pattern given to `stand` picks a button on which nothing can be read.
    uicreator.showIntegralArenaChallengeUI(canvas.getComponentInChildren(IntegralArenaUI)!);
  }, /^$/);
  for (const [late, pause] of hurries) {
    game.late(late!);
    expect(taps(10, pause!), `${pause} s apart, answers after ${late} s`).toBe(0);
  }
  game.late(0.15);
  director.run(1);
  // Calm taps still buy: two of the four pay.
  expect(taps(4, 1)).toBe(2);
});

test('who closes the award for what he has paid pays on; where it was free, nobody does', async () => {
  const { game, taps, aim } = await stand(() => uicreator.showActiveUI(CARNIVAL), /^免\s费/);
  // `stand` has silenced the award layer, but here it must really open over the button.
  vi.mocked(uicreator.showAwardLayer).mockRestore();
  for (const [late, pause] of hurries) {
    game.late(late!);
    expect(taps(30, pause!), `${pause} s apart, answers after ${late} s`).toBe(0);
  }
  game.late(0.15);
  aim(/抽十次/);
  // Some of the 30 taps go to the award layer, so fewer payments are enough.
  expect(taps(30, 0.5)).toBeGreaterThanOrEqual(8);
});

test('a month card that pays is not bought anew by who taps on at its place, however calmly', async () => {
  const open = () => uicreator.showActiveUI(MONTH_CARD, undefined, MONTH_CARD);
  const { game, taps, aim } = await stand(open, /^30元/, 'mid');
  // A card bought anew would move this end time, so comparing it shows a second purchase.
  const end = () => game.me().own.recharge.monthcard1EndTime;
  taps(1, 1);
  const first = end();
  // The added pair taps a full second apart, which is no hurry any more.
  for (const [late, pause] of [...hurries, [0.15, 1]]) {
    game.late(late!);
    taps(10, pause!);
  }
  expect([first > 0, end()]).toEqual([true, first]);
  // Buying anew is still possible through the button that confirms it.
  aim(/确.定/);
  taps(1, 1);
  expect(end()).toBeGreaterThan(first);
});

test.each<[string, RegExp, () => void]>([
  ['the shop for diamonds', /兑\s换/, () => uicreator.showShopping()],
  ["the race's shop", /确\s定/, () => uicreator.showTheGodsRaceUI(RACE_SHOP)],
])('a doubled tap on a price in %s buys nothing past the dialog that it opens', async (_, sure, open) => {
  const { game } = await stand(open, /^$/);
  const isPrice = ({ x, y }: Point) => touch.at(x, y)?.name === 'buyButton';
  const first = buttonsIn(director.canvas).find(isPrice)!;
  tap(first.x, first.y);
  director.run(1);
  const button = buttonsIn(director.canvas).find(({ node }) => sure.test(textsIn(node)))!;
  // The dialog's button need not lie exactly over a price, so 60 to either side is tried as well.
  const places = [0, 60, -60].map(aside => ({ x: button.x + aside, y: button.y }));
  const before = game.me().diamond;
  game.late(0.15);
  for (const pause of [0.2, 0.35, 0.5]) {
    // Each pause starts from a freshly opened shop, without the dialog of the round before.
    gameContext.mainCity!.removeAllModule!();
    open();
    director.run(1);
    // There the dialog's button comes to lie over a price
    const { x, y } = places.find(isPrice)!;
    tap(x, y);
    director.run(pause);
    tap(x, y);
    director.run(1);
    expect(game.me().diamond, `${pause} s apart`).toBe(before);
  }
});
