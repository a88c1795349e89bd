import { challengeStage } from '~/battle/stageChallenge';
import { getModule } from '~/boot/packages';
import ItemXmlId from '~/data/ItemXmlId';
import instanceData from '~/data/stores/InstanceData';
import taskData from '~/data/stores/TaskData';
import timeUtil from '~/data/timeUtil';
import { director, type Node } from '~/engine';
import { guard } from '~/engine/guard';
import type { attackBack } from '~/net/messages.generated';
import { onConnectionLost } from '~/net/waiting';
import gameContext, { isPage } from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';
import zorderConfig from '~/ui/tools/zorderConfig';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type MainCityNew from './MainCityNew';

/** What a battle is played from. The mode sets the server's answer on it for the result panel. */
export interface BattleContext {
  init?(record: object): void;
  fightType?: number;
  resultData?: unknown;
  /** It began by itself, and plays behind what is open. */
  isQuiet?: boolean;
}

interface Builder {
  buildFight(context: BattleContext, ready: (scene: Node) => void, failed: () => void): void;
}

/** A record of a battle, as far as the city reads it. */
type BattleRecord = Partial<Pick<attackBack, 'fightType' | 'fightResult'>>;

const MAIN_STAGE = 2;
/** Tuning value with the title from which stages are challenged by themselves. */
const AUTO = 10282;
const AUTO_PAUSE = 8;
/** The country covers a battle that plays here. */
const BEHIND_COUNTRY = zorderConfig.mapLayer - 1;
const MUSIC = 'audio/BgmCity';
/** Seconds after which a battle that was asked for has surely failed to begin. */
const PATIENCE = 15;

/**
 * The one way into a battle and out of it. A mode sets `isFighting` before it sends its challenge. Until the
 * battle plays, whatever goes wrong sets everybody free again; one that plays runs on.
 */
export default class CityBattles {
  constructor(private readonly city: MainCityNew) {}

  private state: 'free' | 'asked' | 'playing' = 'free';
  /** The battle that is loading or at play, and who wants to know its end. */
  private present?: BattleContext;
  private onEnd?: () => void;
  /** What waits for the end of a battle. */
  private readonly later: (() => void)[] = [];
  /** What the battle hid. */
  private hidden: Node[] = [];
  private isAutoPending = false;
  /** The battle on the screen began by itself: it plays behind what is open. */
  private isQuiet = false;
  private isInFront = false;

  /** A lost line ends only what was asked for: one that is loading has its record, and its turn is spent. */
  watch(): void {
    onConnectionLost(() => {
      if (!this.present) this.giveUp();
    }, this.city);
  }

  get isFighting(): boolean {
    return this.state !== 'free';
  }
  set isFighting(on: boolean) {
    if (on === this.isFighting) return;
    this.state = on ? 'asked' : 'free';
    if (on) {
      this.wait();
      return;
    }
    this.endWait();
    this.callBack();
  }

  private wait(): void {
    this.city.unschedule(this.giveUp);
    this.city.scheduleOnce(this.giveUp, PATIENCE);
  }
  private endWait(): void {
    this.city.unschedule(this.giveUp);
    uicreator.hideWaiting(this);
  }

  /** The battle won't begin. */
  private giveUp = (): void => {
    if (this.state === 'asked') this.finish();
  };

  private finish(): void {
    const { onEnd } = this;
    this.present = this.onEnd = undefined;
    this.endFightHandler();
    guard(onEnd, undefined);
    this.callBack();
  }

  /**
   * Calls once no battle covers the panels or is about to; at once where there is none. Those that begin by themselves play
   * behind the panels, and count only for what begins a battle of its own.
   */
  whenLeft = (call: () => void, isBattle = false): void => {
    const { present } = this;
    if (present ? isBattle || !present.isQuiet : this.state === 'asked')
      this.later.push(() => this.whenLeft(call, isBattle));
    else guard(call, undefined);
  };

  private callLater(): void {
    for (const again of this.later.splice(0)) again();
  }

