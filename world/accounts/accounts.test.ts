/*
 * Checks that the world's players are plausible as a crowd: power against progress, names,
 * pictures, gear and levels. The tests only read one list, built once before them from the
 * populated world and three sample accounts.
 */
import { beforeAll, expect, it } from 'vitest';
import modelData from '~/data/modelData';
import type { Player } from '../player';
import { HOME } from '../servers';
import { tables } from '../tables';
import { levelAt, powerAt } from '../tables/road';
import { World } from '../world';
import { newPlayer } from '.';
import { populate } from './others';

let players: Player[];
beforeAll(() => {
  // Comes first, since newPlayer looks up rows in modelData.
  modelData.addData(structuredClone(tables));
  const world = new World();
  populate(world);
  // Comes after populate, as newPlayer seeks a friend and a legion among those already there.
  for (const login of ['mid', 'late', 'max']) newPlayer(world, login, 120);
  players = world.players();
});

it('lets everybody stand on the road where their strength has taken them', () => {
  for (const { userName, capacity, instanceVo } of players) {
    // City 400_130 counts as 30 here; at a pace of 1000, capacity must be above 800 and below
    // 2500.
    const pace = powerAt(levelAt(instanceVo!.instanceCityId - 400_100));
    expect(capacity / pace, userName).toBeGreaterThan(0.8);
    expect(capacity / pace, userName).toBeLessThan(2.5);
  }
});

it('has a crowd on the home server, and no name twice', () => {
  const names = new Set(players.map(({ userName }) => userName));
  expect(names.size).toBe(players.length);
  expect(players.filter(({ own }) => own.zone === HOME).length).toBeGreaterThan(50);
});

it('gives everybody the picture of a hero', () => {
  expect(players.filter(({ headIcon }) => !modelData.getHeroXmlInfo(headIcon))).toEqual([]);
});

it('gives those who have come far talents, and stones in their formation', () => {
  const far = players.filter(({ own, level }) => !own.login && level >= 88);
  const lacks = far.filter(
    ({ talentList, equipMatrixStone }) =>
      !talentList.some(({ level }) => level) || equipMatrixStone.filter(Boolean).length < 9,
  );
  // Without the count, an empty `far` would lack nothing and pass.
  expect([far.length > 50, lacks]).toEqual([true, []]);
});

it('lets nothing grow beyond its role', () => {
  for (const { level, title, generalList, equipmentList, relicList } of players) {
    const levels = [...generalList, ...equipmentList, ...relicList].map(piece => piece.level);
    // With no pieces at all the maximum is -Infinity, which passes.
    expect(Math.max(...levels)).toBeLessThanOrEqual(level);
    expect(Math.max(...generalList.flatMap(hero => hero.skillLevel))).toBeLessThanOrEqual(title);
  }
});
