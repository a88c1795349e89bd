import type { Host } from '~/boot/host';
import { wallClock } from '~/engine/clock';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import PlatformRoleInfoVo, { type ChannelLogin } from './PlatformRoleInfoVo';

/** What surrounds the game; all of it may be missing. */
export const host = (): Host => globalThis.gameHost ?? {};

/** Lets the host call an adapter by its name. */
export const publish = (adapters: Record<string, object>): void => void Object.assign(globalThis, adapters);

const LONGEST = 4000;

/** A text of the host's, which is outside input: no text counts as none. */
export const textOf = (value: unknown, longest = LONGEST): string =>
  typeof value === 'string' || Number.isFinite(value) ? String(value).slice(0, longest) : '';

/** Tells the player what the host has to say. */
export const tellPlayer = (text: unknown): void => uicreator.showToast(textOf(text, 60));

const LOGIN = [
  'access_token',
  'cch_id',
  'app_id',
  'md_id',
  'rand',
  'cch_uid',
  'md',
  'openid',
  'cx',
  'userId',
  'token',
];

/** What a host tells of a login, as far as it is known here. */
export function readLogin(given: unknown): ChannelLogin | undefined {
  if (!given || typeof given !== 'object') return undefined;
  const told = given as Record<string, unknown>;
  return Object.fromEntries(LOGIN.filter(name => textOf(told[name])).map(name => [name, textOf(told[name])]));
}

/** Who the page says that the player is: nothing until it has signed him in. */
export const pageLogin = (): ChannelLogin | undefined => readLogin(host().loginData);

/** A callback that runs once, however often the host answers. */
export function once<A extends unknown[]>(callback?: (...args: A) => void): (...args: A) => void {
  let isOver = false;
  return (...args) => {
    if (isOver) return;
    isOver = true;
    callback?.(...args);
  };
}

/** A callback that runs once: where the host stays silent, after some seconds with what stands for its answer. */
export function answeredBy<T>(
  seconds: number,
  instead: T,
  callback?: (answer: T) => void,
): (answer: T) => void {
  const answer = once(callback);
  const cancel = wallClock.after(1000 * seconds, () => answer(instead));
  return given => {
    cancel();
    answer(given);
  };
}

/** Calls a static method of the app around the game. */
export const callApp = (target: string, method: string, ...values: (string | number)[]): void =>
  host().callStatic?.(target, method, ...values);

export const isOnIos = (): boolean => host().os === 'ios';

/** The host ends the player's session: everything begins anew. */
export function startAnew(): void {
  audioPlayer.stopBgMusic();
  globalThis.location.reload();
}

/** A sign-in that waits for its host: what comes at another time counts as nothing, and one answer is enough. */
export class SignIn {
  private callbacks?: [success: (identity: PlatformRoleInfoVo) => void, failure?: () => void];
  private isWaiting = false;

  begin(success: (identity: PlatformRoleInfoVo) => void, failure?: () => void): void {
    this.callbacks = [success, failure];
    this.isWaiting = true;
  }
  /** Asks again for the same sign-in. */
  repeat(login: (success: (identity: PlatformRoleInfoVo) => void, failure?: () => void) => void): void {
    if (this.callbacks) login(...this.callbacks);
  }
  get waits(): boolean {
    return this.isWaiting;
  }
  succeed(fill: (identity: PlatformRoleInfoVo) => void): void {
    if (!this.isWaiting) return;
    this.isWaiting = false;
    const identity = new PlatformRoleInfoVo();
    fill(identity);
    this.callbacks![0](identity);
  }
  fail(): void {
    if (!this.isWaiting) return;
    this.isWaiting = false;
    this.callbacks![1]?.();
  }
}
