import packageData from '~/data/packageData';
import raceData from '~/data/stores/TheGodsRaceData';
import type { Label, Node } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { raceRecord } from './raceRecord';

const RACE = 66;
/** Opens a card. */
export const TICKET = 20_306;

/** The box of nine gifts, while they are chosen and while they are drawn. */
export default abstract class NinePage extends TabPage {
  held!: Label;
  keyDot!: Node;
  protected override readonly rules = Lang[105533];
  /** Which of the two pages this is. */
  protected abstract readonly isDrawing: boolean;
  private isLeft = false;

  protected override get store() {
    return raceRecord;
  }

  protected draw(): void {
    // What was chosen comes with the race's record, and ends with the race
    if (raceData.isKnown && raceData.hasChosen !== this.isDrawing) {
      if (!this.isLeft) this.fatherUI?.initList();
      this.isLeft = true;
      return;
    }
    this.showTime(RACE);
    this.showInfo();
  }

  /** Tickets, and whether more of them wait. */
  showInfo(): void {
    this.held.string = String(packageData.getItemNumByXmlId(TICKET));
    this.keyDot.active = raceData.taskRed;
  }

  showGetCards(): void {
    uicreator.showSixBoxPanelUI(this, RACE);
  }
}
