interface Group<Owner, T> {
  owner: Owner;
  tasks: T[];
  /** The owner is switched off. */
  off: boolean;
  /** Paused by hand. */
  paused: boolean;
}

/** Something that moves on with the game's steps on behalf of an owner. */
export abstract class Task {
  ended = false;
  /** Number of the last step that moved it; a fresh one begins with the step after. */
  seen = 0;
  group!: Group<unknown, Task>;

  /** Moves on; sets `ended` when there is nothing left to do. */
  abstract step(seconds: number): void;

  /** Stopped or put to rest, perhaps by its own callback: nothing more may happen in this step. */
  get halted(): boolean {
    return this.ended || this.group.off || this.group.paused;
  }
}

/** Tasks by owner. Owners that rest, and owners without tasks, cost nothing in a step. */
export class Tasks<Owner extends object, T extends Task> {
  private readonly groups = new Map<Owner, Group<Owner, T>>();
  private readonly awake = new Set<Group<Owner, T>>();
  private readonly off = new WeakSet<Owner>();
  private steps = 0;

  add(owner: Owner, task: T): T {
    let group = this.groups.get(owner);
    if (!group) {
      group = { owner, tasks: [], off: this.off.has(owner), paused: false };
      this.groups.set(owner, group);
      if (!group.off) this.awake.add(group);
    }
    group.tasks.push(task);
    task.group = group;
    task.seen = this.steps;
    return task;
  }

  of(owner: Owner): readonly T[] {
    return this.groups.get(owner)?.tasks ?? [];
  }

  remove(task: T): void {
    task.ended = true;
    const group = task.group as Group<Owner, T>;
    group.tasks = group.tasks.filter(other => !other.ended);
    if (!group.tasks.length && this.groups.get(group.owner) === group) this.removeAll(group.owner);
  }

  removeAll(owner: Owner): void {
    const group = this.groups.get(owner);
    if (!group) return;
    for (const task of group.tasks) task.ended = true;
    this.groups.delete(owner);
    this.awake.delete(group);
  }

  /** Tells that the owner is switched off or on again, also for tasks that it gets later. */
  setOff(owner: Owner, off: boolean): void {
    if (off) this.off.add(owner);
    else this.off.delete(owner);
    const group = this.groups.get(owner);
    if (group) this.settle(group, off, group.paused);
  }

  /** Pauses or resumes the tasks that the owner has; one without tasks has nothing to pause. */
  setPaused(owner: Owner, paused: boolean): void {
    const group = this.groups.get(owner);
    if (group) this.settle(group, group.off, paused);
  }

  private settle(group: Group<Owner, T>, off: boolean, paused: boolean): void {
    group.off = off;
    group.paused = paused;
    if (off || paused) this.awake.delete(group);
    else this.awake.add(group);
  }

  /** Moves everything on. A failing callback keeps nobody else from moving; it is thrown at the end. */
  step(seconds: number): void {
    const now = ++this.steps;
    let failure: { error: unknown } | undefined;
    for (const group of this.awake) {
      for (const task of group.tasks) {
        if (task.halted || task.seen === now) continue;
        task.seen = now;
        try {
          task.step(seconds);
        } catch (error) {
          failure ??= { error };
        }
        if (task.ended) this.remove(task);
      }
    }
    if (failure) throw failure.error;
  }
}
