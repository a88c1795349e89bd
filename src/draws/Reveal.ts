import { Component, type Figure, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { column, figure, tapArea, use } from '~/ui/kit';
import { perLook } from '~/ui/kit/perLook';
import { play } from '~/ui/motion/feel';
import DrawCard, { CARD, type Drawn, drawCard } from './DrawCard';

/** Cards of a line, and the room between them. More than two lines don't fit: then the cards are smaller. */
const ACROSS = 5;
const LINES = 2;
const GAP = 10;
const HEIGHT = LINES * CARD.h + GAP;
const WIDTH = ACROSS * CARD.w + (ACROSS - 1) * GAP;
/** One alone is seen from nearer. */
const NEAR = 1.7;

/** Seconds from card to card, and what the best one waits before it turns and is looked at. */
const BEAT = 0.28;
const SUSPENSE = 0.7;
const PRIDE = 0.9;

/** The place of each card: full lines, and what is left in the middle of the last. */
export function spread(count: number): [x: number, y: number][] {
  const lines = Math.min(LINES, Math.ceil(count / ACROSS));
  const each = Math.ceil(count / lines);
  return Array.from({ length: count }, (_, i) => {
    const line = Math.floor(i / each);
    const inLine = Math.min(each, count - line * each);
    const step = CARD.w + GAP;
    return [((i % each) - (inLine - 1) / 2) * step, ((lines - 1) / 2 - line) * (CARD.h + GAP)];
  });
}

/**
 * Shows what a draw gave: light gathers, then the cards turn one after the other, and the best is waited for. One tap
 * ends the opening, the next turns all cards. It only shows: everything is owned before it begins.
 */
export default class Reveal extends Component {
  opening!: Figure;
  table!: Node;
  /** Takes the taps until all cards lie open. */
  over!: Node;
  cards: DrawCard[] = [];
  private opened?: () => void;
  private next = 0;
  private best = -1;

  /** `opened` runs when the cards come in, `done` when all lie open. */
  show(drawn: readonly Drawn[], opened?: () => void): void {
    const places = spread(drawn.length);
    this.opened = opened ?? (() => {});
    this.cards = drawn.map((one, i) => {
      const node = this.table.addChild(drawCard({}).instantiate());
      const card = node.getComponent(DrawCard)!;
      node.setPosition(...places[i]!);
      card.show(one);
      return card;
    });
    const width = CARD.w + 2 * Math.max(...places.map(([x]) => x));
    this.table.scale = drawn.length === 1 ? NEAR : Math.min(1, WIDTH / width);
    this.table.active = false;
    const top = Math.max(...drawn.map(({ grade }) => grade));
    this.best = drawn.findIndex(({ grade, isRare }) => isRare && grade === top);
    this.opening.node.once('complete', () => this.open());
    this.opening.load('vfx/wujiangzhaohuan');
    this.opening.play('idle', false);
    play('summoning');
  }

  /** The cards come in. */
  private open(): void {
    const { opened } = this;
    if (!opened) return;
    this.opened = undefined;
    this.opening.node.active = false;
    this.table.active = true;
    opened();
    this.scheduleOnce(this.turnNext, BEAT);
  }

  private readonly turnNext = (): void => {
    const card = this.cards[this.next];
    if (!card) {
      this.over.active = false;
      return;
    }
    if (this.next === this.best) {
      card.announce();
      this.scheduleOnce(() => this.turn(card, PRIDE), SUSPENSE);
    } else this.turn(card, BEAT);
  };

  private turn(card: DrawCard, pause: number): void {
    card.turn();
    this.next++;
    this.scheduleOnce(this.turnNext, pause);
  }

  tap(): void {
    if (this.opened) this.open();
    else this.turnAll();
  }

  private turnAll(): void {
    this.unscheduleAll();
    this.over.active = false;
    const closed = this.cards.filter(({ isOpen }) => !isOpen);
    const best = this.cards[this.best] ?? closed[0];
    for (const card of closed) card.open(card !== best);
  }
}

const revealPrefab = perLook(() =>
  prefab(
    Reveal,
    column(
      { w: WIDTH, h: HEIGHT },
      figure('opening', '', { at: { left: WIDTH / 2, top: HEIGHT / 2 } }),
      column({ name: 'table', w: 0, h: 0, at: { left: WIDTH / 2, top: HEIGHT / 2 } }),
      // As large as the screen, wherever the cards lie
      tapArea('@over', 'tap', {
        silent: true,
        harmless: true,
        at: { left: -600, right: -600, top: -1200, bottom: -1200 },
      }),
    ),
  ),
);

/** The place where what was drawn is shown: `this.reveal.show(drawn, () => this.showContent())`. */
export const reveal = <C>(name: Name<C, Reveal>, options: Options = {}): Tree<C> =>
  use<C, Reveal>(name, () => revealPrefab({}), options);
