/*
 * Follows single ways of toStrongerData by their id and looks at which panel would open. The panel
 * methods of uicreator are replaced by spies, while the city, the pets and the day are set by hand
 * to what each way asks about.
 */
import { afterEach, expect, test, vi } from 'vitest';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import modelData from './modelData';
import fightBeastData from './stores/fightBeastData';
import toStrongerData from './ToStrongerData';
import timeUtil from './timeUtil';
import type FightBeastVo from './vo/FightBeastVo';

afterEach(() => {
  gameContext.mainCity = undefined;
  // Emptied in place, because the array belongs to the shared store and would carry pets into the
  // next test.
  fightBeastData.petList.length = 0;
  vi.restoreAllMocks();
});

test('leads to a tab of the event shop only while that tab is there', () => {
  const isActiveShopShow = (any?: boolean, pid?: number) => any || pid === 8;
  gameContext.mainCity = { controlAllActive: { isActiveShopShow } };
  const show = vi.spyOn(uicreator, 'showActiveShopUI').mockImplementation(() => {});
  // Way 97 asks for tab 8 and way 100 for tab 81; the fake city shows just 8, so a single call
  // remains.
  for (const way of [97, 100]) toStrongerData.Jump(way);
  expect(show.mock.calls).toEqual([[8]]);
});

test('the cards for holy stones are there from their day on, whatever events run', () => {
  modelData.addData({ FunctionOpens: { 41: { id: 41, days: 3 } } } as never);
  const show = vi.spyOn(uicreator, 'showActiveUI').mockImplementation(() => {});
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  // Function 41 opens on day 3: day 2 gives the toast, day 3 opens tab 12.
  for (const day of [2, 3]) {
    vi.spyOn(timeUtil, 'openDay').mockReturnValue(day);
    toStrongerData.Jump(49);
  }
  expect([toast.mock.calls, show.mock.calls]).toEqual([[['功能暂未开启']], [[12]]]);
});

test('pets can be raised once there is one; before, the way leads to where they come from', () => {
  vi.spyOn(timeUtil, 'functionOpen').mockReturnValue({ isOpen: true, finishNum: 0 });
  const show = vi.spyOn(uicreator, 'showFightingBeastUI').mockImplementation(() => {});
  // The list grows over the rounds: first one pet of level 0, which doesn't count as raised and
  // gives tab 1, then one of level 1 beside it, which gives the wanted tab 2.
  for (const level of [0, 1]) {
    fightBeastData.petList.push({ level } as FightBeastVo);
    toStrongerData.Jump(64);
  }
  expect(show.mock.calls.map(([, tab]) => tab)).toEqual([1, 2]);
});
