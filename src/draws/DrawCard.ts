import { Component, type Digits, type Figure, type Node, prefab } from '~/engine';
import { column, digits, figure, sprite } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import type ItemFace from '~/ui/kit/ItemFace';
import type { Thing } from '~/ui/kit/ItemFace';
import { perLook } from '~/ui/kit/perLook';
import { writeAmount } from '~/ui/kit/writeAmount';
import { play, turnOver } from '~/ui/motion/feel';

/** What a draw gave, as its card shows it. */
export interface Drawn {
  thing: Thing;
  /** From 2 to 7: its light and its sound. */
  grade: number;
  /** Keeps a light round it. */
  isRare?: boolean;
  /** What a tap on the thing does instead of explaining it. */
  tapped?: () => void;
}

export const CARD = { w: 112, h: 152 };
/** Size of how many there are, and the room for it. */
const COUNT = [0.6, 96] as const;

/** One card, face down until it is turned. */
export default class DrawCard extends Component {
  back!: Node;
  front!: Node;
  face!: ItemFace;
  count!: Digits;
  light!: Figure;
  halo!: Figure;
  drawn!: Drawn;
  isOpen = false;

  show(drawn: Drawn): void {
    this.drawn = drawn;
    const { count, ...thing } = drawn.thing;
    this.face.show(thing);
    this.face.tapped = drawn.tapped;
    writeAmount(this.count, Number(count) > 1 ? `x${count}` : '', ...COUNT);
  }

  /** Light gathers round a card that is worth waiting for. */
  announce(): void {
    this.halo.load(`vfx/cardHalo${this.drawn.grade}`);
    play('rise');
  }

  turn(): void {
    if (this.isOpen) return;
    this.isOpen = true;
    turnOver(this.node, () => this.open(), undefined, false);
  }

  /** Face down again. */
  cover(): void {
    this.isOpen = false;
    this.back.active = true;
    this.front.active = false;
  }

  /** Its face is there at once. One that has lain open is quiet: only what has just come is celebrated. */
  open(isQuiet = false): void {
    const { grade, isRare } = this.drawn;
    this.isOpen = true;
    this.back.active = false;
    this.front.active = true;
    if (isRare) this.halo.load(`vfx/cardHalo${grade}`);
    if (isQuiet) return;
    this.light.clip = 'idle';
    this.light.load(`vfx/cardOpen${grade}`);
    this.light.play('idle', false);
    play(`card${grade}`);
  }
}

const middle = { left: CARD.w / 2, top: CARD.h / 2 };

export const drawCard = perLook(() =>
  prefab(
    DrawCard,
    column(
      CARD,
      figure('halo', '', { at: middle }),
      sprite('@back', 'tavrin_summon:summon_card_back', { at: { left: 0, top: 0 } }),
      column(
        { name: 'front', hidden: true, at: { left: 0, top: 0 }, ...CARD },
        sprite('', 'tavrin_summon:summon_card_front', { at: { left: 0, top: 0 } }),
        itemFace('face', { size: 92, named: 102, at: { left: 10, top: 14 } }),
        digits('count', 'font', 'font_summon_num_fx1-', '', {
          align: 'right',
          scale: COUNT[0],
          at: { right: 8, top: 92 },
        }),
      ),
      figure('light', '', { at: middle }),
    ),
  ),
);
