import gameRoleDataManager from '~/data/gameRoleDataManager';
import taskData from '~/data/stores/TaskData';
import { Component, cubicOut, ease, type HoleLayer, type Node, scaleTo } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';

/** Room that the light leaves round the button. */
const ROOM = 1.25;
/** It comes from everywhere. */
const WIDE = 9;

/** Before the first battle all grows dark but the button that leads to it. */
export default class FocussingUI extends Component {
  mask!: HoleLayer;

  /** The light. */
  get hollow(): Node {
    return this.mask.hole;
  }

  init(): void {
    this.hollow.setSize(1, 1);
    this.mask.node.active = false;
  }

  focussAction(): void {
    gameContext.isFocussing = true;
    const { hollow, mask } = this;
    const button = gameContext.mainCity?.fubenNode;
    if (button) {
      const { x, y } = mask.node.toLocal(button.toWorld());
      hollow.setPosition(x, y).setSize(button.width * ROOM, button.height * ROOM);
    }
    hollow.scale = WIDE;
    mask.node.active = true;
    hollow.runAction(ease(scaleTo(0.6, 1), cubicOut));
    taskData.newTask?.clickSelf(true);
  }

  /** A touch anywhere goes on with the story. */
  showDialogueUI(): void {
    if (!gameRoleDataManager.roleVo.firstBattle || !gameContext.isFocussing) return;
    const hand = taskData.newTask?.hand;
    if (hand) hand.active = false;
    this.node.active = false;
    uicreator.showSmallDialogueUI();
    gameContext.isFocussing = false;
  }

  noShowFirstBattle(): void {}
}
