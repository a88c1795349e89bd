import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import type { FieldBossRow, WildBossRow } from '~/data/rows';
import type { RandomSource } from '~/engine/random';
import type { WildBossVO } from '~/net/messages.generated';
import { damageIn, fight, sideOf, titan } from '../battle';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { rowNamed } from '../rows';
import { HOME } from '../servers';
import { sendLetter } from '../shared/letters';
import { moments } from '../shared/moments';
import { anyOf } from '../shared/odds';
import { strongest } from '../shared/people';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from '../shared/phases';
import { countRun, runsToday, spendTurns, turnsOf } from '../shared/runs';
import { powerAt } from '../tables/road';
import { give } from '../things';
import { wildBossTurns } from '../turns';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

// Bosses in the open: whoever attacks one first owns it until somebody beats him, and gets what it drops

/** Seconds after a battle until a player can challenge again. */
const PAUSE = 10;
/** Blows of an ordinary team of its level that a boss takes. */
const BLOWS = 5;
const FORCE = 4.5;
/** Rivals are of its level, or this much above. */
const ABOVE = 25;
/** Each rare thing drops with this chance. */
const RARE = 0.3;
const DROPS = 20;

const Status = { Free: 1, Held: 0, Killed: 2, Gone: 3 };

/** Results of a challenge. */
const DEAD = -1;
const HELD_BY_ANOTHER = -2;
const NO_TURNS = -3;
const LEVEL = -4;
const HOLDS_ANOTHER = -5;
const RESTING = -6;

