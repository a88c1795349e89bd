import gameContext from '~/ui/gameContext';
import { countDown } from '~/ui/kit/countDown';
import timeUtil from '~/ui/timeUtil';
import uicreator from '~/ui/uicreator';
import ModePanel, { state } from '../ModePanel';
import imperialCityData from './imperialCityData';
import { rules } from './words';

/** Seconds between two questions to the server about a moment that has passed: its clock may be behind. */
const PAUSE = 3;
const LEAST = 0.1;
/** Seconds after which a panel asks again that has no pace of its own. */
const AGAIN = 20;
/** Until it looks again whether the player has closed what lies above. */
const REREAD = 2;

/** What the panels of the siege have in common. They give way to each other as its phases go on. */
export default abstract class SiegePanel extends ModePanel {
  readonly mode = {
    title: 'common_wang',
    shop: 8,
    state: state(['getKindomBattleInfo'], body => imperialCityData.initList(body), { closes: true }),
  } as const;
  private asked = 0;
  private stopAsking?: () => void;

  ask(): void {
    this.stopAsking?.();
    this.askNow();
  }
  private readonly askNow = (): void => {
    this.asked = timeUtil.getCurTime();
    // An answer may be lost, and a siege may end before its time
    this.askLater(AGAIN);
    super.ask();
  };

  /** Asks when something is over, or after so many seconds. */
  askLater(after = 0): void {
    const pause = Math.max(LEAST, after, this.asked + PAUSE - timeUtil.getCurTime());
    this.stopAsking?.();
    // By the clock: a page that slept or draws slowly isn't late
    this.stopAsking = countDown(this, timeUtil.getCurTime() + pause, () => {}, this.askNow);
  }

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
