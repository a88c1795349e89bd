import modelData from '~/data/modelData';
import type { GameLogVo, PoachHeroVo } from '~/net/messages.generated';
import type { World } from '../world';
import { keepNewest } from './logs';
import { chanceOf } from './moments';
import { anyOf } from './odds';

/** Heroes who wander through the land: all players see the same ones, and whoever wins one over has it alone. */

/** Star of the hero in each place of the list. */
const places = [3, 4, 5, 5, 6, 7];
/** Seconds that a hero stays before the next one comes to its place. */
const STAY = 4 * 3600;
/** Share of the heroes who join one of the world's people, in the last part of their stay. */
const LOST = 0.4;
const LAST_PART = 0.3;
/** Seconds for which the log is shown, and how many recruits of players are kept for it. */
const LOGGED = 48 * 3600;
const MOST_KEPT = 100;

/** The row of `GameLogs` that tells who recruited whom. */
const RECRUITED = 1001;

/** A hero whom a player has won over. */
export interface Recruit {
  id: number;
  name: string;
  time: number;
}

interface Wanderer extends PoachHeroVo {
  /** When one of the world's people wins the hero over, if any. */
  lost?: { at: number; by: number };
}

/** The hero with a number: places take turns, so that seldom two leave at once. */
function wanderer(id: number): Wanderer | undefined {
  const place = id % places.length;
  const begin = Math.floor(id / places.length) * STAY + (place / places.length) * STAY;
  const chance = chanceOf(`wanderer ${id}`);
  const heroes = Object.values(modelData.data?.PoachHeros ?? {}).filter(
    row => modelData.getHeroXmlInfo(row.id)?.star === places[place],
  );
  const hero = anyOf(heroes, chance);
  if (!hero) return undefined;
  const isLost = chance() < LOST;
  const at = Math.floor(begin + STAY * (1 - LAST_PART * chance()));
  return {
    id,
    cid: hero.id,
    awayTime: begin + STAY,
    lost: isLost ? { at, by: Math.floor(1e6 * chance()) } : undefined,
  };
}

/** Those who came after a moment. */
function since(from: number, now: number): Wanderer[] {
  const found: Wanderer[] = [];
  for (let span = Math.floor(from / STAY) - 1; span <= Math.floor(now / STAY); span++)
    for (let place = 0; place < places.length; place++) {
      const hero = wanderer(span * places.length + place);
      if (hero && hero.awayTime > from && hero.awayTime - STAY <= now) found.push(hero);
    }
  return found;
}

const isTaken = (world: World, { id, lost }: Wanderer): boolean =>
  world.state.recruits.some(recruit => recruit.id === id) || (!!lost && lost.at <= world.seconds());

/** Who can be recruited now. */
export function wanderers(world: World): PoachHeroVo[] {
  const now = world.seconds();
  return since(now, now)
    .filter(hero => !isTaken(world, hero))
    .map(({ id, cid, awayTime }) => ({ id, cid, awayTime }));
}

/** A hero on the list, and whether somebody was quicker; nothing for one who has left. */
export function wandererOf(world: World, id: number): (PoachHeroVo & { isTaken: boolean }) | undefined {
  const now = world.seconds();
  const hero = since(now, now).find(one => one.id === id);
  return hero && { ...hero, isTaken: isTaken(world, hero) };
}

/** Nobody else finds this hero any more, and all can read who was the lucky one. */
export function takeAway(world: World, id: number, name: string): void {
  keepNewest(world.state.recruits, { id, name, time: world.seconds() }, MOST_KEPT);
  world.save();
}

/** Who recruited whom of late, the newest last. */
export function recruitLog(world: World): GameLogVo[] {
  const now = world.seconds();
  const { recruits } = world.state;
  const people = world.players().filter(({ own }) => !own.login);
  const line = (time: number, name: string, cid: number) => ({
    cid: RECRUITED,
    time,
    param: `6|${name}&12|${cid}_0`,
  });
  return since(now - LOGGED, now)
    .flatMap(({ id, cid, lost }) => {
      const recruit = recruits.find(one => one.id === id);
      if (recruit) return line(recruit.time, recruit.name, cid);
      return lost && lost.at <= now && people.length
        ? line(lost.at, people[lost.by % people.length].userName, cid)
        : [];
    })
    .sort((a, b) => a.time - b.time);
}
