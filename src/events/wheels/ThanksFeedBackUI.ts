import { hasCoupon, isWon, prizesTold } from '~/data/events/thanks';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import { lapBeats } from '~/data/kit/beats';
import { dateAt } from '~/data/kit/days';
import activeData from '~/data/stores/activeData';
import type { Button, Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type LightRing from '~/ui/kit/LightRing';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage, { type Followed } from '../hub/TabPage';
import thanksFeedBackData from './thanksFeedBackData';

const EVENT = 68;

/** A wheel of eight prizes, each of which is won once; recharging brings coupons for it. */
export default class ThanksFeedBackUI extends TabPage {
  ring!: LightRing;
  end!: Label;
  coupons!: Label;
  turnButton!: Button;
  turnDot!: Node;
  taskDot!: Node;
  protected override readonly rules = [
    '1. 开服15天后，感恩转盘开启，每期2天。',
    '2. 每期有8份奖品，每份只能抽中一次，最多可转8次。',
    '3. 完成充值任务可领取感恩券，首次充值任意金额即可获得1张。',
    '4. 每期结束后，充值任务和感恩券都会清空。',
    '5. 转中各份奖品的概率见“概率”，抽中的奖品不再出现。',
  ].join('\n');

  protected override get store(): Followed {
    return thanksFeedBackData;
  }

  override start(): void {
    super.start();
    thanksFeedBackData.initData();
  }

  protected draw(): void {
    const { told } = thanksFeedBackData;
    const { times = 0 } = told;
    const end = activeData.getInfoByType(EVENT)?.endTime;
    const date = end && dateAt(end);
    this.end.string = date ? format(Lang[105343], date.month, date.day) : Lang[100077];
    this.coupons.string = `${Lang[104212]} ${times}/1`;
    this.coupons.node.color = times ? ColorType.TAVRIN_WHITE : ColorType.TAVRIN_RED;
    this.turnButton.isIdle = !times;
    this.turnDot.active = times > 0;
    this.taskDot.active = hasCoupon(told);
    if (isPlaying(this)) return;
    this.ring.show(
      prizesTold(told).map(({ id, num }, i) => ({
        id,
        count: num > 1 ? num : undefined,
        grey: isWon(told, i),
      })),
    );
    this.ring.light();
  }

  btn_chouJiang(): void {
    act(this, {
      check: () => (isPlaying(this) ? '' : thanksFeedBackData.told.times ? undefined : Lang[104207]),
      send: ['activitySpecialTurn'],
      ok: ({ index, itemVoList }) => {
        playThen(
          this,
          done => this.ring.run(lapBeats(this.ring.faces.length, index), done),
          () => {
            if (this.node.live) this.draw();
            globalManager.receiveAndShow(itemVoList);
          },
        );
        // At once: what is told while the wheel turns knows of it already
        thanksFeedBackData.won(index);
      },
      failed: () => thanksFeedBackData.initData(),
      toasts: { [-1]: Lang[104209], [-2]: Lang[104210], [-3]: Lang[104211], other: Lang[104208] },
    });
  }

  btn_getTimes(): void {
    if (isPlaying(this)) uicreator.showToast(Lang[104280]);
    else uicreator.showThanksFeedGetUI(this);
  }

  /** The chance of each prize. */
  btn_gaiLv(): void {
    const odds = prizesTold(thanksFeedBackData.told);
    uicreator.showHowToPlay2(
      odds.map(({ id, num, chance }) => `${infoOf(id)?.name}x${num}　${chance.toFixed(2)}%`).join('\n'),
    );
  }
}
