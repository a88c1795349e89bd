import { jackpots, type LeftPrize } from '~/data/events/jackpots';
import { bounceOut, type Node, sineInOut } from '~/engine';
import { random } from '~/engine/random';
import type ItemFace from '~/ui/kit/ItemFace';
import type { Thing } from '~/ui/kit/ItemFace';
import JackpotPage from './JackpotPage';
import { playScenes, type Scene } from './scenes';

/** Seconds of the claw's ways, and how many pixels it is lowered in one. */
const OPEN = 0.4;
const [SHORTEST, LONGEST] = [1, 2];
const LOWERED = 300;
const GRAB = 0.25;
const FALL = 0.5;
const LOOK = 0.4;

/** A claw goes to a prize, takes it, and sometimes loses it on the way up. */
export default class ChildActiveUI extends JackpotPage {
  protected readonly jackpot = jackpots.claw;
  spots: ItemFace[] = [];
  /** The claw with its rope; its lower end is what it reaches with. */
  claw!: Node;
  rope!: Node;
  open!: Node;
  shut!: Node;
  /** What hangs in it. */
  caught!: ItemFace;
  /** How high it hangs at rest, and how long its rope is there. */
  private rest = { x: 0, y: 0 };

  onLoad(): void {
    const { x, y } = this.claw;
    this.rest = { x, y };
  }

  protected showStage(): void {
    this.spots.forEach((spot, i) => {
      const prize = this.prizes[i];
      spot.node.active = true;
      spot.show(prize?.left ? { id: prize.id, count: prize.num > 1 ? prize.num : undefined } : undefined);
    });
    this.hold(false);
    this.place(this.rest.x, this.rest.y);
  }

  private place(x: number, y: number): void {
    this.claw.setPosition(x, y);
    this.rope.height = Math.max(0, this.rest.y - y) + 60;
  }

  /** Shut, it can hold something. */
  private hold(isShut: boolean, spot?: ItemFace): void {
    this.open.active = !isShut;
    this.shut.active = isShut;
    this.caught.node.active = isShut && !!spot;
    if (isShut && spot) this.caught.show(spot.thing);
  }

  protected play(won: LeftPrize | undefined, _came: Thing, done: () => void): void {
    // A miss goes to any prize that is left, and loses it
    const left = this.prizes.flatMap((prize, i) => (prize.left ? i : []));
    const among = left.length ? left : this.spots.map((_, i) => i);
    const target = won ? this.prizes.indexOf(won) : among[Math.floor(random() * among.length)]!;
    const isLost = !won && left.length > 0;
    const spot = this.spots[target]!;
    const { x: fromX, y: top } = this.rest;
    const { x: toX, y: low } = spot.node;
    const way = SHORTEST + (LONGEST - SHORTEST) * random();
    const back = Math.max(0.3, way - 1);
    const down = Math.max(0.3, (top - low) / LOWERED);

    const across = (from: number, to: number) => (share: number) =>
      this.place(from + (to - from) * sineInOut(share), top);
    const upright = (from: number, to: number) => (share: number) =>
      this.place(toX, from + (to - from) * share);
    const half = (top + low) / 2;
    const take = (share: number) => {
      if (share < 1) return;
      this.hold(true, spot);
      spot.node.active = false;
    };
    const lose = (share: number) => {
      this.hold(false);
      spot.node.active = true;
      spot.node.y = half + (low - half) * bounceOut(share);
    };
    const up: Scene[] = isLost
      ? [
          [down / 2, upright(low, half)],
          [FALL, lose, 'flip'],
          [down / 2, upright(half, top)],
        ]
      : [[down, upright(low, top)]];
    playScenes(
      this.node,
      [
        [OPEN, () => this.hold(false), 'tick'],
        [way, across(fromX, toX), 'flip'],
        [down, upright(top, low)],
        [GRAB, take, 'tick'],
        ...up,
        [back, across(toX, fromX)],
        [LOOK, () => {}],
      ],
      done,
    );
  }
}
