import Lang from '~/words/Lang';
import LoserList from './LoserList';

/** Who took a captive away from the player today. */
export default class CatchLoserDuoDiUI extends LoserList {
  readonly source = 'getSlaveMyWinerList';
  readonly nobody = Lang[105401];
}
