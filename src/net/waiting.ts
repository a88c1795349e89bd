import { guard } from '~/engine/guard';
import type SendData from './SendData';

/** Requests made while there is no connection. They go out after the next login. */
export const waiting: SendData[] = [];

const listeners = new Set<() => void>();

/** Tells when replies were lost with the connection; answers a function that ends it. */
export function onConnectionLost(listener: () => void): () => void {
  listeners.add(listener);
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
  for (const listener of [...listeners]) guard(listener, undefined);
}

/** Drops the waiting request of a callback whose button can be pressed again. */
export function forget(callback: unknown): void {
  const at = waiting.findIndex(request => request.callback === callback);
  if (at >= 0) waiting.splice(at, 1);
}
