import { type Action, instant, type Tween, tween } from './action';
import type { ActionTarget } from './target';

export interface Spot {
  x: number;
  y: number;
}

/**
 * Sets one value along a course. What others change meanwhile is added on top, so that a node can fly, jump
 * and shake at once.
 */
export function course(target: ActionTarget, key: 'x' | 'y' | 'rotation'): (value: number) => void {
  let written = target[key];
  let shift = 0;
  return value => {
    shift += target[key] - written;
    target[key] = value + shift;
    written = target[key];
  };
}

/** A move along a path; `path` answers, for the start, the place at a part of the way. */
function travel(duration: number, path: (from: Spot) => (part: number) => Spot): Tween {
  return tween(duration, target => {
    let { x, y } = target;
    let shiftX = 0;
    let shiftY = 0;
    const at = path({ x, y });
    // The same as two courses, written out: nothing moves more often.
    return part => {
      const spot = at(part);
      shiftX += target.x - x;
      shiftY += target.y - y;
      x = target.x = spot.x + shiftX;
      y = target.y = spot.y + shiftY;
    };
  });
}

const line = (from: Spot, x: number, y: number) => (part: number) => ({
  x: part < 1 ? from.x + (x - from.x) * part : x,
  y: part < 1 ? from.y + (y - from.y) * part : y,
});

export const moveTo = (duration: number, x: number, y: number): Tween =>
  travel(duration, from => line(from, x, y));

export const moveBy = (duration: number, x: number, y: number): Tween =>
  travel(duration, from => line(from, from.x + x, from.y + y));

/** Goes there in a number of equal leaps of that height. */
export const jumpTo = (duration: number, x: number, y: number, height: number, jumps = 1): Tween =>
  travel(duration, from => leaps(line(from, x, y), height, jumps));

export const jumpBy = (duration: number, x: number, y: number, height: number, jumps = 1): Tween =>
  travel(duration, from => leaps(line(from, from.x + x, from.y + y), height, jumps));

function leaps(ground: (part: number) => Spot, height: number, jumps: number) {
  return (part: number) => {
    const spot = ground(part);
    const leap = (part * jumps) % 1;
    spot.y += 4 * height * leap * (1 - leap);
    return spot;
  };
}

/** Flies in a curve that sets off towards `first` and comes in from `second`. */
export const bezierTo = (duration: number, first: Spot, second: Spot, end: Spot): Tween =>
  travel(duration, from => curve(from, first, second, end));

/** The same with all three places seen from the start. */
export const bezierBy = (duration: number, first: Spot, second: Spot, end: Spot): Tween =>
  travel(duration, from => {
    const [a, b, c] = [first, second, end].map(spot => ({ x: from.x + spot.x, y: from.y + spot.y }));
    return curve(from, a!, b!, c!);
  });

function curve(from: Spot, first: Spot, second: Spot, end: Spot) {
  return (part: number) => {
    const rest = 1 - part;
    const [a, b, c, d] = [rest ** 3, 3 * part * rest ** 2, 3 * part ** 2 * rest, part ** 3] as const;
    return {
      x: a * from.x + b * first.x + c * second.x + d * end.x,
      y: a * from.y + b * first.y + c * second.y + d * end.y,
    };
  };
}

/** Stands there at once. */
export const place = (x: number, y: number): Action =>
  instant(target => {
    target.x = x;
    target.y = y;
  });
