/*
 * Draws the chosen gifts one ticket at a time. A tap on a place asks the server, the answer goes
 * into the race's record at once, and a box flies before the place opens and the items are handed
 * out. The field from ties these steps together: while it is set, draw keeps that place closed
 * although the record already holds its gift.
 */
import { addDraw, poolOf } from '~/data/events/pools';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import raceData from '~/data/stores/TheGodsRaceData';
import type { Node } from '~/engine';
import { flyOut } from '~/events/pools/flyOut';
import type PoolPlace from '~/events/pools/PoolPlace';
import { act } from '~/ui/kit/act';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import NinePage, { TICKET } from './NinePage';

/** Nine boxes, in each of which lies another one of the chosen gifts. */
export default class SelectBoxUI extends NinePage {
  protected readonly isDrawing = true;
  places: PoolPlace[] = [];
  /** The box that flies to the middle. */
  flying!: Node;
  /** The place that it comes from: it opens once the box has arrived. */
  private from?: number;

  protected override draw(): void {
    super.draw();
    const rewards = raceData.getAllReward().join();
    const { open } = poolOf({ rewards, costs: '' }, raceData.allActivityData.chooseRewardLog);
    this.places.forEach((place, i) => {
      place.show(i + 1 === this.from ? undefined : open.get(i + 1), () => this.open(i + 1));
    });
  }

  private open(index: number): void {
    act(this, {
      check: () => {
        // One flight at a time, since from and the flying box can serve only one place.
        if (isPlaying(this)) return '';
        const isPaid = packageData.getItemNumByXmlId(TICKET) > 0;
        return isPaid ? undefined : format(Lang[100887], infoOf(TICKET)?.name ?? '');
      },
      send: ['nineGiftDraw', { index }],
      ok: ({ idIndex, itemVoList }) => {
        const record = raceData.allActivityData;
        // Written before the flight, so the draw is kept even if the page closes meanwhile. A tap
        // on places[4] has index 5, and its entry begins with 5_.
        record.chooseRewardLog = addDraw(record.chooseRewardLog, index, idIndex);
        this.from = index;
        playThen(
          this,
          done => flyOut(this.flying, this.places[index - 1]!.node, done),
          () => {
            // Cleared before the redraw, or the place would be drawn closed once more.
            this.from = undefined;
            // The page may have gone during the flight; that skips the drawing, not the items.
            if (this.node.live) this.draw();
            globalManager.receiveAndShow(itemVoList);
          },
        );
      },
      failed: raceData.initData,
      redraw: () => this.draw(),
      toasts: { [-3]: Lang[100370] },
    });
  }
}
