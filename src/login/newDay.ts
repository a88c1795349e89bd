const listeners = new Set<() => void>();

/** Calls when a new day has begun and the role's counts are known again. Answers what ends it. */
export function onNewDay(call: () => void): () => void {
  listeners.add(call);
  return () => listeners.delete(call);
}

export function tellNewDay(): void {
  for (const call of [...listeners]) call();
}
