/*
 * Turns one record of a stake into a drawn bout. The fields ending in A and B become two sides,
 * and the title tells the round and whether the guess was right.
 */
import type { TopBattlefieldGuessRecordVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type Bout from '../tournament/Bout';
import type { Contender } from '../tournament/BoutSide';

/** A guess and how its bout ended: the winner stands on the left. */
export default class PeakBattlePeakGuessLogItem extends viewCell {
  bout!: Bout;

  init(index: number, { array }: ListData<TopBattlefieldGuessRecordVo>): void {
    const record = array[index];
    this.node.active = !!record;
    if (!record) return;
    const { round, betOnUserId, winUserId } = record;
    // Without a winner `won` stays undefined on both sides, so neither is marked as beaten.
    const side = (letter: 'A' | 'B'): Contender => {
      const userId = record[`userId${letter}`];
      return {
        userId,
        name: record[`name${letter}`],
        serverId: record[`serverId${letter}`],
        capacity: record[`power${letter}`],
        won: winUserId ? userId === winUserId : undefined,
        backed: userId === betOnUserId,
      };
    };
    const [a, b] = [side('A'), side('B')];
    const outcome = betOnUserId === winUserId ? '猜对了' : '猜错了';
    const title = winUserId ? `${format(Lang[102008], round)}  ${outcome}` : Lang[102007];
    // If B has won, the order turns to B, A; otherwise A stays on the left.
    this.bout.show({ title, sides: b.won ? [b, a] : [a, b] });
  }
}
