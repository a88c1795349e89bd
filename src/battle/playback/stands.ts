/** Who stands where around one that is attacked at arm's length: above, beside and below it. */
export interface Stander {
  readonly node: { readonly y: number };
  readonly isDead: boolean;
  /** The stand that it has taken; -1 while it walks. */
  standTargetPosIndex: number;
  /** Who walks to it or stands at it. */
  attackerFightUnits: Stander[];
  busyPositions: Set<number>;
}

/** Stands of attackers from the right; those from the left stand on the other side. */
export const stands = [
  { x: 60, y: 54 },
  { x: 80, y: 0 },
  { x: 60, y: -36 },
] as const;
const BESIDE = 1;

/** Forgets attackers that have fallen and frees their stands. */
export function dropFallen(target: Stander): void {
  target.attackerFightUnits = target.attackerFightUnits.filter(attacker => {
    if (attacker.isDead) target.busyPositions.delete(attacker.standTargetPosIndex);
    return !attacker.isDead;
  });
}

/** The stand that is best for one on its way, so that nobody crosses another's path; -1 when none is free. */
export function findStand(target: Stander, mover: Stander): number {
  const { attackerFightUnits: attackers, busyPositions: busy } = target;
  const isDuel = attackers.length === 1 && !busy.has(BESIDE);
  if (isDuel && !mover.attackerFightUnits.includes(target)) return BESIDE;
  dropFallen(target);
  const free = [0, 1, 2].filter(stand => !busy.has(stand));
  const waiting = target.attackerFightUnits.filter(one => one.standTargetPosIndex < 0);
  const fromAbove = mover.node.y >= target.node.y;
  waiting.sort((a, b) => (fromAbove ? b.node.y - a.node.y : a.node.y - b.node.y));
  if (!fromAbove) free.reverse();
  return free[waiting.indexOf(mover)] ?? -1;
}
