/*
 * Shows a ladder of bosses one stage at a time and lets the member fight the first one he hasn't
 * beaten. The reply to `getCorpsBossInfo` goes to `legionData` and sets `tarPassId`, and `draw`
 * fills the panel from these two. The arrows only move `tarPassId` and draw again, with no
 * request. A battle asks for the state anew whether it ended or failed, and that moves the panel
 * on to the next stage after a win.
 */
import type BossFigure from '~/contests/bosses/BossFigure';
import ModePanel, { state } from '~/contests/ModePanel';
import modelData from '~/data/modelData';
import type { CorpsBossRow } from '~/data/rows';
import legionData from '~/data/stores/legionData';
import type { Button, Label, Node } from '~/engine';
import type PlayerRow from '~/ui/kit/PlayerRow';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { lookAtTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { bossOf } from './bosses';

const NO_LEGION = Lang[100100];
/** Above and below the boss's name. */
const EDGE = 16;

/** Bosses that each member beats alone, one after the other; who is first makes it easier for the rest. */
export default class LegionBosssUI extends ModePanel {
  readonly mode = {
    title: 'legion_boss',
    state: state(
      ['getCorpsBossInfo'],
      body => {
        legionData.corpsBossInfo = body;
        // With 3 stages beaten out of 10 it opens on stage 4. With all 10 beaten it stays on 10
        // instead of running past the last row.
        this.tarPassId = Math.min(body.myProgress + 1, this.rows.length);
      },
      { says: NO_LEGION },
    ),
  };

  stage!: Label;
  progress!: Label;
  bossName!: Label;
  plate!: Node;
  boss!: BossFigure;
  left!: Node;
  right!: Node;
  /** Whether somebody has made it easier. */
  mark!: Label;
  firstPassInfo!: Node;
  first!: PlayerRow;
  rewards!: RewardStrip;
  challenge_btn!: Button;
  challengeT!: Label;
  tarPassId = 1;

  private get rows(): CorpsBossRow[] {
    return Object.values(modelData.data?.CorpsBosss ?? {});
  }

  draw(): void {
    const { tarPassId, rows } = this;
    // Stages count from 1 and rows from 0. Without rows `tarPassId` becomes 0, the lookup gives
    // undefined, and the panel is left as it was.
    const row = rows[tarPassId - 1];
    if (!row) return;
    const { myProgress, corpsProgress, firstPlayerVoList } = legionData.corpsBossInfo;
    this.stage.string = format('第%s关', tarPassId);
    this.progress.string = format('公会今日已通关：%s', corpsProgress);
    // Spreading splits the name by code points, so a rare sign made of two units stays whole on
    // its line.
    this.bossName.string = [...row.name].join('\n');
    this.plate.height = this.bossName.node.height + 2 * EDGE;
    // Who has it in his name glows like a hero reborn once, the others like one reborn twice
    const reborn = row.name.startsWith(Lang[101672]) ? 1 : 2;
    this.boss.show(bossOf(row.bossTeamId), reborn);
    this.mark.string = tarPassId > corpsProgress ? '尚无人通关' : '首通增益：BOSS变弱';
    this.rewards.show(row.fixReward);
    // Before a stage that nobody has passed stands whoever came furthest
    const passed = Math.min(tarPassId, firstPlayerVoList.length);
    // On stage 5 with 3 entries `passed` is 3, and the third entry is shown with its own stage
    // number. An empty list gives index -1, so nobody is found and the strip is hidden.
    const passer = firstPlayerVoList[passed - 1];
    this.firstPassInfo.active = !!passer;
    if (passer) {
      const { userName: name, head, vipLv: vip, capacity: power } = passer;
      this.first.show({ name, head, vip, power, value: `首通第${passed}关` });
    }
    this.challengeT.string = tarPassId <= myProgress ? Lang[101671] : Lang[100854];
    // After 3 beaten stages only the fourth can be fought; stage 5 may be looked at, but its
    // button stays off.
    this.challenge_btn.interactable = tarPassId === myProgress + 1;
    this.left.active = tarPassId > 1;
    this.right.active = tarPassId < rows.length;
  }

  clickHandler(_touch: unknown, way: number): void {
    // There are no bounds here: it is `draw` that hides each arrow at its end of the ladder.
    this.tarPassId += way === 1 ? -1 : 1;
    this.draw();
  }

  lookAtFirst(): void {
    const { firstPlayerVoList: list } = legionData.corpsBossInfo;
    // Has to choose the same entry as `draw`, or the team opened would not be that of the player
    // shown.
    const passer = list[this.tarPassId - 1] ?? list.at(-1);
    if (passer) lookAtTeam(passer);
  }

  corpsBossFightRequest(): void {
    playBattle(this, {
      send: ['corpsBossFight'],
      // Others may have been there meanwhile
      ended: () => this.isValid && this.ask(),
      // The panel may be gone by the time the battle reports back, hence the check before asking.
      failed: () => this.isValid && this.ask(),
      toasts: { [-1]: NO_LEGION, [-2]: Lang[101674] },
    });
  }

  playDetial(): void {
    uicreator.showHowToPlay(Lang[101675] + Lang[101676] + Lang[101677]);
  }
}
