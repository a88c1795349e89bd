/*
 * Plays the bag against a test world and checks what is left afterwards. A test enters a fresh
 * game, stocks the player with `give`, opens the bag and picks a thing with `choose`, then uses it
 * by method or by touch. `director.run` moves the engine's time on and `game.late` sets how long
 * answers take, so many cases turn on what a tap does while an answer is still out. The results
 * are read from the player's stock, not only from the screen.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import { director, type Node, touch } from '~/engine';
import { enter, tap } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { countOf, giveOne } from '../../../world/things';
import BagItem from './BagItem';
import type BagUI from './BagUI';
import ChoseGodCird from './ChoseGodCird';

/**
 * Both stubs are made once for the file. Two tests below call `mockRestore` on the award because
 * they need the real layer to cover the buttons, and nothing stubs it again after that, so the
 * order of the tests matters.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const award = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;
let bag: BagUI;

const PURSE = 20_001;
/** Follows the purse. */
const SACK = 20_002;
const CHEST = 20_052;
const SOULS = 20_094;
const LIMITED = 20_905;
/** Follows it. */
const DAILY = 20_906;

/**
 * Adds to what is there, and a negative number takes away. Tests use this to reach an exact count:
 * with 4 purses, giving 1 - 4 = -3 leaves one.
 */
const give = (id: number, num: number) =>
  game.world.edit(game.me().userId, me => {
    giveOne(me, id, num);
  });
/**
 * Empty places in the list are left out, so that lengths count real things.
 */
const things = () => bag.grid.getData().array.filter(thing => thing);
/**
 * Stands in for a tap on a cell, with a `mark` that does nothing. It works from the list's data,
 * so the thing need not be scrolled into view, but it must be in the list.
 */
const choose = (id: number) => {
  const array = bag.grid.getData().array;
  const index = array.findIndex(thing => thing?.xmlId === id);
  bag.choose({ index, dataVo: array[index], mark() {} } as unknown as BagItem);
};
const open = () => {
  bag = game.open('createBag');
};

// The calls are cleared after entering, so that toasts from the entry don't count in a test.
beforeEach(async () => {
  game = await enter('mid');
  vi.clearAllMocks();
});
// One test fakes the date. It is put back here so that this happens even if that test fails.
afterEach(() => {
  vi.useRealTimers();
});

it('a chest gives what is chosen, and the chosen thing stays chosen while there is more of it', () => {
  give(CHEST, 2);
  open();
  choose(CHEST);
  // The entries of `usePara` are parted by commas and their fields by underscores; the second
  // field is the id of the thing.
  const third = modelData.getItemXmlInfo(CHEST)!.usePara.split(',')[2]!.split('_')[1];
  const before = countOf(game.me(), Number(third));
  // Two chests, two rounds: after the first one is left and stays chosen, after the second none is
  // and the choice moves on.
  for (const left of [1, 0]) {
    bag.useIt();
    const panel = game.panel(ChoseGodCird)!;
    expect(panel.titleT.string).toContain('神装');
    // Confirming without a choice must only bring a toast. The panel stays open, as the next lines
    // go on using it.
    panel.sureItem();
    expect(toast).toHaveBeenLastCalledWith(Lang[100733] + Lang[100719]);
    // Choices count downwards from -1, so -3 is the third thing, the one counted in `before`.
    panel.showItemInfo(-3);
    panel.sureItem();
    director.run(0.3);
    expect(countOf(game.me(), CHEST)).toBe(left);
    expect(bag.dataVo?.xmlId === CHEST).toBe(left > 0);
  }
  expect(countOf(game.me(), Number(third))).toBe(before + 2);
});

it('once the last of a kind is used, the list stays where it is, and what has moved into the place is chosen', () => {
  give(SOULS, 30);
  open();
  const places = () => bag.grid.getData().array;
  const at = places().findIndex(thing => thing?.xmlId === SOULS);
  choose(SOULS);
  // Scrolled away from the top on purpose: at offset 0 a list that jumped back to its start would
  // pass unnoticed.
  bag.grid.scrollToIndex(2, true);
  // The neighbour after the souls is what should move into their place and be chosen.
  const before = [bag.grid.getScrollOffset().y, places()[at + 1]];
  expect(before[0]).toBeGreaterThan(0);
  bag.useAllOrDiscard();
  director.run(0.3);
  expect(countOf(game.me(), SOULS)).toBe(0);
  expect([bag.grid.getScrollOffset().y, bag.dataVo]).toEqual(before);
});

