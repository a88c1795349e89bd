/*
 * Lets the player pick how hard to fight a stage, and shows what each way earns and which
 * condition applies. The pick goes to the server as a battle. Afterwards the panel closes, the
 * rewards are shown and the area asks for its new state.
 */
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import type { SecretAreaRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import type SecretUI from './SecretUI';
import { conditionOf, conditionText } from './secretArea';

/** A stage of the secret area can be fought in three ways; harder ones earn more stars. */
export default class SecretChoosePanel extends Component {
  title!: Label;
  condition!: Label;
  rewards: RewardStrip[] = [];
  private row!: SecretAreaRow;
  private area!: SecretUI;

  init(row: SecretAreaRow, area: SecretUI): void {
    Object.assign(this, { row, area });
    this.title.string = format('关卡%s-%s', row.instanceId, row.name);
    this.condition.string = conditionText(row);
    // Rows of the same stage fill the strips in their order; a row without a strip is passed over.
    modelData.getSecretAreasByInstanse(row.instanceId).forEach(({ bossReward }, i) => {
      // Only the first two rewards are shown: of "a,b,c" remains "a,b".
      this.rewards[i]?.show(bossReward.split(',').slice(0, 2).join(','));
    });
  }

  lineUp(): void {
    uicreator.showdoubtful();
  }

  /**
   * The difficulty comes with the tapped button and is sent unchanged.
   */
  fight(_touch: unknown, difficulty: number): void {
    const { area, row } = this;
    playBattle(this, {
      send: ['secretAreaFight', { difficulty }],
      ok: () => {
        // The battle's end shows as many stars, and what they were won for
        Object.assign(wildBossData, { difficulty, condition: conditionOf(row) });
      },
      ended: ({ rewardList }, isWon) => {
        if (this.isValid) gameContext.closePanel(this.node);
        // After a defeat, recalls the condition if the stage has one.
        if (!isWon && row.passCondition) uicreator.showToast(conditionText(row));
        // The area is asked from the callback of the reward display, and only if it is still open
        // by then.
        globalManager.receiveAndShow(rewardList, false, () => area.isValid && area.ask());
      },
      toasts: { [-10_000]: '已通关' },
    });
  }
}
