/*
 * Runs a battle on screen from the moment a context is handed to init until the caller's callback
 * is called. The versus scene and the loading of both sides each set a flag and then call
 * playStartFightAni, which goes on only when both are done. Timers then play the entry and start
 * the rounds; tick takes the next round from the context, and playRoundActions hands its damages
 * to the targets. The last round, a skip or a drained boss leads to showFightResult, which isOver
 * lets through once. Then a result panel opens, or onFightOverHandler releases everything and
 * calls back.
 */
import config from '~/boot/config';
import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { stores } from '~/data/stores';
import {
  Component,
  call,
  delay,
  director,
  inSpareTime,
  isValid,
  moveBy,
  type Node,
  picture,
  type Sprite,
  scaleTo,
  sequence,
  together,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { battleType } from './battleTypes';
import type FightContext from './FightContext';
import type { FightScreen } from './FightContext';
import type FightPlayer from './FightPlayer';
import type FightUI from './FightUI';
import fightBuilder from './fightBuilder';
import { type Beaten, Rounds } from './playback/Rounds';
import { routeDamages } from './playback/routing';
import { skipIsLocked, skipTitle } from './stages';
import { drawUnitsAhead } from './unit/figure';
import VSAnimation from './VSAnimation';
import { HERO } from './vo/FightUnitVo';

/** Skills that hold the battle until they have been shown. */
const HOLDING = [3, 6];
/** Seconds from the end of the versus scene to each part of the entry. */
const ENTRY = { zoom: 1.3, run: 1.5, begin: 3.5 };
/**
 * The run starts at 1.5 seconds and takes 2, so the units are home at 3.5, just when the rounds
 * begin and the dash is taken off.
 */
const WALK_IN = 2;
/** Seconds after which a battle that has not begun may be skipped by anybody. */
const STUCK = 6;
const GROUND_AFTER = 0.15;
const AFTER_LAST_ROUND = 1.5;
const AFTER_SKIP = 0.5;

/** Plays a battle from its record: versus scene, entry, rounds, result. */
export default class FightScene extends Component implements FightScreen, Beaten {
  bgNode!: Sprite;
  fightLayer!: Node;
  gridLayer!: Node;
  /** Holds the versus scene of a battle that began by itself. */
  fightNode!: Node;
  attFightPlayer!: FightPlayer;
  defFightPlayer!: FightPlayer;
  fightUI!: FightUI;
  fightAtlas = 'tavrin_fight';
  fontAtlas = 'tavrin_fightFont';

  fightContext!: FightContext;
  /** The caller's way on. */
  callback?: () => void;
  isVsAniPlayOver = false;
  isFightPlayerLoaded = false;
  loadedCount = 0;
  /** Something never arrived: everybody may skip. */
  isloadError = false;
  /**
   * Set once a skip has been accepted; a press turned away by the lock leaves it false, so the
   * player can try again.
   */
  clicked = false;
  private readonly rounds = new Rounds(this);
  private hasBegun = false;
  private isOver = false;

  onLoad(): void {
    gameContext.fight = this;
  }

  onDestroy(): void {
    // Another scene may have registered itself meanwhile, and its entry must stay.
    if (gameContext.fight === this) gameContext.fight = undefined;
    this.fightContext?.effects.clear();
    if (isValid(this.fightContext?.vsAni)) this.fightContext.vsAni.destroy();
  }

  start(): void {
    // One that began by itself leaves the city its own
    if (!this.fightContext?.isQuiet) this.playBgMusic();
    // Does nothing if the battle has begun or the skip button is already there. Otherwise the
    // button appears, and isloadError lifts the lock that skipMethod would apply.
    this.scheduleOnce(() => {
      if (!this.fightContext || this.hasBegun || this.fightUI.skipBtn.node.active) return;
      this.isloadError = true;
      this.fightUI.showBtn(true);
    }, STUCK);
  }

  playBgMusic(name = 'BgmFight'): void {
    audioPlayer.loadSound(`audio/${name}`, clip => audioPlayer.playBgMusic(clip));
  }

  init(context: FightContext, ended?: () => void): void {
    this.fightContext = context;
    this.callback = ended;
    this.isVsAniPlayOver = this.isFightPlayerLoaded = false;
    // Must come before the sides are loaded: the context looks units up and sorts them through the
    // players and the fightUI it receives here.
    context.setFightInfo(this);
    const path = (ground: number) => `fight/fightBg/fight_bg_${ground}`;
    const { ground } = battleType(context.fightType);
    // Behind the dark of the versus scene, whose own pictures come first
    this.scheduleOnce(() => {
      // Where the picture of the battle type's ground is not at hand, ground 3 takes its place.
      this.bgNode.show(picture(path(config.isQQMinigameAndorid ? 3 : ground)) ?? picture(path(3)));
    }, GROUND_AFTER);
    const { attFightPlayerVo: own, defFightPlayerVo: other } = context;
    inSpareTime(drawUnitsAhead([...own.fightUnitVos, ...other.fightUnitVos]));
    this.showVersus();
    this.fightUI.init(context);
    // The opening battle loads its sides while the versus scene runs; for others the end of that
    // scene does it. Both places ask isOpening, so its answer has to stay the same in between for
    // the sides to load exactly once.
    if (this.isOpening) this.loadSides();
  }

  /** The battle of the opening story. */
  private get isOpening(): boolean {
    return this.fightContext.fightType === FightType.FIRST_BATTLE && !!gameRoleDataManager.roleVo.firstBattle;
  }

  private showVersus(): void {
    const { vsAni, isQuiet } = this.fightContext;
    const over = () => {
      this.isVsAniPlayOver = true;
      vsAni?.destroy();
      this.fightUI.showEnterAni();
      if (!this.isOpening) this.loadSides();
      this.playStartFightAni();
    };
    if (!isValid(vsAni)) {
      // Put off rather than called directly, because over uses fightUI, which init sets up only
      // after showVersus returns.
      this.scheduleOnce(over);
      return;
    }
    if (isQuiet) this.fightNode.addChild(vsAni, 10);
    else director.canvas.addChild(vsAni, 100);
    vsAni.active = true;
    vsAni.getComponent(VSAnimation)!.init(this.fightContext, () => this.isValid && over());
  }

  private loadSides(): void {
    const { fightContext: context } = this;
    this.loadedCount = 0;
    // The listeners stand before either init, so that a side which reports early is not missed.
    for (const side of [this.attFightPlayer, this.defFightPlayer]) {
      side.node.once('unitLoadCompleted', () => this.sideLoaded());
    }
    this.attFightPlayer.init(context.attFightPlayerVo, context);
    this.defFightPlayer.init(context.defFightPlayerVo, context);
    // Sorting reads the units of both sides, so it waits until both have been filled.
    context.sortUnitLocalZOrder();
  }

  private sideLoaded(): void {
    // The first side to report stops here and the second goes on. Effects of type 3 skills are
    // fetched only now, and the entry does not wait for them.
    if (++this.loadedCount < 2) return;
    const { fightContext: context } = this;
    this.isFightPlayerLoaded = true;
    this.playStartFightAni();
    fightBuilder.loadSkillEffects(context.findSpecialSkillEffects(3), context, () => {
      if (this.isValid) this.fightUI.preLoadFace();
    });
  }

  // Entry --------------------------------------------------------------------------------------------------

  private playStartFightAni(): void {
    // Called from the end of the versus scene and from the loading, in either order; the call that
    // finds both flags set goes through. If the sides finish while over is still running, its own
    // call comes second and is stopped by hasBegun.
    if (!this.isFightPlayerLoaded || !this.isVsAniPlayOver || this.hasBegun) return;
    this.hasBegun = true;
    this.scheduleOnce(() => {
      this.bgNode.node.runAction(together(scaleTo(0.5, 1.1), moveBy(0.5, 0, -50)));
    }, ENTRY.zoom);
    this.scheduleOnce(() => this.enterUnits(), ENTRY.run);
    this.scheduleOnce(() => {
      // In the opening the rounds wait for the callback of showHedgingUI, but the dash ends right
      // away in both cases.
      if (this.isOpening) uicreator.showHedgingUI(() => this.isValid && this.startPlayRound());
      else this.startPlayRound();
      for (const side of this.sides) side.showOrUnitDash(false);
    }, ENTRY.begin);
  }

  private get sides(): FightPlayer[] {
    return [this.attFightPlayer, this.defFightPlayer];
  }

  private enterUnits(): void {
    for (const side of this.sides) {
      side.showOrUnitDash(true);
      for (const unit of side.getAllFightUnits()) {
        if (unit.isBoss || unit.fightUnitVo.unitType !== HERO) continue;
        const { x, y } = unit.sourcePosition;
        // Moves by the distance still missing: a hero at x 100 whose home is 300 walks 200.
        unit.node.runAction(moveBy(WALK_IN, x - unit.node.x, y - unit.node.y));
      }
    }
  }

  // Rounds -------------------------------------------------------------------------------------------------

  private startPlayRound(): void {
    this.fightUI.showBtn(true);
    this.fightUI.resumeAllActions();
    this.rounds.start();
  }

  update(seconds: number): void {
    this.rounds.step(seconds);
  }

  tick(): void {
    const { fightContext: context } = this;
    const count = context.roundList.length;
    // Without any rounds the very first tick ends the battle.
    if (context.curRoundIndex >= count) {
      this.rounds.stop();
      this.scheduleOnce(() => this.showFightResult(), AFTER_LAST_ROUND);
      return;
    }
    // From here on curRoundIndex is the number of rounds begun, which the countdown below relies
    // on.
    context.curRound = context.roundList[context.curRoundIndex++];
    this.playRoundActions();
    if (!battleType(context.fightType).lifeIsShare) return;
    // Of 20 rounds, the boss is lowered at 5, 10 and 15, and then at 18, 19 and 20, where isEnding
    // is true.
    const isEnding = count - context.curRoundIndex <= 2;
    if (context.curRoundIndex % 5 === 0 || isEnding) this.lowerBoss(isEnding);
  }

  /** Plays what is left of the round, up to a skill that holds the battle. */
  private playRoundActions(): void {
    const { fightContext: context } = this;
    const actions = context.curRound?.fightActions;
    // Each action is taken out of the round as it is played, so a later call goes on where this
    // one stopped. A round played this way cannot be played again from the same list.
    for (let action = actions?.shift(); action; action = actions?.shift()) {
      const actor = context.findFightUnitOnlyByUnitId(action.attUnitId);
      const isAlive = !!actor && !actor.isDead;
      // The damages of a fallen or unknown attacker are dropped, though its action is still played
      // below and cannot hold the battle.
      if (isAlive) {
        routeDamages(context, action, (damage, deathDelay) => {
          const target = context.findFightUnitOnlyByUnitId(damage.unitId);
          // A delay of 0 counts as given; only undefined leaves the target's setting alone.
          if (deathDelay !== undefined) target?.setDelayRound(deathDelay);
          target?.addDamageResultVo(damage);
        });
      }
      action.playAction();
      const isHolding = HOLDING.includes(modelData.getSkillXmlInfo(action.skillId)?.type ?? 0);
      if (isAlive && action.actionType === 'skill' && isHolding) return;
    }
  }

  /**
   * Stays in the same round and plays the actions behind the skill that held it; curRoundIndex
   * does not move.
   */
  resume(): void {
    this.playRoundActions();
  }

  /** A boss whose life runs down with time falls when nothing is left of it. */
  private lowerBoss(isEnding: boolean): void {
    // Has to run before enemyShare is read, since the test below decides on the lowered life.
    this.fightUI.reduceWildBossHpPercent(isEnding);
    if (this.fightUI.enemyShare > 0) return;
    this.pausePlayRoundAction();
    this.rounds.stop();
    this.scheduleOnce(() => {
      for (const unit of this.defFightPlayer.getAllFightUnits()) if (unit.isBoss) unit.deadHandler();
      this.showFightResult();
    }, 1);
  }

  pausePlayRoundAction(): void {
    this.rounds.pause();
    this.fightUI.pauseTime();
  }

  resumePlayRoundAction(): void {
    // A late call, after the result or after the scene is gone, must not set the rounds going
    // again.
    if (!this.isValid || this.isOver) return;
    this.fightUI.resumeAllActions();
    this.rounds.resume();
  }

  // End ----------------------------------------------------------------------------------------------------

  skipMethod(): void {
    const { fightContext: context, fightUI } = this;
    if (context.isOnhook) {
      this.onFightOverHandler();
      return;
    }
    if (context.fightType === FightType.ZHUXIAN && !this.isloadError && skipIsLocked()) {
      if (config.isCloseCharge) uicreator.showToast(format(Lang[101177], skipTitle()));
      else {
        const recharge = () => stores.RechargeInfo?.choseRecharge();
        uicreator.showConfirmLayer(Lang[101176], recharge, undefined, Lang[100832], this.node);
      }
      return;
    }
    if (this.clicked || this.isOver) return;
    this.clicked = true;
    fightUI.stopTime();
    this.pausePlayRoundAction();
    this.rounds.stop();
    // True only for a winResult of exactly 0; a record without a result gives false, in line with
    // the 1 that showFightResult assumes.
    fightUI.reduceEnemyHp(context.fightResult?.winResult === 0);
    this.scheduleOnce(() => this.showFightResult(), AFTER_SKIP);
  }

  showFightResult(): void {
    // Two timers can lead here: a skip pressed in the 1.5 seconds after the last round brings the
    // result after 0.5, and the earlier timer then finds isOver set.
    if (this.isOver) return;
    this.isOver = true;
    const { fightContext: context } = this;
    const { fightType, fightData } = context;
    this.rounds.stop();
    this.fightUI.stopTime();
    const isShown = !!director.canvas.getChildByName('fightResult');
    if (!isShown && battleType(fightType).panel) {
      const flag = context.fightResult?.winResult ?? 1;
      uicreator.showFightResultUI(fightData, context, fightType, undefined, flag);
      return;
    }
    // A result panel does that when it closes
    gameContext.mainCity?.playBgMusic?.(0);
    // With a result panel already on the canvas, leaving the battle is left to that panel.
    if (!isShown) this.onFightOverHandler();
  }

  /** The battle is left: by the result panel, or at once where there is none. */
  onFightOverHandler(): void {
    const { callback } = this;
    // Cleared before anything else, so that a second call cannot send the caller on twice.
    this.callback = undefined;
    this.isOver = true;
    this.rounds.stop();
    // An error while releasing is only logged, because the caller must get its way on in any case.
    try {
      this.fightUI.release();
      for (const side of this.sides) side.releaseAllFightUnit();
      fightBuilder.releaseEffects(this.fightContext);
    } catch (error) {
      console.error(error);
    }
    callback?.();
  }

  // Looks --------------------------------------------------------------------------------------------------

  private isShaking = false;

  /** A heavy blow shakes the ground and all on it; one at a time. */
  shake(): void {
    if (this.isShaking) return;
    this.isShaking = true;
    const still = call(() => {
      this.isShaking = false;
    });
    // The shifts of 4, -8, 8 and -4 add up to 0, so both nodes end where they began. It is a
    // function so that each node gets actions of its own.
    const shaking = () => [
      delay(0.1),
      moveBy(0.03, 4, 0),
      moveBy(0.03, -8, 0),
      moveBy(0.03, 8, 0),
      moveBy(0.03, -4, 0),
    ];
    this.fightLayer.runAction(sequence(...shaking(), still));
    this.bgNode.node.runAction(sequence(...shaking()));
  }
}
