import config from '~/boot/config';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';
import timeUtil from '~/ui/timeUtil';
import uicreator from '~/ui/uicreator';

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
  /** Show function of the panel. */
  open?: keyof typeof uicreator;
  args?: readonly unknown[];
  /** What is said instead. */
  says?: string;
}

export type Param = string | number | undefined;

/** A route, or the choice between several; choosing none leads nowhere. */
// biome-ignore lint/suspicious/noConfusingVoidType: most choices end without an answer.
export type Way = Route | ((param: Param) => Way | undefined | void);

/** The usual route: a panel and what it is given. */
export const to = <K extends keyof typeof uicreator>(
  open: K,
  ...args: Parameters<(typeof uicreator)[K]>
): Route => ({ open, args });

/** Follows a way. Answers false where something keeps the player from it. */
export function go(way: Way | undefined, param?: Param): boolean {
  if (typeof way === 'function') return go(way(param) ?? {}, param);
  if (!way) return false;
  const { unless, needs, title, leave, open, args = [], says } = way;
  if (unless?.some(flag => config[flag])) return false;
  if (needs && !timeUtil.functionOpen(needs, true).isOpen) return false;
  if (title && !timeUtil.titleOpen(title, true)) return false;
  if (says) {
    uicreator.showToast(says);
    return false;
  }
  if (gameContext.mainCity) leave?.(gameContext.mainCity);
  if (open) (uicreator[open] as (...args: unknown[]) => void)(...args);
  return true;
}
