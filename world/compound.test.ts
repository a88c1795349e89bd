/*
 * Sends compoundSend and decompose for one player that the tests share, and compares the reply,
 * the coins paid and the pieces left. `give` puts things into the player's lists and answers their
 * ids, which go into a request; `made` sends it and boils the reply down to star, rarity and
 * number. Before each test heroes, equipment and coins are set anew, but other kinds of things are
 * not cleared there.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { infoOf } from '~/data/itemKinds';
import { desk } from './testing';
import { countOf, giveOne, type Kind, piecesOf, single } from './things';

const here = desk('new');
const COINS = 10_001;
const RICH = 1e8;

/** Gives so many of each id and answers the ids of the pieces, one for each. */
function give(things: { [id: number]: number }): number[] {
  // `fill` gets its value once, so each thing is given in a single call and its id then repeated:
  // { 4: 3, 5: 2 } makes five ids, three of them alike and two alike.
  return Object.entries(things).flatMap(([id, num]) =>
    Array<number>(num).fill(giveOne(here.me, Number(id), num).id),
  );
}

/** What came of it, as star and rarity; or the refusal. */
function made(request: Parameters<typeof here.ask<'compoundSend'>>[1]) {
  const reply = here.ask('compoundSend', request);
  // A refusal is a plain number and is handed on as it is, so that a row of the tables can expect
  // -3 where another expects a list.
  if (typeof reply === 'number') return reply;
  return reply.itemVoList.map(({ itemId, num }) => {
    const { star = 0, rarity } = infoOf(itemId)!;
    return [star, rarity, num];
  });
}

beforeEach(() => {
  Object.assign(here.me, { generalList: [], equipmentList: [], coins: RICH });
  // Not critical, and the first of what is possible
  vi.spyOn(Math, 'random').mockReturnValue(0.2);
});

describe('what the player puts together', () => {
  // Heroes 4 and 5 have star 3, 1 has star 4, 8 star 7; equipment 303xx star 3, 31701 and on rarity 1, 31901 rarity 3
  it.each([
    ['five heroes of a star, among them a stack', 1, { 4: 3, 5: 2 }, [[4, 0, 1]], 30_000],
    ['too few', 1, { 4: 4 }, -3, 0],
    ['nothing', 1, {}, -1, 0],
    ['heroes of two stars', 1, { 4: 4, 1: 1 }, -2, 0],
    ['heroes of the best star', 1, { 8: 5 }, -2, 0],
    ['five pieces of equipment', 2, { 30301: 5 }, [[4, 0, 1]], 30_000],
    ['three excellent pieces', 9, { 31701: 3 }, [[7, 2, 1]], 2_000_000],
  ])('%s', (_, type, things, outcome, fee) => {
    expect(made({ action: 0, type, ids: give(things) })).toEqual(outcome);
    // The purse began at RICH, so the difference is the fee. The refused rows expect 0: a refusal
    // must not cost anything.
    expect(RICH - here.me.coins).toBe(fee);
  });

  it('counts one id in several places against its stack, and takes nothing that serves', () => {
    const [id] = give({ 4: 4 });
    // The stack holds four, yet its id is named five times. Each mention alone would pass, so the
    // mentions of one id must be added up.
    expect(made({ action: 0, type: 1, ids: Array(5).fill(id) })).toBe(-3);
    const [other] = give({ 5: 1 });
    // With status 1 the hero serves. Only the four of the stack are left to take, and the answer
    // is the one for too few.
    here.me.generalList.find(hero => hero.id === other)!.status = 1;
    expect(made({ action: 0, type: 1, ids: [id, id, id, id, other] })).toBe(-3);
    expect(countOf(here.me, 4)).toBe(4);
  });

  it('gives back what had been spent on them, and two things when it is critical', () => {
    vi.mocked(Math.random).mockReturnValue(0);
    const ids = give({ 6: 5 });
    const trained = here.me.generalList[0]!;
    // Makes the first stack a single hero of level 10, for whom something was spent.
    Object.assign(trained, { level: 10, num: 1 });
    // From index 1 on the ids are those of the second stack, so the trained hero goes in together
    // with four untrained ones.
    ids.fill(give({ 7: 4 })[0]!, 1);
    const before = countOf(here.me, 10_004);
    const reply = here.ask('compoundSend', { action: 0, type: 1, ids });
    expect(reply).toMatchObject({ critFlag: 1, itemVoList: [{ num: 2 }, { itemId: 10_004 }] });
    expect(countOf(here.me, 10_004)).toBeGreaterThan(before);
  });
});

