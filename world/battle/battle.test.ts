/*
 * Checks battles at three depths: as a client of a running world, through the records that fight
 * returns, and on a Battle whose units can still be inspected after run. The sides come from
 * recipe players through sideOf, or from the stage tables; several tests then copy one with a few
 * values changed. Fixed seeds make the outcomes repeatable, so two records can be compared blow by
 * blow. The world starts once for all tests, and closing it goes with putting the shared tables
 * back.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import modelData from '~/data/modelData';
import { seeded } from '~/engine/random';
import { recipes } from '../accounts/recipes';
import { startWorld } from '../main';
import { emptyPlayer } from '../player';
import { Peer } from '../testing';
import { type BattleRecord, damageIn, fight, foes, type Hero, type Side, sideOf, sideOfStage } from '.';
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
  // The loop has no step of its own: a win, which is a winResult of 0, moves it on, and a lost
  // stage is tried again once each hero has been raised.
  for (let stage = 400_101; stage <= 400_105; ) {
    const { result, body } = await peer.ask('attack', { fightType: 2, hitUserId: stage });
    expect(result).toBe(1);
    expect(body.fightResult!.atkResidueHpList).toHaveLength(heroes.length);
    if (body.fightResult!.winResult) losses++;
    else {
      expect(body.rewardItemList.length).toBeGreaterThan(0);
      stage++;
    }
    // Losses add up over all five stages, so two are allowed in the whole climb; the third throws,
    // which also ends the loop for a player who is stuck.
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
    // Ten rounds make a second, so 300 would fill the 30 seconds that a record gives as its time.
    expect(roundList!.length).toBeLessThan(300);
    const arrived = new Map<number, number>();
    const fallen = new Set<number>();
    roundList!.forEach(({ fightActions = [] }, round) => {
      fightActions.forEach((action, i) => {
        const { type, attId = 0, skillId = 0, damages = [] } = action;
        // Blows may still land after their striker has fallen; nothing else may come from it, even
        // later in the same round.
        if (type !== 'damage') expect(fallen).not.toContain(attId);
        // After a run told in round 4, a skill may follow from round 6 on.
        if (type === 'run') arrived.set(attId, round + 2);
        if (type === 'skill') {
          expect(round).toBeGreaterThanOrEqual(arrived.get(attId) ?? 0);
          const holds = modelData.getSkillXmlInfo(skillId)!.type !== 1;
          // A skill of another type than 1 must close its round: among four actions its index has
          // to be 3.
          if (holds) expect(i).toBe(fightActions.length - 1);
        }
        for (const { isDead, unitId = 0 } of damages) if (isDead) fallen.add(unitId);
      });
    });
  }
});

it('the record tells of rage, of shields and of magic skills', () => {
  const me = emptyPlayer('max', 1, 1, 0);
  recipes.max(me);
  // Made before the sacrifice is raised, so the level set below reaches the attacker alone.
  const foe = sideOf(me);
  me.equipFeteLv = 30;
  const own = sideOf(me);
  const actionsOf = ({ roundList = [] }: BattleRecord) =>
    roundList.flatMap(({ fightActions = [] }, round) => fightActions.map(action => ({ round, ...action })));
  // What the equipment's sacrifice takes from the others
  const start = (record: BattleRecord) =>
    [record.attFightPlayerVo, record.defFightPlayerVo].map(side => {
      const [first] = side!.fightUnitVos!;
      return `${first.sp}/${first.spMax}`;
    });
  expect(start(fight(3, own, foe, 1))).toEqual(['290/1000', '250/1000']);
  const calm = { ...foe, heroes: foe.heroes.map(hero => ({ ...hero, attr: { ...hero.attr, rage: 50 } })) };
  expect(start(fight(3, own, calm, 1))).toEqual(['290/1000', '0/1000']);

  // The same blows at somebody who never falls, with and without his shield
  const [hero] = foe.heroes;
  const { maxValue, shieldRate } = modelData.getGeneralShieldsById(me.generalList[0].shieldLv)!;
  // Fights with seed 1 against a lone hero; when no shield is given, he has his own. His attack of
  // 1 hardly harms the striking team and his life of a billion outlasts the battle, so both calls
  // see the same course of blows.
  const struck = (shield = hero.shield) => {
    const heroes = [{ ...hero, shield, attr: { ...hero.attr, phyAtk: 1, magAtk: 1, hpMax: 1e9 } }];
    const record = fight(3, own, { ...foe, heroes, petId: 0 }, 1);
    const [{ id }] = record.defFightPlayerVo!.fightUnitVos!;
    const actions = actionsOf(record);
    const blows = actions.flatMap(({ round, damages = [] }) =>
      damages.flatMap(({ unitId, hp = 0 }) => (unitId === id && hp ? { round, hp } : [])),
    );
    const told = actions.flatMap(({ round, type, attId }) =>
      attId === id && /Buff/.test(type!) ? [[type, round]] : [],
    );
    return { blows, told };
  };
  // The bare hero gets a shield that takes a share of 0, since passing undefined would bring back
  // the default, his real one.
  const [shielded, bare] = [struck(), struck({ share: 0, left: 1 })];
  const taken = shielded.blows.map(({ hp }, i) => bare.blows[i].hp - hp);
  // The rate counts in ten-thousandths: at 2000, a blow of 500 would lose 100.
  expect(taken[0]).toBe(Math.floor((bare.blows[0].hp * shieldRate) / 10_000));
  expect(taken.reduce((sum, hp) => sum + hp)).toBe(maxValue);
  const last = shielded.blows[taken.findLastIndex(hp => hp > 0)];
  expect(shielded.told).toEqual([
    ['addBuff', 0],
    ['clearBuff', last.round],
  ]);

  // A special skill takes all rage, or half of it
  for (const [magic, left] of [
    [0, 0],
    [1, 500],
  ]) {
    const side = { ...own, petId: 0, heroes: own.heroes.map(one => ({ ...one, magic })) };
    const actions = actionsOf(fight(3, side, side, 1));
    const after = actions.flatMap(({ skillId = 0 }, i) =>
      modelData.getSkillXmlInfo(skillId)?.type === 3 && actions[i].type === 'skill' ? actions[i - 1].sp : [],
    );
    // One distinct value is demanded; a battle without special skills gives an empty list and
    // fails too.
    expect([...new Set(after)]).toEqual([left]);
  }
});

it('magic weapons serve plain blows, what heroes know of skills serves special ones', () => {
  const me = emptyPlayer('mid', 1, 1, 0);
  recipes.mid(me);
  const side = sideOf(me);
  // Talents of a mage and of a healer
  expect(side.heroes.map(({ attr }) => attr.skillAddDmg)).toEqual([0.1, 0, 0, 0, 0.1]);
  const taught = (attr: Partial<Hero['attr']>, more: Partial<Hero> = {}): Side => ({
    ...side,
    heroes: side.heroes.map(hero => ({ ...hero, ...more, attr: { ...hero.attr, ...attr } })),
  });
  /** What a plain blow, a special one and a healing do on average. */
  const average = (own: Side, foe: Side) => {
    const done: [number[], number[], number[]] = [[], [], []];
    for (let seed = 0; seed < 12; seed++) {
      const { attFightPlayerVo, roundList = [] } = fight(3, own, foe, seed);
      const ids = new Set(attFightPlayerVo!.fightUnitVos!.map(({ id }) => id));
      for (const { attId, skillId = 0, damages = [] } of roundList.flatMap(round => round.fightActions ?? []))
        for (const { hp = 0, crit } of damages) {
          const { type } = modelData.getSkillXmlInfo(skillId)!;
          // Critical blows would blur the mean, and entries without hp are no blows. Healing has a
          // negative hp: -300 from a skill of another type than 1 goes into the third list as 300.
          if (ids.has(attId) && hp && !crit && type !== 6)
            done[type === 1 ? 0 : hp > 0 ? 1 : 2].push(Math.abs(hp));
        }
    }
    // A kind that did not occur fails here, since reduce without a start value throws on an empty
    // list.
    return done.map(each => each.reduce((sum, hp) => sum + hp) / each.length);
  };
  const usual = average(side, side);
  // A fifth either way passes for luck: beside a usual 1000, 1100 is 'same' and 1250 is 'more'.
  const change = (own: Side, foe: Side) =>
    average(own, foe).map((hp, i) => (hp > 1.2 * usual[i] ? 'more' : hp < 0.8 * usual[i] ? 'less' : 'same'));
  expect(change(taught({}, { weapon: 2 }), side)).toEqual(['more', 'same', 'same']);
  expect(change(taught({ skillAddDmg: 1 }), side)).toEqual(['same', 'more', 'more']);
  expect(change(side, taught({ skillSubDmg: 1 }))).toEqual(['same', 'less', 'same']);
});

