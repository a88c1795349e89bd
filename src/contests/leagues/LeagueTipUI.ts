import { infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { closesWithRaid } from './raid';

const COST = 10_249;
/** What a call for help costs besides a revenge. */
export const helpCost = () => readItems(modelData.getConfigById(COST)?.value).at(-1);

/** Asks before the league is called for help, as that has its price. */
export default class LeagueTipUI extends Component {
  T_tip!: Label;
  private agreed?: () => void;

  start(): void {
    closesWithRaid(this);
  }

  init(agreed?: () => void): void {
    this.agreed = agreed;
    const cost = helpCost();
    this.T_tip.string = format(Lang[104297], cost ? `${cost.num}${infoOf(cost.id)?.name ?? ''}` : '');
  }

  onOK(): void {
    const { agreed } = this;
    gameContext.closePanel(this.node);
    agreed?.();
  }
}
