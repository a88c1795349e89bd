/*
 * Plays an endless fight between the player's heroes and waves of monsters on a grid. The course
 * of it is a generator script: fight() and its helpers yield the seconds to wait, and a Player
 * carries it on, so startFight can drop a running fight at any point by playing a new one.
 * initData must come before start, since it creates the context and the board that start hands to
 * both sides. mapInfo chooses paths and targets, while the two FightPlayers hold the units. The
 * wave count, the road and the visibility live on the component and so outlast a restart.
 */
import FightContext from '~/battle/FightContext';
import type FightPlayer from '~/battle/FightPlayer';
import type FightUI from '~/battle/FightUI';
import type FightUnit from '~/battle/FightUnit';
import FightUnitVo, { HERO } from '~/battle/vo/FightUnitVo';
import combatPowersVo from '~/data/attr/CombatPowersVo';
import ActionType from '~/data/enums/ActionType';
import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import gameLoader from '~/data/loading/gameLoader';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import instanceData from '~/data/stores/InstanceData';
import {
  Component,
  call,
  delay,
  type Figure,
  fadeIn,
  fadeOut,
  moveTo,
  type Node,
  type Point,
  random,
  scaleTo,
  sequence,
  together,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';
import utils from '~/ui/tools/utils';
import { Board, type Cell } from './idle/board';
import { Player, type Script } from './idle/script';
import type MapInfo from './MapInfo';

const SETTINGS = 10080;
const WIDTH = 640;
const OWN_SIDE = 10000;
const MONSTERS = 20000;
/**
 * Heroes get 100 plus their place in the formation and monsters count up from 200, so the ids of
 * the two sides don't meet.
 */
const FIRST_OWN = 100;
const FIRST_MONSTER = 200;
const MONSTER_LEVEL = 20;
/** Waves that let the player challenge the boss. */
const ENOUGH_WAVES = 2;

/** Seconds. */
const times = {
  greeting: 1.5,
  phase: 1,
  nextUnit: 0.15,
  think: 0.5,
  step: 0.135,
  arrive: 0.6,
  lock: 0.2,
  /** There and back. */
  lunge: 0.2,
  afterBlow: 0.8,
  nextMonster: 0.3,
  appear: 0.4,
};
const MOST_BLOWS = 2;
/** Marks lie below the chest by so much. */
const CHEST = 50;

/** Whoever is further down the road is a little smaller. */
const depth = (y: number): number => 0.92 - y / 2200;

/**
 * With three entries a draw of 0.7 gives 2.1 and so index 2. An empty list yields undefined, which
 * callers take as no monster.
 */
const oneOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(random() * list.length)];

/**
 * The heroes fight their way along the road behind the city, for ever. Nothing of it is asked of the server and
 * nothing is earned; but a cleared wave lets the player challenge the stage's boss again.
 */
export default class OnhookMap extends Component {
  fightLayer!: Node;
  fightUI!: FightUI;
  attFightPlayer!: FightPlayer;
  defFightPlayer!: FightPlayer;
  mapInfo!: MapInfo;
  hurtBlowAni!: Figure;
  /** Covers the road when it changes. */
  maskNode!: Node;
  fightAtlas = 'tavrin_fight';
  fontAtlas = 'tavrin_fightFont';

  fightContext!: FightContext;
  monsterUnitId = FIRST_MONSTER;
  killMonsterCount = ENOUGH_WAVES;
  /**
   * Zero until a road has been loaded by startFight; the checks for a change of road rely on that.
   */
  curOnhookMapId = 0;
  /** The units are to be seen. */
  isShowUnit = true;

  /** Fewest and most blows that a monster stands, and monsters on the road. */
  private beHurtTimes: [number, number] = [1, 1];
  private monsterNum: [number, number] = [1, 1];
  /**
   * Plays one script at a time. Starting another replaces the present one, even when the call
   * comes from inside it.
   */
  private readonly player = new Player(this);

  onLoad(): void {
    gameContext.onhookMap = this;
    // Its figures change all the time; the city around them needn't be laid out anew
    this.node.view.enableRenderGroup();
  }

  onDestroy(): void {
    // Another map may have registered itself in the meantime, and that entry must stay.
    if (gameContext.onhookMap === this) gameContext.onhookMap = undefined;
  }

