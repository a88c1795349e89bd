import { expect, test } from 'vitest';
import { type Material, materials } from './materials';
import { stuffOf, symbolsOf } from './resolve';

const nameOf = (made: Material) => Object.entries(materials).find(([, tones]) => tones === made)?.[0];

test.each([
  // Coins and gems, as in the header
  ['icon/item/money', 'gold'],
  ['icon/item/gold', 'gem'],
  // By the symbol: a leather boot, a wooden staff that enchants, a sword
  ['icon/item/shoes', 'leather'],
  ['icon/item/wizard-staff', 'magic'],
  ['icon/item/broadsword', 'steel'],
  // A word of the path decides, whatever the symbol
  ['icon/item/stone-fire', 'fire'],
  ['icon/gem/life-9', 'leaf'],
  ['icon/equip/ice-big-diamond-ring', 'ice'],
  // Neighbours of a family without a stuff differ
  ['icon/rune/1', 'fire'],
  ['icon/rune/11', 'ice'],
])('%s is made of %s', (path, made) => {
  expect(nameOf(stuffOf(path, symbolsOf(path)).main)).toBe(made);
});

test('what is inside a chest has its own colour', () => {
  const path = 'icon/item/chest+gem';
  const { main, corner } = stuffOf(path, symbolsOf(path));
  expect([main, corner].map(nameOf)).toEqual(['wood', 'gem']);
});
