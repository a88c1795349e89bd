import type { AttrLine } from '~/data/attr/lines';
import globalManager from '~/data/globalManager';
import { type Growth, isWorthTap, type Price } from '~/data/growth';
import { player } from '~/data/growth/player';
import type { Amount } from '~/data/kit/costs';
import stanceData from '~/data/stanceData';
import {
  type Button,
  Component,
  type Label,
  type Name,
  type Node,
  type Options,
  type ProgressBar,
  prefab,
  type Tree,
  touch,
} from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { fillTo, glide } from '../motion/feel';
import uicreator from '../uicreator';
import type Attributes from './Attributes';
import { ATTRIBUTE, attributes } from './Attributes';
import { type Action, type Answer, act, type Request, requestsOf } from './act';
import { bar, button, column, dot, flow, label, skin, use } from './blocks';
import type CostLine from './CostLine';
import type { CostLook, Spares } from './CostLine';
import { colorPrice } from './costs';
import { rewardStrip } from './faces';
import type { Thing as Face } from './ItemFace';
import type NowNext from './NowNext';
import { nowNext, PAIR } from './NowNext';
import { perLook } from './perLook';
import { BETWEEN } from './places';
import type RewardStrip from './RewardStrip';
import { costLine, priceTag } from './trade';

/** Seconds in which a step fills the bar. */
const FILL = 0.5;

/** One step of something that grows, as its panel shows it and takes it. */
export interface Step<Thing, R extends Request> {
  way: Growth<Thing>;
  thing: Thing;
  /** What is written of the thing, as it is and as it will be. */
  lines?(thing: Thing): readonly AttrLine[];
  /** How it looks, as it is and as it will be. */
  face?(thing: Thing): Face;
  /** Only as it is. */
  still?: boolean;
  /** How far it has come towards the next step; with `fills` each step fills the bar first. */
  reached?: readonly [now: number, of: number];
  fills?: boolean;
  /** What a step back returns. */
  returned?: readonly Amount[];
  /** In place of what the record says. */
  price?: Price;
  spares?: Spares;
  /** On the main button: before the top, and there. */
  caption?: string;
  topCaption?: string;
  /** The second button is there only at times: without it the first stands in the middle. */
  hasMany?: boolean;
  /** It takes far more than the steps before it: who taps on doesn't mean it. */
  isDear?: boolean;
  /** At the top the button can't even be pressed. */
  closes?: boolean;
  dot?: boolean;
  /** What speaks against it, in place of top, gates and price. */
  check?(many: boolean): string | undefined;
  /** Asks the player before it is sent, and then calls on. */
  ask?(go: () => void): void;
  /** `many` for the second button. */
  send(many: boolean): Action<R>['send'];
  toasts?: Action<R>['toasts'];
  /**
   * What is told of a success beside the new power, or alone where there is none, by its result. Other results than 1 are
   * one only when they stand here.
   */
  news?: { readonly [result: number]: string };
  failed?(result: number): void;
  /** What else the answer tells, before anything is drawn anew. */
  told?(body: Answer<R>): void;
  /** The panel tells the new power by itself, or the thing adds none. */
  quiet?: boolean;
  /** Draws the panel after a step that succeeded. */
  redraw(): void;
}

/** Form of the notice of power that tells a text besides. */
const WITH_TEXT = 13;

/** What follows each step that succeeded: the new power is told, and what came back is shown. */
export function tellGrowth(given?: readonly AbstractItemVo[], news?: string): void {
  if (news) uicreator.showfetterUI(news, WITH_TEXT);
  else uicreator.showfetterUI();
  if (given?.length) globalManager.receiveAndShow(given);
}

/** Now, next, price, grow: the part that all panels of growth share. What a look leaves out isn't there. */
export default class GrowthStep extends Component {
  faces?: NowNext;
  rows?: Attributes;
  bar?: ProgressBar;
  barText?: Label;
  returned?: RewardStrip;
  price?: CostLine;
  grow!: Button;
  growText!: Label;
  dot!: Node;
  many?: Button;
  /** Small texts below the buttons. */
  note?: Label;
  manyNote?: Label;

