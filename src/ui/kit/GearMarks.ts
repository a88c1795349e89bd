/*
 * Lays small marks over a square of side CELL and sets them from one thing. `show` writes each
 * mark on every call, with 0 or '' for missing fields, so a call without a thing resets them too.
 */
import type { ItemKind } from '~/data/itemKinds';
import { Component, type Digits, type Node, prefab, type Sprite } from '~/engine';
import { column, digits, sprite } from './blocks';
import type { Thing } from './ItemFace';
import { CELL } from './places';

const RUNE: ItemKind = 5;

/** What heroes and gear carry besides level and grade: flames, the badge of an enchantment, what they serve as. */
export class GearMarks extends Component {
  breach!: Digits;
  badge!: Node;
  ring!: Sprite;
  enchanted!: Digits;
  state!: Sprite;

  show({ kind, breach = 0, enchanted = 0, state = '' }: Thing = {}): void {
    // One 's' for each breach: 3 gives 'sss'. It must not be negative, since `repeat` throws then.
    this.breach.text = 's'.repeat(breach);
    // Ring and number are children of the badge, so at 0 this hides both.
    this.badge.active = enchanted > 0;
    this.ring.setFrame('tavrin_border_tiles', kind === RUNE ? 'enchat_A' : 'enchat_B');
    this.enchanted.text = enchanted;
    this.state.setFrame('tavrin_bag', state);
  }
}

export const gearMarks = prefab(
  GearMarks,
  column(
    { w: CELL, h: CELL },
    digits('breach', 'tavrin_mainCity', '', '', { spacing: -7, scale: 0.6, at: { left: 6, top: 42 } }),
    column(
      { name: 'badge', w: 38, h: 38, at: { right: -3, top: -3 }, justify: 'center', align: 'center' },
      sprite('ring', 'tavrin_border_tiles:enchat_A', { w: 38, h: 38, at: { left: 0, top: 0 } }),
      digits('enchanted', 'tavrin_border_tiles', 'enchat_', '', { spacing: -4, align: 'center', scale: 0.8 }),
    ),
    sprite('state', '', { scale: 0.62, anchor: [0, 0], at: { left: 4, bottom: 13 } }),
  ),
);
