/*
 * Draws a player as a card with portrait, name, level, power, legion and the time since he was
 * last online. The prefab fills the component's fields by the names given in its layout, and show
 * then writes a player into them, so it can be called again for another one. playerLine puts that
 * prefab into a card and ties a tap on it to a method of the owner, while further children of the
 * card come from the caller.
 */
import timeUtil from '~/data/timeUtil';
import {
  Component,
  type Kids,
  type Label,
  type Method,
  type Name,
  type Node,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import type { FriendVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import { card, column, flow, label, tapArea, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { portrait } from '~/ui/kit/faces';
import { perLook } from '~/ui/kit/perLook';
import { BETWEEN } from '~/ui/kit/places';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';

/** What is shown of a player. */
export type PlayerSeen = Pick<FriendVo, 'head' | 'vipLv' | 'userName' | 'lv' | 'capacity' | 'logoutTime'>;

/** Who a player is, and since when away. */
export default class PlayerLine extends Component {
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  title!: Label;
  level!: Label;
  power!: Label;
  legion!: Label;
  seen!: Label;
  /**
   * Set by playerLine once the line is made; while it is empty a tap does nothing.
   */
  taps: (() => void)[] = [];

  /** Below stands the player's legion, unless there is something else to tell. */
  show(player: PlayerSeen & { corps?: string }, below?: string): void {
    const { head, vipLv, userName, lv, capacity, corps, logoutTime } = player;
    uiUtils.loadPlayerIcon(head, this.head);
    addVipFrame(vipLv, this.vipFrame, this.vipNumber);
    this.title.string = userName;
    this.level.string = format(Lang[101217], lv);
    this.power.string = format(Lang[101043], convertMoneyNum2Str(capacity));
    // An empty string as below counts as given and leaves the row blank; only without it does the
    // legion show, or the text for having none.
    this.legion.string = below ?? (corps ? format(Lang[101219], corps) : Lang[101218]);
    // A logoutTime of 0 means the player is online now, which picks both the wording and the
    // colour.
    this.seen.string = logoutTime ? timeUtil.getTimeToLastOnline(logoutTime) : Lang[101220];
    uiUtils.getLabelColor(this.seen, logoutTime ? 0 : 2);
  }

  tap(): void {
    for (const call of this.taps) call();
  }
}

/**
 * The tap area is 16 lower than the card and 28 narrower, which matches the card's padding of 8
 * above and below and 14 at each side. Change these together.
 */
const HEIGHT = 124;

/**
 * The quoted names have to match the fields and the tap method of PlayerLine, or show would write
 * into fields that were never set.
 */
const linePrefab = perLook(({ w }: { w: number }) =>
  prefab(
    PlayerLine,
    tapArea(
      '',
      'tap',
      { w, h: HEIGHT - 16, dir: 'row', gap: 14, align: 'center', silent: true },
      portrait('head', { size: 80, vip: ['vipFrame', 'vipNumber'] }),
      column(
        { grow: 1, gap: 2 },
        flow(
          { h: 32, gap: 10, justify: 'start', align: 'center' },
          label('title', '', { size: 22 }),
          label('level', '', { size: 20, quality: 5 }),
        ),
        flow(
          { h: 28, gap: 12, justify: 'start', align: 'center' },
          label('power', '', { size: 18 }),
          label('seen', '', { size: 18 }),
        ),
        label('legion', '', { size: 18, h: 26, fit: true, color: ColorType.TAVRIN_GRAY }),
      ),
    ),
  ),
);

/**
 * A card with a player as the server tells of friends and members: `this.player.show(player)`. What the list does with him
 * stands at the right.
 */
export const playerLine = <C>(
  name: Name<C, PlayerLine>,
  { w, on }: { w: number; on?: Method<C> },
  ...right: Kids<C>
): Tree<C> =>
  column<C>(
    { w, h: HEIGHT + BETWEEN },
    card<C>(
      { w, h: HEIGHT, pad: [8, 14], gap: 0 },
      use<C, PlayerLine>(
        name,
        () => linePrefab({ w: w - 28 }),
        { at: { left: 14, top: 8 } },
        (made, owner) => {
          // The prefab knows only its width and no owner, so the owner's method is attached to
          // each line as it is made.
          made.taps = caller(owner, on);
        },
      ),
      ...right,
    ),
  );
