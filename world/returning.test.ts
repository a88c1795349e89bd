/*
 * Checks that what was spent on heroes, equipment, runes, relics and dragon balls comes back by
 * rebirth, by undoing a step or by using the thing up. Most cases stock the bag, add a single
 * thing, take the holdings, grow the thing, let it go and look at what is lost. A refund may be
 * another thing of equal value, so holdings are compared by worth and not by id. The bag is filled
 * up again before each test, and some cases work on fresh records without any command.
 */
import { beforeEach, expect, it } from 'vitest';
import { type Growth, growth } from '~/data/growth';
import { infoOf, kindOf } from '~/data/itemKinds';
import { Costs } from '~/data/kit/costs';
import modelData from '~/data/modelData';
import type HeroVo from '~/data/vo/HeroVo';
import type { CommandName } from '~/net/cmdConfig';
import type { GeneralVo, generalRebirthBack, useItemSendBack } from '~/net/messages.generated';
import { ballForm, equipForm, type Form, heroForm, relicForm, runeForm } from './forms';
import { keeperOf, step, type Way } from './growth';
import { powerOf } from './power';
import { tables } from './tables';
import { COINS, DIAMONDS } from './tables/kit';
import { desk } from './testing';
import { countOf, fresh, giveOne, type Kind, lists, piecesOf, rowOf } from './things';
import { deploy } from './wear';

// What was put into heroes and gear comes back when it is let go.

const here = desk('max');
const PLENTY = 1e7;
const BALL = Object.values(tables.DragonBalls)[0]!.id;

/** Things that stand for a spare hero or piece of their star. */
const stands = /^(piece|fellow)_(\d)$/;
/**
 * Values of `useEffect` for which `usePara` is read as an amount of experience.
 */
const EXPERIENCE = [2, 6, 11];
/**
 * These count as experience by their ids, whatever their `useEffect` is.
 */
const ENCHANTING = [20_174, 20_175, 20_176];

/** What counts as the same when it comes back: spare things by their star, experience by its amount. */
function worth(id: number): [what: string, num: number] {
  const kind = kindOf(id);
  const row = infoOf(id)!;
  // Which row it was doesn't matter here: two things of one kind and star are worth the same.
  if (kind === 3 || kind === 4 || kind === 5) return [`${kind} of star ${row.star}`, 1];
  const { useEffect, usePara } = modelData.getItemXmlInfo(id) ?? { useEffect: 0, usePara: '' };
  const [, pool, star] = stands.exec(usePara) ?? [];
  // A piece counts as kind 3 and a fellow as kind 4, so an item with `piece_5` equals any thing of
  // kind 3 with star 5.
  if (pool) return [`${pool === 'piece' ? 3 : 4} of star ${star}`, 1];
  // Amounts are added up under one name: ten things of 100 are worth as much as one of 1,000 if
  // their `useEffect` is the same.
  if (EXPERIENCE.includes(useEffect) || ENCHANTING.includes(id))
    return [`experience ${useEffect}`, Number(usePara)];
  return [String(id), 1];
}

/** All that the player holds, but for diamonds, which it costs, and coins, which gear doesn't give back. */
function holdings(): Map<string, number> {
  const { me } = here;
  const all = new Map<string, number>();
  const add = (id: number, num: number) => {
    const [what, each] = worth(id);
    all.set(what, (all.get(what) ?? 0) + each * num);
  };
  for (const { itemId, num } of me.backpackList) add(itemId, num);
  for (const kind of Object.keys(lists).map(Number) as Kind[])
    for (const piece of piecesOf(me, kind)) add(rowOf(piece), piece.num);
  for (const id of [10_004, 10_018]) add(id, countOf(me, id));
  return all;
}

/** What there is less of than before, and below 0 what there is more of. */
function lost(before: Map<string, number>): [string, number][] {
  const now = holdings();
  // Names from both sides are needed, or a thing that turned up only afterwards would go
  // unnoticed.
  return [...new Set([...before.keys(), ...now.keys()])].flatMap((what): [string, number][] => {
    // A surplus of experience isn't forgiven: 1,000 before and 1,040 now make -40, which is
    // reported, while 1,000 and 960 make 40, which passes.
    const gone = (before.get(what) ?? 0) - (now.get(what) ?? 0);
    // Experience of less than the smallest thing that gives it is lost
    const isSame = what.startsWith('experience') ? gone >= 0 && gone <= 50 : !gone;
    return isSame ? [] : [[what, gone]];
  });
}

