/*
 * Draws the enchanting of one piece and hands the press to a shared growth step. `init` keeps the
 * piece, `start` draws it, and after a success the same drawing runs again on the fresh state. One
 * button serves both levels and evolutions; the row of the next level decides which of them it is.
 */
import config from '~/boot/config';
import { growth } from '~/data/growth';
import stanceData from '~/data/stanceData';
import type EquipVo from '~/data/vo/EquipVo';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { enchantedLines } from './enchantment';
import { fresh, pieceFace } from './pieces';

const { enchantment } = growth;

/** Offer of the panel of missing things, and the gift that holds what enchanting takes. */
const OFFER = 5;
const GIFT = 13;

/** Enchants a piece: levels take experience, and now and then an evolution takes materials. */
export default class EnchantmentUI extends Component {
  step!: GrowthStep;
  /** What a later level brings. */
  hint!: Label;
  lowerHint!: Label;
  maxNode!: Node;
  getAway!: Node;
  equipVo!: EquipVo;
  private returnCallBack?: () => void;

  init(equip: EquipVo, returnCallBack?: () => void): void {
    Object.assign(this, { equipVo: equip, returnCallBack });
  }

  start(): void {
    this.initList();
  }

  /**
   * Fetches the piece anew, since the one handed over may be out of date after an answer.
   */
  initList(): void {
    const { step } = this;
    const equip = fresh(this.equipVo);
    const { id, enchantmentExp } = equip;
    const next = equip.getEnchantmentNextInfo();
    // At the top level there is no next row, so the current one keeps the attributes on show. With
    // neither the panel closes.
    const row = next ?? equip.getEnchantmentInfo();
    this.equipVo = equip;
    if (!row) {
      this.onClose();
      return;
    }
    // A row that asks for no experience is an evolution. Its bar is told as 1 of 1, thus full,
    // with "0/0" as its text.
    const evolves = !row.needExp;
    const evolution = equip.getNextUpEnchatLv()?.level;
    this.hint.string = evolution ? format(Lang[103058], evolution) : '';
    this.lowerHint.string = evolution ? format(Lang[103059], evolution) : '';
    this.maxNode.active = !next;
    this.getAway.active = !config.isAudit && !!next;
    step.grow.node.active = !!next;
    step.barText!.string = evolves ? '0/0' : `${enchantmentExp}/${row.needExp}`;
    step.price!.quick = OFFER;
    step.price!.left = () => this.onClose();
    step.show({
      way: enchantment,
      thing: equip,
      face: pieceFace,
      lines: piece => enchantedLines(piece, row),
      reached: evolves ? [1, 1] : [enchantmentExp, row.needExp],
      fills: true,
      caption: evolves ? Lang[103036] : Lang[103035],
      dot: false,
      send: () => ['equipEnchantment', { id }],
      // `evolves` still holds what was true before the press, though `initList` has drawn the next
      // step by then. That call must come first: it also puts the risen piece into `equipVo`, from
      // which the effect works out the level before.
      redraw: () => {
        this.initList();
        if (evolves) uicreator.showEnchantmentEffect(this.equipVo);
        else uicreator.showToast(Lang[103067]);
        stanceData.newGeneralUI?.refreshMainPanel?.();
      },
    });
  }

  btn_getAway(): void {
    uicreator.showActiveUI(41, undefined, 40, GIFT);
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
  /**
   * The opener is told here, not in `onClose`, so that it hears of it once the panel is closed.
   */
  afterClose(): void {
    this.returnCallBack?.();
  }
}
