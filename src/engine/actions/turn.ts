/*
 * Makes tweens that turn or scale a node from the values found at set-up; turning goes through
 * `course`, so what others change is added, while scaling writes outright over it.
 */
import { type Tween, tween } from './action';
import { course } from './move';

/** Turns straight to that many degrees, also over several rounds. */
export const rotateTo = (duration: number, degrees: number): Tween =>
  tween(duration, target => {
    const from = target.rotation;
    const set = course(target, 'rotation');
    // The end is given outright, as the sum could miss it by a rounding error.
    return part => set(part < 1 ? from + (degrees - from) * part : degrees);
  });

export const rotateBy = (duration: number, degrees: number): Tween =>
  tween(duration, target => {
    const from = target.rotation;
    const set = course(target, 'rotation');
    return part => set(from + degrees * part);
  });

export const scaleTo = (duration: number, x: number, y = x): Tween =>
  tween(duration, target => {
    const { scaleX, scaleY } = target;
    return part => {
      target.scaleX = part < 1 ? scaleX + (x - scaleX) * part : x;
      target.scaleY = part < 1 ? scaleY + (y - scaleY) * part : y;
    };
  });