it('who taps on uses up the kind with which he began; another one after a pause, or once he has chosen it', () => {
  open();
  const counts = () => [PURSE, SACK].map(id => countOf(game.me(), id));
  // Sets up a round with exact counts. Answers come at once during the setup, and the wanted delay
  // starts after a second's rest, which parts this round from the taps of the last.
  const begin = (purses: number, late: number) => {
    game.late(0);
    const [purse, sack] = counts() as [number, number];
    give(PURSE, purses - purse);
    give(SACK, 9 - sack);
    bag.initList();
    choose(PURSE);
    director.run(1);
    game.late(late);
  };
  // Taps alternate between the two buttons, beginning with `button`; what is left of purses and
  // sacks is answered.
  const taps = (button: Node, times: number, pause: number, next = button) => {
    for (let i = 0; i < times; i++) {
      tap(i % 2 ? next : button);
      director.run(pause);
    }
    return counts();
  };
  for (const late of [0.05, 0.15, 0.3, 0.8])
    for (const pause of [0.2, 0.35, 0.5])
      for (const button of [bag.useAll, bag.useOne])
        for (const next of [button, bag.useAll]) {
          // The first of eight taps uses up the single purse. The other seven come while the sacks
          // have moved into its place and must leave all nine.
          begin(1, late);
          expect(taps(button, 8, pause, next), `${pause} s apart, answers after ${late} s`).toEqual([0, 9]);
        }
  // The answer comes at 0.8 s and the second tap at 0.9 s, just 0.1 s after the sacks moved up, so
  // it is ignored. The third follows 1.5 s after the second and uses all nine.
  begin(1, 0.8);
  expect(taps(bag.useAll, 2, 0.9), 'it has only just come').toEqual([0, 9]);
  director.run(0.6);
  expect(taps(bag.useAll, 1, 1)).toEqual([0, 0]);

  begin(1, 0.15);
  taps(bag.useAll, 2, 0.2);
  // It stands first by now
  tap(bag.grid.node.getComponentInChildren(BagItem)!.node);
  // Tapping the cell counts as a choice of the sacks, so no pause is needed before they are used.
  expect(taps(bag.useAll, 1, 0.2)).toEqual([0, 0]);

  // The guard must not swallow wanted taps: twenty taps on twenty purses use one each.
  begin(20, 0.15);
  expect(taps(bag.useOne, 20, 0.2)).toEqual([0, 9]);
});

it('who taps on through the award for the last of a kind leaves the next kind alone', () => {
  award.mockRestore();
  for (const late of [0.05, 0.8])
    for (const pause of [0.35, 0.37, 0.5, 0.65]) {
      game.late(0);
      give(PURSE, 1 - countOf(game.me(), PURSE));
      give(SACK, 9 - countOf(game.me(), SACK));
      open();
      choose(PURSE);
      // The place is kept, not the button, so that the touches land on whatever lies on top there,
      // the award included.
      const { x, y } = bag.useAll.toWorld(0, 0);
      director.run(1);
      game.late(late);
      for (let i = 0; i < 15; i++) {
        touch.begin(1, x, y);
        touch.end(1);
        director.run(pause);
      }
      const left = [PURSE, SACK].map(id => countOf(game.me(), id));
      expect(left, `${pause} s apart, answers after ${late} s`).toEqual([0, 9]);
      gameContext.closePanel(bag.node);
      // Lets what is still under way come to its end before the next round sets its counts.
      director.run(3);
    }
});

