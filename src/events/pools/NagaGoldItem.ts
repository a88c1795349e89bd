/*
 * Shows a vein either as ore that can be tapped or as a hole, and plays the two blows that dig it
 * out. A tap calls whatever show was last given; the blows run on one glide and report back when
 * it ends.
 */
import gameLoader from '~/data/loading/gameLoader';
import { Component, linear, type Name, type Node, prefab, type Tree } from '~/engine';
import { column, label, sprite, tapArea, use } from '~/ui/kit';
import { glide, play } from '~/ui/motion/feel';

/** Two blows of the hammer. */
const SECONDS = 1.8;
/**
 * Shares of the whole time: the blows land after about 0.58 and 1.4 seconds.
 */
const BLOWS = [0.32, 0.78];

/** A vein of the mine: dug out, only a hole is left. */
export default class NagaGoldItem extends Component {
  vein!: Node;
  dug!: Node;
  hammer!: Node;
  private digs = () => {};

  show(isDug: boolean, digs: () => void): void {
    this.digs = digs;
    this.vein.active = !isDug;
    this.dug.active = isDug;
  }
  dig(): void {
    this.digs();
  }

  /** The hammer comes down twice, and the rock gives way a little each time. */
  strike(done: () => void): void {
    let struck = 0;
    const { vein, hammer } = this;
    glide(
      vein,
      SECONDS,
      share => {
        // The hammer starts at 0 and again at 0.5, ahead of each blow. A jump straight to the end
        // starts neither sound nor effect.
        if (struck < BLOWS.length && share >= (struck ? 0.5 : 0)) {
          struck++;
          if (share === 1) return;
          play('Battleblow');
          gameLoader.loadSpine('vfx/effect_hammer', hammer, true);
        }
        const last = BLOWS.findLast(blow => share >= blow);
        // Goes from 0 to 1 within 0.12 after a blow, and is 1 before the first, so nothing shakes
        // yet. At share 0.38 it is 0.5: the shift is at most 3 and the scale 0.9.
        const since = last === undefined ? 1 : Math.min(1, (share - last) / 0.12);
        vein.setPosition(6 * (1 - since) * Math.sin(40 * share), vein.y);
        vein.scale = 1 - 0.08 * (1 - since) - 0.06 * BLOWS.filter(blow => share >= blow).length;
      },
      {
        easing: linear,
        reveals: true,
        done: () => {
          // The blows leave the scale at 0.88; the node is used again, so it is set back before
          // done.
          vein.scale = 1;
          hammer.clear();
          done();
        },
      },
    );
  }
}

const veinPrefab = prefab(
  NagaGoldItem,
  column(
    { w: 128, h: 128, justify: 'center', align: 'center' },
    sprite('@dug', 'pool/dug', { hidden: true, at: { left: 0, top: 8 } }),
    tapArea(
      '@vein',
      'dig',
      { w: 128, h: 128, pressed: 0.94, align: 'center' },
      sprite('', 'pool/ore'),
      label('', '点击挖矿', { size: 18, align: 'center', at: { left: 0, right: 0, top: 102 } }),
    ),
    column({ name: 'hammer', w: 2, h: 2 }),
  ),
);

/** A vein: `mineVein('veins[]')`. */
export const mineVein = <C>(name: Name<C, NagaGoldItem>): Tree<C> =>
  use<C, NagaGoldItem>(name, () => veinPrefab);
