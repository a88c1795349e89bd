/*
 * Drives the display around a battle: the clock and its speed, the enemy's life, the buttons, the
 * numbers that spring up and the show before a special skill. Its init has to run before the other
 * methods, since they read the context it stores; on the idle map it stops there, so clock, enemy
 * panel and buttons stay untouched. Units report damage here and read back the shared life of a
 * boss. Speed acts on the director and so on more than the battle, which is why the end of the
 * battle and the removal of the component both reset it.
 */
import config from '~/boot/config';
import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import gameLoader from '~/data/loading/gameLoader';
import modelData from '~/data/modelData';
import instanceData from '~/data/stores/InstanceData';
import {
  type Button,
  Component,
  call,
  Digits,
  delay,
  director,
  fadeIn,
  fadeOut,
  fadeTo,
  hide,
  isValid,
  type Label,
  moveBy,
  Node,
  type Picture,
  type ProgressBar,
  removeSelf,
  Sprite,
  screen,
  sequence,
  storage,
  together,
} from '~/engine';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { battleType } from './battleTypes';
import type FightContext from './FightContext';
import type FightUnit from './FightUnit';
import { pipesOf, shareLeft } from './overlay/enemyLife';
import { bounce, makeNumber, Numbers, rise, sizeOf, writeDamage } from './overlay/numbers';
import { showSkill } from './overlay/skillShow';
import { Countdown } from './playback/Countdown';
import { foughtStage, skipIsLocked } from './stages';
import type DamageResultVo from './vo/DamageResultVo';

/**
 * Storage key under which "1" or "2" is kept, the player's choice and not the time scale that
 * belongs to it.
 */
const SPEED = 'fightSpeed';
/** How much faster time runs at the speed that players call double. */
const FASTER = 1.3;
/**
 * Sizes handed to makeNumber for lost sp and for numbers on the idle map; battle damage gets its
 * size from sizeOf instead.
 */
const RAGE = 0.3;
const ON_MAP = 0.3;
/**
 * Opacity of the mask behind a special skill; it is darker for pets than for heroes.
 */
const MASK = { pet: 190, hero: 70 };
/** Lies between the units that rest and those that show something. */
const MASK_Z = 15;

/** Everything on a battle screen that is not a unit. The idle map uses its numbers and rewards. */
export default class FightUI extends Component {
  /** Holds the numbers that spring up. */
  fightNumLayer!: Node;
  /** Holds the units' life bars. */
  barLayer!: Node;
  timeNode?: Digits;
  enemyInfoNode?: Node;
  nameT!: Label;
  head!: Sprite;
  leftOneBar!: ProgressBar;
  oneMoreBar!: ProgressBar;
  pipeT!: Label;
  faceNode!: Sprite;
  skillMask!: Node;
  skillNode!: Node;
  attSkillBgNode!: Node;
  defSkillBgNode!: Node;
  skillHeroName!: Label;
  skillName!: Label;
  /** Badge with the type of the battle, and number of the stage. */
  fightTypeSp!: Label;
  passNameBg!: Digits;
  skipBtn!: Button;
  /** The lock on the skip button. */
  unlock!: Node;
  jiasuBtn!: Button;
  speedT!: Label;
  btn_self!: Button;
  btn_other!: Button;
  /** Pattern of the idle map's rewards. */
  rewardIcon?: Node;

  fightContext!: FightContext;
  curSpeed = 1;
  /** The player's side, or the attackers where others fight, and the side against it. */
  ownId = 0;
  otherId = 0;
  /** Share of life with which a boss began, and what is left of it. */
  private startShare = 1;
  /**
   * The units' life bars read this when the life of a boss is a share, so it must be set before
   * they are redrawn.
   */
  enemyShare = 1;
  private time?: Countdown;
  /** Large faces of special skills, by path. */
  unitFaceSpriteFrame: Record<string, Picture | undefined> = {};

