/** Time in milliseconds. `after` and `every` answer a function that cancels them. */
export interface Clock {
  now(): number;
  after(ms: number, fn: () => void): () => void;
  every(ms: number, fn: () => void): () => void;
}

/** Browsers fire longer waits at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

const realClock: Clock = {
  now: () => Date.now(),
  after(ms, fn) {
    const id = setTimeout(fn, Math.min(ms, LONGEST_WAIT));
    return () => clearTimeout(id);
  },
  every(ms, fn) {
    const id = setInterval(fn, Math.min(ms, LONGEST_WAIT));
    return () => clearInterval(id);
  },
};

let current = realClock;

/** For what must follow the wall clock, whatever the game's steps do: heartbeats, time-outs, deadlines. */
export const wallClock: Clock = {
  now: () => current.now(),
  after: (ms, fn) => current.after(ms, fn),
  every: (ms, fn) => current.every(ms, fn),
};

/** Puts another clock behind `wallClock`; without one the real clock is back. */
export function useClock(clock: Clock = realClock): void {
  current = clock;
}

interface Call {
  at: number;
  fn: () => void;
  /** Time between calls; nothing for a single one. */
  every?: number;
}

/** A clock that tests turn by hand. */
export class HandClock implements Clock {
  private readonly calls = new Set<Call>();

  constructor(private time = 0) {}

  now(): number {
    return this.time;
  }

  after(ms: number, fn: () => void): () => void {
    return this.add({ at: this.time + Math.max(0, ms || 0), fn });
  }

  every(ms: number, fn: () => void): () => void {
    const every = Math.max(1, ms || 0);
    return this.add({ at: this.time + every, fn, every });
  }

  /** Moves on, running what falls due in the order of time, also what is added meanwhile. */
  advance(ms: number): void {
    const end = this.time + ms;
    for (let call = this.next(end); call; call = this.next(end)) {
      this.time = call.at;
      if (call.every) call.at += call.every;
      else this.calls.delete(call);
      call.fn();
    }
    this.time = end;
  }

  private add(call: Call): () => void {
    this.calls.add(call);
    return () => this.calls.delete(call);
  }

  /** The earliest call up to a time; of equal ones the first added. */
  private next(end: number): Call | undefined {
    let first: Call | undefined;
    for (const call of this.calls) {
      if (call.at <= end && (!first || call.at < first.at)) first = call;
    }
    return first;
  }
}
