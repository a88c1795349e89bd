/** What a listener gets; several values are passed on as they came. */
// biome-ignore lint/suspicious/noExplicitAny: listeners name the types of the events that they know
export type Listener = (...args: any[]) => void;

interface Entry {
  fn: Listener;
  target: unknown;
  once: boolean;
  off: boolean;
}

/** Named events of one sender. A listener is known by its function and, where given, its target. */
export class Events {
  private map = new Map<string, Entry[]>();

  on(name: string, fn: Listener, target?: unknown, once = false): void {
    const list = this.map.get(name);
    if (list?.some(e => e.fn === fn && e.target === target)) return;
    const entry = { fn, target, once, off: false };
    if (list) list.push(entry);
    else this.map.set(name, [entry]);
  }

  /** Removes one listener; without a function all of that name. */
  off(name: string, fn?: Listener, target?: unknown): void {
    const list = this.map.get(name);
    if (!list) return;
    const gone = list.filter(e => !fn || (e.fn === fn && (target === undefined || e.target === target)));
    for (const e of gone) e.off = true;
    this.map.set(
      name,
      list.filter(e => !e.off),
    );
  }

  has(name: string): boolean {
    return !!this.map.get(name)?.length;
  }

  /** Listeners added while the event runs hear the next one; removed ones hear nothing more. */
  emit(name: string, ...args: unknown[]): void {
    const list = this.map.get(name);
    if (!list?.length) return;
    for (const e of list.slice()) {
      if (e.off) continue;
      if (e.once) this.off(name, e.fn, e.target);
      e.fn.apply(e.target, args);
    }
  }

  clear(): void {
    for (const list of this.map.values()) for (const e of list) e.off = true;
    this.map.clear();
  }
}
