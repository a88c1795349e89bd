import { beforeEach, expect, test, vi } from 'vitest';
import { followStage } from '~/battle/result/follow';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import InstanceData from '~/data/stores/InstanceData';
import type TestHub from '~/dev/TestHub';
import { director } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { enter } from '../testing';

let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('mid');
});

/** As the buttons at the bottom do it. */
const leave = ({ node }: { node: object }) => gameContext.mainCity!.removeModule!(node as never);

test('a function that was told is not told again when its notice is left early', () => {
  const [row] = modelData.getFunctionOpenByLevel(1, 60);
  packageData.funcOpenList = [row!];
  leave(game.open('showNewFuncPanel', row!, 0));
  expect(packageData.funcOpenList).toEqual([]);
});

test('the box on the way is claimed once, however the panels of a jump are left', () => {
  const claim = vi.spyOn(InstanceData, 'receiveChapterAward').mockImplementation(() => {});
  leave(game.open('showJumpShowAward'));
  expect(claim).toHaveBeenCalledOnce();
  leave(game.open('showJumpSureUI'));
  expect(claim).toHaveBeenCalledTimes(2);
});

test("a stage's gift lies below the spirit's question, which answers itself", () => {
  Object.assign(InstanceData, { _is150: true, useJumpCopy: true });
  followStage(true);
  director.run(0.3);
  expect((gameContext.mainCity as TestHub).stack.moduleList.map(({ name }) => name)).toEqual([
    'finshCheckpoint',
    'jumpSureUI',
  ]);
});

test("a chapter's article leads on to the income, and marks no later award as a chapter's", () => {
  const next = vi.spyOn(uicreator, 'showMainHookOn').mockImplementation(() => {});
  InstanceData.rewardCityId = InstanceData.taskCityId;
  InstanceData.instanceRewordType = 1;
  leave(game.open('showMainArticleUI'));
  expect([next.mock.calls.length, InstanceData.instanceRewordType]).toEqual([1, 0]);
});
