import { gradeOf, imageOf, infoOf } from '~/data/itemKinds';
import type { Amount } from '~/data/kit/costs';
import { type OfferState, Sale } from '~/data/kit/offer';
import {
  Button,
  Component,
  type Label,
  type Method,
  type Name,
  Node,
  type Options,
  prefab,
  type RichText,
  Sprite,
  type Tree,
} from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { showheroHeadAndLabel } from '../badges';
import uiUtils from '../uiUtils';
import ColorType from '../uiUtils/ColorType';
import { button, column, dot, flow, label, rich, skin, sprite, tapArea, use } from './blocks';
import { caller } from './blocks/binding';
import { firstShort, tellPrice } from './costs';
import { itemFace, rewardStrip } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { BETWEEN, CELLS, EDGE } from './places';
import type RewardStrip from './RewardStrip';
import { stamp } from './stamp';
import { thingsOf } from './things';

/** Something for sale, as its cell tells it: open to everybody unless an `offerState` is among it. */
export interface GoodsText extends Partial<OfferState> {
  /** In place of the thing's own name. */
  name?: string;
  thing?: Thing;
  /** Of a pack: a reward text of the tables, or things. */
  rewards?: string | readonly Thing[];
  /** So many of an item, or of two, or the words on the button: "¥30", "免费". */
  price: Amount | readonly Amount[] | string;
  /** A tap takes nothing yet: it opens a dialog, and that asks for the price. */
  asksFirst?: boolean;
  /** The player can't pay it; by itself this is known of what lies in the bag, of diamonds and coins. */
  isShort?: boolean;
  oldPrice?: number | string;
  /** How often it can be bought. */
  limit?: string;
  /** On a small flag: "5折". */
  tag?: string;
  /** What opens it while it is locked, where `lock` doesn't say it. */
  opens?: string;
  /** Words about a pack, where its cell has room for them. */
  note?: string;
  /** Marks the button, for what costs nothing. */
  dot?: boolean;
}

const locks = { vip: Lang[101719], level: Lang[100185], day: Lang[100919] };
const unlocks = (lock: OfferState['lock']) => (lock ? format(locks[lock[0]], lock[1]) : '');

/** Draws a stroke through a text. */
function strike({ node }: Label): void {
  const line = node.children[0] ?? node.addChild(new Node('stroke'));
  const stroke = line.getComponent(Sprite) ?? line.addComponent(Sprite);
  stroke.setFrame('ui', 'white');
  line.color = ColorType.TAVRIN_RED;
  line.setSize(node.width + 6, 3).setPosition(node.left + node.width / 2, 0);
}

/** Something for sale: what it is, how often it can be had, and its price on the button. */
export default class GoodsCell extends Component {
  title!: Label;
  face?: ItemFace;
  rewards?: RewardStrip;
  note?: RichText;
  limit!: Label;
  oldPrice!: Label;
  tag!: Node;
  tagText!: Label;
  buyButton!: Node;
  /** What is asked for, up to two things: on the button, and above the lock that takes its place. */
  priceLines: Node[] = [];
  asked!: Node;
  coins: Sprite[] = [];
  prices: Label[] = [];
  locked!: Node;
  opens!: Label;
  out!: Node;
  bought!: Node;
  red!: Node;
  buys: (() => void)[] = [];

