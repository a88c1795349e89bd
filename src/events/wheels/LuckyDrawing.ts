/*
 * Shows the next roll and plays it on the reels. The count of rolls and the sum recharged live in
 * activeData.serverData, and draw() works out prize, cost and rolls left from them each time. A
 * roll raises the count there, runs the reels, then redraws and asks the server again.
 */
import { nextRoll, rollsLeft } from '~/data/events/luckyRolls';
import ItemXmlId from '~/data/ItemXmlId';
import activeData from '~/data/stores/activeData';
import type { Button, Digits, Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import { colorPrice, tellPrice } from '~/ui/kit/costs';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import type Reels from './Reels';
import { showWon } from './showWon';

const EVENT = 7;

/** Rolls for diamonds: each costs and may bring more than the one before. Some open once enough was paid. */
export default class LuckyDrawing extends TabPage {
  highnum!: Digits;
  reels!: Reels;
  costgold!: Digits;
  lessnum!: Digits;
  rollbtn!: Button;
  red!: Node;
  /** How the next one opens. */
  way!: Label;

  override start(): void {
    super.start();
    act(this, {
      send: ['getMamonActivityInfo'],
      ok: ({ count, recharge }) => {
        Object.assign(activeData.serverData, { mamonCount: count, mamonRecharge: recharge });
        activeData.look('refresh_0');
      },
      redraw: () => this.draw(),
      toasts: { [-3]: Lang[100077] },
    });
  }

  protected draw(): void {
    // While the reels run the old numbers stay; the end of the roll calls this again.
    if (isPlaying(this)) return;
    const told = activeData.serverData;
    const left = rollsLeft(told);
    const { maxReward = 0, cost = 0, needCharge = 0 } = nextRoll(told) ?? {};
    this.showTime(EVENT);
    this.highnum.text = maxReward;
    this.costgold.text = cost;
    const price = [{ id: ItemXmlId.GOLD, num: cost }];
    tellPrice(this.costgold, price);
    colorPrice(this.costgold, price);
    this.lessnum.text = left;
    this.rollbtn.isIdle = !left;
    this.red.active = left > 0;
    // Only with no roll left is the missing recharge told: needing 100 with 60 recharged shows the
    // 100, not the 40 still lacking. Without a next roll needCharge is 0 and the label stays
    // empty.
    const isToCome = !left && needCharge > (told.mamonRecharge ?? 0);
    this.way.string = isToCome
      ? format('累计充值%s元，可再抽一次', commonUtil.moneyTransfer(needCharge))
      : '';
  }

  Rolling(): void {
    const told = activeData.serverData;
    act(this, {
      check: () => (isPlaying(this) ? '' : rollsLeft(told) ? undefined : Lang[100392]),
      diamonds: nextRoll(told)?.cost,
      send: ['mamonActivity'],
      ok: ({ itemVoList }) => {
        const { serverData } = activeData;
        // Counted before the reels start, so the redraw at their end already offers the next roll.
        serverData.mamonCount = (serverData.mamonCount ?? 0) + 1;
        playThen(
          this,
          done => this.reels.roll(itemVoList[0]?.num ?? 0, done),
          () => {
            // Only the redraw needs the page; the winnings are shown and the server asked even if
            // it has closed.
            if (this.node.live) this.draw();
            showWon(itemVoList);
            activeData.askServerData();
          },
        );
      },
      toasts: { [-1]: Lang[100392], [-2]: Lang[100392], [-3]: Lang[100077], [-1000]: Lang[100324] },
    });
  }
}
