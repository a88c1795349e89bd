/*
 * Checks which heroes and gear the bag offers for a place, in what order they are listed, and
 * which copies are used up first. Small tables are loaded into modelData, and each test fills the
 * shared stores and slots by hand, then asks the list functions or the sockets what they offer.
 * Stores, slots, aides and owner are module state, so beforeEach resets them before every test and
 * afterAll gives owner its own functions back. Most expectations compare ids or kinds in exact
 * order, so a change to a sort shows up here.
 */
import { afterAll, beforeEach, describe, expect, test } from 'vitest';
import { copiesFor } from '~/data/growth/hero';
import { bestOffer, canImprove } from '~/data/kit/socket';
import modelData from '~/data/modelData';
import type RoleVo from '~/data/player/RoleVo';
import runeData from '~/data/player/RuneData';
import type { TablesRecord } from '~/data/rows';
import {
  assistantSockets,
  equipSockets,
  gemSockets,
  heroSockets,
  magicSockets,
  runeSockets,
} from '~/data/sockets';
import { owner } from '~/data/vo/owner';
import type RuneVo from '~/data/vo/RuneVo';
import * as equipLists from './equipLists';
import { aides, slots } from './formation';
import * as gearLists from './gearLists';
import { getCanUseFirstGemId, getGemVoAll } from './gemLists';
import * as heroLists from './heroLists';
import { apartRune, getRuneListBest } from './runeLists';
import { dragonBalls, equips, gems, heroes, magics, relics, runes } from './stores';

/** Heroes 11 to 16 stand in the front row, 21 and 22 at the back; 111 is a changed form of 11. */
const general = (id: number, type2: number, more = {}) => ({
  id,
  name: `h${id}`,
  star: 5,
  rarity: 2,
  type2,
  ...more,
});
/**
 * Only 31 has a decompose value and only it has 3 stars, which the tests on giving up and
 * compounding heroes rely on.
 */
const generals = [
  ...[11, 12, 13, 14, 15, 16].map(id => general(id, 1)),
  general(21, 3),
  general(22, 3),
  general(111, 1, { srcId: 11 }),
  general(31, 2, { star: 3, decompose: '2_10001_1' }),
];
const keyed = <Row extends { id: number }>(rows: Row[]) => Object.fromEntries(rows.map(row => [row.id, row]));
/**
 * Just the rows the tests need. The attribute of a gem is a number in some rows and text in
 * others, and gems 1 and 3 must still count as having the same one. Equipment 302 and relic 42 are
 * changed forms, tied to 301 and 41 by srcId.
 */
const tables = {
  Generals: keyed(generals),
  Equipments: keyed([
    { id: 301, star: 4, rarity: 1, type: 1, suitId: 9 },
    { id: 302, star: 4, rarity: 1, type: 1, srcId: 301, suitId: 9 },
    { id: 303, star: 5, rarity: 0, type: 1, needOfficerLv: 3 },
    { id: 304, star: 4, rarity: 1, type: 2, suitId: 9 },
  ]),
  Gems: keyed([
    { id: 1, gemType: 3, score: 10, star: 1, attribute: 10031 },
    { id: 2, gemType: 1, score: 10, star: 1, attribute: '10022,10028' },
    { id: 3, gemType: 3, score: 30, star: 3, attribute: '10031' },
    { id: 5, gemType: 5, score: 99, star: 5, attribute: 10021 },
  ]),
  Runes: keyed([
    { id: 81, star: 4, attribute: '10025' },
    { id: 82, star: 5, attribute: '10025' },
    { id: 83, star: 5, attribute: '10037' },
  ]),
  Magics: keyed([1, 2, 3, 4].map(type => ({ id: type, type, level: 2 }))),
  DragonBalls: keyed([
    { id: 91, type: 1, star: 3 },
    { id: 92, type: 1, star: 4 },
    { id: 93, type: 2, star: 7 },
  ]),
  Relics: keyed([
    { id: 41, star: 5, srcId: 41 },
    { id: 42, star: 5, srcId: 41, fetterHero: 0 },
  ]),
  Compounds: { 2: { id: 2, compoundExpend: 500 } },
  Configs: {
    10037: { value: '1|1|1|1|9' },
    10042: { value: '1|1|1|1|1|1|1|1|1|1|1|5' },
    10060: { value: '1|1|9' },
    10061: { value: '1|1|1' },
    10307: { value: '10_2|20_1|30_1|40_1' },
  },
};

