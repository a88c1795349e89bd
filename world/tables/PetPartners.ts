/*
 * Turns pairs of pets into bond rows whose attributes are lists with one value for each star
 * level.
 */
import type { PetPartnerRow } from '~/data/rows';
import { neat, range, table } from './kit';
import { TOP_STAR } from './PetIntensifys';

const pairs: [name: string, first: number, second: number][] = [
  ['林间小径', 1, 2],
  ['蘑菇汤', 3, 7],
  ['狼嚎', 4, 9],
  ['夜行人', 5, 6],
  ['山林之王', 7, 10],
  ['云上', 6, 8],
  ['黎明', 1, 11],
  ['龙与少年', 2, 12],
  ['昼与夜', 11, 13],
];

/**
 * Level 0 already counts: a first value of 20 runs from 20 to 140 in seven steps, before neat
 * rounds them.
 */
const byStar = (first: number) =>
  range(0, TOP_STAR)
    .map(level => neat(first * (1 + level)))
    .join('|');

/** Bonds between two pets; values by the lower star level of the two. */
export default table<PetPartnerRow>(
  pairs.map(([name, ...partner], i) => ({
    id: i + 1,
    name,
    partner,
    phyAtk: byStar(20),
    magAtk: byStar(20),
    phyDef: byStar(8),
    magDef: byStar(8),
    hpMax: byStar(200),
  })),
);
