/*
 * Shows a boss who can be fought once enough has been recharged, and starts the fights. All that
 * is drawn comes from `festivalData.boss`, whose state decides between the recharge button, the
 * fight button and its dot. Nothing is worked out here about what a fight leaves: when it ends or
 * fails, the server is asked again.
 */
import { FESTIVAL } from '~/data/events/festival';
import { Claim } from '~/data/kit/ladder';
import { keepUpToDate } from '~/data/payments';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import type { Button, Label, Node, ProgressBar } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { showHero } from '~/ui/kit/showHero';
import { thingsOf } from '~/ui/kit/things';
import { yuan } from '~/ui/kit/yuan';
import { fillTo } from '~/ui/motion/feel';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import festivalData from './CrossActivityData';

/** Chances are told in thousandths. */
const PERCENT = 10;

/** A boss for who has recharged enough: what a fight leaves of his life stays for the next one. */
export default class CrossActivityVipBossUI extends TabPage {
  hero!: Node;
  life!: ProgressBar;
  lifeText!: Label;
  drops!: RewardStrip;
  paid!: Label;
  rechargeButton!: Node;
  fightButton!: Button;
  fightDot!: Node;

  protected override get store() {
    return festivalData;
  }

  override start(): void {
    super.start();
    keepUpToDate(this, () => festivalData.initData());
  }

  protected draw(): void {
    const { row, state, paid, life, most } = festivalData.boss;
    showHero(this.hero, row?.showHero, { size: 1.1 });
    this.lifeText.string = `${convertMoneyNum2Str(life)}/${convertMoneyNum2Str(most)}`;
    // Without a maximum, as before the first answer, the bar stands at 0; dividing would give no
    // number.
    fillTo(this.life, most ? life / most : 0);
    // The chances stand in the same order as the rewards and are matched by place: `1000|255`
    // gives 100% and 25.5%. A reward without a chance shows 0%. The percentage takes the place of
    // the reward's own name.
    const chances = (row?.probability ?? '').split('|').map(Number);
    this.drops.show(
      thingsOf(row?.rewardShow ?? '').map((thing, i) => ({
        ...thing,
        name: `${(chances[i] ?? 0) / PERCENT}%`,
      })),
    );
    const isPaid = state !== Claim.Below;
    this.paid.string = `${commonUtil.moneyTransfer(paid)}/${yuan(row?.needMoney ?? 0)}`;
    this.paid.node.color = isPaid ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    this.rechargeButton.active = !isPaid;
    this.fightButton.node.active = isPaid;
    // A beaten boss keeps the button in sight but idle; the recharge button returns only when the
    // state is below the need.
    this.fightButton.isIdle = state === Claim.Taken;
    this.fightDot.active = state === Claim.Ready;
    // Where the festival is over, the page closes here
    this.time?.of(activeData.getInfoByType(FESTIVAL), 'left', () => this.fatherUI?.onclose());
  }

  recharge(): void {
    rechargeInfo.choseRecharge();
  }

  fight(): void {
    // The life is taken before the fight, as the result is measured against it.
    const { row, state, life } = festivalData.boss;
    if (!row || state === Claim.Taken) {
      uicreator.showToast('至尊boss已全部击杀，敬请期待下期活动');
      return;
    }
    playBattle(this, {
      send: ['activityCrossBossFight', { bossId: row.id }],
      // The result tells the share: all of it, when nothing was left
      ok: body => {
        // With 500 life left, damage of 620 sets the share to 1. Damage of 300 leaves the share as
        // the server told it.
        if (body.damage >= life) body.percent = 1;
      },
      failed: () => festivalData.initData(),
      ended: () => festivalData.initData(),
    });
  }
}