/**
 * The money equals the compounding price exactly, so a price higher by one is already too much.
 */
const role = { title: 5, money: 500, level: 50 };
/**
 * A shallow copy, taken while the module loads and so before beforeEach replaces the functions on
 * owner.
 */
const before = { ...owner };
let helpers: number[];

beforeEach(() => {
  // Some tests change rows, such as compoundExpend or offerExp. A fresh clone each time keeps
  // those changes out of the shared tables and the next test.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
  for (const store of [heroes, equips, gems, runes, magics, dragonBalls, relics, slots]) store.fill();
  // Emptied in place, because an imported array cannot be reassigned and formation must go on
  // seeing the same one.
  aides.length = 0;
  helpers = [];
  // The assistants function reads the variable when it is called, so a test may assign a new array
  // to helpers later on.
  Object.assign(owner, { role: () => role as RoleVo, assistants: () => helpers, functionOpen: () => true });
});
afterAll(() => Object.assign(owner, before));

/** Puts heroes into the formation, 0 for an empty slot; their ids are their kinds'. */
function stand(...ids: number[]): void {
  // Status 1 marks a hero as in use. A 0 creates no hero, but still gets its slot below, so that
  // locations match the argument positions.
  for (const id of ids) if (id) heroes.add({ id, generalXmlId: id, status: 1 });
  slots.fill(ids.map((generalId, location) => ({ location, generalId })));
}
/**
 * Ids run from 900 in the order given and no status is set, so these heroes are free. A second
 * call within one test would use the same ids again.
 */
const free = (...kinds: number[]) =>
  kinds.forEach((generalXmlId, at) => void heroes.add({ id: 900 + at, generalXmlId }));
const kindsOf = (list: { xmlId: number }[]) => list.map(vo => vo.xmlId);

describe('heroes for the formation', () => {
  // Each row holds the title, the formation, the location asked about, the free kinds and the
  // kinds expected. In the first, 11, 12 and 13 fill the front row, so 14 is refused at empty
  // location 3; in the second, 14 itself leaves that location, so 15 may come in.
  test.each([
    ['a full row bars more of it from an empty slot', [11, 12, 13, 0, 21], 3, [14, 22], [22]],
    ['a hero of the full row may be replaced by one', [11, 12, 13, 14, 21], 3, [15, 22], [15, 22]],
    ['kinds that stand elsewhere are out, in any form', [11, 0, 21, 0, 0], 1, [11, 111, 21, 12], [12]],
    ['another copy may take the place of its own kind', [11, 12, 0, 0, 0], 0, [111, 12, 13], [111, 13]],
    ['a copy of a hero beyond a full row stays out', [11, 12, 13, 0, 21], 3, [21, 22], [22]],
  ])('%s', (_, formation, location, offered, expected) => {
    stand(...formation);
    free(...offered);
    // The default sort compares numbers as text, which puts 111 before 13, and the expected lists
    // are written in that order.
    expect(kindsOf(heroLists.listHeroStance(location)).sort()).toEqual(expected);
  });

  test('assistants and aides are not offered again', () => {
    stand(11, 0, 0, 0, 0);
    free(12, 12, 13, 13, 14);
    // Hero 900 is an assistant and 902 an aide. Their second copies, 901 and 903, are barred too,
    // because the whole kind is taken, which leaves only 14. The zeros stand for empty places and
    // must do no harm.
    helpers = [0, 900];
    aides.push(0, heroes.find(902)!);
    expect(kindsOf(heroLists.listHeroStance(1))).toEqual([14]);
    expect(heroLists.judgeHeroUnOn(0, [heroes.find(901)!])).toBe(false);
  });

  test('a slot lights for a hero only once the title opens it', () => {
    stand(11, 0, 0, 0, 0);
    free(21);
    // Location 0 already holds hero 11 and location 1 is empty and open. Location 4 is empty as
    // well, but the title does not open it yet.
    const lit = [0, 1, 4].map(location => canImprove(heroSockets, { location, position: 0 }));
    expect(lit).toEqual([false, true, false]);
  });

  test('the last assistant slots open with the strength of the formation', () => {
    stand(11, 21, 0, 0, 0);
    free(12);
    const lit = (position: number) => canImprove(assistantSockets, { location: 0, position });
    expect([lit(0), lit(11), lit(12)]).toEqual([true, true, false]);
    // One rebirth for each of the two standing heroes is enough for position 12, but not for 13.
    for (const id of [11, 21]) heroes.find(id)!.reincarnateLevel = 1;
    expect([lit(12), lit(13)]).toEqual([true, false]);
  });
});

