import type { AttrLine } from '~/data/attr/lines';
import {
  Component,
  type Label,
  type Name,
  type Options,
  type Prefab,
  prefab,
  type Sprite,
  type Tree,
  tree,
} from '~/engine';
import { countUp } from '../motion/feel';
import ColorType from '../uiUtils/ColorType';
import { labelLook } from '../uiUtils/labels';
import { label, row, skin, sprite, use } from './blocks';
import { perLook } from './perLook';

/** Height of a row. */
export const ATTRIBUTE = 38;
const MARK = 28;

/** "12%" and "全属性：12%" as a number, too. */
const amount = (value: AttrLine['value']): number =>
  Number.parseFloat(String(value).replace(/^[^\d.-]+/, ''));

/** "15,149,898": long numbers are read in threes. */
const write = (value: AttrLine['value']): string => {
  const number = typeof value === 'number' || /^\d+$/.test(value) ? Number(value) : Number.NaN;
  return Number.isNaN(number) ? String(value) : number.toLocaleString('en-US');
};

const GROWS = labelLook(2).text;

/** One attribute: its name, its value now and after the next step. */
export class AttributeRow extends Component {
  title!: Label;
  now!: Label;
  next!: Label;
  /** Which way the value goes. */
  up!: Sprite;

  /** Without a next value the present one stands at the right. */
  show({ name, value }: AttrLine, next?: AttrLine['value'], before?: AttrLine['value']): void {
    const hasNext = next !== undefined;
    const falls = hasNext && amount(next) < amount(value);
    this.title.string = name;
    this.now.string = hasNext ? write(value) : '';
    this.next.string = write(next ?? value);
    this.next.node.color = falls ? ColorType.TAVRIN_RED : GROWS;
    this.up.node.active = hasNext && next !== value;
    this.up.setFrame('ui', falls ? 'down' : 'up');
    const shown = hasNext ? this.now : this.next;
    if (typeof before === 'number' && typeof value === 'number') countUp(shown, before, value, write);
  }
}

const rowPrefab = perLook(({ w }: { w: number }) =>
  prefab(
    AttributeRow,
    row(
      { w, h: ATTRIBUTE },
      skin('divider', { at: { left: 0, right: 0, bottom: -4 }, opacity: 110 }),
      label('title', '', { size: 22, at: { left: 0, top: 4 } }),
      label('now', '', { size: 22, align: 'right', color: 0xb9c4e4, at: { right: w * 0.42, top: 4 } }),
      label('next', '', { size: 22, align: 'right', quality: 2, at: { right: MARK, top: 4 } }),
      sprite('up', 'ui:up', { hidden: true, at: { right: 0, top: 7 } }),
    ),
  ),
);

/** One attribute for the cell of a list: `this.row.show(line, next)`. */
export const attributeRow = <C>(
  name: Name<C, AttributeRow>,
  { w, ...box }: Omit<Options, 'w'> & { w: number },
): Tree<C> => use<C, AttributeRow>(name, () => rowPrefab({ w }), box);

/** Attributes below one another, now and after the next step. */
export default class Attributes extends Component {
  cell!: Prefab<AttributeRow>;
  rows: AttributeRow[] = [];
  private shown = new Map<string, AttrLine['value']>();

  /**
   * Takes what `attrLines` makes of both: the rows are those of the next step, with 0 now where it brings something
   * new. With `rises` the numbers count up from those shown before.
   */
  show(now: readonly AttrLine[], next?: readonly AttrLine[], rises = false): void {
    const lines = next?.map(({ name }) => now.find(line => line.name === name) ?? { name, value: 0 }) ?? now;
    for (const { node } of this.rows.splice(lines.length)) node.destroy();
    while (this.rows.length < lines.length) {
      const { node } = this;
      const made = node.addChild(this.cell.instantiate());
      made.setPosition(
        node.left + node.width / 2,
        node.bottom + node.height - (this.rows.length + 0.5) * ATTRIBUTE,
      );
      this.rows.push(made.getComponent(AttributeRow)!);
    }
    lines.forEach((line, i) => {
      this.rows[i]!.show(line, next?.[i]?.value, rises ? this.shown.get(line.name) : undefined);
    });
    this.shown = new Map(lines.map(({ name, value }) => [name, value]));
  }
}

/** Room for so many attributes: `this.attributes.show(attrLines(now), attrLines(next))`. */
export function attributes<C>(
  name: Name<C, Attributes>,
  { w, lines = 4, ...box }: Omit<Options, 'w'> & { w: number; lines?: number },
): Tree<C> {
  const setup = (made: Component) => {
    (made as Attributes).cell = rowPrefab({ w });
  };
  return tree((name ?? '') as string, { w, h: lines * ATTRIBUTE, ...box }, [{ type: Attributes, setup }]);
}
