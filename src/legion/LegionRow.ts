import {
  Component,
  type Kids,
  type Label,
  type Name,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { card, column, flow, label, sprite, use } from '~/ui/kit';
import { perLook } from '~/ui/kit/perLook';
import { BETWEEN } from '~/ui/kit/places';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type LegionFlag from './LegionFlag';
import { type Flag, legionFlag } from './LegionFlag';

/** A legion on a list. */
export interface LegionText {
  flag: Flag;
  name: string;
  /** Behind the name: its level, its server. */
  tag?: string;
  /** Two lines below, the first with something behind it that may be red. */
  facts?: string;
  need?: string;
  isShort?: boolean;
  under?: string;
  /** From 1; 0 for one that isn't on the list. Only where the row has places. */
  place?: number;
  /** At the right: what it is ranked by. */
  value?: string;
}

const MEDALS = 3;
const HEIGHT = 120;

/** A legion: place, flag, name, what there is to tell. */
export default class LegionRow extends Component {
  flag!: LegionFlag;
  medal?: Sprite;
  place?: Label;
  title!: Label;
  tag!: Label;
  facts!: Label;
  need!: Label;
  under!: Label;
  value!: Label;

  show({
    flag,
    name,
    tag = '',
    facts = '',
    need = '',
    isShort,
    under = '',
    place = 0,
    value = '',
  }: LegionText): void {
    const hasMedal = !!place && place <= MEDALS;
    this.medal?.setFrame('ui', hasMedal ? `rank${place}` : place ? 'rankN' : '');
    if (this.place) this.place.string = hasMedal ? '' : place ? String(place) : Lang[100091];
    this.flag.show(flag);
    this.title.string = name;
    this.tag.string = tag;
    this.facts.string = facts;
    this.need.string = need;
    this.need.node.color = isShort ? ColorType.TAVRIN_RED : ColorType.TAVRIN_WHITE;
    this.under.string = under;
    this.value.string = value;
  }
}

interface Look {
  w: number;
  ranked?: boolean;
  /** Room at the right for what the list puts there. */
  right: number;
}

const rowPrefab = perLook(({ w, ranked, right }: Look) =>
  prefab(
    LegionRow,
    column(
      { w, h: HEIGHT - 16, dir: 'row', gap: 12, align: 'center' },
      !!ranked &&
        column(
          { w: 64, h: 64 },
          sprite('medal', '', { w: 64, h: 64, at: { left: 0, top: 0 } }),
          label('place', '', {
            size: 24,
            w: 64,
            h: 34,
            fit: true,
            align: 'center',
            at: { left: 0, top: 15 },
          }),
        ),
      legionFlag('flag', { w: 72 }),
      column(
        { grow: 1, gap: 2, margin: [0, right, 0, 0] },
        flow(
          { h: 32, gap: 10, justify: 'start', align: 'center' },
          label('title', '', { size: 22 }),
          label('tag', '', { size: 20, quality: 5 }),
        ),
        flow(
          { h: 28, gap: 14, justify: 'start', align: 'center' },
          label('facts', '', { size: 18 }),
          label('need', '', { size: 18 }),
        ),
        label('under', '', { size: 18, h: 28, fit: true, color: ColorType.TAVRIN_GRAY }),
      ),
      label('value', '', { size: 22, align: 'right', quality: 5, at: { right: 4, top: 34 } }),
    ),
  ),
);

export interface LegionRowOptions extends Omit<Options, 'w'> {
  w?: number;
  /** It has a place on the list. */
  ranked?: boolean;
  right?: number;
}

/**
 * A card with a legion and the space to the next one below: `this.legion.show({ flag: vo, name, facts, … })`. What the
 * list does with it stands at the right.
 */
export const legionRow = <C>(
  name: Name<C, LegionRow>,
  { w = 608, ranked, right = 140, ...box }: LegionRowOptions = {},
  ...kids: Kids<C>
): Tree<C> =>
  column<C>(
    { w, h: HEIGHT + BETWEEN, ...box },
    card<C>(
      { w, h: HEIGHT, pad: [8, 14], gap: 0 },
      use<C, LegionRow>(name, () => rowPrefab({ w: w - 28, ranked, right }), { at: { left: 14, top: 8 } }),
      ...kids,
    ),
  );