/**
 * The name under which `keeperOf` is given a list of each kind.
 */
const keepers = { 3: 'equips', 4: 'heroes', 5: 'runes', 9: 'relics', 12: 'dragonBalls' } as const;
type Grown = Form<object, { id: number }>;
/**
 * The forms work on different types, hence the cast. `raise` finds the kind first and then uses it
 * as the key both here and in `keepers`, so the two need the same keys.
 */
const forms = { 3: equipForm, 4: heroForm, 5: runeForm, 9: relicForm, 12: ballForm } as unknown as Record<
  keyof typeof keepers,
  Grown
>;

/** Raises a thing some steps; what has to be used up for it comes from the bag, or is named. */
function raise(way: Way, id: number, steps = 1, named?: number): void {
  const { me } = here;
  // Nobody passes the kind in: it is that of the first list in which the id is found. An id that
  // is in none of them leaves it undefined, and the first step then fails.
  const kind = (Object.keys(keepers).map(Number) as (keyof typeof keepers)[]).find(one =>
    piecesOf(me, one).some(piece => piece.id === id),
  )!;
  const form = forms[kind];
  const record = growth[way] as unknown as Growth<object>;
  for (let i = 0; i < steps; i++) {
    // Read anew for each step, because the price and the spares that fit are asked for the state
    // just reached.
    const vo = form.of(piecesOf(me, kind).find(piece => piece.id === id)!);
    const fits = piecesOf(me, kind).filter(piece => {
      // Each candidate is offered as the only thing of its keeper, with a count of 1, so the
      // answer is about this piece alone. The thing being raised is never its own spare.
      const spare = form.of({ ...piece, num: 1 });
      return piece.id !== id && record.spares?.(vo, keeperOf(me, { [keepers[kind]]: [spare] }));
    });
    // A stack becomes one entry for each piece: id 7 with a count of 3 gives 7, 7, 7. The cut to
    // the price below therefore counts pieces and not stacks.
    const found = fits.flatMap(({ id: spare, num }) => Array<number>(num).fill(spare));
    // Put in front so that the cut to the price keeps it. A step that takes no spares gets an
    // empty list, so the named thing waits for the first step that does.
    if (named) found.unshift(named);
    step(me, form, way, id, {}, found.slice(0, record.price(vo)?.spares ?? 0));
  }
}

/** A free thing of a row, apart from any stack. */
function spare(row: number): number {
  const kind = kindOf(row) as Kind;
  // The player's own counter is raised before use, so the new thing doesn't share the id given out
  // last. It is pushed as an entry of its own, and growing it leaves the stacks of the same row
  // alone.
  const id = ++here.me.own.lastId;
  piecesOf(here.me, kind).push({ ...fresh(kind, row), id, num: 1 });
  return id;
}

/** Others to be used up for it. */
function stock(row: number): void {
  // A row without a `srcId` falls back to itself and is given twice, 60 in all. Otherwise 30 of
  // the row and 30 of its source are given.
  const { srcId = row } = infoOf(row) as { srcId?: number };
  for (const like of [row, srcId]) giveOne(here.me, like, 30);
}

const feed = (id: number, num = 20) =>
  here.ask('runeLevelUp', { id, consumeItems: [{ itemId: 20_180, num }], consumeRuneIds: [] });

beforeEach(() => {
  const { me } = here;
  // Each stack starts at the same number, so a case can tell what was used as PLENTY less what is
  // left.
  for (const item of me.backpackList) item.num = PLENTY;
  for (const id of [COINS, DIAMONDS, 10_004, 10_018]) giveOne(me, id, 1e12);
});

