import FightType from '~/data/enums/FightType';
import { stores, write } from '~/data/stores';
import { Component, Figure, type Label, Node } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { asThings, type Rewards } from '~/ui/kit/rewards';
import { countTo, type ResultFrame, slideIn } from './result/bodyParts';
import { starsWon } from './result/outcome';
import type { BattleRecord } from './vo/records';

/** The map of legend stages adds itself and the stage to the record of a battle that it begins. */
export type LegendRecord = BattleRecord & {
  currcustom?: number;
  legendUI?: { func_showArrow?(stage: number): void };
};

const MOST_STARS = 3;
const STARS_AFTER = 1.5;
const BEAT = 0.5;

/** A victory that earns stars: in the legend dungeon by those who survived, in the secret area by its difficulty. */
export default class legendFightResult extends Component {
  /** Places of the stars, and the stars on them. */
  places: Node[] = [];
  stars: Node[] = [];
  secretMark!: Node;
  condition!: Label;
  rewards!: RewardStrip;
  /** Rewards of the legend dungeon come once. */
  received!: Node;
  againButton!: Node;
  nextButton!: Node;
  hint!: Node;
  time!: Label;

  fightData: LegendRecord = {};
  fatherUI!: ResultFrame;
  rewordList: Rewards = [];

  init(record: LegendRecord, frame: ResultFrame): void {
    this.fightData = record;
    this.fatherUI = frame;
    this.node.opacity = 0;
  }

  private get isSecret(): boolean {
    return this.fightData.fightType === FightType.SECRET_AREA;
  }

  start(): void {
    const { isSecret, fatherUI } = this;
    this.rewordList = this.fightData.rewardItemList ?? [];
    fatherUI.rewordList = this.rewordList;
    const stars = isSecret ? difficulty() : starsWon(this.fightData);
    const places = isSecret ? stars : MOST_STARS;
    this.places.forEach((place, i) => {
      place.active = i < places;
    });
    this.secretMark.active = this.hint.active = isSecret;
    this.againButton.active = !isSecret && stars < MOST_STARS;
    this.nextButton.active = !isSecret;
    this.received.active = !isSecret && !this.rewordList.length;
    if (isSecret) {
      const met = stores.WildBossData?.condition;
      if (met) this.condition.string = `恭喜达成通关条件 : ${met}`;
      countTo(this, this.time, () => this.onClose());
      fatherUI.closeByTap(() => this.onClose());
    } else stores.LegendData?.updataInfo?.(stores.LegendData?.fightingId, stars);
    this.rewards.show(asThings(this.rewordList));
    slideIn(this, this.rewards.node, fatherUI, 1);
    fatherUI.lazyShowUserFightResult(this.node);
    this.stars.slice(0, stars).forEach((star, i) => {
      this.scheduleOnce(() => light(star), STARS_AFTER + i * BEAT);
    });
  }

  again(): void {
    this.leave(0);
  }
  next(): void {
    this.leave(1);
  }

  /** A tap beside the buttons. */
  onClose(): void {
    if (this.isSecret) {
      write(stores.WildBossData, { difficulty: 0 });
      this.fatherUI.onClose();
    } else this.leave(0);
  }

  /** Back to the map of the stages, on this one or the next. */
  private leave(ahead: number): void {
    const { legendUI, currcustom } = this.fightData;
    if (currcustom) legendUI?.func_showArrow?.(currcustom + ahead);
    this.fatherUI.onClose();
  }
}

const difficulty = () => Math.min(MOST_STARS, stores.WildBossData?.difficulty ?? 1);

function light(star: Node): void {
  star.active = true;
  const spark = new Node('spark');
  star.addChild(spark);
  const figure = spark.addComponent(Figure);
  figure.load('vfx/effect_zhandoushengli/tx_xingxingfang');
  figure.play('animation', false);
}
