/*
 * Fills one cell of the list of bosses fought for across servers, and starts the challenge
 * straight from it. init takes the entry at its index and draws all of it in one pass. A boss
 * without life, on a level the player has reached, also gets a countdown, and when that ends the
 * panel is asked for fresh data. The battle is run on behalf of the panel, since the cell may be
 * given another entry at any moment.
 */
import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import type { Label, Node, ProgressBar, Sprite } from '~/engine';
import { countDown } from '~/ui/kit/countDown';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import type BossFigure from './BossFigure';
import { bossLife } from './bossLife';
import type CrossServerWildbossUI from './CrossServerWildbossUI';
import { challengeToasts, clockText, Fate, type Listed, objectionTo, titleOf } from './fieldBosses';

const RARE_SHOWN = 3;
/** The server's clock may be behind: it isn't asked again at once. */
const PAUSE = 5;

/** A boss between the servers, with its own challenge. */
export default class CrossServerWildbossItem extends viewCell {
  ground!: Sprite;
  boss!: BossFigure;
  title!: Label;
  mark!: Sprite;
  owner!: Label;
  share!: Label;
  life!: ProgressBar;
  lifeText!: Label;
  rare!: RewardStrip;
  attackButton!: Node;
  revival!: Node;
  revivalTime!: Label;
  level!: Label;
  listed?: Listed;
  private panel?: CrossServerWildbossUI;
  private stop?: () => void;

  init(index: number, { array, fatherUI }: ListData<Listed> & { fatherUI: CrossServerWildbossUI }): void {
    // The clock of the entry shown before is stopped first, even if the new index holds nothing.
    // Otherwise it would go on writing into the revival label of a different boss.
    this.stop?.();
    this.stop = undefined;
    this.listed = array[index];
    this.panel = fatherUI;
    this.node.active = !!this.listed;
    if (!this.listed) return;
    const { boss, row } = this.listed;
    const isOpen = gameRoleDataManager.roleVo.level >= row.openLevel;
    const lives = boss.bossHP > 0;
    this.ground.setPicture(`bg/wildboss_Bg/wildboss_BG${row.backGround}`);
    this.boss.show(row.showHero);
    this.title.string = titleOf(row);
    this.title.node.color = isOpen ? ColorType.TAVRIN_YELLOW : ColorType.TAVRIN_RED;
    this.mark.setFrame(
      'tavrin_wildboss',
      boss.status === Fate.Killed ? 'wildboss_killed' : 'wildboss_havefresh',
    );
    this.level.node.active = !isOpen;
    this.level.string = format('%s级开启', row.openLevel);
    this.attackButton.active = isOpen && lives;
    this.revival.active = isOpen && !lives;

    const server = uiUtils.getServerInfoById(boss.occupyServerId).name;
    this.owner.string = boss.occupyUserName ? format('(%s)%s', server, boss.occupyUserName) : '-';
    this.share.string = boss.occupyUserName ? `(${(100 * boss.occupyHpPercent).toFixed(1)}%)` : '';
    // `|| 0` turns the NaN of 0/0 into an empty bar. Bar and text share the rounded value, so they
    // agree: 1234 of 10000 gives 0.123 and "12.3%".
    const share = Math.min(1, Number((boss.bossHP / boss.bossHPMax || 0).toFixed(3)));
    this.life.progress = share;
    this.lifeText.string = `${(100 * share).toFixed(1)}%`;
    this.rare.show(row.reward2.split(',').slice(0, RARE_SHOWN).join(','));
    if (this.revival.active) this.awaitRevival(boss.nextTime);
  }

  private awaitRevival(at: number): void {
    const tell = () => {
      this.revivalTime.string = clockText(Math.max(0, Math.ceil(at - timeUtil.getCurTime())));
    };
    // The wait lasts at least PAUSE: with `at` 2 ahead, or already past, refresh still comes at
    // now + 5. The text meanwhile stays at zero, because `tell` works with the real `at` and
    // clamps it.
    this.stop = countDown(this, Math.max(at, timeUtil.getCurTime() + PAUSE), tell, () => this.refresh());
  }

  refresh(): void {
    if (this.panel?.isValid) this.panel.ask();
  }

  showPanel(): void {
    if (!this.listed) return;
    const { boss, row } = this.listed;
    if (gameRoleDataManager.roleVo.level < row.openLevel) uicreator.showToast('等级不足');
    else uicreator.showCrossServerWildbossPanel(boss);
  }

  /**
   * Boss, target and panel are taken out here, before the battle, so the callbacks don't depend on
   * what the cell shows later. A holder who is the player himself is no rival.
   */
  btn_atk(): void {
    const { listed, panel } = this;
    if (!listed || !panel) return;
    const { boss } = listed;
    const { occupyUserId: targetUserId } = boss;
    const isRival = !!targetUserId && targetUserId !== gameRoleDataManager.roleVo.userId;
    const refresh = () => {
      if (panel.isValid) panel.ask();
    };
    // By the panel: the cell may show another boss when the battle is over
    playBattle(panel, {
      check: () => objectionTo(boss.status, '纹章背包空间不足,请先清理背包，以免不能获得掉落物品'),
      send: ['crossWildBossFight', { bossId: boss.bossId, targetUserId }],
      // Against a rival only the type of fight is set. Against the boss itself the fields that
      // bossLife draws from the reply are added.
      as: body =>
        isRival
          ? { fightType: FightType.FIGHT_TYPE_WILD_BOSS_SYS }
          : { fightType: FightType.FIGHT_TYPE_WILD_BOSS_CROSS, ...bossLife(body) },
      ended: refresh,
      failed: result => {
        if (result === -1 || result === -2) refresh();
      },
      toasts: challengeToasts('您已经占领了一个BOSS', 'Boss战斗中，请稍后再试'),
    });
  }
}
