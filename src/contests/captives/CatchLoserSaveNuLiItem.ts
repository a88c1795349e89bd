/*
 * Lets the player fight for a captive who is in the list. Won, lost or refused, the battle is
 * followed by a new request for the list, as long as the panel is still open.
 */
import { playBattle } from '~/ui/kit/playBattle';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { HuntedCell } from './LoserList';

const NO_TURN = -2;
const UNDER_WAY = -20;

/** A captive whose lord can be fought. */
export default class CatchLoserSaveNuLiItem extends HuntedCell {
  act(): void {
    const { panel, entry } = this;
    if (!panel || !entry) return;
    const again = () => panel.isValid && panel.initList();
    playBattle(panel, {
      send: ['saveSlave', { slaveUserId: entry.slaver?.player?.userId ?? 0 }],
      toasts: { [NO_TURN]: Lang[100392], [UNDER_WAY]: Lang[105439] },
      // He may be free already
      failed: again,
      ended: (_, isWon) => {
        uicreator.showToast(Lang[isWon ? 105437 : 105438]);
        again();
      },
    });
  }
}
