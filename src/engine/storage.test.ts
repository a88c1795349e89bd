import { afterEach, expect, it } from 'vitest';
import { storage, type TextStore, useStorage } from './storage';

afterEach(() => useStorage());

/** A store that takes so many texts and then is full. */
function shelf(room = Number.POSITIVE_INFINITY): TextStore & { texts: Map<string, string> } {
  const texts = new Map<string, string>();
  return {
    texts,
    getItem: key => texts.get(key) ?? null,
    setItem(key, text) {
      // The size is checked whatever the key, so a full shelf refuses even a new text for a key it
      // already holds.
      if (texts.size >= room) throw new Error('full');
      texts.set(key, text);
    },
    removeItem: key => texts.delete(key),
  };
}

it('tells a missing text from an empty one', () => {
  useStorage(shelf());
  storage.set('empty', '');
  expect([storage.get('empty'), storage.get('missing')]).toEqual(['', undefined]);
  storage.remove('empty');
  expect(storage.get('empty')).toBeUndefined();
});

it.each([
  ['full', () => shelf(0)],
  [
    'forbidden',
    () =>
      new Proxy({} as TextStore, {
        get() {
          throw new Error('forbidden');
        },
      }),
  ],
  ['missing', () => undefined],
])('remembers texts for the page when the store is %s', (_, make) => {
  useStorage(make());
  storage.set('name', 'a');
  storage.set('name', 'b');
  expect(storage.get('name')).toBe('b');
  storage.remove('name');
  expect(storage.get('name')).toBeUndefined();
});

it('goes back to the store once it takes texts again', () => {
  const store = shelf(1);
  useStorage(store);
  storage.set('first', '1');
  // The shelf has room for one, so '2' is kept for the page until the removal below makes room.
  storage.set('second', '2');
  storage.remove('first');
  storage.set('second', '3');
  expect(storage.get('second')).toBe('3');
  // The read above would also give '3' from the page's memory; this shows that the shelf took it.
  expect(store.texts.get('second')).toBe('3');
});