describe('orders and names', () => {
  // Status 1 comes before status 4. Form 111 beats its base despite the base's awakening of 5, and
  // awakening 2 at level 1 beats awakening 1 at level 9.
  test('heroes in use come first, changed forms before their base, then what has grown', () => {
    heroes.fill([
      { id: 1, generalXmlId: 11, awakenLevel: 5 },
      { id: 2, generalXmlId: 111 },
      { id: 3, generalXmlId: 12, status: 4 },
      { id: 4, generalXmlId: 12, status: 1 },
      { id: 5, generalXmlId: 13, awakenLevel: 1, level: 9 },
      { id: 6, generalXmlId: 14, awakenLevel: 2, level: 1 },
    ]);
    expect(heroLists.generalRank([...heroes.list]).map(hero => hero.id)).toEqual([4, 3, 2, 1, 6, 5]);
  });

  // Columns are mode, intensify level, rebirths and the name. The rows with 4 and 1 show the parts
  // best: mode 3 drops the prefix, mode 2 drops the number, and no mode keeps both.
  test.each([
    [5, 9, 2, '入魔·甲'],
    [5, 3, 2, '神·甲+4'],
    [5, 9, 7, '魔皇·甲+9'],
    [6, 0, 0, '甲'],
    [6, 0, 1, '甲+9'],
    [3, 4, 1, '甲+4'],
    [2, 4, 1, '真·甲'],
    [undefined, 4, 1, '真·甲+4'],
  ])('a name in mode %s at %i and %i', (mode, intensify, reincarnate, name) => {
    expect(heroLists.getGeneralName('甲', mode, intensify, reincarnate)).toBe(name);
  });

  test('compounding needs five heroes of a star and the coins', () => {
    // A single stack of five is enough, so pieces are counted, not entries.
    heroes.fill([{ id: 1, generalXmlId: 31, num: 5 }]);
    expect(heroLists.judgeEquipAndHero(1)).toBe(true);
    modelData.getCompoundsById(2)!.compoundExpend = 501;
    expect(heroLists.judgeEquipAndHero(1)).toBe(false);
  });

  test('only what is free, untrained and worth something may be given up', () => {
    heroes.fill([
      { id: 1, generalXmlId: 31, status: 1 },
      { id: 2, generalXmlId: 31, num: 2 },
      { id: 3, generalXmlId: 31, awakenLevel: 1 },
      { id: 4, generalXmlId: 11 },
      { id: 5, generalXmlId: 31 },
    ]);
    // Hero 1 is in use, 3 is awakened, and 4 has other stars and nothing to decompose into. Hero 5
    // is the one named by the last argument. Stack 2 appears once for each piece.
    expect(heroLists.getAllKindsByStar(1, 3, 5).map(hero => hero.id)).toEqual([2, 2]);
    // Hero 1 was filled in first, yet stands last in the store's own list after the call.
    expect(heroes.list.at(-1)!.id).toBe(1);
  });
});

test('what the player has trained is used up last, but before what is out of print', () => {
  // Copy 1 is the changed form and has no training, copies 2 to 4 are the plain kind at levels 51,
  // 2 and 1. The order 4, 3, 2, 1 thus shows that rarity of form outweighs training. Without a
  // changed kind, copy 1 comes first.
  const copies = (kind: string, own: number, changed = own) => [
    { id: 1, [kind]: changed },
    { id: 2, [kind]: own, level: 51 },
    { id: 3, [kind]: own, level: 2 },
    { id: 4, [kind]: own, level: 1 },
  ];
  heroes.fill([{ id: 9, generalXmlId: 11, status: 1 }, ...copies('generalXmlId', 11, 111)] as never);
  equips.fill(copies('equipmentId', 301, 302) as never);
  relics.fill(copies('xmlId', 41, 42) as never);
  const ids = (list: readonly { id: number }[]) => list.map(({ id }) => id);
  expect(ids(copiesFor(heroes.find(9)!, heroes.list)), 'awakening').toEqual([4, 3, 2, 1]);
  // Asks for more pieces than there are and gets them all. The function returns ids already, so
  // they are not mapped.
  expect(equipLists.getEquipByStatus(0, 301, 9), 'breaking through').toEqual([4, 3, 2, 1]);
  expect(ids(gearLists.getAllFreeReliceByXmlId(41)), 'relics').toEqual([4, 3, 2, 1]);
  heroes.fill(copies('generalXmlId', 31) as never);
  expect(ids(heroLists.getAllKindsByStar(1)), 'breaking up').toEqual([1, 4, 3, 2]);
  runes.fill(copies('xmlId', 81).map(rune => ({ ...rune, num: 1 })) as never);
  // The four runes share one table row, so setting the value through rune 1 gives it to all of
  // them.
  runes.find(1)!.xmlInfo.offerExp = 5;
  expect(ids(runeData.reverseRuneEXPList().map(({ vo }) => vo as RuneVo)), 'feeding').toEqual([1, 4, 3, 2]);
});

