/*
 * Grows one piece of equipment in the mode given to init: strengthening takes coins, refining
 * takes materials and another piece. refresh updates the piece, switches the nodes and fills the
 * GrowthStep of the mode with its checks, its request and what follows an answer. The step calls
 * redraw, which goes through refresh again and then tells the opener and the main panel. In
 * refining, spare holds the piece to be used up: refresh proposes one, and the player may put
 * another in its place.
 */
import config from '~/boot/config';
import { isVariant } from '~/data/bag/orders';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { growth, levelsAtOnce } from '~/data/growth';
import { LUCKIER_VIP } from '~/data/growth/equipment';
import { player } from '~/data/growth/player';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import type EquipVo from '~/data/vo/EquipVo';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { askPrecious } from '~/ui/kit/askPrecious';
import type GrowthStep from '~/ui/kit/GrowthStep';
import { ownedThing } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { fresh, pieceFace, pieceLines } from './pieces';

const { strengthening, refining } = growth;

const REFINED_STAR = 7;
const RARE = 1;
/** Steps of refining that fill the bar. */
const TIER = 10;
/** Page of the panel of missing things, and the gift that holds what refining takes. */
const OFFER = 7;
const GIFT = 11;

/** What has to be asked before a piece is used up. */
const precious = (spare: EquipVo | undefined): string | undefined => {
  // The order decides the wording: a piece that is both rare and a variant gets the first text.
  // Without a spare the result is undefined, as for a plain piece.
  if (spare?.xmlInfo.rare === RARE) return '珍贵道具';
  return spare && isVariant(spare) ? '绝版装备' : undefined;
};

/** Grows a piece of equipment: its level for coins, or its refinement for materials and another piece. */
export default class NewStrengtheningUI extends Component {
  titleText!: Label;
  strengtheningNode!: Node;
  strengthening!: GrowthStep;
  /** What a higher VIP level would bring. */
  luckHint!: Label;
  refining!: GrowthStep;
  back!: Node;
  getAway!: Node;
  /** Crits rise over it. */
  effectLvUpNode!: Node;

  equipVo!: EquipVo;
  /** True for strengthening, false for refining. */
  typeOf = true;
  private fatherCallback?: (equip: EquipVo) => void;
  /** The piece to be used up. */
  private spare?: EquipVo;

  init(equip: EquipVo, typeOf = true, fatherCallback?: (equip: EquipVo) => void): void {
    Object.assign(this, { equipVo: equip, typeOf, fatherCallback });
  }

  start(): void {
    this.refresh();
  }

  refresh(): void {
    const { typeOf } = this;
    // The handlers made below keep hold of this object, so it has to be replaced before they are
    // made.
    this.equipVo = fresh(this.equipVo);
    this.titleText.string = typeOf ? Lang[100693] : Lang[100694];
    this.strengtheningNode.active = typeOf;
    this.refining.node.active = this.back.active = !typeOf;
    this.getAway.active = !typeOf && !config.isAudit;
    if (typeOf) this.showStrengthening();
    else {
      // The last one offered is the proposal. A choice that the player made earlier is dropped
      // here.
      this.spare = this.offered().at(-1);
      this.showRefining();
    }
  }

  /**
   * An arrow, because the step gets it as a bare function and it still needs this panel.
   */
  private redraw = (): void => {
    // Comes first, so that the opener is handed the piece as it is after the growth.
    this.refresh();
    this.fatherCallback?.(this.equipVo);
    stanceData.newGeneralUI?.refreshMainPanel?.();
  };

  // Strengthening

  /** So many levels are told and asked for; none at the top. */
  private stepsOf = (many: boolean): number => {
    const { equipVo: equip } = this;
    const levels = many ? levelsAtOnce(strengthening, equip, player) : 1;
    // The way left to the top caps both kinds of press. If five levels are possible at once but
    // the top is 2 away, the result is min(5, 2) = 2, and at the top it is 0.
    return Math.min(levels, strengthening.top(equip) - equip.LV);
  };

  private showStrengthening(): void {
    const { equipVo: equip, strengthening: step } = this;
    const costOf = (many: boolean) =>
      modelData.getCostByNTAndStar(equip.LV, equip.LV + this.stepsOf(many), equip.xmlInfo.star);
    // The price for one level comes first, the one for many second. Each runs from the present
    // level to the one after the press, so 2 levels from 58 are priced from 58 to 60.
    step.tellCosts(ItemXmlId.MONEY, [false, true].map(costOf));
    this.luckHint.node.active = gameRoleDataManager.roleVo.vipLv < LUCKIER_VIP;
    step.show({
      way: strengthening,
      thing: equip,
      face: pieceFace,
      lines: pieceLines,
      caption: Lang[101129],
      dot: false,
      check: () => {
        // The level of the role is looked at before the top. stepsOf gives 0 only when the top is
        // reached, which has a text of its own.
        if (equip.LV === gameRoleDataManager.roleVo.level) return Lang[101105];
        return this.stepsOf(true) ? undefined : Lang[101135];
      },
      // The number of levels is worked out when the request is made, by the same rule as the
      // price.
      send: many => ['equipmentLvUpSend', { ids: [equip.id], nums: [this.stepsOf(many)] }],
      told: ({ crtLog }) =>
        crtLog.forEach((crit, i) => {
          uicreator.showStrengtheningToast(crit, 0.05 * i, this);
        }),
      failed: this.tellCoins,
      redraw: this.redraw,
    });
  }

