/*
 * Runs components in three passes: `start` for newcomers, `update` in the order they were added,
 * `lateUpdate` in reverse. A component gets no turn until it is marked as started. Removal only
 * empties a slot, so a loop under way keeps its indices.
 */
import type { Component } from './component';
import { guard } from './guard';

/** The components that want a turn each step. Idle nodes cost nothing here. */
class Updates {
  private starting: Component[] = [];
  private list: (Component | undefined)[] = [];
  private holes = 0;

  add(c: Component): void {
    if (!c.started) {
      if (c.start) this.starting.push(c);
      else c.started = true;
    }
    if (c.update || c.lateUpdate) this.list.push(c);
  }

  remove(c: Component): void {
    const at = this.list.indexOf(c);
    if (at < 0) return;
    this.list[at] = undefined;
    this.holes++;
  }

  start(): void {
    // A start may add further components; they are started in this same call.
    while (this.starting.length) {
      const now = this.starting;
      this.starting = [];
      for (const c of now) {
        // One that isn't running is dropped from the queue and needs another `add`.
        if (c.started || !c.running) continue;
        c.started = true;
        guard(c.start, c);
      }
    }
  }

  update(seconds: number): void {
    // The length is taken beforehand: whatever is added meanwhile waits for the next step.
    for (let i = 0, n = this.list.length; i < n; i++) {
      const c = this.list[i];
      if (!c?.started || !c.update) continue;
      try {
        c.update(seconds);
      } catch (error) {
        console.error(error);
      }
    }
  }

  /** Children before their parents, whose layout takes their sizes. */
  lateUpdate(seconds: number): void {
    for (let i = this.list.length - 1; i >= 0; i--) {
      const c = this.list[i];
      if (!c?.started || !c.lateUpdate) continue;
      try {
        c.lateUpdate(seconds);
      } catch (error) {
        console.error(error);
      }
    }
    if (this.holes > 16) {
      this.list = this.list.filter(Boolean);
      this.holes = 0;
    }
  }
}

export const updates = new Updates();
