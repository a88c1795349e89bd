/*
 * Builds the card of a rival and passes presses on its button to the panel that holds the card.
 * The layout is shared per look and knows no panel, so rivalCell connects the panel's method to
 * each card it makes. show stores the rival, and challenge later hands that same record to the
 * connected calls.
 */
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import type { ArenaPlayerVo } from '~/net/messages.generated';
import { button, column, flow, label, skin, sprite, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { perLook } from '~/ui/kit/perLook';
import { showHero } from '~/ui/kit/showHero';
import { vipBadge } from '~/ui/kit/vipBadge';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

const WIDTH = 190;
const HEIGHT = 240;
/** Share of a hero's own size. */
const SIZE = 0.64;

/** Somebody to be challenged, with the hero who stands for him. */
export default class IntegralArenaItem extends Component {
  hero!: Node;
  place!: Label;
  vip!: Label;
  vipBadge!: Node;
  playerName!: Label;
  power!: Label;
  /**
   * Filled by rivalCell; while it is empty a press does nothing.
   */
  challenges: ((rival: ArenaPlayerVo) => void)[] = [];
  rival?: ArenaPlayerVo;

  /** Nobody leaves the place empty. */
  show(rival: ArenaPlayerVo | undefined, place = ''): void {
    // Set even when undefined, so that challenge cannot reach a rival shown earlier.
    this.rival = rival;
    this.node.active = !!rival;
    if (!rival) return;
    showHero(this.hero, rival.generalXmlId, { size: SIZE });
    this.place.string = place;
    // VIP level 0 has no badge.
    this.vipBadge.active = rival.vipLv > 0;
    this.vip.string = `V${rival.vipLv}`;
    this.playerName.string = rival.userName;
    this.power.string = convertMoneyNum2Str(rival.capacity);
  }

  challenge(): void {
    // The whole record is passed on, as the fight needs both the userId and the rank that were
    // shown.
    if (this.rival) for (const call of this.challenges) call(this.rival);
  }
}

/**
 * Cards start hidden and appear with the first rival given to show, so nothing blank is seen while
 * the answer is awaited. The hero node has no size of its own: it is a point in the middle of the
 * card, 95 of 190 across, at which the figure is placed.
 */
const rivalPrefab = perLook(() =>
  prefab(
    IntegralArenaItem,
    skin(
      'card',
      { w: WIDTH, h: HEIGHT, hidden: true },
      skin('glow', { w: 150, h: 60, opacity: 120, at: { left: 20, top: 98 } }),
      column({ name: 'hero', w: 0, h: 0, at: { left: WIDTH / 2, top: 130 } }),
      label('place', '', { size: 20, quality: 5, at: { left: 12, top: 8 } }),
      vipBadge('vipBadge', 'vip', { right: 8, top: 8 }),
      label('playerName', '', {
        size: 20,
        w: WIDTH - 16,
        h: 26,
        fit: true,
        align: 'center',
        at: { left: 8, top: 134 },
      }),
      flow(
        { h: 26, gap: 4, at: { left: 0, right: 0, top: 158 }, align: 'center' },
        sprite('', 'icon/power', { w: 24, h: 24 }),
        label('power', '', { size: 20, quality: 5 }),
      ),
      button('', Lang[100834], 'challenge', {
        look: 'Blue',
        size: 22,
        w: 130,
        minW: 130,
        h: 52,
        at: { left: (WIDTH - 130) / 2, top: 184 },
      }),
    ),
  ),
);

/** A rival: `this.rivals[0].show(rival, '第3名')`. The button calls the component's method with him. */
export const rivalCell = <C>(
  name: Name<C, IntegralArenaItem>,
  on: Method<C>,
  options: Options = {},
): Tree<C> =>
  use<C, IntegralArenaItem>(
    name,
    () => rivalPrefab({}),
    options,
    (made, owner) => {
      // Bound for each card made, not in the shared layout, because several panels use the same
      // prefab with methods of their own.
      made.challenges = caller(owner, on);
    },
  );
