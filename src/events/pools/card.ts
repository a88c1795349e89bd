import { gradeOf } from '~/data/itemKinds';
import type DrawCard from '~/draws/DrawCard';
import { drawCard } from '~/draws/DrawCard';
import { Component, type Name, prefab, type Tree } from '~/engine';
import { tapArea, use } from '~/ui/kit';
import { thingsOf } from '~/ui/kit/things';
import { turnOver } from '~/ui/motion/feel';

/** One of the cards on the table. */
export default class Card extends Component {
  card!: DrawCard;
  private turns = () => {};

  /** Face up with its reward, or face down. */
  show(reward: string | undefined, turns: () => void): void {
    this.turns = turns;
    if (!reward) this.card.cover();
    else if (!this.card.isOpen) {
      this.fill(reward);
      // It was opened before: nothing flashes
      this.card.light.node.active = false;
      this.card.open(true);
    }
  }

  private fill(reward: string): void {
    const [thing] = thingsOf(reward);
    if (!thing) return;
    this.card.show({ thing, grade: gradeOf(thing.info) });
    // Large counts stand shortened on the thing itself
    this.card.count.text = '';
    this.card.face.show(thing);
  }

  tap(): void {
    if (this.card.isOpen) this.card.face.explain();
    else this.turns();
  }

  /** Turns over and shows what it holds. */
  turn(reward: string, done: () => void): void {
    this.fill(reward);
    this.card.light.node.active = true;
    turnOver(this.node, () => this.card.open(), done);
  }
}

const cardPrefab = prefab(
  Card,
  tapArea(
    '',
    'tap',
    { w: 112, h: 152, pressed: 0.94 },
    use<Card, DrawCard>('card', () => drawCard({})),
  ),
);

/** A card of the table: `turnCard('cards[]')`. */
export const turnCard = <C>(name: Name<C, Card>): Tree<C> =>
  use<C, Card>(name, () => cardPrefab, { scale: 0.92 });
