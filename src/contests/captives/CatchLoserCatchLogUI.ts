import LogPanel from '~/ui/kit/GameLog';

/** Who caught whom, and what the captives did. */
export default class CatchLoserCatchLogUI extends LogPanel {
  type = 15;
}
