/*
 * Fills one row of a goods list: init reads the good at its index, formats prices, tag and limit
 * text, and hands them to a GoodsCell. It also binds that good to the page, so that a later buy()
 * call purchases what the row last showed.
 */
import type { Good } from '~/data/events/eventShops';
import { type Offer, Sale } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import type GoodsCell from '~/ui/kit/GoodsCell';
import { thingsOf } from '~/ui/kit/things';
import { yuan } from '~/ui/kit/yuan';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type GoodsPage from './GoodsPage';

/** Something that an event sells. */
export default class GoodsRow extends viewCell {
  goods!: GoodsCell;
  private buys = () => {};

  init(index: number, { array, page }: ListData<Offer<Good>> & { page: GoodsPage }): void {
    const good = array[index];
    // A row past the end of the array is hidden, and nothing else in it is touched.
    this.node.active = !!good;
    if (!good) return;
    const { things: rewards, price, money, oldPrice = 0, discount, note, left, stock, sale, lock } = good;
    this.buys = () => page.buy(good);
    this.goods.show({
      name: page.nameOf(good),
      thing: thingsOf(rewards)[0],
      rewards,
      price: money ? yuan(money) : readItems(price),
      asksFirst: page.asksFirst,
      oldPrice: money && oldPrice ? yuan(oldPrice) : oldPrice,
      tag: discount ? `${discount}折` : good.tag,
      limit: good.limits ?? (stock ? format(Lang[105096], left) : ''),
      note,
      sale,
      lock,
    });
    // Only the first reward can glow, and only while the sale is open.
    this.goods.rewards?.faces[0]?.shine(page.glows && sale === Sale.Open);
  }

  buy(): void {
    this.buys();
  }
}
