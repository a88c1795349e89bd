import type { TopBattlefieldKnockoutGroupVo, TopBattlefieldKnockoutUserVo } from '~/net/messages.generated';
import type { Left } from './season';

/** The groups A to D are 1 to 4; in this one their winners meet. */
export const FINAL = 0;

type Line = 'line1' | 'line2' | 'line3';

/** Where a round is fought: in which line of its groups, and the number of that line's first bout. */
export const fields: Readonly<Record<Left, { line: Line; base: number; isFinal?: true }>> = {
  32: { line: 'line1', base: 0 },
  16: { line: 'line2', base: 4 },
  8: { line: 'line3', base: 6 },
  4: { line: 'line2', base: 4, isFinal: true },
  2: { line: 'line3', base: 6, isFinal: true },
};

export interface BoutPlace {
  groupId: number;
  /** 0 to 3 the first bouts of a group, 4 and 5 the next ones, 6 that of its last two. */
  index: number;
}

/** The player backed in the present round, and the bout. */
export type Guess = TopBattlefieldKnockoutUserVo & { groupId: number; positionIndex: number };

type Groups = readonly TopBattlefieldKnockoutGroupVo[];
type Players = readonly TopBattlefieldKnockoutUserVo[];

const fieldOf = (left: number) => fields[left as Left] as (typeof fields)[Left] | undefined;

/** Whom the player has backed in the round before which so many are left. */
export function guessIn(groups: Groups, left: number): Guess | undefined {
  const field = fieldOf(left);
  if (!field) return undefined;
  for (const group of groups) {
    if ((group.groupId === FINAL) !== !!field.isFinal) continue;
    const backed = group[field.line].find(({ betOnFlag }) => betOnFlag);
    const positionIndex = field.base + Math.floor((backed?.location ?? 0) / 2);
    if (backed) return Object.assign(backed, { groupId: group.groupId, positionIndex });
  }
  return undefined;
}

/** A player's bout in a line; none for who is out, or has no rival yet. */
function boutIn(line: Players, groupId: number, base: number, userId: number): BoutPlace | undefined {
  const own = line.find(player => player.userId === userId);
  if (!own) return undefined;
  const rival = own.location % 2 ? own.location - 1 : own.location + 1;
  if (!line.some(({ location }) => location === rival)) return undefined;
  return { groupId, index: base + Math.floor(own.location / 2) };
}

/** A player's bout in the round before which so many are left. The final group stands first, or isn't there yet. */
export function ownBout(groups: Groups, left: number, userId: number): BoutPlace | undefined {
  const field = fieldOf(left);
  const group = field?.isFinal
    ? groups.slice(0, 1).find(({ groupId }) => !groupId)
    : groups.find(({ line1 }) => line1.some(player => player.userId === userId));
  return field && group && boutIn(group[field.line], group.groupId, field.base, userId);
}

/** Who stands at the places of a group's tree: the winner, the last two, the four and the eight. */
export function placesIn(
  group: TopBattlefieldKnockoutGroupVo | undefined,
): (TopBattlefieldKnockoutUserVo | undefined)[] {
  const places: (TopBattlefieldKnockoutUserVo | undefined)[] = Array(15).fill(undefined);
  const lines = [group?.line4, group?.line3, group?.line2, group?.line1];
  for (const [depth, line = []] of lines.entries())
    for (const player of line) places[2 ** depth - 1 + player.location] = player;
  return places;
}

/** The server's number of the bout for a place of the tree: the last one has the highest. */
export const indexOf = (bout: number): number => (bout ? (bout < 3 ? bout + 3 : bout - 3) : 6);

/** How many players are left when a bout of a tree is fought. */
function leftAt(isFinal: boolean, bout: number): number {
  const perGroup = bout ? (bout < 3 ? 4 : 8) : 2;
  return isFinal ? perGroup : 4 * perGroup;
}

/** What can be done about a bout between two: a stake while it is the next one, its replay once it was fought. */
export function buttonFor(
  bout: number,
  { isFinal, left, hasGuess }: { isFinal: boolean; left: number; hasGuess: boolean },
): 'stake' | 'replay' | undefined {
  const own = leftAt(isFinal, bout);
  if (left < own) return 'replay';
  return left === own && !hasGuess ? 'stake' : undefined;
}
