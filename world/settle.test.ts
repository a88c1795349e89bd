/*
 * Sets a role's experience by hand, lets a heartbeat settle it, and reads what came of it.
 */
import { expect, it } from 'vitest';
import modelData from '~/data/modelData';
import { desk } from './testing';

const here = desk();

it.each([
  [-1, 0, -1],
  [0, 1, 0],
  [7, 1, 7],
])('a need of experience and %i more are %i levels', (more, levels, left) => {
  const { level } = here.me;
  const need = modelData.getLvUpXmlInfo(level)!.levelUpExp;
  here.me.exp = need + more;
  here.ask('heart_beat');
  // Without a new level nothing is taken off, so -1 leaves need - 1; with one the need is paid, so
  // 7 leaves 7.
  expect([here.me.level - level, here.me.exp]).toEqual([levels, levels ? left : need + left]);
});

it('the prestige that a new level has room for comes back from then on', () => {
  const { level, lastRecoverPrestigeTime: now } = here.me;
  const { levelUpExp, prestigeMax } = modelData.getLvUpXmlInfo(level)!;
  // Were this moment, 1e6 seconds back, still counted from, the new level's room would fill at
  // once.
  Object.assign(here.me, {
    exp: levelUpExp,
    prestige: prestigeMax,
    lastRecoverPrestigeTime: now - 1e6,
  });
  here.ask('heart_beat');
  expect([here.me.level, here.me.prestige]).toEqual([level + 1, prestigeMax]);
});
