import { chances } from '~/data/events/odds';
import {
  boxStates,
  FIRST_BOX,
  mostDraws,
  perDraw,
  pointsOf,
  treasureBoxes,
  treasurePrizes,
} from '~/data/events/treasures';
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import { lapBeats } from '~/data/kit/beats';
import { readItems } from '~/data/kit/textLists';
import type { Button, Label, Node, Toggle } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import type AdvertButton from '~/ui/kit/AdvertButton';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import type LightRing from '~/ui/kit/LightRing';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage, { type Followed } from '../hub/TabPage';
import treasureData from './treasureData';

const EVENT = 58;
const ADVERT = 11;
const ADVERT_SLOT = 1;

interface Drawn {
  /** The place that was won, from 1. */
  id: number;
  score: number;
  itemVoList: AbstractItemVo[];
}

/** Who spends diamonds draws from a ring of prizes; the points open boxes. */
export default class ThreeKindomsTreasureUI extends TabPage {
  ring!: LightRing;
  boxes!: BoxBar;
  score!: Label;
  earns!: Label;
  left!: Label;
  condition!: Label;
  drawButton!: Button;
  red!: Node;
  skips!: Toggle;
  advert!: AdvertButton;

  protected override get store(): Followed {
    return treasureData;
  }

  override start(): void {
    super.start();
    treasureData.initData();
  }

  protected draw(): void {
    if (isPlaying(this)) return;
    const { score = 0, nums = 0, times = 0 } = treasureData.told;
    this.showTime(EVENT);
    this.ring.show(
      treasurePrizes()
        .map(({ reward }) => reward)
        .join(','),
    );
    this.ring.light();
    this.condition.string = `${Lang[103043]}${perDraw()}${Lang[103044]}${Lang[103045]}`;
    this.score.string = format(Lang[103038], score);
    this.earns.string = `${Lang[103040]}${times}`;
    this.left.string = `${Lang[103041]}${nums}`;
    this.red.active = nums > 0;
    this.drawButton.isIdle = !nums;
    const states = boxStates(treasureData.told);
    this.boxes.show(
      score,
      treasureBoxes().map(({ scorc, reward }, i) => ({ at: scorc, state: states[i]!, rewards: reward })),
    );
    this.advert.show({
      type: ADVERT,
      slot: ADVERT_SLOT,
      isIdle: nums > 0,
      given: ({ id, score: points, itemVoList }) => this.play({ id, score: points, itemVoList }, 0),
    });
  }

  btn_choujiang(): void {
    const { nums = 0 } = treasureData.told;
    act(this, {
      check: () => (isPlaying(this) ? '' : nums ? undefined : Lang[104009]),
      send: ['threeCountriesLuckActivity'],
      ok: drawn => this.play(drawn, 1),
      failed: () => treasureData.initData(),
      toasts: { [-3]: Lang[100077], other: Lang[104009] },
    });
  }

  /** Shows what was drawn, and for how many of the player's draws. */
  private play({ id, score, itemVoList }: Drawn, draws: number): void {
    const { nums = 0 } = treasureData.told;
    const isSkipped = this.isValid && this.skips.isChecked && draws > 0;
    playThen(
      this,
      done => (isSkipped ? done() : this.ring.run(lapBeats(this.ring.faces.length, id - 1), done)),
      () => {
        if (this.node.live) this.draw();
        globalManager.receiveAndShow(itemVoList);
      },
    );
    treasureData.note({ nums: nums - draws, score });
  }

  btn_zuzeZuBaoXiang(index: number): void {
    act(this, {
      check: () => (isPlaying(this) ? '' : undefined),
      send: ['threeCountriesBoxActivity', { boxId: FIRST_BOX + index }],
      ok: ({ itemVoList }) => {
        const { box = [] } = treasureData.told;
        treasureData.note({ box: treasureBoxes().map((_, i) => (i === index ? 1 : (box[i] ?? 0))) });
        globalManager.receiveAndShow(itemVoList);
      },
      toasts: { [-3]: Lang[100077] },
    });
  }

  btn_getLog(): void {
    uicreator.showThreeKindomsTreasureLogUI(this);
  }

  /** The chance of each prize. */
  btn_gaiLv(): void {
    uicreator.showHowToPlay2(
      chances(treasurePrizes())
        .map(({ reward, chance }) => {
          const [{ id, num }] = readItems(reward) as [{ id: number; num: number }];
          return `${infoOf(id)?.name}×${num}　${chance}%`;
        })
        .join('\n'),
    );
  }

  override showRules(): void {
    uicreator.showHowToPlay2(
      [
        `1. 活动期间，当日每消耗${perDraw()}钻石，获得1次抽奖机会。`,
        `2. 活动期间最多可获得${mostDraws()}次抽奖机会。`,
        '3. 当日未用完的抽奖机会保留到次日。',
        '4. 活动结束后，未用完的抽奖机会和未领取的奖励都会清空。',
        `5. 每次抽奖获得${pointsOf()}积分，积分达到要求即可开启宝箱。`,
      ].join('\n'),
    );
  }
}
