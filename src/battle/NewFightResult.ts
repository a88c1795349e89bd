import config from '~/boot/config';
import FightType from '~/data/enums/FightType';
import globalManager from '~/data/globalManager';
import gameLoader from '~/data/loading/gameLoader';
import type { Reward } from '~/data/server/rewards';
import { stores } from '~/data/stores';
import {
  type Button,
  Component,
  delay,
  director,
  type Figure,
  fadeIn,
  fadeOut,
  fadeTo,
  type Label,
  moveBy,
  type Node,
  removeSelf,
  sequence,
  timers,
  together,
} from '~/engine';
import type { MineInfoVO } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { asThings, type Rewards } from '~/ui/kit/rewards';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { battleType } from './battleTypes';
import { followStage } from './result/follow';
import { type Body, leadsToRecharge, outcomeOf, remarkOn, TIME_OUT, WON } from './result/outcome';
import type { BattleRecord } from './vo/records';

/** What the modes answer to their challenges, as far as results read it. */
export interface ResultData {
  fightData?: BattleRecord;
  /** Daily dungeons. */
  fightDataList?: readonly BattleRecord[];
  itemVoList?: Rewards;
  /** Rune robbery. */
  rewardList?: Rewards;
  showList?: Rewards;
  fixedReward?: Rewards;
  /** Bosses: the damage, and its share of their life. */
  damage?: number;
  percent?: number;
  /** A mine after an attack on one of its miners. */
  mineInfo?: MineInfoVO;
}

/** A battle that was played, or only the answer where none is. */
export interface ResultContext {
  fightData?: BattleRecord;
  resultData?: unknown;
}

const USUAL_TIME = 30;
/** Seconds without taps, so that those of the battle don't close its result. */
const BLOCKED = 1;
const OFFER_AFTER = 0.8;
/** The banner hangs into the frame: what stands in its middle makes room. */
const UNDER_BANNER = -12;
const AROUND = 110;
const BANNERS = {
  won: 'vfx/effect_zhandoushengli/tx_zhandoushengli',
  lost: 'vfx/effect_zhandoushengli/tx_zhandoushibai',
};

/** Bodies that ask for nothing: a tap anywhere goes on. */
const closedByTap = new Set<string>(['banner', 'clear', 'damage']);

type Bodies = { readonly [B in Body]?: readonly [prefab: string, component: string] };
const bodies: Bodies = {
  clear: ['success_copy', 'succCopyUI'],
  legend: ['success_legend', 'legendFightResult'],
  cards: ['success_runeRob', 'RuneRobFightResult'],
  damage: ['success_calculate', 'FightClose'],
};

/** The end of every battle: a banner, and below it what the type of the battle shows, or advice after a defeat. */
export default class NewFightResult extends Component {
  mask!: Button;
  dark!: Node;
  blocker!: Node;
  banner!: Figure;
  /** Tells how to go on where the banner stands alone. */
  hint!: Node;
  content!: Node;
  frame!: Node;
  /** Holds the body of a victory. */
  victory!: Node;
  defeat!: Node;
  timeOut!: Label;
  tip!: Node;
  remark!: Label;
  advice!: Node;
  rewards!: RewardStrip;
  sureButton!: Node;
  rechargeButton!: Node;
  /** A tap beside the offer leaves, too. */
  leaveHint!: Node;

  /** 0 won, 2 time ran out, others lost. */
  flag = WON;
  fightType = 0;
  fightData: BattleRecord = {};
  fightContext: ResultContext = {};
  callback?: () => void;
  /** What goes into the bag at the end. */
  rewordList: Rewards = [];
  /** The player would rather grow stronger now. */
  toPowerUp = false;
  private isClosing = false;

  init(
    record: BattleRecord | undefined,
    context: ResultContext | undefined,
    fightType: number,
    callback?: () => void,
    flag = WON,
  ): void {
    if (gameContext.mainCity) gameContext.mainCity.isFighting = false;
    this.fightContext = context ?? {};
    this.fightData = context?.fightData ?? record ?? {};
    Object.assign(this, { fightType, callback, flag });
  }

  get resultData(): ResultData {
    return (this.fightContext.resultData ?? {}) as ResultData;
  }

  start(): void {
    const { banner, body } = outcomeOf(this.fightType, this.flag);
    this.scheduleOnce(() => this.blocker.destroy(), BLOCKED);
    this.dark.opacity = 140;
    this.dark.runAction(fadeTo(0.3, 210));
    this.banner.load(BANNERS[banner]);
    this.banner.play('animation', false);
    audioPlayer.loadSound(banner === 'won' ? 'audio/success' : 'audio/failure');
    this.defeat.active = false;
    this.hint.active = body === 'banner';
    this.mask.interactable = closedByTap.has(body);
    this.frame.active = body !== 'banner';
    if (body === 'defeat') this.showFailureNode();
    else if (body !== 'banner') this.showBody(body);
  }

  /** The frame is as high as its body; the banner stands on its upper edge. */
  private fit(height: number): void {
    this.frame.height = height;
    this.banner.node.y = height / 2 + 36;
  }

