/*
 * Checks the rules of the golden road that need no panel: the double hours, the order of ships on
 * the map and the wording of the fight log. Each case calls a plain function with fixed times or
 * records.
 */
import { expect, it } from 'vitest';
import type { GoldenRoadShipVo } from '~/net/messages.generated';
import { isWithin } from './hours';
import { tellFight } from './SeaFightLogItem';
import { marked, shipsInOrder } from './ships';

const noon = '11:00_13:00';
const night = '23:00_23:59,00:00_01:00';
it.each([
  [noon, '10:59', false],
  [noon, '11:00', true],
  [noon, '13:00', true],
  [noon, '13:01', false],
  [`${noon},${night}`, '23:59', true],
  [`${noon},${night}`, '00:30', true],
  [`${noon},${night}`, '01:01', false],
  // None crosses midnight
  ['23:00_01:00', '23:30', false],
  ['', '12:00', false],
])('with double hours %s, %s counts: %s', (windows, time, isDouble) => {
  // Each time gets 30 seconds on top, which `isWithin` ignores: 13:00:30 still belongs to a window
  // ending at 13:00, 13:01:30 doesn't.
  expect(isWithin(windows, new Date(`2026-05-04T${time}:30`).getTime() / 1000)).toBe(isDouble);
});

it('ships at sea come first, the next one home in front, and the own place stays free', () => {
  const ship = (userId: number, endTime: number) => ({ playerVo: { userId }, endTime }) as GoldenRoadShipVo;
  const ships = [
    ship(-1, 150),
    ship(1, 90),
    ship(2, 300),
    ship(3, 100),
    ship(-2, 20),
    ship(4, 200),
    ship(5, 110),
  ];
  const ids = (list: ReturnType<typeof shipsInOrder>) => list.map(one => one?.playerVo?.userId);
  // Ship 3 ends exactly at 100 and still counts as at sea. Ship 1 is home, but as a player it
  // comes before the negative ids. With seven ships the free place is put in at index 5.
  expect(ids(shipsInOrder(ships, 100))).toEqual([3, 5, 4, 2, 1, undefined, -1, -2]);
  // Five ships end at index 4, before the own place, so no gap is needed.
  expect(ids(shipsInOrder(ships.slice(0, 5), 100))).toEqual([3, 2, 1, -1, -2]);
});

it.each([
  [1, 1, '我掠夺了阿云的橙色商船', '成功', false],
  [1, 0, '我掠夺了阿云的橙色商船', '失败', false],
  [0, 1, '阿云掠夺了我的橙色商船', '', true],
  [0, 0, '阿云掠夺了我的橙色商船', '防守成功', false],
  [0, 2, '阿云掠夺了我的橙色商船', '复仇成功', false],
])('a fight (attacker %s, result %s) reads "%s" %s', (isAttacker, fightResult, text, result, isOpen) => {
  // The ship number is 1005 here; the mark must be taken off before the name is looked up.
  const told = tellFight({ isAttacker, fightResult, enemyName: '阿云', shipId: marked(5, true) });
  expect([told.text, told.result, !!told.isOpen]).toEqual([text, result, isOpen]);
});
