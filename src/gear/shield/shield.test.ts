/*
 * Plays the shield panel against a test world whose player has the "max" state. Each test opens
 * the panel at a chosen shield level, presses its step and runs the engine's clock by hand. Data
 * changes early in a step and the screen late, so the order of the two is what is checked here.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import attrData from '~/data/attr/AttrData';
import { heroAt } from '~/data/bag/formation';
import modelData from '~/data/modelData';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { powerOf } from '../../../world/power';
import ShieldActivateUI from './ShieldActivateUI';
import { endingOf } from './ShieldRing';

const told = vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('max');
  vi.clearAllMocks();
});

/**
 * The level is written before the panel opens, because start() draws from it. No team is passed,
 * which makes it the player's own shield.
 */
const open = (shieldLv: number) => {
  game.world.edit(game.me().userId, me => {
    me.generalList.find(({ id }) => id === heroAt(0)!.id)!.shieldLv = shieldLv;
  });
  return game.open('showShieldUI', undefined, 0);
};
const lit = ({ ring }: ReturnType<typeof open>) => ring.energy.height;

// The seconds outlast each movement: filling to 60 takes at most 0.6, a bead 0.6 + 0.4 = 1, a ring
// 0.3 + 0.3 + 0.6 = 1.2. The height is that of the next row's grade: 60 for grade 2, 0 for grade
// 0.
it.each([
  { from: 521, ending: 'grade', seconds: 0.6, height: 60, phase: '10-', caption: 102140 },
  { from: 524, ending: 'bead', seconds: 1.2, height: 0, phase: '10-', caption: 102140 },
  { from: 549, ending: 'ring', seconds: 1.4, height: 0, phase: '11-', caption: 102141 },
] as const)('level $from ends with a $ending: strength is told after its movement', row => {
  const panel = open(row.from);
  const [now, next] = [0, 1].map(more => modelData.getGeneralShieldsById(row.from + more)!);
  expect(endingOf(now!, next!)).toBe(row.ending);
  expect(panel.step.growText.string).toBe(Lang[row.caption]);
  panel.step.press();
  director.run(0.05);
  // The level has risen already, while the strength is still untold because the ring is moving.
  expect([heroAt(0)!.shieldLv, told.mock.calls.length]).toEqual([row.from + 1, 0]);
  director.run(row.seconds);
  expect([lit(panel), panel.phase.text, told.mock.calls.length]).toEqual([row.height, row.phase, 1]);
  expect(attrData.getCountPower(attrData.buildTeamVo())).toBe(powerOf(game.me()));
});

it('wakes, and shows itself once that has been seen', () => {
  const panel = open(0);
  expect([panel.tip.active, panel.step.many!.node.live]).toEqual([true, false]);
  panel.step.press();
  const notice = game.panel(ShieldActivateUI)!;
  expect(panel.tip.active).toBe(true);
  // The jump of the parts takes 0.2 + 0.08 + 0.08 = 0.36 seconds, so it is over by now.
  director.run(0.6);
  notice.onClose();
  expect([notice.isValid, panel.tip.active, panel.step.many!.node.live]).toEqual([false, false, true]);
});

it('a step without any movement is over at once', () => {
  const panel = open(521);
  const row = modelData.getGeneralShieldsById(521)!;
  const done = vi.fn();
  // With the same row twice the height doesn't rise, so run() calls done itself and the clock
  // needn't move.
  panel.ring.run(row, row, done);
  expect(done).toHaveBeenCalledOnce();
});

it('at the top nothing more can be had', () => {
  const panel = open(2000);
  expect([panel.maxNode.active, panel.step.node.active]).toEqual([true, false]);
  expect(panel.rows.rows.map(({ next }) => next.string)).toEqual(['MAX', 'MAX']);
});