  init(context: FightContext): void {
    this.fightContext = context;
    this.curSpeed = 1;
    // The idle map has no clock, and so onDestroy leaves the time scale alone there.
    if (context.isOnhook) return;
    context.fightLayer.addChild(this.skillMask, MASK_Z);
    this.initTime();
    this.fillEnemy();
    // Damage of 0 takes nothing and only draws the bar; for a boss whose life is a share it also
    // fixes the share the battle begins with.
    this.setEnemyHp(0);
    this.showBtn(false);
    this.setFightType();
    this.refreshOtherBtn();
    // Without a stored choice the battle starts at double speed.
    const stored = storage.get(SPEED);
    this.applySpeed(stored ? Number.parseInt(stored, 10) : 2);
  }

  update(seconds: number): void {
    this.time?.step(seconds);
  }

  // Time and speed -----------------------------------------------------------------------------------------

  private initTime(): void {
    const { fightScene, gameTime } = this.fightContext;
    const draw = (left: number) => {
      if (this.timeNode) this.timeNode.text = utils.timeFormatMinSec(left).replace(':', 'm');
    };
    // When time runs out the rounds are halted before the result is shown, so no further round
    // plays behind it.
    this.time = new Countdown(gameTime, draw, () => {
      fightScene.pausePlayRoundAction?.();
      fightScene.showFightResult?.();
    });
    draw(gameTime);
  }

  pauseTime(): void {
    if (this.time) this.time.running = false;
  }
  resumeAllActions(): void {
    if (this.time) this.time.running = true;
  }
  /** The battle is over: time runs as everywhere else. */
  stopTime(): void {
    director.timeScale = 1;
    // Without a countdown update has nothing to step, and onDestroy will not reset the time scale
    // a second time.
    this.time = undefined;
  }

  /** The button: single or double speed. */
  setSpeed(): void {
    this.applySpeed(this.curSpeed === 1 ? 2 : 1);
  }

  private applySpeed(speed: number): void {
    this.curSpeed = speed;
    this.speedT.string = speed === 1 ? '×1' : '×2';
    // The label says ×2, yet time runs only 1.3 times as fast: ten seconds of battle take about
    // 7.7.
    if (speed === 1) director.timeScale = 1;
    else if (speed === 2) director.timeScale = FASTER;
    storage.set(SPEED, String(speed));
  }

  // The enemy ----------------------------------------------------------------------------------------------

  private fillEnemy(): void {
    const { defFightPlayerVo: enemy, fightType } = this.fightContext;
    const nick = (fightType === FightType.FIGHT_TYPE_REVOLT ? Lang[101178] : '') + enemy.nick;
    this.nameT.string = `Lv.${enemy.level} ${nick}`;
    // An enemy without a head gets the picture of hero 1.
    uiUtils.loadItemIcon(modelData.getHeroXmlInfo(enemy.head || 1)?.image ?? '', this.head);
    const panel = this.enemyInfoNode;
    if (!panel) return;
    // The panel waits unseen beyond the right edge until showEnterAni brings it back by the same
    // distance.
    panel.x += screen.width / 2 + 300;
    panel.opacity = 0;
  }

  showEnterAni(): void {
    // The slide goes 20 too far and swings back. With half a screen of 640 the panel starts 940 to
    // the right, then moves by -960, +40 and -20, which adds up to -940 and ends exactly at its
    // place.
    const far = screen.width / 2 + 320;
    this.enemyInfoNode?.runAction(
      sequence(
        delay(1),
        together(moveBy(0.3, -far, 0), fadeIn(0.3)),
        moveBy(0.08, 40, 0),
        moveBy(0.08, -20, 0),
      ),
    );
  }

