import type { Component } from '~/engine';

const listeners = new Set<() => void>();

/** Calls, as long as the panel is there, when a new day has begun and the role's counts are known again. */
export function onNewDay({ node }: Component, call: () => void): void {
  listeners.add(call);
  node.once('destroyed', () => listeners.delete(call));
}

/** A panel that another one closes meanwhile isn't called any more. */
export function tellNewDay(): void {
  for (const call of [...listeners]) if (listeners.has(call)) call();
}
