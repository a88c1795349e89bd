/*
 * Shows three eggs, the hammers held and those still to be had, all read from
 * activeData.serverData. A tap runs through clickEgg(), the egg's own blow, the request in smash()
 * and the show of the prize, to end(), which frees the page and asks the server anew. The busy
 * flag spans that whole path.
 */
import { Egg, GREAT_PRIZE, hammers, newEggs } from '~/data/events/eggs';
import globalManager from '~/data/globalManager';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import type { Label } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type GoldenEgg from './GoldenEgg';

const EGGS = 53;

/** Three golden eggs, one of which holds the great prize. Hammers come with the day's recharges. */
export default class breakEggUI extends TabPage {
  protected override readonly rules = format(Lang[100365], hammers.price, hammers.aDay);
  held!: Label;
  toGet!: Label;
  eggs: GoldenEgg[] = [];
  /** From the blow until its prize was seen no other egg can be hit. */
  private isBusy = false;

  protected draw(): void {
    const { hasBreakEggNum = 0, canGetBreakEggNum = 0, breakEggList = [] } = activeData.serverData;
    this.showTime(EGGS);
    this.held.string = String(hasBreakEggNum);
    this.toGet.string = String(canGetBreakEggNum);
    this.eggs.forEach((egg, i) => void egg.show(breakEggList[i] === Egg.WHOLE));
  }

  /**
   * Taps count the eggs from 1 and may send the number as text: '2' becomes index 1.
   */
  clickEgg(_: unknown, number: number | string): void {
    const location = Number(number) - 1;
    const { hasBreakEggNum = 0, breakEggList = [] } = activeData.serverData;
    if (this.isBusy) return;
    if (breakEggList[location] !== Egg.WHOLE) uicreator.showToast(Lang[100363]);
    else if (!hasBreakEggNum) uicreator.showToast(Lang[100364]);
    else {
      // Set before the blow starts, since the request goes out after it; a second tap in between
      // would otherwise spend another hammer.
      this.isBusy = true;
      this.eggs[location]!.hit(() => this.smash(location));
    }
  }

  private smash(location: number): void {
    act(this, {
      send: ['breakEgg', { location }],
      // Notes the spent hammer and the broken egg locally, so the page is right before the server
      // is asked again. The count stops at 0, and with() puts a new list in place of the old one.
      ok: ({ itemVoList }) => {
        const told = activeData.serverData;
        told.hasBreakEggNum = Math.max(0, (told.hasBreakEggNum ?? 0) - 1);
        told.breakEggList = (told.breakEggList ?? newEggs()).with(location, Egg.BROKEN);
        // With 2 hammers the dot stays on after this blow; with 1 it goes out.
        activeData.changeStatus(EGGS, told.hasBreakEggNum > 0);
        // The great prize is told by the count of the first item alone.
        const isGreat = itemVoList[0]?.num === GREAT_PRIZE;
        globalManager.receiveAndShow(itemVoList, false, () => this.end(isGreat));
      },
      // A failed request must free the page too, or no egg could be hit again.
      failed: () => this.end(false),
      redraw: () => this.draw(),
    });
  }

  /** Its prize was seen: with the great one all eggs are new. The server tells how things stand. */
  private end(isNewSet: boolean): void {
    this.isBusy = false;
    if (isNewSet) activeData.serverData.breakEggList = newEggs();
    activeData.askServerData();
  }

  clickHandler(): void {
    rechargeInfo.choseRecharge();
  }
}
