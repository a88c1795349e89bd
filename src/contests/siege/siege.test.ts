/*
 * Tests the siege from its phase arithmetic up to its panels. The small tests call the data and
 * two helpers directly; the long one plays a whole siege against a simulated world, once as an
 * attacker and once as a guard. It is one chain: each step counts on the seconds that the earlier
 * ones have used up.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import timeUtil from '~/data/timeUtil';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { HOME } from '../../../world/servers';
import { arenaLadder } from '../../../world/shared/arena';
import { setPhase } from '../../../world/shared/phases';
import { siege } from '../../../world/shared/siege';
import { linesOf } from './ImperialCityFightDailyUI';
import { damageText } from './ImperialCityFightItemAtk';
import ImperialCityFightShowUI from './ImperialCityFightShowUI';
import ImperialCityFightUI from './ImperialCityFightUI';
import ImperialCityLockUI from './ImperialCityLockUI';
import imperialCityData from './imperialCityData';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});

// Clears the recorded calls but keeps the empty implementations, so toasts stay mocked throughout.
beforeEach(() => vi.clearAllMocks());

// Each row has the time, the expected phase with its seconds left, and whether the city is shown.
// Both bounds belong to the fight: 1000 and 1500 are still phase 3.
it.each([
  ['before the choice', -1, [1, 1], false],
  ['at the choice', 0, [2, 1000], false],
  ['61 seconds before the siege', 939, [2, 61], false],
  ['a minute before it', 940, [2, 60], true],
  ['at its begin', 1000, [3, 500], true],
  ['in its last second', 1500, [3, 0], true],
  ['after it', 1501, [0, 0], false],
])('%s', (_, now, phase, isNear) => {
  // One value for each of the two reads below, since `isNear` asks the clock again through
  // `getActiveTime`. After them the spy falls back to the real method, which the long test needs.
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValueOnce(now).mockReturnValueOnce(now);
  Object.assign(imperialCityData, { selectDefenderTime: 0, beginTime: 1000, endTime: 1500 });
  expect(Object.values(imperialCityData.getActiveTime())).toEqual(phase);
  expect(imperialCityData.isNear()).toBe(isNear);
});

it('the log has a heading for each post with news', () => {
  const log = { cid: 1, param: '', time: 0 };
  const lines = (...logs: object[][]) =>
    linesOf({ outerLogs: logs[0], innerLogs: logs[1], kingLogs: logs[2] } as never);
  // The numbers 1 to 3 head the posts. A 0 goes before 2 and 3, even where nothing stands above
  // them, but not before 1.
  expect(lines([], [], [])).toEqual([]);
  expect(lines([], [], [log])).toEqual([0, 3, log]);
  expect(lines([log], [log, log], [log])).toEqual([1, log, 0, 2, log, log, 0, 3, log]);
});

it('damage is told in whole 万 above a million', () => {
  // 1,234,567 makes 123.4567 万, cut to 123; exactly a million is still written out.
  expect([1_000_000, 1_234_567].map(damageText)).toEqual(['1000000', '123万']);
});

const NOON = new Date(2026, 4, 3, 12);

/** Both the game and the world go on for some seconds. */
function go(seconds: number): void {
  // Goes second by second, so that timers see the clock and the frames advance together; one big
  // jump would skip the steps between.
  for (let i = 0; i < seconds; i++) {
    vi.setSystemTime(Date.now() + 1000);
    director.run(1);
  }
}

it.each([
  ['storms', 'late', '攻城'],
  ['guards', 'max', '守城'],
])('open panels follow the siege by themselves for who %s the city', async (_, login, action) => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOON });
  const game = await enter(login, populate);
  // Heads the arena ladder before the choice is made; this player is expected to get the guards'
  // view later.
  if (login === 'max') arenaLadder(game.world, HOME).unshift(game.me().userId);
  const to = (phase: string, left?: number) => setPhase(game.world, siege, phase, left);

  to('choice');
  const hub = { isValid: true, initList: vi.fn() };
  const waiting = game.open('showImperialCityLockUI', hub);
  expect([waiting.listButton.active, waiting.time.caption.string]).toEqual([false, '距离守卫选拔：']);
  to('wait', 120);
  // Of the 120 seconds 98 are left after this, and 58 after the next 40, which is within `SOON`.
  // The 60 after those pass the beginning by two.
  go(22);
  expect([waiting.listButton.active, waiting.time.caption.string]).toEqual([true, '距离攻城开始：']);

  // The last minute: the city is shown, but can't be entered yet
  go(40);
  const city = game.panel(ImperialCityFightShowUI)!;
  expect([game.panel(ImperialCityLockUI), city.action.string.replace(' ', '')]).toEqual([undefined, action]);
  city.enter();
  expect(toast).toHaveBeenLastCalledWith('活动即将开始，请稍后');
  go(60);
  city.enter();
  const fight = game.panel(ImperialCityFightUI)!;
  expect([fight.attackView.active, fight.guardView.active]).toEqual([login === 'late', login === 'max']);

  if (login === 'late') {
    // One attack starts the rest yet leaves the button usable. Two more shut it, and it is open
    // again 31 seconds later.
    fight.attack();
    fight.inspire();
    expect([fight.rest.active, fight.attackButton.interactable, fight.inspiring.isResting]).toEqual([
      true,
      true,
      true,
    ]);
    fight.attack();
    fight.attack();
    expect(fight.attackButton.interactable).toBe(false);
    expect(Number(fight.damage.string)).toBeGreaterThan(0);
    go(31);
    expect(fight.attackButton.interactable).toBe(true);
    // The ranking goes on below the player's finger
    const { content } = fight.ranking;
    // Adds position and height, so rows that change the height must be made up for by the position
    // if this sum is to stay.
    const top = () => content.y + content.bottom + content.height;
    fight.ranking.scrollToOffset({ y: 150 });
    director.run(0.1);
    const before = top();
    go(11);
    expect(top()).toBeCloseTo(before);
  } else {
    // The joint skill is refused the second time because the others are awaited, the third skill
    // because it is resting. Skill 3 is `skills[2]`.
    fight.useSkill(undefined, 1);
    expect(toast).toHaveBeenLastCalledWith('使用同仇敌忾技能成功');
    fight.useSkill(undefined, 1);
    expect(toast).toHaveBeenLastCalledWith('技能已经释放，请等待其他玩家');
    fight.useSkill(undefined, 3);
    fight.useSkill(undefined, 3);
    expect(toast).toHaveBeenLastCalledWith('技能冷却中');
    go(61);
    expect(fight.skills[2]!.isResting).toBe(false);
  }

  // All give way to the panel that rests on the outcome
  to('over');
  go(12);
  expect(game.panel(ImperialCityFightUI) ?? game.panel(ImperialCityFightShowUI)).toBeUndefined();
  const after = game.panel(ImperialCityLockUI)!;
  expect([after.outcome.string, after.time.node.active]).toEqual(['上届战果：王宫守住了', false]);
  go(60);
  // Compares identity: the same panel must still be there, not one opened anew.
  expect(game.panel(ImperialCityLockUI)).toBe(after);
  vi.useRealTimers();
});
