export { Finger, type TouchFollower, type TouchType } from './finger';
export { listenTo, touchedElement } from './pointer';
export { type Gate, type TouchRule, touch } from './touch';
