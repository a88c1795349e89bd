import { Component, easeInOut, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { glide } from '../motion/feel';
import { column, skin, sprite, use } from './blocks';
import { itemFace } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { stamp } from './stamp';
import { thingsOf } from './things';

/** Full turns before the pointer stands. */
const TURNS = 7;
const SECONDS = 4;

/** Things round a wheel, and a pointer that turns to one of them. */
export default class Wheel extends Component {
  faces: ItemFace[] = [];
  /** Stamps on what was won before. */
  taken: Node[] = [];
  pointer!: Node;
  private end?: () => void;

  /** Clockwise, the first one at the top. `isTaken` tells which places are stamped. */
  show(things: string | readonly Thing[], isTaken: (place: number) => boolean = () => false): void {
    const shown = typeof things === 'string' ? thingsOf(things) : things;
    this.faces.forEach((face, i) => void face.show(shown[i]));
    this.taken.forEach((stamped, i) => {
      stamped.active = isTaken(i);
    });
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
const STAMP = [132, 56] as const;

const wheelPrefab = perLook(({ places, size }: { places: number; size: number }) => {
  const middle = (side: number, x = 0, y = 0) => ({
    left: (SIDE - side) / 2 + x,
    top: (SIDE - side) / 2 + y,
  });
  const reach = SIDE * 0.335;
  /** Where something of that size stands at a place. */
  const round = (i: number, w: number, h = w) => {
    const angle = (2 * Math.PI * i) / places;
    const { left } = middle(w, reach * Math.sin(angle));
    return { left, top: middle(h, 0, -reach * Math.cos(angle)).top };
  };
  return prefab(
    Wheel,
    column(
      { w: SIDE, h: SIDE },
      sprite('', `wheel/${places}`, { w: SIDE, h: SIDE, at: middle(SIDE) }),
      Array.from({ length: places }, (_, i) => itemFace<Wheel>('faces[]', { size, at: round(i, size) })),
      Array.from({ length: places }, (_, i) =>
        stamp<Wheel>('已领', { name: 'taken[]', hidden: true, scale: 0.6, at: round(i, STAMP[0], STAMP[1]) }),
      ),
      skin('wheelPointer', { name: 'pointer', at: { left: (SIDE - 120) / 2, top: (SIDE - 240) / 2 } }),
    ),
  );
});

/** A wheel of 6 to 9 things: `this.wheel.show(rewards)`, then `this.wheel.turn(place, done)`. */
export const wheel = <C>(
  name: Name<C, Wheel>,
  { places = 8, size = 80, ...box }: Options & { places?: number; size?: number } = {},
): Tree<C> => use<C, Wheel>(name, () => wheelPrefab({ places, size }), box);
