import type { ActionTarget } from './target';

/** Sums of steps never meet a round duration exactly; the tiny rest passes on to what follows. */
const SLACK = 1e-6;

/** Moves an action on. Answers the time left over once it is done, nothing while it goes on. */
export type Progress = (seconds: number) => number | undefined;

/** A description of what shall happen. One object can run on many nodes at once. */
export interface Action {
  /** `run.halted`: a callback has stopped or paused the whole; the rest must not happen now. */
  begin(target: ActionTarget, run: { readonly halted: boolean }): Progress;
}

/** An action that changes something gradually. */
export interface Tween extends Action {
  readonly duration: number;
  /** Notes where the node stands and answers what sets it to a part of the way (0 to 1). */
  start(target: ActionTarget): (part: number) => void;
}

export function tween(duration: number, start: Tween['start']): Tween {
  return {
    duration,
    start,
    begin(target) {
      const set = start(target);
      let time = 0;
      return seconds => {
        time += seconds;
        const left = time - duration;
        if (left < -SLACK) {
          set(Math.max(0, time / duration));
          return undefined;
        }
        set(1);
        return left;
      };
    },
  };
}

/** An action that takes no time. */
export function instant(change: (target: ActionTarget) => void): Action {
  return {
    begin(target) {
      let done = false;
      return seconds => {
        if (!done) {
          done = true;
          change(target);
        }
        return seconds;
      };
    },
  };
}
