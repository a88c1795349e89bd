import ActionType from '~/data/enums/ActionType';
import type { GeneralRow, PetRow } from '~/data/rows';
import { Component, isValid, type Point } from '~/engine';
import type FightContext from '../FightContext';
import { dropFallen, findStand, stands } from '../playback/stands';

const { IDLE, RUN } = ActionType;
/** Points walked in a step of the game, and when somebody steps aside. */
const STRIDE = 8;
const ASIDE = 2;
/** Of two who stand nearer to each other than this, one hides the other. */
const ROOM = { x: 50, y: 44 };
const ARRIVED = 5;
const MELEE = 1;

/** How units of a battle come to each other. */
export default abstract class Walker extends Component {
  /** Whom it walks to, and whom it stands at. */
  preAttackFightUnit?: this;
  attackingFightUnit?: this;
  /** Who comes to it with bare weapons, and which places around it are taken. */
  attackerFightUnits: this[] = [];
  busyPositions = new Set<number>();
  readyStandTargetPosIndex = -1;
  standTargetPosIndex = -1;

  abstract fightContext: FightContext;
  abstract heroXmlInfo?: GeneralRow | PetRow;
  abstract isAttack: boolean;
  abstract isDead: boolean;
  abstract curAction: string;
  abstract sourceLocalZOrder: number;
  abstract get isPet(): boolean;
  /** How much more room it takes than others. */
  abstract get girth(): number;
  abstract playAction(name: string): void;
  abstract isAttackAction(): boolean;

  moveToPos(target: this): void {
    if (target === this.preAttackFightUnit || target === this.attackingFightUnit) return;
    this.attackingFightUnit?.removeAttackerUnit(this);
    this.attackingFightUnit = undefined;
    this.preAttackFightUnit?.removeAttackerUnit(this);
    this.preAttackFightUnit = target;
    this.readyStandTargetPosIndex = this.standTargetPosIndex = -1;
    target.addAttackerFightUnit(this);
  }

  get isMelee(): boolean {
    return this.heroXmlInfo?.type2 === MELEE;
  }

  addAttackerFightUnit(mover: this): void {
    if (!mover.isMelee) return;
    dropFallen(this);
    if (!this.attackerFightUnits.includes(mover)) this.attackerFightUnits.push(mover);
  }

  removeAttackerUnit(mover: this): void {
    const at = this.attackerFightUnits.indexOf(mover);
    if (at < 0) return;
    this.attackerFightUnits.splice(at, 1);
    this.busyPositions.delete(mover.standTargetPosIndex);
  }

  /** The place around this unit where the mover had best stand; -1 when all are taken. */
  findBestTargetPosition(mover: this): number {
    return findStand(this, mover);
  }

  /** One step of the game: on the way, or aside. */
  protected walk(): void {
    if (this.isDead) return;
    const goal = this.findGoal();
    if (!goal) {
      this.makeRoom();
      return;
    }
    const near = this.isMelee ? ARRIVED : (this.heroXmlInfo?.atkRng ?? 0);
    const { node } = this;
    const dx = goal.x - node.x;
    const dy = goal.y - node.y;
    const distance = Math.hypot(dx, dy);
    if (distance <= near) {
      this.resetPreAttackFightUnit();
      return;
    }
    if (!this.isAttackAction()) this.playAction(RUN);
    const stride = Math.min(STRIDE, distance) / distance;
    node.setPosition(node.x + stride * dx, node.y + stride * dy);
  }

  /** Where it is going: nowhere without a target, or while there is no room beside it. */
  private findGoal(): Point | undefined {
    const target = this.preAttackFightUnit;
    if (!target) return undefined;
    if (!isValid(target.node) || target.isDead) {
      this.preAttackFightUnit = undefined;
      this.halt();
      return undefined;
    }
    if (!this.isMelee) return target.node;
    this.readyStandTargetPosIndex = target.findBestTargetPosition(this);
    const stand = stands[this.readyStandTargetPosIndex];
    if (!stand) {
      this.halt();
      return undefined;
    }
    const side = this.isAttack ? -1 : 1;
    return { x: target.node.x + side * stand.x * target.girth, y: target.node.y + stand.y };
  }

  /** Friends and foes who stand in the same place step apart, up and down. */
  private makeRoom(): void {
    const { node, fightContext: context } = this;
    // They come in side by side
    if (!context.curRoundIndex || this.isPet || this.isAttackAction()) return;
    let way = 0;
    for (const other of context.units) {
      if (other.node === node || other.isPet || other.curAction === RUN) continue;
      const up = node.y - other.node.y;
      if (Math.abs(up) >= ROOM.y || Math.abs(node.x - other.node.x) >= ROOM.x) continue;
      // Of two at the same height the one in front goes down
      way += Math.sign(up || other.sourceLocalZOrder - this.sourceLocalZOrder);
    }
    node.y += ASIDE * Math.sign(way);
  }

  private halt(): void {
    if (this.curAction === RUN) this.playAction(IDLE);
  }

  /** It has come to its target, or goes no further. */
  resetPreAttackFightUnit(): void {
    const target = this.preAttackFightUnit;
    if (!target) return;
    this.attackingFightUnit = target;
    this.preAttackFightUnit = undefined;
    if (this.isMelee && this.readyStandTargetPosIndex >= 0) {
      this.standTargetPosIndex = this.readyStandTargetPosIndex;
      target.busyPositions.add(this.standTargetPosIndex);
    }
    this.fightContext.sortUnitLocalZOrder();
    this.playAction(IDLE);
  }

  /** A blow without a way before it. */
  protected standBeside(unitId = 0): void {
    const target = this.fightContext.findFightUnitOnlyByUnitId(unitId) as this | undefined;
    if (!target || target.attackerFightUnits.includes(this)) return;
    target.addAttackerFightUnit(this);
    target.busyPositions.add(1);
    this.standTargetPosIndex = 1;
  }
}