describe('equipment', () => {
  test.each([
    ['nothing free', [], undefined, false],
    ['an empty place', [301], undefined, true],
    ['a changed form beats its base', [302], 301, true],
    ['a base never beats a changed form', [301], 302, false],
    ['a later candidate counts too', [301, 303], 302, true],
  ])('better for a position: %s', (_, offered, worn, better) => {
    equips.fill(offered.map((equipmentId, at) => ({ id: at + 1, equipmentId })));
    // Added after the fill, which would otherwise replace it. With nothing worn, the position is
    // passed as undefined.
    const now = worn && equips.add({ id: 99, equipmentId: worn, status: 1 });
    expect(equipLists.listEquipBest(0, now || undefined)).toBe(better);
  });

  test('the best piece is put on, unless it is worn already', () => {
    stand(11);
    equips.fill([301, 303, 302].map((equipmentId, at) => ({ id: at + 1, equipmentId })));
    const place = { location: 0, position: 0 };
    const best = bestOffer(equipSockets, place)!;
    expect(equipSockets.request(place, best.id)).toEqual(['equipEquipmentSend', { location: 0, ids: [2] }]);
    // Adding the same id again replaces the free piece with a worn one. What is left has 4 stars
    // against its 5, so nothing better can be offered.
    equips.add({ id: 2, equipmentId: 303, status: 1 });
    slots.find(0)!.equipment = [2];
    expect(bestOffer(equipSockets, place)).toBeUndefined();
  });

  test('one piece of the stack in hand is left out, and what is out of print is spared', () => {
    equips.fill([
      { id: 2, equipmentId: 302 },
      { id: 1, equipmentId: 301, num: 3 },
      { id: 3, equipmentId: 301, enchantLevel: 1 },
    ]);
    // A count of 0 asks for the number of pieces: 3 in the stack less the one in hand, plus the
    // changed form, makes 3. The refined piece is not counted.
    expect(equipLists.getEquipByStatus(1, 301, 0)).toBe(3);
    // Any other count returns ids. The stack alone can supply two, so the changed form is left
    // untouched.
    expect(equipLists.getEquipByStatus(1, 301, 2)).toEqual([1, 1]);
    expect([equipLists.listEquip(0).length, equipLists.listEquip(8).length]).toEqual([5, 0]);
    equips.add({ id: 1, equipmentId: 301, num: 2500 });
    // The new stack replaces the old one: 2499 without the piece in hand, plus the changed form.
    expect(equipLists.getEquipByStatus(1, 301, 0)).toBe(2500);
  });

  test('a suit shows what its wearer has on', () => {
    equips.fill([
      { id: 1, equipmentId: 301, status: 1 },
      { id: 2, equipmentId: 304 },
    ]);
    slots.fill([{ location: 0, generalId: 5, equipment: [1, 0] }]);
    const suit = (id: number) =>
      equipLists.getFetter(equips.find(id)!).map(({ xmlInfo, state }) => [xmlInfo.id, state]);
    expect(suit(1)).toEqual([
      [301, 1],
      [304, 0],
    ]);
    // Piece 2 has no wearer, so even 301 shows as not worn, although another hero has it on.
    expect(suit(2)).toEqual([
      [301, 0],
      [304, 0],
    ]);
    // Empty places in a slot are 0 too, so a piece with id 0 must not be taken for one that is
    // worn there.
    const shown = Object.assign(equips.find(2)!.copy(), { id: 0 });
    expect(equipLists.getFetter(shown).map(({ state }) => state)).toEqual([0, 0]);
    expect(equipSockets.worn({ location: 0, position: 0 })?.id).toBe(1);
  });
});

