/*
 * Follows things through the tables by their ids: what costs ask for has to be given somewhere,
 * and the ways a thing names have to lead to it. `listed` gathers ids from chosen columns, and
 * `contents` opens a thing to see what is inside. Most checks ignore counts and collect all
 * offenders in a list that must stay empty, so one run names them all.
 */
import { expect, it } from 'vitest';
import { infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { pools } from '../commands/bag';
import { costs, gifts, plain } from './check';
import { tables } from './index';
import { DIAMONDS } from './kit';

/** Robbers of treasures earn it by their fights. */
const byRule = [10_010];

type Row = Record<string, unknown>;
const rows = Object.entries(tables).flatMap(([name, table]) =>
  plain.has(name) ? [] : (Object.values(table) as unknown as Row[]),
);
/**
 * Goes by column name alone, whatever the table. Values that are not text are passed over, and
 * repeated ids stay in until a caller makes a set of them.
 */
const listed = (columns: ReadonlySet<string>) =>
  rows.flatMap(row =>
    Object.entries(row).flatMap(([column, value]) =>
      columns.has(column) && typeof value === 'string' ? readItems(value).map(({ id }) => id) : [],
    ),
  );

/** What comes out of a thing that is opened. */
function contents(id: number): number[] {
  const { usePara = '', useEffect } = tables.Items[id] ?? {};
  // A text such as 'abc_12' names pool 'abc' with grade 12. A list of things starts with a digit,
  // so it does not match and is left for the last line.
  const [, pool = '', grade] = /^([a-z]+)_(\d+)$/.exec(usePara) ?? [];
  const drawn = pools[pool]?.(Number(grade));
  // A pool's answer goes first, even an empty one; `useEffect` is then not looked at.
  if (drawn) return drawn.map(row => row.id);
  return useEffect === 1 || useEffect === 102 ? readItems(usePara).map(item => item.id) : [];
}

it('whatever something costs, something gives', () => {
  modelData.addData(structuredClone(tables));
  const given = new Set([...listed(gifts), ...Object.values(tables.Shops).map(({ itemId }) => itemId)]);
  // A set being walked also visits what is added on the way, so boxes within boxes are opened to
  // any depth. Each id enters once, which ends the walk even if two things hold each other.
  for (const id of given) for (const inside of contents(id)) given.add(inside);
  // Four of them make the next one
  const joined = [tables.Magics, tables.MatrixStones].flatMap(table => Object.values(table));
  // Higher levels are joined from lower ones, so just the first has to come from somewhere.
  const first = joined.filter(({ level }) => level === 1);
  const gear = [tables.Relics, tables.MagicWeapons, tables.DragonBalls, tables.Deeds].flatMap(table =>
    Object.values(table),
  );
  const asked = new Set([
    ...listed(costs),
    ...Object.values(tables.Pets).map(({ fragmentId }) => fragmentId),
    ...[...first, ...gear].map(({ id }) => id),
  ]);
  const elsewhere = new Set([...given, ...byRule]);
  // An id of 0, or none at all, stands for no thing and is not missed.
  const missing = [...asked].filter(id => id && !elsewhere.has(id));
  expect(missing.map(id => `${id} ${infoOf(id)?.name}`)).toEqual([]);
});

/** Shops and places by the ways that lead there (`ItemGetWays`), as far as tables tell what they give. */
const shops = { 5: 1, 6: 2, 14: 6, 26: 5, 27: 4, 28: 8, 41: 11, 44: 31, 45: 25, 99: 63 };
/**
 * Way 99 is also among the shops; what both give is put together below.
 */
const places: { readonly [way: string]: [table: keyof typeof tables, ...columns: string[]] } = {
  19: ['DailyDungeons', 'showRewards'],
  31: ['CorpsBosss', 'fixReward'],
  32: ['PuzzleActivityTasks', 'award'],
  33: ['RechargeActivitys', 'rewards'],
  35: ['SecretAreas', 'bossReward'],
  37: ['WildBosss', 'reward', 'reward2'],
  79: ['RuneTreasures', 'reward'],
  99: ['SlaveFightRanks', 'award'],
};

it('what a thing says of its ways is true', () => {
  const found = new Map(
    Object.entries(shops).map(([way, type]) => [
      way,
      new Set(Object.values(tables.Shops).flatMap(row => (row.shopType === type ? row.itemId : []))),
    ]),
  );
  for (const [way, [name, ...columns]] of Object.entries(places)) {
    const lists = (Object.values(tables[name]) as unknown as Row[]).flatMap(row =>
      columns.map(one => row[one]),
    );
    const given = lists.flatMap(list => readItems(String(list)).map(({ id }) => id));
    found.set(way, new Set([...(found.get(way) ?? []), ...given]));
  }
  const things = [tables.Items, tables.Relics, tables.MagicWeapons, tables.DragonBalls];
  // With '5|19' both ways are tested. A way that `found` does not know yields undefined, not
  // false, and so passes, as does an empty text.
  const wrong = things.flatMap(table =>
    Object.values(table).flatMap(({ id, name, accesssType = '' }) =>
      accesssType
        .split('|')
        .flatMap((way: string) => (found.get(way)?.has(id) === false ? `${name} ${way}` : [])),
    ),
  );
  expect(wrong).toEqual([]);
});

it('bosses of the legion give the cards of all contracts, the best before the end of the ladder', () => {
  const within = (level: number) =>
    Object.values(tables.CorpsBosss).flatMap(row => (row.level <= level ? readItems(row.fixReward) : []));
  // Counts what the rewards hold when opened, one layer deep.
  const cards = new Set(within(125).flatMap(({ id }) => contents(id)));
  expect(Object.values(tables.Deeds).filter(({ id }) => !cards.has(id))).toEqual([]);
});

it('nothing that is sold for diamonds holds as many', () => {
  for (const { itemId, num, price } of Object.values(tables.Shops)) {
    const [cost] = readItems(price);
    // The first diamond entry counts, times the number sold. At a price of 100 for one, 49 inside
    // would pass and 50 would fail.
    const held = readItems(tables.Items[itemId]?.usePara).find(({ id }) => id === DIAMONDS)?.num ?? 0;
    // VIPs pay half of some prices
    if (cost?.id === DIAMONDS) expect([itemId, num * held < cost.num / 2]).toEqual([itemId, true]);
  }
});
