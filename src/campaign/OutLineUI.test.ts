import { expect, test, vi } from 'vitest';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { enter } from '../testing';
import OutLineUI, { sharesOf } from './OutLineUI';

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
  expect([panel.away.string, panel.base.string, panel.items.faces.length]).toEqual([
    '离线：1时2分5秒',
    '+500',
    1,
  ]);
  gameContext.closePanel(panel.node);
  expect(told.mock.lastCall?.[0].map(({ num }) => num)).toEqual([2, 500]);
  expect(game.panel(OutLineUI)).toBeUndefined();
});
