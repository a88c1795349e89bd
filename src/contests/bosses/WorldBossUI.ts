/*
 * Shows the world boss and lets the player attack, revive, buy a damage bonus and claim the
 * reward. The server's record lands in body; draw derives the phase from it and the current time,
 * then sets up the parts that belong to that phase. The panel keeps itself current in two ways: it
 * asks the server again after ten seconds or less, and countdowns redraw it when a phase or a rest
 * ends. Successful purchases and claims are written into body at once, so the display doesn't wait
 * for the next answer.
 */
import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import type { Button, Label, Node, ProgressBar } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type { RewardBox } from '~/ui/kit/BoxBar';
import { writePrice } from '~/ui/kit/costs';
import { countDown } from '~/ui/kit/countDown';
import { playBattle } from '~/ui/kit/playBattle';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import ModePanel, { type Mode, state } from '../ModePanel';
import rankMainData from '../rankMainData';
import type BossFigure from './BossFigure';
import { bossLife } from './bossLife';
import type WorldBossItem from './WorldBossItem';
import { phaseOf, readyAt, shareText, type WorldBoss } from './worldBoss';

const SLOT = 7;
const PLACES = 10;
/** Seconds between two looks: others fight the boss, too. */
const LOOK = 10;
const RULES = [
  '1.世界BOSS每天12:30、20:00开启，挑战持续15分钟',
  '2.活动期间全部玩家可进行挑战，每次挑战都可获得魔魂奖励',
  '3.魔魂可用于在魔魂商店购买道具',
  '4.世界BOSS被击杀后，全部玩家都可领取BOSS奖励，持续2小时，超时则无法再领取',
  '5.对BOSS伤害前10的玩家，可额外获得排行奖励，活动结束后邮件发放',
].join('\n');

/** The boss that everybody fights together, twice a day. The panel follows its phases by itself. */
export default class WorldBossUI extends ModePanel {
  /** Of the boss while it can be fought, and after it was killed in that time. */
  life!: ProgressBar;
  lifeText!: Label;
  lifeNode!: Node;
  endTime!: Label;
  boss!: BossFigure;
  /** Stands there while the boss is away. */
  painting!: Node;
  best!: Label;
  /** Until the boss comes. */
  nextNode!: Node;
  nextTime!: Label;
  announced!: Node;
  hours!: Label;
  attack!: Node;
  challenge!: Label;
  restTime!: Label;
  bonus!: Label;
  inspire!: Button;
  /** Beside the price; there is none once the bonus can't grow. */
  coin!: Node;
  price!: Label;
  reward!: Node;
  box!: RewardBox;
  claimButton!: Node;
  claimLine!: Node;
  claimTime!: Label;
  list!: tableView<WorldBossItem>;
  ownRank!: Label;
  ownShare!: Label;

  body!: WorldBoss;
  private clocks: (() => void)[] = [];

  get mode(): Mode {
    return {
      title: 'common_boss',
      slot: SLOT,
      shop: 6,
      state: state(
        ['getWorldBossInfo'],
        body => {
          this.body = body;
          gameContext.mainCity?.MainTimeManager?.doWorldBoss?.(body);
        },
        { closes: true },
      ),
    };
  }

  start(): void {
    const times = String(modelData.getConfigById(10_064)?.value ?? '').split('|');
    this.hours.string = format('每天%s,%s 开启', ...times);
    super.start();
  }

  draw(): void {
    const { body } = this;
    const now = timeUtil.getCurTime();
    const phase = phaseOf(body, now);
    const isFight = phase.name === 'fight';
    const isKilled = phase.name === 'killed';
    const isAway = phase.name === 'waiting';
    // splice(0) empties the list while handing out its stop functions. Without this, a redraw
    // would leave the old countdowns writing to the same labels and calling draw again.
    for (const stop of this.clocks.splice(0)) stop();

    // Ten rows whatever the length of the ranking: with three fighters, entries 3 to 9 are
    // undefined and are drawn as free places.
    const array = Array.from({ length: PLACES }, (_, i) => body.rankList[i]);
    this.list.renew({ array, life: body.maxHP });
    this.ownRank.string = format('我的排名:%s', body.rank > 0 ? body.rank : '-');
    this.ownShare.string = format('伤害占比:%s', shareText(body.damage, body.maxHP));

    const row = modelData.getWorldBosssInfoById(body.bossId);
    if (row) this.boss.show(row.showHero);
    this.boss.node.active = isFight || phase.name === 'soon';
    this.painting.active = isAway;
    this.best.string = body.rankList[0] ? format('伤害最高：%s', body.rankList[0].name) : '无人挑战';
    // A boss killed 300 seconds into a fight of 900 keeps its empty bar and the end time for the
    // remaining 600; after that the time of the next boss takes their place.
    this.lifeNode.active = isFight || (isKilled && phase.isFightTime);
    this.nextNode.active = !this.lifeNode.active;
    this.attack.active = isFight;
    this.reward.active = isKilled;
    // Hidden in a fight and while a reward waits; once that is taken, it shows again though the
    // phase is still killed.
    this.announced.active = !isFight && (!isKilled || body.rewardFlag > 0);

    if (this.lifeNode.active) {
      this.showLife();
      this.clock(this.endTime, phase.until);
    } else this.clock(this.nextTime, body.nextTime);
    if (isFight) this.showAttack(now);
    if (isKilled) this.showReward(phase.claimEnd);
    const left = phase.until - now;
    // Just before the start the look falls on the start itself: with 4 seconds left it comes after
    // 4, not 10.
    this.askLater(phase.name === 'soon' ? Math.min(LOOK, left) : LOOK);
    // While the boss is due, a redraw of the same record would find the same phase, so a fresh
    // answer has to bring the fight. The other phases can end by the clock alone.
    if (phase.name !== 'soon')
      this.clocks.push(
        countDown(
          this,
          phase.until,
          () => {},
          () => this.draw(),
        ),
      );
  }