  /** What was put aside for the battle's end, also when it never began. */
  private callBack(): void {
    const { fightCall } = this.city;
    this.city.fightCall = undefined;
    guard(fightCall, undefined);
    this.callLater();
  }

  /** Tells the player when a battle is under way. One that is only asked for may never begin: he sees the wait. */
  checkIsFighting = (): boolean => {
    if (this.isFighting && this.present) uicreator.showToast(Lang[100178]);
    else if (this.isFighting) uicreator.showWaiting(this);
    return this.isFighting;
  };

  /** Plays a battle that the server has decided. Answers its context at once. */
  fight = (record: object, ended?: () => void): BattleContext => {
    this.isFighting = true;
    this.onEnd = ended;
    this.wait();
    const { fightType, fightResult } = record as BattleRecord;
    // A lost stage ends the automatic challenge, and was begun by it all the same
    const isQuiet = this.isAutomatic(fightType);
    if (fightType === MAIN_STAGE) this.stageFought(fightResult?.winResult === 0);
    const Context = getModule<new () => BattleContext>('FightContext');
    const builder = getModule<Builder>('fightBuilder');
    let context: BattleContext = {};
    if (!Context || !builder) {
      uicreator.showToast(Lang[100246]);
      this.finish();
      return context;
    }
    try {
      context = new Context();
      context.init?.(record);
      context.isQuiet = isQuiet;
      this.present = context;
      builder.buildFight(
        context,
        scene => this.play(context, scene),
        () => this.present === context && this.finish(),
      );
    } catch (error) {
      console.error(error);
      this.finish();
    }
    return context;
  };

  private isAutomatic = (type?: number): boolean => type === MAIN_STAGE && this.city.isAutoFight;

  /** After a won stage another wave has to be cleared first; a lost one ends the automatic challenge. */
  private stageFought(isWon: boolean): void {
    this.city.isCanFight = !isWon;
    if (isWon) gameContext.onhookMap?.resetKillMonsterCount?.();
    else this.stopAuto();
  }

  private play(context: BattleContext, scene: Node): void {
    if (this.present !== context) {
      scene.destroy();
      return;
    }
    this.enterFightHandler(context.fightType, context.isQuiet);
    this.city.fightLayer.addChild(scene);
    scene.setPosition(0, 0);
    try {
      gameContext.fight?.init?.(context, () => this.finish());
    } catch (error) {
      console.error(error);
      this.finish();
    }
  }

  /** A battle is on the screen. */
  enterFightHandler = (type?: number, isQuiet = this.isAutomatic(type)): void => {
    const { city } = this;
    this.state = 'playing';
    this.endWait();
    this.stopDelayAutoFightAction();
    // A battle has its own, but for one that nobody called
    if (!isQuiet) city.unschedule(this.startMusic);
    const hidden = [city.mapLayer];
    this.isQuiet = isQuiet;
    this.place(!isQuiet);
    if (!isQuiet) {
      city.common_topLayer.active = false;
      hidden.push(city.moduleLayer, city.center, city.taskNode);
      const hand = taskData.newTask?.hand;
      if (hand) hidden.push(hand);
    }
    for (const node of hidden) {
      if (!node.active) continue;
      node.active = false;
      this.hidden.push(node);
    }
    this.callLater();
  };

  /** Puts the battle in front of everything, or behind open panels and the country. */
  place(isInFront = this.isInFront): void {
    const { fightLayer, isCountry } = this.city;
    this.isInFront = isInFront;
    const behind = isCountry ? BEHIND_COUNTRY : zorderConfig.fightLayer;
    fightLayer.zIndex = isInFront ? zorderConfig.moduleLayer + 1 : behind;
  }

  /** A battle plays that leaves the player free to go elsewhere. */
  get isBehind(): boolean {
    return this.state === 'playing' && this.isQuiet;
  }

  /** Nobody sees the battle that plays: panels, the country or the world map lie over it. */
  get isCovered(): boolean {
    const { isCountry, moduleList } = this.city;
    return this.isBehind && (isCountry || moduleList.length > 0 || director.canvas.children.some(isPage));
  }

