/*
 * Opens the album panel in a game far along, compares the counts of four albums and claims boxes
 * one after another.
 */
import { expect, test } from 'vitest';
import { enter } from '../testing';

test('the album counts what it lists, and its boxes open one after the other', async () => {
  const game = await enter('max');
  const panel = game.open('showCollectMapUI');
  // Takes what follows the last space: "12/40" becomes [12, 40].
  const count = () => panel.progressT.string.split(' ').at(-1)!.split('/').map(Number);
  for (const album of [1, 2, 3, 4]) {
    panel.onClickToggleHandler(undefined, album);
    const [had, all] = count();
    expect(had, `album ${album}`).toBeGreaterThan(0);
    expect(had).toBeLessThanOrEqual(all!);
  }
  const { diamond } = game.me();
  // The same box is tapped three times; each claim puts the next step into it, hence three ids in
  // the log.
  for (let box = 0; box < 3; box++) panel.box.onClicked();
  expect(game.me().playerLog!.fieldGuideLogList).toEqual([131, 132, 133]);
  expect([game.me().diamond - diamond, panel.dots.map(({ active }) => active)]).toEqual([
    300,
    [true, true, true, false],
  ]);
});
