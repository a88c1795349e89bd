/*
 * Lists those who ask for help and on closing leaves their number in `havePlayerSosNum`, which
 * decides about the hub's red dot.
 */
import Lang from '~/words/Lang';
import catchLoserData from './catchLoserData';
import LoserList from './LoserList';

/** Captives who ask the player for help. */
export default class CatchLoserSaveNuliUI extends LoserList {
  readonly source = 'getToMeSosSlaveList';
  readonly nobody = Lang[105436];

  afterClose(): void {
    if (this.hub?.isValid) catchLoserData.havePlayerSosNum = this.count;
    super.afterClose();
  }
}
