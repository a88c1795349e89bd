/*
 * Shows the groups of draws and makes the daily draw. Its state is the record in vipLimitData,
 * which may be handed over on opening and is asked for again at the start; the panel follows the
 * store and redraws with its changes.
 */
import { readDraws } from '~/data/events/pools';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { canDrawForPurchase, unlockedDraw } from '~/data/offers';
import { type Button, Component, type Node } from '~/engine';
import type { getActivityVipLimitBuyInfoBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import Lang from '~/words/Lang';
import type choujiangItem from './choujiangItem';
import vipLimitData from './vipLimitData';

const Refused = { EMPTY: -2, TODAY: -4, LOCKED: -5 } as const;

/** Draws that the VIP shop's packs have unlocked: one a day, group after group, until all is drawn. */
export default class choujiangUI extends Component {
  groups: choujiangItem[] = [];
  drawButton!: Button;
  dot!: Node;

  init(record?: getActivityVipLimitBuyInfoBack): void {
    if (record) vipLimitData.take(record);
  }

  start(): void {
    this.draw();
    vipLimitData.follow(this, () => this.draw());
    vipLimitData.initData();
  }

  private draw(): void {
    const { totalMoney = 0, drawId = 1, drawLog } = vipLimitData.told;
    const drawn = readDraws(drawLog).map(({ reward }) => reward);
    Object.values(modelData.getVipLimitBuyDraw() ?? {}).forEach((row, i) => {
      // Groups are drawn in the order of their ids. With drawId 2 and places 0 and 3 in the log,
      // group 1 counts as won throughout, group 2 at those two places, and group 3 nowhere.
      const isOver = row.id < drawId;
      const isWon = (place: number) => isOver || (row.id === drawId && drawn.includes(place));
      this.groups[i]?.show(row, totalMoney, isWon);
    });
    this.drawButton.isIdle = !canDrawForPurchase();
    this.dot.active = canDrawForPurchase();
  }

  btn_choujiang(): void {
    act(this, {
      // The order decides which reason is told: today's draw is used up, nothing has been paid, or
      // the current group needs more money.
      check() {
        const { totalHadDraw, totalMoney = 0, drawId = 1 } = vipLimitData.told;
        if (totalHadDraw === 1) return Lang[105247];
        if (!totalMoney) return Lang[105249];
        return drawId > unlockedDraw(totalMoney) ? Lang[105248] : undefined;
      },
      send: ['activityVipLimitBuyDraw'],
      ok: ({ drawId, drawLog, itemVoList }) => {
        // The answer's drawId may already be the next group. Setting totalHadDraw to 1 makes a
        // second press stop in check without a request.
        vipLimitData.note({ drawId, drawLog, totalHadDraw: 1 });
        globalManager.receiveAndShow(itemVoList);
        // The last one of all is drawn
        if (!modelData.getVipLimitBuyDraw()?.[drawId] && this.isValid) gameContext.closePanel(this.node);
      },
      failed: () => vipLimitData.initData(),
      toasts: {
        [Refused.EMPTY]: Lang[105248],
        [Refused.TODAY]: Lang[105247],
        [Refused.LOCKED]: Lang[105249],
      },
    });
  }
}
