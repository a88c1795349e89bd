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
  expect([here.me.level - level, here.me.exp]).toEqual([levels, levels ? left : need + left]);
});