interface Boss {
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
interface Field {
  bosses: Record<number, Boss>;
  fought: Record<number, number>;
}

const rowsOf = (table: 'WildBosss' | 'CrossWildBosss') =>
  Object.values(modelData.data?.[table] ?? {}) as FieldBossRow[];

function risen({ openLevel }: FieldBossRow, blows: number, seen = 0): Boss {
  const life = Math.round(FORCE * powerAt(openLevel) * blows);
  return { life, most: life, owner: 0, since: 0, dealt: 0, seen, fell: 0, paid: [] };
}

const take = (boss: Boss, owner: number, since: number) => Object.assign(boss, { owner, since, dealt: 0 });

function wound(boss: Boss, damage: number): number {
  const lost = Math.min(boss.life, Math.max(1, Math.round(damage)));
  boss.life -= lost;
  boss.dealt += lost;
  return lost;
}

/** What a killed boss leaves: its sure drops, and some of the rare ones. */
function dropsOf({ reward, reward2 }: FieldBossRow, chance: RandomSource = Math.random): string {
  const rare = reward2.split(',').filter(() => chance() < RARE);
  return [reward, ...rare].join(',');
}

/** One of the world's people who dares to fight for it. */
function rivalFor(world: World, { openLevel }: FieldBossRow, zone: number | undefined, chance: RandomSource) {
  const able = strongest(world, { zone, folk: true }).filter(
    ({ level }) => level >= openLevel && level <= openLevel + ABOVE,
  );
  return anyOf(able, chance);
}

/** A rival comes: takes what is free, wounds what is his, and fights whoever holds it. Who loses it sees the battle. */
function contest(world: World, boss: Boss, rival: Player, at: number, chance: RandomSource): void {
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
function challenge(me: Player, world: World, boss: Boss, row: FieldBossRow, type: number) {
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

function check(me: Player, world: World, field: Field, bossId: number, target: number): Boss {
  const boss = field.bosses[bossId] ?? refuse(UNKNOWN);
  if (boss.fell) refuse(DEAD);
  if (boss.owner !== target) refuse(HELD_BY_ANOTHER);
  if (Object.values(field.bosses).some(one => one !== boss && !one.fell && one.owner === me.userId))
    refuse(HOLDS_ANOTHER);
  if (world.seconds() < (field.fought[me.userId] ?? 0) + PAUSE) refuse(RESTING);
  return boss;
}

const shown = (world: World, bossId: number, boss: Boss): WildBossVO => {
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

// On the own server ------------------------------------------------------------------------------------------

const WILD = 22;
/** Seconds that a boss stays, and those for which it must be held. */
const STAY = 600;
const HOLD = 180;
const RIVALS_EVERY = 150;

const clock = (hour: number, minute: string) => `${String(hour).padStart(2, '0')}:${minute}`;
const hours = [0, 1, ...Array.from({ length: 16 }, (_, i) => 8 + i)];
const times = [...hours.flatMap(hour => [clock(hour, '00'), clock(hour, '30')]), clock(2, '00')];

/** Bosses of the own server: they come each half hour but at night, and run away if nobody can hold them. */
export const wildBoss: Mode = {
  name: 'wildBoss',
  round: startingAt(() => times),
  phases: () => ({ here: STAY, gone: 0 }),
  begins: { gone: (world, phase) => void wildField(world, phase) },
  goesOn: (world, phase) => void wildField(world, phase),
};

/** Who has held a boss for long enough has killed it; its drops come by letter. */
function fall(world: World, boss: Boss, row: FieldBossRow, until: number): void {
  const end = boss.since + HOLD;
  if (boss.fell || !boss.owner || end > until) return;
  boss.fell = end;
  boss.life = 0;
  if (world.state.players[boss.owner]?.own.login)
    sendLetter(world, boss.owner, { mail: DROPS, values: [row.name], rewards: dropsOf(row), time: end });
}

/** The bosses that are here now, after all that has happened to them. */
function wildField(world: World, phase: Phase): Field {
  const field = sharedIn(world, phase, () => ({
    bosses: Object.fromEntries(rowsOf('WildBosss').map(row => [row.id, risen(row, BLOWS)])),
    fought: {},
  }));
  const { begun, round } = phase;
  const end = Math.min(world.seconds() - begun, STAY);
  for (const row of rowsOf('WildBosss')) {
    const boss = field.bosses[row.id];
    if (!boss || boss.fell) continue;
    for (const { at, chance } of moments(`wildBoss ${round} ${row.id}`, RIVALS_EVERY, boss.seen, end)) {
      fall(world, boss, row, begun + at);
      const rival = !boss.fell && rivalFor(world, row, HOME, chance);
      if (rival) contest(world, boss, rival, begun + at, chance);
      if (!boss.life) boss.fell ||= begun + at;
    }
    fall(world, boss, row, begun + end);
    boss.seen = Math.max(boss.seen, end);
  }
  return field;
}

function wildShown(world: World, bossId: number, boss: Boss, { name, begun, next }: Phase): WildBossVO {
  const one = shown(world, bossId, boss);
  const isGone = !boss.fell && name === 'gone';
  return { ...one, status: isGone ? Status.Gone : one.status, ranawayTime: begun + STAY, nextTime: next };
}

// Between the servers ----------------------------------------------------------------------------------------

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
  const field = sharedIn(world, phase, () => ({
    bosses: Object.fromEntries(rowsOf('CrossWildBosss').map(row => [row.id, risen(row, crossBlows(row.id))])),
    fought: {},
  }));
  const { begun, round } = phase;
  const end = Math.min(world.seconds() - begun, OPEN);
  for (const row of rowsOf('CrossWildBosss')) {
    const name = `crossWildBoss ${round} ${row.id}`;
    const bossNow = (at: number): Boss => {
      const boss = field.bosses[row.id]!;
      if (boss.fell && at >= boss.fell + revival(row.id))
        field.bosses[row.id] = risen(row, crossBlows(row.id), boss.seen);
      // Who can't kill it in time loses it
      else if (!boss.fell && boss.owner && at >= boss.since + KEPT) take(boss, 0, 0);
      return field.bosses[row.id]!;
    };
    const from = field.bosses[row.id]?.seen ?? end;
    for (const { at, chance } of moments(name, CROSS_RIVALS_EVERY, from, end)) {
      const boss = bossNow(begun + at);
      if (boss.fell) continue;
      const owner = world.state.players[boss.owner];
      const isLoyal = owner && !owner.own.login && chance() < LOYAL;
      const rival = isLoyal ? owner : rivalFor(world, row, undefined, chance);
      if (rival) contest(world, boss, rival, begun + at, chance);
      if (!boss.life) boss.fell = begun + at;
    }
    bossNow(begun + end).seen = end;
  }
  return field;
}

const crossTurns = ({ own }: Player): number => configured(DAILY) + (own.bought.crossWildBossTimes ?? 0);

function crossShown(world: World, bossId: number, boss: Boss, { next }: Phase): WildBossVO {
  const revives = boss.fell + revival(bossId);
  return { ...shown(world, bossId, boss), nextTime: boss.fell ? Math.min(revives, next) : 0 };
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
    if (!functionOpen(me, WILD) || me.level < row.openLevel || me.vipLv < row.vip) refuse(LEVEL);
    if (phase.name === 'gone') refuse(DEAD);
    const boss = check(me, world, field, bossId, targetUserId);
    const now = world.seconds();
    if (!boss.paid.includes(me.userId)) {
      spendTurns(me, wildBossTurns(), now, row.cost, NO_TURNS);
      boss.paid.push(me.userId);
    }
    field.fought[me.userId] = now;
    const { record, damage } = challenge(me, world, boss, row, FightType.FIGHT_TYPE_WILD_BOSS);
    if (!boss.life) boss.fell = now;
    return {
      damage,
      percent: damage / boss.most,
      fightData: { ...record, rewardItemList: boss.fell ? give(me, dropsOf(row)) : [] },
      bossInfo: wildShown(world, bossId, boss, phase),
    };
  },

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
    if (!functionOpen(me, CROSS) || me.level < row.openLevel) refuse(LEVEL);
    if (phase.name === 'closed') refuse(DEAD);
    const boss = check(me, world, field, bossId, targetUserId);
    if (runsToday(me, crossWildBoss.name) >= crossTurns(me)) refuse(NO_TURNS);
    const now = world.seconds();
    field.fought[me.userId] = now;
    const { record, damage } = challenge(me, world, boss, row, FightType.FIGHT_TYPE_WILD_BOSS_CROSS);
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
