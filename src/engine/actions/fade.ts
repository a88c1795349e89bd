import { type Action, instant, type Tween, tween } from './action';
import type { ActionTarget } from './target';

const FULL = 255;

export const fadeTo = (duration: number, opacity: number): Tween =>
  tween(duration, target => {
    const from = target.opacity;
    return part => {
      target.opacity = from + (opacity - from) * part;
    };
  });

export const fadeIn = (duration: number): Tween => fadeTo(duration, FULL);
export const fadeOut = (duration: number): Tween => fadeTo(duration, 0);

/** Goes over to a colour, each of red, green and blue by itself. */
export const tintTo = (duration: number, color: number): Tween =>
  tween(duration, target => {
    const from = target.color;
    return part => {
      const mix = (shift: number) => {
        const start = (from >> shift) & 0xff;
        return Math.round(start + (((color >> shift) & 0xff) - start) * part) << shift;
      };
      target.color = mix(16) | mix(8) | mix(0);
    };
  });

/** Vanishes and comes back a number of times. */
export const blink = (duration: number, times: number): Tween =>
  tween(duration, target => {
    const { opacity } = target;
    return part => {
      target.opacity = part < 1 && (part * times) % 1 < 0.5 ? 0 : opacity;
    };
  });

/** Opacities of hidden nodes. A node that is switched off would pause the very action that hid it. */
const hidden = new WeakMap<ActionTarget, number>();

/** Makes the node invisible; what runs on it goes on. */
export const hide = (): Action =>
  instant(target => {
    if (target.opacity > 0) hidden.set(target, target.opacity);
    target.opacity = 0;
  });

/** Makes the node visible again, as it was before `hide`. */
export const show = (): Action =>
  instant(target => {
    if (target.opacity === 0) target.opacity = hidden.get(target) ?? FULL;
    hidden.delete(target);
  });
