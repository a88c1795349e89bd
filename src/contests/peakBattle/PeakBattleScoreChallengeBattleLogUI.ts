import type { Label } from '~/engine';
import GameLogPanel from '~/ui/kit/GameLog';
import Lang from '~/ui/Lang';

const BATTLES = 5;
/** Lines that tell of a challenge won, and of one withstood. */
const won: readonly number[] = [5002, 5003];

/** The battles of the score stage; opened with a kind it is the list of lucky ones of a draw. */
export default class PeakBattleScoreChallengeBattleLogUI extends GameLogPanel {
  title!: Label;
  type = BATTLES;
  sorted = false;
  won?: GameLogPanel['won'] = ({ cid }) => won.includes(cid);

  init(kind?: number, _opener?: unknown): void {
    if (!kind) return;
    this.type = kind;
    this.won = undefined;
  }

  start(): void {
    this.title.string = Lang[this.type === BATTLES ? 101552 : 102280];
    super.start();
  }
}
