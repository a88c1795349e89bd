/*
 * Advances a relic by a grade per step, with free copies of the same relic as part of the price.
 * All the work is in refreshInfo: it collects the copies, switches the nodes for the top grade and
 * hands the step its price, checks, question and request. The step comes back to it through
 * redraw, so the copies are gathered anew before another press.
 */
import config from '~/boot/config';
import { isVariant } from '~/data/bag/orders';
import { growth } from '~/data/growth';
import packageData from '~/data/packageData';
import type RelicVo from '~/data/vo/RelicVo';
import { Component, type Node } from '~/engine';
import { closePanel } from '~/ui/kit';
import { askPrecious } from '~/ui/kit/askPrecious';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type RelicBond from './RelicBond';
import type ReliceJinJieItem from './ReliceJinJieItem';
import { relicFace, showTalents } from './relics';

const { relicAdvance } = growth;

/** Relic dust has an offer in the panel of missing things; a gift holds all that advancing takes. */
const offers = { 20111: 21 };
const GIFT = 8;
/** Copies of relics from this star on are offered for sale. */
const RARE = 7;

/** Advances a relic by a grade, which takes dust, coins and now and then a copy of it. */
export default class ReliceJinJie extends Component {
  step!: GrowthStep;
  bond!: RelicBond;
  talents!: tableView<ReliceJinJieItem>;
  maxNode!: Node;
  back!: Node;
  getAway!: Node;
  private relic!: RelicVo;
  private heroXmlId = 0;

  init(relic: RelicVo, heroXmlId: number): void {
    Object.assign(this, { relic, heroXmlId });
  }

  start(): void {
    this.refreshInfo();
  }

  refreshInfo(): void {
    const { relic, step } = this;
    const { id, srcId, xmlInfo } = relic;
    const price = step.price!;
    const isTop = relicAdvance.level(relic) >= relicAdvance.top(relic);
    this.maxNode.active = isTop;
    step.grow.node.active = !isTop;
    this.getAway.active = !isTop && !config.isAudit;
    this.bond.show(relic, this.heroXmlId);
    showTalents(this.talents, relic);

    // srcId names the kind of relic and finds its copies, whereas id is the single relic that
    // advances.
    const copies = packageData.getAllFreeReliceByXmlId(srcId);
    // The first copies in the list are the ones given up. The question and the request both use
    // this list, so the player is asked about exactly those that are sent.
    const used = copies.slice(0, relicAdvance.price(relic)?.spares);
    const leave = () => closePanel(this);
    // This is false below star 7, which becomes undefined for the step, so no change is offered
    // there.
    const offerCopies = xmlInfo.star >= RARE && (() => uicreator.showInsufficientPanel(srcId, leave, srcId));
    price.left = leave;
    price.quick = offers;
    step.show({
      way: relicAdvance,
      thing: relic,
      face: relicFace,
      spares: {
        held: copies.length,
        thing: copies[0] ? { info: copies[0].xmlInfo } : { id: srcId },
        short: Lang[101420],
        change: offerCopies || undefined,
      },
      caption: Lang[101397],
      dot: false,
      // Below star 7, or with nothing missing, the answer of the price passes through. For a rarer
      // relic the offer of copies opens in place of that objection.
      check() {
        const objection = price.missing();
        if (!objection || !offerCopies) return objection;
        offerCopies();
        return '';
      },
      // Only the copies about to be consumed are looked at; a variant further back in the list
      // adds no warning.
      ask: go =>
        askPrecious(go, Lang[100694], [
          '被消耗的道具中有',
          used.some(isVariant) ? '绝版神器' : undefined,
          ',请确认是否消耗。',
        ]),
      send: () => ['relicEnhance', { id, costIds: used.map(copy => copy.id) }],
      toasts: { [-10_000]: Lang[101422] },
      news: { 1: Lang[101421] },
      redraw: () => this.refreshInfo(),
    });
  }

  btn_return(): void {
    // At grade 0 there is no step to take back, so only a toast follows.
    if (this.relic.enchantLevel > 0) uicreator.ShowReliceJinJieReturn(this.relic, this);
    else uicreator.showToast(Lang[101333]);
  }

  btn_getAway(): void {
    // The callback may come after this panel has closed, hence the test before redrawing.
    uicreator.showActiveUI(41, () => this.isValid && this.refreshInfo(), 40, GIFT);
  }
}
