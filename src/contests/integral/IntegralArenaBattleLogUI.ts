import LogPanel from '~/ui/kit/GameLog';

/** Fights won: the player's own, and those against him. */
const VICTORIES = [4001, 4003];

/** The player's fights in the contest of dans. */
export default class IntegralArenaBattleLogUI extends LogPanel {
  readonly type = 4;
  won = ({ cid }: { cid: number }): boolean => VICTORIES.includes(cid);
}