  /** Takes damage off the life of the whole other side. */
  setEnemyHp(damage: number): void {
    const { fightContext: context } = this;
    if (battleType(context.fightType).lifeIsShare) {
      // The life of such a boss follows the rounds through reduceWildBossHpPercent, so single
      // damages must not touch it.
      if (damage) return;
      // Where both values are 0 the division gives NaN, which becomes 0. Four decimals are just
      // what the percentage with two decimals can show.
      this.startShare = Number((context.curEnemyHp / context.enemyHpMax || 0).toFixed(4));
      this.showShare(this.startShare);
      return;
    }
    // The total stays between 0 and its maximum. Negative damage, which units send when they gain
    // life, raises it.
    context.curEnemyHp = Math.min(context.enemyHpMax, Math.max(0, context.curEnemyHp - damage));
    const { count, share } = pipesOf(context.curEnemyHp, context.enemyHpMax);
    this.oneMoreBar.node.active = this.pipeT.node.active = count > 1;
    this.pipeT.string =
      context.fightType === FightType.FIGHT_TYPE_REVOLT
        ? `${Math.round(context.curEnemyHp)}/${context.enemyHpMax}`
        : `x ${count}`;
    this.enemyHpBar = count > 1 ? this.oneMoreBar : this.leftOneBar;
    // The order matters. With several pipes the lower bar is full and the upper one shows the
    // share; with a single pipe both names mean the same bar, and the second line has to overwrite
    // the 1.
    this.leftOneBar.progress = 1;
    this.enemyHpBar.progress = share;
  }
  /** The bar in use. */
  enemyHpBar?: ProgressBar;

  private showShare(share: number): void {
    this.enemyShare = share;
    this.oneMoreBar.node.active = false;
    this.enemyHpBar = this.leftOneBar;
    this.leftOneBar.progress = share;
    // A share of 0.4567 reads "45.67%".
    this.pipeT.string = `${(100 * share).toFixed(2)}%`;
  }

  /** Bosses whose life is a share lose it with time. */
  reduceWildBossHpPercent(isEnding: boolean): void {
    const { curRoundIndex, wildBossLifeTime, defFightPlayer } = this.fightContext;
    // The share is stored first, because updateBar of each unit reads enemyShare for a boss.
    this.showShare(shareLeft(this.startShare, curRoundIndex, wildBossLifeTime || 1, isEnding));
    for (const unit of defFightPlayer.getAllFightUnits()) unit.updateBar();
  }

  /** A skipped battle ends before the player's eyes: all life runs out, or half of it. */
  reduceEnemyHp(isAll: boolean): void {
    const steps = 30;
    // The step is fixed before the first call, as curEnemyHp shrinks with each one. From 3000, a
    // step is 100 when all life goes and 50 when half of it goes. Where life is a share,
    // setEnemyHp ignores these steps.
    const step = (this.fightContext.curEnemyHp / steps) * (isAll ? 1 : 0.5);
    this.schedule(() => this.setEnemyHp(step), 0.5 / steps, steps - 1);
  }

  // Badge and buttons --------------------------------------------------------------------------------------

  private setFightType(): void {
    const { fightContext: context } = this;
    const isStage = context.fightType === FightType.ZHUXIAN;
    this.fightTypeSp.node.parent!.active = !isStage;
    this.passNameBg.node.active = isStage;
    this.fightTypeSp.string = battleType(context.fightType).name;
    if (isStage) this.passNameBg.text = foughtStage();
    // The choice is copied to the context here, during init. The mask, the skill show and
    // preLoadFace rely on it, so faces can be loaded only after init.
    context.isNeedFaceAni = config.isNeedFaceAni;
  }

  /** Skipping is offered some seconds after the first blow. */
  showBtn(isShown: boolean): void {
    const { skipBtn } = this;
    const { node } = skipBtn;
    // The button cannot be pressed until it has faded in, 3.5 seconds after this call. Stopping
    // earlier actions keeps a fade from a former call from enabling a button that has just been
    // hidden.
    skipBtn.interactable = false;
    node.stopAllActions();
    const { fightType } = this.fightContext;
    node.active = isShown && battleType(fightType).canSkip;
    this.unlock.active = false;
    if (!node.active) return;
    node.opacity = 0;
    node.runAction(
      sequence(
        delay(3),
        fadeIn(0.5),
        call(() => {
          skipBtn.interactable = true;
          // The lock is asked for when the button appears, and only for stages; other battles
          // never show it.
          this.unlock.active = fightType === FightType.ZHUXIAN && skipIsLocked();
        }),
      ),
    );
  }

