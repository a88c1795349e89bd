import { pools } from '~/data/events/pools';
import type { Node } from '~/engine';
import Lang from '~/words/Lang';
import BoxPage from './BoxPage';
import { flyOut } from './flyOut';
import type PoolPlace from './PoolPlace';

/** Nine boxes: the one that is tapped flies up and opens. */
export default class LuckyBoxUI extends BoxPage {
  protected readonly event = pools.lucky;
  protected readonly help = Lang[105059];
  places: PoolPlace[] = [];
  /** The box that flies to the middle. */
  flying!: Node;

  protected override draw(): void {
    super.draw();
    const { open } = this.pool;
    this.places.forEach((box, i) => {
      const place = i + 1;
      box.show(place === this.playing?.place ? undefined : open.get(place), () => this.take(place));
    });
  }

  protected reveal(place: number, _: number, done: () => void): void {
    flyOut(this.flying, this.places[place - 1]!.node, done);
  }
}