  private take: (many: boolean) => void = () => {};
  private spares?: Spares;
  private rises = false;

  show<Thing, R extends Request>(step: Step<Thing, R>): void {
    const { way, thing, lines, still, reached, caption, topCaption, closes } = step;
    const isTop = way.level(thing) >= way.top(thing);
    const price = isTop ? undefined : (step.price ?? way.price(thing));
    if (step.face) this.faces?.show(step.face(thing), isTop ? undefined : step.face(way.next(thing)));
    this.rows?.show(
      lines?.(thing) ?? [],
      still ? undefined : lines?.(isTop ? thing : way.next(thing)),
      this.rises,
    );
    if (this.bar && reached) this.reach(step.fills, ...reached);
    this.returned?.show((step.returned ?? []).map(({ id, num }) => ({ id, count: num })));
    if (this.price) {
      this.price.node.active = !!price;
      const { spares } = step;
      this.spares = spares;
      const change = spares?.change && (() => this.change());
      if (price) this.price.show(price, spares && { ...spares, change });
    }
    for (const label of [this.note, this.manyNote]) if (label) label.node.parent!.active = !isTop;
    if (caption) this.growText.string = (isTop && topCaption) || caption;
    if (this.many) this.many.node.parent!.active = step.hasMany ?? true;
    for (const button of [this.grow, this.many]) {
      if (!button) continue;
      button.interactable = !(isTop && closes);
      button.isIdle = isTop;
    }
    touch.price(this.grow.node, Number(!isTop && !!step.isDear));
    this.dot.active = !isTop && (step.dot ?? isWorthTap(way, thing, player));
    const check = (many: boolean) => (step.check ? step.check(many) : this.objection(step, isTop));
    const take = (many: boolean) => {
      act<R>(this, {
        check: () => check(many),
        send: step.send(many),
        toasts: step.toasts,
        good: [1, ...Object.keys(step.news ?? {}).map(Number)],
        failed: step.failed,
        ok: (body, { head }) => {
          step.told?.(body);
          const { itemVoList } = body as { itemVoList?: AbstractItemVo[] };
          const news = step.news?.[head.result];
          if (!step.quiet) tellGrowth(itemVoList, news);
          else if (news) uicreator.showToast(news);
        },
        redraw: () => {
          const done = () => {
            this.rises = true;
            step.redraw();
            this.rises = false;
            // A step back may have closed the panel
            if (this.isValid) this.faces?.shine();
            stanceData.formationUI?.refreshRed();
          };
          if (step.fills && this.bar && this.bar.progress < 1) this.run(this.bar, done);
          else done();
        },
      });
    };
    this.take = take;
    const { ask } = step;
    if (!ask) return;
    const asking = (many: boolean) => {
      const objection = check(many);
      if (objection) uicreator.showToast(objection);
      // What was drawn anew meanwhile is another question
      if (objection === undefined) ask.call(step, () => this.isValid && this.take === asking && take(many));
    };
    this.take = asking;
  }

  /** Fills the bar. Who can't wait touches anything, such as the button: then it is full at once. */
  private run(bar: ProgressBar, done: () => void): void {
    const from = bar.progress;
    const set = (share: number) => {
      bar.progress = from + (1 - from) * share;
    };
    glide(bar.node, FILL, set, { sound: 'rise', done });
  }

  /** Tells below the buttons what one step and several take of a thing; more than the player has is red. */
  tellCosts(
    id: number,
    costs: readonly number[],
    write = (count: number) => convertMoneyNum2Str(count),
  ): void {
    for (const [i, num] of costs.entries()) {
      const label = [this.note, this.manyNote][i]!;
      label.string = write(num);
      colorPrice(label, [{ id, num }]);
    }
  }

  private reach(atOnce: boolean | undefined, now: number, of: number): void {
    const share = of ? now / of : 1;
    if (this.rises && !atOnce) fillTo(this.bar!, share);
    else this.bar!.progress = share;
  }

