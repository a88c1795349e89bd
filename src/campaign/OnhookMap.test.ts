/*
 * Runs the idle fight of OnhookMap on a simulated clock, with the real tables and layout but
 * without pictures. Before each test the scene, the random seed, the role, the heroes and the
 * formation are set up anew, so no test depends on the one before. begin() builds a map and notes
 * when each turn starts; from these times expectOneFight tells a single fight from two that
 * overlap. The tests then disturb the fight by restarting, hiding, pausing or changing the road,
 * and check how it goes on.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import FightUnit from '~/battle/FightUnit';
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import type { TablesRecord } from '~/data/rows';
import stanceData from '~/data/stanceData';
import instanceData from '~/data/stores/InstanceData';
import { addPrefabs, director, loadLayout, Node, seeded, useFigures, useRandom } from '~/engine';
import type { loginBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { figures } from '~art/figures';
import life from '~prefabs/fight/onhookFightUnitUI';
import layout from '~prefabs/map/onhookMap';
import { tables } from '../../world/tables';
import { roadRow } from './idle/roadRow';
import OnhookMap from './OnhookMap';

const killMonsterHandler = vi.fn();
/**
 * Kept because each test puts a fresh role in its place; afterAll gives it back.
 */
const { roleVo } = gameRoleDataManager;
let layer: Node;

const warn = vi.spyOn(console, 'warn');
const setGray = vi.spyOn(FightUnit.prototype, 'setGray');

beforeAll(async () => {
  // There are no pictures here, nor anything to drain their colour with
  warn.mockImplementation(() => {});
  setGray.mockImplementation(() => {});
  await loadLayout();
  const { Configs, Generals, InstanceCitys, Models, Occupations, OnhookMaps } = tables;
  modelData.addData({
    Configs,
    Generals,
    InstanceCitys,
    Models,
    Occupations,
    OnhookMaps,
  } as unknown as TablesRecord);
  useFigures(figures);
  addPrefabs({ 'fight/onhookFightUnitUI': life });
});

beforeEach(() => {
  // Monster kinds, numbers and places are drawn at random; a fixed seed makes each run of a test
  // the same.
  useRandom(seeded(5));
  // A reset also drops a one-time implementation that an earlier test may have left unused.
  killMonsterHandler.mockReset();
  director.setScene(new Node('test'));
  layer = director.canvas.addChild(new Node('mapLayer'));
  gameContext.mainCity = { killMonsterHandler };
  gameContext.notToWatch = false;
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { capacity: 5000 });
  const heroes = [1, 2, 3, 4].map(id => ({ id, generalXmlId: id, level: 10, num: 1 }));
  packageData.matchLogin({ generalList: heroes } as unknown as loginBack);
  // form is a constant declared further down, which works because this callback runs only after
  // the whole module has been evaluated.
  form(1, 2, 3);
  instanceData.initData({ instanceCityId: 400_110 });
});

afterAll(() => {
  warn.mockRestore();
  setGray.mockRestore();
  useRandom();
  useFigures(undefined);
  gameContext.mainCity = undefined;
  gameRoleDataManager.roleVo = roleVo;
  director.setScene(new Node('empty'));
});

test('weak phones meet two foes on one ground, whatever the road', () => {
  // The flag is on for one call only. The expected row is the ordinary one with just the ground
  // and both monster lists replaced.
  config.isQQMinigameAndorid = true;
  const road = roadRow(10_105);
  config.isQQMinigameAndorid = false;
  expect(road).toEqual({
    ...roadRow(10_105),
    mapName: '10001',
    monsterIds: '1003,1004',
    seniorMonsterIds: '1003,1004',
  });
});

/**
 * Five places are always written, with 0 for an empty one: form(2, 4) gives 2, 4, 0, 0, 0. An
 * earlier formation is thereby overwritten completely.
 */
const form = (...ids: number[]) =>
  stanceData.initStanceList([0, 1, 2, 3, 4].map(location => ({ location, generalId: ids[location] ?? 0 })));

/** The map as the city makes it; `turns` notes the time at which each unit's turn began. */
function begin() {
  // initData has to come before the first step of the clock, as the map's start reads the context
  // made there.
  const node = layer.addChild(layout.instantiate());
  const map = node.getComponent(OnhookMap)!;
  map.initData();
  const turns: number[] = [];
  // The fight asks moveToEnemy exactly once at the beginning of a turn, so wrapping it catches
  // every turn. At 60 steps to the second, step 144 is noted as 2.4.
  const decide = map.mapInfo.moveToEnemy.bind(map.mapInfo);
  map.mapInfo.moveToEnemy = unit => {
    turns.push(director.steps / 60);
    return decide(unit);
  };
  return { map, turns };
}
const own = (map: OnhookMap) => map.attFightPlayer.getAllFightUnits();
const monsters = (map: OnhookMap) => map.defFightPlayer.getAllFightUnits();

