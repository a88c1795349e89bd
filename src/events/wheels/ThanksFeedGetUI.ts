import { tasksTold } from '~/data/events/thanks';
import rechargeInfo from '~/data/player/RechargeInfo';
import { Component } from '~/engine';
import { act } from '~/ui/kit/act';
import type { RewardText } from '~/ui/kit/RewardRow';
import type { RewardList } from '~/ui/kit/rewardList';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import thanksFeedBackData from './thanksFeedBackData';

/** Sums to recharge, each of which brings a coupon for the wheel. */
export default class ThanksFeedGetUI extends Component {
  list!: RewardList;

  init(_page?: Component): void {}

  start(): void {
    this.draw();
    thanksFeedBackData.follow(this, () => this.draw());
    thanksFeedBackData.initData();
  }

  private draw(): void {
    const { told } = thanksFeedBackData;
    const [money] = [told.money ?? 0].map(commonUtil.moneyTransfer);
    this.list.renew({
      array: tasksTold(told).map(
        ({ id, parm, state }): RewardText => ({
          text: format(Lang[104175], money, commonUtil.moneyTransfer(parm)),
          progress: Lang[104212],
          state,
          claim: () => this.claim(id),
          // It may be claimed right after
          go: () => rechargeInfo.choseRecharge(undefined, () => thanksFeedBackData.initData()),
        }),
      ),
    });
  }

  private claim(id: number): void {
    act(
      this,
      {
        send: ['activitySpecialTurnTask', { id }],
        ok: () => {
          thanksFeedBackData.claimed(id);
          uicreator.showToast(Lang[104221]);
        },
        toasts: { [-1]: Lang[104215], [-2]: Lang[104216] },
      },
      id,
    );
  }
}
