import config from '~/boot/config';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';
import timeUtil from '~/ui/timeUtil';
import uicreator, { type ShowArgs, type Shows } from '~/ui/uicreator';

/** Where a tap leads. What doesn't apply is left out; a route without anything does nothing. */
export interface Route {
  /** Switches that close it, without a word. */
  unless?: readonly ('isAudit' | 'isCloseCharge')[];
  /** Function that must be open; a toast tells what is missing. */
  needs?: number;
  /** Tuning value that names the title needed, with its toast. */
  title?: number;
  /** What happens to the city before. */
  leave?: (city: Hub) => void;
  /** Shows the panel; made by `to`, which checks what it is given. */
  open?: () => void;
  /** What is said instead. */
  says?: string;
}

export type Param = string | number | undefined;

/** A route, or the choice between several; choosing none leads nowhere. */
// biome-ignore lint/suspicious/noConfusingVoidType: most choices end without an answer.
export type Way = Route | ((param: Param) => Way | undefined | void);

/** Makes routes to panels that share the rest. */
export const routes =
  (rest: Route) =>
  <K extends keyof Shows>(panel: K, ...args: ShowArgs<K>): Route => ({
    ...rest,
    open: () => (uicreator[panel] as (...args: unknown[]) => void)(...args),
  });

/** The usual route: a panel and what it is given. */
export const to = routes({});

/** Follows a way. Answers false where something keeps the player from it. */
export function go(way: Way | undefined, param?: Param): boolean {
  if (typeof way === 'function') return go(way(param) ?? {}, param);
  if (!way) return false;
  const { unless, needs, title, leave, open, says } = way;
  if (unless?.some(flag => config[flag])) return false;
  if (needs && !timeUtil.functionOpen(needs, true).isOpen) return false;
  if (title && !timeUtil.titleOpen(title, true)) return false;
  if (says) {
    uicreator.showToast(says);
    return false;
  }
  if (gameContext.mainCity) leave?.(gameContext.mainCity);
  open?.();
  return true;
}
