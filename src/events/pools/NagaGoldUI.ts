/*
 * Draws nine veins from the pool's open places and sends a tap on one as a draw of that place.
 */
import { pools } from '~/data/events/pools';
import Lang from '~/words/Lang';
import BoxPage from './BoxPage';
import type NagaGoldItem from './NagaGoldItem';

/** A mine with nine veins, each to be dug once. */
export default class NagaGoldUI extends BoxPage {
  protected readonly event = pools.gold;
  protected readonly help = Lang[105060];
  veins: NagaGoldItem[] = [];

  protected override draw(): void {
    super.draw();
    const { open } = this.pool;
    this.veins.forEach((vein, i) => {
      const place = i + 1;
      // A drawn place already counts as open, but its vein must stay visible until the blows have
      // ended.
      vein.show(open.has(place) && place !== this.playing?.place, () => this.take(place));
    });
  }

  protected reveal(place: number, _: number, done: () => void): void {
    this.veins[place - 1]!.strike(done);
  }
}