describe('clashes of gear', () => {
  const location = 0;

  test('two gems of a limited attribute keep a third out, but not from their own places', () => {
    gems.fill([
      { id: 1, xmlId: 1, status: 1, num: 1 },
      { id: 2, xmlId: 3, status: 1, num: 1 },
      { id: 3, xmlId: 3, num: 2 },
      { id: 4, xmlId: 2, num: 1 },
      { id: 5, xmlId: 5, num: 1 },
    ]);
    slots.fill([{ location, generalId: 1, gem: [1, 2, 0] }]);
    const offered = (index_gem: number) =>
      getGemVoAll(0, { index_stance: 0, index_gem }, true).map(gem => gem.id);
    // Place 2 is empty, and gems 1 and 2 already use up the limited attribute, so stack 3 stays
    // out. At place 0 gem 1 would leave, which makes room for it.
    expect([offered(2), offered(0)]).toEqual([[4], [3, 4]]);
    expect(getGemVoAll().map(gem => gem.id)).toEqual([2, 1, 3, 3, 4]);
    // Stack 3 has 3 stars, better than gem 1 at place 0, but only equal to gem 2 at place 1.
    expect([0, 1].map(position => canImprove(gemSockets, { location, position }))).toEqual([true, false]);
    // The result is a position in the list passed in, not a gem's id.
    expect([getCanUseFirstGemId(gems.list, 4), getCanUseFirstGemId([gems.find(1)!])]).toEqual([
      gems.list.indexOf(gems.find(4)!),
      0,
    ]);
  });

  test('one rune of each attribute; a better one must be of the same', () => {
    runes.fill([
      { id: 1, xmlId: 81, status: 1, num: 1 },
      { id: 2, xmlId: 82, num: 1 },
    ]);
    slots.fill([{ location, generalId: 1, rune: [1, 0, 0] }]);
    const lit = () => [0, 1, 2].map(position => canImprove(runeSockets, { location, position }));
    // Rune 2 may replace rune 1, which has the same attribute, but in an empty place it would
    // double that attribute.
    expect(lit()).toEqual([true, false, false]);
    runes.add({ id: 3, xmlId: 83, num: 1 });
    expect(lit()).toEqual([true, true, false]);
    const [rune] = runes.list;
    expect(getRuneListBest(runes.list, 4, 0, 1, rune!.id).map(({ id }) => id)).toEqual([2]);
    // No rune has the id 77, so nothing limits the attribute and both free runes come back. With
    // rune 1's id only the one of its own attribute does.
    expect(getRuneListBest(runes.list, 4, 0, 1, 77).map(({ id }) => id)).toEqual([2, 3]);
  });

  test('one magic of each type', () => {
    magics.fill([1, 2, 3, 1, 4].map((xmlId, at) => ({ id: at + 1, xmlId, num: 1, status: at < 3 ? 1 : 0 })));
    slots.fill([{ location, generalId: 1, magic: [1, 2, 3, 0] }]);
    const worn = slots.find(0)!.magic;
    // Magic 4 has the type worn at place 0, so it can only go there. Magic 5 has a type nobody
    // wears yet and fits either place.
    expect(gearLists.getCanUseMagic(worn, 0, true).map(({ id }) => id)).toEqual([4, 5]);
    expect(gearLists.getCanUseMagic(worn, 3, true).map(({ id }) => id)).toEqual([5]);
    magics.remove(5);
    // Without the last argument the answer is a plain yes or no, with it a list.
    expect([gearLists.getCanUseMagic(worn, 3), gearLists.getCanUseMagic(worn, 3, true)]).toEqual([false, []]);
    // Magic 4 could go there, but it is the same kind at the same level, which is no improvement.
    expect(canImprove(magicSockets, { location, position: 0 })).toBe(false);
  });
});

test('the first of the best dragon balls of the same type is found', () => {
  dragonBalls.fill([91, 93, 92, 92].map((xmlId, at) => ({ id: at + 1, xmlId, num: 1, status: at ? 0 : 1 })));
  const socket = { data: dragonBalls.find(1)! };
  // The result is an index: ids 3 and 4 are equally good, and the first of them sits at 2. The
  // 7-star ball is of another type and must not win.
  expect(gearLists.getCanUseSameDragonBall(socket, dragonBalls.list)).toBe(2);
  // An equal ball is no better one, so there is nothing to find.
  expect(gearLists.getCanUseSameDragonBall({ data: dragonBalls.find(3)! }, dragonBalls.list)).toBe(-1);
});