  /** Brings back what the battle hid, and what waited for its end. */
  endFightHandler = (): void => {
    const { city } = this;
    this.state = 'free';
    this.endWait();
    this.place(false);
    this.showFireEffect();
    city.fightLayer.clear();
    const [lowest] = city.panels.stack.entries;
    for (const node of this.hidden.splice(0)) {
      // Panels that came meanwhile keep the hand away until they close
      if (lowest && node === taskData.newTask?.hand) lowest.hand = true;
      else if (node.isValid) node.active = true;
    }
    city.panels.drawAround();
    // The hand that was called while the battle was awaited has stayed away
    if (!lowest && !city.isCountry) taskData.newTask?.refreshGuide();
    gameContext.onhookMap?.checkNeedToChangeMap?.();
  };

  // Stages of the main line

  /** The idle heroes have cleared a wave. */
  killMonsterHandler = (): void => {
    this.city.isCanFight = (gameContext.onhookMap?.killMonsterCount ?? 0) >= 0;
    this.showFireEffect();
    this.checkCanFight();
    gameContext.fightPanel?.setMonsterProgress?.();
  };

  /** A fire behind the button calls to the next stage. */
  showFireEffect = (): void => {
    const { city } = this;
    const isLast = instanceData.cityID === ItemXmlId.FUBENMAX;
    const isShown = city.isCanFight && !isLast;
    city.effectFire.active = isShown;
    if (!isShown || !city.roleVo.firstBattle || !gameContext.notToWatch) return;
    gameContext.notToWatch = false;
    city.focussing.focussAction();
  };

  /** Turns the automatic challenge on or off. With 1 it begins at once. */
  setAutoHandler = (_event?: unknown, data?: string | number): void => {
    const { city } = this;
    const mode = Number.parseInt(String(data), 10);
    if (mode !== 0 && timeUtil.titleOpen(AUTO, true)) {
      city.isAutoFight = !city.isAutoFight;
      city.autoSelected.active = city.isAutoFight;
      if (!city.isAutoFight) this.stopDelayAutoFightAction();
    }
    if (mode === 1) this.checkCanFight();
  };

  private stopAuto(): void {
    this.city.isAutoFight = this.city.autoSelected.active = false;
    this.stopDelayAutoFightAction();
  }

  checkCanFight = (): void => {
    const { city } = this;
    if (!city.isCanFight || !city.isAutoFight || this.isAutoPending) return;
    this.isAutoPending = true;
    city.scheduleOnce(this.challenge, AUTO_PAUSE);
  };

  stopDelayAutoFightAction = (): void => {
    this.isAutoPending = false;
    this.city.unschedule(this.challenge);
  };

  private challenge = (): void => {
    this.isAutoPending = false;
    this.enterCopyFilter();
  };

  /** Challenges the next stage. */
  enterCopyFilter = (): void => {
    if (this.isFighting) return;
    const stage = instanceData.getInstancesCity();
    if (!stage) {
      uicreator.showToast(Lang[100246]);
      this.stopAuto();
    } else if (stage.id >= ItemXmlId.FUBENMAX) {
      uicreator.showToast(Lang[100179]);
      this.stopAuto();
    } else if (!this.city.isCanFight) uicreator.showToast(Lang[100181]);
    else {
      const begun = () => {
        const hint = this.city.node.getChildByName('handHint');
        if (hint) hint.active = false;
      };
      challengeStage(stage, begun);
    }
  };

  // Sounds

  /** The city's music, after a pause; a battle that began by itself has left it alone. */
  playBgMusic = (wait = 2): void => {
    if (audioPlayer.plays(MUSIC)) return;
    audioPlayer.stopBgMusic();
    this.city.unschedule(this.startMusic);
    this.city.scheduleOnce(this.startMusic, wait);
  };

  private startMusic = (): void => {
    audioPlayer.loadSound(MUSIC, clip => audioPlayer.playBgMusic(clip));
  };
}
