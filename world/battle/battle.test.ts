import { afterAll, beforeAll, expect, it } from 'vitest';
import modelData from '~/data/modelData';
import { seeded } from '~/engine/random';
import { recipes } from '../accounts/recipes';
import { startWorld } from '../main';
import { emptyPlayer } from '../player';
import { Peer } from '../testing';
import { damageIn, fight, foes, sideOf, sideOfStage } from '.';
import { Battle } from './Battle';

const tables = modelData.data;
let world: Awaited<ReturnType<typeof startWorld>>;

beforeAll(async () => {
  world = await startWorld({ port: 0, file: '' });
});
afterAll(async () => {
  await world.close();
  modelData.data = tables;
});

it('a new player passes the first stages by raising the heroes', async () => {
  const peer = await Peer.signIn(world.port, 'beginner');
  const heroes = peer.role.generalList.map(({ id }) => id);
  let losses = 0;
  for (let stage = 400_101; stage <= 400_105; ) {
    const { result, body } = await peer.ask('attack', { fightType: 2, hitUserId: stage });
    expect(result).toBe(1);
    expect(body.fightResult!.atkResidueHpList).toHaveLength(heroes.length);
    if (body.fightResult!.winResult) losses++;
    else {
      expect(body.rewardItemList.length).toBeGreaterThan(0);
      stage++;
    }
    expect(losses, `at ${stage}`).toBeLessThan(3);
    for (const id of heroes) await peer.ask('generalLevelUp', { id, level: 1 });
  }
  const { result, body } = await peer.ask('attack', { fightType: 2, hitUserId: 400_101 });
  expect([result, body.info?.instanceCityId]).toEqual([-1, 400_105]);
});

it('records keep the times by which the game plays them', () => {
  const me = emptyPlayer('max', 1, 1, 0);
  recipes.max(me);
  const side = sideOf(me);
  side.petId = 11;
  for (let seed = 0; seed < 20; seed++) {
    const { roundList, ...record } = fight(3, side, side, seed);
    expect(fight(3, side, side, seed)).toEqual({ ...record, roundList });
    expect(roundList!.length).toBeLessThan(300);
    const arrived = new Map<number, number>();
    const fallen = new Set<number>();
    roundList!.forEach(({ fightActions = [] }, round) => {
      fightActions.forEach((action, i) => {
        const { type, attId = 0, skillId = 0, damages = [] } = action;
        if (type !== 'damage') expect(fallen).not.toContain(attId);
        if (type === 'run') arrived.set(attId, round + 2);
        if (type === 'skill') {
          expect(round).toBeGreaterThanOrEqual(arrived.get(attId) ?? 0);
          const holds = modelData.getSkillXmlInfo(skillId)!.type !== 1;
          if (holds) expect(i).toBe(fightActions.length - 1);
        }
        for (const { isDead, unitId = 0 } of damages) if (isDead) fallen.add(unitId);
      });
    });
  }
});

it('a pet strikes harder with each star', () => {
  const me = emptyPlayer('max', 1, 1, 0);
  recipes.max(me);
  const blow = (petStar: number) => {
    const side = { ...sideOf(me), petStar };
    const { attFightPlayerVo, roundList } = fight(3, side, side, 1);
    const pet = attFightPlayerVo!.fightUnitVos!.find(({ unitType }) => unitType === 2)!.id;
    const actions = roundList!.flatMap(({ fightActions = [] }) => fightActions);
    const struck = actions.find(({ type, attId }) => type === 'damage' && attId === pet);
    return struck!.damages!.reduce((sum, { hp = 0 }) => sum + hp, 0);
  };
  expect(sideOf(me).petStar).toBe(6);
  expect(blow(6)).toBeGreaterThan(blow(0));
});

it('no hero of a new player ends up in front of another', () => {
  const me = emptyPlayer('new', 1, 1, 0);
  recipes.new(me);
  for (let stage = 400_101; stage <= 400_110; stage++) {
    const battle = new Battle([sideOf(me), sideOfStage(stage)], seeded(stage));
    battle.run();
    const own = battle.units.filter(({ side, hp }) => side === 0 && hp > 0);
    for (const [i, a] of own.entries()) {
      for (const b of own.slice(i + 1)) expect(Math.hypot(a.x - b.x, a.y - b.y)).toBeGreaterThan(40);
    }
  }
});

it('tells the damage done to a boss that outlives the battle', () => {
  const me = emptyPlayer('mid', 1, 1, 0);
  recipes.mid(me);
  const boss = foes([16], 60, 50, true);
  const life = boss.heroes[0].attr.hpMax;
  const battle = new Battle([sideOf(me), boss], seeded(1));
  battle.run();
  const lost = life - battle.units.find(({ side }) => side === 1)!.hp;
  expect(lost).toBeGreaterThan(0);
  expect(lost).toBeLessThan(life);
  expect(damageIn(fight(7, sideOf(me), boss, 1))).toBe(lost);
});
