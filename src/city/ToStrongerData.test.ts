/*
 * Runs `Jump` against a stubbed city and checks that a way opens the event shop only on a tab the
 * city reports.
 */
import { afterAll, expect, test, vi } from 'vitest';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import toStrongerData from './ToStrongerData';

afterAll(() => {
  gameContext.mainCity = undefined;
});

test('leads to a tab of the event shop only while that tab is there', () => {
  const isActiveShopShow = (any?: boolean, pid?: number) => any || pid === 8;
  gameContext.mainCity = { controlAllActive: { isActiveShopShow } };
  const show = vi.spyOn(uicreator, 'showActiveShopUI').mockImplementation(() => {});
  // One way must end at tab 8; the other must open nothing.
  for (const way of [97, 100]) toStrongerData.Jump(way);
  expect(show.mock.calls).toEqual([[8]]);
  show.mockRestore();
});
