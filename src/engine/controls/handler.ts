import type { Component } from '../component';
import { guard } from '../guard';
import { Node } from '../node';

/** A method found by name when the event comes; `customEventData` is handed over last. */
export class EventHandler {
  constructor(
    public target?: Node | Component,
    /** Class name; not needed when the target is the component itself. */
    public component = '',
    /** Name of the method. */
    public handler = '',
    public customEventData?: string,
  ) {}
}

// biome-ignore lint/suspicious/noExplicitAny: handlers name the types of what they get
export type Callback = EventHandler | ((...args: any[]) => unknown);

/** Calls the handlers of an event in their order; a failing one does not stop the others. */
export function notify(handlers: readonly Callback[], ...args: unknown[]): void {
  for (const h of handlers.slice()) {
    if (typeof h === 'function') guard(h, undefined, ...args);
    else if (h.target?.isValid) {
      const owner = h.target instanceof Node ? methodOwner(h.target, h) : h.target;
      const method = (owner as unknown as Record<string, unknown> | undefined)?.[h.handler];
      if (typeof method === 'function')
        guard(method as (...all: unknown[]) => void, owner, ...args, h.customEventData);
      else console.warn(`nothing answers to ${h.component}.${h.handler} on "${nameOf(h.target)}"`);
    }
  }
}

function methodOwner(node: Node, h: EventHandler): Component | undefined {
  if (h.component) return node.getComponent(h.component);
  return node.components.find(c => h.handler in c);
}

function nameOf(target: Node | Component): string {
  return target instanceof Node ? target.name : target.node.name;
}