  private tellCoins = (result: number): void => {
    // Both results lead to the panel of missing coins; others pass without anything here.
    if (result === -2 || result === -1000)
      uicreator.showInsufficientPanel(ItemXmlId.MONEY, () => this.onClose());
  };

  // Refining

  /** What could be used up, the best first; of those that aren't precious the last is proposed. */
  private offered(): EquipVo[] {
    const { equipVo: equip } = this;
    const all = packageData.getAllEquipList(0, equip.xmlInfo.star, true);
    const own = all.findIndex(({ id }) => id === equip.id);
    // A piece can't be used up for itself. The test matters when it isn't in the list: splice(-1,
    // 1) would take away the last spare instead.
    if (own >= 0) all.splice(own, 1);
    const isPlain = (spare: EquipVo) => !spare.xmlInfo.rare;
    const ranked = packageData.generalRank(all);
    // Rare pieces are offered only where no plain one exists. With one plain and five rare ones
    // the list is that single plain piece.
    return ranked.some(isPlain) ? ranked.filter(isPlain) : ranked;
  }

  private showRefining(): void {
    const { equipVo: equip, spare, refining: step } = this;
    const { id, xmlInfo } = equip;
    const level = refining.level(equip);
    // If 10 is the top, level 10 fills the bar; if the levels go on, 10 % 10 = 0 empties it, and
    // level 13 stands at 3.
    const isTop = level >= refining.top(equip);
    // The second tier begins with an empty bar, where there is one
    const reached = isTop ? TIER : level % TIER;
    step.barText!.string = isTop ? Lang[100737] : `${reached}/${TIER}`;
    step.price!.quick = OFFER;
    step.price!.left = () => this.onClose();
    step.show({
      way: refining,
      thing: equip,
      face: pieceFace,
      lines: pieceLines,
      reached: [reached, TIER],
      spares: {
        held: spare ? 1 : 0,
        thing: spare && ownedThing(spare),
        empty: Lang[101127],
        short: Lang[101137],
        // Without a spare there was nothing to offer, so the tap ends in a toast instead of the
        // choice.
        change: () => this.itemClicked(!spare),
      },
      caption: Lang[100694],
      dot: false,
      check: () => {
        // The top comes first, then the star, and only then the materials, so that nobody is sent
        // for materials that couldn't be used.
        if (isTop) return Lang[101140];
        return xmlInfo.star < REFINED_STAR ? Lang[101136] : step.price!.missing();
      },
      ask: go => askPrecious(go, Lang[100694], ['被消耗的道具中有', precious(spare), ',请确认是否消耗。']),
      // 0 says that no piece is used up.
      send: () => ['intensifyEquipmentSend', { id, consumeId: spare?.id ?? 0 }],
      toasts: { [-1]: Lang[101139], [-2]: Lang[101140], [-3]: Lang[101141] },
      news: { 1: Lang[101138] },
      // Only -1000 is passed on: -2 would also lead to coins in tellCoins, but here it has a toast
      // with another meaning.
      failed: result => result === -1000 && this.tellCoins(result),
      redraw: this.redraw,
    });
  }

  /** The player chooses which piece is used up. */
  itemClicked(isEmpty: boolean): void {
    const { id, xmlInfo } = this.equipVo;
    if (isEmpty) uicreator.showToast(Lang[101142]);
    else
      uicreator.createChoiceGeneral(
        6,
        xmlInfo.star,
        (chosen: number) => {
          // Draws the refining alone. refresh would propose a spare again and so overwrite the
          // choice.
          this.spare = packageData.findEquipVoById(chosen);
          this.showRefining();
        },
        [id],
      );
  }

  degeneration(): void {
    // At level 0 there is no step to take back.
    if (!this.equipVo.enchantLevel) uicreator.showToast(Lang[101134]);
    else
      uicreator.showRefiningBackUI(this.equipVo, 1, () => {
        // Runs when the other panel has closed. The piece is updated first, so the opener gets the
        // lowered level.
        this.refresh();
        this.fatherCallback?.(this.equipVo);
      });
  }

  btn_getAway(): void {
    uicreator.showActiveUI(41, undefined, 40, GIFT);
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
  afterClose(): void {
    stanceData.newGeneralUI?.refreshMainPanel?.();
  }
}
