/*
 * Lets a member dial a number of two digits between the legion's bounds, send it as a guess, and
 * claim the reward of an opened bag. `load` gets the legion's record and then the log of guesses,
 * and `draw` sets both wheels to the lowest number allowed. Whenever a wheel stops, `settle`
 * corrects the pair, which is kept in `digits`; the wheels only display it. `guessBtn` sends
 * `digits`, and both requests end by asking for the state again.
 */
import ModePanel from '~/contests/ModePanel';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { BAGS } from '~/data/legions';
import legionData from '~/data/stores/legionData';
import timeUtil from '~/data/timeUtil';
import type { Button, Label, Node } from '~/engine';
import type LegionInUI from '~/legion/home/LegionInUI';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type DigitWheel from './DigitWheel';
import { type Digits, settle } from './wheels';

/** By how much each bag holds more than the one before. */
const MORE = 0.2;

/** A number hides in each lucky bag; one guess a day narrows it down for the whole legion. */
export default class LegionWelfareUI extends ModePanel {
  readonly mode = { title: 'legion_luckyBag', state: () => this.load() };
  wave!: Label;
  lower!: Label;
  upper!: Label;
  tens!: DigitWheel;
  units!: DigitWheel;
  guessButton!: Node;
  guessed!: Label;
  bottomTitle!: Label;
  double!: Node;
  awards!: RewardStrip;
  claimButton!: Button;
  private hall?: LegionInUI;
  /**
   * Both are 0 until the first draw, and `guessBtn` refuses 0 as a guess.
   */
  private digits: Digits = { tens: 0, units: 0 };

  override init(hall?: LegionInUI): void {
    super.init(hall);
    this.hall = hall;
  }

  override onLoad(): void {
    super.onLoad();
    for (const wheel of ['tens', 'units'] as const)
      this[wheel].stopped = digit => {
        // Kept from before the correction, to tell below whether the other wheel has to move as
        // well.
        const { units } = this.digits;
        // Between 10 and 45, with 7 on the units, a tens wheel stopping on 7 goes back 3 steps to
        // 4. The units then follow to 4, since 44 is the highest number allowed.
        const { steps, ...digits } = settle(this.range, this.digits, wheel, digit);
        // The pair is stored before the wheels turn towards it, so `digits` is already right while
        // they move.
        this.digits = digits;
        this[wheel].turn(digits[wheel], Math.max(1, steps));
        // A wheel that still turns may go on, unless its digit is out of reach now
        if (wheel === 'tens' && digits.units !== units) this.units.turn(digits.units);
      };
  }

  /** Others guess as well: range and bags are asked for together. */
  private load(): void {
    legionData.ask(this, () =>
      act(this, {
        send: ['getCorpsFortuneLog'],
        ok: ({ voList }) => {
          legionData.welfareGuessList = voList;
        },
        redraw: () => this.draw(),
        toasts: { other: Lang[101749] },
      }),
    );
  }

  /**
   * Both bounds are outside: with 10 and 45 the numbers from 11 to 44 can be guessed.
   */
  private get range(): { lower: number; upper: number } {
    const { lowerLimit: lower, upperLimit: upper } = legionData.corpsVo;
    return { lower, upper };
  }

  draw(): void {
    const { corpsVo, corpsAll } = legionData;
    const { lower, upper } = this.range;
    // `waves` is the number of the bag being guessed, so it passes `BAGS` once the last one is
    // open. The title is capped for that case.
    const isOver = corpsVo.waves > BAGS;
    this.wave.string = format('第%s个福袋', Math.min(BAGS, corpsVo.waves));
    this.lower.string = String(lower);
    this.upper.string = String(upper);
    const { canGuess, hasOpenBag: isReady } = legionData;
    this.guessButton.active = canGuess;
    this.guessed.node.active = !canGuess;
    this.guessed.string = isOver ? Lang[101758] : Lang[101753];

    // Each draw starts over from the lowest number allowed and drops what was dialled. A lower
    // bound of 19 gives 20, so 2 and 0; adding 1 before the split carries over into the tens.
    this.digits = { tens: Math.floor((lower + 1) / 10), units: (lower + 1) % 10 };
    this.tens.turn(this.digits.tens);
    this.units.turn(this.digits.units);

    // `guessReward` counts the bags already claimed: after 1 the second is on offer, and after the
    // last it stays there.
    const wave = Math.min(BAGS, corpsAll.guessReward + 1);
    this.bottomTitle.string = format(Lang[101755], wave);
    this.claimButton.interactable = isReady;
    this.double.active = isReady && this.hasHit(wave);
    // The third bag holds 1 + 0.2 * 2 = 1.4 times the base, so 100 become 140. Rounding keeps the
    // counts whole.
    this.awards.show(
      legionData
        .getWelfareAward()
        .map(({ id, num }) => ({ id, count: Math.round(num * (1 + MORE * (wave - 1))) })),
    );
  }

  /** The player himself has found the number of that bag. */
  private hasHit(wave: number): boolean {
    const { userId } = gameRoleDataManager.roleVo;
    return legionData.welfareGuessList.some(
      one =>
        one.userId === userId &&
        one.waves === wave &&
        one.digital === one.lowerLimit &&
        one.digital === one.upperLimit,
    );
  }

  guessBtn(): void {
    // 4 and 0 make 40.
    const digital = 10 * this.digits.tens + this.digits.units;
    act(this, {
      // What is sent has to stand there
      check: () => (this.tens.isReady && this.units.isReady ? (digital ? undefined : Lang[101757]) : ''),
      send: ['guessCorpsFortune', { digital }],
      ok: ({ hit, lowerLimit, upperLimit, waves }) => {
        // The reply's bounds are stored at once, so they are right even before the new state
        // arrives.
        Object.assign(legionData.corpsVo, { waves, lowerLimit, upperLimit });
        legionData.corpsAll.lastGuessTime = Math.floor(timeUtil.getCurTime());
        if (this.hall?.isValid) this.hall.changeLuckyRed(2);
        // The 1 is what the result panel takes for a hit, and it expects the upper bound before
        // the lower one.
        uicreator.showLegionWelfarePanel(hit ? 1 : 2, upperLimit, lowerLimit);
      },
      redraw: () => this.ask(),
      // A refused guess may mean that others have moved the bounds, so they are fetched again.
      failed: () => this.isValid && this.ask(),
      toasts: { [-2]: Lang[101753], [-3]: Lang[101758], [-4]: '公会成员已缩小了范围，请重新选择' },
    });
  }

  getAwardBtn(): void {
    act(
      this,
      {
        send: ['getCorpsFortuneReward'],
        ok: ({ itemVoList }) => globalManager.receiveAndShow(itemVoList),
        redraw: () => this.ask(),
        toasts: { [-3]: Lang[101760], [-2]: Lang[101761] },
      },
      'bag',
    );
  }

  detailBtn(): void {
    const { welfareGuessList: log } = legionData;
    if (log.length) uicreator.showwelfareDetailUI(log);
    else uicreator.showToast(Lang[101759]);
  }

  showTips(): void {
    uicreator.showHowToPlay(Lang[101756]);
  }
}
