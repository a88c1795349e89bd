/*
 * Checks how idle experience is divided among its sources, and that earnings made while away are
 * reported once and only once. The division is tested by itself. The rest runs in a simulated
 * game, where connections are cut and the world's clock is moved forward, and the reward panels
 * that open are counted.
 */
import { expect, test, vi } from 'vitest';
import globalManager from '~/data/globalManager';
import { director } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { enter, enterCity } from '../testing';
import OutLineUI, { sharesOf } from './OutLineUI';

// The shares are whole numbers rounded down, so they may add up to slightly less than the total:
// 6666 + 1333 + 2000 is 9999.
test.each([
  [10_000, 'month life', [6666, 1333, 2000, 0]],
  [10_000, 'month life wings', [5555, 1666, 2500, 277]],
  [10_000, 'month', [8333, 1666, 0, 0]],
  [10_500, 'wings', [10_000, 0, 0, 500]],
  [10_000, '', [10_000, 0, 0, 0]],
])('%i experience with %s', (total, held, expected) => {
  const { base, month, life, wings } = sharesOf(total, {
    month: held.includes('month'),
    life: held.includes('life'),
    wings: held.includes('wings'),
  });
  expect([base, month, life, wings]).toEqual(expected);
});

test('what was earned is told once the panel goes', async () => {
  const game = await enter('mid');
  const told = vi.spyOn(uicreator, 'showObtainList').mockImplementation(() => {});
  const item = (itemId: number, num: number) => ({ itemId, num }) as never;
  const panel = game.open('showOutLineRewardUI', {
    itemVoList: [item(20_016, 2), item(10_003, 500)],
    time: 3_725,
  });
  // 3,725 seconds are 1 hour, 2 minutes and 5 seconds. Of the two items, the 500 appears as base
  // experience and not among the faces, hence one face.
  expect([panel.away.string, panel.base.string, panel.items.faces.length]).toEqual([
    '离线：1时2分5秒',
    '+500',
    1,
  ]);
  gameContext.closePanel(panel.node);
  expect(told.mock.lastCall?.[0].map(({ num }) => num)).toEqual([2, 500]);
  expect(game.panel(OutLineUI)).toBeUndefined();
});

test('who leaves the page open over night is told as well, and once', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const game = await enter('mid');
  const city = enterCity();
  /** Closes what has opened by itself, until nothing does; answers how often it told of earnings. */
  const settle = (): number => {
    // Closing panels can make way for others, so this repeats until a run leaves none open, adding
    // up the counts.
    director.run(3);
    const { open } = city.panels;
    const told = open.filter(panel => panel.getComponent(OutLineUI)).length;
    city.panels.leaveAll();
    return open.length ? told + settle() : told;
  };
  // Clears away what opens on entering, so that it isn't counted later.
  settle();
  const line = () => game.world.lines.get(game.me().userId)!;
  const lose = async (hours: number, ask = () => globalManager.heartbeat()) => {
    const lost = line();
    // The line falls silent before the request, which therefore stays unanswered when the
    // connection is cut.
    lost.silent = ['all'];
    ask();
    lost.cut();
    game.world.state.ahead += hours * 3_600_000;
    // A different line object for the same user shows that the game has connected again.
    await vi.waitFor(() => {
      director.run(0.1);
      expect(line()).not.toBe(lost);
    });
    return settle();
  };
  // The losses happen one after another. Those without time passing must report nothing, which
  // shows that earlier earnings aren't told twice.
  expect([await lose(20), await lose(0), await lose(1), await lose(0)]).toEqual([1, 0, 1, 0]);
  // All panels close once all is known, which takes a while here
  game.late(0.3);
  expect(await lose(8, () => serviceProxy.getFriendInfo(() => {}))).toBe(1);
});
