import { roomIn } from '~/contests/mine/rules';
import FightType from '~/data/enums/FightType';
import type { MineRow } from '~/data/rows';
import type { RandomSource } from '~/engine/random';
import { defendersLeft, fight, foes, type Side } from '../battle';
import type { Player } from '../player';
import { sideNow } from '../verbs';
import type { World } from '../world';
import {
  enter,
  fullyNamed,
  holderOf,
  Line,
  type Miner,
  type Mines,
  mineOf,
  place,
  playerIn,
  rows,
  tell,
} from './mineField';
import { anyOf } from './odds';
import { attackersOf } from './rivals';

/** Attacks on mines, by players and by the world's own people. */

/** Who guards a free mine, beside a team of the attacker's level. */
const guards = [1010, 1008, 1009, 1004, 1005];
const eases = [0, 0.3, 0.36, 0.42, 0.5];

/** A miner's formation as earlier attacks have left it. */
function sideOfMiner(miner: Miner, player: Player): Side {
  const side = sideNow(player);
  // A new formation heals nobody: where nobody stood before, heroes are as worn as the others on the whole
  const worn = side.heroes.map(hero => ({ ...hero, hp: Math.ceil(miner.life * hero.attr.hpMax) }));
  const standing = worn
    .map(hero => ({ ...hero, hp: Math.min(hero.attr.hpMax, miner.hurt?.[hero.tile] ?? hero.hp) }))
    .filter(({ hp }) => hp > 0);
  return { ...side, heroes: standing.length ? standing : worn };
}

function wound(miner: Miner, player: Player, record: ReturnType<typeof fight>): void {
  const left = defendersLeft(record);
  const { heroes } = sideNow(player);
  miner.hurt = Object.fromEntries(heroes.map(({ tile }) => [tile, left[tile] ?? 0]));
  const sum = heroes.reduce((most, { attr }) => most + attr.hpMax, 0);
  const life = heroes.reduce((all, { tile }) => all + miner.hurt![tile]!, 0) / sum;
  miner.life = record.fightResult.winResult ? Math.min(1, Math.max(0.01, life)) : 0;
}

/** Fights one of the miners. Answers the battle. */
function duel(attacker: Player, miner: Miner, them: Player, chance: RandomSource): ReturnType<typeof fight> {
  const record = fight(FightType.MINE_WARFARE, sideNow(attacker), sideOfMiner(miner, them), chance);
  wound(miner, them, record);
  return record;
}

/** Between the world's own people strength and luck decide. */
function brawl(attacker: Player, miner: Miner, them: Player, chance: RandomSource): boolean {
  const isWon = attacker.capacity * chance() > miner.life * them.capacity * chance();
  miner.life = isWon ? 0 : miner.life * (0.5 + 0.5 * chance());
  return isWon;
}

/** Somebody of another server was fought: both sides read of it, and after the last one the mine changes hands. */
function settle(
  world: World,
  field: Mines,
  mineId: number,
  [attacker, miner]: [Player, Miner],
  isWon: boolean,
  at: number,
): void {
  const them = playerIn(world, miner)!;
  const here = place(mineId);
  const miners = field.miners[mineId]!;
  const falls = isWon && !miners.some(({ life }) => life > 0);
  if (!isWon) {
    tell(world, attacker.userId, Line.LOST, [here, ...fullyNamed(them)], at);
    tell(world, them.userId, Line.HELD, [...fullyNamed(attacker), here], at);
  } else if (!falls) {
    tell(world, attacker.userId, Line.WON, [here, ...fullyNamed(them)], at);
    tell(world, them.userId, Line.BEATEN, [...fullyNamed(attacker), here], at);
  }
  if (!falls) return;
  tell(world, attacker.userId, Line.SEIZED, [`18|${them.own.zone}`, here], at);
  for (const { id } of miners) tell(world, id, Line.DRIVEN, [...fullyNamed(attacker), here], at);
  delete field.miners[mineId];
  enter(field, mineId, attacker.userId, at);
}

/** What a press of a player on a mine does: `full` when there is no room left beside his own people. */
export function attack(world: World, field: Mines, me: Player, { id, type }: MineRow, now: number) {
  const miners = field.miners[id] ?? [];
  if (!miners.length) {
    const record = fight(
      FightType.MINE_WARFARE_NPC,
      sideNow(me),
      foes(guards, me.level, eases[type]!, true),
      Math.random,
    );
    const isWon = !record.fightResult.winResult;
    if (isWon) enter(field, id, me.userId, now);
    tell(world, me.userId, isWon ? Line.TOOK : Line.REPELLED, [place(id)], now);
    return { record };
  }
  if (holderOf(world, field, id) === me.own.zone) {
    if (miners.length >= roomIn(type)) return { full: true };
    enter(field, id, me.userId, now);
    tell(world, me.userId, Line.JOINED, [place(id)], now);
    return {};
  }
  const miner = miners.find(({ life }) => life > 0) ?? miners[0]!;
  const record = duel(me, miner, playerIn(world, miner)!, Math.random);
  settle(world, field, id, [me, miner], !record.fightResult.winResult, now);
  return { record };
}

// The world's own people --------------------------------------------------------------------------------------

/** Who digs already seldom looks for a better place. */
const RESTLESS = 0.15;
const BEATS_GUARDS = 0.8;

/** Somebody comes to one of the mines, and joins, storms or leaves it. */
export function visit(
  world: World,
  field: Mines,
  people: readonly Player[],
  at: number,
  chance: RandomSource,
): void {
  const { id: mineId, type } = anyOf(rows(), chance)!;
  const miners = field.miners[mineId] ?? [];
  const holder = holderOf(world, field, mineId);
  const played = miners.map(one => playerIn(world, one)!).find(({ own }) => own.login);
  const others = played && people.filter(({ own }) => own.zone !== holder);
  const visitor = anyOf(others ? attackersOf(played, others) : people, chance);
  if (!visitor || (mineOf(field, visitor.userId) && chance() > RESTLESS)) return;
  if (!miners.length) {
    if (chance() < BEATS_GUARDS) enter(field, mineId, visitor.userId, at);
    return;
  }
  if (holder === visitor.own.zone) {
    if (miners.length < roomIn(type)) enter(field, mineId, visitor.userId, at);
    return;
  }
  // One after the other, as far as it goes
  for (const miner of miners.filter(({ life }) => life > 0)) {
    const them = playerIn(world, miner)!;
    const isWon = them.own.login
      ? !duel(visitor, miner, them, chance).fightResult.winResult
      : brawl(visitor, miner, them, chance);
    settle(world, field, mineId, [visitor, miner], isWon, at);
    if (!isWon) return;
  }
}
