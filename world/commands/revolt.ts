/*
 * Runs a shared fight against a row of a hundred bosses that starts anew every two days. The state
 * common to all is a Cycle, holding the present boss, the damage by user id and a record for each
 * fighter. Commands reach it through `cycleOf`, which first lets the attacks of the others catch
 * up with the clock, so the boss may have changed since the player last looked. When a new round
 * opens, the old cycle is played to its end, ranks are paid and unclaimed rewards are sent by
 * letter.
 */
import FightType from '~/data/enums/FightType';
import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { TaskVo } from '~/net/messages.generated';
import { damageIn, titan } from '../battle';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { rowNamed } from '../rows';
import { blowsOf, type Giant, goOn, payRanks, rankingOf, strike } from '../shared/giants';
import { sendUnclaimed } from '../shared/letters';
import { type Mode, type Phase, phaseOf, sharedIn, startingEvery } from '../shared/phases';
import { spendTurns, turnsOf } from '../shared/runs';
import { RevoltCount } from '../tables/RevoltTasks';
import { give } from '../things';
import { revoltTurns } from '../turns';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

const FUNCTION = 8;
const DAYS = 2;
/** Seconds from one attack of the others to the next. */
const EVERY = 300;
const LAST = 100;
const LIFE = 10_000_000;
const MERIT = '10005_100';
const SHOWN = 50;
const Letters = { RANK: 23, UNCLAIMED: 24 };
const ALL = -1;

const BOSS_IS_DEAD = -1;
const TAKEN = -1;
const TOO_FEW = -4;

/** What a player has done and taken in the present cycle. */
const newcomer = () => ({
  fights: 0,
  kills: 0,
  boxes: [] as number[],
  damages: [] as number[],
  /** Ids of the tasks at hand, and of those that are done with. */
  tasks: Object.values(RevoltCount).map(kind => 100 * kind + 1),
  done: [] as number[],
});
type Fighter = ReturnType<typeof newcomer>;

interface Cycle extends Giant {
  bossId: number;
  /** Damage that an ordinary boss takes. */
  scale: number;
  /**
   * By user id. `enter` adds the entry, and `unclaimed` and `damageAwards` rely on it being there.
   */
  fighters: Record<number, Fighter>;
}

/** Bosses one after another, whom all fight together; the next one comes when the one before has fallen. */
export const revolt: Mode = {
  name: 'revolt',
  round: startingEvery(DAYS, '00:00'),
  phases: () => ({ open: 0 }),
  begins: {
    open(world, phase) {
      const { round = 0, shared } = world.state.rounds[revolt.name] ?? {};
      if (shared) {
        const last = shared as Cycle;
        // Brings the old cycle to its full length even if nobody looked at it lately. It has to
        // come before the ranks and letters, which depend on the final damage and number of fallen
        // bosses.
        goOn(world, last, strikesIn(round), DAYS * DAY, () => rise(last));
        const time = phase.since;
        payRanks(world, last, modelData.getAllRevoltRankAwards(), { mail: Letters.RANK, time });
        for (const id of Object.keys(last.fighters).map(Number))
          if (world.state.players[id])
            sendUnclaimed(world, id, { mail: Letters.UNCLAIMED, time }, unclaimed(last, id));
      }
      cycleOf(world, phase);
    },
  },
};

/**
 * The round is part of the name, and the same plan must go to blowsOf and goOn, as the life of the
 * bosses is measured by the blows it yields.
 */
const strikesIn = (round: number) => ({ name: `revolt ${round}`, every: EVERY });

/** Later ones live longer. */
const lifeOf = (bossId: number, scale: number): number => Math.round(scale * (0.5 + bossId / LAST));

/** The next boss takes the place of one that has fallen. */
function rise(cycle: Cycle): void {
  // The last boss stays in place with no life left. That is how `killedIn` can tell 100 fallen
  // from 99, and why revoltFight can still meet a dead boss.
  if (cycle.bossId >= LAST) return;
  cycle.bossId++;
  cycle.life = cycle.most = lifeOf(cycle.bossId, cycle.scale);
}

