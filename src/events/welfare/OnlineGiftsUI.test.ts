/*
 * Plays through one day of the wheel from the first wait to the refusal after the sixth turn. The
 * steps build on each other: the clock is moved on, a turn is made, and the awards are counted
 * while the wheel is cut short in different ways. Awards and toasts are mocked, so their calls are
 * the evidence.
 */
import { expect, test, vi } from 'vitest';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import { director, touch } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';

const awards = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

test('six turns a day, each after its wait, each place once; what was won is given once, however the wheel ends', async () => {
  const game = await enter('mid');
  vi.clearAllMocks();
  const open = () => game.open('showOnlineGiftsUI');
  let page = open();
  // Moves the world's clock, kept in milliseconds, and the client's by the same time, then runs
  // the engine long enough for the page's countdown to notice.
  const pass = (seconds: number) => {
    game.world.state.ahead += 1000 * seconds;
    timeUtil.initServerTime(timeUtil.getCurTime() + seconds);
    director.run(1.5);
  };
  const state = () => [page.drawButton.interactable, page.wait.node.active];
  expect(state()).toEqual([false, true]);
  page.turn();
  expect([toast.mock.lastCall?.[0], awards.mock.calls.length]).toEqual(['在线时间不足', 0]);

  pass(60);
  expect(state()).toEqual([true, false]);
  page.turn();
  page.turn();
  director.run(1);
  expect(awards).not.toHaveBeenCalled();
  // A touch ends the wheel early; the award then comes once, although `turn` was called twice.
  touch.begin(1, 900, 900);
  touch.end(1);
  expect([awards.mock.calls.length, ...state()]).toEqual([1, false, true]);

  for (let turn = 2; turn <= 6; turn++) {
    pass(3600);
    page.turn();
    // Closed while the wheel turns
    page.node.destroy();
    // The page is gone, yet the count of awards has kept up with the turns.
    expect(awards).toHaveBeenCalledTimes(turn);
    page = open();
  }
  const { turnOnList } = activeData.serverData;
  expect([turnOnList, page.wheel.taken.every(({ active }) => active)]).toEqual([[1, 1, 1, 1, 1, 1], true]);
  page.turn();
  expect([toast.mock.lastCall?.[0], awards.mock.calls.length]).toEqual(['已或获得所有奖励', 6]);
});
