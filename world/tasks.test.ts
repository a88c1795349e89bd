/*
 * Plays through the server's commands and looks at what they leave in the player's own counts and
 * belongings. `doing` links a kind of task to one command that fulfils it, and the tests compare
 * `own.done` before and after. The other two follow a new player's first rewards and a lost fight.
 */
import { beforeEach, expect, it } from 'vitest';
import FightType from '~/data/enums/FightType';
import type { Body } from '~/net/codec';
import { newPlayer } from './accounts';
import { populate } from './accounts/others';
import { integralArena } from './commands/integral';
import { HOME } from './servers';
import { setPhase } from './shared/phases';
import { tables } from './tables';
import { Counts } from './tables/Tasks';
import { needsCount } from './tasks';
import { desk } from './testing';
import { countOf } from './things';

const here = desk('max');
const { ask } = here;
beforeEach(() => populate(here.world));

/** Doing once what tasks ask for. */
const doing: { readonly [logicType: number]: (() => unknown) | undefined } = {
  [Counts.RECRUIT]: () => ask('recruitSend', { type: 1, num: 1 }),
  [Counts.SEEK_EQUIPMENT]: () => ask('recruitSend', { type: 3, num: 1 }),
  // Opponents come from the answer just received, and the first that may be challenged is taken.
  [Counts.ARENA]: () => {
    const { arenaPlayerList } = ask('getArenaInfo') as Body<'getArenaInfoBack'>;
    return ask('arenaDare', { hitUserId: arenaPlayerList.find(({ canDare }) => canDare)!.userId });
  },
  // The season is set before rivals are asked for, and the fight then names one of those rivals.
  [Counts.CONTEST]: () => {
    setPhase(here.world, integralArena, 'season', 86_400);
    const { rivalList } = ask('getScoreArenaRival') as Body<'getScoreArenaRivalBack'>;
    return ask('scoreArenaFight', { targetUserId: rivalList[0]!.userId });
  },
  // `here.me` is read when the action runs, not when this list is built, so it is the player of
  // that moment.
  [Counts.STRENGTHEN]: () => ask('equipmentLvUpSend', { ids: [here.me.equipmentList[0]!.id], nums: [1] }),
  [Counts.HERO_LEVEL]: () => ask('generalLevelUp', { id: here.me.generalList[0]!.id, level: 1 }),
  [Counts.LEVY]: () => ask('levySend'),
  [Counts.SKILL]: () => ask('generalSkillLevelUp', { id: here.me.generalList[0]!.id, skillLocation: 1 }),
  [Counts.MATERIALS]: () => ask('dailyDungeon', { id: 1, degree: 1 }),
  [Counts.IDLE]: () => ask('mopping'),
  // Aims at the stage right after the one reached: from 405_400 that is 405_401.
  [Counts.ANY_STAGE]: () =>
    ask('attack', { fightType: FightType.ZHUXIAN, hitUserId: here.me.instanceVo!.instanceCityId + 1 }),
};

const asked = new Set(Object.values(tables.Tasks).flatMap(row => (needsCount(row) ? row.logicType : [])));

// A kind that tasks count but `doing` lacks gives no answer and fails here, so a new kind in the
// tables needs an action above.
it.each([...asked])('what tasks ask for as %i is counted where it is done', type => {
  // A kind not done yet has no entry and counts as 0.
  const before = here.me.own.done[type] ?? 0;
  const answer = doing[type]?.();
  // Answer and difference stand together, so a failure shows whether the command was refused or
  // just not counted. Each action must add exactly 1.
  expect([answer, (here.me.own.done[type] ?? 0) - before]).toEqual([expect.any(Object), 1]);
});

it('a new player gets the first of each kind with the function that opens for it', () => {
  here.me = structuredClone(newPlayer(here.world, 'stranger', HOME));
  here.me.level = 120;
  ask('heart_beat');
  // The order matters: the counts below are compared place by place, twenty of 20_501 and one of
  // each other.
  const firsts = [20_501, 52_003, 53_001, 65_801, 85_001, 90_041];
  const held = () => firsts.map(id => countOf(here.me, id));
  expect(held()).toEqual([0, 0, 0, 0, 0, 0]);
  for (const taskId of [29, 31, 52, 32, 46, 63, 26])
    expect([taskId, ask('getTaskReward', { taskId })]).toEqual([taskId, expect.any(Object)]);
  expect(held()).toEqual([20, 1, 1, 1, 1, 1]);
  // Comes after the rewards, to show that what was given can be put to use.
  expect(ask('petActivate', { petId: 1 })).toHaveProperty('petVo');
  expect(ask('deedLevelUp', { xmlId: 51_001 })).toEqual(expect.any(Object));
});

it('a fight for a stage counts also when it is lost', () => {
  here.me.instanceVo!.instanceCityId = 405_400;
  const { done } = here.me.own;
  const before = done[Counts.ANY_STAGE] ?? 0;
  // A single hero is left, so that the fight is lost.
  here.me.generalList = here.me.generalList.slice(0, 1);
  const record = ask('attack', { fightType: FightType.ZHUXIAN, hitUserId: 405_401 }) as Body<'attackBack'>;
  const { instanceVo, own } = here.me;
  // A result of 1 goes with the loss here: the stage reached stays the same while the count still
  // rises by one.
  expect([record.fightResult?.winResult, instanceVo!.instanceCityId, own.done[Counts.ANY_STAGE]]).toEqual([
    1,
    405_400,
    before + 1,
  ]);
});
