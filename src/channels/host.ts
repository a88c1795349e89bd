import type { Host } from '~/boot/host';
import type { ChannelLogin } from './PlatformRoleInfoVo';

/** What surrounds the game; all of it may be missing. */
export const host = (): Host => globalThis.gameHost ?? {};

/** Lets the host call an adapter by its name. */
export const publish = (adapters: Record<string, object>): void => void Object.assign(globalThis, adapters);

const LONGEST = 4000;

/** A text of the host's, which is outside input: no text counts as none. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || Number.isFinite(value) ? String(value).slice(0, LONGEST) : '';

const LOGIN = ['access_token', 'cch_id', 'app_id', 'md_id', 'rand', 'cch_uid'] as const;

/** Who the page says that the player is: nothing until it has signed him in. */
export function pageLogin(): ChannelLogin | undefined {
  const given = host().loginData as Record<string, unknown> | undefined;
  if (!given || typeof given !== 'object') return undefined;
  const known = LOGIN.filter(name => textOf(given[name])).map(name => [name, textOf(given[name])]);
  return Object.fromEntries(known);
}

/** A callback that runs once, however often the host answers. */
export function once<A extends unknown[]>(callback?: (...args: A) => void): (...args: A) => void {
  let isOver = false;
  return (...args) => {
    if (isOver) return;
    isOver = true;
    callback?.(...args);
  };
}
