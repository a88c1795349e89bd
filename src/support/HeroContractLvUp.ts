/*
 * Shows one contract as a card beside a growth step, and tells that step what it needs: captions,
 * cards held, request, messages and what follows success. refreshInfo derives all of this from the
 * contract's present state, and the closures keep those values until redraw runs refreshInfo
 * again.
 */
import { growth } from '~/data/growth';
import { player } from '~/data/growth/player';
import type HeroContractVo from '~/data/vo/HeroContractVo';
import { Component, delay, fadeOut, isValid, moveBy, type Node, sequence } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';
import { contractLines } from './contracts';
import type HeroContractItem from './HeroContractItem';

const way = growth.contract;

/** Activates a contract, or raises it: by experience up to star 4, above by spare cards. */
export default class HeroContractLvUp extends Component {
  card!: HeroContractItem;
  step!: GrowthStep;
  /** Rises when the contract was activated. */
  activated!: Node;
  infoVo!: HeroContractVo;
  private opener?: HeroContractItem;

  init(contract: HeroContractVo, opener?: HeroContractItem): void {
    this.infoVo = contract;
    this.opener = opener;
  }

  start(): void {
    this.refreshInfo();
  }

  refreshInfo(): void {
    const { infoVo: contract } = this;
    const { level, num, xmlInfo, xmlId } = contract;
    const isNew = !level;
    // Star 4 at level 3 goes by experience, star 5 at level 1 by cards. At level 0 neither holds:
    // the step is then the activation, which is sent as deedLevelUp for each star.
    const byCards = !isNew && xmlInfo.star > 4;
    const held = way.spares?.(contract, player) ?? 0;
    const needed = way.price(contract)?.spares ?? 0;
    const isTop = !isNew && way.level(contract) >= way.top(contract);
    this.card.show(contract);
    this.step.show({
      way,
      thing: contract,
      lines: contractLines,
      spares: {
        held,
        thing: { id: xmlId, kind: 7, name: xmlInfo.name },
        short: isNew ? Lang[101538] : Lang[103091],
      },
      caption: isNew ? Lang[101190] : byCards ? Lang[101152] : Lang[101151],
      topCaption: byCards ? Lang[101318] : Lang[100737],
      // A first card is told of on the card itself, a second one here too
      dot: isNew ? num > 1 : byCards && held >= needed,
      check() {
        // The top is asked about first, so a contract that is finished says so even when no cards
        // are left.
        if (isTop) return byCards ? Lang[103090] : Lang[101537];
        return held < needed ? (isNew ? Lang[101538] : Lang[103091]) : undefined;
      },
      send: () => (byCards ? ['deedEnhance', { id: xmlId }] : ['deedLevelUp', { xmlId, levelUp: 1 }]),
      toasts: { [-1]: Lang[101538], [-2]: Lang[101537], [-3]: Lang[101540] },
      news: isNew ? undefined : { 1: byCards ? Lang[103092] : Lang[101539] },
      told: () => {
        // isNew was captured when the step was drawn, so it still tells of an activation whatever
        // level the contract has by now.
        if (isNew) this.celebrate();
        const panel = this.opener?.panel;
        if (panel && isValid(panel.node)) panel.refreshMainInfo();
      },
      redraw: () => this.refreshInfo(),
    });
  }

  private celebrate(): void {
    if (!this.isValid) return;
    const { activated } = this;
    // The last run left the node moved up and faded out, perhaps halfway, so its actions, opacity
    // and position are all reset before the next one.
    activated.stopAllActions();
    activated.active = true;
    activated.opacity = 255;
    activated.setPosition(0, 80);
    activated.runAction(sequence(moveBy(0.5, 0, 80), delay(0.3), fadeOut(1)));
  }
}
