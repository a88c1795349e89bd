/*
 * Draws the breach of one piece and picks the spares it would use up. `refresh` gathers piece,
 * price and spares once, and the callbacks of the growth step share them: check, question and
 * request speak of the same spares. After a success `refresh` runs again and picks new ones.
 */
import { isVariant } from '~/data/bag/orders';
import { growth } from '~/data/growth';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import type EquipVo from '~/data/vo/EquipVo';
import { Component, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { askPrecious } from '~/ui/kit/askPrecious';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { fresh, pieceFace, pieceLines } from './pieces';

const { breach } = growth;

/** Breaks a piece of equipment through to its next grade, which takes others of its kind. */
export default class EquipBreachUI extends Component {
  step!: GrowthStep;
  /** Where there is no further grade. */
  maxNode!: Node;
  back!: Node;
  equipVo!: EquipVo;

  init(equip: EquipVo): void {
    this.equipVo = equip;
  }

  start(): void {
    this.refresh();
  }

  refresh(): void {
    const { step } = this;
    const equip = fresh(this.equipVo);
    const { id, srcId } = equip;
    // Without a price, one spare is assumed.
    const needed = breach.price(equip)?.spares ?? 1;
    const spares = packageData.getEquipByStatus(id, srcId, needed);
    // The first spare lends its looks to the cost; if there is none, the piece itself does.
    const first = packageData.findEquipVoById(spares[0] ?? 0);
    this.equipVo = equip;
    this.maxNode.active = !equip.canBreach();
    step.price!.left = () => this.onClose();
    step.show({
      way: breach,
      thing: equip,
      face: pieceFace,
      lines: pieceLines,
      spares: {
        held: packageData.getEquipByStatus(id, srcId, 0),
        thing: { id: srcId, info: (first ?? equip).xmlInfo },
        short: Lang[100742],
      },
      caption: Lang[100692],
      dot: false,
      // Asked in this order: whether a further grade exists, then the spares, then the rest of the
      // price. The first objection is the one told.
      check: () => {
        if (!equip.canBreach()) return Lang[100743];
        return spares.length < needed ? Lang[100742] : step.price!.missing();
      },
      // One rare piece among the spares is enough to name rare equipment in the question. A spare
      // that can't be found is judged by the piece itself.
      ask: go => {
        const isRare = spares.some(spare => isVariant(packageData.findEquipVoById(spare) ?? equip));
        const what = isRare ? '绝版装备' : undefined;
        askPrecious(go, Lang[101364], ['被消耗的装备中有', what, '请确认是否消耗。']);
      },
      send: () => ['equipBreach', { id, costIds: spares }],
      toasts: { [-2]: Lang[100743], [-2000]: Lang[100744] },
      // These two codes have no toast of their own here; `missing` is called for what it shows,
      // and its answer is dropped.
      failed: result => {
        if (result === -1 || result === -1000) step.price!.missing();
      },
      redraw: () => {
        this.refresh();
        stanceData.newGeneralUI?.refreshMainPanel?.();
      },
    });
  }

  /**
   * A piece that was never broken through has nothing to give back, so it gets a toast. Otherwise
   * this panel is redrawn once the other one reports back.
   */
  degeneration(): void {
    if (!this.equipVo.breachLevel) uicreator.showToast(Lang[100741]);
    else uicreator.showRefiningBackUI(this.equipVo, 2, () => this.refresh());
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
