export { type Action, type Tween, tween } from './action';
export * from './easing';
export * from './fade';
export * from './flow';
export { ActionManager, type Running } from './manager';
export { bezierBy, bezierTo, jumpBy, jumpTo, moveBy, moveTo, place, type Spot } from './move';
export type { ActionTarget } from './target';
export * from './turn';
