/*
 * Offers bonuses for the stars of a run: one class draws a single card, the other handles choosing
 * and buying. The panel keeps the offer, the stars and the bonuses already held from its opening
 * on. Choosing only previews a bonus; buying sends the choice, closes the panel and has the area
 * ask for its new state.
 */
import modelData from '~/data/modelData';
import type { AttrMap, SecretAreaBuffRow } from '~/data/rows';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import type { AttributeRow } from '~/ui/kit/Attributes';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import { getLabelColor } from '~/ui/uiUtils/labels';
import type SecretUI from './SecretUI';
import { bonusOf, percent, showBonuses } from './secretArea';

/** A bonus on offer. */
export class BonusCard extends Component {
  icon!: Sprite;
  title!: Label;
  share!: Label;
  price!: Label;
  chosen!: Node;

  show({ prop, needStar }: SecretAreaBuffRow, isPayable: boolean): void {
    const { attribute, name, share } = bonusOf(prop);
    this.icon.setPicture(`sign/${attribute}`);
    this.title.string = name;
    this.share.string = `+${percent(share)}`;
    this.price.string = String(needStar);
    // The colour tells whether the stars suffice for this bonus.
    getLabelColor(this.price, isPayable ? 5 : 7);
  }
}

/** Stars of the run buy one of three bonuses that last as long as the run. */
export default class SecretAddPanel extends Component {
  usable!: Label;
  cards: BonusCard[] = [];
  bonuses: AttributeRow[] = [];
  private area!: SecretUI;
  private offer: SecretAreaBuffRow[] = [];
  private stars = 0;
  private prop: AttrMap = {};
  private choice?: SecretAreaBuffRow;

  init(area: SecretUI, ids: readonly number[], stars: number, prop: AttrMap): void {
    // The offer follows the order of the table, not that of the ids. Cards and choices both go by
    // the place in this list, so it must not be reordered later.
    const offer = Object.values(modelData.getAllsecretAreaBuff() ?? {}).filter(({ id }) => ids.includes(id));
    Object.assign(this, { area, offer, stars, prop });
    this.usable.string = String(stars);
    this.cards.forEach((card, i) => {
      const bonus = offer[i];
      card.node.active = !!bonus;
      if (bonus) card.show(bonus, bonus.needStar <= stars);
    });
    showBonuses(this.bonuses, prop);
  }

  choose(_touch: unknown, place: number): void {
    const bonus = this.offer[place];
    if (!bonus) return;
    // A choice made earlier stays when a dearer bonus is refused.
    if (bonus.needStar > this.stars) {
      uicreator.showToast('可用星星数不足');
      return;
    }
    this.choice = bonus;
    this.cards.forEach((card, i) => {
      card.chosen.active = i === place;
    });
    // Passes the chosen bonus along with those already held, so its effect can be seen before
    // paying.
    showBonuses(this.bonuses, this.prop, bonus.prop);
  }

  buy(): void {
    const { area, choice } = this;
    act(this, {
      // The request is put together before this check can run, hence its fallback to 0 when
      // nothing is chosen.
      check: () => (choice ? undefined : '请选择一种加成'),
      send: ['buySecretAreaBuff', { buffId: choice?.id ?? 0 }],
      ok: () => {
        uicreator.showToast('购买成功');
        if (this.isValid) gameContext.closePanel(this.node);
        if (area.isValid) area.ask();
      },
      toasts: { [-1]: '没有可购买的buff', [-2]: '可用星星数不足' },
    });
  }

  /** An offer wants a choice, unless none of it can be paid. */
  leave(): void {
    // With 2 stars and prices of 3, 4 and 5 nothing can be paid, so the panel closes without a
    // choice.
    const canPay = this.offer.some(({ needStar }) => needStar <= this.stars);
    if (canPay && !this.choice) uicreator.showToast('请选择一种加成');
    else gameContext.closePanel(this.node);
  }
  /**
   * Tells the area that the offer is done with, whether or not something was bought.
   */
  afterClose(): void {
    this.area.chosen();
  }
}
