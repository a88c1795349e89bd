/*
 * Drives a small shop dialog by buttons, direct calls and typed text, and compares the chosen
 * count, the text in the box, the price and what `stopped` was told. Choices pass through
 * `refreshCountAndMoney`, which cuts a wish to the limit first and to the money second, then
 * raises it to the least.
 */
import { beforeAll, expect, test } from 'vitest';
import { Button, loadLayout } from '~/engine';
import ColorType from '../uiUtils/ColorType';
import { column } from './blocks';
import { type Quantities, QuantityPanel } from './quantity';
import { stand } from './testing';
import { priceTag, stepper } from './trade';

/** Sells pieces for 100 each. */
class Shop extends QuantityPanel {
  held = 950;
  least = 1;
  told: unknown[] = [];

  quantities(): Quantities {
    return { price: () => 100, held: this.held, limit: 20, least: this.least };
  }
  protected stopped(by: string, count: number): void {
    this.told.push(by, count);
  }
}

beforeAll(loadLayout);

type Step = (shop: Shop) => void;
/** A tap on the button at that place of the row. */
const tap =
  (at: number): Step =>
  ({ node }) =>
    node.children[0]!.children.at(at)!.getComponent(Button)!.click();
const type =
  (text: string): Step =>
  shop =>
    shop.editBox.type(text);

// With 950 held, a leap from 1 wants 11 and 9 can be paid, so 'held' is told. With 9000, 15 + 10 =
// 25 is cut to the limit of 20. With 50 not even one can be paid, yet the least of 1 stays on
// show, its 100 in red. Typing '50' tells 'held', not 'limit', because money stops it below 20.
test.each<[held: number, from: number, step: Step, count: number, told: unknown[]]>([
  [950, 1, tap(-1), 9, ['held', 9]],
  [950, 9, shop => shop.btn_add(), 9, ['held', 9]],
  [9000, 15, tap(-1), 20, ['limit', 20]],
  [950, 3, tap(0), 1, ['least', 1]],
  [950, 1, shop => shop.btn_sub(), 1, ['least', 1]],
  [950, 1, type('50'), 9, ['held', 9]],
  [950, 5, type(''), 1, []],
  [950, 5, type('2.5'), 2, []],
  [50, 1, tap(-1), 1, ['held', 1]],
])('with %i, from %i: %o chooses %i', (held, from, step, count, told) => {
  const tree = column<Shop>({ w: 500 }, stepper({ leap: 10 }), priceTag('picNum'));
  const shop = stand(Shop, tree);
  shop.held = held;
  shop.refreshCountAndMoney(from);
  // Setting the starting number can itself report a stop, as it does with 50 held, so only what
  // the step tells is kept.
  shop.told = [];
  step(shop);
  expect([shop.showCount, shop.editBox.string, shop.told]).toEqual([count, `${count}`, told]);
  const { string, node } = shop.picNum;
  const colour = held < 100 ? ColorType.TAVRIN_RED : ColorType.TAVRIN_WHITE;
  expect([string, node.color]).toEqual([`${100 * count}`, colour]);
});

// An empty box counts as 1 even where the least is 0, since the fallback lies in the typing
// handler. '12' would cost 1200, so it falls to 9 while still being typed.
test.each([0, 1])('the price stands there before the typing ends; at least %i', least => {
  const shop = stand(Shop, column<Shop>({ w: 500 }, stepper(), priceTag('picNum')));
  shop.least = least;
  shop.refreshCountAndMoney(1);
  const typed = ['7', '', '12'].map(text => {
    shop.editBox.type(text);
    return [shop.showCount, shop.picNum.string];
  });
  expect(typed).toEqual([
    [7, '700'],
    [1, '100'],
    [9, '900'],
  ]);
});
