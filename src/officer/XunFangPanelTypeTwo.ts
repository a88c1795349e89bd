import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { swingBeats } from '~/data/kit/beats';
import { readItems } from '~/data/kit/textLists';
import type { LookforRow } from '~/data/rows';
import type { Node } from '~/engine';
import type { AbstractItemVo, LookForVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type CostLine from '~/ui/kit/CostLine';
import type LightRing from '~/ui/kit/LightRing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import FindPanel from './FindPanel';
import type { Explorer } from './finds';

const GONE = -1;
const SHORT = -1000;

/** The place of what was won; of two equal things the last. */
export const wonAt = (rewards: string, won: AbstractItemVo | undefined): number =>
  Math.max(
    0,
    readItems(rewards).findLastIndex(({ id, num }) => id === won?.itemId && num === won.num),
  );

/** An offer on the way: one of its things, which the server chooses. */
export default class XunFangPanelTypeTwo extends FindPanel {
  prizes!: LightRing;
  price!: CostLine;
  buyBtn!: Node;
  private row!: LookforRow;
  private find!: LookForVo;
  private explorer?: Explorer;
  /** Paid for, and not shown yet. */
  private won?: AbstractItemVo[];

  init(row: LookforRow, find: LookForVo, explorer?: Explorer): void {
    Object.assign(this, { row, find, explorer });
    this.tell(row);
    this.prizes.show(row.rewards);
    this.price.show(row.cost);
  }

  onBuy(): void {
    act(this, {
      check: () => (this.won ? '' : this.price.missing()),
      send: ['getLookForReward', { id: this.find.id }],
      ok: ({ itemVoList }) => {
        this.won = itemVoList;
        if (!this.isValid) this.give();
      },
      redraw: () => this.draw(),
      failed: result => {
        if (result === SHORT) uicreator.showInsufficientPanel(ItemXmlId.GOLD);
      },
      toasts: { [GONE]: Lang[101941] },
    });
  }

  /** Several things are drawn from; a single one is known. */
  private draw(): void {
    const { rewards } = this.row;
    const count = readItems(rewards).length;
    const close = () => gameContext.closePanel(this.node);
    this.buyBtn.active = this.price.node.active = false;
    if (count > 1) this.prizes.run(swingBeats(count, wonAt(rewards, this.won?.[0])), close);
    else close();
  }

  afterClose(): void {
    this.give();
  }

  /** Shows what was bought, once, however the panel was closed. */
  private give(): void {
    const { won } = this;
    if (!won) return;
    this.won = undefined;
    this.explorer?.refresh();
    globalManager.receiveAndShow(won);
  }
}
