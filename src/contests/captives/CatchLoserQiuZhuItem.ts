/*
 * Shows one player who can be asked for help and sends the request to him. `init` keeps the panel
 * and leaves the player to the base class; `act` needs both, and closes the whole panel once the
 * request is accepted.
 */
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type { ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type CatchLoserQiuZhuUI from './CatchLoserQiuZhuUI';
import type { Helper } from './CatchLoserQiuZhuUI';
import LoserCell, { powerText } from './LoserCell';

/** Somebody who can be asked for help. */
export default class CatchLoserQiuZhuItem extends LoserCell {
  private panel?: CatchLoserQiuZhuUI;

  init(index: number, { array, fatherUI }: ListData<Helper> & { fatherUI: CatchLoserQiuZhuUI }): void {
    const player = array[index];
    this.panel = fatherUI;
    this.node.active = !!player;
    if (!player) return;
    // These entries carry `userName`, so it is handed on as `name`.
    this.show({ ...player, name: player.userName }, powerText(player.capacity));
  }

  act(): void {
    const { panel, player } = this;
    if (!panel || !player) return;
    // A bare `act` is the imported function, not the method around it, so this doesn't call
    // itself.
    act(panel, {
      send: ['sosSlave', { helpUseId: player.userId ?? 0 }],
      ok: () => {
        uicreator.showToast(Lang[105442]);
        // The player may have closed the panel before the answer came.
        if (panel.isValid) gameContext.closePanel(panel.node);
      },
      toasts: { [-1]: Lang[105443], [-2]: Lang[105444], [-3]: Lang[105445] },
    });
  }
}
