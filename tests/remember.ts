/** Remembers what objects hold, and all that they lead to. The answer puts it back into the same objects. */
export function remember(roots: Iterable<unknown>): () => void {
  const known = new Map<object, () => void>();
  const waiting = [...roots];
  const look = (value: unknown): void => {
    if (typeof value !== 'object' || !value || known.has(value) || ArrayBuffer.isView(value)) return;
    const fields = Object.getOwnPropertyDescriptors(value);
    for (const key of Reflect.ownKeys(fields)) waiting.push(fields[key as string]!.value);
    const entries = value instanceof Map || value instanceof Set ? [...value.entries()] : [];
    for (const entry of entries) waiting.push(...entry);
    known.set(value, () => {
      for (const key of Reflect.ownKeys(value))
        if (!Object.hasOwn(fields, key)) Reflect.deleteProperty(value, key);
      Object.defineProperties(value, fields);
      if (value instanceof Map || value instanceof Set) value.clear();
      for (const [key, held] of entries)
        value instanceof Map ? value.set(key, held) : (value as Set<unknown>).add(key);
    });
  };
  while (waiting.length) look(waiting.pop());
  return () => {
    for (const putBack of known.values()) putBack();
  };
}