  private objection<Thing>({ way, thing }: { way: Growth<Thing>; thing: Thing }, isTop: boolean) {
    if (isTop) return Lang[101162];
    return way.gates?.(thing, player).find(({ holds }) => !holds)?.text ?? this.price?.missing();
  }

  /** Lets the player choose what is used up, once it is known what the last step has taken. */
  change(): void {
    if (!requestsOf(this).isBusy) this.spares?.change?.();
  }

  /** The main button; panels whose own parts are the buttons call it too. */
  press(): void {
    this.take(false);
  }
  pressMany(): void {
    this.take(true);
  }
}

interface Look {
  w?: number;
  /** The thing now and next. */
  faces?: boolean;
  /** Rows of attributes. */
  lines?: number;
  bar?: boolean;
  /** What comes back for a step back, under its caption. */
  returned?: string;
  price?: boolean | CostLook;
  /** Of the price, when it takes many things. */
  rows?: number;
  /** Caption of the second button, for several steps at once. */
  many?: string;
  /** Picture before the small texts below the buttons. */
  notes?: string;
}

const BAR = 28;
/** Side of a thing that comes back, and the height of all of them with their caption. */
const THING = 72;
const RETURNED = THING + 50;
const PRICE = 64;
const BUTTON = 60;
const NOTE = 40;

const heightOf = ({ faces, lines = 0, bar, returned, price, rows = 1, notes }: Look): number =>
  (faces ? PAIR + BETWEEN : 0) +
  (bar ? BAR + BETWEEN : 0) +
  (lines ? lines * ATTRIBUTE + BETWEEN : 0) +
  (returned ? RETURNED + BETWEEN : 0) +
  (price ? rows * (PRICE + BETWEEN) : 0) +
  BUTTON +
  (notes ? NOTE : 0);

const stepPrefab = perLook(
  ({
    w,
    faces,
    lines = 0,
    bar: hasBar,
    returned,
    price,
    rows = 1,
    many,
    notes,
  }: Required<Pick<Look, 'w'>> & Look) =>
    prefab(
      GrowthStep,
      column(
        {
          w,
          h: heightOf({ faces, lines, bar: hasBar, returned, price, rows, notes }),
          gap: BETWEEN,
          align: 'center',
        },
        !!faces && nowNext('faces'),
        !!hasBar && bar('bar', 'Gold', { w, h: BAR, text: 'barText' }),
        !!lines && attributes('rows', { w, lines }),
        !!returned &&
          skin(
            'panelInset',
            { w, h: RETURNED, pad: [8, 16], gap: 4 },
            label('', returned, { size: 20, quality: 5 }),
            rewardStrip('returned', { size: THING, side: 'center' }),
          ),
        !!price &&
          costLine(
            'price',
            rows > 1 ? { wrap: true, w: 424, h: rows * (PRICE + BETWEEN) - BETWEEN } : {},
            price === true ? {} : price,
          ),
        flow(
          { gap: 28 },
          !!many &&
            column(
              { w: 200, gap: 4, align: 'center' },
              button('many', many, 'pressMany', { look: 'Blue', w: 200 }),
              !!notes && priceTag('manyNote', { icon: notes }),
            ),
          column(
            { w: 200, gap: 4, align: 'center' },
            button('grow', Lang[101151], 'press', { w: 200, caption: 'growText' }, dot('dot')),
            !!notes && priceTag('note', { icon: notes }),
          ),
        ),
      ),
    ),
);

/**
 * The part of a panel that says now, next, price, and grows: `this.step.show({ way: growth.shield, thing: hero, … })`.
 * The look names what it has of attributes, bar, price and a second button.
 */
export function growthStep<C>(
  name: Name<C, GrowthStep>,
  { w = 540, faces, lines, bar, returned, price, rows, many, notes, ...box }: Options & Look = {},
): Tree<C> {
  return use<C, GrowthStep>(
    name,
    () => stepPrefab({ w, faces, lines, bar, returned, price, rows, many, notes }),
    box,
  );
}
