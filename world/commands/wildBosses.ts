/*
 * Runs the bosses that players and rivals contest in the open. Nothing ticks between requests:
 * wildField replays the rivals' moments since a boss was last seen and lets it fall once its owner
 * has held it long enough. Both the phase hooks and the players' commands go through it, so they
 * work on a field that is up to date. A player's challenge then comes on top of that state.
 */
import FightType from '~/data/enums/FightType';
import type { FieldBossRow, WildBossRow } from '~/data/rows';
import type { WildBossVO } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import { refuse, UNKNOWN } from '../refusal';
import { rowNamed } from '../rows';
import { HOME } from '../servers';
import { sendLetter } from '../shared/letters';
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
  rivalFor,
  rowsOf,
  Status,
  shown,
} from '../shared/openBosses';
import { type Mode, type Phase, phaseOf, startingAt } from '../shared/phases';
import { spendTurns, turnsOf } from '../shared/runs';
import { give } from '../things';
import { wildBossTurns } from '../turns';
import { functionOpen } from '../wear';
import type { World } from '../world';

const WILD = 22;
/** Seconds that a boss stays, and those for which it must be held. */
const STAY = 600;
const HOLD = 180;
const RIVALS_EVERY = 150;
/** The letter that brings what a boss drops. */
const DROPS = 20;

const clock = (hour: number, minute: string) => `${String(hour).padStart(2, '0')}:${minute}`;
/**
 * Hours 0, 1 and 8 to 23. With their half hours and the closing 02:00 that makes 37 starts a day.
 */
const hours = [0, 1, ...Array.from({ length: 16 }, (_, i) => 8 + i)];
const times = [...hours.flatMap(hour => [clock(hour, '00'), clock(hour, '30')]), clock(2, '00')];

/** Bosses of the own server: they come each half hour but at night, and run away if nobody can hold them. */
export const wildBoss: Mode = {
  name: 'wildBoss',
  round: startingAt(() => times),
  // A round is here for its 600 seconds and then gone. Bringing the field up to date when gone
  // begins settles falls that no player's request has triggered.
  phases: () => ({ here: STAY, gone: 0 }),
  begins: { gone: (world, phase) => void wildField(world, phase) },
  goesOn: (world, phase) => void wildField(world, phase),
};

/** Who has held a boss for long enough has killed it; its drops come by letter. */
function fall(world: World, boss: Boss, row: FieldBossRow, until: number): void {
  // Holding counts from since: a boss held from second 1000 falls at 1180, and an until of exactly
  // 1180 is enough.
  const end = boss.since + HOLD;
  if (boss.fell || !boss.owner || end > until) return;
  // The fall is dated to the end of the holding, not to the moment it is noticed, so a late replay
  // gives the same time.
  boss.fell = end;
  boss.life = 0;
  if (world.state.players[boss.owner]?.own.login)
    sendLetter(world, boss.owner, { mail: DROPS, values: [row.name], rewards: dropsOf(row), time: end });
}

/** The bosses that are here now, after all that has happened to them. */
function wildField(world: World, phase: Phase): Field {
  const field = fieldIn(world, phase, 'WildBosss', () => BLOWS);
  const { begun, round } = phase;
  // Seconds within the round, capped at the stay. Moments and boss.seen use this scale, and adding
  // begun turns them into world time.
  const end = Math.min(world.seconds() - begun, STAY);
  for (const row of rowsOf('WildBosss')) {
    const boss = field.bosses[row.id];
    if (!boss || boss.fell) continue;
    for (const { at, chance } of moments(`wildBoss ${round} ${row.id}`, RIVALS_EVERY, boss.seen, end)) {
      // The owner's holding is settled before the rival acts. Otherwise a rival could contest a
      // boss that had already been held for its full 180 seconds.
      fall(world, boss, row, begun + at);
      const rival = !boss.fell && rivalFor(world, row, HOME, chance);
      if (rival) contest(world, boss, rival, begun + at, chance);
      // A contest can use up the last life; a time of falling that is already set is kept.
      if (!boss.life) boss.fell ||= begun + at;
    }
    fall(world, boss, row, begun + end);
    // The next replay starts from here, so no rival's moment is played twice, and seen never moves
    // back.
    boss.seen = Math.max(boss.seen, end);
  }
  return field;
}

function wildShown(world: World, bossId: number, boss: Boss, { name, begun, next }: Phase): WildBossVO {
  const one = shown(world, bossId, boss);
  // A fallen boss keeps its own status even after the round is over.
  const isGone = !boss.fell && name === 'gone';
  return { ...one, status: isGone ? Status.Gone : one.status, ranawayTime: begun + STAY, nextTime: next };
}

export const wildBossFights: Handlers = {
  getWildBossInfo(me, _, world) {
    const phase = phaseOf(world, wildBoss);
    const { count, since, left } = turnsOf(me, wildBossTurns(), world.seconds());
    return {
      times: count,
      buyTimes: me.own.bought.wildBossTimes ?? 0,
      lastRecoverTime: left ? since : 0,
      bossList: Object.entries(wildField(world, phase).bosses).map(([id, boss]) =>
        wildShown(world, Number(id), boss, phase),
      ),
    };
  },

  /** The first challenge of a boss costs turns, further ones none. */
  wildBossFight(me, { bossId, targetUserId }, world) {
    const phase = phaseOf(world, wildBoss);
    const field = wildField(world, phase);
    const row: WildBossRow = rowNamed('WildBosss', bossId, UNKNOWN);
    if (!functionOpen(me, WILD) || me.level < row.openLevel || me.vipLv < row.vip) refuse(Refused.LEVEL);
    if (phase.name === 'gone') refuse(Refused.DEAD);
    // The check comes before the payment, so a challenge it refuses costs no turns.
    const boss = check(me, world, field, bossId, targetUserId);
    const now = world.seconds();
    if (!boss.paid.includes(me.userId)) {
      // The player is noted as paid only after the turns are spent; being refused for lack of
      // turns leaves the next try still to be paid.
      spendTurns(me, wildBossTurns(), now, row.cost, Refused.NO_TURNS);
      boss.paid.push(me.userId);
    }
    field.fought[me.userId] = now;
    const { record, damage } = challenge(me, world, boss, row, FightType.FIGHT_TYPE_WILD_BOSS);
    // Life at 0 means this challenge brought it down, so the drops come with the answer and not by
    // letter.
    if (!boss.life) boss.fell = now;
    return {
      damage,
      percent: damage / boss.most,
      fightData: { ...record, rewardItemList: boss.fell ? give(me, dropsOf(row)) : [] },
      bossInfo: wildShown(world, bossId, boss, phase),
    };
  },
};
