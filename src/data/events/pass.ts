import type { getPermitInfoBack } from '~/net/messages.generated';
import { Claim } from '../kit/ladder';
import type { ActivityPermitRow } from '../rows';

/** The pass: a season of levels, each with something for everybody and something for who has paid. */

export const PASS = 83;
/** Columns of a level. */
export const Column = { FREE: 0, PAID: 1 } as const;
export type Column = (typeof Column)[keyof typeof Column];
/** Tabs of its tasks: those of a day, and those of the season. */
export const Label = { DAY: 1, SEASON: 2 } as const;

type Told = Partial<Pick<getPermitInfoBack, 'level' | 'isVip' | 'log'>>;

export const rewardsOf = ({ small, big }: ActivityPermitRow, column: Column): string =>
  column === Column.PAID ? big : small;

export const isTaken = ({ log = [] }: Told, level: number, column: Column): boolean =>
  log.some(one => one.level === level && one.log.includes(column));

/** What has become of a column of a level; nothing where there is no reward. */
export function columnState(told: Told, row: ActivityPermitRow, column: Column): Claim | undefined {
  if (!rewardsOf(row, column)) return undefined;
  if (isTaken(told, row.level, column)) return Claim.Taken;
  const isOpen = column === Column.FREE || told.isVip;
  return row.level <= (told.level ?? 0) && isOpen ? Claim.Ready : Claim.Below;
}

/** The log with a column taken. */
export const takeColumn = (
  log: getPermitInfoBack['log'] = [],
  level: number,
  column: Column,
): getPermitInfoBack['log'] => [
  ...log.filter(one => one.level !== level),
  { level, log: [...(log.find(one => one.level === level)?.log ?? []), column] },
];

/** Every column that waits. */
export const columnsReady = (told: Told, rows: readonly ActivityPermitRow[]) =>
  rows.flatMap(row =>
    ([Column.FREE, Column.PAID] as const).flatMap(column =>
      columnState(told, row, column) === Claim.Ready ? { row, column } : [],
    ),
  );
