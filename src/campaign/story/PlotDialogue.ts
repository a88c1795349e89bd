import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import taskData from '~/data/stores/TaskData';
import {
  type Button,
  call,
  delay,
  ease,
  fadeIn,
  type Label,
  moveTo,
  type Node,
  sequence,
  sineOut,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { playBattle } from '~/ui/kit/playBattle';
import Lang from '~/words/Lang';
import SmallPlotUI from './SmallPlotUI';
import type TextReveal from './TextReveal';

const ASIDE = -640;
/** From here on a tap goes on at once. */
const LAST_BAR = 2;
const BUTTON_AFTER = 0.5;
const FAILED = { other: Lang[100246] };

/** The heroes talk before the first battle, which their last word begins, and again after it. */
export default class PlotDialogue extends SmallPlotUI {
  dialogue_bar: Node[] = [];
  /** What each bar says before the battle, and after it. */
  before: TextReveal[] = [];
  after: TextReveal[] = [];
  /** Takes the taps beside the button. */
  dialogue_panel!: Button;
  fightT!: Label;
  private dialogueCount = 0;

  private get lines(): TextReveal[] {
    return gameContext.guideStep === 2 ? this.after : this.before;
  }

  /** The first time the panel is new; after the battle the same one goes on. */
  initSmallDialogueUI(): void {
    const isAfter = gameContext.smallPlotUI === this;
    gameContext.smallPlotUI = this;
    gameContext.guideStep = isAfter ? 2 : 1;
    this.fightT.string = isAfter ? '继续上路' : '迎战';
    this.unscheduleAll();
    this.skipBtn.node.active = false;
    this.dialogue_panel.interactable = true;
    for (const bar of this.dialogue_bar) bar.active = false;
    for (const { node } of [...this.before, ...this.after]) node.active = false;
    this.node.active = true;
    this.dialogueCount = 0;
    this.showBar();
  }

  private showBar(): void {
    const bar = this.dialogue_bar[this.dialogueCount];
    const lines = this.lines[this.dialogueCount];
    if (!bar || !lines) {
      this.scheduleOnce(() => this.showButton(), BUTTON_AFTER);
      return;
    }
    bar.stopAllActions();
    bar.active = lines.node.active = true;
    bar.x = ASIDE;
    bar.opacity = 220;
    lines.play();
    lines.enabled = false;
    const write = call(() => {
      lines.enabled = true;
    });
    bar.runAction(sequence(ease(moveTo(0.35, 0, bar.y), sineOut), fadeIn(0.02), delay(0.08), write));
    lines.node.off('over');
    lines.node.once('over', () => this.next());
  }

  private next(): void {
    this.dialogueCount++;
    this.showBar();
  }

  /** A tap has the present speaker done at once. */
  skipAnimation(): void {
    const bar = this.dialogue_bar[this.dialogueCount];
    if (!bar || this.dialogueCount >= LAST_BAR) {
      this.closeDialogueUI();
      return;
    }
    bar.stopAllActions();
    bar.x = 0;
    bar.opacity = 255;
    this.lines[this.dialogueCount]!.finish();
    this.next();
    if (this.dialogueCount === LAST_BAR) this.scheduleOnce(() => this.showButton(), BUTTON_AFTER);
  }

  closeDialogueUI(): void {
    if (gameContext.guideStep === 1) this.fight();
    else this.finish();
  }

  /** The panel stays until the battle is there: whatever goes wrong, its button can be pressed again. */
  private fight(): void {
    const hand = taskData.newTask?.hand;
    if (hand) hand.active = false;
    playBattle(this, {
      send: ['firstBattleFightData'],
      as: () => ({ fightType: FightType.FIRST_BATTLE }),
      ok: () => {
        this.node.active = false;
      },
      toasts: FAILED,
      ended: () => this.isValid && this.initSmallDialogueUI(),
    });
  }

  /** The story is over. */
  private finish(): void {
    const leave = () => this.isValid && this.node.destroy();
    act(this, {
      send: ['firstBattleDone'],
      ok: () => {
        gameRoleDataManager.roleVo.firstBattle = 0;
        taskData.newTask?.refreshGuide();
        leave();
      },
      failed: leave,
    });
  }
}