function cycleOf(world: World, phase: Phase = phaseOf(world, revolt)): Cycle {
  const strikes = strikesIn(phase.round);
  const cycle = sharedIn(world, phase, (): Cycle => {
    // The others need nearly all of the time for all of them
    const blows = blowsOf(world, strikes, 0, DAYS * DAY);
    // An even share of all expected damage for each boss, or LIFE when no blows are expected. With
    // 200,000,000 in all the scale is 2,000,000; the first boss then has 0.51 of it, 1,020,000,
    // the fiftieth exactly the scale and the last 3,000,000.
    const scale = blows.reduce((sum, { damage }) => sum + damage, 0) / LAST || LIFE;
    const life = lifeOf(1, scale);
    return { bossId: 1, scale, life, most: life, seen: 0, damage: {}, fighters: {} };
  });
  // There is no timer here: the others' blows are made up for whenever someone asks, up to the
  // seconds gone since the round began.
  goOn(world, cycle, strikes, world.seconds() - phase.begun, () => rise(cycle));
  return cycle;
}

/** How many bosses have fallen. */
const killedIn = ({ life, bossId }: Cycle): number => (life ? bossId - 1 : bossId);

function enter(me: Player, world: World) {
  if (!functionOpen(me, FUNCTION)) refuse();
  const cycle = cycleOf(world);
  cycle.fighters[me.userId] ??= newcomer();
  return { cycle, fighter: cycle.fighters[me.userId], killed: killedIn(cycle) };
}

/** What a fighter's own damage has earned and he hasn't taken. */
const damageAwards = ({ damage, fighters }: Cycle, userId: number) =>
  Object.values(modelData.getAllRevoltDamageAwards() ?? {}).filter(
    row => row.damage <= (damage[userId] ?? 0) && !fighters[userId].damages.includes(row.id),
  );

/** All rewards that a fighter could still claim, those of tasks that would have come next among them. */
function unclaimed(cycle: Cycle, userId: number): string[] {
  // Task ids are 100 times the kind plus a running number. A fighter of kind 1 who stands at 103
  // can still get 103, 104 and so on as far as his counts reach, but not 101 and 102, which he has
  // taken.
  const fighter = cycle.fighters[userId];
  const killed = killedIn(cycle);
  const boxes = Object.values(modelData.data?.RevoltBossAwards ?? {}).filter(
    ({ id, num }) => num <= killed && !fighter.boxes.includes(id),
  );
  const tasks = Object.values(modelData.getAllRevoltTasks() ?? {}).filter(
    ({ id, kind }) =>
      fighter.tasks.some(at => kind === Math.floor(at / 100) && at <= id) &&
      taskOf(id, fighter, cycle.damage[userId] ?? 0).status === 1,
  );
  return [
    ...[...boxes, ...damageAwards(cycle, userId)].map(({ award }) => award),
    ...tasks.map(({ reward }) => reward),
  ];
}

function taskOf(id: number, { fights, kills, done }: Fighter, damage: number): TaskVo {
  const { kind, numNeed } = modelData.getAllRevoltTasks()![id];
  const reached: Record<number, number> = {
    [RevoltCount.FIGHTS]: fights,
    [RevoltCount.DAMAGE]: damage,
    [RevoltCount.KILLS]: kills,
  };
  const curValue = Math.min(numNeed, reached[kind]);
  // 0 is still open, 1 reached and 2 taken. With 7 fights where 5 are needed, curValue is held at
  // 5 and the status is 1.
  return { taskId: id, beginTime: 0, curValue, status: done.includes(id) ? 2 : Number(curValue >= numNeed) };
}

