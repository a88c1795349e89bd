/*
 * Checks five kinds of random draw against the chances that the data tables give for them. Each
 * case brings its weighted rows and a function that draws once and returns the id of a row. The
 * shared body counts the ids of 10,000 draws and compares their percentages with what chances
 * makes of the rows. A fixed seed stands in for Math.random, so the counts do not depend on real
 * chance.
 */
import { expect, test, vi } from 'vitest';
import { oddsOf } from '~/data/events/jackpots';
import { chances } from '~/data/events/odds';
import { modes, prizesOf } from '~/data/events/roulette';
import { patternsOf } from '~/data/events/talents';
import { treasurePrizes } from '~/data/events/treasures';
import modelData from '~/data/modelData';
import { seeded } from '~/engine/random';
import { desk } from '../testing';
import { turnWheel } from './roulette';
import { setEvent } from './schedule';
import { talents } from './talents';
import { drawTreasure } from './treasures';
import { draw } from './verbs';

const here = desk('max');
const DRAWS = 10_000;

test.each<[name: string, rows: () => { id: number; weight?: number }[], draw: () => number]>([
  ['the wheel of fortune', () => prizesOf(modes[0]), () => turnWheel(here.me, modes[0], here.world).id],
  ['the great wheel', () => prizesOf(modes[1]), () => turnWheel(here.me, modes[1], here.world).id],
  ['draws for spending', treasurePrizes, () => drawTreasure(here.me, here.world).id!],
  [
    'shots at a goal',
    () => patternsOf(1),
    // All groups have the same odds
    () => 100 + (talents.talentRewardActivity!(here.me, { times: 1 }, here.world)!.index! % 100),
  ],
  [
    'the jackpot',
    () => oddsOf(modelData.getGamebleById(1)!),
    () => draw(oddsOf(modelData.getGamebleById(1)!)).id,
  ],
])('%s keeps to the odds that its rules tell', (_, rows, drawOne) => {
  for (const type of [57, 58]) setEvent(here.world, type, { days: 3 });
  // Stubbed, so that none of the many draws does the work of saving.
  vi.spyOn(here.world, 'save').mockImplementation(() => {});
  vi.spyOn(Math, 'random').mockImplementation(seeded(5));
  const drawn = new Map<number, number>();
  for (let i = 0; i < DRAWS; i++) {
    const id = drawOne();
    drawn.set(id, (drawn.get(id) ?? 0) + 1);
  }
  vi.restoreAllMocks();
  // A row without a weight counts as 0. The tolerance is in percentage points: for a chance of 20,
  // from 1,851 to 2,149 hits pass.
  for (const { id, chance } of chances(rows().map(row => ({ ...row, weight: row.weight ?? 0 }))))
    expect(Math.abs((100 * (drawn.get(id) ?? 0)) / DRAWS - chance)).toBeLessThan(1.5);
});