  initData(): void {
    // Both sides begin empty; the script adds the units once it runs.
    const side = (playerId: number, attack: boolean) => ({ playerId, attack, fightUnitVos: [] });
    const context = new FightContext();
    context.init({
      fightType: FightType.ONHOOK,
      attFightPlayerVo: side(OWN_SIDE, true),
      defFightPlayerVo: side(MONSTERS, false),
    });
    this.isShowUnit = true;
    this.init(context);
  }

  init(context: FightContext): void {
    this.fightContext = context;
    // Only a new context starts the numbering again. A restart through startFight goes on
    // counting, so new monsters don't take the ids of removed ones.
    this.monsterUnitId = FIRST_MONSTER;
    this.killMonsterCount = ENOUGH_WAVES;
    context.setFightInfo(this);
    this.initConfig();
  }

  private initConfig(): void {
    // A value of "8|11|2|4|3|5|x" means 8 columns, 11 rows, 2 to 4 blows and 3 to 5 monsters;
    // cells are then 640 / 8 = 80 wide. The seventh part goes to mapInfo as text. The defaults
    // stand in for parts missing at the end.
    const parts = String(modelData.getConfigById(SETTINGS)?.value ?? '').split('|');
    const [columns = 8, rows = 11, leastBlows = 1, mostBlows = 1, leastMonsters = 1, mostMonsters = 1] =
      parts.map(Number);
    this.beHurtTimes = [leastBlows, mostBlows];
    this.monsterNum = [leastMonsters, mostMonsters];
    this.mapInfo.init(this.fightContext, new Board(columns, rows), WIDTH / columns, parts[6] ?? '');
  }

  start(): void {
    gameLoader.retainSpriteAtlas(this.fightAtlas);
    gameLoader.retainSpriteAtlas(this.fontAtlas);
    this.fightUI.init(this.fightContext);
    // One figure serves all blows: it hides itself when it has played, and flash brings it back.
    this.hurtBlowAni.node.on('complete', () => {
      this.hurtBlowAni.node.active = false;
    });
    this.initFightPlayers();
  }

  private initFightPlayers(): void {
    const { fightContext: context, attFightPlayer, defFightPlayer } = this;
    attFightPlayer.init(context.attFightPlayerVo, context);
    defFightPlayer.init(context.defFightPlayerVo, context);
    // Before the first battle the opening story decides when the heroes set off on the empty road
    if (!gameRoleDataManager.roleVo.firstBattle || gameContext.notToWatch) this.startFight();
    else this.mapInfo.loadMapInfo(instanceData.getInstancesCity()?.onhookMapId ?? 0);
    // Raises the initial count from 2 to 3 and thereby also tells the main city at once.
    if (gameContext.notToWatch) this.addKillMonsterCount();
  }

  // From outside -------------------------------------------------------------------------------------------

  /** Begins anew with the present formation, on the road of the present stage. */
  startFight(_reload = true): void {
    const road = instanceData.getInstancesCity()?.onhookMapId ?? 0;
    // Has to be compared before curOnhookMapId is overwritten. On the first start it is 0, so
    // nothing is covered.
    if (this.curOnhookMapId && road !== this.curOnhookMapId) this.cover();
    this.curOnhookMapId = road;
    this.mapInfo.loadMapInfo(this.curOnhookMapId);
    this.mapInfo.hidePathLines();
    this.mapInfo.hidePlayerNodes();
    // The old units go before the new script adds its own, otherwise two formations would share
    // the road.
    this.attFightPlayer.removeAllFightUnit();
    this.defFightPlayer.removeAllFightUnit();
    this.player.play(this.fight());
  }

  /** Another road comes out of the dark. */
  private cover(): void {
    const { maskNode } = this;
    const off = call(() => {
      maskNode.active = false;
    });
    maskNode.active = true;
    maskNode.opacity = 255;
    // A fade left over from an earlier change would lighten the mask too soon and switch it off,
    // so it is stopped first. The new one stays dark for 0.4 seconds and clears during the next
    // 0.4.
    maskNode.stopAllActions();
    maskNode.runAction(sequence(delay(times.appear), fadeOut(times.appear), off));
  }