export const revoltFights: Handlers = {
  getRevoltInfo(me, _, world) {
    const phase = phaseOf(world, revolt);
    const cycle = cycleOf(world, phase);
    // Looking on doesn't make one a fighter: the blank record is only shown, not stored.
    const fighter = cycle.fighters[me.userId] ?? newcomer();
    const damage = cycle.damage[me.userId] ?? 0;
    const turns = turnsOf(me, revoltTurns(), world.seconds());
    return {
      bossId: cycle.bossId,
      curHP: cycle.life,
      maxHP: cycle.most,
      closeTime: phase.until,
      revoltTimes: turns.count,
      revertTime: turns.since,
      buyTimes: me.own.bought.buyRevoltTimes ?? 0,
      damangeSum: damage,
      ...rankingOf(world, cycle, me.userId, SHOWN),
      bossRewardLogs: fighter.boxes,
      damangeRewardLogs: fighter.damages,
      revoltTaskList: fighter.tasks.map(id => taskOf(id, fighter, damage)),
    };
  },

  /** Several turns at once are so many blows of the same battle; what the boss doesn't need stays. */
  revoltFight(me, { times }, world) {
    const { cycle, fighter } = enter(me, world);
    const now = world.seconds();
    if (!cycle.life) refuse(BOSS_IS_DEAD);
    if (times < 1 || turnsOf(me, revoltTurns(), now).count < times) refuse();
    const { showHero, level } = modelData.getRevoltsById(cycle.bossId)!;
    const record = battle(me, titan(showHero, level, cycle), FightType.FIGHT_TYPE_REVOLT);
    // At least 1, because the next step divides by it and a battle without damage would otherwise
    // give no finite number of turns.
    const blow = Math.max(1, damageIn(record));
    // With 1000 life left and blows of 300, four of five turns are spent and the fifth is kept.
    const spent = Math.min(times, Math.ceil(cycle.life / blow));
    spendTurns(me, revoltTurns(), now, spent);
    // Read before `rise` can replace it, so that the percentage refers to the boss that was
    // struck.
    const { most } = cycle;
    const damage = strike(cycle, me.userId, spent * blow);
    fighter.fights += spent;
    if (!cycle.life) {
      // The kill counts for the player whose blow was the last, however much others did before.
      fighter.kills++;
      rise(cycle);
    }
    return {
      damage,
      percent: damage / most,
      fightData: { ...record, rewardItemList: give(me, MERIT, spent) },
    };
  },

  getRevoltBossReward(me, { id }, world) {
    const { fighter, killed } = enter(me, world);
    const row = rowNamed('RevoltBossAwards', id, UNKNOWN);
    if (fighter.boxes.includes(id)) refuse(TAKEN);
    // Boxes are taken in order of their ids from 1: after two of them only id 3 is accepted.
    if (killed < row.num || id !== fighter.boxes.length + 1) refuse(TOO_FEW);
    fighter.boxes.push(id);
    return { itemVoList: give(me, row.award) };
  },

  getRevoltDamageReward(me, { id }, world) {
    const { cycle, fighter } = enter(me, world);
    const rows = damageAwards(cycle, me.userId).filter(row => id === ALL || id === row.id);
    // Asking for all when nothing is due gives an empty list, while a single id that isn't due is
    // refused.
    if (id !== ALL && !rows.length) refuse();
    fighter.damages.push(...rows.map(row => row.id));
    return { itemVoList: rows.flatMap(({ award }) => give(me, award)) };
  },

  /** The next task of its kind takes the place of one that is done with. */
  getRevoltTaskReward(me, { id }, world) {
    const { cycle, fighter } = enter(me, world);
    const damage = cycle.damage[me.userId] ?? 0;
    if (!fighter.tasks.includes(id) || taskOf(id, fighter, damage).status !== 1) refuse();
    const rows = modelData.getAllRevoltTasks()!;
    // A missing id ends the row of a kind. Its last task then stays in `tasks` and is marked in
    // `done`, which keeps it from being claimed twice.
    const next = rows[id + 1] ? id + 1 : 0;
    if (next) fighter.tasks = [...fighter.tasks.filter(one => one !== id), next];
    else fighter.done.push(id);
    return {
      itemVoList: give(me, rows[id].reward),
      triggerTaskList: next ? [taskOf(next, fighter, damage)] : [],
    };
  },
};