  onSkip(): void {
    (this.fightContext.fightScene as { skipMethod?(): void }).skipMethod?.();
  }

  private refreshOtherBtn(): void {
    const { attFightPlayerVo: attacker, defFightPlayerVo: defender, fightType } = this.fightContext;
    const { hidesBoth, showsEnemy } = battleType(fightType);
    // The player may be the one attacked. In each other case, also when neither side is the
    // player, the attacker counts as the own side.
    const wasAttacked = defender.playerId === gameRoleDataManager.roleVo.userId;
    const [own, other] = wasAttacked ? [defender, attacker] : [attacker, defender];
    this.ownId = own.playerId;
    this.otherId = other.playerId;
    // An id of 0 or less cannot be looked up, so its side gets no button.
    this.btn_self.node.active = !hidesBoth && this.ownId > 0;
    this.btn_other.node.active = !hidesBoth && showsEnemy && this.otherId > 0;
  }

  btn_showAttr(_event: unknown, side: string): void {
    // The buttons pass their side as text: '1' is the own side, and everything else means the
    // other one.
    const id = side === '1' ? this.ownId : this.otherId;
    if (id) uicreator.showFightShowAttrUI(id);
  }

  // Numbers ------------------------------------------------------------------------------------------------

  private readonly numbers = new Numbers();

  showHurtHp(damage: DamageResultVo, unit: FightUnit): void {
    const heals = modelData.getEffectsById(damage.effectId)?.func === 'heal';
    const size = sizeOf(damage);
    const node = makeNumber(this.fightContext.fontAtlas, writeDamage(damage, heals), -3, size);
    this.fightNumLayer.addChild(node);
    const { x, y } = unit.node;
    // Numbers are pushed away from the middle: to the left over attackers, to the right over
    // defenders, by a random distance so that several do not cover each other.
    const aside = { x: utils.randomInt(10, 30) * (unit.isAttack ? -1 : 1), y: utils.randomInt(10, 30) };
    this.numbers.add(node, { x, y: y + unit.height / 2 }, aside, damage.crit);
    if (damage.crit) this.fightContext.fightScene.shake?.();
  }

  showSpSub({ spSub }: DamageResultVo, { node: { x, y } }: FightUnit): void {
    const node = makeNumber(this.fightContext.fontAtlas, { text: `s${spSub}`, glyphs: 'red_big_' }, -3, RAGE);
    node.setPosition(x, y + 50);
    this.fightNumLayer.addChild(node);
    rise(node);
  }

  showHurtHpOnhookMap(value: number, unit: FightUnit, done?: () => void): void {
    // A value of 0 or less is written as the single glyph 'm' instead of a figure.
    const written = { text: value > 0 ? String(value) : 'm', glyphs: 'red_big_' };
    const node = makeNumber(this.fightContext.fontAtlas, written, -7, ON_MAP);
    // The unit's place is converted through world coordinates into those of the number layer; the
    // battle methods above use it as it stands.
    const { x, y } = this.fightNumLayer.toLocal(unit.node.toWorld());
    node.setPosition(x, y + 45);
    this.fightNumLayer.addChild(node);
    bounce(node, done);
  }