test('relics count by stack and are offered by piece', () => {
  relics.fill([
    { id: 1, xmlId: 41, num: 2 },
    { id: 2, xmlId: 42, num: 1 },
    { id: 3, xmlId: 41, num: 1, enchantLevel: 1 },
  ]);
  // Two of stack 1 and the changed form make 3; the enchanted relic is left out of the count and
  // of the free list below.
  expect(gearLists.findReliceNumByXmlId(41)).toBe(3);
  expect(gearLists.getAllFreeReliceByXmlId(41).map(({ id }) => id)).toEqual([1, 1, 2]);
});

test('attributes are named; rates round up to whole percentages', () => {
  // In floating point 0.07 * 100 is slightly above 7, so rounding up carelessly would show 8%. The
  // unknown name is left out of both arrays, which keeps them aligned.
  expect(gearLists.attrBreak({ phyAtk: 50, unknown: 1, crtRat: 0.125, hitRat: 0.07 })).toEqual({
    name: ['攻击', '暴击', '命中'],
    num: [50, '13%', '7%'],
  });
});

test('every piece has a key of its own', () => {
  const list = Array.from({ length: 12 }, () => ({ num: 13 }));
  // Keys joined without a separator would clash, as stack 1 with piece 11 and stack 11 with piece
  // 1 both read 111. All 156 must differ.
  expect(new Set(apartRune(list, true).map(piece => piece.logo)).size).toBe(12 * 13);
  // With the last flag a stack of two is one entry, keyed by its index alone; gaps and empty
  // stacks give none.
  expect(apartRune([{ num: 2 }, undefined, { num: 0 }], true, true).map(piece => piece.logo)).toEqual(['0']);
});

describe('runes for the rune panels', () => {
  beforeEach(() => {
    runes.fill([
      { id: 1, xmlId: 81, status: 1, num: 1 },
      { id: 2, xmlId: 83, status: 1, num: 1 },
      { id: 3, xmlId: 82, num: 3 },
      { id: 4, xmlId: 83, num: 1, level: 2 },
    ]);
    slots.fill([{ location: 0, generalId: 1, rune: [1, 2, 0] }]);
  });

  test('what replaces a rune may share its attribute, but no other', () => {
    const offered = (replaced: number, freeOnly = false) =>
      runeData.getRuneListByFilter(runeData.getBetterRuneList(0), 0, replaced, freeOnly).map(({ id }) => id);
    // Replacing rune 2 frees only its own attribute, so stack 3 still clashes with rune 1. With
    // nothing replaced, both attributes are taken and the list is empty.
    expect([offered(2), offered(2, true), offered(0)]).toEqual([[2, 4], [4], []]);
    expect(runeData.getRuneListByFilter([]).map(({ id }) => id)).toEqual([1, 2, 3, 3, 3, 4]);
  });

  test('worn ones rank first, and the bag keeps its own order', () => {
    expect(runeData.getDataList(0).map(({ id }) => id)).toEqual([2, 1, 4, 3]);
    // Ranking must not sort the store's own array in place.
    expect(runes.list.map(({ id }) => id)).toEqual([1, 2, 3, 4]);
  });

  test('only free runes that are worth something can be fed', () => {
    // The value is set on the rows of runes 1 and 3. Rune 1 is worn, so only the three pieces of
    // stack 3 come back.
    runes.find(1)!.xmlInfo.offerExp = 5;
    runes.find(3)!.xmlInfo.offerExp = 5;
    expect(runeData.reverseRuneEXPList(4).map(({ vo, logo }) => [vo.xmlId, logo])).toEqual([
      [82, '0_0'],
      [82, '0_1'],
      [82, '0_2'],
    ]);
    expect(runeData.reverseRuneEXPList(3)).toEqual([]);
  });

  test('the main line of a description is found by its attribute', () => {
    const lines = ['物防：5%', '全属性：1%'];
    // The short call gives one text with a leading space. The calls with false give a pair, the
    // line for all attributes first and the main line second, and both are empty when no line
    // matches.
    expect(runeData.getMainAttrAndAllAttr(lines, '10025')).toBe(' 物防：5%');
    expect(runeData.getMainAttrAndAllAttr(lines, '10025', false, true)).toEqual(['全属性：1%', '物防：5%']);
    expect(runeData.getMainAttrAndAllAttr(lines, '10037', false)).toEqual(['', '']);
  });
});
