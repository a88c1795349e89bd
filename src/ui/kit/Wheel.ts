import { Component, easeInOut, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { glide } from '../motion/feel';
import { column, skin, sprite, use } from './blocks';
import { itemFace } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { thingsOf } from './things';

/** Full turns before the pointer stands. */
const TURNS = 7;
const SECONDS = 4;

/** Things round a wheel, and a pointer that turns to one of them. */
export default class Wheel extends Component {
  faces: ItemFace[] = [];
  pointer!: Node;
  private end?: () => void;

  /** Clockwise, the first one at the top. */
  show(things: string | readonly Thing[]): void {
    const shown = typeof things === 'string' ? thingsOf(things) : things;
    this.faces.forEach((face, i) => void face.show(shown[i]));
  }

  /** Turns to a place, from 0; the next touch ends it. Then `done` runs, once. */
  turn(place: number, done?: () => void): void {
    this.end?.();
    const from = this.pointer.rotation % 360;
    const to = 360 * TURNS + (360 * place) / this.faces.length;
    const set = (share: number) => {
      this.pointer.rotation = from + (to - from) * share;
    };
    this.end = glide(this.pointer, SECONDS, set, {
      easing: easeInOut(2),
      sound: 'flip',
      reveals: true,
      done,
    });
  }
}

const SIDE = 480;

const wheelPrefab = perLook(({ places, size }: { places: number; size: number }) => {
  const middle = (side: number, x = 0, y = 0) => ({
    left: (SIDE - side) / 2 + x,
    top: (SIDE - side) / 2 + y,
  });
  const reach = SIDE * 0.335;
  return prefab(
    Wheel,
    column(
      { w: SIDE, h: SIDE },
      sprite('', `wheel/${places}`, { w: SIDE, h: SIDE, at: middle(SIDE) }),
      Array.from({ length: places }, (_, i) => {
        const angle = (2 * Math.PI * i) / places;
        return itemFace<Wheel>('faces[]', {
          size,
          at: middle(size, reach * Math.sin(angle), -reach * Math.cos(angle)),
        });
      }),
      skin('wheelPointer', { name: 'pointer', at: { left: (SIDE - 120) / 2, top: (SIDE - 240) / 2 } }),
    ),
  );
});

/** A wheel of 6 to 9 things: `this.wheel.show(rewards)`, then `this.wheel.turn(place, done)`. */
export const wheel = <C>(
  name: Name<C, Wheel>,
  { places = 8, size = 80, ...box }: Options & { places?: number; size?: number } = {},
): Tree<C> => use<C, Wheel>(name, () => wheelPrefab({ places, size }), box);
