/*
 * Draws an egg from one of two frames and plays the blow that breaks it. One glide drives it all:
 * its share of the time decides when the frame changes and how far the egg tilts.
 */
import gameLoader from '~/data/loading/gameLoader';
import { Component, linear, type Name, type Node, prefab, type Sprite, type Tree } from '~/engine';
import { column, sprite, use } from '~/ui/kit';
import { glide, play } from '~/ui/motion/feel';

const SECONDS = 0.6;
/** When the hammer comes down. */
const BLOW = 0.5;
const SIZE = { w: 168, h: 212 };

/** A golden egg, whole or broken. */
export default class GoldenEgg extends Component {
  shell!: Sprite;
  hammer!: Node;

  show(isWhole: boolean): void {
    this.shell.setFrame('breakEgg', isWhole ? 'egg1' : 'egg2');
  }

  /** The hammer comes down and breaks the egg, which trembles. */
  hit(done: () => void): void {
    const { hammer, shell } = this;
    // The step runs many times after the blow, but frame and sound may change only once.
    let isBroken = false;
    gameLoader.loadSpine('vfx/effect_hammer', hammer, true);
    glide(
      this.node,
      SECONDS,
      share => {
        if (share >= BLOW && !isBroken) {
          isBroken = true;
          this.show(false);
          play('Battleblow');
        }
        // Runs from 0 at the blow to 1 at the end: at share 0.75 it is 0.5, so the tilt reaches at
        // most 3.5, and it ends at 0.
        const since = Math.max(0, share - BLOW) / (1 - BLOW);
        shell.node.rotation = share < BLOW ? 0 : 7 * (1 - since) * Math.sin(18 * since);
      },
      {
        easing: linear,
        reveals: true,
        done: () => {
          hammer.clear();
          done();
        },
      },
    );
  }
}

const eggPrefab = prefab(
  GoldenEgg,
  column(
    { ...SIZE },
    sprite('shell', 'breakEgg:egg1', { ...SIZE, at: { left: 0, top: 0 }, anchor: [0.5, 0.1] }),
    column({ name: 'hammer', w: 2, h: 2, scale: 1.3, at: { left: SIZE.w / 2, top: 76 } }),
  ),
);

/** An egg: `goldenEgg('eggs[]')`. */
export const goldenEgg = <C>(name: Name<C, GoldenEgg>): Tree<C> => use<C, GoldenEgg>(name, () => eggPrefab);
