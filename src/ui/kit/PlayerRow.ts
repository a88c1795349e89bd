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
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { addVipFrame } from '../badges';
import uiUtils from '../uiUtils';
import ColorType from '../uiUtils/ColorType';
import { button, column, flow, label, skin, sprite, tapArea, use } from './blocks';
import { caller } from './blocks/binding';
import { portrait } from './faces';
import type PlaceMark from './PlaceMark';
import { placeMark } from './PlaceMark';
import { perLook } from './perLook';
import { BETWEEN, EDGE } from './places';

/** A player on a list. */
export interface PlayerText {
  /** From 1; 0 for one who isn't on the list, nothing where places don't count. */
  place?: number;
  /** Id of the picture; a server or a legion has a sign there. */
  head?: number;
  sign?: string;
  vip?: number;
  name: string;
  /** Below the name: the legion, the server, a title. */
  under?: string;
  power?: number;
  /** At the right: "积分: 1200". */
  value?: string;
  /** No button for this one. */
  quiet?: boolean;
}

/** A player: place, picture, name, what he is ranked by, and a button. */
export default class PlayerRow extends Component {
  place?: PlaceMark;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  title!: Label;
  under!: Label;
  powerLine!: Node;
  power!: Label;
  value!: Label;
  action?: Node;
  acts: (() => void)[] = [];
  looks: (() => void)[] = [];

  show({ place, head, sign = '', vip = 0, name, under = '', power, value = '', quiet }: PlayerText): void {
    this.place?.show(place);
    this.head.node.active = head !== undefined || !!sign;
    if (head !== undefined) uiUtils.loadPlayerIcon(head, this.head);
    else this.head.setPicture(sign);
    addVipFrame(vip, this.vipFrame, this.vipNumber);
    this.title.string = name;
    this.under.string = under;
    this.powerLine.active = power !== undefined;
    this.power.string = convertMoneyNum2Str(power ?? 0);
    this.value.string = value;
    if (this.action) this.action.active = !quiet;
  }

  act(): void {
    for (const call of this.acts) call();
  }
  look(): void {
    for (const call of this.looks) call();
  }
}

interface Look {
  /** What stands on the button, and whether it is the one thing to do. */
  text?: string;
  gold?: boolean;
  /** The player's own line, to stand below a list. */
  own?: boolean;
  /** Places don't count. */
  unplaced?: boolean;
}

const WIDTH = 608;
const HEIGHT = 100;

const rowPrefab = perLook(({ text, gold, own, unplaced }: Look) =>
  prefab(
    PlayerRow,
    skin(
      own ? 'cardLight' : 'card',
      { w: WIDTH, h: HEIGHT, dir: 'row', pad: [8, EDGE, 12, 12], gap: 12, align: 'center' },
      !unplaced && placeMark('place'),
      tapArea('', 'look', { pressed: 0.94 }, portrait('head', { size: 76, vip: ['vipFrame', 'vipNumber'] })),
      column(
        { grow: 1, gap: 2 },
        label('title', '', { size: 22, h: 32, fit: true }),
        flow(
          { h: 30, gap: 12, justify: 'start', align: 'center' },
          flow(
            { name: 'powerLine', h: 30, gap: 4, justify: 'start', align: 'center' },
            sprite('', 'icon/power', { w: 28, h: 28 }),
            label('power', '', { size: 20, quality: 5 }),
          ),
          label('under', '', { size: 18, color: ColorType.TAVRIN_GRAY }),
        ),
      ),
      label('value', '', { size: 20, align: 'right', quality: 5, at: { right: text ? 140 : EDGE, top: 32 } }),
      !!text &&
        button('@action', text, 'act', { look: gold ? 'Gold' : 'Blue', w: 112, minW: 112, size: 22, h: 56 }),
    ),
  ),
);

export interface PlayerOptions<C> extends Options, Look {
  /** Called by the button, and by a tap on the picture. */
  on?: Method<C>;
  look?: Method<C>;
}

/**
 * A player on a list, with the space to the next one below: `this.player.show({ place, head, name, under, power })`.
 * With `own` it is the line that stands below the list.
 */
export function playerRow<C>(
  name: Name<C, PlayerRow>,
  { on, look, text, gold, own, unplaced, ...box }: PlayerOptions<C> = {},
): Tree<C> {
  return column<C>(
    { w: WIDTH, h: HEIGHT + (own ? 0 : BETWEEN), ...box },
    use<C, PlayerRow>(
      name,
      () => rowPrefab({ text, gold, own, unplaced }),
      {},
      (made, owner) => {
        made.acts = caller(owner, on);
        made.looks = caller(owner, look);
      },
    ),
  );
}
