/*
 * Shows the thirty days of a signing-in round and the boxes for every seventh day up to the 28th.
 * On opening, the server's record is loaded into `welfareData`, and `draw` derives all states from
 * it. Signing and opening a box update that store before the redraw. When either fails, the record
 * is asked for again, so the page returns to what the server knows.
 */
import globalManager from '~/data/globalManager';
import { claimOf, type Rung, shownOrder } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { SignInRewardRow } from '~/data/rows';
import welfareData from '~/data/stores/welfareData';
import type { Label } from '~/engine';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import type { DayList } from '~/ui/kit/dayList';
import { showInPlace } from '~/ui/list/inPlace';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';

const ROUND = 30;
/**
 * Days signed that each box needs. Its row is found under 1000 more, so the box of 7 days has id
 * 1007, and that id is what the log of taken boxes holds.
 */
const BOXES = [7, 14, 21, 28];
/** Boxes stand among the days. */
const boxOf = (days: number): SignInRewardRow | undefined => modelData.getDailySignInData(1000 + days);

/** Each day that somebody signs in has its reward, and so has each week of them. */
export default class dailySignInUI extends TabPage {
  sum!: Label;
  boxes!: BoxBar;
  list!: DayList;
  protected override readonly rules = Lang[102267];

  override start(): void {
    super.start();
    this.ask();
  }

  /** Once a round is through, a new one begins. */
  private ask(): void {
    act(this, {
      send: ['getWelfareRecord'],
      ok: body => welfareData.initFirst(body),
      redraw: () => this.draw(),
      toasts: { other: Lang[100076] },
    });
  }

  protected draw(): void {
    const { signInDays: signed, totalSighInRewardLog: taken } = welfareData;
    this.sum.string = format(Lang[102266], signed);
    const boxes = BOXES.map(at => {
      // A missing row gives id 0 and no rewards, so the page can still draw the box.
      const { id = 0, rewards } = boxOf(at) ?? {};
      return { at, caption: `${at}天`, state: claimOf(signed, at, taken.includes(id)), rewards };
    });
    this.boxes.show(signed, boxes);
    const days = this.days().map(({ id, rewards, doubleVipLv, state }) => ({
      id,
      text: format('第%s天', id),
      tag: doubleVipLv ? format('V%s双倍', doubleVipLv) : '',
      rewards,
      state,
      claim: () => this.sign(),
    }));
    showInPlace(this.list, days);
  }

  /** The next day stands first, those that were signed last. */
  private days(): Rung<SignInRewardRow>[] {
    const { signInDays: signed, signInToday } = welfareData;
    // The one day that can be signed now, or 0 if today is done. With 3 signed and today open it
    // is 4: days 1 to 3 are taken, 4 is ready, the rest lie ahead. After signing it is 0, so 5
    // isn't ready until tomorrow.
    const next = signInToday ? 0 : signed + 1;
    const days = Array.from({ length: ROUND }, (_, i) => modelData.getDailySignInData(i + 1));
    return shownOrder(
      days.filter(row => !!row).map(row => ({ ...row, state: claimOf(next, row.id, row.id <= signed) })),
    );
  }

  sign(): void {
    act(this, {
      send: ['signIn'],
      ok: ({ itemVoList }) => {
        welfareData.signInToday = true;
        // Both fields change together: the flag without the count would leave the signed day
        // looking unreached, and the count without the flag would make the next day ready at once.
        welfareData.signInDays++;
        welfareData.refresh_6();
        globalManager.receiveAndShow(itemVoList);
      },
      // Signed by a press whose answer was lost
      failed: () => this.isValid && this.ask(),
      redraw: () => this.draw(),
      toasts: { [-1]: Lang[102261] },
    });
  }

  openBox(index: number): void {
    // The index must be one of the four places in `BOXES`.
    const day = BOXES[index]!;
    act(this, {
      send: ['getTotalSignInReward', { day }],
      ok: ({ itemVoList }) => {
        welfareData.totalSighInRewardLog = [...welfareData.totalSighInRewardLog, boxOf(day)!.id];
        welfareData.refresh_6();
        globalManager.receiveAndShow(itemVoList);
      },
      failed: () => this.isValid && this.ask(),
      // With all 30 days signed, the box may have been the last thing left of the round, so the
      // server is asked where things stand instead of drawing the stored numbers.
      redraw: () => (welfareData.signInDays < ROUND ? this.draw() : this.ask()),
    });
  }
}
