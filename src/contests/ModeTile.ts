import type { Label, Node, Sprite, Tree } from '~/engine';
import { column, dot, label, skin, sprite, tapArea } from '~/ui/kit';
import viewCell from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';

const WHITE = 0xffffff;
const SHADED = 0x70737f;
/** Names can still be read. */
const DIMMED = 0xd0d3dc;

/** What a tile says of its mode. */
export interface TileText {
  /** Below the picture: when it can be played, and what is left of it or what opens it. */
  when: string;
  state?: string;
  /** Turns that are left, in the red dot. */
  turns?: number;
  /** Something waits: that goes before turns. */
  dot?: boolean;
  locked?: boolean;
}

/** A picture with the name of a mode, and how it stands with it: base of the cells that lead into one. */
export default abstract class ModeTile extends viewCell {
  picture!: Sprite;
  title!: Sprite;
  when!: Label;
  state!: Label;
  lock!: Node;
  dot!: Node;
  badge!: Node;
  turns!: Label;

  abstract enter(): void;

  protected tell({ when, state = '', turns = 0, dot = false, locked = false }: TileText): void {
    this.when.string = when;
    this.state.string = state;
    this.lock.active = locked;
    this.picture.node.color = locked ? SHADED : WHITE;
    this.title.node.color = locked ? DIMMED : WHITE;
    this.dot.active = dot;
    this.badge.active = !dot && turns > 0;
    this.turns.string = String(turns);
  }
}

const WIDTH = 292;
/** Letters of 34 from the drawn words of 44. */
const NAME = 34 / 44;
const line = { w: 266, fit: true, margin: [0, 8] } as const;
const counter = { w: 38, h: 38, at: { top: -8, right: -6 }, justify: 'center', align: 'center' } as const;

/** The tree of such a cell; two stand in a row. */
export const modeTile = <C extends ModeTile>(): Tree<C> => {
  const tile = column<ModeTile>(
    { w: 304, h: 220 },
    tapArea(
      '',
      'enter',
      { w: WIDTH, h: 206, at: { left: 6, top: 8 }, pressed: 0.97 },
      skin(
        'card',
        { at: { left: 0, right: 0, top: 0, bottom: 0 }, pad: [5, 5, 10, 5], gap: 2 },
        sprite('picture', '', { w: 282, h: 130 }),
        label('when', '', { size: 18, h: 26, color: ColorType.TAVRIN_GRAY, ...line }),
        label('state', '', { size: 20, h: 28, ...line }),
      ),
      sprite('title', '', { anchor: [0, 0.5], scale: NAME, at: { left: 16, top: 108 } }),
      skin('lock', { name: 'lock', hidden: true, at: { right: 14, top: 84 } }),
      dot('dot'),
      skin(
        'dot',
        { name: 'badge', hidden: true, z: 9, ...counter },
        label('turns', '', { size: 20, w: 34, h: 28, fit: true, align: 'center' }),
      ),
    ),
  );
  return tile as Tree<C>;
};
