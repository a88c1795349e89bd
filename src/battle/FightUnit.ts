/*
 * Runs a unit from its entrance to its death. An attack stores its action, starts a clip and
 * waits; events of the figure, or a timer where there is none, tell when the blow falls, and the
 * unit then emits attack_hp. On the receiving side damages wait in a list until hurt fetches them
 * by effect id, changes the life, passes an enemy's loss to FightUI and picks between flinching
 * and dying. Several ways lead to death, and all meet in deadHandler, which acts once. init must
 * come first, as it sets the context and the life the rest depends on.
 */
import ActionType from '~/data/enums/ActionType';
import FightEvents from '~/data/enums/FightEvents';
import modelData from '~/data/modelData';
import type { GeneralRow, ModelRow, PetRow } from '~/data/rows';
import stanceData from '~/data/stanceData';
import {
  call,
  delay,
  type Figure,
  fadeOut,
  fadeTo,
  findPrefab,
  isValid,
  type Node,
  type Point,
  removeSelf,
  screen,
  sequence,
  setGrey,
  tintTo,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';
import { battleType } from './battleTypes';
import type FightContext from './FightContext';
import { Life } from './playback/Life';
import UnitBar from './UnitBar';
import { ABOVE, BELOW, Buffs, makeLight, playEffect } from './unit/effects';
import { loadFigure } from './unit/figure';
import { hurtOnMap, strikeOnMap } from './unit/onMap';
import { leavePetSkill, showPetSkill } from './unit/petSkill';
import { soundOf } from './unit/sounds';
import Walker from './unit/Walker';
import type DamageResultVo from './vo/DamageResultVo';
import type FightActionVo from './vo/FightActionVo';
import type FightUnitVo from './vo/FightUnitVo';
import { HERO, PET } from './vo/FightUnitVo';

const { IDLE, RUN, ATTACK1, ATTACK2, DAMAGE } = ActionType;
/**
 * Holds names of actions as well as names that clips report, since isAttackAction is asked about
 * both.
 */
const attacks: readonly string[] = [ATTACK1, ATTACK2, 'attack', 'skill', 'attack1', 'attack2'];
/** What a clip reports itself as, whatever it was asked for. */
const HURT = 'hit';

/**
 * Type of skill that is presented with mask and face before the blow; type 1 makes melee units
 * step up to their target.
 */
const SPECIAL = 3;
/** Effect before a special skill. */
const GATHERING = 2001;
/** A unit unseen by the player strikes after this time. */
const BLIND_BLOW = 0.5;
/** A blow begun before death is still dealt. */
const LAST_BLOW = { plain: 1, skill: 2 };
/**
 * Seconds between the mask and the show of the skill.
 */
const PRESENTATION = 0.15;
/**
 * Gap between the top of the figure and its life bar.
 */
const BAR_ABOVE = 16;
const STRUCK = 0xff9a86;

/** One hero or pet on a battle screen or on the idle map. */
export default class FightUnit extends Walker {
  fightUnitVo!: FightUnitVo;
  fightContext!: FightContext;
  unitId = 0;
  isAttack = false;
  /** 1: a frame animation; 2: a skeleton. */
  animType = 2;
  heroXmlInfo?: GeneralRow | PetRow;
  unitModelXmlInfo?: ModelRow;
  heroScale = 1;
  /** Holds the figure. */
  heroUnit?: Node;
  spine?: Figure;
  curAction = '';
  /** What is being attacked with, until the blow falls. */
  curFightAction?: FightActionVo;
  isDead = false;
  /** Drawn large; stands there from the beginning. */
  isBoss = false;
  /** Home on the field. */
  sourcePosition: Point = { x: 0, y: 0 };
  sourceLocalZOrder = 0;
  /** Damages that wait for their blows. */
  damageResultVos: DamageResultVo[] = [];
  /** Tenths of a second before it fades after its death. */
  delayRound = 0;
  fightUnitUI?: Node;
  /** Lights of bosses and of heroes that were reborn often. */
  lights: Node[] = [];
  /** Where a pet came from. */
  petAppearPos?: Point;
  /** On the idle map: blows taken, and those that it stands. */
  beHurtCount = 0;
  beHurtTotalTimes = 1;
  isSeniorMonster = false;
  /** Cell of the idle map. */
  grid?: unknown;

  private life!: Life;
  private readonly glows = new Buffs(this);
  private bar?: UnitBar;
  private isFading = false;

  init(vo: FightUnitVo, context: FightContext, isAttack: boolean): void {
    this.fightUnitVo = vo;
    this.fightContext = context;
    this.isAttack = isAttack;
    this.unitId = vo.id;
    this.life = new Life(vo.hp, vo.hpMax);
    this.isBoss = !isAttack && !context.isOnhook && battleType(context.fightType).hasBoss;
    // Defenders are mirrored to face the attackers. The absolute value keeps a node that is
    // already mirrored from being turned back.
    if (!isAttack) this.node.scaleX = -Math.abs(this.node.scaleX);
    if (!context.isOnhook) this.placeForBattle();
    loadFigure(this);
    // Has to follow loadFigure, before which there is no skeleton to listen to.
    this.spine?.node.on('event', this.onFigureEvent, this);
    if (!context.isOnhook) this.prepareForBattle();
    else this.playAction(IDLE);
    if (vo.unitType !== PET) this.makeBar();
    // The short delay leaves the caller of init time to attach a listener.
    this.scheduleOnce(() => this.node.emit('unitLoadComplete', this), 0.1);
  }

  /** Height of the figure as it is drawn. */
  get height(): number {
    // A scale of 0.6 counts as usual. A boss with a model height of 120 and a scale of 0.9 is 180
    // tall; ordinary units in battle keep the height of their model.
    const usual = this.isBoss || this.fightContext.isOnhook ? this.heroScale / 0.6 : 1;
    return (this.unitModelXmlInfo?.height ?? 120) * usual;
  }

  /** How much more room it takes than others. */
  get girth(): number {
    return this.isBoss ? 1.5 : 1;
  }

  get isPet(): boolean {
    return this.fightUnitVo.unitType === PET;
  }

  /** Units walk in from beyond the edge. */
  private placeForBattle(): void {
    const home = this.fightContext.getPositionByIndex(this, this.isAttack);
    // On a screen 1280 wide, attackers start 740 to the left of home and defenders 740 to the
    // right. A boss starts at home.
    const outside = this.isBoss ? 0 : screen.width / 2 + 100;
    this.sourcePosition = home;
    this.node.setPosition(home.x + (this.isAttack ? -outside : outside), home.y);
  }

  private prepareForBattle(): void {
    const { heroId, unitType } = this.fightUnitVo;
    if (this.isBoss) this.lights.push(...makeLight(this, 'boss_effect'));
    if (stanceData.isDevil(heroId, unitType)) this.lights.push(...makeLight(this, 'devilHero'));
    // A pet stays unseen until its skill
    if (this.isPet) this.node.opacity = 0;
    else this.playAction(ATTACK1);
  }

  // Animation ----------------------------------------------------------------------------------------------

  isAttackAction(name = this.curAction): boolean {
    return attacks.includes(name);
  }

  playAction(name: string): void {
    // A running clip is not started again, and the dead begin no attack. Whoever wants the same
    // clip anew must first change curAction, as attack and hurt do.
    if (name === this.curAction || (this.isDead && this.isAttackAction(name))) return;
    this.curAction = name;
    this.spine?.play(name, name === IDLE || name === RUN);
  }

  stopAction(): void {
    if (this.spine) this.spine.paused = true;
    // Forgetting the action lets the next playAction through, even if it asks for the one that was
    // stopped.
    this.curAction = '';
  }

  showDash(): void {
    this.playAction(RUN);
  }
  hideDash(): void {
    // A unit that still has a preAttackFightUnit keeps running.
    if (this.curAction === RUN && !this.preAttackFightUnit) this.playAction(IDLE);
  }

  private onFigureEvent(event: string, clip: string): void {
    // The clip names itself here, which may differ from the action asked for. 'hp' marks the
    // moment of the blow, 'action_over' the end of the clip. An 'effect' after the blow shows
    // nothing, because strike has cleared the action by then.
    if (clip === HURT && event === 'action_over') this.hurtOver();
    else if (!this.isAttackAction(clip)) return;
    else if (event === 'hp') this.strike();
    else if (event === 'action_over') this.attackOver();
    else if (event === 'effect' && this.curFightAction) this.showSkillEffects(this.curFightAction.skillId);
  }

  private showSkillEffects(skillId: number): void {
    const skill = modelData.getSkillXmlInfo(skillId);
    if (!skill) return;
    playEffect(this, skill.atk_up, ABOVE);
    playEffect(this, skill.atk_down, BELOW);
  }

  update(): void {
    this.placeBar();
    this.walk();
  }

  // Attacking ----------------------------------------------------------------------------------------------

  attack(action: FightActionVo): void {
    const skill = modelData.getSkillXmlInfo(action.skillId);
    this.curFightAction = action;
    // A unit with a preAttackFightUnit has this reset; otherwise a melee unit with a plain skill
    // goes to the first target of the first effect.
    if (this.preAttackFightUnit) this.resetPreAttackFightUnit();
    else if (this.isMelee && skill?.type === 1) this.standBeside(action.effects?.[0]?.tarIds[0]);
    // Passing through idle matters when the last attack clip is still current: playAction would
    // ignore the same clip, and the new blow would get no events.
    this.playAction(IDLE);
    if (skill?.type === SPECIAL) this.presentSkill(action);
    else this.swing(ATTACK1);
  }

  /** A special skill: everything waits until it has been shown who does what. */
  private presentSkill(action: FightActionVo): void {
    const { fightScene, fightUI } = this.fightContext;
    playEffect(this, GATHERING, ABOVE);
    this.node.zIndex = 20;
    // The rounds stand still until the callback below resumes them. With faces the swing comes
    // after 0.15 + 0.8 = 0.95 seconds, without them after 0.15 + 0.6 = 0.75.
    fightScene.pausePlayRoundAction?.();
    fightUI.showSkillMask(false, this.heroXmlInfo?.face);
    // The timer belongs to fightUI and not to the unit, so resuming the rounds does not hang on
    // the unit's own timers.
    fightUI.scheduleOnce(() => {
      fightUI.showSpecialSkillIcon(action.skillId, this, () => {
        fightScene.resumePlayRoundAction?.();
        this.swing(ATTACK2);
      });
    }, PRESENTATION);
  }

  /** Begins the movement of a blow; without a figure to tell when it falls, the time does. */
  swing(clip: string): void {
    if (this.spine) this.playAction(clip);
    else {
      this.scheduleOnce(() => {
        this.strike();
        this.attackOver();
      }, BLIND_BLOW);
    }
  }

  /** The blow falls. */
  private strike(): void {
    // A blow falls once per action. The clip's end calls this again after 'hp', and finishBlow may
    // do so too; both then find nothing to deal.
    if (!this.curFightAction) return;
    if (!gameContext.mainCity?.isFightCovered) audioPlayer.loadSound(soundOf(this, this.curFightAction));
    // Cleared before the event, so that a listener that leads back here cannot deal the blow
    // twice; the sound above still needs it.
    this.curFightAction = undefined;
    this.node.emit(FightEvents.attack_hp, this);
  }

  /** What a next blow, or death, cuts short is dealt at once. */
  finishBlow(): void {
    this.strike();
    this.node.emit(FightEvents.attack_action_over, this);
  }

  private attackOver(): void {
    // Deals the blow of a clip that ended without an 'hp' event; otherwise it does nothing.
    this.strike();
    if (this.isPet) leavePetSkill(this);
    else if (!this.isDead) this.playAction(IDLE);
    this.node.emit(FightEvents.attack_action_over, this);
  }

  petSkillAttack(action: FightActionVo): void {
    this.curFightAction = action;
    showPetSkill(this, () => this.swing(ATTACK2));
  }

  modifySp(value: number): void {
    this.fightUnitVo.sp = value;
    this.updateBar();
  }

  // Being hurt ---------------------------------------------------------------------------------------------

  setDelayRound(rounds: number): void {
    this.delayRound = rounds;
  }

  /** Takes a damage that its blow will bring; what a buff does is felt at once. */
  addDamageResultVo(damage: DamageResultVo): void {
    // Damages with an unknown effect count as ordinary ones and wait for hurt.
    if (!modelData.getEffectsById(damage.effectId)?.isBuff) {
      this.damageResultVos.push(damage);
      return;
    }
    this.applyDamage(damage);
    // Comes after applyDamage, which writes no number for the dead; the last number is thus still
    // seen. The fall follows a second later.
    if (damage.isDead) this.dieIn(1);
  }

  /** Damage of one who has fallen before the blow: no numbers. */
  attUnitIsDeadDamageHandler(damage: DamageResultVo): void {
    this.lose(damage);
    if (damage.isDead && !this.isDead) this.dieIn(0);
  }

  hurt(effectId: number, given?: DamageResultVo): void {
    const damage = given ?? this.takeWaiting(effectId);
    // A dead unit with nothing waiting is left alone. A living one without damage still shows the
    // effect, and a dead one with damage has its life settled but does not react.
    if (this.isDead && !damage) return;
    const row = effectId > 0 ? modelData.getEffectsById(effectId) : undefined;
    if (row) {
      playEffect(this, row.ani_up, ABOVE);
      playEffect(this, row.ani_down, BELOW);
    }
    if (!damage) return;
    const wasDead = this.isDead;
    this.applyDamage(damage);
    if (wasDead) return;
    // Set only after applyDamage, so that the fatal blow still gets its number.
    if (damage.isDead) this.isDead = true;
    const isAttacking = this.isAttackAction();
    if (damage.hp > 0) this.flash();
    if (this.isDead && isAttacking) {
      // A unit struck down in the middle of its attack gets 1 second to finish a plain blow and 2
      // for any other.
      this.dieIn(this.curAction === ATTACK1 ? LAST_BLOW.plain : LAST_BLOW.skill);
    } else if (this.isDead && (damage.hp <= 0 || !this.spine)) this.dieIn(0);
    else if (damage.hp > 0 && !isAttacking && (this.isDead || this.curAction !== RUN)) {
      // Lets a second hit start the clip again while the first is still playing.
      this.curAction = '';
      this.playAction(DAMAGE);
    }
  }

  private takeWaiting(effectId: number): DamageResultVo | undefined {
    // Takes the oldest match: with 5, 7, 5 waiting, a blow of effect 5 removes the first and
    // leaves 7, 5.
    const at = this.damageResultVos.findIndex(damage => damage.effectId === effectId);
    return at < 0 ? undefined : this.damageResultVos.splice(at, 1)[0];
  }

  private applyDamage(damage: DamageResultVo): void {
    const { fightUI } = this.fightContext;
    this.lose(damage);
    if (!this.isDead) fightUI.showHurtHp(damage, this);
    if (damage.spSub > 0) {
      this.fightUnitVo.sp -= damage.spSub;
      fightUI.showSpSub(damage, this);
      this.updateBar();
    }
    const back = damage.reflected();
    // Reflected damage goes straight to its unit. Effect id 0 means no effect is played, and as
    // the damage is handed over it need not wait in the list.
    if (back) this.fightContext.findFightUnitOnlyByUnitId(back.unitId)?.hurt(0, back);
  }

  private lose(damage: DamageResultVo): void {
    const { fightUnitVo: vo } = this;
    const before = vo.hp;
    vo.hp = this.life.take(damage);
    // The real change is passed on, not the figure of the damage: from 800 to 650 sends 150, and
    // from 650 to 700 sends -50, which raises the total again.
    if (!this.isAttack && vo.hp !== before) this.fightContext.fightUI.setEnemyHp(before - vo.hp);
    this.updateBar();
  }

  /** A short red glow tells who was struck, also in the middle of a movement. */
  private flash(): void {
    if (!this.heroUnit) return;
    this.heroUnit.color = STRUCK;
    this.heroUnit.runAction(tintTo(0.16, 0xffffff));
  }

  private hurtOver(): void {
    if (this.isDead) this.deadHandler();
    else if (!this.isAttackAction()) this.playAction(IDLE);
    this.node.emit(FightEvents.hurt_action_over, this);
  }

  private dieIn(seconds: number): void {
    // Counts as dead from now on, even if the fall comes later, so no new attack clip starts in
    // between.
    this.isDead = true;
    if (seconds > 0) this.scheduleOnce(() => this.deadHandler(), seconds);
    else this.deadHandler();
  }

  /** Falls and fades. */
  deadHandler(): void {
    // A timer from dieIn and the end of a hurt clip can both arrive here; only the first has an
    // effect.
    if (this.isFading) return;
    this.isDead = this.isFading = true;
    // A blow still pending is dealt now, since the attack clip gives way to the fall.
    this.finishBlow();
    this.glows.clear();
    for (const light of this.lights) light.destroy();
    this.fightUnitUI?.runAction(sequence(fadeOut(0.5), removeSelf()));
    const figure = this.heroUnit;
    if (!isValid(figure)) return;
    // A hidden figure needs no fall and is removed directly.
    if (!figure.active) {
      figure.destroy();
      return;
    }
    this.curAction = 'die';
    this.spine?.play('die', false);
    figure.stopAllActions();
    // Stopping the actions may cut a red flash short, so the colour is put back by hand.
    figure.color = 0xffffff;
    figure.runAction(
      sequence(
        delay(0.45 + this.delayRound * 0.1),
        fadeTo(0.15, 20),
        fadeTo(0.15, 180),
        fadeTo(0.15, 0),
        removeSelf(),
      ),
    );
  }

  // Buffs --------------------------------------------------------------------------------------------------

  addBuff(effectId: number): void {
    if (!this.isDead) this.glows.add(effectId);
  }
  removeBuff(effectIds: readonly number[]): void {
    for (const id of effectIds) this.glows.remove(id);
  }
  /** Names of the glows on the unit: effect id and "_up" or "_down". */
  get buffs(): string[] {
    return this.glows.names;
  }

  // Life bar -----------------------------------------------------------------------------------------------

  private makeBar(): void {
    const { fightContext: context } = this;
    // Units that enter without life get no bar, which is why later uses of the bar allow for its
    // absence.
    if (this.fightUnitVo.hp <= 0) return;
    const node = findPrefab(`fight/${context.isOnhook ? 'onhookFightUnitUI' : 'fightUnitUI'}`)?.instantiate();
    if (!node) return;
    const bar = node.getComponent(UnitBar)!;
    bar.hp.setFrame(context.fightAtlas, this.isAttack ? 'att_progress' : 'def_progress');
    const { occupation } = this.heroXmlInfo ?? {};
    bar.occupation?.setFrame(
      context.fightAtlas,
      modelData.getOccupationXmlInfoById(occupation ?? 0)?.icon ?? '',
    );
    if (this.isBoss) node.scaleX = 2;
    this.bar = bar;
    this.fightUnitUI = node;
    context.fightUI.barLayer.addChild(node);
    this.updateBar();
    this.placeBar();
  }

  updateBar(): void {
    const { hp, hpMax, sp, spMax } = this.fightUnitVo;
    // Corrects the stored value. The local sp was read before that and may still be negative,
    // hence the Math.max below.
    if (sp < 0) this.fightUnitVo.sp = 0;
    const share = this.isBoss && battleType(this.fightContext.fightType).lifeIsShare;
    this.bar?.show(share ? this.fightContext.fightUI.enemyShare : hp / hpMax, Math.max(0, sp / spMax));
  }

  private placeBar(): void {
    const { fightUnitUI: bar, node } = this;
    // The bar hangs in a layer of its own and does not move with the unit. For a height of 120 at
    // scale 1 it sits 136 above the unit's origin.
    if (isValid(bar)) bar.setPosition(node.x, node.y + this.height * node.scaleY + BAR_ABOVE);
  }

  showHpProgress(): void {
    if (isValid(this.fightUnitUI)) this.fightUnitUI.active = true;
  }
  hideProgress(): void {
    if (isValid(this.fightUnitUI)) this.fightUnitUI.active = false;
  }

  // Seen or not --------------------------------------------------------------------------------------------

  show(): void {
    this.fade(true);
  }
  hide(): void {
    this.fade(false);
  }
  private fade(isShown: boolean): void {
    const figure = this.heroUnit;
    if (isShown) this.showHpProgress();
    else this.hideProgress();
    if (!isValid(figure)) return;
    // Without this, a fade-out still under way could switch off a figure that has just been shown
    // again.
    figure.stopAllActions();
    if (isShown) {
      figure.active = true;
      figure.runAction(fadeTo(0.1, 255));
    } else {
      const vanish = call(() => {
        figure.active = false;
      });
      figure.runAction(sequence(fadeTo(0.1, 0), vanish));
    }
  }

  setGray(): void {
    if (this.heroUnit) setGrey(this.heroUnit, true);
    // Pauses the skeleton and clears the action, so that removeGray can start idle afresh.
    this.stopAction();
  }
  removeGray(): void {
    if (this.heroUnit) setGrey(this.heroUnit, false);
    if (this.spine) this.spine.paused = false;
    if (!this.isDead) this.playAction(IDLE);
  }

  // The idle map -------------------------------------------------------------------------------------------

  setOnHookMapGrid(grid: unknown): void {
    this.grid = grid;
  }
  setBeHurtTotalTimes(times: number): void {
    this.beHurtTotalTimes = times;
  }
  getLeftBeHurtCount(): number {
    // With 3 blows to stand and 1 taken, 2 are left.
    return this.beHurtTotalTimes - this.beHurtCount;
  }
  simpleAttackOnMap(target: FightUnit, done?: () => void): void {
    strikeOnMap(this, target, done);
  }
  simpleHurtOnMap(): void {
    hurtOnMap(this);
  }
  resetHp(): void {
    this.fightUnitVo.hp = this.fightUnitVo.hpMax;
    this.updateBar();
  }

  // End ----------------------------------------------------------------------------------------------------

  /** Lets go of all that it shows. */
  release(): void {
    this.node.clear();
    this.destroyHandler();
  }
  destroyHandler(): void {
    this.glows.clear();
    if (isValid(this.fightUnitUI)) this.fightUnitUI.destroy();
    if (isValid(this.heroUnit)) this.heroUnit.destroy();
  }
  onDestroy(): void {
    // The bar is a child of the bar layer, so it does not go with the unit's node and has to be
    // destroyed separately.
    if (isValid(this.fightUnitUI)) this.fightUnitUI.destroy();
  }

  get isHero(): boolean {
    return this.fightUnitVo.unitType === HERO;
  }
}
