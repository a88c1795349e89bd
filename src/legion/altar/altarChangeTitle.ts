/*
 * Lets the player give the altar another type. The choice is sent, written into
 * `altarData.altarInfo` on success, and then drawn by the altar panel if that is still open.
 */
import altarData from '~/data/stores/altarData';
import { type Button, Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type AltarUI from './AltarUI';

/** Chooses what the altar gives: once a month. */
export default class altarChangeTitle extends Component {
  buttons: Button[] = [];
  private panel?: AltarUI;

  init(panel?: AltarUI): void {
    this.panel = panel;
  }
  start(): void {
    this.buttons.forEach((button, i) => {
      // Buttons stand in the order of the types, from 1; the current type can't be chosen again.
      button.interactable = i + 1 !== altarData.altarInfo?.type;
    });
  }

  btnSelect(_touch: unknown, type: number): void {
    act(this, {
      send: ['changeAltarType', { type }],
      ok: () => {
        uicreator.showToast(Lang[100608]);
        // Has to come before `initList`, which reads the new type and, by `changeFlag`, hides the
        // change button.
        if (altarData.altarInfo) Object.assign(altarData.altarInfo, { type, changeFlag: 1 });
        if (this.panel?.isValid) this.panel.initList();
      },
      redraw: () => gameContext.closePanel(this.node),
      toasts: { [-2]: Lang[100609], [-4]: Lang[100610] },
    });
  }
}
