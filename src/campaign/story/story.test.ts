/*
 * Plays the opening story on the director's clock, which moves only when a test runs it, so
 * minutes of story pass at once. The prologue is checked left alone, tapped through and skipped by
 * its button, with the data in acts as the measure of what must be seen. The last test takes the
 * talk into the battle and out again with the server's answers faked. Role data and game context
 * are shared by all tests, so they are set anew before each one and put back at the end.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import RoleVo from '~/data/player/RoleVo';
import testScene from '~/dev/testScene';
import { addPrefabs, director, loadLayout, Node, type Prefab } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import { tap } from '~/testing';
import gameContext from '~/ui/gameContext';
import dialogue from '~prefabs/module/smallPlot/smallDialogueUI';
import plot from '~prefabs/scene/plot';
import { acts } from './acts';
import PlotDialogue from './PlotDialogue';
import PlotPrologue from './PlotPrologue';
import type { Piece } from './pieces';

/**
 * Kept from before the tests, because each of them puts a fresh role in its place.
 */
const { roleVo } = gameRoleDataManager;

beforeAll(async () => {
  await loadLayout();
  addPrefabs({ 'scene/mainCityNew': testScene as Prefab });
});
beforeEach(() => {
  director.setScene(new Node('test'));
  // A new role each time, since the last test brings firstBattle down to 0 on the role it is
  // given.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { firstBattle: 1 });
  Object.assign(gameContext, { smallPlotUI: undefined, guideStep: undefined });
});
afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  Object.assign(gameContext, { mainCity: undefined, smallPlotUI: undefined, guideStep: undefined });
  director.setScene(new Node('empty'));
});

function begin(): PlotPrologue {
  director.setScene(plot.instantiate());
  return director.canvas.getComponent(PlotPrologue)!;
}
/**
 * Index of the act on the screen, or -1 if none is active.
 */
const shown = (story: PlotPrologue) => story.acts.findIndex(act => act.active);

/** Pieces that don't stand where they belong, straight and fully seen. */
function misplaced(pieces: readonly Piece[], parent: Node): string[] {
  return pieces.flatMap(({ name, x, y, inside = [] }) => {
    const node = parent.find(name)!;
    // The limit of 11 leaves room for drift, which carries a picture 10 units past its place.
    // Scale and rotation get a small margin too, while opacity must be exactly 255.
    const far = Math.hypot(node.x - x, node.y - y);
    const isThere = far < 11 && Math.abs(node.scaleX - 1) < 0.05 && Math.abs(node.rotation) < 1;
    // Inner pieces are looked up below their own node, as their places are seen from its middle.
    return [...(isThere && node.opacity === 255 ? [] : [name]), ...misplaced(inside, node)];
  });
}

test('left alone, each act ends with everything in its place, and the last one waits', () => {
  const story = begin();
  acts.forEach(({ pieces, seconds }, i) => {
    // Looks about a tenth of a second before the act ends. The 0.12 seconds after the checks then
    // step just over the border, so the next round begins with the next act.
    director.run(seconds - 0.1);
    expect(shown(story)).toBe(i);
    expect(misplaced(pieces, story.acts[i]!)).toEqual([]);
    director.run(0.12);
  });
  director.run(30);
  expect(shown(story)).toBe(acts.length - 1);
  story.skipPlotAni();
  director.run(0.1);
  expect(story.isValid).toBe(false);
});

test('a tap shows the whole act for as long as one likes, the next one goes on', () => {
  const story = begin();
  acts.forEach(({ pieces }, i) => {
    director.run(0.6);
    // The first call completes the act and stops its clock, which the 20 idle seconds prove; the
    // second call moves on.
    story.skipPlotAni();
    director.run(20);
    expect(shown(story)).toBe(i);
    expect(misplaced(pieces, story.acts[i]!)).toEqual([]);
    story.skipPlotAni();
  });
  director.run(0.1);
  expect(story.isValid).toBe(false);
});

test('跳过 goes on at once where all of an act has been seen; the last act first shows the way into the city', () => {
  const story = begin();
  const seen = acts.map(({ pieces }) => {
    // Waits until the piece with the latest turn has had 0.6 seconds. For the first act that is
    // 8.5 + 0.6 = 9.1 seconds, still short of the 10.5 at which it would go on by itself.
    director.run(Math.max(...pieces.map(({ at }) => at)) + 0.6);
    tap(story.skipBtn.node);
    return shown(story);
  });
  expect([seen, story.skipT.string]).toEqual([[1, 2, 3, 3], '出 发']);
  tap(story.skipBtn.node);
  director.run(0.1);
  expect(story.isValid).toBe(false);
});

test('the talk leads into the battle, goes on behind it, and ends the story', () => {
  const answer = (result: number, body: object) => (done?: (reply: never) => void) =>
    done?.({ head: { result }, body } as never);
  const ask = vi.spyOn(serviceProxy, 'firstBattleFightData');
  const finish = vi.spyOn(serviceProxy, 'firstBattleDone').mockImplementation(answer(1, {}));
  let leave = () => {};
  // Holds back the callback for the end of the battle, so that the test decides when it is over.
  const fight = vi.fn((_: object, ended?: () => void) => {
    leave = ended!;
  });
  gameContext.mainCity = { fight };

  const node = dialogue.instantiate();
  const panel = node.getComponent(PlotDialogue)!;
  panel.initSmallDialogueUI();
  director.canvas.addChild(node);
  const button = () => node.active && panel.skipBtn.node.active && panel.skipBtn.interactable;
  director.run(8);
  expect(button()).toBe(true);

  // A refused request must start no fight and leave the button ready for another try.
  ask.mockImplementation(answer(-1, {}));
  panel.closeDialogueUI();
  expect([button(), fight.mock.calls.length, gameContext.mainCity.isFighting]).toEqual([true, 0, false]);

  ask.mockImplementation(answer(1, { fightData: { fightResult: { winResult: 0 } } }));
  panel.closeDialogueUI();
  expect(fight).toHaveBeenCalledWith(expect.objectContaining({ fightType: 26 }), expect.anything());
  expect(node.active).toBe(false);

  leave();
  // Back from the battle the button stays away; taps alone lead through the rest of the talk,
  // after which the first battle counts as done and the panel is gone.
  expect(button()).toBe(false);
  for (let tap = 0; tap < 3; tap++) panel.skipAnimation();
  expect([gameRoleDataManager.roleVo.firstBattle, node.isValid]).toEqual([0, false]);
  ask.mockRestore();
  finish.mockRestore();
});