  /** What a fallen monster of the idle map leaves behind. */
  showRewardOnhook({ node: { x, y } }: FightUnit): void {
    const { masterExp, masterMoney } = instanceData;
    const amount = (hourly: number) =>
      Math.trunc((Math.max(hourly / 600, 20) * utils.randomInt(50, 150)) / 100);
    [
      ['main_exp_icon', amount(masterExp)] as const,
      ['main_money_icon', amount(masterMoney)] as const,
    ].forEach(([icon, count], i) => {
      const node = new Node('reward', 32, 32);
      node.addComponent(Sprite).setFrame('tavrin_mainCity', icon);
      const digits = new Node('count');
      digits.setAnchor(0, 0.5);
      Object.assign(digits.addComponent(Digits), {
        prefix: 'status-',
        atlas: 'tavrin_mainCity',
        spacing: -2,
        text: `+${count}`,
      });
      digits.x = 15;
      node.addChild(digits);
      node.setPosition(x, y + 60);
      // The second reward starts 0.4 seconds after the first and must not be seen while it waits.
      node.opacity = 0;
      this.fightNumLayer.addChild(node);
      node.runAction(
        sequence(delay(0.4 * i), fadeTo(0, 255), moveBy(0.8, 0, 80), fadeOut(0.1), removeSelf()),
      );
    });
  }

  // Special skills -----------------------------------------------------------------------------------------

  showSkillMask(isPet: boolean, face?: string): void {
    // Pets always get the mask. Heroes get it only if face animations are on and they have a face
    // to show.
    if (!isPet && !(this.fightContext.isNeedFaceAni && face)) return;
    const { skillMask } = this;
    // A mask still fading out would otherwise switch itself off in the middle of the new skill.
    skillMask.stopAllActions();
    skillMask.active = true;
    skillMask.opacity = 0;
    skillMask.runAction(fadeTo(0.08, isPet ? MASK.pet : MASK.hero));
  }

  hideSkillMask(): void {
    this.skillMask.runAction(sequence(fadeOut(0.08), hide()));
  }

  /** Tells who casts what, and then lets the battle go on. */
  showSpecialSkillIcon(skillId: number, unit: FightUnit, goOn: () => void): void {
    // Without the show there is just a pause of 0.6 seconds. goOn must be called on both ways,
    // because the caller has halted the rounds and waits for it.
    if (!this.fightContext.isNeedFaceAni) {
      this.scheduleOnce(goOn, 0.6);
      return;
    }
    const present = () =>
      showSkill(this, this.unitFaceSpriteFrame, unit, skillId, () => {
        // The unit may have been removed during the show. If not, it returns to its own depth
        // before the mask fades.
        if (isValid(unit.node)) unit.node.zIndex = unit.sourceLocalZOrder;
        this.hideSkillMask();
      });
    this.scheduleOnce(present, 0.4);
    // The battle resumes 0.4 seconds after the show begins, whether or not the show has ended.
    this.scheduleOnce(goOn, 0.8);
  }

  /** Loads the large faces of those who cast a skill, one after the other. */
  preLoadFace(): void {
    const { fightContext: context } = this;
    if (!context.isNeedFaceAni) return;
    const faces = context.units.flatMap(({ isHero, unitId, heroXmlInfo }) =>
      isHero && context.fightSkillUnitIds.has(unitId) && heroXmlInfo?.face ? `Face/${heroXmlInfo.face}` : [],
    );
    // Several units can share a face; each path is loaded once, so that release gives it back
    // once.
    this.loadFaces([...new Set(faces)]);
  }

  private loadFaces([path, ...rest]: readonly string[]): void {
    // The list is used up, or was empty from the start.
    if (!path) return;
    gameLoader.loadRes<Picture>(path, 'picture', (_, picture) => {
      // The picture came too late for release to find it in the table, so it is given back here,
      // and the rest of the list is not loaded.
      if (!this.isValid) {
        gameLoader.releaseInstance(path);
        return;
      }
      // A failed load leaves an undefined entry, which release skips, and the next face is loaded
      // all the same.
      this.unitFaceSpriteFrame[path] = picture ?? undefined;
      this.loadFaces(rest);
    });
  }

  release(): void {
    for (const [path, picture] of Object.entries(this.unitFaceSpriteFrame)) {
      if (picture) gameLoader.releaseInstance(path);
    }
    // An empty table keeps a second call from releasing the same pictures again.
    this.unitFaceSpriteFrame = {};
    // What was being compared goes with the battle
    director.canvas.getChildByName('fightShowAttr')?.destroy();
  }

  onDestroy(): void {
    if (this.time) this.stopTime();
  }
}
