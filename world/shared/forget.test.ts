/*
 * Resets one of two players and checks what the other keeps, then checks which turns of the clock
 * are refused. The first case sets up what a reset could upset: a prize owed to both, a stake on a
 * fight, and a legion's list that names the one who goes. Its order matters, as the coins are read
 * before the bet and compared again after the reset.
 */
import { expect, it } from 'vitest';
import { newPlayer } from '../accounts';
import { populate } from '../accounts/others';
import { control } from '../control';
import { HOME } from '../servers';
import { desk, visit } from '../testing';
import { heroKing } from '../tournaments/heroKing';
import { Stage } from '../tournaments/kingStages';
import { peakBattle } from '../tournaments/peakBattle';
import { legionsOn } from './legions';
import { setPhase } from './phases';

const d = desk();
const turn = (name: string, query: Record<string, string>) =>
  control(name, { world: d.world, query: new URLSearchParams(query), body: {} }) as { error?: string };

it('who is made anew takes nothing from others: letters, stakes, the bosses of the legion', () => {
  const { world } = d;
  populate(world);
  newPlayer(world, 'other', HOME, 'max');
  const [max, other] = [visit(world, 'max'), visit(world, 'other')];
  const letters = () => other.me().own.letters.filter(({ title }) => title.startsWith('巅峰战场')).length;
  // Both are owed a prize at midnight
  setPhase(world, peakBattle, 'last32');
  other.ask('heart_beat', {});

  setPhase(world, heroKing, String(Stage.QUARTERS), 90);
  const { coins } = other.me();
  const { userId } = other.ask('getHeroKingInfo', {}).body.outStageFightInfoList[0]!.atk!.playerVo!;
  other.ask('betOnHeroKing', { status: Stage.QUARTERS, atkUserId: userId, betOnUserId: userId });
  expect(other.me().coins).toBeLessThan(coins);

  const home = legionsOn(world, other.me().own.zone).find(({ members }) => members.length > 2)!;
  // One id that goes and one that stays: the reset has to replace the first and keep the length at
  // two.
  home.days.firsts = [max.me().userId, home.members[1]!.id];

  turn('reset', { login: 'max' });
  expect(other.ask('getHeroKingInfo', {}).result).toBe(1);
  expect(other.me().coins).toBe(coins);
  expect(home.days.firsts).toHaveLength(2);
  expect(home.days.firsts.every(id => world.state.players[id])).toBe(true);
  // `ahead` is in milliseconds, so this is two hours; the letter has to come although the other
  // winner is gone.
  world.state.ahead += 2 * 3_600_000;
  expect(other.ask('heart_beat', {}).result).toBe(1);
  expect(letters()).toBe(1);
});

it('the clock stays within the calendar', () => {
  // 1e12 hours are 3.6e18 milliseconds, far beyond the 8.64e15 that a Date can hold, and a refused
  // turn has to leave `ahead` untouched.
  for (const hours of ['1e12', '-1e12', '1e300']) {
    expect(turn('clock', { hours })).toHaveProperty('error');
    expect(d.world.state.ahead).toBe(0);
  }
  expect(turn('clock', { hours: String(24 * 365) }).error).toBeUndefined();
});
