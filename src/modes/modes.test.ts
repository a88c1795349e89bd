/*
 * Plays through the contest hub and the elite dungeon in a test game, entered anew for each case.
 * The award, fight result and toast displays are replaced by empty functions, so that the steps
 * run on without them.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import EliteCopyUI from './EliteCopyUI';
import elite from './EliteDungeonData';
import { listContests } from './Empowerment';
import rankMainData from './rankMainData';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

beforeEach(async () => {
  game = await enter('mid');
  // Clears the recorded calls after the game is entered, so toasts from entering don't count; the
  // empty replacements stay in place.
  vi.clearAllMocks();
});

it.each([
  [1, 'none'],
  [15, '2'],
  [60, '2 9 6 | 4 | 3 13 1 7 | 5 12 8'],
  [180, '2 9 6 | 4 15 22 17 18 19 | 3 13 1 7 14 | 5 12 8 11 20 16 21 23'],
])('at level %i these modes are open, the first ones in front', (level, expected) => {
  gameRoleDataManager.roleVo.level = level;
  const open = [1, 2, 3, 4].map(tab =>
    listContests(tab)
      .flatMap(entry => (entry.open.isOpen ? entry.id : []))
      .join(' '),
  );
  // Tabs without an open mode are dropped before joining, which is why level 15 gives a bare "2".
  expect(open.filter(Boolean).join(' | ') || 'none').toBe(expected);
});

it('leads from the hub through the elite dungeon to its box, and the dot goes out', () => {
  // Five stages are passed, so the next fight is stage 6, the first with a box.
  game.world.edit(game.me().userId, me => {
    Object.assign(me.own.elite, { curDungeonId: 5, rewardLogList: [] });
  });
  const hub = game.open('showEmpowerment', 1, 13);
  const panel = game.panel(EliteCopyUI)!;
  expect([hub.type, elite.eliteDoId, panel.fightAni.active]).toEqual([3, 6, true]);
  panel.fight();
  game.panel(EliteCopyUI);
  expect([elite.eliteId, game.me().own.elite.curDungeonId, panel.boxes.boxes[0]!.dot.active]).toEqual([
    6,
    6,
    true,
  ]);
  rankMainData.refresh(12);
  // Slot 12 compares floor(6 / 6) = 1 box reached with none taken.
  expect(rankMainData.empowermentList[12]).toBe(true);

  panel.boxes.boxes[0]!.tap();
  expect([elite.rewardLogList, panel.boxes.boxes[0]!.dot.active]).toEqual([[6], false]);
  panel.node.destroy();
  hub.initList();
  expect(rankMainData.empowermentList[12]).toBe(false);
  expect(toast).not.toHaveBeenCalled();
});

it.each([
  ['at the beginning', 0, '1–6', '6 12 18', 1],
  ['before the end of a chapter', 17, '13–18', '6 12 18', 18],
  ['after it', 18, '19–24', '24 30 36', 19],
  ['at the end', 1404, '1399–1404', '1392 1398 1404', 0],
])('elite stages %s', (_, passed, stages, boxes, next) => {
  // With 17 passed, stage 18 is next and the page stays at 13–18. With 18 passed, both stages and
  // boxes move on, to 19–24 and 24 30 36. After the last stage the final page stays and the next
  // stage is 0.
  elite.initData({ curDungeonId: passed });
  const shown = elite.cityInfo();
  expect(`${shown[0]!.id}–${shown.at(-1)!.id}`).toBe(stages);
  expect(
    elite
      .boxInfo()
      .map(({ id }) => id)
      .join(' '),
  ).toBe(boxes);
  expect([elite.eliteDoId, elite.limit.length]).toEqual([next, modelData.getEliteDungeonsNumber()]);
});
