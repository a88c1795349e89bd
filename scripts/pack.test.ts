/*
 * Sends the real tables through packing and the game's own unpacking.
 */
import { expect, test } from 'vitest';
import { Archive, unpacking } from '~/data/loading/archive';
import { tables } from '../world/tables';
import { packTables } from './pack';

test('the game unpacks the very tables that were packed', () => {
  const unpacked: Record<string, unknown> = {};
  const next = unpacking(new Archive(packTables()), unpacked);
  // Unpacking goes in steps, until one returns true.
  while (!next());
  // `toEqual` on objects overlooks the order of keys.
  expect(Object.keys(unpacked)).toEqual(Object.keys(tables));
  expect(unpacked).toEqual(tables);
});
