/*
 * Offers the rivals for a rise into the next dan and runs the bout. The list is requested at the
 * start, on exchange and after a refused fight. A bout that brings a new place reloads the hub and
 * closes this panel; otherwise just the turns are drawn again. init has to hand over the hub
 * before the other methods need it.
 */
import { Component } from '~/engine';
import type { ArenaPlayerVo, scoreArenaFightBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type TurnsLine from '../TurnsLine';
import type IntegralArenaItem from './IntegralArenaItem';
import type IntegralArenaUI from './IntegralArenaUI';
import { buyTurns, challenge, showTurns } from './IntegralArenaUI';
import integralArenaData from './integralArenaData';

/**
 * Used when the player asks for other rivals; the requests at the start and after a refusal go
 * without a pause.
 */
const PAUSE = 2;

/** The bout for the next dan: whoever wins takes the loser's place there. */
export default class IntegralArenaChallengeUI extends Component {
  turns!: TurnsLine;
  rivals: IntegralArenaItem[] = [];
  private hub!: IntegralArenaUI;

  init(hub: IntegralArenaUI): void {
    this.hub = hub;
  }

  start(): void {
    this.drawTurns();
    this.askRivals();
  }

  private drawTurns(): void {
    showTurns(this.turns, Lang[101013]);
  }

  private askRivals(pause = 0, failed?: () => void): void {
    act(this, {
      pause,
      send: ['getScoreArenaRiseRival'],
      ok: ({ rivalList }) => this.isValid && this.showRivals(rivalList),
      failed,
    });
  }

  /** The nearest in front. */
  private showRivals(rivals: readonly ArenaPlayerVo[]): void {
    // Sorted on a copy, the largest place first: 18, 21, 20 becomes 21, 20, 18.
    const sorted = rivals.toSorted((a, b) => b.rank - a.rank);
    this.rivals.forEach((cell, i) => {
      // With fewer rivals than cells this is undefined, and the cell hides itself.
      const rival = sorted[i];
      cell.show(rival, rival && format(Lang[101436], rival.rank));
    });
  }

  fight(rival: ArenaPlayerVo): void {
    const ended = ({ rank }: scoreArenaFightBack) => {
      // A rank of zero or none means no new place. The message comes before the validity check, so
      // it appears even if the panel is gone.
      if (rank) uicreator.showIntegralArenaChallengeSuccessUI(rank);
      else uicreator.showToast(Lang[101553]);
      if (!this.isValid) return;
      if (rank) this.refreshFatherClose();
      else this.drawTurns();
    };
    // Who has none any more doesn't stand high enough himself
    challenge(this, rival, ended, () => this.askRivals(0, () => this.refreshFatherClose()));
  }

  refreshFatherClose(): void {
    // The hub reloads here because its dan, place and rivals have changed with the bout.
    if (this.hub.isValid) this.hub.reInit();
    gameContext.closePanel(this.node);
  }

  exchange(): void {
    if (integralArenaData.turns().count > 0) this.askRivals(PAUSE);
    else uicreator.showToast(Lang[103108]);
  }

  buy(): void {
    buyTurns(this, () => this.drawTurns());
  }

  /** The hub counts the same turns. */
  afterClose(): void {
    if (this.hub.isValid) showTurns(this.hub.turns);
  }
}
