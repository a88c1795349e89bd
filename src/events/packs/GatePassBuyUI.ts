/*
 * Shows the price of the pass and the things that come with it, and starts the payment. The
 * outcome comes back through secretOrderData: once the store tells that the pass is paid, the
 * panel closes itself.
 */
import modelData from '~/data/modelData';
import type { ActivityPermitChargeRow } from '~/data/rows';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { buyPack } from '~/ui/kit/buyPack';
import { yuan } from '~/ui/kit/yuan';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import type GatePassBuyItem from './GatePassBuyItem';
import secretOrderData from './SecretOrderData';

const PASSES = 21;

/** Opens the second column of the pass, and tells what comes with it at once. */
export default class GatePassBuyUI extends Component {
  price!: Label;
  list!: tableView<GatePassBuyItem>;

  init(_page?: unknown): void {
    const { money = 0, reward = '' } = this.offer ?? {};
    this.price.string = yuan(money);
    this.list.show({ array: reward.split(',') });
    secretOrderData.follow(this, () => {
      if (secretOrderData.told.isVip) gameContext.closePanel(this.node);
    });
  }

  private get offer(): ActivityPermitChargeRow | null | undefined {
    return modelData.getSecretOrderCharge(0);
  }

  btnclick(): void {
    const price = this.offer?.money;
    // The pack to pay for is found by its price among those of this buy type, so the offer's money
    // and the pack's price have to agree.
    buyPack(this, { buyType: PASSES, match: row => row.price === price }, { done: Lang[100405] });
  }
}
