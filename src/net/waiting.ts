import { guard } from '~/engine/guard';
import cmdConfig from './cmdConfig';
import type SendData from './SendData';

/** Requests made while there is no connection. They go out after the next login. */
export const waiting: SendData[] = [];

/** What is asked again by itself, by the line or each minute for a dot: nobody misses the answer. */
const repeated = new Set<unknown>([cmdConfig.login, cmdConfig.heart_beat, cmdConfig.skyDragonInfoActivity]);

export const isMissed = (cmd: unknown): boolean => !repeated.has(cmd);

/** Says whether a command is asked again by itself from now on. */
export function repeats(cmd: number, isRepeated: boolean): void {
  if (isRepeated) repeated.add(cmd);
  else repeated.delete(cmd);
}

/** With the component for which each listens, if any. */
const listeners = new Map<() => void, { readonly isValid: boolean } | undefined>();

/**
 * Tells when replies were lost with the connection, as long as the owner is there, if one is named. Answers a function
 * that ends it before.
 */
export function onConnectionLost(listener: () => void, owner?: { readonly isValid: boolean }): () => void {
  for (const [gone, of] of listeners) if (of?.isValid === false) listeners.delete(gone);
  listeners.set(listener, owner);
  return () => listeners.delete(listener);
}

let isBehind = false;

/** An answer that was awaited has gone with the connection: what the server has done is not known here. */
export function answersLost(): void {
  isBehind = true;
}

/** Whether that has happened since the last call. */
export function wereAnswersLost(): boolean {
  const were = isBehind;
  isBehind = false;
  return were;
}

/** Requests that wait are dropped: whoever made them is free to ask again. */
export function connectionLost(): void {
  waiting.length = 0;
  for (const [listener, owner] of [...listeners]) if (owner?.isValid !== false) guard(listener, undefined);
}

/** The line has ended or can't be had, and whoever waited for it is never answered. */
export function lineLost(): void {
  if (waiting.some(({ cmd }) => isMissed(cmd))) answersLost();
  connectionLost();
}

/** Drops the waiting request of a callback whose button can be pressed again. Answers whether there was one. */
export function forget(callback: unknown): boolean {
  const at = waiting.findIndex(request => request.callback === callback);
  return at >= 0 && waiting.splice(at, 1).length > 0;
}