  private showFrame(height: number): void {
    this.fit(height);
    this.frame.opacity = 0;
    this.frame.runAction(sequence(delay(0.3), fadeTo(0.3, 245)));
  }

  private showBody(kind: Exclude<Body, 'banner' | 'defeat'>): void {
    this.showFrame(battleType(this.fightType).height);
    const [path, component] = bodies[kind]!;
    gameLoader.loadRes<Node>(`module/CustomsPass/${path}`, 'prefab', (_, node) => {
      if (!node) return;
      if (!this.isValid) {
        node.destroy();
        return;
      }
      const inner = node.getComponent(component) as unknown as { init(...args: unknown[]): void };
      if (kind === 'clear') inner.init(this.fightType, this.takeRewards(), this.wonRecord, this);
      else inner.init(kind === 'legend' ? this.fightData : this.fightContext, this);
      node.y = UNDER_BANNER;
      this.victory.addChild(node);
      // Parts of it are hidden by now
      if (kind === 'clear') this.scheduleOnce(() => this.fit(node.height + AROUND), 0.1);
    });
  }

  private get wonRecord(): BattleRecord {
    return this.resultData.fightDataList?.[0] ?? this.fightData;
  }

  private takeRewards(): Rewards {
    const isDungeon = this.fightType === FightType.FIGHT_TYPE_DAILY_DUNGEON;
    const list = isDungeon ? this.resultData.itemVoList : this.fightData.rewardItemList;
    this.rewordList = list ?? [];
    return this.rewordList;
  }

  // Defeat -------------------------------------------------------------------------------------------------

  showFailureNode(): void {
    const { flag, fightType, timeOut, remark } = this;
    this.victory.active = false;
    this.defeat.active = true;
    this.defeat.opacity = 0;
    this.defeat.runAction(sequence(delay(0.3), fadeIn(0.3)));
    this.showFrame(this.defeat.height);
    const said = remarkOn(fightType);
    const isMine = fightType === FightType.MINE_WARFARE;
    timeOut.node.active = flag === TIME_OUT;
    timeOut.string = format(Lang[101906], this.fightData.time || USUAL_TIME);
    remark.node.active = !!said;
    remark.string = said?.text ?? '';
    this.tip.active = flag !== TIME_OUT && !said;
    this.advice.active = !isMine;
    this.rewards.node.active = isMine;
    const consolation = this.takeRewards();
    if (isMine) this.rewards.show(asThings(consolation));
    const isOffered = !config.isCloseCharge && stores.activeData?.requestFirstChargeUI?.(true) === true;
    this.rechargeButton.active = this.leaveHint.active = this.mask.interactable = isOffered;
    this.sureButton.active = !isOffered;
  }

  /** The advice buttons: to the heroes. */
  onClickHandle(): void {
    const hub = gameContext.mainCity;
    if (hub) hub.isEndBtn = true;
    this.toPowerUp = true;
    this.onClose();
    uicreator.createNewGeneral(0);
  }

  // For the bodies -----------------------------------------------------------------------------------------

  lazyShowUserFightResult(node: Node): void {
    node.opacity = 0;
    node.runAction(sequence(delay(1), fadeIn(0.2)));
  }

  closeByTap(goOn: () => void): void {
    this.mask.interactable = true;
    this.mask.clickEvents = [goOn];
  }

  /** Slides in what waits 640 to the left of its place. */
  moveAction(node: Node): void {
    node.stopAllActions();
    node.opacity = 100;
    node.runAction(
      sequence(together(moveBy(0.4, 620, 0), fadeIn(0.1)), moveBy(0.06, 40, 0), moveBy(0.06, -20, 0)),
    );
  }

  // End ----------------------------------------------------------------------------------------------------

  /** The one way out. `data` is "1" on the button that offers the first recharge. */
  onClose(_event?: unknown, data?: string | number): void {
    if (this.isClosing) return;
    this.isClosing = true;
    const { flag, fightType, node } = this;
    const hub = gameContext.mainCity;
    const isWon = flag === WON;
    hub?.playBgMusic?.(0);
    if (this.rewordList.length) globalManager.receiveNoShow(this.rewordList as readonly Reward[]);
    this.rewordList = [];
    const wantsOffer = Number(data) === 1 && !this.toPowerUp && !config.isCloseCharge;
    if (wantsOffer && leadsToRecharge(fightType, flag)) {
      const offer = () => void stores.activeData?.requestFirstChargeUI?.();
      timers.scheduleOnce(director, offer, OFFER_AFTER);
    }
    if (fightType === FightType.ZHUXIAN) followStage(isWon);
    node.name = '';
    if (node.isValid) node.runAction(sequence(fadeOut(0.1), removeSelf()));
    if (fightType === FightType.ARENA && isWon) this.callback?.();
    gameContext.fight?.onFightOverHandler?.();
    hub?.showBackSelect?.();
  }

  /** Whoever else takes the result away, as after a lost answer: its battle ends with it. */
  afterClose(): void {
    this.onClose();
  }
}
