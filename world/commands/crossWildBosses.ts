/*
 * Lets players of all servers fight over bosses that change owners, fall and live again. Nothing
 * runs in the background: crossField replays what rivals did since the last look, and both
 * commands call it before they read a boss. Each boss carries its progress in seen, counted in
 * seconds from the start of the round, while fell and since are compared with absolute times. A
 * fight then works on the state brought up to date, and a kill sets fell, from which the revival
 * is reckoned.
 */
import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import type { WildBossVO } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { rowNamed } from '../rows';
import { moments } from '../shared/moments';
import {
  BLOWS,
  type Boss,
  challenge,
  check,
  contest,
  dropsOf,
  type Field,
  fieldIn,
  Refused,
  risen,
  rivalFor,
  rowsOf,
  shown,
  take,
} from '../shared/openBosses';
import { type Mode, type Phase, phaseOf, startingAt } from '../shared/phases';
import { countRun, runsToday } from '../shared/runs';
import { give } from '../things';
import { functionOpen } from '../wear';
import type { World } from '../world';

const CROSS = 35;
const OPEN = 18 * 3600;
const KEPT = 1800;
const CROSS_RIVALS_EVERY = 240;
/** Chance that a rival would rather wound the boss on for its owner than fight him. */
const LOYAL = 0.6;
const DAILY = 10_278;

/** Bosses of all servers, from eight in the morning to two at night. */
export const crossWildBoss: Mode = {
  name: 'crossWildBoss',
  round: startingAt(() => ['08:00']),
  phases: () => ({ open: OPEN, closed: 0 }),
};

/** Higher ones need longer until they live again: a quarter of an hour up to a whole one. */
const revival = (bossId: number): number => 900 * bossId;
const crossBlows = (bossId: number): number => BLOWS + 2 * bossId;

function crossField(world: World, phase: Phase): Field {
  const field = fieldIn(world, phase, 'CrossWildBosss', crossBlows);
  const { begun, round } = phase;
  // Stops at the closing time, so a look during the closed phase replays no rivals beyond it.
  const end = Math.min(world.seconds() - begun, OPEN);
  for (const row of rowsOf('CrossWildBosss')) {
    const name = `crossWildBoss ${round} ${row.id}`;
    // Brings a boss to the given time: revives it when due, or frees it from an owner who held it
    // for KEPT seconds. Revival puts a new object into the field, so callers must use the returned
    // one and not an earlier reference.
    const bossNow = (at: number): Boss => {
      const boss = field.bosses[row.id]!;
      if (boss.fell && at >= boss.fell + revival(row.id))
        field.bosses[row.id] = risen(row, crossBlows(row.id), boss.seen);
      // Who can't kill it in time loses it
      else if (!boss.fell && boss.owner && at >= boss.since + KEPT) take(boss, 0, 0);
      return field.bosses[row.id]!;
    };
    // A boss without a stored time starts at the end, which leaves nothing to replay.
    const from = field.bosses[row.id]?.seen ?? end;
    for (const { at, chance } of moments(name, CROSS_RIVALS_EVERY, from, end)) {
      const boss = bossNow(begun + at);
      if (boss.fell) continue;
      const owner = world.state.players[boss.owner];
      // An owner with own.login set is never made to act here; for him the roll is skipped and
      // another rival comes.
      const isLoyal = owner && !owner.own.login && chance() < LOYAL;
      const rival = isLoyal ? owner : rivalFor(world, row, undefined, chance);
      if (rival) contest(world, boss, rival, begun + at, chance);
      if (!boss.life) boss.fell = begun + at;
    }
    // Catches revivals and lost ownership after the last rival's moment, then marks the time as
    // replayed so that the next look doesn't repeat it.
    bossNow(begun + end).seen = end;
  }
  return field;
}

const crossTurns = ({ own }: Player): number => configured(DAILY) + (own.bought.crossWildBossTimes ?? 0);

function crossShown(world: World, bossId: number, boss: Boss, { next }: Phase): WildBossVO {
  // Whichever comes first is shown: boss 2 that fell ten minutes before next would need thirty, so
  // next is given. A living boss shows 0.
  const revives = boss.fell + revival(bossId);
  return { ...shown(world, bossId, boss), nextTime: boss.fell ? Math.min(revives, next) : 0 };
}

export const crossWildBossFights: Handlers = {
  getCrossWildBossInfo(me, _, world) {
    const phase = phaseOf(world, crossWildBoss);
    const { bosses } = crossField(world, phase);
    return {
      times: Math.max(0, crossTurns(me) - runsToday(me, crossWildBoss.name)),
      buyTimes: me.own.bought.crossWildBossTimes ?? 0,
      bossList: Object.entries(bosses).map(([id, boss]) => crossShown(world, Number(id), boss, phase)),
    };
  },

  /** Only who kills it pays a turn. */
  crossWildBossFight(me, { bossId, targetUserId }, world) {
    const phase = phaseOf(world, crossWildBoss);
    const field = crossField(world, phase);
    const row = rowNamed('CrossWildBosss', bossId, UNKNOWN);
    if (!functionOpen(me, CROSS) || me.level < row.openLevel) refuse(Refused.LEVEL);
    if (phase.name === 'closed') refuse(Refused.DEAD);
    const boss = check(me, world, field, bossId, targetUserId);
    // Turns must be left even to wound the boss, though a kill is what uses one up.
    if (runsToday(me, crossWildBoss.name) >= crossTurns(me)) refuse(Refused.NO_TURNS);
    const now = world.seconds();
    field.fought[me.userId] = now;
    const { record, damage } = challenge(me, world, boss, row, FightType.FIGHT_TYPE_WILD_BOSS_CROSS);
    // Setting fell starts the revival time, and the reward below depends on it.
    if (!boss.life) {
      boss.fell = now;
      countRun(me, crossWildBoss.name);
    }
    return {
      percent: damage / boss.most,
      fightData: { ...record, rewardItemList: boss.fell ? give(me, dropsOf(row)) : [] },
    };
  },
};