// Each case names the row, the type that `rebirth` is asked with, and how the thing grows. The
// holdings are taken after the thing is added and before it grows, so a full refund makes them
// equal again.
it.each<[string, row: number, type: number, grow: (id: number) => void]>([
  ['levels of a hero', 9, 4, id => raise('heroLevel', id, 30)],
  ['heroes for the first steps of another', 9, 4, id => raise('advancement', id, 3)],
  [
    'four rebirths and a magic skill',
    222,
    4,
    id => [raise('advancement', id, 44), raise('magicSkill', id, 2)],
  ],
  ['emblems and a shield', 9, 4, id => [raise('emblems', id, 9), raise('shield', id, 30)]],
  ['copies for awakening', 22, 4, id => [raise('advancement', id, 40), raise('awakening', id, 7)]],
  ['copies for a changed form', 222, 4, id => raise('awakening', id, 2)],
  ['pieces for refining', 30_701, 3, id => raise('refining', id, 5)],
  ['pieces for a breakthrough', 30_701, 3, id => raise('breach', id, 2)],
  ['enchantment', 30_701, 3, id => raise('enchantment', id, 8)],
  ['levels and grades of a rune', 80_701, 5, id => [feed(id), raise('runeGrade', id, 2)]],
  ['a rune at its top', 80_501, 5, id => feed(id, 2000)],
  ['the seal of a rune', 80_701, 5, id => raise('runeSeal', id, 4)],
])('a thing that is made new gives back %s', (_, row, type, grow) => {
  stock(row);
  const id = spare(row);
  const before = holdings();
  grow(id);
  // Growth that cost nothing would otherwise pass for a full refund.
  expect(lost(before)).not.toEqual([]);
  expect(here.ask('rebirth', { type, id })).toHaveProperty('itemVoList');
  expect(lost(before)).toEqual([]);
});

it.each<[Way, row: number, type: number, food: number]>([
  ['enchantment', 30_701, 3, 20_176],
  ['runeSeal', 80_701, 5, 20_178],
])('experience left over by %s outlives the levels that take materials', (way, row, type, food) => {
  // Other things that give the same experience are emptied, so the steps can only be paid with the
  // one food of the case. This comes before the holdings are taken and so doesn't count as a loss.
  for (const item of here.me.backpackList)
    if (item.itemId !== food && worth(item.itemId)[0] === worth(food)[0]) item.num = 0;
  stock(row);
  const id = spare(row);
  const before = holdings();
  raise(way, id, 10);
  expect(here.ask('rebirth', { type, id })).toHaveProperty('itemVoList');
  expect(lost(before)).toEqual([]);
});

const [LARGE, SMALL] = [20_035, 20_180];
/** The last step of this rune takes 26,000. */
it.each<[string, food: [id: number, num: number][], others: number, taken: object, eaten: number]>([
  ['a stack', [[LARGE, 10]], 0, { [LARGE]: 2 }, 0],
  ['single things', Array(10).fill([LARGE, 1]), 0, { [LARGE]: 2 }, 0],
  [
    'small things behind a large one',
    [
      [LARGE, 1],
      [SMALL, 40],
    ],
    0,
    { [LARGE]: 1, [SMALL]: 12 },
    0,
  ],
  ['runes behind things', [[SMALL, 52]], 2, { [SMALL]: 52 }, 0],
  ['runes', [], 3, {}, 1],
  ['too little', [[SMALL, 51]], 0, { [SMALL]: 51 }, 0],
])('a rune near its top takes no more of %s than it can use', (_, food, others, taken, eaten) => {
  const id = spare(80_501);
  const find = (one: number) => piecesOf(here.me, 5).find(piece => piece.id === one);
  // Level 39 is one step below the top. The expected counts fit 500 for a small thing and 20,000
  // for a large one: 52 × 500 is 26,000, and so is 20,000 + 12 × 500, while large ones alone need
  // two.
  Object.assign(find(id)!, { level: 39 });
  const consumeRuneIds = Array.from({ length: others }, () => spare(80_701));
  // At this level one rune is enough for the step: of three offered one is eaten, and behind 52
  // small things none is.
  for (const one of consumeRuneIds) Object.assign(find(one)!, { level: 20 });
  const consumeItems = food.map(([itemId, num]) => ({ itemId, num }));
  expect(here.ask('runeLevelUp', { id, consumeItems, consumeRuneIds })).toEqual({});
  // Things that weren't touched are dropped from the comparison, so `taken` names only what was
  // used.
  const gone = [LARGE, SMALL].map(item => [item, PLENTY - countOf(here.me, item)]);
  expect(Object.fromEntries(gone.filter(([, num]) => num))).toEqual(taken);
  expect(consumeRuneIds.filter(one => !find(one))).toHaveLength(eaten);
});