  private clock(label: Label, until: number, then?: () => void): void {
    const tell = (left: number) => {
      label.string = timeUtil.second2Str(left, true);
    };
    this.clocks.push(countDown(this, until, tell, then));
  }

  private showLife(): void {
    const { curHP, maxHP } = this.body;
    // Damage beyond the last life point must not make the bar negative. Four decimals of the share
    // are two of the percentage: 1 of 3 gives 0.3333 and 33.33%.
    const share = Number((Math.max(0, curHP) / maxHP).toFixed(4));
    this.life.progress = share;
    this.lifeText.string = `${(100 * share).toFixed(2)}%`;
  }

  private showAttack(now: number): void {
    const ready = readyAt(this.body, now);
    const isResting = ready > now;
    this.challenge.string = isResting ? '复活' : '挑战';
    this.restTime.node.active = isResting;
    if (isResting) this.clock(this.restTime, ready, () => this.draw());
    this.showBonus();
  }

  private showBonus(): void {
    const bonus = this.body.inspireTimes * configured(10_068);
    this.bonus.string = format('伤害+%s%', bonus.toFixed(2));
    const { nextPrice } = this;
    writePrice(this.price, nextPrice);
    this.coin.active = nextPrice !== undefined;
    this.inspire.isIdle = !this.coin.active;
  }

  private get nextPrice(): number | undefined {
    // The purchases made so far are the index of the next price: with 20 and 40 as the first
    // entries, one purchase leads to 40. Past the end it is undefined, which hides the coin and
    // makes btn_comeOn refuse.
    return readPrices(modelData.getConfigById(10_067)?.value)[this.body.inspireTimes];
  }

  private showReward(until: number): void {
    const isTaken = this.body.rewardFlag > 0;
    this.box.show(isTaken ? Claim.Taken : Claim.Ready, 4);
    this.box.tapped = isTaken ? undefined : () => this.btn_GetAward();
    this.claimButton.active = this.claimLine.active = !isTaken;
    if (!isTaken) this.clock(this.claimTime, until);
  }

  btn_challenge(): void {
    if (!this.body || gameContext.mainCity?.checkIsFighting?.()) return;
    if (readyAt(this.body, timeUtil.getCurTime()) > timeUtil.getCurTime()) {
      uicreator.showWorldBossAliveUI(this, this.body.times);
      return;
    }
    playBattle(this, {
      send: ['worldBossFight'],
      as: bossLife,
      // It came or went meanwhile
      failed: result => {
        if (result === -2) this.ask();
        else if (this.isValid) gameContext.closePanel(this.node);
      },
      ended: () => {
        if (this.isValid) this.ask();
      },
    });
  }

  /** The next attack is free at once. */
  revived(): void {
    // A last attack at 0 puts the end of the rest far into the past. The count goes up as well,
    // since the next revival is priced by it.
    Object.assign(this.body, { lastFightTime: 0, times: this.body.times + 1 });
    this.draw();
  }

  btn_comeOn(): void {
    if (!this.body) return;
    // Kept from before the request: ok raises inspireTimes, after which nextPrice already means
    // the following purchase, while the toast has to name what was paid.
    const price = this.nextPrice;
    act(this, {
      check: () => {
        if (price === undefined) return '鼓舞已经达到最大值';
        return gameRoleDataManager.roleVo.gold < price ? Lang[100324] : undefined;
      },
      send: ['buyWorldBossInspire'],
      ok: () => {
        this.body.inspireTimes++;
        // Short, since it lies over the next price
        uicreator.showToast(format('花费了%s钻石，获得对世界BOSS的5%伤害加成！', price!), 1);
      },
      redraw: () => this.showBonus(),
      toasts: { [-2]: '购买次数已满，无需购买' },
    });
  }

  btn_GetAward(): void {
    act(this, {
      send: ['getWorldBossRewrad'],
      ok: ({ itemVoList }) => {
        globalManager.receiveAndShow(itemVoList);
        // Marked locally, so that the redraw takes away the claim button and the tap on the box
        // without a new look.
        this.body.rewardFlag = 1;
        const clock = gameContext.mainCity?.MainTimeManager;
        if (clock) clock.isBossAward = false;
        rankMainData.refresh(SLOT, true);
      },
      redraw: () => this.draw(),
    });
  }

  btn_detial(): void {
    uicreator.showHowToPlay(RULES);
  }
  btn_award(): void {
    if (this.body) uicreator.showWorldBossAwardUI(this.body);
  }
  btn_killAward(): void {
    this.preview('reward3', '击杀奖励');
  }
  btn_serverAward(): void {
    this.preview('reward2', '全服奖励');
  }
  private preview(column: 'reward2' | 'reward3', title: string): void {
    // Before the first answer there is no body, so row is empty and nothing opens.
    const row = this.body && modelData.getWorldBosssInfoById(this.body.bossId);
    if (row) uicreator.showFutureAward(row[column].split(','), title, 4, undefined, true);
  }
}
