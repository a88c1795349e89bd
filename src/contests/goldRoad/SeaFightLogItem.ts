/*
 * Turns a record of a fight at sea into a line of the log: who plundered whom, how it ended, and
 * whether revenge is still open. `tellFight` decides the words without touching the screen; the
 * cell draws them and hands a click on revenge back to the log panel that it got with the list.
 */
import timeUtil from '~/data/timeUtil';
import type { Label, Node } from '~/engine';
import type { GoldenRoadFightLogVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { getLabelColor } from '~/ui/uiUtils/labels';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type SeaFightLogUI from './SeaFightLogUI';
import { shipName } from './ships';

type Fight = Pick<GoldenRoadFightLogVo, 'isAttacker' | 'fightResult' | 'enemyName' | 'shipId'>;

/** What is said of a fight; one that was lost at home can be avenged. */
export function tellFight({ isAttacker, fightResult, enemyName, shipId }: Fight) {
  // The plunderer is named first, so the player stands second when his own ship was the target.
  const names = isAttacker ? ['我', enemyName] : [enemyName, '我'];
  const text = format('%s掠夺了%s的%s', ...names, shipName(shipId));
  if (isAttacker) return { text, result: fightResult === 1 ? '成功' : '失败', isGood: fightResult === 1 };
  // The enemy won and nothing has been avenged: the result stays empty, as the button takes its
  // place.
  if (fightResult === 1) return { text, result: '', isGood: false, isOpen: true };
  // For the player's own ship 0 means that it was held, while any number other than 0 and 1 tells
  // of a revenge that succeeded.
  return { text, result: fightResult ? '复仇成功' : Lang[101492], isGood: true };
}

/** A fight at sea. */
export default class SeaFightLogItem extends viewCell {
  time!: Label;
  text!: Label;
  result!: Label;
  revengeButton!: Node;
  private fight?: GoldenRoadFightLogVo;
  private log?: SeaFightLogUI;

  init(
    index: number,
    { array, fatherUI }: ListData<GoldenRoadFightLogVo> & { fatherUI: SeaFightLogUI },
  ): void {
    const fight = array[index];
    this.node.active = !!fight;
    // An index past the end of the array leaves the cell hidden, with its old contents untouched.
    if (!fight) return;
    Object.assign(this, { fight, log: fatherUI });
    const { text, result, isGood, isOpen = false } = tellFight(fight);
    this.time.string = timeUtil.activeUseTime(fight.fightTime, false, true);
    this.text.string = text;
    this.result.string = result;
    getLabelColor(this.result, isGood ? 2 : 7);
    this.revengeButton.active = isOpen;
  }

  revenge(): void {
    if (this.fight) this.log?.revenge(this.fight);
  }
}
