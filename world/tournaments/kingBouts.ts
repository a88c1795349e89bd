import { chanceOf } from '../shared/moments';
import { GROUPS, rounds, Stage } from './kingStages';

/** How a season of the king of heroes goes: all bouts, from who has come and how strong each one is. */

export interface Entrant {
  id: number;
  power: number;
}

/** A charm: its share comes on top of a player's strength from a stage on. */
export interface Charm {
  by: number;
  stage: number;
  share: number;
}

/** Who stands how in a season's stage. */
export interface Standing {
  id: number;
  group: number;
  /** From 1; −1 while the group has no ranking. */
  rank: number;
  score: number;
  /** The last stage that was reached. */
  rise: number;
}

export interface KingBout {
  /** Fought in it, and decided when it ends. */
  stage: number;
  /** 0 in the finals. */
  group: number;
  index: number;
  ids: readonly [number, number];
  winner: number;
}

/** A whole season, by its stages. */
export interface Course {
  standings: Map<number, Standing>[];
  bouts: KingBout[][];
}

/** Score of a victory, shared by as many as are left: the later, the more. */
const WIN = 640;
/** How much strength tells: a quarter more wins nearly always. */
const EDGE = 12;

/** The chance of one side. */
export const chanceAgainst = (power: number, other: number): number => 1 / (1 + (other / power) ** EDGE);

/** The winners of groups 1 and 2 meet, those of 3 and 4 and so on; then who is left of 1, 2 and 5, 6. */
const quarters = [0, 2, 4, 6];
const semis = [
  [0, 2],
  [1, 3],
] as const;

export function courseOf(
  name: string,
  groups: readonly (readonly Entrant[])[],
  charms: readonly Charm[],
): Course {
  const powers = new Map(groups.flat().map(({ id, power }) => [id, power]));
  const strength = (id: number, stage: number) => powers.get(id)! * (1 + shareOf(charms, id, stage));
  const bouts: KingBout[][] = [[]];
  const standings: Map<number, Standing>[] = [new Map()];

  const fight = (stage: number, group: number, ids: readonly [number, number]): KingBout => {
    const [one, other] = ids;
    bouts[stage] ??= [];
    const index = bouts[stage].filter(bout => bout.group === group).length;
    const hasWon =
      chanceOf(`${name} ${stage} ${group} ${index}`)() <
      chanceAgainst(strength(one, stage), strength(other, stage));
    const bout = { stage, group, index, ids, winner: hasWon ? one : other };
    bouts[stage].push(bout);
    return bout;
  };

  /** Who is still in each group, the best first. */
  let fields = groups.map((entrants, i) =>
    entrants.map(({ id }): Standing => ({ id, group: i + 1, rank: -1, score: 0, rise: 1 })),
  );
  standings[1] = new Map(fields.flat().map(one => [one.id, one]));

  for (const [i, { left, isLast }] of rounds.entries()) {
    const stage = i + 1;
    const next = new Map(standings[stage]);
    fields = fields.map((field, k) => {
      const chance = chanceOf(`${name} pairs ${stage} ${k}`);
      // Those with the same score meet
      const drawn = field
        .map(({ id, score }) => ({ id, score, at: chance() }))
        .sort((a, b) => b.score - a.score || a.at - b.at);
      const winners = new Set<number>();
      for (let at = 0; at + 1 < drawn.length; at += 2)
        winners.add(fight(stage, k + 1, [drawn[at].id, drawn[at + 1].id]).winner);
      const ranked = field
        .map(one => ({ ...one, score: one.score + (winners.has(one.id) ? WIN / left : 0) }))
        .sort((a, b) => b.score - a.score || strength(b.id, stage) - strength(a.id, stage))
        .map((one, place) => ({ ...one, rank: place + 1 }));
      const stay = isLast ? left / 2 : left;
      ranked.forEach((one, place) => {
        next.set(one.id, { ...one, rise: place < stay ? stage + 1 : stage });
      });
      return ranked.slice(0, stay);
    });
    standings[stage + 1] = next;
  }

  const winners = fields.map(([first]) => first);
  const meet = (stage: number, pairs: readonly (readonly [Standing, Standing])[]) => {
    const next = new Map(standings[stage]);
    standings[stage + 1] = next;
    return pairs.map(([one, other]) => {
      const risen = fight(stage, 0, [one.id, other.id]).winner === one.id ? one : other;
      next.set(risen.id, { ...risen, rise: stage + 1 });
      return risen;
    });
  };
  if (winners.length === GROUPS && winners.every(Boolean)) {
    const four = meet(
      Stage.QUARTERS,
      quarters.map(i => [winners[i], winners[i + 1]] as const),
    );
    const two = meet(
      Stage.SEMIS,
      semis.map(([i, k]) => [four[i], four[k]] as const),
    );
    meet(Stage.FINAL, [[two[0], two[1]]]);
  }
  return { standings, bouts };
}

/** What charms add to somebody's strength in a stage. */
export const shareOf = (charms: readonly Charm[], id: number, stage: number): number =>
  charms.reduce((sum, { by, stage: since, share }) => (by === id && since <= stage ? sum + share : sum), 0);
