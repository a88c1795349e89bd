import LoserList from './LoserList';

/** Whom the player has beaten. */
export default class CatchLoserBaiJiangUI extends LoserList {
  readonly source = 'getSlaveMyLoserList';
}
