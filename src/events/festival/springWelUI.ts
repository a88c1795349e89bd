/*
 * Picks one open event, shows its description and takes the player there. draw() keeps the type it
 * picked in `chosen`, and btnGo() acts on that stored choice, so a press before a successful draw
 * does nothing. With no open event, or one without a text, draw() gives a toast and closes the
 * window.
 */
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import type { Label } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Stands for draws, of which one always runs. */
const DRAWS = 40;
const draws = [10, 11, 12, 13];
/** Where the others lead. */
const places: { readonly [type: number]: () => void } = {
  36: () => uicreator.WelfareUI(12),
  37: () => uicreator.showSummon(1),
  38: () => uicreator.showSummon(2),
};

/** Leads to the event that goes with the festival. */
export default class springWelUI extends TabPage {
  infoLb1!: Label;
  infoLb2!: Label;
  private chosen?: number;

  /** The last of those that are open. */
  private choose(): { type: number; text: string } | undefined {
    const isOpen = (type: number) => activeData.judgeActiveOnByType(type);
    const events = [...Object.keys(places).map(Number), ...(isOpen(DRAWS) ? draws : [])];
    // The last open one wins, so draws go before the places: with 37, 40 and 11 open, the choice
    // is 11.
    const type = events.findLast(isOpen);
    if (!type) return undefined;
    // Draws have their texts 30 higher: for 11 this reads the row of 41.
    const text = modelData.getInfoByType(draws.includes(type) ? type + 30 : type)?.actDes;
    return text ? { type, text } : undefined;
  }

  protected draw(): void {
    const event = this.choose();
    this.chosen = event?.type;
    if (!event) {
      uicreator.showToast(Lang[100370]);
      this.fatherUI?.onclose();
      return;
    }
    const [first = '', second = ''] = event.text.split('|');
    this.infoLb1.string = first;
    this.infoLb2.string = second;
    this.showTime(event.type);
  }

  btnGo(): void {
    const { chosen } = this;
    if (!chosen) return;
    if (draws.includes(chosen)) uicreator.showGemSummonUI(chosen);
    else places[chosen]?.();
    this.fatherUI?.onclose();
  }
}
