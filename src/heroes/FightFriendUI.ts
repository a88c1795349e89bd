/*
 * Lets the player set battle partners for the heroes of the formation. The board holds which hero
 * is chosen and calls back when it has drawn, upon which the places are filled for that location.
 * A tap on a place gathers the candidates, opens the choice and sends the request; the board is
 * then drawn again, and the places with it.
 */
import { pieces } from '~/data/bag/pieces';
import { offers } from '~/data/kit/socket';
import { partnerRow, partnerSockets } from '~/data/sockets';
import { Component, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type FightFriendItem from './FightFriendItem';
import { hasPartners } from './hubSigns';
import type SeatBoard from './SeatBoard';

const TABS = 2;

/** Who fights beside a hero of the formation. */
export default class FightFriendUI extends Component {
  tabs!: ToggleGroup;
  board!: SeatBoard;
  places: FightFriendItem[] = [];
  private location = 0;

  init(location = 0, _opener?: unknown): void {
    this.location = location;
  }

  start(): void {
    commonUtil.resetToggleState(TABS, this.tabs, 1);
    // The index of a cell is the position that rows and requests are looked up by.
    this.places.forEach((cell, position) => {
      cell.tapped = () => this.choose(position);
    });
    this.board.show({
      location: this.location,
      shows: hasPartners,
      round: true,
      drawn: () => this.drawPlaces(),
    });
  }

  /** The camp of partners isn't there yet. */
  chooseTab(_tab: unknown, tab: number): void {
    if (tab !== 1) uicreator.showToast(Lang[100246]);
    // The toggle has already moved with the tap, so it is put back to the first tab.
    commonUtil.resetToggleState(TABS, this.tabs, 1);
  }

  private drawPlaces(): void {
    // The board's location is read, not the one from init, since another hero may have been chosen
    // there.
    const { location } = this.board;
    this.places.forEach((cell, position) => {
      const place = { location, position };
      cell.show(partnerRow(place), partnerSockets.worn(place));
    });
  }

  private choose(position: number): void {
    const place = { location: this.board.location, position };
    const partner = partnerSockets.worn(place);
    // The present partner comes first in the choice, so that it can be picked again to leave.
    const offered = [...(partner ? [partner] : []), ...pieces(offers(partnerSockets, place))];
    if (!offered.length) {
      uicreator.showToast(Lang[101324]);
      return;
    }
    uicreator.showChoiceFightFriend(position, offered, partner?.id ?? 0, (id, close, redraw) => {
      // The choice may answer after this panel has been closed.
      if (!this.isValid) return;
      // Here nothing is sent: the choice asks just for a fresh drawing.
      if (redraw) this.board.draw();
      else
        act(this, {
          // Who is there already leaves
          send: partnerSockets.request(place, id === partner?.id ? 0 : (id ?? 0)),
          ok: () => {
            uicreator.showfetterUI();
            close?.();
          },
          failed: close,
          redraw: () => this.board.draw(),
        });
    });
  }
}
