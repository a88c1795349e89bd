/*
 * Computes battles between random teams with the world's rules, plays each in the game and
 * compares what is left of both sides. While a battle runs, a watcher looks for heroes standing
 * inside one another and for an enemy bar that grows. Teams, foes and fights draw from one seeded
 * generator, so an added or removed draw changes the battles after it.
 */
import { beforeAll, expect, it } from 'vitest';
import ActionType from '~/data/enums/ActionType';
import modelData from '~/data/modelData';
import { seeded } from '~/engine';
import { decode, encode } from '~/net/codec';
import { team } from '../../world/accounts/outfit';
import { defendersLeft, fight, sideOf, sideOfStage } from '../../world/battle';
import { emptyPlayer } from '../../world/player';
import { battleType, knownTypes } from './battleTypes';
import type FightUnit from './FightUnit';
import { beginBattle, type Played, prepareBattles } from './testing';

beforeAll(prepareBattles);

/** A team of one to five heroes of some level, with shields and magic skills, perhaps with a pet. */
function someTeam(random: () => number) {
  const me = emptyPlayer('somebody', 1, 1 + Math.floor(1000 * random()), 0);
  Object.assign(me, { level: 200, title: 45 });
  const rows = new Map<number, number>();
  const heroes = Array.from({ length: 24 }, (_, i) => i + 1)
    .sort(() => random() - 0.5)
    .filter(id => {
      // Heroes come in shuffled order, and at most three of the same `type2` are let through.
      const row = modelData.getHeroXmlInfo(id)!.type2;
      rows.set(row, (rows.get(row) ?? 0) + 1);
      return rows.get(row)! <= 3;
    });
  // Gives one to five heroes: the random number stays below 1, so the product rounds down to 4 at
  // most.
  team(me, heroes.slice(0, 1 + Math.floor(5 * random())));
  const level = 1 + Math.floor(60 * random());
  for (const hero of me.generalList) Object.assign(hero, { level, shieldLv: Math.floor(40 * random()) });
  const side = sideOf(me);
  for (const hero of side.heroes) hero.magic = random();
  if (random() < 0.6) side.petId = 1 + Math.floor(13 * random());
  return side;
}

/** Looks at a battle as it is played. */
function watch({ context }: Played) {
  const since = new Map<FightUnit, number>();
  const seen = { crowded: 0, refilled: false };
  let share = 1;
  const look = () => {
    const { enemyShare } = context.fightUI;
    // Compares with the look before, and once true it stays true: the enemy's bar may only shrink.
    seen.refilled ||= enemyShare > share;
    share = enemyShare;
    if (!context.curRoundIndex) return;
    // Those who run may pass through others, so only the rest are judged.
    const standing = context.units.filter(unit => unit.isHero && unit.curAction !== ActionType.RUN);
    for (const unit of standing) {
      const { x, y } = unit.node;
      // Both distances must be small. Neighbours on the upper and middle stands are 20 apart in x
      // but 54 in y, so they don't count.
      const isInside = standing.some(
        ({ node }) => node !== unit.node && Math.abs(node.x - x) < 30 && Math.abs(node.y - y) < 20,
      );
      // Each look counts as a tenth of a second, and one look with enough room sets the unit back
      // to zero.
      since.set(unit, isInside ? (since.get(unit) ?? 0) + 0.1 : 0);
      seen.crowded = Math.max(seen.crowded, since.get(unit)!);
    }
  };
  return { look, seen };
}

it('the game plays every computed battle to the end that was computed', () => {
  const random = seeded(1);
  const winners = new Set<number>();
  // Each type is fought twice, with other teams the second time.
  for (const type of [...knownTypes(), ...knownTypes()]) {
    const foes = random() < 0.3 ? sideOfStage(400_101 + Math.floor(200 * random())) : someTeam(random);
    const record = fight(type, someTeam(random), foes, random);
    // The record goes through the codec and back, so a field lost on the way would show up as a
    // different battle.
    const battle = beginBattle(
      decode('FightDataBack', encode('FightDataBack', record)),
      random() < 0.5 ? 1 : 2,
    );
    const { look, seen } = watch(battle);
    battle.toTheEnd(look);
    const told = `type ${type}`;
    const left = battle.left();
    for (const { unitId, residueHp } of record.fightResult.atkResidueHpList) {
      expect(left[unitId], `${told}, unit ${unitId}`).toBe(residueHp);
    }
    // Attackers were compared by unit id; defenders are compared by position, and entries without
    // a hero are left out.
    const foesLeft = battle.context.defFightPlayerVo.fightUnitVos.filter(({ heroId }) => heroId);
    expect(Object.fromEntries(foesLeft.map(({ pos, hp }) => [pos, hp])), told).toEqual(defendersLeft(record));
    // Result 0 must mean that no defending hero is left, and any other result that at least one
    // still lives.
    expect(
      foesLeft.some(({ hp }) => hp > 0),
      told,
    ).toBe(record.fightResult.winResult !== 0);
    // Nobody stands inside another for long
    expect(seen, told).toEqual({ crowded: expect.toSatisfy(seconds => seconds < 1), refilled: false });
    const { curEnemyHp, defFightPlayerVo, fightUI } = battle.context;
    if (!battleType(type).lifeIsShare) {
      // The bar above tells what is left, and the clock, which stands still with the rounds, how long it took
      expect(curEnemyHp, told).toBeCloseTo(defFightPlayerVo.getFightUnitTotalHp().hp);
      // Ten rounds take a second off 28: after 100 rounds the clock should show about 18.
      const due = 28 - record.roundList!.length / 10;
      expect(Math.abs(Number(fightUI.timeNode!.text.slice(-2)) - due), told).toBeLessThan(1.6);
    }
    winners.add(record.fightResult.winResult);
  }
  // All three results must have turned up, or a kind of ending would have gone unchecked.
  expect([...winners].sort()).toEqual([0, 1, 2]);
}, 240_000);
