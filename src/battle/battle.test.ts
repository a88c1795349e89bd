/*
 * Plays whole battles without a screen and checks what the player would see, hear or be able to
 * press. beginBattle sets a record going, and time passes only as director.run or toTheEnd moves
 * it on, so each test can stop at an exact moment or round. Smaller tests call Life, clearOf and
 * pipesOf directly. Spies and the role's user id are shared by the tests, so those that change
 * them put them back.
 */
import { beforeAll, describe, expect, it, vi } from 'vitest';
import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import gameLoader from '~/data/loading/gameLoader';
import stanceData from '~/data/stanceData';
import { fixtures } from '~/dev/fixtures';
import { director, touch } from '~/engine';
import { tap } from '~/testing';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import { pipesOf } from './overlay/enemyLife';
import { clearOf } from './overlay/numbers';
import { Life } from './playback/Life';
import { playRecord } from './playRecord';
import { beginBattle, prepareBattles } from './testing';

// Has to be done before the first battle begins.
beforeAll(prepareBattles);

describe('battles written by hand', () => {
  for (const [name, { record, left }] of Object.entries(fixtures)) {
    it(`${name}: ends as the record says, at both speeds`, () => {
      for (const speed of [1, 2] as const) {
        const battle = beginBattle(record, speed);
        battle.toTheEnd();
        expect(battle.ended()).toBe(true);
        // Compares just the units that the fixture names; others may end with any life.
        expect(battle.left()).toMatchObject(left);
      }
    });
  }
});

// Each take returns the life after replaying what has arrived in record order, within 0 and the
// maximum. The blow alone gives 900 - 500 = 400; once the earlier healing is in, 900 + 300 stops
// at 1000 and 1000 - 500 leaves 500, where plain adding would give 700. In the second pair 100 -
// 400 stops at 0 before the healing of 50, hence 50.
it('counts health in the order of the record, whatever lands first', () => {
  const life = new Life(900, 1000);
  const healing = { order: 1, hp: -300 };
  expect([life.take({ order: 2, hp: 500 }), life.take(healing)]).toEqual([400, 500]);
  const dying = new Life(100, 1000);
  expect([dying.take({ order: 5, hp: -50 }), dying.take({ order: 1, hp: 400 })]).toEqual([150, 50]);
});

describe('damage and its blow', () => {
  // Returns as soon as the first round has begun, so times in the tests below count from there and
  // not from the versus scene.
  const begin = (name: string) => {
    const battle = beginBattle(fixtures[name]!.record);
    // Versus scene and entry
    while (battle.context.curRoundIndex === 0) director.run(1 / 60);
    return battle;
  };
  const unit = (battle: ReturnType<typeof begin>, id: number) =>
    battle.context.findFightUnitOnlyByUnitId(id)!;

  // The damage is already known to the unit when round 13 begins, yet its life must stay at 1000
  // until the blow lands within the next half second.
  it('waits at its target until the blow falls', () => {
    const battle = begin('critical');
    while (battle.context.curRoundIndex < 13) director.run(1 / 60);
    expect(unit(battle, 11).damageResultVos).toHaveLength(1);
    expect(battle.left()[11]).toBe(1000);
    director.run(0.5);
    expect(unit(battle, 11).damageResultVos).toHaveLength(0);
    expect(battle.left()[11]).toBe(0);
  });

  it('of a special skill holds the rounds and the time until it is shown', () => {
    const battle = begin('delayedDeath');
    while (battle.context.curRoundIndex < 5) director.run(1 / 60);
    director.run(0.6);
    // After 0.6 s the round is still 5; after 1.2 s more than one further round has passed, so the
    // hold has ended and the battle has caught up.
    expect(battle.context.curRoundIndex).toBe(5);
    director.run(0.6);
    expect(battle.context.curRoundIndex).toBeGreaterThan(6);
  });

  it.each([1, 3.2])(
    'can be skipped by who pressed the place %s s after the first blow, too early',
    seconds => {
      const { fightUI } = begin('boss').context;
      const { node } = fightUI.skipBtn;
      fightUI.showBtn(true);
      director.run(seconds);
      // The position is taken at the moment of the press, in case the button has moved by then.
      const { x, y } = node.toWorld();
      touch.begin(1, x, y);
      touch.end(1);
      // Both cases look at the button 3.6 s after showBtn: 1 + 2.6 and 3.2 + 0.4. An early press
      // must neither keep it hidden nor leave it locked.
      director.run(3.6 - seconds);
      expect([node.opacity, fightUI.skipBtn.interactable]).toEqual([255, true]);
    },
  );

  it('ends with the first press on skip, and only once', () => {
    const battle = begin('bullet');
    battle.scene.skipMethod();
    // The second press must change nothing: the battle still ends in time and the clock is back at
    // normal speed, which everything after the battle runs on.
    battle.scene.skipMethod();
    director.run(0.7);
    expect(battle.ended()).toBe(true);
    expect(director.timeScale).toBe(1);
  });
});