  /** After each battle: the next stage may lie on another road. */
  checkNeedToChangeMap(): void {
    const next = instanceData.getInstancesCity()?.onhookMapId;
    // Nothing happens while there is no present stage or no fight has been started yet.
    if (next && this.curOnhookMapId && next !== this.curOnhookMapId) this.startFight();
  }

  resetKillMonsterCount(): void {
    // Counts from nothing, unlike a new map, which starts with enough waves already.
    this.killMonsterCount = 0;
  }

  /** Under a panel the fight goes on unseen. */
  hideAllUnits(): void {
    this.showUnits(false);
  }
  showAllUnits(): void {
    this.showUnits(true);
  }
  private showUnits(isShown: boolean): void {
    // Stored before the units are touched, since showLife reads it. add reads it too, so monsters
    // that arrive under a panel are hidden as well.
    this.isShowUnit = isShown;
    this.mapInfo.gridLayer.active = isShown;
    for (const side of [this.attFightPlayer, this.defFightPlayer]) {
      if (isShown) side.showAllUnits();
      else side.hideAllUnits();
      side.getAllFightUnits().forEach(this.showLife, this);
    }
  }

  /** Only the wounded show their life. */
  private showLife(unit: FightUnit): void {
    const { hp, hpMax } = unit.fightUnitVo;
    if (this.isShowUnit && hp < hpMax) unit.showHpProgress();
    else unit.hideProgress();
  }

  calPostionFromGrid(cell: Cell): Point {
    return this.mapInfo.calPostionFromGrid(cell);
  }

  // The fight ----------------------------------------------------------------------------------------------

  private *fight(): Script {
    // Without heroes, or without monsters at the outset, the script ends here, and only another
    // startFight sets it going again.
    const own = this.loadSelfFightUnit();
    if (!own.length) return;
    yield* this.allLoaded(own);
    const monsters = this.loadMonsters();
    if (!monsters.length) return;
    yield* this.allLoaded(monsters);
    this.mapInfo.showPlayerNodes();
    yield times.greeting;
    this.mapInfo.hidePlayerNodes();
    yield* this.moveFightUnits(this.attFightPlayer);
    // The heroes have had their first turns already, so a round goes monsters, reinforcements,
    // heroes. The loop ends only when the script is replaced.
    for (;;) {
      yield* this.enemyPhase();
      yield* this.checkNeedToAddMonster();
      yield* this.nextPhase();
      yield* this.moveFightUnits(this.attFightPlayer);
    }
  }

  /** Waits until all figures are there, or have failed to come. */
  private *allLoaded(units: readonly FightUnit[]): Script {
    let left = units.length;
    // The listeners must be in place before a figure reports. Callers therefore add the units and
    // come here without yielding in between.
    for (const { node } of units) node.once('unitLoadComplete', () => left--);
    while (left > 0) yield 0;
  }

  private loadSelfFightUnit(): FightUnit[] {
    // Copied, because shift below would use up mapInfo's own list.
    const births = [...this.mapInfo.selfBorns];
    return stanceData.stanceList.flatMap(({ generalId }, place) => {
      const hero = generalId > 0 ? packageData.findGeneralVoById(generalId) : undefined;
      // A cell is taken only for a hero who was found. With the formation 0, 5, 7 hero 5 gets the
      // first cell and 7 the second, though their ids are 101 and 102. Heroes for whom no cell is
      // left stay away.
      const cell = hero && births.shift();
      if (!cell) return [];
      const { hpMax } = combatPowersVo.getHeroZongShuxing(generalId);
      // At least 1, so that a hero without a computed maximum doesn't enter with no life.
      const life = hpMax || 1;
      const vo = { heroId: hero.xmlId, hp: life, hpMax: life, spMax: 100, lv: hero.LV };
      return this.add(this.attFightPlayer, { ...vo, id: FIRST_OWN + place }, cell);
    });
  }

  private loadMonsters(): FightUnit[] {
    const { littleMonterBorns, seniorMonterBorns } = this.mapInfo;
    return [
      ...littleMonterBorns.map(cell => this.addOneMonster(cell, false)),
      ...seniorMonterBorns.map(cell => this.addOneMonster(cell, true)),
    ].flatMap(unit => unit ?? []);
  }

  private kindOf(isSenior: boolean): number | undefined {
    const { littleMonsterIds, seniorMonsterIds } = this.mapInfo;
    return oneOf(isSenior ? seniorMonsterIds : littleMonsterIds);
  }

