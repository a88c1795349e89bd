/*
 * Plays both contests against a simulated world: fights, boxes, refreshes and the refusal without
 * turns. The tests set up the player's state in that world, open the real panel and call the
 * methods behind its buttons. They then compare the cells, the labels and the shared data. A table
 * of cases checks the states of the boxes without any panel.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Claim } from '~/data/kit/ladder';
import type { ComponentClass, Node } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import type { World } from '../../../world/world';
import resourceContentionData from './ResourceContentionData';
import ResourceContentionItem from './ResourceContentionItem';
import ResourceContentionSure from './ResourceContentionSure';
import runeRobData from './RuneRobData';
import RuneRobItem from './RuneRobItem';
import RuneRobReicvePanel from './RuneRobReicvePanel';

/**
 * Replaced so that nothing is shown, while the calls are still recorded for the last expectation.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});

/** Rivals whom everybody beats. */
const weak = (world: World, num: number) =>
  world
    .players()
    .filter(({ own }) => !own.login)
    .sort((a, b) => a.capacity - b.capacity)
    .slice(0, num)
    .map(({ userId: id }) => ({ id, isBeaten: false }));

/** The cells of a list. */
function cellsOf<C extends RuneRobItem | ResourceContentionItem>(
  list: { getCells: (use: (nodes: Node[]) => void) => void },
  type: ComponentClass<C>,
): C[] {
  // Filled inside the callback, so this works only because the list calls it before returning.
  let found: C[] = [];
  list.getCells(nodes => {
    found = nodes.flatMap(node => node.getComponent(type) ?? []);
  });
  return found;
}

// Forgets the recorded calls but keeps the replacements above in force.
beforeEach(() => vi.clearAllMocks());

async function begin() {
  const game = await enter('late', populate);
  return game;
}

it('runes are robbed until others come, and the treasure for it is taken', async () => {
  const game = await begin();
  game.world.edit(game.me().userId, ({ own }) => {
    // 18 robs with one treasure taken: the second treasure needs 20, so one victory still leaves
    // it out of reach.
    own.robbing = { rivals: weak(game.world, 3), robs: 18, taken: 1 };
  });
  const panel = game.open('showRuneRobUI');
  const cells = () => cellsOf(panel.list, RuneRobItem);
  const claim = () => {
    panel.box.tap();
    return game.panel(RuneRobReicvePanel)!;
  };
  cells()[0]!.challenge();
  // The cells are fetched anew because the fight has redrawn the list. One rob makes 19 of 20 and
  // costs one turn.
  expect([cells()[0]!.robbed.active, runeRobData.count, panel.progress.string]).toEqual([true, 9, '19/20']);
  const early = claim();
  expect([early.getBtn.active, early.weidacheng.active]).toEqual([false, true]);
  early.node.destroy();
  cells()[1]!.challenge();
  // Kept to compare by identity: the third victory leaves nobody to rob, so the answer puts
  // another array in its place.
  const before = runeRobData.enemyList;
  cells()[2]!.challenge();
  expect(runeRobData.enemyList).not.toBe(before);
  expect(runeRobData.enemyList.map(({ status }) => status)).toEqual([0, 0, 0]);
});

it.each([
  [1, [], [Claim.Below, Claim.Below, Claim.Below], false],
  [3, [], [Claim.Ready, Claim.Below, Claim.Below], true],
  [4, [1, 2], [Claim.Taken, Claim.Taken, Claim.Below], false],
  [6, [2], [Claim.Ready, Claim.Taken, Claim.Ready], true],
])('%i victories with the boxes %j taken', (beaten, rewardLogList, states, calls) => {
  // The first ones are beaten: 3 gives the statuses 1, 1, 1, 0, 0, 0. Nothing but the status is
  // read here, hence the cast below.
  const enemyList = Array.from({ length: 6 }, (_, i) => ({ status: Number(i < beaten) }));
  resourceContentionData.init({ enemyList, rewardLogList } as never);
  // Boxes open at 2, 4 and 6 victories, so 3 of them earn the first only, and 4 with two boxes
  // taken leave nothing to claim.
  expect([1, 2, 3].map(box => resourceContentionData.stateOf(box))).toEqual(states);
  expect(resourceContentionData.judgeHaveGet()).toBe(calls);
});

it('treasures are fought for; a refresh asks while there is progress to lose', async () => {
  const game = await begin();
  game.world.edit(game.me().userId, ({ own }) => {
    own.contention = { rivals: weak(game.world, 6), taken: [] };
  });
  const panel = game.open('showResourceContentionUI');
  const cells = () => cellsOf(panel.list, ResourceContentionItem);
  cells()[0]!.challenge();
  cells()[1]!.challenge();
  // Two fights cost two turns and reach the first box's threshold.
  expect([cells()[0]!.beaten.active, resourceContentionData.count]).toEqual([true, 8]);
  panel.boxes.boxes[0]!.tap();
  // The claim must arrive on both sides, in the panel's data and in the world.
  expect([resourceContentionData.rewardLogList, game.me().own.contention.taken]).toEqual([[1], [1]]);

  panel.tryRefresh();
  const question = game.panel(ResourceContentionSure)!;
  // Still 2: asking alone must not refresh anything.
  expect(resourceContentionData.beaten).toBe(2);
  question.newtoggel.isChecked = true;
  question.sureBtn();
  expect([resourceContentionData.beaten, resourceContentionData.sure()]).toEqual([0, true]);
  // The answer to the question refreshes directly, without the pause that the button's own path
  // begins.
  expect(panel.refreshButton.interactable).toBe(true);
  panel.tryRefresh();
  // No question this time, as nobody is beaten and it was ticked away; the pause starts at its
  // full 3 seconds.
  expect([panel.refreshButton.interactable, panel.refreshText.string]).toEqual([false, '冷却 : 3s']);

  // Set by hand to reach the refusal, which comes from the check on the player's side.
  resourceContentionData.count = 0;
  cells()[0]!.challenge();
  expect(toast).toHaveBeenLastCalledWith('[次数不足，请稍候再来挑战]');
});
