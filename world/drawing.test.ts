/*
 * Checks drawing by its results: the shares of the stars over many draws, what a draw costs, and
 * that a clock before the opening day does no harm. The tests share one player, and each sets the
 * diamonds or things that it needs. `ranks` draws by the command and answers the stars, or an
 * empty list for a refusal.
 */
import { expect, it, vi } from 'vitest';
import { DrawType } from '~/data/draws';
import { infoOf } from '~/data/itemKinds';
import { seeded } from '~/engine/random';
import { drawing } from './commands/drawing';
import { Counts } from './tables/Tasks';
import { desk } from './testing';

const here = desk('new');
const ranks = (type: number, num: number) => {
  const reply = here.ask('recruitSend', { type, num });
  return typeof reply === 'number' ? [] : reply.rewardList.map(({ itemId }) => infoOf(itemId)!.star!);
};

it.each([
  [DrawType.Hero, { 2: 46, 3: 36, 4: 12, 5: 6 }],
  [DrawType.GearDiamonds, { 4: 40, 5: 50, 6: 8, 7: 2 }],
])('keeps to the odds that the rules tell over 10,000 draws (%i)', (type, shares) => {
  // A fixed seed makes the 10,000 draws the same in every run, so the test cannot fail by chance.
  vi.spyOn(Math, 'random').mockImplementation(seeded(7));
  here.me.diamond = 1e8;
  here.me.backpackList = [20015, 20016].map(itemId => ({ itemId, num: 10_000, gainTime: 0 }));
  const drawn = Array.from({ length: 1000 }, () => {
    const reply = drawing.recruitSend!(here.me, { type, num: 10 }, here.world);
    return reply!.rewardList!.map(({ itemId }) => infoOf(itemId!)!.star!);
  }).flat();
  vi.restoreAllMocks();
  expect(drawn).toHaveLength(10_000);
  for (const [star, share] of Object.entries(shares)) {
    // Of 10,000 draws a hundredth of the count is the percentage: 4,600 found are 46, and anything
    // between 44 and 48 passes.
    const found = drawn.filter(one => one === Number(star)).length / 100;
    expect(Math.abs(found - share)).toBeLessThan(2);
  }
  const isForDiamonds = type % 2 === 0;
  // The remainder is 0 only for each tenth draw, so just those must have star 6 or more.
  if (isForDiamonds) expect(drawn.every((star, i) => (i + 1) % 10 || star >= 6)).toBe(true);
});

it('takes what it says: one draw of the day is free, also among ten', () => {
  const counters = () => [here.me.diamond, here.me.playerLog!.recruitGeneralFreeTimes];
  // Nine draws at 198 and 100 over. Ten draws with one of them free leave exactly 100, too little
  // for another.
  here.me.diamond = 9 * 198 + 100;
  const { coins } = here.me;
  const before = here.me.own.done[Counts.RECRUIT] ?? 0;
  expect(ranks(DrawType.HeroDiamonds, 10)).toHaveLength(10);
  expect(counters()).toEqual([100, 0]);
  expect([here.me.coins - coins, (here.me.own.done[Counts.RECRUIT] ?? 0) - before]).toEqual([10_000, 10]);
  expect(here.ask('recruitSend', { type: DrawType.HeroDiamonds, num: 1 })).toBe(-1000);
  expect(here.ask('recruitSend', { type: DrawType.HeroDiamonds, num: 11 })).toBeLessThan(0);
  expect(counters()).toEqual([100, 0]);
});

it('brings heroes also where the clock stands before the first day', () => {
  here.me.backpackList = [{ itemId: 20016, num: 10, gainTime: 0 }];
  // Puts the opening three days ahead of the clock.
  here.me.newServerTime = here.world.seconds() + 3 * 86_400;
  expect(ranks(DrawType.Hero, 10)).toHaveLength(10);
});
