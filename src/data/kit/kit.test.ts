/*
 * Checks the small helpers on which lists and counters rest: sorting, counts that refill with
 * time, lists packed into text, and the keyed store. The cases are independent, except that the
 * store is built once for its whole group.
 */
import { describe, expect, test } from 'vitest';
import { down, order, up } from './order';
import { restore } from './restore';
import { Store } from './store';
import { addCount, addId, countOf, hasId, readIds, readItems } from './textLists';

describe('an order', () => {
  interface Piece {
    name: string;
    star?: number;
    level: number;
  }
  // Stars decide first, highest on top; levels, lowest first, only part equal stars. So `plain`
  // comes last in spite of its level 1, as its missing star counts as 0.
  const rank = order<Piece>(
    down(piece => piece.star),
    up(piece => piece.level),
  );
  const list: Piece[] = [
    { name: 'plain', level: 1 },
    { name: 'late', star: 3, level: 9 },
    { name: 'first', star: 3, level: 2 },
    { name: 'second', star: 3, level: 2 },
  ];

  test('sorts key after key, keeps equal things as they stand, reads a missing value as 0', () => {
    expect([...list].sort(rank).map(piece => piece.name)).toEqual(['first', 'second', 'late', 'plain']);
  });

  test('tells what beats what; equals do not', () => {
    const [plain, late, first, second] = list;
    expect([rank.beats(first, late), rank.beats(late, first), rank.beats(first, second)]).toEqual([
      true,
      false,
      false,
    ]);
    expect(rank.beats(plain, late)).toBe(false);
  });
});

// Arguments are count, start of the running interval, limit, seconds per interval, and now. With
// 90 seconds gone at 60 each, 2 becomes 3, the start moves to 1060, and 30 seconds remain. At or
// above the limit the start follows the clock and nothing remains.
test.each([
  ['nothing has grown yet', [2, 1000, 5, 60, 1059], [2, 1000, 1]],
  ['one has grown, the next is on its way', [2, 1000, 5, 60, 1090], [3, 1060, 30]],
  ['full to the second', [2, 1000, 5, 60, 1180], [5, 1180, 0]],
  ['long full', [2, 1000, 5, 60, 99999], [5, 99999, 0]],
  ['bought above the limit', [8, 1000, 5, 60, 99999], [8, 99999, 0]],
  ['the clock was set back', [2, 1000, 5, 60, 900], [2, 900, 60]],
  ['the tables tell no interval', [2, 1000, 5, Number.NaN, 1090], [2, 1090, 0]],
])('a restoring count: %s', (_, args, [count, since, left]) => {
  expect(restore(...(args as [number, number, number, number, number]))).toEqual({ count, since, left });
});

describe('lists kept as text', () => {
  test.each([
    [undefined, []],
    ['', []],
    ['|3||12|', [3, 12]],
    ['3|x|7', [3, 7]],
  ])('ids of %j', (log, ids) => expect(readIds(log)).toEqual(ids));

  // Ids are compared as whole entries, so 1 isn't found inside `12`, and adding 3 again leaves the
  // text unchanged.
  test('an id is found whole and entered once', () => {
    expect([hasId('12|3', 1), hasId('12|3', 12)]).toEqual([false, true]);
    expect([addId('', 5), addId('12|3', 1), addId('12|3', 3)]).toEqual(['5', '12|3|1', '12|3']);
  });

  test('counts rise by id', () => {
    expect(countOf('3_1,7_5', 7, ',')).toBe(5);
    expect([addCount('3_1|7_5', 3), addCount(undefined, 9, 2)]).toEqual(['3_2|7_5', '9_2']);
  });

  // Two parts are id and number; with three or more the kind comes first, and a fourth part is
  // dropped. The trailing comma adds no item.
  test('items come with or without their kind, some with their grade', () => {
    expect(readItems('10001_500,4_101_2,4_102_1_23,')).toEqual([
      { id: 10001, num: 500 },
      { id: 101, num: 2 },
      { id: 102, num: 1 },
    ]);
  });
});

describe('a store', () => {
  const store = new Store<{ id: number; num: number }, { id: number; num: number }>({
    key: entry => entry.id,
    keyOf: record => record.id,
    // A negative number stands for a record that yields no entry; others are copied, so later
    // changes don't reach the record.
    make: record => (record.num < 0 ? undefined : { ...record }),
    change: (entry, { num }) => {
      entry.num = num;
    },
  });

  test('changes entries in place, drops what cannot be made, and matches a newer list', () => {
    store.fill([
      { id: 1, num: 1 },
      { id: 2, num: -1 },
      { id: 3, num: 3 },
    ]);
    const { list } = store;
    const kept = store.find(3)!;
    // Entry 1 is missing from the newer list and goes, 3 is changed, 4 is made.
    store.match([
      { id: 3, num: 30 },
      { id: 4, num: 4 },
    ]);
    // Array and entry must stay the same objects, or whoever holds them would go on showing old
    // values.
    expect(store.list).toBe(list);
    expect(list).toEqual([
      { id: 3, num: 30 },
      { id: 4, num: 4 },
    ]);
    expect(list[0]).toBe(kept);
    expect(store.remove(1)).toBeUndefined();
    expect([store.remove(3), store.find(3), list.length]).toEqual([kept, undefined, 1]);
  });
});
