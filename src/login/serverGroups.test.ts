/*
 * Checks how the server list is cut into blocks and how a block is labelled from its oldest and
 * newest names.
 */
import { expect, test } from 'vitest';
import type { ServerInfo } from '~/data/gameRoleDataManager';
import { groupName, groupServers } from './serverGroups';

const server = (zoneid: number, name = `S${zoneid}服`) => ({ zoneid, name }) as ServerInfo;
/**
 * Runs downwards: list(3) holds the servers 3, 2 and 1.
 */
const list = (count: number) => Array.from({ length: count }, (_, i) => server(count - i));

test.each([
  [120, ['S101~\n120服', 'S51~\n100服', 'S1~\n50服']],
  [100, ['S51~\n100服', 'S1~\n50服']],
  [101, ['S101~\n150服', 'S51~\n100服', 'S1~\n50服']],
  [0, []],
])('%i servers stand in blocks of fifty, the newest first', (count, names) => {
  const groups = groupServers(list(count));
  // Of 101 servers the newest stands alone, so its label reckons the end: 101 + 50 - 1 = 150.
  expect(groups.map(groupName)).toEqual(names);
  expect(groups.flat()).toEqual(list(count));
});

test.each([
  ['another prefix', ['T120服', 'S101服'], 'S101~\nT120服'],
  ['no digits', ['云海', '星野'], '星野~\n云海'],
  ['one without digits', ['云海'], '云海'],
])('a group with %s', (_, names, label) => {
  expect(groupName(names.map((name, i) => server(i, name)))).toBe(label);
});