  show(goods: GoodsText): void {
    const { name, thing, rewards, limit = '', oldPrice, tag = '', sale = Sale.Open, lock } = goods;
    const info = thing?.info ?? infoOf(thing?.id ?? 0, thing?.kind);
    this.title.string = name ?? info?.name ?? '';
    if (info) showheroHeadAndLabel(0, this.title, gradeOf(info));
    this.face?.show(thing);
    if (this.note) this.note.string = goods.note ?? '';
    // A gift shows large what it gives first, and small what comes with it
    const isGift = this.face && this.rewards;
    const things = typeof rewards === 'string' ? thingsOf(rewards) : rewards;
    this.rewards?.show(isGift ? things?.slice(1) : things);
    if (isGift) this.face!.shine(sale === Sale.Open);
    this.limit.string = limit;
    this.oldPrice.string =
      typeof oldPrice === 'string' ? oldPrice : oldPrice ? convertMoneyNum2Str(oldPrice) : '';
    // The stamp takes its room
    this.oldPrice.node.active = !!oldPrice && sale < Sale.Out;
    strike(this.oldPrice);
    this.tag.active = !!tag;
    this.tagText.string = tag;
    this.buyButton.active = sale === Sale.Open || sale === Sale.Dear;
    this.red.active = !!goods.dot;
    this.locked.active = sale === Sale.Locked || sale === Sale.Ahead;
    this.opens.string = goods.opens ?? unlocks(lock);
    this.out.active = sale === Sale.Out;
    this.bought.active = sale === Sale.Bought;
    this.showPrice(goods);
  }

  private showPrice({ price, asksFirst, isShort }: GoodsText): void {
    const isText = typeof price === 'string';
    const amounts = isText ? [] : [price].flat();
    const lacks = isShort ?? !!firstShort(amounts);
    const button = this.buyButton.getComponent(Button)!;
    tellPrice(button, asksFirst ? [] : amounts);
    button.isIdle = lacks;
    this.prices.forEach((label, i) => {
      const coin = this.coins[i]!;
      const at = i % MOST;
      const amount = amounts[at];
      const info = amount && infoOf(amount.id);
      coin.node.active = !!info;
      if (info) uiUtils.loadItemIcon(imageOf(info), coin);
      label.string = amount ? convertMoneyNum2Str(amount.num) : isText && !at ? price : '';
      label.node.active = !!label.string;
      const isLacking = isShort ?? !!firstShort(amount ? [amount] : []);
      label.node.color = isLacking ? SHORT : 0xffffff;
      label.outline = lacks
        ? { color: 0x1a0f14, width: 4 }
        : { color: ColorType.TAVRIN_WENLI_YELLOW, width: 2 };
    });
    for (const line of this.priceLines) {
      const parts = line.children.filter(({ active }) => active);
      const wide = parts.reduce((sum, { width }) => sum + width + BESIDE, -BESIDE);
      line.scale = Math.min(1, (BUTTON - 28) / wide);
    }
    this.asked.active = this.locked.active && !isText;
  }

  buy(): void {
    for (const call of this.buys) call();
  }
}

const TILE = { w: 194, h: 238 };
/** The tile with the space to the next one. */
export const GOODS_TILE = { w: TILE.w + CELLS, h: TILE.h + BETWEEN };
/** What comes with a gift, below it. */
const ALSO = 72;
const PACK = { w: 608, h: 132 };
/** Side of what is in it. */
const THINGS = 72;
const BUTTON = 148;
/** Between a price and its picture. */
const BESIDE = 6;
/** So many things can be asked for. */
const MOST = 2;
/** A price that can't be paid. */
const SHORT = 0xff8c7d;

interface Look {
  /** A row for several things, in place of a tile for one. */
  isPack?: boolean;
  /** A tile for a thing and what comes with it. */
  isGift?: boolean;
  /** Of a pack's row. */
  w?: number;
  /** A pack's row has a line for words about it. */
  noted?: boolean;
  /** Its things take up to so many lines. */
  lines?: number;
  /** On the stamp of what can't be bought again. */
  boughtText?: string;
}

const asks = (size: number) =>
  flow<GoodsCell>(
    { name: 'priceLines[]', h: size + 10, gap: BESIDE, justify: 'center', align: 'center' },
    ...Array.from({ length: MOST }, () => [
      sprite<GoodsCell>('coins[]', '', { w: size + 10, h: size + 10 }),
      label<GoodsCell>('prices[]', '', { size, style: 8 }),
    ]).flat(),
  );

