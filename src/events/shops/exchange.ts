/*
 * Builds the prefabs for trading event tokens: a tab page that previews the prizes and shows the
 * tokens held, and a modal shop with a list of goods. Names such as held, token and list tie a
 * node to a field of the component, and showShop is the method its button calls, so both sides
 * must be renamed together.
 */
import { type Prefab, prefab, type Tree } from '~/engine';
import { type TabPageOptions, tabPage } from '~/events/hub/TabPage';
import { button, column, flow, label, list, modal, skin } from '~/ui/kit';
import { itemFace, rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';
import type ExchangePage from './ExchangePage';
import type ExchangeShop from './ExchangeShop';

/** The prefab of an `ExchangePage`. */
export const exchangePage = <P extends ExchangePage>(
  type: new () => P,
  options: TabPageOptions,
): Prefab<P> => {
  const body = [
    skin<ExchangePage>(
      'card',
      { pad: 24, gap: 18, align: 'center' },
      label('', '可兑换奖品', { size: 24, quality: 5 }),
      rewardStrip('preview', { size: 104, side: 'center', w: 540 }),
    ),
    skin<ExchangePage>(
      'card',
      { pad: 24, gap: 18, align: 'center' },
      label('', Lang[105327], { size: 22 }),
      column(
        { align: 'center', gap: 10 },
        itemFace('token', { size: 112 }),
        label('held', '', { size: 24, w: 400, align: 'center' }),
      ),
      button('', Lang[100548], 'showShop', { w: 240 }),
    ),
  ] as unknown as Tree<P>[];
  // The caller's options are spread last, so a time of their own replaces the default.
  return tabPage(type, { time: Lang[100507], ...options }, ...body);
};

/** How many of the token there are. */
export const heldTokens = <S extends ExchangeShop>(text: string = Lang[105327]): Tree<S> => {
  const line = flow<ExchangeShop>(
    { h: 32, gap: 8, justify: 'center', align: 'center' },
    label('', text, { size: 22 }),
    label('held', '0', { size: 24, quality: 5 }),
  );
  // The parts are typed for the base class; the cast lets them serve in any subclass of it.
  return line as unknown as Tree<S>;
};

/** The prefab of its shop. */
export const exchangeShop = <S extends ExchangeShop>(type: new () => S): Prefab<S> => {
  const tree = modal<ExchangeShop>(
    Lang[100548],
    { w: 632, h: 860, pad: [56, 12, 16, 12] },
    heldTokens(),
    list('list', 'cell/goodsRow'),
  );
  return prefab(type, tree as unknown as Tree<S>);
};
