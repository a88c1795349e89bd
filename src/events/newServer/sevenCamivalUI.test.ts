/*
 * Follows a new role from its first day into the second. A task is made claimable by raising a
 * hero's level in the world, then claimed, with dots, order, award and diamonds checked. Moving
 * the clock by a day then opens the next tasks.
 */
import { expect, test, vi } from 'vitest';
import { Claim } from '~/data/kit/ladder';
import sevenCamivalData from '~/data/stores/SevenCamivalData';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';

const awards = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

test('a new role has tasks each day: done ones stand on top, are claimed once, and tomorrow brings more', async () => {
  const game = await enter('new');
  // Awards shown while entering the game must not count towards the single one expected below.
  vi.clearAllMocks();
  const ui = game.open('showSevenCamicalUI');
  const rows = () => ui.list.getData().array;
  const states = () => rows().map(({ state }) => state);
  expect([sevenCamivalData.days, ui.days.chosen, states()]).toEqual([1, 1, [Claim.Below, Claim.Below]]);
  ui.days.choose(2);
  // Tomorrow's stand there, and lead nowhere yet
  expect(rows().map(({ go }) => go)).toEqual([undefined, undefined]);

  ui.days.choose(1);
  ui.pages.choose(2);
  // The dots of day 1 and of its second page, and the answer for all tasks together.
  const dots = () => [ui.days.tabs[0]!.dot!(), ui.pages.tabs[1]!.dot!(), sevenCamivalData.haveNotGet()];
  expect(dots()).toEqual([false, false, false]);
  game.world.edit(game.me().userId, me => {
    me.generalList[0]!.level = 25;
  });
  expect([dots(), states()]).toEqual([
    [true, true, true],
    [Claim.Ready, Claim.Below],
  ]);
  const [done] = rows();
  const { diamond } = game.me();
  // The second press must change nothing: one award is shown and 20 diamonds are gained.
  done!.claim!();
  done!.claim!();
  expect([dots(), states(), awards.mock.calls.length]).toEqual([
    [false, false, false],
    [Claim.Below, Claim.Taken],
    1,
  ]);
  expect(game.me().diamond - diamond).toBe(20);

  game.world.state.ahead += 86_400_000;
  // The store is loaded again, since it learns of the new day by that.
  sevenCamivalData.init(ui);
  ui.days.choose(2);
  expect([sevenCamivalData.days, typeof rows()[0]?.go]).toEqual([2, 'function']);
});