/** Two fights at once would act between each other's turns. */
function expectOneFight(turns: readonly number[]): void {
  // Within one fight, turns are at least 0.15 seconds apart, the pause between units. The bound of
  // 0.14 leaves room for rounding; two fights side by side would fall below it.
  const gaps = turns.slice(1).map((time, i) => time - turns[i]!);
  expect(turns.length).toBeGreaterThan(3);
  expect(Math.min(...gaps)).toBeGreaterThan(0.14);
}

test('the heroes fight for ever: monsters fall and others come, waves are counted, nobody of theirs falls', () => {
  const { map, turns } = begin();
  const started = map.killMonsterCount;
  director.run(240);
  expect(started).toBe(2);
  expect(map.killMonsterCount).toBeGreaterThan(8);
  expect(killMonsterHandler).toHaveBeenLastCalledWith(map.killMonsterCount);
  expect(own(map)).toHaveLength(3);
  expect(monsters(map).length).toBeLessThanOrEqual(4);
  // A set drops duplicates, so the sizes agree only if no two units stand on the same cell.
  expect(new Set([...own(map), ...monsters(map)].map(unit => unit.grid)).size).toBe(
    own(map).length + monsters(map).length,
  );
  expectOneFight(turns);
});

// Each moment interrupts the script at a different wait, since a restart must work from any of
// them.
test.each([
  ['while figures load', 0.05],
  ['at the greeting', 1],
  ['while somebody walks', 2.4],
  ['during a blow', 5],
  ['any time later', 33.3],
])('a new formation sets off anew %s', (_, seconds) => {
  const { map, turns } = begin();
  director.run(seconds);
  form(2, 4);
  // Called twice running, so that the second start has to replace a fight that has barely begun.
  map.startFight(true);
  map.startFight(true);
  // Turns of the old fight are forgotten; the gap between old and new says nothing about overlap.
  turns.length = 0;
  director.run(20);
  expect(own(map).map(unit => unit.fightUnitVo.heroId)).toEqual([2, 4]);
  expectOneFight(turns);
});

test('a fallen monster may itself set the fight off anew', () => {
  const { map, turns } = begin();
  // The handler is called from within the running script, so startFight replaces that script while
  // it is still being carried out.
  killMonsterHandler.mockImplementationOnce(() => {
    map.startFight();
    turns.length = 0;
  });
  director.run(120);
  expect(killMonsterHandler).toHaveBeenCalled();
  expectOneFight(turns);
});

test('under a panel the fight goes on unseen', () => {
  const { map } = begin();
  map.hideAllUnits();
  director.run(60);
  // A fresh map counts from 2, so more than that means a monster fell while hidden.
  expect(map.killMonsterCount).toBeGreaterThan(2);
  const seen = () => [...own(map), ...monsters(map)].map(unit => unit.heroUnit!.active);
  expect(new Set(seen())).toEqual(new Set([false]));
  map.showAllUnits();
  director.run(0.2);
  expect(new Set(seen())).toEqual(new Set([true]));
});

test('under a battle it stands still, and goes on where it was', () => {
  const { map, turns } = begin();
  // Past the greeting of 1.5 seconds and the 0.5 seconds before the first walk, so the fight is
  // halted in the middle of a turn.
  director.run(2.45);
  const places = () => own(map).map(({ node }) => [node.x, node.y]);
  const before = places();
  layer.active = false;
  director.run(30);
  expect(places()).toEqual(before);
  const count = turns.length;
  layer.active = true;
  director.run(3);
  expect(turns.length).toBeGreaterThan(count);
  expect(places()).not.toEqual(before);
});

test('another road begins with the stage that lies on it', () => {
  const { map } = begin();
  director.run(10);
  const [hero] = own(map);
  // This stage lies on the same road, so the very same unit must still be there. The stage after
  // it lies on another, where the units are made anew.
  instanceData.initData({ instanceCityId: 400_112 });
  map.checkNeedToChangeMap();
  expect(own(map)[0]).toBe(hero);
  instanceData.initData({ instanceCityId: 400_130 });
  map.checkNeedToChangeMap();
  expect(own(map)[0]).not.toBe(hero);
  expect(map.curOnhookMapId).toBe(instanceData.getInstancesCity()!.onhookMapId);
});

// The columns are firstBattle, notToWatch, the heroes expected and the wave count. With notToWatch
// the map adds one wave to its initial 2, hence 3.
test.each([
  ['the opening story lets them wait', 1, false, 0, 2],
  ['the story is over but its battle is owed', 1, true, 3, 3],
])('before the first battle: %s', (_, firstBattle, notToWatch, heroes, count) => {
  Object.assign(gameRoleDataManager.roleVo, { firstBattle });
  gameContext.notToWatch = notToWatch;
  const { map } = begin();
  director.run(0.5);
  expect(own(map)).toHaveLength(heroes);
  expect(map.killMonsterCount).toBe(count);
});

test('without heroes nothing happens', () => {
  // With an empty formation the script ends before any monster is loaded.
  form();
  const { map, turns } = begin();
  director.run(10);
  expect([own(map).length, monsters(map).length, turns.length]).toEqual([0, 0, 0]);
});
