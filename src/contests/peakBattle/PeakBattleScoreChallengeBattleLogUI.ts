import type { Label } from '~/engine';
import LogPanel from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

const BATTLES = 5;
/** Lines that tell of a challenge won, and of one withstood. */
const won: readonly number[] = [5002, 5003];

/** The battles of the score stage; opened with a kind it is the list of lucky ones of a draw. */
export default class PeakBattleScoreChallengeBattleLogUI extends LogPanel {
  title!: Label;
  type = BATTLES;
  sorted = false;
  won?: LogPanel['won'] = ({ cid }) => won.includes(cid);

  init(kind?: number, _opener?: unknown): void {
    if (!kind) return;
    this.type = kind;
    this.won = undefined;
  }

  start(): void {
    const isLucky = this.type !== BATTLES;
    this.title.string = Lang[isLucky ? 102280 : 101552];
    if (isLucky) this.log.none = Lang[104048];
    super.start();
  }
}
