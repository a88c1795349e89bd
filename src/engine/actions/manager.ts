import { Task, Tasks } from '../tasks';
import type { Action, Progress } from './action';
import type { ActionTarget } from './target';

/** An action at work on one node. */
export class Running extends Task {
  private progress?: Progress;

  constructor(
    readonly target: ActionTarget,
    readonly action: Action,
  ) {
    super();
  }

  step(seconds: number): void {
    this.progress ??= this.action.begin(this.target, this);
    if (this.progress(seconds) !== undefined) this.ended = true;
  }
}

/** Runs actions on nodes, a step of the game at a time. */
export class ActionManager {
  private readonly running = new Tasks<ActionTarget, Running>();

  /** Begins with the next step. */
  run(target: ActionTarget, action: Action): Running {
    return this.running.add(target, new Running(target, action));
  }

  stop(running: Running): void {
    this.running.remove(running);
  }

  stopAll(target: ActionTarget): void {
    this.running.removeAll(target);
  }

  /** True while the node has an action, also a resting one. */
  has(target: ActionTarget): boolean {
    return this.running.of(target).length > 0;
  }

  /** Pauses all actions of the node, without its children. */
  pause(target: ActionTarget): void {
    this.running.setPaused(target, true);
  }

  resume(target: ActionTarget): void {
    this.running.setPaused(target, false);
  }

  /** The node is switched off: its actions, also new ones, stand still until `wake`. */
  suspend(target: ActionTarget): void {
    this.running.setOff(target, true);
  }

  wake(target: ActionTarget): void {
    this.running.setOff(target, false);
  }

  step(seconds: number): void {
    this.running.step(seconds);
  }
}
