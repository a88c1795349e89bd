import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import type { AbstractItemVo } from '~/net/messages.generated';
import type ItemFace from '~/ui/kit/ItemFace';
import Lang from '~/words/Lang';
import FindPanel from './FindPanel';

/** The row that tells of luck. */
const LUCK = 10;

/** Something lay on the way: it is given when this closes. */
export default class XunFangPanelTypeOne extends FindPanel {
  face!: ItemFace;
  private rewards: readonly AbstractItemVo[] = [];

  init(rewards: readonly AbstractItemVo[]): void {
    this.rewards = rewards;
    const [first] = rewards;
    this.tell({ eventIcon: Lang[101935], eventDesc: modelData.getlookforsByid(LUCK)?.eventDesc ?? '' });
    this.face.show(first && { id: first.itemId, count: first.num });
  }

  afterClose(): void {
    globalManager.receiveAndShow([...this.rewards]);
  }
}