describe('many at once', () => {
  // The last number is what remains: 17 pieces less 3 × 5 leave 2, while four joins would need 20.
  // The 255 pieces are enough for 51 joins, so that row meets the limit and not a lack of pieces.
  it.each([
    ['equipment', { type: 2, star: 3, num: 3 }, { 30301: 17 }, [[4, 0, 3]], 90_000, 2],
    ['more than there is', { type: 2, star: 3, num: 4 }, { 30301: 17 }, -5000, 0, 17],
    ['none', { type: 2, star: 3, num: 0 }, { 30301: 17 }, -3, 0, 17],
    ['more than fifty', { type: 2, star: 3, num: 51 }, { 30301: 255 }, -3, 0, 255],
    ['a star that is joined one by one', { type: 2, star: 6, num: 1 }, { 30601: 5 }, -1, 0, 5],
    ['runic experience', { type: 3, star: 20_033, num: 2 }, { 20033: 11 }, [[4, 0, 2]], 60_000, 1],
    ['its last star', { type: 3, star: 20_035, num: 1 }, { 20035: 5 }, [[6, 0, 1]], 300_000, 0],
  ])('%s', (_, request, things, outcome, fee, left) => {
    give(things);
    expect(made({ action: 1, ...request })).toEqual(outcome);
    expect(RICH - here.me.coins).toBe(fee);
    expect(countOf(here.me, Number(Object.keys(things)[0]))).toBe(left);
  });

  it('costs coins', () => {
    // One coin less than three joins cost at 30,000 each.
    here.me.coins = 89_999;
    give({ 30301: 15 });
    expect(made({ action: 1, type: 2, star: 3, num: 3 })).toBe(-1000);
    expect(countOf(here.me, COINS)).toBe(89_999);
  });
});

it('joins four stones of the formation, but none that was melted', () => {
  const [id] = give({ 65103: 5 });
  const join = () => here.ask('compoundSend', { action: 1, type: 10, star: 65_103, num: 1 });
  // Of the five stones one is now melted, which leaves four for the first join and none for the
  // second. The melted one must still be there at the end.
  Object.assign(single(here.me, 10, id!)!, { secondaryAttr1: 65_803 });
  expect([join(), join()]).toMatchObject([{ itemVoList: [{ itemId: 65_104, num: 1 }] }, -1]);
  expect(piecesOf(here.me, 10).find(stone => stone.id === id)).toMatchObject({ secondaryAttr1: 65_803 });
});

describe('breaking up', () => {
  it.each<[string, Kind, number, object]>([
    ['a hero', 4, 8, {}],
    ['equipment', 3, 30_701, {}],
    ['a rune', 5, 80_701, {}],
    ['a relic', 9, 52_001, {}],
    ['a dragon ball', 12, 90_071, {}],
    ['a magic weapon', 13, 53_001, {}],
  ])('%s gives its material for a fee', (_, type, id) => {
    const ids = give({ [id]: 2 });
    const reply = here.ask('decompose', { type, ids });
    expect(reply).toMatchObject({ itemVoList: [{ num: expect.any(Number) }] });
    // Both pieces have the same id in the request, and both must be gone.
    expect([countOf(here.me, id), here.me.coins < RICH]).toEqual([0, true]);
  });

  it('leaves what was refined, and what serves', () => {
    const ids = give({ 30701: 1 });
    const [piece] = piecesOf(here.me, 3);
    Object.assign(piece!, { enchantLevel: 1 });
    expect(here.ask('decompose', { type: 3, ids })).toBe(-1);
    // The enchantment is taken back first, so that the second refusal can come from the status
    // alone.
    Object.assign(piece!, { enchantLevel: 0, status: 1 });
    expect(here.ask('decompose', { type: 3, ids })).toBe(-1);
    expect(here.me.coins).toBe(RICH);
  });
});
