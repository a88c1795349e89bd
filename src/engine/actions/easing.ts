import { type Tween, tween } from './action';

/** Bends the course of time: 0 stays 0 and 1 stays 1. */
export type Easing = (part: number) => number;

/** The same action with its pace bent: `ease(moveTo(0.3, 0, 0), sineOut)`. */
export function ease(action: Tween, easing: Easing): Tween {
  return tween(action.duration, target => {
    const set = action.start(target);
    return part => set(part < 1 ? easing(part) : 1);
  });
}

/** The mirror image: what began slowly ends slowly. */
const out =
  (easing: Easing): Easing =>
  part =>
    1 - easing(1 - part);

/** One half as it is, the other half mirrored. */
const inOut =
  (easing: Easing): Easing =>
  part =>
    part < 0.5 ? easing(2 * part) / 2 : 1 - easing(2 - 2 * part) / 2;

/** An even pace. */
export const linear: Easing = part => part;

export const sineIn: Easing = part => 1 - Math.cos((part * Math.PI) / 2);
export const sineOut = out(sineIn);
export const sineInOut = inOut(sineIn);

/** Slow start by a power: 2 is gentle, 5 strong, below 1 starts fast. */
export const easeIn =
  (rate: number): Easing =>
  part =>
    part ** rate;
/** The inverse of `easeIn` with the same rate. */
export const easeOut = (rate: number): Easing => easeIn(1 / rate);
export const easeInOut = (rate: number): Easing => inOut(easeIn(rate));

export const quadIn = easeIn(2);
export const quadOut = out(quadIn);
export const quadInOut = inOut(quadIn);
export const cubicIn = easeIn(3);
export const cubicOut = out(cubicIn);
export const cubicInOut = inOut(cubicIn);
export const quintIn = easeIn(5);
export const quintOut = out(quintIn);
export const quintInOut = inOut(quintIn);

export const expoIn: Easing = part => (part > 0 ? 2 ** (10 * (part - 1)) : 0);
export const expoOut = out(expoIn);
export const expoInOut = inOut(expoIn);

/** Draws back a little before it sets off. */
export const backIn: Easing = part => part * part * (2.70158 * part - 1.70158);
export const backOut = out(backIn);
export const backInOut = inOut(backIn);

/** Swings ever wider before it sets off; `period` is the length of one swing. */
export const elasticIn =
  (period = 0.3): Easing =>
  part =>
    part > 0 ? 2 ** (10 * (part - 1)) * Math.cos(((part - 1) * 2 * Math.PI) / period) : 0;
export const elasticOut = (period?: number): Easing => out(elasticIn(period));
export const elasticInOut = (period = 0.45): Easing => inOut(elasticIn(period));

/** Falls and bounces up three times, ever lower. */
export const bounceOut: Easing = part => {
  const t = part * 2.75;
  if (t < 1) return t ** 2;
  if (t < 2) return (t - 1.5) ** 2 + 0.75;
  if (t < 2.5) return (t - 2.25) ** 2 + 0.9375;
  return (t - 2.625) ** 2 + 0.984375;
};
export const bounceIn = out(bounceOut);
export const bounceInOut = inOut(bounceIn);
