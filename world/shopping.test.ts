/*
 * Sends purchases that have to fail to one shared desk and expects the exact refusal code each
 * time, with the backpack left as it was.
 */
import { expect, it } from 'vitest';
import type { CommandName } from '~/net/cmdConfig';
import type { Player } from './player';
import { desk } from './testing';

const here = desk();

it.each<[string, name: CommandName, body: object, me: Partial<Player>, result: number]>([
  ['less than one', 'shop_Buy', { id: 20_016, num: -5 }, {}, -1],
  ['more than a thousand', 'shop_Buy', { id: 20_016, num: 1001 }, {}, -1],
  ['no row', 'shop_Buy', { id: 7, num: 1 }, {}, -1],
  ['a shop that is still locked', 'shop_Buy', { id: 801, num: 1 }, { level: 64, emperorPoint: 900 }, -1],
  ['too little money', 'shop_Buy', { id: 20_016, num: 2 }, { diamond: 199 }, -1000],
  ['no legion', 'buyCorpsShop', { location: 0 }, { corpsId: 0 }, -1],
  ['a good beyond the shelf', 'buyCorpsShop', { location: 9 }, { corpsId: 1, corpsContribution: 9999 }, -1],
  ['a VIP level ahead', 'buySuperKac', { kacId: 5 }, { vipLv: 4, diamond: 9999 }, -1],
])('refuses %s, and nothing has changed', (_, name, body, me, result) => {
  // Nothing is reset between rows, so each one sets the fields its own refusal depends on.
  Object.assign(here.me, me);
  // A copy, because a list changed in place would equal itself afterwards.
  const before = structuredClone(here.me.backpackList);
  expect(here.ask(name, body)).toBe(result);
  expect(here.me.backpackList).toEqual(before);
});
