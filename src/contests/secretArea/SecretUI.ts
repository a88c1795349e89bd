/*
 * Draws the player's run from `wildBossData.secretdata` and sends what the player does with it to
 * the server. `draw` works out the stages to show, keeps them in `shown` for `choose` and
 * `showRewards`, and ends by opening an offer of bonuses if there is one. `sweep` merges its
 * answer into the stored run and draws at once, while `reset` asks for the run anew. The panel of
 * bonuses has to call `chosen` when it closes, or no further offer opens.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import type { SecretAreaRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import type { Label } from '~/engine';
import type { AttributeRow } from '~/ui/kit/Attributes';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import ModePanel, { type Mode, state } from '../ModePanel';
import { resetObjection } from '../resets';
import type SecretStage from './SecretStage';
import { conditionText, type Run, type Stage, showBonuses, stagesOf } from './secretArea';

const RANKING = 12;
/** Stars from which an offer of bonuses opens by itself. */
const LEAST_STARS = 3;

/** The secret area: a run through groups of three stages, whose stars buy strength for the next ones. */
export default class SecretUI extends ModePanel {
  readonly mode: Mode = {
    title: 'common_mijing',
    slot: 13,
    shop: 11,
    state: state(['getSecretAreaInfo'], body => wildBossData.initsecretdata(body)),
  };

  best!: Label;
  total!: Label;
  usable!: Label;
  stages: SecretStage[] = [];
  condition!: Label;
  bonuses: AttributeRow[] = [];
  resets!: Label;
  private shown: Stage[] = [];
  private isChoosing = false;

  get run(): Run {
    return wildBossData.secretdata;
  }
  /** Every stage once, from the first to the last. */
  private get rows(): SecretAreaRow[] {
    // The table is narrowed to difficulty 1 so that a stage does not appear once per difficulty.
    // `choose` compares the length of this list with `curInstanceId`, so the ids have to run from
    // 1 without gaps.
    return Object.values(modelData.getAllSecretAreas() ?? {}).filter(({ difficulty }) => difficulty === 1);
  }
  private get allowed(): number {
    return Number(modelData.getVipItemByVipLv(gameRoleDataManager.roleVo.vipLv)?.secretAreaResetTimes ?? 0);
  }

  draw(): void {
    const { maxStar = 0, curStar = 0, usableStar = 0, curInstanceId = 0, resetCount = 0, prop } = this.run;
    this.best.string = String(maxStar);
    this.total.string = String(curStar);
    this.usable.string = String(usableStar);
    // More resets used than allowed must not show a negative number: 2 used of 1 gives 0/1.
    this.resets.string = format('可购买次数：%s/%s', Math.max(0, this.allowed - resetCount), this.allowed);

    this.shown = stagesOf(this.rows, this.run);
    // Stages not yet passed count as 0, so stars of 3 and 2 with one stage open give 5.
    // `SecretTakeLookUI` shows this sum.
    wildBossData.newNewStar = this.shown.reduce((sum, { stars = 0 }) => sum + stars, 0);
    // Stays undefined once the last stage is passed; then no stage gets the frame and the
    // condition says 通关啦.
    const next = this.shown.find(({ row }) => row.instanceId === curInstanceId + 1);
    this.stages.forEach((stage, i) => {
      const shown = this.shown[i];
      stage.node.active = !!shown;
      if (shown) stage.show(shown, shown === next);
    });
    this.condition.string = next ? conditionText(next.row) : '通关啦';
    showBonuses(this.bonuses, prop);
    this.offer();
  }

  /** Lets the player choose one of the bonuses on offer. */
  private offer(): void {
    const { buffIds = [], usableStar = 0, prop } = this.run;
    // `draw` runs again while the panel of bonuses is open, and `isChoosing` keeps a second one
    // from opening. A 0 among the ids means that nothing is on offer, as after a purchase. With 2
    // usable stars nothing opens, with 3 it does.
    if (this.isChoosing || !buffIds.length || buffIds.includes(0) || usableStar < LEAST_STARS) return;
    this.isChoosing = true;
    uicreator.showSecretAddPanel(this, buffIds, usableStar, prop ?? {});
  }
  /** The panel of bonuses is closed. */
  chosen(): void {
    this.isChoosing = false;
  }

  /**
   * After stage 3 of 6 a tap on stage 4 opens it, and a tap on 5 or 6 does nothing. Once stage 6
   * is passed, a tap on any place gives the toast.
   */
  choose(_touch: unknown, place: number): void {
    const { curInstanceId = 0 } = this.run;
    const row = this.shown[place]?.row;
    if (curInstanceId >= this.rows.length) uicreator.showToast('通关啦');
    else if (row?.instanceId === curInstanceId + 1) uicreator.showSecretChoosePanel(row, this);
  }

  sweep(): void {
    act(this, {
      send: ['moppingSecretArea'],
      ok: ({ rewardList, ...passed }) => {
        // A sweep after a reset starts low, so the best is kept: 14 before and 9 now stays 14.
        const maxStar = Math.max(this.run.maxStar ?? 0, passed.curStar);
        // The answer leaves out what a finished group offers: that is asked for, and an older offer is void
        Object.assign(wildBossData.secretdata, passed, { maxStar, buffIds: [] });
        uicreator.showToast('扫荡成功');
        // The panel may have been closed while the rewards were showing, hence the check before
        // asking.
        globalManager.receiveAndShow(rewardList, false, () => this.isValid && this.ask());
      },
      redraw: () => this.draw(),
      toasts: { [-1]: '当前没有可扫荡的关卡' },
    });
  }

  reset(): void {
    const { curInstanceId, resetCount = 0 } = this.run;
    // A run that has passed no stage has nothing to reset, and this is told before the number of
    // resets is looked at.
    const objection = curInstanceId ? resetObjection(resetCount, this.allowed, true) : '当前不需要重置';
    if (objection) {
      uicreator.showToast(objection);
      return;
    }
    // Handed to the confirming panel as a function, so the request goes out when the player agrees
    // and not before.
    const send = () =>
      act(this, {
        send: ['resetSecretArea'],
        ok: () => uicreator.showToast('重置成功'),
        redraw: () => this.ask(),
        toasts: { [-1]: '当前不需要重置', [-1000]: '重置所需钻石不足' },
      });
    uicreator.showKillGeneralSurePanel(this, resetCount, this.allowed, send, true);
  }

  showRanking(): void {
    act(this, {
      send: ['getRankInfo', { type: RANKING }],
      ok: body => uicreator.showSecretRankUI(body, this.run.maxStar ?? 0, this),
    });
  }
  showRewards(): void {
    // Before the first `draw` there is no stage to take the group from, and the tap does nothing.
    const group = this.shown[0]?.row.group;
    if (group) uicreator.showSecretTakeLookUI(this, group);
  }
}
