/*
 * Builds the unit nodes of a side from its value object and keeps them by id, so that a battle can
 * show, hide, find and remove them together. The init method resets the table and the counters,
 * then addFightUnit makes a unit for each entry and waits for it to load. When the count reaches
 * the total, the side's own node emits unitLoadCompleted, which tells the scene that the side is
 * ready. Several group calls go through getAllFightUnits and so pass over the fallen, who stay in
 * the table until they are removed.
 */
import { Component, type Node, type Prefab } from '~/engine';
import type FightContext from './FightContext';
import FightUnit from './FightUnit';
import type FightPlayerVo from './vo/FightPlayerVo';
import type FightUnitVo from './vo/FightUnitVo';

/** The units of one side. */
export default class FightPlayer extends Component {
  /** Holds the units. */
  fightLayer!: Node;
  fightUnitPreb!: Prefab;
  isAttack = false;
  fightPlayerVo!: FightPlayerVo;
  fightContext!: FightContext;
  /** By unit id, the fallen included. */
  fightUnits: Record<string, FightUnit> = {};
  loadedUnitCount = 0;
  totalUnitCount = 0;

  init(vo: FightPlayerVo, context: FightContext): void {
    this.fightPlayerVo = vo;
    this.fightContext = context;
    this.fightUnits = {};
    this.loadedUnitCount = 0;
    this.totalUnitCount = vo.fightUnitVos.length;
    for (const unit of vo.fightUnitVos) this.addFightUnit(unit);
    // With no units nothing would ever raise the count, so an empty side reports by itself;
    // otherwise the scene would keep waiting for it.
    if (!this.totalUnitCount) this.scheduleOnce(() => this.node.emit('unitLoadCompleted', this.node), 0.2);
  }

  addFightUnit(vo: FightUnitVo): FightUnit {
    const node = this.fightUnitPreb.instantiate();
    const unit = node.getComponent(FightUnit)!;
    this.fightLayer.addChild(node);
    this.fightUnits[String(vo.id)] = unit;
    // Listens before unit.init, so that a unit which is ready at once still counts. One added
    // after the total was reached takes the count past it and emits nothing.
    node.once('unitLoadComplete', () => {
      if (++this.loadedUnitCount === this.totalUnitCount) this.node.emit('unitLoadCompleted', this.node);
    });
    unit.init(vo, this.fightContext, this.fightPlayerVo.isAttack);
    return unit;
  }

  findFightUnitById(id: number | string): FightUnit | undefined {
    return this.fightUnits[String(id)];
  }

  private get units(): FightUnit[] {
    return Object.values(this.fightUnits);
  }
  /** The living. */
  getAllFightUnits(): FightUnit[] {
    return this.units.filter(unit => !unit.isDead);
  }
  getFightUnitTotalHp(): { hp: number; hpMax: number } {
    return this.fightPlayerVo.getFightUnitTotalHp();
  }

  hideAllUnits(): void {
    for (const unit of this.getAllFightUnits()) unit.hide();
  }
  showAllUnits(): void {
    for (const unit of this.getAllFightUnits()) unit.show();
  }
  removeUnitGray(): void {
    for (const unit of this.getAllFightUnits()) unit.removeGray();
  }
  showOrUnitDash(isRunning: boolean): void {
    for (const unit of this.getAllFightUnits()) {
      if (unit.isBoss) continue;
      if (isRunning) unit.showDash();
      else unit.hideDash();
    }
  }
  showOrHideUnitHp(isShown: boolean): void {
    // Takes the fallen along, unlike the calls that go through getAllFightUnits.
    for (const unit of this.units) {
      if (isShown) unit.showHpProgress();
      else unit.hideProgress();
    }
  }
  hideOrShowOtherNotFightUnit(fighting: readonly FightUnit[], isHidden: boolean): void {
    for (const unit of this.getAllFightUnits()) {
      if (fighting.includes(unit)) continue;
      if (isHidden) unit.hide();
      else unit.show();
    }
  }

  removeDeadUnits(): void {
    // The entries are a copy, so deleting from the table does not disturb the loop.
    for (const [id, unit] of Object.entries(this.fightUnits)) {
      if (!unit.isDead) continue;
      unit.node.destroy();
      delete this.fightUnits[id];
    }
  }
  removeAllFightUnit(): void {
    for (const unit of this.units) unit.node.destroy();
    this.fightUnits = {};
  }
  releaseAllFightUnit(): void {
    for (const unit of this.units) unit.release();
  }
}