it('each blow is heard as what it is', () => {
  const heard = vi.spyOn(audioPlayer, 'loadSound');
  const sounds = (name: string) => {
    heard.mockClear();
    beginBattle(fixtures[name]!.record).toTheEnd();
    // A Set keeps the order of first appearance, so the string lists each sound once, in the order
    // in which it was first heard.
    return [...new Set(heard.mock.calls.map(([path]) => path))].join(' ');
  };
  expect(sounds('heal')).toBe('audio/BgmFight audio/sword audio/heal');
  expect(sounds('bullet')).toBe('audio/BgmFight audio/arrow audio/magic');
  expect(sounds('pet')).toBe('audio/BgmFight audio/Battleblow audio/sword');
  heard.mockRestore();
});

it('a number stands above those that are in its way, unless they pile up too high', () => {
  const at = (x: number, y: number) => ({ x, y, width: 100, height: 20 });
  // The number at 0 hits the one at 5 and rises to 25, hits the one at 25, which is only 60 aside,
  // and rises to 45. The last is 150 aside, more than the width of 100, and doesn't count. The
  // order of the list must not matter: the one at 25 comes first but is in the way only after the
  // first rise.
  expect(clearOf(at(0, 0), [at(60, 25), at(0, 5), at(150, 45)])).toBe(45);
  expect(clearOf(at(0, 0), [at(200, 0)])).toBe(0);
  // Nine numbers without gaps would push it up to 180; it then stays at 0 and overlaps.
  expect(
    clearOf(
      at(0, 0),
      Array.from({ length: 9 }, (_, i) => at(0, 20 * i)),
    ),
  ).toBe(0);
});

// The first button shows the viewer's own side, so the defender gets the ids the other way round,
// while a mere onlooker sees the attacker first. The stubbed face is the attacker's only if the
// viewer is the attacker.
it.each([
  ['who attacks', 101, [101, 102], true],
  ['who was attacked', 102, [102, 101], false],
  ['who looks at others', 7, [101, 102], false],
])("我方属性, 敌方属性 and the attacker's face for %s", (_, userId, sides, isOwnFace) => {
  const face = vi.spyOn(stanceData, 'getMyVsFace').mockReturnValue('own');
  const show = vi.spyOn(uicreator, 'showFightShowAttrUI').mockImplementation(() => {});
  gameRoleDataManager.roleVo.userId = userId;
  const { context } = beginBattle({ ...fixtures.critical!.record, fightType: FightType.PEAK_PLAYBACK });
  const { fightUI } = context;
  const [, attacker] = context.findVsFaceUrls();
  director.run(6);
  for (const { node } of [fightUI.btn_self, fightUI.btn_other]) tap(node);
  gameRoleDataManager.roleVo.userId = undefined;
  const shown = show.mock.calls.flat();
  // Restored before the expectation, so that a failure here doesn't leave stubs to later tests.
  for (const spy of [show, face]) spy.mockRestore();
  expect([shown, attacker === 'own']).toEqual([sides, isOwnFace]);
});

// Loading fails at once, within playRecord itself. The caller must still hear that the battle is
// over, the waiting sign must go and the player must be told, each exactly once.
it('that cannot be shown sets everybody free', () => {
  vi.spyOn(gameLoader, 'loadRes').mockImplementation((_path, _kind, done) => {
    done?.(new Error('no such file'), undefined as never);
  });
  const hidden = vi.spyOn(uicreator, 'hideWaiting');
  const told = vi.spyOn(uicreator, 'showToast').mockReturnValue();
  const ended = vi.fn();
  playRecord(fixtures.miss!.record, ended);
  for (const call of [ended, hidden, told]) expect(call).toHaveBeenCalledOnce();
  vi.restoreAllMocks();
});

// The label under a boss shows either a share with two decimals or the number of bars left.
// Whether skipping is offered depends on the type alone, as the two types with a share differ in
// it.
describe('bosses', () => {
  it.each([
    [7, /^\d+\.\d\d%$/, true],
    [16, /^x \d$/, false],
    [30, /^\d+\.\d\d%$/, false],
  ])('of type %d', (fightType, life, canSkip) => {
    const battle = beginBattle({ ...fixtures.boss!.record, fightType });
    while (battle.context.curRoundIndex < 20) director.run(1 / 60);
    const { fightUI } = battle.context;
    expect(fightUI.pipeT.string).toMatch(life);
    battle.scene.isloadError = true;
    fightUI.showBtn(true);
    expect(fightUI.skipBtn.node.active).toBe(canSkip);
    battle.toTheEnd();
  });
});

// A bar is worth 1000 here. An exact multiple counts as full bars: 2000 is two with a share of 1,
// not three with the last one empty. 1500 is two with half of the one in use, and 0 leaves none.
it.each([
  // life, of how much, bars left, what is left of the one in use
  [3000, 3000, 3, 1],
  [2000, 3000, 2, 1],
  [1500, 3000, 2, 0.5],
  [0, 3000, 0, 0],
])('%d of %d life are %d bars', (hp, hpMax, count, share) => {
  expect(pipesOf(hp, hpMax)).toEqual({ count, share });
});
