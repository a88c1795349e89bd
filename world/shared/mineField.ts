import { linkBonuses, PAGES, perMinute, STAY } from '~/contests/mine/rules';
import modelData from '~/data/modelData';
import type { MineRow } from '~/data/rows';
import type { Player } from '../player';
import type { World } from '../world';
import { note } from './logs';

/** Mines that servers take from one another: who digs where, and what it brings. */

const LOG = 16;
/** What their log tells. */
export const Line = {
  TOOK: 16_001,
  JOINED: 16_002,
  SEIZED: 16_003,
  WON: 16_004,
  LOST: 16_005,
  REPELLED: 16_006,
  HELD: 16_007,
  BEATEN: 16_008,
  DRIVEN: 16_009,
  DONE: 16_010,
  CLOSED: 16_011,
};

/** Somebody who digs. */
export interface Miner {
  id: number;
  since: number;
  /** Life that attacks have left of the heroes, by tile: it doesn't come back here. */
  hurt?: Record<number, number>;
  /** The same as a share of all; 0 for who is beaten. */
  life: number;
}

/** All mines of a day. */
export interface Mines {
  /** Who digs, by mine. All in one are of the same server. */
  miners: Record<number, Miner[]>;
  scores: Record<number, number>;
  /** Up to when all this has happened. */
  seen: number;
  isPaid: boolean;
}

export const rows = (): MineRow[] => Object.values(modelData.data?.Mines ?? {});
export const mineRow = (id: number): MineRow | undefined => modelData.getCrossMinesById(id) ?? undefined;

export const playerIn = (world: World, { id }: Miner): Player | undefined => world.state.players[id];
export const zoneOf = (world: World, userId: number): number => world.state.players[userId]?.own.zone ?? 0;

/** The server that holds a mine; 0 for a free one. */
export const holderOf = (world: World, { miners }: Mines, mineId: number): number =>
  miners[mineId]?.[0] ? zoneOf(world, miners[mineId][0].id) : 0;

/** Where a player digs. */
export const mineOf = ({ miners }: Mines, userId: number): number =>
  Number(Object.keys(miners).find(id => miners[Number(id)]!.some(one => one.id === userId)) ?? 0);

/** Bonuses of all mines for linked neighbours, in hundredths of a percent. */
export function bonuses(world: World, field: Mines): Record<number, number> {
  const found: Record<number, number> = {};
  for (let page = 1; page <= PAGES; page++) {
    const mines = modelData.getCrossMinesByPage(page);
    linkBonuses(mines.map(({ id }) => holderOf(world, field, id))).forEach((bonus, at) => {
      found[mines[at]!.id] = bonus;
    });
  }
  return found;
}

// What players read ------------------------------------------------------------------------------------------

export const named = ({ userName }: Player): string => `6|${userName}`;
export const fullyNamed = (player: Player): string[] => [`18|${player.own.zone}`, named(player)];
export const place = (mineId: number): string => `19|${mineId}`;

/** A line in the log of who is played; the world's own people keep none. */
export function tell(world: World, userId: number, line: number, values: string[], time: number): void {
  if (world.state.players[userId]?.own.login) world.edit(userId, them => note(them, LOG, line, values, time));
}

export const logOf = (me: Player) => me.own.logs[LOG] ?? [];

// Digging ----------------------------------------------------------------------------------------------------

/** Who has to stop next, and where. */
function nextDone({ miners }: Mines): { mineId: number; miner: Miner } | undefined {
  let found: { mineId: number; miner: Miner } | undefined;
  for (const [id, list] of Object.entries(miners))
    for (const miner of list)
      if (!found || miner.since < found.miner.since) found = { mineId: Number(id), miner };
  return found;
}

function dig(world: World, field: Mines, to: number): void {
  const seconds = to - field.seen;
  if (seconds <= 0) return;
  field.seen = to;
  const linked = bonuses(world, field);
  for (const [id, list] of Object.entries(field.miners)) {
    const rate = perMinute[mineRow(Number(id))?.type ?? 0]! / 60;
    const gain = rate * seconds * (1 + linked[Number(id)]! / 10_000);
    for (const { id: miner } of list) field.scores[miner] = (field.scores[miner] ?? 0) + gain;
  }
}

/** All dig up to a moment; whoever has been there for long enough goes. */
export function work(world: World, field: Mines, to: number): void {
  for (;;) {
    const done = nextDone(field);
    const end = done ? done.miner.since + STAY : Number.POSITIVE_INFINITY;
    dig(world, field, Math.min(end, to));
    if (!done || end > to) return;
    leave(field, done.miner.id);
    tell(world, done.miner.id, Line.DONE, [place(done.mineId)], end);
  }
}

export function leave({ miners }: Mines, userId: number): void {
  for (const [id, list] of Object.entries(miners)) {
    const left = list.filter(one => one.id !== userId);
    if (left.length) miners[Number(id)] = left;
    else delete miners[Number(id)];
  }
}

export function enter(field: Mines, mineId: number, userId: number, since: number): void {
  leave(field, userId);
  field.miners[mineId] = [...(field.miners[mineId] ?? []), { id: userId, since, life: 1 }];
}
