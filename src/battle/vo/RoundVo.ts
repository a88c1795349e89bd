import type FightContext from '../FightContext';
import FightActionVo from './FightActionVo';
import type { RoundRecord } from './records';

/** A tenth of a second of a battle. */
export default class RoundVo {
  roundIndex = 0;
  /** Those not yet played. */
  fightActions: FightActionVo[] = [];
  fightContext!: FightContext;

  init(record: RoundRecord, context: FightContext): void {
    this.fightContext = context;
    this.roundIndex = record.roundIndex ?? 0;
    this.fightActions = (record.fightActions ?? []).map(action => {
      const vo = new FightActionVo();
      vo.init(action, context);
      return vo;
    });
  }

  /** Does any effect of the round reach the unit? */
  checkHasUnitIdBeAttack(unitId: number): boolean {
    return this.fightActions.some(action => action.checkHasUnitIdBeAttack(unitId));
  }
}
