import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import type { FieldBossRow } from '~/data/rows';
import type { RandomSource } from '~/engine/random';
import type { WildBossVO } from '~/net/messages.generated';
import { damageIn, fight, sideOf, titan } from '../battle';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { powerAt } from '../tables/road';
import { battle } from '../verbs';
import type { World } from '../world';
import { anyOf } from './odds';
import { strongest } from './people';
import { type Phase, sharedIn } from './phases';

/** Bosses in the open: whoever attacks one first owns it until somebody beats him, and gets what it drops. */

/** Seconds after a battle until a player can challenge again. */
const PAUSE = 10;
/** Blows of an ordinary team of its level that a boss takes. */
export const BLOWS = 5;
const FORCE = 4.5;
/** Rivals are of its level, or this much above. */
const ABOVE = 25;
/** Each rare thing drops with this chance. */
const RARE = 0.3;

export const Status = { Free: 1, Held: 0, Killed: 2, Gone: 3 };

/** Results of a challenge. */
export const Refused = {
  DEAD: -1,
  HELD_BY_ANOTHER: -2,
  NO_TURNS: -3,
  LEVEL: -4,
  HOLDS_ANOTHER: -5,
  RESTING: -6,
} as const;

export interface Boss {
  life: number;
  most: number;
  owner: number;
  /** When the owner took it. */
  since: number;
  /** What the owner has done to it. */
  dealt: number;
  /** Second of the round up to which rivals have come. */
  seen: number;
  /** When it fell; 0 while it lives. */
  fell: number;
  /** Who has paid for a challenge. */
  paid: number[];
}
export interface Field {
  bosses: Record<number, Boss>;
  fought: Record<number, number>;
}

export const rowsOf = (table: 'WildBosss' | 'CrossWildBosss') =>
  Object.values(modelData.data?.[table] ?? {}) as FieldBossRow[];

export function risen({ openLevel }: FieldBossRow, blows: number, seen = 0): Boss {
  const life = Math.round(FORCE * powerAt(openLevel) * blows);
  return { life, most: life, owner: 0, since: 0, dealt: 0, seen, fell: 0, paid: [] };
}

/** What all share of a round, its bosses as they come. */
export const fieldIn = (
  world: World,
  phase: Phase,
  table: 'WildBosss' | 'CrossWildBosss',
  blows: (bossId: number) => number,
): Field =>
  sharedIn(world, phase, () => ({
    bosses: Object.fromEntries(rowsOf(table).map(row => [row.id, risen(row, blows(row.id))])),
    fought: {},
  }));

export const take = (boss: Boss, owner: number, since: number) =>
  Object.assign(boss, { owner, since, dealt: 0 });

function wound(boss: Boss, damage: number): number {
  const lost = Math.min(boss.life, Math.max(1, Math.round(damage)));
  boss.life -= lost;
  boss.dealt += lost;
  return lost;
}

/** What a killed boss leaves: its sure drops, and some of the rare ones; with the VIPs' boss twice as many. */
export function dropsOf(
  { reward, reward2, vip }: FieldBossRow & { vip?: number },
  chance: RandomSource = Math.random,
): string {
  const rare = reward2.split(',').filter(() => chance() < (vip ? 2 * RARE : RARE));
  return [reward, ...rare].join(',');
}

/** One of the world's people who dares to fight for it. */
export function rivalFor(
  world: World,
  { openLevel }: FieldBossRow,
  zone: number | undefined,
  chance: RandomSource,
) {
  const able = strongest(world, { zone, folk: true }).filter(
    ({ level }) => level >= openLevel && level <= openLevel + ABOVE,
  );
  return anyOf(able, chance);
}

/** A rival comes: takes what is free, wounds what is his, and fights whoever holds it. Who loses it sees the battle. */
export function contest(world: World, boss: Boss, rival: Player, at: number, chance: RandomSource): void {
  const owner = world.state.players[boss.owner];
  if (!owner || owner === rival) {
    if (!owner) take(boss, rival.userId, at);
    wound(boss, rival.capacity * FORCE);
    return;
  }
  if (!owner.own.login) {
    if (rival.capacity * chance() > owner.capacity * chance()) take(boss, rival.userId, at);
    return;
  }
  const record = fight(FightType.FIGHT_TYPE_WILD_BOSS_SYS, sideOf(rival), sideOf(owner), chance);
  if (record.fightResult.winResult) return;
  take(boss, rival.userId, at);
  tellLoser(world, owner.userId, record);
}

/** Without the boss's entry: the game tells it from the answer to a challenge by that. */
const tellLoser = (world: World, userId: number, fightData: ReturnType<typeof fight>): void =>
  world.lines.get(userId)?.push('wildBossFight', { fightData });

/** A challenge that may take place: against the owner, or against the boss itself. */
export function challenge(me: Player, world: World, boss: Boss, row: FieldBossRow, type: number) {
  const now = world.seconds();
  const owner = world.state.players[boss.owner];
  if (owner && owner.userId !== me.userId) {
    const record = battle(me, owner, FightType.FIGHT_TYPE_WILD_BOSS_SYS);
    if (!record.fightResult.winResult) {
      take(boss, me.userId, now);
      tellLoser(world, owner.userId, record);
    }
    return { record, damage: 0 };
  }
  const record = battle(me, titan(row.showHero, row.openLevel, boss), type);
  if (!owner) take(boss, me.userId, now);
  return { record, damage: wound(boss, damageIn(record)) };
}

export function check(me: Player, world: World, field: Field, bossId: number, target: number): Boss {
  const boss = field.bosses[bossId] ?? refuse(UNKNOWN);
  if (boss.fell) refuse(Refused.DEAD);
  if (boss.owner !== target) refuse(Refused.HELD_BY_ANOTHER);
  if (Object.values(field.bosses).some(one => one !== boss && !one.fell && one.owner === me.userId))
    refuse(Refused.HOLDS_ANOTHER);
  if (world.seconds() < (field.fought[me.userId] ?? 0) + PAUSE) refuse(Refused.RESTING);
  return boss;
}

export const shown = (world: World, bossId: number, boss: Boss): WildBossVO => {
  const owner = world.state.players[boss.owner];
  return {
    bossId,
    status: boss.fell ? Status.Killed : owner ? Status.Held : Status.Free,
    bossHP: boss.life,
    bossHPMax: boss.most,
    occupyUserId: owner?.userId ?? 0,
    occupyUserName: owner?.userName ?? '',
    occupyServerId: owner?.own.zone ?? 0,
    occupyHpPercent: boss.dealt / boss.most,
    occupyTime: owner ? boss.since : 0,
    ranawayTime: 0,
    nextTime: 0,
  };
};
