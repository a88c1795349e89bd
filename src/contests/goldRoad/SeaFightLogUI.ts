/*
 * Asks the server for the fights when the panel starts and lists them, newest first. The panel
 * passes itself to the cells as `fatherUI`, so a click on revenge comes back to it; it then
 * fetches the enemy, closes, and opens the next panel on the same map.
 */
import { Component, type Node } from '~/engine';
import type { GoldenRoadFightLogVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import type goldLoadUI from './goldLoadUI';
import type SeaFightLogItem from './SeaFightLogItem';

/** Fights at sea: the player's plunders and those of his ship, which call for revenge. */
export default class SeaFightLogUI extends Component {
  tableView!: tableView<SeaFightLogItem>;
  empty!: Node;
  private map?: goldLoadUI;

  init(map?: goldLoadUI): void {
    this.map = map;
  }

  start(): void {
    act(this, {
      send: ['goldenRoadFightLog'],
      // The answer may come after the panel was closed, when there is nothing left to draw on.
      ok: ({ fightLogList }) => this.isValid && this.show(fightLogList),
    });
  }

  private show(fights: GoldenRoadFightLogVo[]): void {
    // Sorts a copy, so the list in the answer keeps its order.
    const array = fights.toSorted((a, b) => b.fightTime - a.fightTime);
    this.tableView.show({ array, fatherUI: this });
    this.empty.active = !array.length;
  }

  revenge(fight: GoldenRoadFightLogVo): void {
    act(this, {
      send: ['goldenRoadCrossPlayerInfo', { enemyUserId: fight.enemyUserId }],
      ok: ({ simplePlayerVo }) => {
        // If the player has closed the log in the meantime, the revenge panel doesn't open either.
        if (!this.isValid) return;
        this.closeBtn();
        uicreator.showThreeConcatOneUI(this.map, 2, { ...fight, playerVo: simplePlayerVo });
      },
    });
  }

  closeBtn(): void {
    gameContext.closePanel(this.node);
  }
}
