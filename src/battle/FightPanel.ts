import config from '~/boot/config';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import type { InstanceCityRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import instanceLimitData from '~/data/stores/InstanceLimitData';
import taskData from '~/data/stores/TaskData';
import timeUtil from '~/data/timeUtil';
import {
  type Button,
  Component,
  forever,
  type Label,
  moveBy,
  type Node,
  type Sprite,
  sequence,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type FightPanelItem from './FightPanelItem';
import { ALL_PASSED, challengeStage } from './stageChallenge';

/** Monsters that the idle heroes fell before a stage can be challenged, as the panel counts them. */
const WAVES = 2;
const JUMP_FUNCTION = 59;
/** Tasks whose guide leads through this panel. */
const GUIDED = [1003, 1006, 1008, 1010, 1012];
const RED = 7;
const OVER_SLOT = 72;

/** The five stages of the present chapter, and the way into the next battle. */
export default class FightPanel extends Component {
  topicT!: Label;
  bg!: Sprite;
  cassNode: FightPanelItem[] = [];
  /** Hovers over the present stage. */
  fightAni!: Node;
  rewards!: RewardStrip;
  challenge_btn!: Button;
  /** Stands in its place while no stage can be challenged. */
  noChallenge!: Node;
  tipT!: Label;
  /** The whole road has been walked. */
  max!: Node;
  jumpCopy_btn!: Node;

  tarCityInfo?: InstanceCityRow;
  dataVo?: InstanceCityRow;
  pos = 0;

  init(): void {
    this.max.active = false;
    gameContext.fightPanel = this;
  }

  onLoad(): void {
    this.fightAni.runAction(forever(sequence(moveBy(0.5, 0, 8), moveBy(0.5, 0, -8))));
  }

  onEnable(): void {
    gameContext.fightPanel = this;
    this.initList();
    this.setMonsterProgress();
    this.refreshGuide();
  }

  onDisable(): void {
    this.leave();
  }

  private leave(): void {
    if (gameContext.fightPanel === this) gameContext.fightPanel = undefined;
    taskData.newTask?.removeHand(this);
  }

  // The chapter --------------------------------------------------------------------------------------------

  private initList(): void {
    const stage = instanceData.getInstancesCity();
    this.tarCityInfo = stage;
    if (!stage) return;
    this.topicT.string = format(Lang[101898], stage.chapter, stage.name);
    uiUtils.loadItemIcon(`fight/field/${stage.onhookMapId}`, this.bg);
    const stages = modelData.getInstancesList(stage.chapter);
    const last = this.cassNode.length - 1;
    this.cassNode.forEach((slot, i) => {
      const dataVo = stages[i];
      slot.node.active = !!dataVo;
      slot.location = i;
      if (dataVo) slot.init({ dataVo, fatherUI: this }, i === last);
    });
    this.fightAni.active = stage.id !== ItemXmlId.FUBENMAX;
    this.rewards.show(stage.bossReward);
    const { isOpen } = timeUtil.functionOpen(JUMP_FUNCTION);
    this.jumpCopy_btn.active = !config.isCloseCharge && isOpen;
  }

  /** Called by the stages; the rewards are always those of the present one. */
  showItemInfo({ dataVo, pos }: { dataVo: InstanceCityRow; pos: number }): void {
    this.dataVo = dataVo;
    this.pos = pos;
    const { nowProgress } = instanceData.getWaveByCityAndInstanceId();
    const slot = this.cassNode[nowProgress]?.node;
    if (slot) this.fightAni.setPosition(slot.x, slot.y + OVER_SLOT);
  }

  // The challenge ------------------------------------------------------------------------------------------

  /** The idle heroes have felled a monster; stages challenged by themselves may have led on meanwhile. */
  setMonsterProgress(): void {
    if (this.tarCityInfo?.id !== instanceData.getInstancesCity()?.id) this.initList();
    this.setChallengeStatus(gameContext.mainCity?.isCanFight ?? true);
  }

  setChallengeStatus(isReady: boolean): void {
    const { challenge_btn, tipT, noChallenge } = this;
    if (instanceData.taskCityId >= ItemXmlId.FUBENMAX) this.max.active = true;
    const isShown = !this.max.active && instanceLimitData.isCanChallenge();
    tipT.node.active = isShown;
    // The pointing hand goes with it, so that the reason can be read
    challenge_btn.node.active = isShown && isReady;
    noChallenge.active = isShown && !isReady;
    const felled = Math.min(Math.max(0, gameContext.onhookMap?.killMonsterCount ?? 0), WAVES);
    tipT.string = format(Lang[101899], felled, WAVES);
    uiUtils.getLabelColor(tipT, isReady ? undefined : RED);
  }

  touchEvent(_event: unknown, value: string | number): void {
    if (Number(value) !== 0) this.challenge();
  }

  private challenge(): void {
    const hub = gameContext.mainCity;
    const stage = this.tarCityInfo;
    if (!stage || hub?.checkIsFighting?.()) return;
    if (this.max.active) {
      this.maxMethod();
      return;
    }
    this.setChallengeStatus(false);
    if (hub?.isCanFight === false) {
      uicreator.showToast(Lang[101900]);
      return;
    }
    challengeStage(
      stage,
      () => this.close(),
      result => this.refused(result),
    );
  }

  private refused(result: number): void {
    if (!this.isValid) return;
    if (result === ALL_PASSED) this.max.active = true;
    this.setChallengeStatus(![ALL_PASSED, -1, -2].includes(result));
  }

  noChallengeMethod(): void {
    uicreator.showToast(Lang[101901]);
  }
  maxMethod(): void {
    uicreator.showToast(Lang[100179]);
  }
  btn_jumpBtn(): void {
    uicreator.showJumpCopyUI();
  }

  close(): void {
    this.leave();
    if (this.isValid) gameContext.closePanel(this.node);
  }

  /** The hand shows new players the way: to the battle, or back to the task that is done. */
  private refreshGuide(): void {
    const { newTask, ordinaryTask } = taskData;
    const [task] = ordinaryTask;
    if (!newTask || !task || !GUIDED.includes(task.taskId)) return;
    if (task.status > 0) newTask.refreshHand(this, undefined, newTask.returnNode, 3, Lang[100717]);
    else newTask.refreshHand(this, undefined, this.challenge_btn.node, 0, Lang[100166]);
  }
}
