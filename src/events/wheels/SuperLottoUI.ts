import { jackpots, type LeftPrize } from '~/data/events/jackpots';
import globalManager from '~/data/globalManager';
import { sineInOut } from '~/engine';
import { random } from '~/engine/random';
import type AdvertButton from '~/ui/kit/AdvertButton';
import type ItemFace from '~/ui/kit/ItemFace';
import type { Thing } from '~/ui/kit/ItemFace';
import JackpotPage from './JackpotPage';
import { playScenes, type Scene } from './scenes';

const SHUFFLES = 6;
const SHUFFLE = 0.15;
const FLIGHT = 0.5;
const ADVERT = 3;
const ADVERT_SLOT = 2;

type Place = readonly [x: number, y: number];

/** Each at another place, by chance. */
function shuffled<T>(list: readonly T[]): T[] {
  const left = [...list];
  return list.map(() => left.splice(Math.floor(random() * left.length), 1)[0]!);
}

const thingOf = ({ id, num }: LeftPrize) => ({ id, count: num > 1 ? num : undefined });

/** Prizes in a ring that change their places, until one of them comes into the middle. */
export default class SuperLottoUI extends JackpotPage {
  protected readonly jackpot = jackpots.lotto;
  spots: ItemFace[] = [];
  /** In the middle: what was won. */
  prize!: ItemFace;
  advert!: AdvertButton;
  private places: Place[] = [];

  /** Takes the event's number, which it knows. */
  init(_event?: number): void {}

  onLoad(): void {
    this.places = this.spots.map(({ node }) => [node.x, node.y]);
  }

  private get left(): LeftPrize[] {
    return this.prizes.filter(({ left }) => left);
  }

  protected showStage(): void {
    const { left } = this;
    this.spots.forEach((spot, i) => void spot.show(left[i] && thingOf(left[i])));
    this.advert.show({
      type: ADVERT,
      slot: ADVERT_SLOT,
      given: ({ itemVoList }) => {
        globalManager.receiveAndShow(itemVoList);
        if (this.isValid) this.tellTickets();
      },
    });
  }

  protected play(won: LeftPrize | undefined, { id, count }: Thing, done: () => void): void {
    const nodes = this.spots.map(({ node }) => node);
    const { prize } = this;
    const middle: Place = [prize.node.x, prize.node.y];
    prize.node.active = false;
    let from: readonly Place[] = nodes.map(({ x, y }) => [x, y]);
    const moves = Array.from({ length: SHUFFLES }, (): Scene => {
      const [before, after] = [from, shuffled(this.places)];
      from = after;
      const move = (share: number) =>
        nodes.forEach((node, i) => {
          const [[x, y], [toX, toY]] = [before[i]!, after[i]!];
          node.setPosition(x + (toX - x) * share, y + (toY - y) * share);
        });
      return [SHUFFLE, share => move(sineInOut(share)), 'tick'];
    });
    // What was no prize comes out of nowhere
    const [x, y] = won ? from[this.left.indexOf(won)]! : middle;
    const fly = (share: number) => {
      prize.show({ id, count: Number(count) > 1 ? count : undefined });
      prize.node.active = true;
      prize.node.scale = 0.7 + 0.3 * share;
      prize.node.setPosition(x + (middle[0] - x) * share, y + (middle[1] - y) * share);
    };
    playScenes(this.node, [...moves, [FLIGHT, share => fly(sineInOut(share)), 'rise']], done);
  }
}
