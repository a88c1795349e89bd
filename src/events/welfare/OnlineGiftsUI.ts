/*
 * Runs a wheel that can be turned six times a day, with a wait before each turn. `draw` shows the
 * places already won and either a countdown or an open button. `turn` writes the result to the
 * shared `activeData` as soon as the server answers, then lets the wheel play, and only hands over
 * the items when it ends.
 */
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { onlineGift } from '~/data/offers';
import activeData from '~/data/stores/activeData';
import timeUtil from '~/data/timeUtil';
import { type Button, Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import type TimeLine from '~/ui/kit/TimeLine';
import type Wheel from '~/ui/kit/Wheel';
import Lang from '~/words/Lang';

const EVENT = 54;
/** As many as there are places on the wheel, each of which is won once a day. */
const DRAWS = 6;

/** Gifts for being online: six turns of a wheel a day, each some time after the one before. */
export default class OnlineGiftsUI extends Component {
  wheel!: Wheel;
  time!: TimeLine;
  wait!: TimeLine;
  drawButton!: Button;

  start(): void {
    this.draw();
    activeData.follow(this, () => this.draw());
  }

  private get drawn(): number {
    return activeData.serverData.turnOnNumberOfTimes ?? 0;
  }

  private draw(): void {
    // The store already holds the result while the wheel plays, so a redraw now would mark the won
    // place too early. The end of the play draws instead.
    if (isPlaying(this)) return;
    const { turnOnList = [] } = activeData.serverData;
    // The row belongs to the coming turn: after 2 turns it is row 3, and after 6 it stays at row
    // 6.
    const row = modelData.getOnlineTurnsById(Math.min(DRAWS, this.drawn + 1));
    this.wheel.show(row?.reward ?? '', place => turnOnList[place] === 1);
    this.time.of(activeData.getInfoByType(EVENT), 'span');
    const ready = onlineGift() ?? 0;
    const isWaiting = ready > timeUtil.getCurTime();
    this.wait.node.active = isWaiting;
    this.drawButton.interactable = !isWaiting;
    if (isWaiting) this.wait.until(ready, () => this.draw());
  }

  turn(): void {
    act(this, {
      // A second press during the play is stopped here, before another request is sent.
      check: () => (isPlaying(this) ? '' : this.drawn >= DRAWS ? Lang[100525] : undefined),
      send: ['onlineTurn'],
      ok: ({ itemVoList, onlineTurnItemIndex: place }) => {
        const told = activeData.serverData;
        // Builds a full list of six from one that may be absent: a first win at place 2 gives 0,
        // 0, 1, 0, 0, 0.
        told.turnOnList = Array.from({ length: DRAWS }, (_, i) =>
          i === place ? 1 : (told.turnOnList?.[i] ?? 0),
        );
        told.turnOnLastTime = Math.floor(timeUtil.getCurTime());
        told.turnOnNumberOfTimes = this.drawn + 1;
        gameContext.mainCity?.controlAllActive?.init?.();
        playThen(
          this,
          done => this.wheel.turn(place, done),
          () => {
            // The items are received even if the page was closed meanwhile; only drawing needs it
            // alive.
            globalManager.receiveAndShow(itemVoList);
            if (this.isValid) this.draw();
          },
        );
      },
      toasts: { [-1]: Lang[100527], [-2]: Lang[100526], [-3]: Lang[100528] },
    });
  }
}
