import { Component, type Sprite } from '~/engine';

/** Speed at which the light part behind a fresh loss closes up, in shares a second. */
const CATCH_UP = 0.9;

/** Life and rage over a unit's head. */
export default class UnitBar extends Component {
  hp!: Sprite;
  /** What was just lost. */
  lost?: Sprite;
  sp?: Sprite;
  /** Calling of the unit, on the idle map. */
  occupation?: Sprite;

  show(hp: number, sp: number): void {
    this.hp.fill = hp;
    if (this.lost && this.lost.fill < hp) this.lost.fill = hp;
    if (this.sp) this.sp.fill = sp;
  }

  update(seconds: number): void {
    const { lost, hp } = this;
    if (lost && lost.fill > hp.fill) lost.fill = Math.max(hp.fill, lost.fill - CATCH_UP * seconds);
  }
}
