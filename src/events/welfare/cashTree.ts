import type { Kids, Prefab, Tree } from '~/engine';
import { button, column, dot, flow, label, row, skin, sprite } from '~/ui/kit';
import { tabPage } from '../hub/TabPage';
import type CashPage from './CashPage';

interface CashLook {
  title: string;
  /** Below the title. */
  text: string;
  picture: string;
  /** What it grows with. */
  hint: string;
}

const half = { w: 220, gap: 6, align: 'center' } as const;
const price = { h: 34, gap: 6, justify: 'center', align: 'center' } as const;
const coin = { w: 32, h: 32 };

/** What one draw and five cost, and their buttons. */
const draws = (hint: string): Tree<CashPage> =>
  column(
    { gap: 14, align: 'center' },
    label('', hint, { size: 20, align: 'center', color: 0xb9c4e4 }),
    label('left', '', { size: 22, h: 30, align: 'center' }),
    row(
      { gap: 40, justify: 'center' },
      column(
        half,
        flow(price, sprite('@coin', 'icon/gold', coin), label('price', '', { size: 24 })),
        button('', '兑换1次', 'drawOne', { w: 200 }, dot('dot')),
      ),
      column(
        half,
        flow(price, sprite('@coin5', 'icon/gold', coin), label('price5', '', { size: 24 })),
        button('fiveButton', '兑换5次', 'drawFive', { w: 200, look: 'Blue' }, dot('dot5')),
      ),
    ),
  );

/** The prefab of a `CashPage`: what it has to show, then both ways to draw. */
export const cashPage = <C extends CashPage>(
  type: new () => C,
  { hint, ...look }: CashLook,
  ...shown: Kids<C>
): Prefab<C> =>
  tabPage<C>(
    type,
    { ...look, time: '' },
    skin<C>(
      'cardLight',
      { h: 500, pad: 24, gap: 14, justify: 'center', align: 'center' },
      ...shown,
      draws(hint) as Tree<C>,
    ),
  );
