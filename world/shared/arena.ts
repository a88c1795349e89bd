import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import type { ArenaLogVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Player } from '../player';
import { battle } from '../verbs';
import type { World } from '../world';
import { ladderOf, overtake, placeOn } from './ladders';
import { keepNewest } from './logs';
import { moments } from './moments';
import { strongest } from './people';

/** The arena of each server: one ladder, on which places are won from those who hold them. */

const FREE_DARES = 10_022;
const MOST_KEPT = 30;

/** How often somebody from below tries his luck, how far below he may stand, and how long ago that is still told. */
const DARED_EVERY = 5 * 3600;
const FROM_BELOW = 3;
const TOLD = 2 * 86_400;

/** What a line of the log tells. */
const Outcome = { WON: 1, LOST: 2, FELL: 3, HELD: 4 };

export const freeDares = (): number => configured(FREE_DARES);

/** The ladder of a server, as ids: the first five of it are the strongest side that a server has. */
export const arenaLadder = (world: World, zone: number): number[] =>
  ladderOf(world, `arena ${zone}`, () => strongest(world, { zone, folk: true }));

/** The same, with the player on it if he has ever fought there: sample accounts come with a history. */
export function ladderFor(world: World, { userId, own }: Player): number[] {
  const ladder = arenaLadder(world, own.zone);
  if (own.arena.best && !ladder.includes(userId)) ladder.splice(own.arena.best + FROM_BELOW, 0, userId);
  return ladder;
}

/** Both sides read how it ended, each from where it stands. */
function tell(
  world: World,
  me: Player,
  other: Player,
  line: Pick<ArenaLogVo, 'time' | 'type' | 'rankChange' | 'rank'>,
): void {
  keepNewest(me.own.arena.log, { ...cardOf('ArenaLogVo', other, world), ...line }, MOST_KEPT);
}

/** One fights for the place of another. Answers the battle, and how many places were won. */
export function dare(world: World, me: Player, foe: Player, time: number) {
  const ladder = ladderFor(world, me);
  const [before, theirs] = [me, foe].map(({ userId }) => placeOn(ladder, userId));
  const record = battle(me, foe, FightType.ARENA);
  const isWon = record.fightResult.winResult === 0;
  if (isWon) overtake(ladder, me.userId, foe.userId);
  const [rank, left] = [me, foe].map(({ userId }) => placeOn(ladder, userId));
  const rankChange = isWon ? before - rank : 0;
  if (me.own.login)
    tell(world, me, foe, { time, type: isWon ? Outcome.WON : Outcome.LOST, rankChange, rank });
  if (foe.own.login)
    world.edit(foe.userId, them =>
      tell(world, them, me, {
        time,
        type: isWon ? Outcome.FELL : Outcome.HELD,
        rankChange: theirs - left,
        rank: left,
      }),
    );
  return { record, isWon, rank, rankChange };
}

/** What has happened to a player's place since he last looked: people from below have tried to take it. */
export function defend(world: World, me: Player, now = world.seconds()): void {
  const { arena } = me.own;
  const ladder = ladderFor(world, me);
  const since = Math.max(arena.seen, now - TOLD);
  if (now > arena.seen) arena.seen = now;
  if (!placeOn(ladder, me.userId)) return;
  for (const { at, chance } of moments(`arena ${me.userId}`, DARED_EVERY, since, now)) {
    const below = ladder[placeOn(ladder, me.userId) + Math.floor(FROM_BELOW * chance())];
    const rival = world.state.players[below];
    if (rival && !rival.own.login) dare(world, rival, me, at);
  }
}
