import { vi } from 'vitest';

/**
 * Remembers what objects hold, and all that they lead to. The answer puts it back into the same objects. What a test
 * spies on stays as it is: the spies of a file stand before its game begins.
 */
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
      const isSpied = (key: string | symbol) =>
        vi.isMockFunction(fields[key as string]?.value) ||
        vi.isMockFunction(Object.getOwnPropertyDescriptor(value, key)?.value);
      for (const key of Reflect.ownKeys(value))
        if (!Object.hasOwn(fields, key) && !isSpied(key)) Reflect.deleteProperty(value, key);
      for (const key of Reflect.ownKeys(fields))
        if (!isSpied(key)) Object.defineProperty(value, key, fields[key as string]!);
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
