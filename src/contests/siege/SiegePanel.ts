import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import ModePanel, { state } from '../ModePanel';
import imperialCityData from './imperialCityData';
import { rules } from './words';

/** Until it looks again whether the player has closed what lies above. */
const REREAD = 2;

/** What the panels of the siege have in common. They give way to each other as its phases go on. */
export default abstract class SiegePanel extends ModePanel {
  readonly mode = {
    title: 'common_wang',
    shop: 8,
    state: state(['getKindomBattleInfo'], body => imperialCityData.initList(body), { closes: true }),
    // A siege may end before its time
    again: 20,
  } as const;

  /** Makes room for the panel of the next phase, once nothing lies above: nobody is interrupted. */
  protected giveWay(next?: () => void): void {
    const above = gameContext.mainCity?.moduleList?.at(-1);
    if (above && above !== this.node) {
      this.askLater(REREAD);
      return;
    }
    gameContext.closePanel(this.node);
    next?.();
  }

  /** The panel that was opened from here has closed. */
  initList(): void {
    if (this.isValid) this.ask();
  }

  showRules(): void {
    uicreator.showHowToPlay2(rules);
  }
  showCandidates(): void {
    uicreator.showImperialCityInfoUI();
  }
}
