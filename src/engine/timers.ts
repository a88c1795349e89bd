import { Task, Tasks } from './tasks';

/** Sums of steps never meet a round time exactly. */
const SLACK = 1e-6;
const SHORTEST_INTERVAL = 1e-3;

class Timer extends Task {
  /** Seconds between calls; 0 calls once every step. */
  interval = 0;
  /** Calls still to come. */
  calls = 0;
  /** Seconds until the next call. */
  wait = Number.POSITIVE_INFINITY;

  constructor(readonly fn: () => void) {
    super();
  }

  /** An interval shorter than the step is caught up with several calls. */
  step(seconds: number): void {
    this.wait -= seconds;
    while (this.wait < SLACK && !this.halted) {
      this.ended = --this.calls <= 0;
      const everyStep = !this.interval;
      this.wait = everyStep ? 0 : this.wait + this.interval;
      this.fn();
      if (everyStep) return;
    }
  }
}

/** Timers of components, driven by the game's steps. Times are seconds. */
export class Timers {
  private readonly timers = new Tasks<object, Timer>();

  /**
   * Calls `fn` after `delay` and then `repeat` times more, every `interval` seconds (0: every step).
   * For a function already waiting it sets the new interval and count; a nearer next call stays.
   */
  schedule(owner: object, fn: () => void, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval) {
    const timer = this.find(owner, fn) ?? this.timers.add(owner, new Timer(fn));
    timer.interval = interval >= SHORTEST_INTERVAL ? interval : 0;
    timer.calls = repeat + 1;
    timer.wait = Math.min(timer.wait, Math.max(0, delay || 0));
  }

  scheduleOnce(owner: object, fn: () => void, delay = 0): void {
    this.schedule(owner, fn, 0, 0, delay);
  }

  nextStep(owner: object, fn: () => void): void {
    this.scheduleOnce(owner, fn, 0);
  }

  unschedule(owner: object, fn: () => void): void {
    const timer = this.find(owner, fn);
    if (timer) this.timers.remove(timer);
  }

  unscheduleAll(owner: object): void {
    this.timers.removeAll(owner);
  }

  /** The owner is switched off: its timers, also new ones, stand still until `wake`. */
  suspend(owner: object): void {
    this.timers.setOff(owner, true);
  }

  wake(owner: object): void {
    this.timers.setOff(owner, false);
  }

  step(seconds: number): void {
    this.timers.step(seconds);
  }

  private find(owner: object, fn: () => void): Timer | undefined {
    return this.timers.of(owner).find(timer => timer.fn === fn && !timer.ended);
  }
}