it('a formation that was kept before skills were taught fights as one that knows nothing of them', () => {
  const me = emptyPlayer('mid', 1, 1, 0);
  recipes.mid(me);
  const side = sideOf(me);
  const nothing = structuredClone(side);
  for (const { attr } of nothing.heroes) attr.skillAddDmg = attr.skillSubDmg = 0;
  const before = structuredClone(nothing);
  // Takes the keys away instead of zeroing them; a missing one used in a sum would turn the damage
  // into NaN.
  for (const { attr } of before.heroes)
    for (const name of ['skillAddDmg', 'skillSubDmg']) Reflect.deleteProperty(attr, name);
  expect(fight(3, before, before, 1)).toEqual(fight(3, nothing, nothing, 1));
});

it('a pet strikes harder with each star', () => {
  const me = emptyPlayer('max', 1, 1, 0);
  recipes.max(me);
  // What the first blow of the attacker's pet does to everyone it strikes, added up.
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
    // Built directly, because the places where units end up are read from battle.units after run,
    // not from a record.
    const battle = new Battle([sideOf(me), sideOfStage(stage)], seeded(stage));
    battle.run();
    const own = battle.units.filter(({ side, hp }) => side === 0 && hp > 0);
    for (const [i, a] of own.entries()) {
      // The slice looks at each pair once; units 30 apart one way and 40 the other are 50 apart
      // and pass.
      for (const b of own.slice(i + 1)) expect(Math.hypot(a.x - b.x, a.y - b.y)).toBeGreaterThan(40);
    }
  }
});

it('tells the damage done to a boss that outlives the battle', () => {
  const me = emptyPlayer('mid', 1, 1, 0);
  recipes.mid(me);
  // An ease of 50 makes it fifty times as strong as a team of level 60, where a stage stops at
  // 0.84, so it outlives the battle.
  const boss = foes([16], 60, 50, true);
  const life = boss.heroes[0].attr.hpMax;
  const battle = new Battle([sideOf(me), boss], seeded(1));
  battle.run();
  const lost = life - battle.units.find(({ side }) => side === 1)!.hp;
  expect(lost).toBeGreaterThan(0);
  expect(lost).toBeLessThan(life);
  // The same sides and seed play the same battle again. damageIn leaves healing out, so the two
  // numbers agree as long as the boss regains nothing.
  expect(damageIn(fight(7, sideOf(me), boss, 1))).toBe(lost);
});
