import { isValid, type Node } from '~/engine';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import Lottery, { waits } from './Lottery';

/** The events for draws of equipment, heroes, gems and runes (10 to 13): the one whose panel was last open. */
class AllSummonData extends Lottery {
  /** Sets the dot of an event's button in the city. */
  checkNode(type: number, dot: Node): void {
    serviceProxy.getActivityRecruitInfo(
      { type },
      good(info => {
        if (isValid(dot)) dot.active = waits(type, info);
      }),
    );
  }

  getDescripe(): string {
    return this.descripe;
  }
  getlogList(): Lottery['logList'] {
    return this.logList;
  }
}

export default new AllSummonData();