/**
 * The type that the growth of a way works on, taken from its record.
 */
type ThingOf<W extends Way> = (typeof growth)[W] extends Growth<infer Thing> ? Thing : never;
/**
 * Keeps the ways that work on a hero or on something that holds one. `parts` is typed by it, so a
 * new way of this sort doesn't compile until it has an entry there.
 */
type HeroWay = { [W in Way]: ThingOf<W> extends HeroVo | { hero: HeroVo } ? W : never }[Way];

/** What of a hero grows, by each way that is a hero's. */
const parts: { [W in HeroWay]: (hero: HeroVo) => ThingOf<W>[] } = {
  heroLevel: hero => [hero],
  skill: hero => hero.skillLevel.map((_, slot) => ({ hero, slot })),
  magicSkill: hero => [hero],
  advancement: hero => [hero],
  awakening: hero => [hero],
  emblems: hero => [hero],
  shield: hero => [hero],
  // Beads count from 0 and the ids of the powers from 1, so the power with id 1 belongs to bead 0.
  starPower: hero => Object.values(tables.StarPowerNames).map(power => ({ hero, bead: power.id - 1, power })),
};

// One hero grows by a single way, another by all of them in turn. The first must list exactly what
// the way refunds, and the second the sum of these lists, so the cost of one way may not change
// with what else has grown.
it.each([1, 5])('whatever grows on a hero comes back, alone and with all else; steps each: %i', steps => {
  const ways = Object.entries(parts) as unknown as [Way, (hero: HeroVo) => object[]][];
  const all = fresh(4, 222) as GeneralVo;
  const costs = new Costs();
  for (const [way, partsOf] of ways) {
    const { level, top, next, refund } = growth[way] as unknown as Growth<object>;
    const one = fresh(4, 222) as GeneralVo;
    for (const record of [one, all])
      for (let i = 0; i < steps; i++)
        for (const at of partsOf(heroForm.of(record)).keys()) {
          // Only the position is kept from the loop. Each step writes a new state into the record,
          // so the part has to be built from it again, or a second part would overwrite the growth
          // of the first.
          const part = partsOf(heroForm.of(record))[at]!;
          // Five steps may be more than a part has left.
          if (level(part) >= top(part)) continue;
          // Some ways return the hero himself and others a thing that holds him, but only a hero
          // can be entered.
          const grown = next(part) as HeroVo | { hero: HeroVo };
          heroForm.enter(record, 'hero' in grown ? grown.hero : grown);
        }
    const hero = heroForm.of(one);
    const given = new Costs().addItems(partsOf(hero).flatMap(refund)).list();
    expect([hero.isBaseHero(), given.length > 0, hero.getAllCostList()], way).toEqual([false, true, given]);
    costs.addItems(given);
  }
  expect(heroForm.of(all).getAllCostList()).toEqual(costs.list());
});

it('whatever grows on a hero makes his team stronger, but for the skill that only serves in battle', () => {
  const { me } = here;
  const [first] = me.generalList as [GeneralVo];
  const idle = Object.entries(parts).flatMap(([way, partsOf]) => {
    // Each way starts from the same fresh hero. His id and status are kept, so that he stays the
    // one who stands in the team.
    Object.assign(first, fresh(4, 222), { id: first.id, status: first.status });
    const before = powerOf(me);
    for (const at of partsOf(heroForm.of(first)).keys()) {
      const { next } = growth[way as Way] as unknown as Growth<object>;
      const grown = next(partsOf(heroForm.of(first))[at]!) as HeroVo | { hero: HeroVo };
      heroForm.enter(first, 'hero' in grown ? grown.hero : grown);
    }
    // A way is listed when it leaves the power as it was or lowers it.
    return powerOf(me) > before ? [] : way;
  });
  expect(idle).toEqual(['magicSkill']);
});

it.each<[command: CommandName, row: number, way: Way]>([
  ['generalDegeneration', 9, 'advancement'],
  ['generalAwakenReturn', 222, 'awakening'],
  ['intensifyEquipmentBackSend', 30_701, 'refining'],
  ['relicEnhanceReturn', 52_003, 'relicAdvance'],
  ['dragonBallEnhanceReturn', BALL, 'dragonBall'],
])('%s gives back all of the last step', (command, row, way) => {
  stock(row);
  const id = spare(row);
  const before = holdings();
  // A single step, so undoing the last one has to restore everything.
  raise(way, id);
  expect(lost(before)).not.toEqual([]);
  expect(here.ask(command, { id } as never)).toHaveProperty('itemVoList');
  expect(lost(before)).toEqual([]);
});

