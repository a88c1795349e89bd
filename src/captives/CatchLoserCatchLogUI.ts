import GameLogPanel from '~/modes/GameLog';

/** Who caught whom, and what the captives did. */
export default class CatchLoserCatchLogUI extends GameLogPanel {
  type = 15;
}
