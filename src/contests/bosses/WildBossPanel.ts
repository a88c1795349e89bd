/*
 * Shows a single wild boss in its own window, counts down its hold and its escape, and runs the
 * challenge. init is used for opening and for each renewal, so every new record takes the same
 * path: store it, register with the list through the cell, draw. When a clock runs out or a battle
 * ends, the window brings itself up to date first and then has the list ask the server.
 */
import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import { type Button, Component, type Label, type ProgressBar, type Sprite } from '~/engine';
import type { WildBossVO } from '~/net/messages.generated';
import { countDown } from '~/ui/kit/countDown';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import type BossFigure from './BossFigure';
import { challengeToasts, Fate, fateOf, HOLD, inText, isForVip, objectionTo, titleOf } from './fieldBosses';
import type WildBossItem from './WildBossItem';

/**
 * Results of a failed challenge after which the boss is marked as killed.
 */
const OVER = [-1, -2];

/** One wild boss: who holds it, for how long, what it drops, and the challenge. */
export default class WildBossPanel extends Component {
  title!: Label;
  boss!: BossFigure;
  life!: ProgressBar;
  lifeText!: Label;
  mark!: Sprite;
  owner!: Label;
  held!: Label;
  escape!: Label;
  cost!: Label;
  sure!: RewardStrip;
  rare!: RewardStrip;
  challenge!: Button;

  info!: WildBossVO;
  private cell?: WildBossItem;
  private clocks: (() => void)[] = [];

  init(info: WildBossVO, cell?: WildBossItem): void {
    this.info = info;
    this.cell = cell;
    cell?.follow(this);
    this.draw();
  }

  /** Somebody may have taken it, or lost it. */
  renew(bosses: readonly WildBossVO[]): void {
    const info = bosses.find(({ bossId }) => bossId === this.info.bossId);
    if (info) this.init(info, this.cell);
  }

  private get row() {
    return modelData.getWildBosssById(this.info.bossId);
  }

  private draw(): void {
    // Old clocks are stopped before anything else, even before the check for a row. init may have
    // brought a new record, and its times must not compete with the earlier ones for the same
    // labels.
    for (const stop of this.clocks.splice(0)) stop();
    const { info, row } = this;
    if (!row) return;
    info.status = fateOf(info, timeUtil.getCurTime());
    const { status, occupyTime, ranawayTime } = info;
    const lives = status < Fate.Killed;
    this.title.string = titleOf(row);
    this.boss.show(row.showHero);
    // The bar takes the exact share while the text is rounded down: 999 of 1000 shows 99%, so 100%
    // means untouched. 0/0 counts as 0.
    const share = info.bossHP / info.bossHPMax || 0;
    this.life.progress = share;
    this.lifeText.string = `${Math.floor(100 * share)}%`;
    this.mark.setFrame(
      'tavrin_wildboss',
      lives ? '' : status === Fate.Killed ? 'wildboss_kill' : 'wildboss_away',
    );
    this.cost.string = lives ? String(row.cost) : '-';
    this.challenge.interactable = lives;
    this.sure.show(row.reward);
    this.rare.show(row.reward2);

    const hasOwner = !!info.occupyUserName && status !== Fate.Gone;
    this.owner.string = hasOwner ? info.occupyUserName : '-';
    this.owner.node.color = hasOwner ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_WHITE;
    this.held.node.active = lives && occupyTime > 0;
    this.escape.node.color = lives ? ColorType.TAVRIN_WHITE : ColorType.TAVRIN_RED;
    if (!lives) this.escape.string = status === Fate.Killed ? '已死亡' : '已逃跑';
    // The window is redrawn at once, as fateOf needs only the clock. The list is asked with a
    // delay of 1, not in the same moment.
    const over = () => {
      this.draw();
      this.scheduleOnce(() => this.tellList(), 1);
    };
    // occupyTime is the start of the hold, so HOLD is added to get its end, whereas ranawayTime is
    // already an end. A time of 0 means there is nothing to count.
    if (lives && occupyTime > 0)
      this.count(this.held, occupyTime + HOLD, left => format('(%s秒)', left), over);
    if (lives && ranawayTime > 0) this.count(this.escape, ranawayTime, inText, over);
  }

  private count(label: Label, until: number, text: (left: number) => string, over: () => void): void {
    const tell = (left: number) => {
      label.string = text(left);
    };
    this.clocks.push(countDown(this, until, tell, over));
  }

  /**
   * The cell may have gone while this window stayed open; then there is no list to tell.
   */
  private tellList(): void {
    if (this.cell?.isValid) this.cell.refresh();
  }

  change(): void {
    const { info, row } = this;
    const { userId, vipLv } = gameRoleDataManager.roleVo;
    if (!row) return;
    const { occupyUserId: targetUserId } = info;
    // Without a holder, or with the player himself as holder, the fight is against the boss;
    // otherwise it is against the holder, whose id is sent along.
    const isRival = !!targetUserId && targetUserId !== userId;
    playBattle(this, {
      check: () => {
        const objection = objectionTo(info.status, '纹章背包空间不足，请先清理背包，以免不能获得掉落物品');
        // General objections come first, and the VIP level is looked at only when there are none.
        // undefined lets the battle start.
        if (objection !== undefined) return objection;
        return isForVip(row) && vipLv < row.vip ? 'VIP等级不足' : undefined;
      },
      send: ['wildBossFight', { bossId: info.bossId, targetUserId }],
      as: () => ({
        fightType: isRival ? FightType.FIGHT_TYPE_WILD_BOSS_SYS : FightType.FIGHT_TYPE_WILD_BOSS,
      }),
      ended: ({ bossInfo }) => {
        // The reply may carry the boss as it is after the battle. It is drawn only if the window
        // is still open, but the list is told in either case.
        if (this.isValid && bossInfo) this.init(bossInfo, this.cell);
        this.tellList();
      },
      failed: result => {
        // Other failures leave the record as it is. For -1 and -2 the record is marked even if the
        // window has closed, and the list asks for the current state.
        if (!OVER.includes(result)) return;
        info.status = Fate.Killed;
        if (this.isValid) this.draw();
        this.tellList();
      },
      toasts: challengeToasts('已经占领其他BOSS', '战斗CD中'),
    });
  }
}
