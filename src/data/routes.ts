import config from '~/boot/config';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';
import uicreator, { type ShowArgs, type Shows } from '~/ui/uicreator';
import Lang from '~/words/Lang';
import timeUtil from './timeUtil';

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

/** The hero panel on a tab. */
export const heroTab = (tab: number) => to('createNewGeneral', 0, tab);

/** The hero panel with one of its buttons pressed, once the function behind that has opened. */
export const heroButton = (needs: number, button: number): Route => ({
  needs,
  ...to('createNewGeneral', 0, undefined, undefined, undefined, button),
});

/** What is said where there is nothing yet, or no longer. */
export const soon: Route = { says: Lang[100246] };

/** A way to something that is only there while the game sells something. */
export const sold =
  (way: Way): Way =>
  () =>
    config.isCloseCharge ? soon : way;

/**
 * Follows a way. `goodbye` closes what the player comes from: only once nothing keeps him from going, and just before
 * something opens there.
 */
export function go(way: Way | undefined, param?: Param, goodbye?: () => void): void {
  if (typeof way === 'function') {
    go(way(param) ?? {}, param, goodbye);
    return;
  }
  if (!way) return;
  const { unless, needs, title, leave, open, says } = way;
  if (unless?.some(flag => config[flag])) return;
  if (needs && !timeUtil.functionOpen(needs, true).isOpen) return;
  if (title && !timeUtil.titleOpen(title, true)) return;
  if (says) {
    uicreator.showToast(says);
    return;
  }
  if (open) goodbye?.();
  if (gameContext.mainCity) leave?.(gameContext.mainCity);
  open?.();
}
