import { expect, test } from 'vitest';
import activeData from '~/data/stores/activeData';
import { enter } from '~/testing';
import RoyaltReasure from './RoyaltReasure';

test('a gift of resources opens for what is lacking, pays at once and day by day, and lights its tab', async () => {
  const game = await enter('late');
  game.open('showActiveUI', 41, undefined, 40, 9);
  const page = game.panel(RoyaltReasure)!;
  const { strip } = page;
  expect(strip.tabs.find(({ type }) => type === strip.chosen)?.caption).toBe('星力礼包');
  const state = () => [
    page.first.claimButton.active,
    page.daily.claimButton.active,
    page.buyButton.active,
    !!activeData.getStateByType(40),
  ];
  const seen = [state()];
  for (const press of ['buy', 'claimDaily', 'claimFirst'] as const) {
    page[press]();
    seen.push(state());
  }
  expect(seen).toEqual([
    [false, false, true, false],
    [true, true, false, true],
    [true, false, false, false],
    [false, false, false, false],
  ]);
  const { resGiftLog, resGiftFirstLog } = game.me().own.recharge;
  expect([resGiftLog, resGiftFirstLog]).toEqual([String(strip.chosen), String(strip.chosen)]);
});