it('levels and skills of a hero come back in one sum each', () => {
  const id = spare(9);
  const coins = countOf(here.me, COINS);
  raise('heroLevel', id, 5);
  // A refusal would come back as a number, and the skills would then have cost nothing.
  expect(here.ask('generalSkillLevelUp', { id, skillLocation: -1 })).not.toBeTypeOf('number');
  expect(countOf(here.me, COINS)).toBeLessThan(coins);
  const { itemVoList } = here.ask('generalRebirth', { id }) as generalRebirthBack;
  // Levels and skills were paid for separately, yet each item may be listed only once.
  expect(itemVoList.map(({ itemId }) => itemId)).toEqual([COINS, 10_004]);
  expect(countOf(here.me, COINS)).toBe(coins);
});

/** What is lost with a spare thing that is used up for another one, in the way that a case tells. */
it.each<[string, row: number, useUp: (id: number, spare: number) => void, grow: (spare: number) => void]>([
  ['a hero', 9, (id, one) => raise('advancement', id, 1, one), one => raise('heroLevel', one, 20)],
  ['a copy', 22, (id, one) => raise('awakening', id, 2, one), one => raise('shield', one, 20)],
  ['equipment', 30_701, (id, one) => raise('refining', id, 1, one), one => raise('enchantment', one, 3)],
  ['a rune', 80_701, (id, one) => raise('runeGrade', id, 1, one), one => feed(one)],
  ['a relic', 52_003, (id, one) => raise('relicAdvance', id, 5, one), one => raise('relicLevel', one, 9)],
  [
    'a rune that is fed',
    80_701,
    (id, one) => here.ask('runeLevelUp', { id, consumeItems: [], consumeRuneIds: [one] }),
    one => [raise('runeSeal', one, 3), raise('runeGrade', one, 1)],
  ],
])('what was spent on %s comes back when it is used up', (_, row, useUp, grow) => {
  stock(row);
  // Four equal things: `id` uses up the plain one and `other` the grown one, so the two runs
  // differ only in what was spent on the spare.
  const [id, other, plain, grown] = [row, row, row, row].map(spare) as [number, number, number, number];
  const first = holdings();
  useUp(id, plain);
  const usual = lost(first);
  // Taken before the spare is grown, so the cost of its growth counts as lost until using it up
  // makes it good. What stays lost must then be the usual price.
  const second = holdings();
  grow(grown);
  expect(lost(second)).not.toEqual([]);
  useUp(other, grown);
  expect(lost(second)).toEqual(usual);
});

it('what stands for a used-up thing opens into a plain one of its star', () => {
  for (const star of [2, 3, 4, 5, 6, 7])
    for (const [id, kind] of [
      [20_022 + star, 3],
      [20_040 + star, 4],
    ] as const) {
      const { itemVoList } = here.ask('useItemSend', { itemId: id, num: 20 }) as useItemSendBack;
      // All results of the twenty fall into one set, so a single odd one would add a second entry.
      const kinds = new Set(
        itemVoList.map(({ itemId }) =>
          [kindOf(itemId), infoOf(itemId)!.star, infoOf(itemId)!.rarity ?? 0].join(),
        ),
      );
      expect([...kinds]).toEqual([`${kind},${star},0`]);
    }
});

it('a battle partner is free again when the hero changes beside whom he stood', () => {
  const { me } = here;
  const [slot] = me.stanceList;
  // An empty place holds 0, so this finds the first one that is taken.
  const place = slot!.battlePartner.findIndex(Boolean);
  const partner = slot!.battlePartner[place]!;
  const statusOf = () => me.generalList.find(({ id }) => id === partner)!.status;
  expect(statusOf()).toBe(3);
  deploy(me, 0, spare(23));
  // The place and the status have to change together, or the hero would stay bound to a place that
  // no longer names him.
  expect([slot!.battlePartner[place], statusOf()]).toEqual([0, 0]);
});