  private addOneMonster(
    cell: Cell,
    isSenior: boolean,
    heroId = this.kindOf(isSenior),
  ): FightUnit | undefined {
    // No kind to draw from means no monster; callers have to cope with undefined. No id is used up
    // in that case.
    if (!heroId) return undefined;
    // Life is a mere 1 of 1 here; how long the monster lasts is governed by the number of blows
    // set below.
    const vo = { id: this.monsterUnitId++, heroId, hp: 1, hpMax: 1, spMax: 1, lv: MONSTER_LEVEL };
    const unit = this.add(this.defFightPlayer, vo, cell);
    unit.isSeniorMonster = isSenior;
    unit.setBeHurtTotalTimes(utils.randomInt(...this.beHurtTimes));
    return unit;
  }

  private add(side: FightPlayer, fields: Partial<FightUnitVo>, cell: Cell): FightUnit {
    const { playerId } = side.fightPlayerVo;
    // The given fields come last and so win over the defaults.
    const vo = Object.assign(new FightUnitVo(), { unitType: HERO, sp: 0, playerId }, fields);
    const unit = side.addFightUnit(vo);
    unit.setOnHookMapGrid(cell);
    const { x, y } = this.calPostionFromGrid(cell);
    // Keeps the sign of the horizontal scale, which says whether the node is mirrored. At y = 440
    // the size is 0.92 - 0.2 = 0.72, so a mirrored node gets -0.72 across and 0.72 upwards.
    unit.node.setPosition(x, y).setScale(Math.sign(unit.node.scaleX) * depth(y), depth(y));
    this.fightContext.sortUnitLocalZOrder();
    if (!this.isShowUnit) unit.hide();
    this.showLife(unit);
    return unit;
  }

  private *enemyPhase(): Script {
    // The fallen are cleared away here, ahead of the monsters' turns and of the count in
    // checkNeedToAddMonster.
    this.defFightPlayer.removeDeadUnits();
    yield* this.nextPhase();
    yield* this.moveFightUnits(this.defFightPlayer);
  }

  /** Everybody can act again. */
  private *nextPhase(): Script {
    this.mapInfo.hidePathLines();
    for (const side of [this.attFightPlayer, this.defFightPlayer]) side.removeUnitGray();
    yield times.phase;
  }

  /** New monsters come down the road until there are enough again. */
  private *checkNeedToAddMonster(): Script {
    // The wanted number is drawn anew each round. If 4 are wanted and 3 are there, one comes; if 2
    // are wanted, nobody comes and nobody leaves.
    const missing = utils.randomInt(...this.monsterNum) - this.defFightPlayer.getAllFightUnits().length;
    if (missing <= 0) return;
    this.mapInfo.hidePathLines();
    const places = this.mapInfo.findEmptyGrids();
    for (let i = 0; i < missing; i++) {
      const isSenior = random() < 0.5;
      // Drawn before the cell, because the search for a place depends on the kind. It is then
      // handed on, or addOneMonster would draw a different one.
      const kind = this.kindOf(isSenior);
      const cell = kind && this.mapInfo.findCanStandTerrainGrid(places, kind);
      const figure = cell && this.addOneMonster(cell, isSenior, kind)?.heroUnit;
      // Without a kind or a fitting cell this monster is left out for now; a later round may make
      // up for it. Unseen ones need no fading in.
      if (!figure || !this.isShowUnit) continue;
      figure.opacity = 0;
      figure.runAction(sequence(delay(times.nextMonster * i), fadeIn(times.appear)));
    }
    // Long enough for the last figure: of three, it starts at 0.6 and is fully there at 1.0, while
    // the wait is 1.6 seconds.
    yield times.nextMonster * (missing - 1) + times.phase;
  }

  /** All units of a side take their turns. Those who have had theirs are grey. */
  private *moveFightUnits(side: FightPlayer): Script {
    const other = side === this.attFightPlayer ? this.defFightPlayer : this.attFightPlayer;
    for (const [i, unit] of side.getAllFightUnits().entries()) {
      if (!unit.isDead && other.getAllFightUnits().length) {
        // The pause lies between units, so the first one acts at once. Units that are dead or have
        // no opponent left cause no wait.
        if (i) yield times.nextUnit;
        yield* this.moveOneFightUnit(unit);
      }
      if (!unit.isDead) unit.setGray();
      // Heroes recover after their own turn, which keeps them going for ever; monsters aren't
      // restored here. showLife follows so that the bar reflects the new value.
      if (unit.isAttack) unit.resetHp();
      this.showLife(unit);
    }
  }

