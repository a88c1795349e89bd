/*
 * Checks what becomes of things in the bag: how they are used, discarded or refused, and how gifts
 * are told to the game. As a rule a test puts things in with giveOne, sends a request through the
 * desk, and compares the answer or the count that is left. `use` turns an answer into short texts,
 * so that a whole outcome fits on one line.
 */
import { expect, it } from 'vitest';
import modelData from '~/data/modelData';
import { toShow } from '~/data/server/rewards';
import { decode, encode } from '~/net/codec';
import { turnsOf } from './shared/runs';
import { tables } from './tables';
import { desk } from './testing';
import { countOf, giveOne, single } from './things';
import { revoltTurns, wildBossTurns } from './turns';

const here = desk();

/** What the use of an item gives, "id×count", or the result with which it is refused. */
function use(itemId: number, num: number): string[] | number {
  const answer = here.ask('useItemSend', { itemId, num });
  if (typeof answer === 'number') return answer;
  return answer.itemVoList.map(line => `${line.itemId}×${line.num}`);
}

it.each<[string, item: number, owned: number, num: number, given: string[] | number]>([
  ['opens several at once', 20001, 3, 2, ['10001×20000']],
  ['gives the chosen thing', 20052, 2, -2, ['30702×1']],
  ['has no fourth choice', 20052, 2, -4, -1],
  ['opens only one a time', 20906, 2, 2, -1],
  ['joins whole sets only', 20094, 40, 40, -1],
  ['opens no more than there are', 20001, 1, 2, -1000],
  ['leaves keepsakes alone', 20701, 1, 1, -6000],
])('%s', (_, item, owned, num, given) => {
  giveOne(here.me, item, owned);
  expect(use(item, num)).toEqual(given);
  // A negative num picks a choice and still uses up one item: 2 - max(1, -2) leaves 1. The bag
  // must hold none of the item beforehand, as the count is compared with `owned` alone.
  if (typeof given !== 'number') expect(countOf(here.me, item)).toBe(owned - Math.max(1, num));
});

it('counts turns and points, which are no things', () => {
  const before = [here.me.playerLog!.arenaRemainDareTimes, here.me.totalRecharge];
  for (const item of [20030, 20068, 20086, 20162, 22224]) {
    giveOne(here.me, item, 2);
    expect(use(item, 2)).toEqual([]);
  }
  // Two of each item were used, so a single one adds one turn or 10 to totalRecharge.
  expect([here.me.playerLog!.arenaRemainDareTimes, here.me.totalRecharge]).toEqual([
    before[0]! + 2,
    before[1]! + 20,
  ]);
  expect(here.me.own.gained).toEqual({ wish: 20 });
  const full = [revoltTurns(), wildBossTurns()];
  // Turns from items come on top of a full count, so two of them lead to most + 2.
  expect(full.map(turns => turnsOf(here.me, turns, here.world.seconds()).count)).toEqual(
    full.map(({ most }) => most + 2),
  );
});

it('opens the daily supplies once a day', () => {
  giveOne(here.me, 20906, 2);
  // Two are in the bag, so the second refusal comes from the limit of the day and not from a lack
  // of supplies.
  expect([use(20906, 1), use(20906, 1)]).toEqual([['10001×20000', '10004×5000'], -1002]);
});

it('throws away only what may be thrown away', () => {
  giveOne(here.me, 20135, 2);
  expect(here.ask('discardItem', { itemId: 20135, num: 1 })).toEqual({});
  expect(countOf(here.me, 20135)).toBe(1);
  expect(here.ask('discardItem', { itemId: 20112, num: 1 })).toBe(-1);
});

it('draws what a chest promises, and heroes for whole sets of their souls', () => {
  // parseInt stops at the ×, so "30702×1" is read as the id 30702.
  const stars = (lines: string[] | number) =>
    (lines as string[]).map(line => modelData.getHeroXmlInfo(Number.parseInt(line, 10))?.star);
  giveOne(here.me, 20803, 2);
  expect(stars(use(20803, 2))).toEqual([4, 4]);
  giveOne(here.me, 20094, 60);
  // Sixty souls make two heroes, thirty for each, which is why forty are refused above.
  expect(stars(use(20094, 60))).toEqual([3, 3]);
});

it('tells whatever it gives so that the game can show it', () => {
  const { Items, Equipments, Generals, Runes, Gems, Deeds, Relics } = tables;
  const { MatrixStones, Magics, DragonBalls, MagicWeapons } = tables;
  const kinds = [Items, Equipments, Generals, Runes, Gems, Deeds, Relics, MatrixStones, Magics, DragonBalls];
  const ids = [...kinds, MagicWeapons].map(table => Object.values<{ id: number }>(table)[0]!.id);
  const itemVoList = ids.map(id => giveOne(here.me, id, 1));
  // toShow gets the lines as they come out of the message format, not the objects that giveOne
  // made.
  const told = decode('useItemSendBack', encode('useItemSendBack', { itemVoList }));
  expect(toShow(told.itemVoList).map(({ xmlId }) => xmlId)).toEqual(ids);
});

it('refuses what has gone off', () => {
  giveOne(here.me, 20905, 1);
  // The item just given is the last in the list. Its gain time, in seconds, is set back by four
  // days.
  here.me.backpackList.at(-1)!.gainTime = here.world.seconds() - 4 * 86_400;
  expect(use(20905, 1)).toBe(-1);
});

it('keeps apart what the copies of a stack learn', () => {
  const skills = here.world.edit(here.me.userId, me => {
    const hero = single(
      me,
      4,
      me.generalList.find(one => one.num > 1)!.id,
    ) as (typeof me.generalList)[number];
    hero.skillLevel[0] = 9;
    // Were the skillLevel array shared between the copy that was split off and the rest of the
    // stack, the 9 would show up here as well.
    return me.generalList.at(-1)!.skillLevel[0];
  });
  expect(skills).toBe(1);
});
