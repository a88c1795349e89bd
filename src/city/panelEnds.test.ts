/*
 * Checks what happens when the city's panels are left, mostly through the city's own removeModule
 * and not through their own buttons. Each test logs the same player in anew, sets the shared
 * stores by hand, opens or triggers panels and then looks at what leaving them has changed: the
 * list of functions still to be told, the claims of an award, the next panel or the kind of
 * reward.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { followStage } from '~/battle/result/follow';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import InstanceData from '~/data/stores/InstanceData';
import type TestHub from '~/dev/TestHub';
import { director } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import AwardPanel from '~/ui/items/AwardPanel';
import uicreator from '~/ui/uicreator';
import { enter, enterCity } from '../testing';
import NewFuncPanel from './NewFuncPanel';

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

test('all functions are told, also when a reward comes in between', () => {
  const city = enterCity();
  city.panels.leaveAll();
  const rows = modelData.getFunctionOpenByLevel(1, 60).slice(0, 2);
  // The store gets a copy, as telling a function takes it off that list, while rows must stay
  // whole for the comparison at the end.
  packageData.funcOpenList = [...rows];
  city.tellFunctions();
  const told = rows.map(() => {
    director.run(0.5);
    const notice = game.panel(NewFuncPanel);
    globalManager.receiveAndShow([{ type: 2, itemId: ItemXmlId.MONEY, num: 1 } as AbstractItemVo]);
    const award = game.panel(AwardPanel)!;
    // A notice that did not come is not left but recorded as undefined, so the comparison below
    // fails and names the function.
    if (notice) leave(notice);
    // The award is still open during this second. It goes only afterwards, and the next round then
    // gives the next notice half a second to appear.
    director.run(1);
    award.node.destroy();
    return notice?.nameT.string;
  });
  expect(told).toEqual(rows.map(({ describe }) => describe));
});

test('the box on the way is claimed once, however the panels of a jump are left', () => {
  const claim = vi.spyOn(InstanceData, 'receiveChapterAward').mockImplementation(() => {});
  leave(game.open('showJumpShowAward'));
  expect(claim).toHaveBeenCalledOnce();
  // The count runs on from the panel before, so 2 in total means one claim for each of the two
  // panels.
  leave(game.open('showJumpSureUI'));
  expect(claim).toHaveBeenCalledTimes(2);
});

test("a stage's gift lies below the spirit's question, which answers itself", () => {
  Object.assign(InstanceData, { _is150: true, useJumpCopy: true });
  followStage(true);
  director.run(0.3);
  // The list runs from the bottom to the top, so the gift comes first and the question lies over
  // it.
  expect((gameContext.mainCity as TestHub).stack.moduleList.map(({ name }) => name)).toEqual([
    'finshCheckpoint',
    'jumpSureUI',
  ]);
});

test("a chapter's article leads on to the income, and marks no later award as a chapter's", () => {
  const next = vi.spyOn(uicreator, 'showMainHookOn').mockImplementation(() => {});
  InstanceData.rewardCityId = InstanceData.taskCityId;
  // It starts at 1, so that the 0 expected below can only come from leaving the panel.
  InstanceData.instanceRewordType = 1;
  leave(game.open('showMainArticleUI'));
  expect([next.mock.calls.length, InstanceData.instanceRewordType]).toEqual([1, 0]);
});
