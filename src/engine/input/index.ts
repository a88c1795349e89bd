export { Finger, type TouchFollower, type TouchType } from './finger';
export { listenTo, touchedElement } from './pointer';
export { type TouchRule, touch } from './touch';
