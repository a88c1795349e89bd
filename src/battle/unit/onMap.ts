import gameRoleDataManager from '~/data/gameRoleDataManager';
import { call, delay, moveTo, sequence } from '~/engine';
import utils from '~/ui/tools/utils';
import type FightUnit from '../FightUnit';

/** Small fights of the idle map: for the eye only, nobody counts them. */

/** How far the one who strikes goes towards the other. */
const LUNGE = 0.35;
const LUNGE_TIME = 0.1;
const PAUSE = 0.8;
/** Own units never fall: below this share of their life every blow misses. */
const SAFE = 0.3;
const MISSED = 0;

export function strikeOnMap(unit: FightUnit, target: FightUnit, done?: () => void): void {
  const { node } = unit;
  const { x, y } = node;
  const reach = (from: number, to: number) => from + LUNGE * (to - from);
  node.runAction(
    sequence(
      moveTo(LUNGE_TIME, reach(x, target.node.x), reach(y, target.node.y)),
      moveTo(LUNGE_TIME, x, y),
      call(() => target.isValid && target.simpleHurtOnMap()),
      delay(PAUSE),
      call(() => done?.()),
    ),
  );
}

export function hurtOnMap(unit: FightUnit): void {
  const { fightUnitVo: vo } = unit;
  const { capacity = 0 } = gameRoleDataManager.roleVo;
  const shown = (part: number) => Math.trunc((capacity / part) * utils.randomInt(8, 12) * 0.1);
  unit.beHurtCount++;
  let value = MISSED;
  if (!unit.isAttack) {
    value = shown(10);
    vo.hp = Math.max(0, vo.hp - vo.hpMax / unit.beHurtTotalTimes);
    if (unit.beHurtCount >= unit.beHurtTotalTimes) unit.isDead = true;
  } else if (vo.hp / vo.hpMax >= SAFE) {
    value = shown(40);
    vo.hp -= Math.trunc(vo.hpMax * utils.randomInt(10, 20) * 0.001);
  }
  unit.updateBar();
  unit.fightContext.fightUI.showHurtHpOnhookMap(value, unit);
  if (unit.isDead) unit.deadHandler();
}
