/*
 * Adds boxes, a log of wins and a way to the token shop to the ring page. draw lets RingPage draw
 * first, then fills both from this.lottery, which the subclass provides. openBox asks the server
 * for a box and notes it in that same lottery. seasonLottery lays out the nodes under the names of
 * the fields and handlers used here.
 */
import globalManager from '~/data/globalManager';
import { drawButton } from '~/draws/DrawButton';
import type { Prefab, Tree } from '~/engine';
import { tabPage } from '~/events/hub/TabPage';
import RingPage from '~/events/wheels/RingPage';
import { button, label, row, skin } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import { boxBar } from '~/ui/kit/BoxBar';
import { type GameLog, gameLog } from '~/ui/kit/GameLog';
import { ringDraw } from '~/ui/kit/RingDraw';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** The draw of a week of events, with boxes for those who draw often, a shop for its tokens and what others won. */
export default abstract class SeasonLottery extends RingPage {
  boxes!: BoxBar;
  log!: GameLog;

  abstract showShop(): void;

  protected override draw(): void {
    super.draw();
    const { boxes, score, wins } = this.lottery;
    this.log.show(wins);
    // Each box is copied to get its caption, so the lottery's own boxes stay unchanged.
    this.boxes.show(
      score,
      boxes.map(box => ({ ...box, caption: format(Lang[101441], box.at) })),
    );
  }

  openBox(index: number): void {
    // index is a place in lottery.boxes, in the order in which draw handed them to the bar; a
    // place beyond its end would throw here.
    const { id } = this.lottery.boxes[index]!;
    act(
      this,
      {
        send: ['getActivityRecruitBoxReward', { id }],
        toasts: { [-3]: Lang[100077] },
        ok: ({ itemVoList }) => {
          // Noted once the server has granted the box, and before its contents are shown.
          this.lottery.addBoxInfo(id);
          globalManager.receiveAndShow(itemVoList);
        },
        // It may have been opened by a press whose answer was lost
        failed: () => this.lottery.load(),
      },
      id,
    );
  }
}

export const seasonLottery = <P extends SeasonLottery>(type: new () => P): Prefab<P> => {
  // The nodes are typed for SeasonLottery, while tabPage wants trees of the subclass P; hence the
  // cast below.
  const body = [
    row<SeasonLottery>(
      { gap: 12, align: 'stretch' },
      ringDraw('ring', { size: 88 }, button('', '兑换商店', 'showShop', { look: 'Blue', w: 160 })),
      skin(
        'panelInset',
        { grow: 1, pad: 8, gap: 6 },
        label('', Lang[105082], { size: 20, quality: 5, align: 'center' }),
        gameLog('log', { none: Lang[100389], narrow: true }),
      ),
    ),
    boxBar<SeasonLottery>('boxes', 'openBox', { self: 'center' }),
    row<SeasonLottery>(
      { gap: 40, justify: 'center' },
      drawButton('one', 'drawOne', { w: 190 }),
      drawButton('ten', 'drawTen', { w: 190, look: 'Blue' }),
    ),
  ];
  return tabPage(
    type,
    { title: '幸运抽奖', picture: 'banner/treasure', time: Lang[100507], help: true },
    ...(body as unknown as Tree<P>[]),
  );
};
