import modelData from '~/data/modelData';

/** Logs of the pages beside the road. */
export const LogKind = { Recruit: 1, Explore: 3 } as const;
export type LogKind = (typeof LogKind)[keyof typeof LogKind];

const RECRUITED = 1001;
/** What was bought on the way, and what was found. */
const BOUGHT = 3001;
const FOUND = 3002;

/** The text of a line, which its values fill: a purchase is told with three. */
export function templateOf(kind: LogKind, values: string): readonly string[] {
  const row = kind === LogKind.Recruit ? RECRUITED : values.split('&').length === 3 ? BOUGHT : FOUND;
  return modelData.getGameLogs(row)?.value ?? [];
}
