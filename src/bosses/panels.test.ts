/*
 * Plays the boss panels against the world's commands: each test enters a game, sets the phase the
 * boss needs, opens panels by name and presses their buttons. The layers for awards and fight
 * results are replaced by empty functions, so they don't open during a test.
 */
import { expect, it, vi } from 'vitest';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { revolt } from '../../world/commands/revolt';
import { crossWildBoss, wildBoss } from '../../world/commands/wildBosses';
import { worldBoss } from '../../world/commands/worldBoss';
import { setPhase } from '../../world/shared/phases';

vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
/**
 * Kept in a variable because the first test reads its calls. Nothing in this file clears them, so
 * a toast from a test placed before that one would count there too.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

it('bosses are listed, challenged and held', async () => {
  const game = await enter('late');
  setPhase(game.world, wildBoss, 'here');
  const list = game.open('showWildBossUI');
  expect(list.list.getData().array).toHaveLength(5);
  const info = list.body.bossList.find(({ bossId }) => bossId === 4)!;
  const panel = game.open('showWildBossPanel', info, undefined);
  panel.change();
  // No toast means that the challenge went through without a message; the next line shows who
  // holds the boss now.
  expect(toast.mock.calls).toEqual([]);
  expect(panel.info.occupyUserId).toBe(game.me().userId);

  setPhase(game.world, crossWildBoss, 'open');
  const cross = game.open('showCrossServerWildbossUI');
  expect(cross.list.getData().array).toHaveLength(3);
  game.open('showCrossServerWildbossPanel', cross.body.bossList[0]!);
});

it('the revolt is fought, and its rewards are claimed', async () => {
  const game = await enter('max');
  setPhase(game.world, revolt, 'open');
  const panel = game.open('showRevoltUI');
  // After five challenges boss 6 is next, five turns are used, and the dot tells of a box to
  // claim.
  for (let i = 0; i < 5; i++) panel.btn_challenge(undefined, 1);
  expect([panel.body.bossId, panel.body.revoltTimes, panel.boxDot.active]).toEqual([6, 5, true]);
  // The box panel is given the main panel, whose own log and dot are checked after the claim.
  game.open('showRevoltBoxAward', 1, 6, panel).claim();
  expect([panel.body.bossRewardLogs, panel.boxDot.active]).toEqual([[1], false]);
  const awards = game.open('showRevoltAwardUI', panel.body, panel);
  // Tab 3 is the last one chosen when claimAll runs.
  for (const tab of [2, 3]) awards.choose(undefined, tab);
  awards.claimAll();
  expect(awards.dots[1]!.active).toBe(false);
});

it('the world boss is fought by whoever has rested', async () => {
  const game = await enter('max');
  setPhase(game.world, worldBoss, 'fight');
  const panel = game.open('showWorldBossUI');
  expect(panel.challenge.string).toBe('挑 战');
  // Comes before the challenge and accounts for the inspireTimes of 1 below.
  panel.btn_comeOn();
  panel.btn_challenge();
  expect([panel.challenge.string, panel.body.rank, panel.body.inspireTimes]).toEqual(['复 活', 1, 1]);
  // Confirming the revival brings back the label that allows the next challenge.
  game.open('showWorldBossAliveUI', panel, 0).sure();
  expect(panel.challenge.string).toBe('挑 战');
});
