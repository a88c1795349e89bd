/*
 * Shows the contracts with spare cards, then has them all turned into experience by one request.
 * The list is for display: decomposeDeed names no contracts. Success tells the experience gained
 * and refreshes the panel behind, if it still exists; redraw closes this one.
 */
import type HeroContractVo from '~/data/vo/HeroContractVo';
import { Component, isValid } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type HeroContractItem from './HeroContractItem';
import type HeroContractUI from './HeroContractUI';

/** Turns all spare contract cards into experience. */
export default class HeroContractResolve extends Component {
  cards!: tableView<HeroContractItem>;
  private spare: readonly HeroContractVo[] = [];
  private panel?: HeroContractUI;

  /** A contract for each of its spare cards. */
  init(spare: readonly HeroContractVo[], panel?: HeroContractUI): void {
    this.spare = spare;
    this.panel = panel;
  }

  start(): void {
    // No panel is passed to the cells, so HeroContractItem treats them as looked at: without dots,
    // and deaf to taps.
    this.cards.show({ array: this.spare });
  }

  dissolve(): void {
    act(this, {
      send: ['decomposeDeed'],
      ok: ({ exp }) => {
        uicreator.showToast(format(Lang[101543], exp));
        if (this.panel && isValid(this.panel.node)) this.panel.refreshMainInfo();
      },
      redraw: () => gameContext.closePanel(this.node),
      toasts: { [-1]: Lang[101544] },
    });
  }
}
