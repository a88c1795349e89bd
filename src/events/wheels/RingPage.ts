import { MOST_DRAWS } from '~/data/draws';
import globalManager from '~/data/globalManager';
import type DrawButton from '~/draws/DrawButton';
import type Lottery from '~/draws/Lottery';
import TabPage from '~/events/hub/TabPage';
import { act } from '~/ui/kit/act';
import { firstShort } from '~/ui/kit/costs';
import type { Thing } from '~/ui/kit/ItemFace';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import type RingDraw from '~/ui/kit/RingDraw';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/**
 * An event's draw from a ring of prizes, once or ten times at a tap. Its prefab has a `ringDraw('ring')` and a `drawButton` for
 * each; the "?" tells the odds.
 */
export default abstract class RingPage extends TabPage {
  ring!: RingDraw;
  one!: DrawButton;
  ten!: DrawButton;
  protected abstract readonly lottery: Lottery;
  /** What the buttons for one and for ten draws say. */
  protected readonly captions: readonly [one: string, ten: string] = [Lang[105075], Lang[105076]];

  protected override get store() {
    return this.lottery;
  }

  override start(): void {
    super.start();
    this.lottery.load();
  }

  protected get prizes(): string | readonly Thing[] {
    return this.lottery.showItems.join();
  }

  protected draw(): void {
    const { lottery } = this;
    this.showTime(lottery.type);
    // What a draw has changed is told when it has been played
    if (isPlaying(this)) return;
    this.ring.show(this.prizes);
    const { cost } = lottery.terms(1);
    const [one, ten] = this.captions;
    this.one.show(cost.num ? one : Lang[100390], cost, !cost.num);
    this.ten.show(ten, lottery.terms(MOST_DRAWS).cost);
  }

  drawOne(): void {
    this.draws(1);
  }
  drawTen(): void {
    this.draws(MOST_DRAWS);
  }
  private draws(count: number): void {
    const { lottery } = this;
    act(this, {
      check: () => {
        if (isPlaying(this)) return '';
        return firstShort([lottery.terms(count).cost]) ? Lang[100324] : undefined;
      },
      send: ['activityRecruitLuckDraw', { type: lottery.type, ten: Number(count > 1) }],
      toasts: { [-3]: Lang[100077], [-4]: Lang[100392] },
      ok: ({ indexList, itemVoList }) => this.play(indexList, Object.assign(itemVoList, { buyCount: count })),
    });
  }

  /** Plays what was won, by its places on the ring, and gives it. */
  protected play(
    places: readonly number[],
    rewards: Parameters<typeof globalManager.receiveAndShow>[0],
    isAdvert = false,
  ): void {
    playThen(
      this,
      done => this.ring.play(places, done),
      () => {
        this.lottery.addScore(places.length, isAdvert);
        globalManager.receiveAndShow(rewards);
        this.lottery.load();
      },
    );
  }

  override showRules(): void {
    uicreator.showHowToPlay2(this.lottery.odds.join('\n'));
  }
}
