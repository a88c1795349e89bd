import {
  type EditBox,
  type Label,
  type Name,
  type Options,
  type Part,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { column, edit, flow, type Holder, iconButton, label, row, skin, sprite, tapArea } from './blocks';
import CostLine, { COST_TEXT, CostCell, type CostLook } from './CostLine';
import { itemFace } from './faces';
import type { QuantityPanel } from './quantity';

// Parts of dialogs in which something is paid.

const costCell = prefab(
  CostCell,
  tapArea(
    '',
    'onTap',
    { w: 200, h: 64, dir: 'row', gap: 8, align: 'center', pressed: 0.96 },
    itemFace('face', { size: 60, untouched: true }),
    column(
      { grow: 1, gap: 4 },
      label('itemName', '', { size: 18, w: COST_TEXT, h: 26, fit: true }),
      flow(
        { name: 'numbers', justify: 'start' },
        label('held', '', { size: 20 }),
        label('needed', '', { size: 20 }),
      ),
    ),
  ),
);

/**
 * A price, held and needed: `this.name.show('10002_50,20016_3')` fills it. More than two things have room in
 * two lines: `{ wrap: true, w: 424, h: 140 }`.
 */
export function costLine<C>(name: Name<C, CostLine>, options: Holder<C> = {}, look: CostLook = {}): Tree<C> {
  const line = flow<C>({ gap: 12, h: 64, ...options });
  const setup = (made: CostLine) => {
    made.cell = costCell;
    made.look = look;
    made.room = made.node.width;
  };
  const names = typeof name === 'string' ? [name] : name;
  return { ...line, names, parts: [{ type: CostLine, setup } as unknown as Part, ...line.parts] };
}

/** Least, less, the number, more, most. With `leap: 10` the outer buttons take ten off and add ten. */
export function stepper<C extends QuantityPanel>({ leap }: { leap?: number } = {}): Tree<C> {
  type Own = Name<C, EditBox>;
  const end = (text: string, on: 'btn_min' | 'btn_max', by: 1 | -1) =>
    tapArea<C>(
      '',
      (leap ? 'btn_step' : on) as never,
      { pressed: 0.94, arg: leap && by * leap },
      skin(
        'btnBlue',
        { w: 76, h: 52, justify: 'center', align: 'center', pad: [0, 0, 6, 0] },
        label('', leap ? `${by > 0 ? '+' : '-'}${leap}` : text, { size: 20, style: 7, align: 'center' }),
      ),
    );
  return row<C>(
    { gap: 10, align: 'center', justify: 'center' },
    end('最少', 'btn_min', -1),
    iconButton<C>('', 'ui:btnMinus', 'btn_sub' as never, { w: 48, h: 48 }),
    edit<C>('editBox' as Own, '', {
      w: 110,
      h: 52,
      size: 26,
      align: 'center',
      numeric: true,
      changed: 'editBoxChange' as never,
      ended: 'editBoxEnd' as never,
    }),
    iconButton<C>('', 'ui:btnPlus', 'btn_add' as never, { w: 48, h: 48 }),
    end('最多', 'btn_max', 1),
  );
}

/**
 * A price or an amount in one currency: its picture and the number. `currency` binds the picture where it differs;
 * `justify` tells which end stays while the number grows.
 */
export const priceTag = <C>(
  name: Name<C, Label>,
  {
    icon = 'icon/gold',
    currency = '',
    justify,
  }: { icon?: string; currency?: Name<C, Sprite>; justify?: Options['justify'] } = {},
): Tree<C> =>
  flow<C>(
    { gap: 6, h: 36, justify },
    sprite<C>(currency as Name<C, Sprite>, icon, { w: 34, h: 34 }),
    label<C>(name as Name<C, Label>, '0', { size: 24 }),
  );