it('what is chosen before the award for another kind comes can be used as soon as that is closed', () => {
  award.mockRestore();
  for (const id of [PURSE, SACK]) give(id, 2);
  open();
  choose(PURSE);
  director.run(1);
  game.late(0.8);
  tap(bag.useOne);
  // The answer for the purse is still out for 0.8 s, so this choice is made before its award
  // appears.
  choose(SACK);
  director.run(1.5);
  const before = countOf(game.me(), SACK);
  const { x, y } = bag.useOne.toWorld(0, 0);
  // The first touch closes the award and the second uses one sack, hence one less and not two.
  for (let i = 0; i < 2; i++) {
    touch.begin(1, x, y);
    touch.end(1);
    director.run(0.5);
  }
  expect(countOf(game.me(), SACK)).toBe(before - 1);
});

it('too few pieces are refused before anything is sent, enough of them become a hero', () => {
  give(SOULS, 29);
  open();
  choose(SOULS);
  bag.useAllOrDiscard();
  expect(toast).toHaveBeenLastCalledWith(Lang[100705]);
  // 29 + 32 = 61 pieces make two sets of 30: two heroes more, and one piece left.
  give(SOULS, 32);
  const heroes = packageData.getAllGeneralList().length;
  bag.useAllOrDiscard();
  expect([countOf(game.me(), SOULS), packageData.getAllGeneralList().length]).toEqual([1, heroes + 2]);
});

it('a thing that goes off leaves the list, and what has taken its place is not used by the tap for it', () => {
  // Only the date is faked; the other timers keep running.
  vi.useFakeTimers({ now: Date.now(), toFake: ['Date'] });
  for (const id of [PURSE, LIMITED, DAILY]) give(id, 1);
  const { validity } = modelData.getItemXmlInfo(LIMITED)!;
  // Set back so that gain time plus validity lies 3 s ahead. The jump of 4 s below then carries
  // the clock past the end.
  packageData.findItemVoByXmlId(LIMITED)!.gainTime = game.world.seconds() - validity + 3;
  open();
  choose(LIMITED);
  const count = things().length;
  expect(bag.time.node.active).toBe(true);
  vi.setSystemTime(Date.now() + 4000);
  const { x, y } = bag.useOne.toWorld(0, 0);
  // The finger goes down on the limited thing and is held while that leaves the list. On release
  // the daily one is in its place and must stay unused.
  touch.begin(1, x, y);
  director.run(2.5);
  touch.end(1);
  expect([things().length, bag.dataVo?.xmlId]).toEqual([count - 1, DAILY]);
  expect([PURSE, DAILY].map(id => countOf(game.me(), id))).toEqual([1, 1]);
});

it('worn pieces can be left out, in each tab by itself', () => {
  open();
  bag.onClickToggleHandler(undefined, 3);
  const all = things().length;
  bag.filterWorn();
  expect(things().length).toBeLessThan(all);
  expect(things().every(thing => !(thing as { status: number }).status)).toBe(true);
  // The filter was switched on in tab 3; tab 4 must still show it off.
  bag.onClickToggleHandler(undefined, 4);
  expect(bag.filter.isChecked).toBe(false);
});

it('a worn piece tells how much of its suit is worn and which bonuses work, a free one nothing', () => {
  const { TAVRIN_GREEN: works, TAVRIN_RED: waits } = ColorType;
  for (const [status, worn, colors] of [
    // Its hero wears one piece of another suit
    [1, 5, [works, works, waits]],
    [0, 0, [waits, waits, waits]],
  ] as const) {
    // All pieces of one suit, from which the loop takes one that is worn and one that is free.
    const pieces = packageData.equipList.filter(({ xmlInfo }) => xmlInfo.suitId === 1);
    const panel = game.open('showEquipDetailsUI', pieces.find(equip => equip.status === status)!);
    expect(panel.pieces.getData().array.filter(({ state }) => state)).toHaveLength(worn);
    // Colours tell the state of a bonus: green where it works, red where it still waits for more
    // pieces.
    expect(panel.bonusTexts.slice(0, 3).map(({ node }) => node.color)).toEqual(colors);
    expect(panel.bonusTexts[0]!.string).toMatch(/^2件套 +攻击 : 2.00%/);
    gameContext.closePanel(panel.node);
  }
});
