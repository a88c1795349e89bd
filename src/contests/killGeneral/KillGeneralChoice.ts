/*
 * Lets the player pick a tower, marks those that can be swept, and turns away a role whose level
 * is too low. The chosen tower receives the hub that was given here, and this panel closes.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import killGeneralData from './killGeneralData';

/** Role levels that open the towers. */
const levels = [10, 100, 150];

/** Which of the three towers is climbed. */
export default class KillGeneralChoice extends Component {
  dots: Node[] = [];
  private hub?: ContestHub;

  init(hub?: ContestHub): void {
    this.hub = hub;
  }

  start(): void {
    this.dots.forEach((dot, i) => {
      // Towers count from 1 and dots from 0. A tower whose record isn't loaded shows no dot.
      dot.active = killGeneralData.judgeTypeRed(killGeneralData.of(i + 1));
    });
  }

  choose(_touch: unknown, type: number): void {
    // The level itself is enough: tower 2 refuses level 99 and opens at 100.
    if (gameRoleDataManager.roleVo.level < levels[type - 1]!) {
      uicreator.showToast(Lang[100517]);
      return;
    }
    uicreator.showKillGeneral(this.hub, type);
    gameContext.closePanel(this.node);
  }
}
