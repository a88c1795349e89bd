/*
 * Puts the hand's prefab on a bare canvas with one button as its target, and checks where the hand
 * lies, whether it is seen and what it says. Registering a panel starts a flight, so a test runs
 * the director before it reads the place or the text. Task, role and city are shared by the whole
 * module, so they are set anew before each test and put back at the end.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import RoleVo from '~/data/player/RoleVo';
import taskData from '~/data/stores/TaskData';
import type TaskVo from '~/data/vo/TaskVo';
import { director, loadLayout, Node, screen } from '~/engine';
import gameContext from '~/ui/gameContext';
import handHint from '~prefabs/scene/city/handHint';
import HandHint from './HandHint';

const { roleVo } = gameRoleDataManager;
/**
 * The hand looks only at the first ordinary task and stays away without one, so a single entry
 * decides whether the guide still runs.
 */
const ask = (taskId: number) => {
  taskData.ordinaryTask = [{ taskId } as TaskVo];
};
const panel = { refreshGuide: vi.fn() };
let hint: HandHint;
let target: Node;

beforeAll(loadLayout);
beforeEach(() => {
  ask(1001);
  vi.clearAllMocks();
  director.setScene(new Node('test'));
  gameRoleDataManager.roleVo = new RoleVo();
  gameContext.mainCity = {};
  gameContext.isFocussing = false;
  const node = director.canvas.addChild(handHint.instantiate());
  hint = node.getComponent(HandHint)!;
  node.active = false;
  target = director.canvas.addChild(new Node('button', 100, 60));
  target.setPosition(120, -200);
});
afterAll(() => {
  taskData.ordinaryTask = [];
  gameRoleDataManager.roleVo = roleVo;
  gameContext.mainCity = undefined;
  director.setScene(new Node('empty'));
});

test('the hand goes to what a panel wants pressed, and back to the panel before', () => {
  hint.addList(panel, undefined, undefined);
  expect(hint.node.active).toBe(false);
  hint.addList(panel, undefined, target, 1, 'here');
  director.run(1);
  expect([hint.node.active, hint.node.x, hint.node.y, hint.text.string]).toEqual([true, 120, -200, 'here']);
  const other = {};
  target.x = -120;
  hint.addList(other, undefined, target, 2, 'there');
  // On its way it says nothing, least of all what it said before
  expect(hint.text.node.live).toBe(false);
  // From 120 to -120 are 240 units, at 1400 a second about 0.17 seconds, so one second is enough
  // to arrive.
  director.run(1);
  expect([hint.text.node.live, hint.text.string]).toEqual([true, 'there']);
  hint.removeList(other);
  expect(panel.refreshGuide).toHaveBeenCalledTimes(1);
});

test('the hand stays with a target that moves, and goes with it', () => {
  hint.addList(panel, undefined, target, 1, 'here');
  director.run(1);
  target.setPosition(40, 90);
  director.run(0.1);
  expect([hint.node.x, hint.node.y, hint.node.opacity]).toEqual([40, 90, 255]);
  target.active = false;
  director.run(0.1);
  // Only the opacity goes to 0 while the target is off. The node stays active, so the hand returns
  // without another addList.
  expect(hint.node.opacity).toBe(0);
  target.active = true;
  director.run(0.1);
  expect(hint.node.opacity).toBe(255);
});

test('by the left edge the hand comes from above instead of from outside', () => {
  const turnAt = (x: number) => {
    target.x = x;
    hint.addList(panel, undefined, target, 3);
    return Math.round(hint.hand.rotation);
  };
  // 100 - 150 = -50 is still on the screen and keeps side 3, turned by 160. -270 - 150 = -420 is
  // past the left edge, so side 2 with -120 takes its place.
  expect([turnAt(100), turnAt(-270)]).toEqual([160, -120]);
});

test.each([-310, 0, 310])('what the hand says stays on the screen beside a target at %i', x => {
  target.x = x;
  hint.addList(panel, undefined, target, 1, '点击强化大师');
  director.run(2);
  const { node } = hint.text;
  const middle = node.toWorld(node.left + node.width / 2).x;
  expect(hint.node.x).toBe(x);
  expect(Math.abs(middle) + node.width / 2).toBeLessThan(screen.width / 2);
});

// The last column says whether the hand is seen. Tasks 1012 and 1013 mark both sides of the
// guide's end.
test.each<[string, () => void, boolean]>([
  ['in a battle', () => (gameContext.mainCity = { isFighting: true }), false],
  ['before the first battle', () => (gameRoleDataManager.roleVo.firstBattle = 1), false],
  [
    'on the way to the first battle',
    () => {
      gameRoleDataManager.roleVo.firstBattle = 1;
      gameContext.isFocussing = true;
    },
    true,
  ],
  ['with the last task of the guide', () => ask(1012), true],
  ['behind the guide', () => ask(1013), false],
])('%s', (_, happen, isSeen) => {
  happen();
  hint.addList(panel, undefined, target);
  expect(hint.node.active).toBe(isSeen);
});
