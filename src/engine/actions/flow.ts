import { type Action, instant, type Progress, type Tween, tween } from './action';
import type { ActionTarget } from './target';

export const delay = (duration: number): Tween => tween(duration, () => () => {});

export const call = (fn: (target: ActionTarget) => void): Action => instant(fn);

/** Ends the node; `removeSelf(false)` only takes it out of the tree. */
export const removeSelf = (destroy = true): Action =>
  instant(target => (destroy ? target.destroy() : target.removeFromParent()));

/** One after the other. Time left over by one goes to the next, so that long chains keep exact time. */
export function sequence(...actions: Action[]): Action {
  return {
    begin(target, run) {
      let at = 0;
      let current: Progress | undefined;
      return seconds => {
        let left = seconds;
        while (at < actions.length) {
          if (run.halted) return undefined;
          current ??= actions[at]!.begin(target, run);
          const rest = current(left);
          if (rest === undefined) return undefined;
          left = rest;
          current = undefined;
          at++;
        }
        return left;
      };
    },
  };
}

/** All at once; done with the longest. */
export function together(...actions: Action[]): Action {
  return {
    begin(target, run) {
      let going = actions.map(action => action.begin(target, run));
      return seconds => {
        let left = seconds;
        going = going.filter(progress => {
          if (run.halted) return true;
          const rest = progress(seconds);
          if (rest !== undefined) left = Math.min(left, rest);
          return rest === undefined;
        });
        return going.length ? undefined : left;
      };
    },
  };
}

/** So many times in all. */
export function repeat(times: number, action: Action): Action {
  return {
    begin(target, run) {
      let turns = 0;
      let current: Progress | undefined;
      return seconds => {
        let left = seconds;
        while (turns < times) {
          if (run.halted) return undefined;
          const whole = !current;
          current ??= action.begin(target, run);
          const rest = current(left);
          if (rest === undefined) return undefined;
          current = undefined;
          turns++;
          // An endless round that takes no time happens once a step.
          if (whole && rest >= left && times === Number.POSITIVE_INFINITY) return undefined;
          left = rest;
        }
        return left;
      };
    },
  };
}

export const forever = (action: Action): Action => repeat(Number.POSITIVE_INFINITY, action);
