import FightType from '~/data/enums/FightType';
import { Component, type Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { asThings, type Rewards } from '~/ui/kit/rewards';
import type { ResultContext, ResultData } from './NewFightResult';
import { countTo, type ResultFrame, slideIn } from './result/bodyParts';

interface Context extends ResultContext {
  fightType?: number;
}

/** What a battle against a boss or a crowd shows: the damage done, and what it gave. */
export default class FightClose extends Component {
  harmT!: Label;
  /** Who owns the boss. */
  wildBossT!: Label;
  timeT!: Label;
  rewards!: RewardStrip;

  fightContext!: Context;
  fatherUI!: ResultFrame;
  itemVoList: Rewards = [];

  init(context: Context, frame: ResultFrame): void {
    this.fightContext = context;
    this.fatherUI = frame;
    this.node.opacity = 0;
  }

  start(): void {
    const { fightType = 0, resultData, fightData } = this.fightContext;
    const data = (resultData ?? {}) as ResultData;
    this.itemVoList = (data.fightData ?? fightData)?.rewardItemList ?? [];
    this.fatherUI.rewordList = this.itemVoList;
    this.harmT.string = harmText(fightType, data);
    this.wildBossT.node.active = fightType === FightType.FIGHT_TYPE_WILD_BOSS && !this.itemVoList.length;
    this.rewards.node.active = this.itemVoList.length > 0;
    this.rewards.show(asThings(this.itemVoList));
    slideIn(this, this.rewards.node, this.fatherUI, 1);
    this.fatherUI.lazyShowUserFightResult(this.node);
    countTo(this, this.timeT, () => this.onClose());
  }

  onClose(): void {
    this.fatherUI.onClose();
  }
}

/** The damage and its share of the boss's life; between zones only the share is known. */
export function harmText(fightType: number, { damage = 0, percent = 0 }: ResultData): string {
  const share = `${(100 * percent).toFixed(2)}%`;
  return damage && fightType !== FightType.FIGHT_TYPE_WILD_BOSS_CROSS ? `${damage} ( ${share} )` : share;
}
