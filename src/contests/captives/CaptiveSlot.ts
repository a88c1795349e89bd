/*
 * Draws a card that shows either a player or an empty place with a plus. The prefab holds two
 * columns over the same area, and `show` decides which of them is active. `captiveSlot` puts the
 * card into an owner's tree and turns the owner's method into the calls in `taps`. A tap on the
 * card runs them through `tap`, whether the place is filled or empty.
 */
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import type { SimplePlayerVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import { column, label, skin, sprite, tapArea, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { portrait } from '~/ui/kit/faces';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/** The player's lord, or one of his captives: a picture, or an empty place. */
export default class CaptiveSlot extends Component {
  filled!: Node;
  free!: Node;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  luck!: Node;
  title!: Label;
  role!: Label;
  taps: (() => void)[] = [];

  show(player: SimplePlayerVo | undefined, role: string, isLucky: boolean): void {
    this.filled.active = !!player;
    this.free.active = !player;
    // The texts and pictures of the player before are left as they are; they sit in `filled`,
    // which has just been hidden.
    if (!player) return;
    uiUtils.loadPlayerIcon(player.head, this.head);
    addVipFrame(player.vipLv, this.vipFrame, this.vipNumber);
    this.luck.active = isLucky;
    this.title.string = player.name;
    this.role.string = role;
    // The colour hangs on the text itself: a caller has to pass the very string of Lang[105381] to
    // get orange, and any other role, such as Lang[105380], comes out green.
    this.role.node.color = role === Lang[105381] ? ColorType.TAVRIN_ORANGE : ColorType.TAVRIN_GREEN;
  }

  tap(): void {
    for (const call of this.taps) call();
  }
}

const WIDTH = 196;
const HEIGHT = 116;
const FACE = 76;

const slot = prefab(
  CaptiveSlot,
  tapArea(
    '',
    'tap',
    { w: WIDTH, h: HEIGHT, pressed: 0.96 },
    skin(
      'card',
      { w: WIDTH, h: HEIGHT },
      column(
        { name: 'filled', at: { left: 0, right: 0, top: 0, bottom: 0 } },
        portrait('head', { size: FACE, vip: ['vipFrame', 'vipNumber'], at: { left: 12, top: 14 } }),
        sprite('@luck', 'icon/lucky', { w: 36, h: 36, at: { left: 66, top: 2 } }),
        label('title', '', { size: 20, w: 92, h: 28, fit: true, at: { left: 98, top: 26 } }),
        label('role', '', { size: 18, w: 92, h: 26, fit: true, at: { left: 98, top: 58 } }),
      ),
      column(
        {
          name: 'free',
          at: { left: 0, right: 0, top: 0, bottom: 0 },
          justify: 'center',
          align: 'center',
          gap: 6,
        },
        skin('btnPlus', { w: 48, h: 48 }),
        label('', Lang[105450], { size: 18, align: 'center', color: ColorType.TAVRIN_GRAY }),
      ),
    ),
  ),
);

/** `this.slot.show(player, '您的苦工', isLucky)`; a tap calls the component's method. */
export const captiveSlot = <C>(name: Name<C, CaptiveSlot>, on: Method<C>, options: Options = {}): Tree<C> =>
  use<C, CaptiveSlot>(
    name,
    () => slot,
    options,
    (made, owner) => {
      // Until this has run `taps` is an empty list, and a tap does nothing.
      made.taps = caller(owner, on);
    },
  );
