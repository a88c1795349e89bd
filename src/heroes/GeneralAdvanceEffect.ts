/*
 * Plays the notice of a rebirth for a hero found by id. init has to run before start, which draws
 * the hero; an id that isn't found leaves the header without one, while the effects still play.
 */
import { heroes } from '~/data/bag/stores';
import type HeroVo from '~/data/vo/HeroVo';
import { backOut, delay, ease, type Node, scaleTo, sequence } from '~/engine';
import type HeroHeader from '~/ui/kit/HeroHeader';
import Notice from '~/ui/kit/Notice';

/** A rebirth: lightning strikes, and the hero stands there larger than before. */
export default class GeneralAdvanceEffect extends Notice {
  header!: HeroHeader;
  stand!: Node;
  private hero?: HeroVo;

  init(id: number): void {
    this.hero = heroes.find(id);
  }

  start(): void {
    if (this.hero) this.header.show(this.hero);
    this.header.shine('thunder');
    // Hides the stand during the delay; backOut then carries it a little past full size before it
    // settles.
    this.stand.scale = 0;
    this.stand.runAction(sequence(delay(0.15), ease(scaleTo(0.6, 1), backOut)));
  }

  protected close(): void {
    this.node.destroy();
  }
}
