/*
 * Shows an amount as an item's icon beside a number. The prefab starts with placeholders, and
 * show() fills in picture, number and colour from the same amount.
 */
import { imageOf, infoOf } from '~/data/itemKinds';
import type { Amount } from '~/data/kit/costs';
import { Component, type Label, type Name, type Options, prefab, type Sprite, type Tree } from '~/engine';
import { flow, label, skin, sprite, use } from '~/ui/kit';
import { colorPrice } from '~/ui/kit/costs';
import uiUtils from '~/ui/uiUtils';

/** What a touch of a closed place costs. */
export default class PriceMark extends Component {
  icon!: Sprite;
  num!: Label;

  show(price: Amount): void {
    uiUtils.loadItemIcon(imageOf(infoOf(price.id)), this.icon);
    this.num.string = String(price.num);
    // colorPrice takes a list of costs, so the single price is wrapped in an array.
    colorPrice(this.num, [price]);
  }
}

/**
 * Built once and shared by every mark; what differs, the position, comes as an option of
 * priceMark.
 */
const markPrefab = prefab(
  PriceMark,
  skin(
    'barBack',
    { w: 92, h: 32, justify: 'center', align: 'center' },
    flow({ h: 32, gap: 4, align: 'center' }, sprite('icon', '', { w: 28, h: 28 }), label('num', '0')),
  ),
);

/** On a place of a pool: `priceMark('prices[]', { left: 30, top: 106 })`. */
export const priceMark = <C>(name: Name<C, PriceMark>, at: Options['at']): Tree<C> =>
  use<C, PriceMark>(name, () => markPrefab, { at });
