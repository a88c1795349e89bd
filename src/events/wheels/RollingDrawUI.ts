import { MOST_DRAWS } from '~/data/draws';
import globalManager from '~/data/globalManager';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import type DrawButton from '~/draws/DrawButton';
import { Component } from '~/engine';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import { firstShort } from '~/ui/kit/costs';
import type { GameLog } from '~/ui/kit/GameLog';
import type ItemFace from '~/ui/kit/ItemFace';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type TimeLine from '~/ui/kit/TimeLine';
import { thingsOf } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import rollingDrawData from './rollingDrawData';

/** A hunt for treasures: great ones are shown off, who draws often opens boxes, and each draw brings something for a shop. */
export default class RollingDrawUI extends Component {
  time!: TimeLine;
  great!: RewardStrip;
  prizes: ItemFace[] = [];
  log!: GameLog;
  boxes!: BoxBar;
  one!: DrawButton;
  ten!: DrawButton;

  start(): void {
    this.draw();
    rollingDrawData.follow(this, () => this.draw());
    rollingDrawData.load();
    // It brings a free draw
    onNewDay(this, () => rollingDrawData.load());
  }

  private draw(): void {
    const { type, showBigReward, showItems, score, boxes, wins } = rollingDrawData;
    this.time.of(activeData.getInfoByType(type));
    this.great.show(showBigReward);
    const things = thingsOf(showItems.join());
    this.prizes.forEach((face, i) => void face.show(things[i]));
    this.log.show(wins);
    // Each opens its own panel
    this.boxes.show(
      score,
      boxes.map(box => ({ ...box, rewards: undefined })),
    );
    const { cost } = rollingDrawData.terms(1);
    this.one.show(Lang[100535], cost, !cost.num);
    this.ten.show(Lang[100533], rollingDrawData.terms(MOST_DRAWS).cost);
  }

  drawOne(): void {
    this.rollingrolling(1);
  }
  drawTen(): void {
    this.rollingrolling(MOST_DRAWS);
  }

  private rollingrolling(count: number): void {
    const { type } = rollingDrawData;
    act(this, {
      check: () => (firstShort([rollingDrawData.terms(count).cost]) ? Lang[100324] : undefined),
      send: ['activityRecruitLuckDraw', { type, ten: Number(count > 1) }],
      toasts: { [-3]: Lang[100077], [-4]: Lang[100458], [-1000]: Lang[100324] },
      ok: ({ itemVoList }) => {
        globalManager.receiveNoShow(itemVoList);
        rollingDrawData.addScore(count);
        rollingDrawData.load();
        const again = {
          expend: rollingDrawData.onceExpend * count,
          des: Lang[count > 1 ? 100456 : 100457],
          terms: () => rollingDrawData.terms(count),
        };
        uicreator.showGetItemPanel(itemVoList, again, () => {
          if (this.isValid) this.rollingrolling(count);
        });
      },
    });
  }

  boxOpenBtn(index: number): void {
    uicreator.showRollingDrawBoxUI(index, this);
  }

  showShop(): void {
    uicreator.showRollingDrawShopUI(undefined, this);
  }

  showDesc(): void {
    uicreator.showHowToPlay2(
      [
        '1. 每寻宝一次获得1积分，积分达到要求即可开启宝箱。',
        '2. 每次寻宝另得一枚寻宝罗盘，可在商店兑换奖品。',
        '3. 活动结束后积分清空。',
        '4. 各奖品概率：',
        ...rollingDrawData.odds,
      ].join('\n'),
    );
  }
}