const action = ({ boughtText = '已购买' }: Look) => {
  const at = { left: 0, top: 0 };
  const box = { w: BUTTON, h: 56, pad: [0, 6, 6, 6], at } as const;
  return column<GoodsCell>(
    { w: BUTTON, h: 56 },
    button('@buyButton', '', 'buy', box, asks(24), dot('red')),
    // Whoever taps it is told by the component what it is that opens it
    tapArea(
      '@locked',
      'buy',
      { w: BUTTON, h: 56, at },
      skin(
        'btnGrey',
        { justify: 'center', ...box },
        label('opens', '', { size: 20, h: 30, fit: true, align: 'center' }),
      ),
    ),
    stamp('已售罄', { name: 'out', isOut: true, at: { left: (BUTTON - 132) / 2, top: 0 } }),
    stamp(boughtText, { name: 'bought', at: { left: (BUTTON - 132) / 2, top: 0 } }),
  );
};

const flag = (at?: Options['at']) =>
  skin<GoodsCell>(
    'tag',
    { name: 'tag', w: 64, h: 32, pad: [0, 14, 4, 8], justify: 'center', at },
    label('tagText', '', { size: 18, w: 42, h: 26, fit: true, align: 'center' }),
  );
const small = { size: 18, color: ColorType.TAVRIN_GRAY };
const limit = () => label<GoodsCell>('limit', '', small);
const oldPrice = () => label<GoodsCell>('oldPrice', '', small);
const asked = () => flow<GoodsCell>({ name: 'asked', h: 26 }, asks(18));

/** One thing; three tiles stand in a row. */
const tile = (look: Look) =>
  skin<GoodsCell>(
    'card',
    { w: TILE.w, h: TILE.h + (look.isGift ? ALSO : 0), pad: [10, 8, 12, 8], gap: 4, align: 'center' },
    label('title', '', { size: 20, w: TILE.w - 16, h: 28, fit: true, align: 'center' }),
    itemFace('face', { size: 92 }),
    !!look.isGift && rewardStrip('rewards', { size: ALSO - 4, side: 'center', w: TILE.w - 16 }),
    flow({ h: 26, gap: 10, align: 'center' }, limit(), oldPrice(), asked()),
    action(look),
    flag({ left: -4, top: 38 }),
  );

/** A pack of several. */
const packHigh = ({ noted, lines = 1 }: Look) => PACK.h + (noted ? 30 : 0) + (lines - 1) * (THINGS + CELLS);
const pack = ({ w = PACK.w, ...look }: Look) =>
  skin<GoodsCell>(
    'card',
    { h: packHigh(look), w, dir: 'row', pad: [8, EDGE, 12, EDGE], gap: EDGE },
    column(
      { grow: 1, gap: 6 },
      flow(
        { h: 32, gap: 12, justify: 'start', align: 'center' },
        label('title', '', { size: 22 }),
        flag(),
        limit(),
      ),
      !!look.noted && rich('note', '', { size: 18, h: 24, wrap: false }),
      rewardStrip('rewards', { size: THINGS, lines: look.lines }),
    ),
    flow({ dir: 'column', w: BUTTON, gap: 2, align: 'center' }, oldPrice(), asked(), action(look)),
  );

const cellPrefab = perLook((look: Look) => prefab(GoodsCell, look.isPack ? pack(look) : tile(look)));

/**
 * Something for sale: `this.goods.show({ thing: { id }, price: { id: 10002, num: 80 }, limit: '次数：2/5', ...offerState(…) })`.
 * The price button calls the component's method.
 */
export function goodsCell<C>(
  name: Name<C, GoodsCell>,
  on: Method<C>,
  { isPack, isGift, noted, lines, boughtText, w = PACK.w, ...box }: Omit<Options, 'w'> & Look = {},
): Tree<C> {
  const { w: tileWidth, h: tileHeight } = GOODS_TILE;
  const size = isPack
    ? { w, h: packHigh({ noted, lines }) + BETWEEN }
    : { w: tileWidth, h: tileHeight + (isGift ? ALSO : 0) };
  return column<C>(
    { ...size, ...box },
    use<C, GoodsCell>(
      name,
      () => cellPrefab({ isPack, isGift, noted, lines, boughtText, w: isPack ? w : undefined }),
      {},
      (cell, owner) => {
        cell.buys = caller(owner, on);
      },
    ),
  );
}
