/*
 * Lets the player pick a type and a star, and joins as many full sets of such spare things as
 * wanted in one request. Choosing a type goes back to its first star, and each choice refreshes
 * the cards and sets the quantity anew. The quantity base class gets its limit and price from
 * here. The panel that opened this one gets its dots refreshed after a success and its places
 * emptied on closing.
 */
import {
  BATCH_STARS,
  type BatchType,
  batches,
  batchGrade,
  compoundFee,
  MOST_SETS,
  runicItem,
} from '~/data/compounds';
import globalManager from '~/data/globalManager';
import packageData from '~/data/packageData';
import { apart } from '~/data/server/rewards';
import type { Label, Node, ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import { type Quantities, QuantityPanel } from '~/ui/kit/quantity';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import type Compound from './Compound';
import { coins, refusals, tellCoins } from './Compound';

const EQUIPMENT = 2;
const RUNIC = 3;
const CRITICAL_STAR = 5;
const ranks = ['C', 'B', 'A', 'S'];

/** What each type says. */
const words: { readonly [Type in BatchType]: { title: string; stars: readonly string[]; short: string } } = {
  1: { title: Lang[100792], stars: ranks, short: Lang[100782] },
  2: { title: Lang[100793], stars: ranks, short: Lang[100783] },
  // The fifth star is joined to runes elsewhere
  3: { title: Lang[100794], stars: [Lang[100795], Lang[100796], Lang[100797]], short: '' },
};

/** How many things of a star can be used up. */
function held(type: BatchType, star: number): number {
  // Runic things are counted as one item by its id, the other types by star in the lists of
  // packageData.
  if (type === RUNIC) return packageData.getItemNumByXmlId(runicItem(star));
  return packageData.getNumByStarAndList(star, packageData.listHeroUnOpen(0), type);
}

/** Joins many spare things of a star at once. */
export default class CompoundAll extends QuantityPanel {
  tabs!: ToggleGroup;
  title!: Label;
  /** One card for each star. */
  stars: Node[] = [];
  /**
   * This and the lists beside it run parallel to BATCH_STARS: one index means the same star in all
   * of them.
   */
  chosen: Node[] = [];
  names: Label[] = [];
  counts: Label[] = [];
  type: BatchType = EQUIPMENT;
  /** Place of the chosen star. */
  toggleCount = 0;
  private otherPanel?: Compound;

  init(otherPanel?: Compound): void {
    this.otherPanel = otherPanel;
  }

  start(): void {
    this.topChoiceHandler(undefined, EQUIPMENT);
  }

  topChoiceHandler(_tab: unknown, type: BatchType): void {
    this.type = type;
    commonUtil.resetToggleState(3, this.tabs, type);
    // Type 3 has three cards and the others four, so a fourth star kept from before would point to
    // a hidden card.
    this.toggleHandler(undefined, 0);
  }

  toggleHandler(_star: unknown, index: number): void {
    this.toggleCount = index;
    this.refreshPanel();
  }

  private get star(): number {
    return BATCH_STARS[this.toggleCount]!;
  }

  refreshPanel(): void {
    const { type, toggleCount } = this;
    const { title, stars } = words[type];
    this.title.string = title;
    for (const [i, star] of BATCH_STARS.entries()) {
      // A card past the type's names is hidden, yet it still gets an empty name and a count.
      this.stars[i]!.active = i < stars.length;
      this.chosen[i]!.active = i === toggleCount;
      this.names[i]!.string = stars[i] ?? '';
      this.counts[i]!.string = String(held(type, star));
    }
    // Comes last, since the limit in quantities() depends on the type and star chosen by now.
    this.btn_max();
  }

  quantities(): Quantities {
    const { type, star } = this;
    // Only full sets count: with a need of 5, 23 things give 4 sets and 3 are left over. MOST_SETS
    // caps the result, and fewer things than one set give 0.
    const limit = Math.min(MOST_SETS, Math.floor(held(type, star) / batches[type].need));
    // The server tells what coins are missing
    return { price: () => compoundFee(type, star), held: Number.POSITIVE_INFINITY, limit };
  }

  /**
   * The base class runs first so that showCount is settled, and the text written here is the one
   * that stays. 20 sets at 3,000 coins are 60,000, which coins() writes as 6 of its unit of ten
   * thousand.
   */
  override refreshCountAndMoney(wanted: number | string): void {
    super.refreshCountAndMoney(wanted);
    this.picNum.string = coins(this.showCount * compoundFee(this.type, this.star));
  }

  compoundBtn(): void {
    // Taken at the press, so the answer is judged by the star that was sent even if another card
    // is chosen meanwhile.
    const { type, star, showCount } = this;
    act(this, {
      send: ['compoundSend', { action: 1, type, star: batchGrade(type, star), num: showCount }],
      // Below star 5 the critical flag is dropped. The panel below only refreshes its dots for
      // now; its places are emptied when this one closes.
      ok: ({ itemVoList, critFlag }) => {
        globalManager.receiveAndShow(apart(itemVoList), false, undefined, star >= CRITICAL_STAR && critFlag);
        if (this.otherPanel?.isValid) this.otherPanel.refreshRed();
      },
      toasts: { ...refusals, [-1]: Lang[100414], [-5000]: words[type].short },
      // Missing coins also open the offer to get some; other failures leave the quantity as it
      // was.
      failed: result => {
        if (result === -1000) tellCoins(this);
      },
      redraw: () => this.refreshPanel(),
    });
  }

  /** What lay in the places below may be gone. */
  afterClose(): void {
    // The panel below may have been closed before this one, and then there is nothing to empty.
    if (this.otherPanel?.isValid) this.otherPanel.initList();
  }
}
