import { beforeAll, describe, expect, it } from 'vitest';
import { fixtures } from './fixtures';
import { beginBattle, prepareBattles } from './testing';

beforeAll(prepareBattles);

describe('battles written by hand', () => {
  for (const [name, { record, left }] of Object.entries(fixtures)) {
    it(`${name}: ends as the record says, at both speeds`, () => {
      for (const speed of [1, 2] as const) {
        const battle = beginBattle(record, speed);
        battle.toTheEnd();
        expect(battle.ended()).toBe(true);
        expect(battle.left()).toMatchObject(left);
      }
    });
  }
});