  private *moveOneFightUnit(unit: FightUnit): Script {
    // No path means the turn is given up without any wait or blow.
    const { paths, enemyUnit } = this.mapInfo.moveToEnemy(unit);
    if (!paths.length) return;
    this.mapInfo.showPathLines(paths);
    yield times.think;
    yield* this.walk(unit, paths);
    yield times.arrive;
    // A unit may walk without finding anyone to strike, and its turn ends on arrival.
    if (enemyUnit) yield* this.startUnitFight(unit, enemyUnit);
  }

  private *walk(unit: FightUnit, paths: readonly Cell[]): Script {
    const { node } = unit;
    if (paths.length > 1) unit.playAction(ActionType.RUN);
    for (const cell of paths) {
      const { x, y } = this.calPostionFromGrid(cell);
      this.face(unit, x);
      const size = depth(y);
      // Moving and resizing take as long as the wait after them, so each step begins where the
      // last one ended: four cells take 0.54 seconds.
      node.runAction(
        together(moveTo(times.step, x, y), scaleTo(times.step, Math.sign(node.scaleX) * size, size)),
      );
      yield times.step;
    }
    unit.playAction(ActionType.IDLE);
    // The cell changes only on arrival; on the way the unit still counts as standing on its old
    // one.
    unit.setOnHookMapGrid(paths.at(-1));
    this.fightContext.sortUnitLocalZOrder();
  }

  /** Turns towards a place beside it. */
  private face({ node, heroUnit, heroScale }: FightUnit, x: number): void {
    // When the other stands straight above or below there is no side to turn to, and the figure
    // keeps its direction.
    if (!heroUnit || Math.abs(x - node.x) < 1) return;
    // The node may itself be mirrored, so its sign is multiplied in. For a place to the left in a
    // mirrored node, -1 times -1 leaves the figure's own scale positive, and the node turns it
    // left.
    heroUnit.scaleX = Math.sign(x - node.x) * Math.sign(node.scaleX) * heroScale;
  }

  /** A blow, and one in return if the other still can. */
  private *startUnitFight(attacker: FightUnit, enemy: FightUnit): Script {
    this.mapInfo.showLockUnit(enemy);
    yield times.lock;
    // The roles are swapped after the first blow, so the second is the enemy's answer. If the
    // first one kills, there is no answer.
    let [striker, struck] = [attacker, enemy];
    for (let blow = 0; blow < MOST_BLOWS; blow++) {
      yield* this.strike(striker, struck);
      if (struck.isDead) {
        this.fightUI.showRewardOnhook(struck);
        // The main city's handler may call startFight from here, so nothing that belongs to the
        // old fight should follow.
        this.addKillMonsterCount();
        return;
      }
      [striker, struck] = [struck, striker];
    }
  }

  private *strike(striker: FightUnit, struck: FightUnit): Script {
    this.face(striker, struck.node.x);
    this.face(struck, striker.node.x);
    striker.playAction(ActionType.ATTACK1);
    // The life bar, the flash and the pose come after the lunge, so that they match the moment the
    // blow lands.
    striker.simpleAttackOnMap(struck);
    yield times.lunge;
    this.showLife(struck);
    // Under a panel this also spares the sound, which flash starts together with the picture.
    if (this.isShowUnit) this.flash(struck.node);
    if (!struck.isDead) struck.playAction(ActionType.DAMAGE);
    yield times.afterBlow;
  }

  private flash({ x, y }: Node): void {
    const { node } = this.hurtBlowAni;
    node.active = true;
    node.setPosition(x, y + CHEST);
    this.hurtBlowAni.play('idle', false);
    audioPlayer.loadSound('audio/Battleblow');
  }

  private addKillMonsterCount(): void {
    // Raised first, so that the handler is told the new count.
    this.killMonsterCount++;
    gameContext.mainCity?.killMonsterHandler?.(this.killMonsterCount);
  }
}
