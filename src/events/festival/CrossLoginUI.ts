import { ladders } from '~/data/events/ladders';
import activeData from '~/data/stores/activeData';
import LadderPage from '~/events/ladders/LadderPage';
import festivalData from './CrossActivityData';

/** A present for each day of the festival on which the player comes. */
export default class CrossLoginUI extends LadderPage {
  readonly ladder = ladders.festivalLogin;

  protected override get store() {
    return festivalData;
  }

  protected override showTime(event: number): void {
    this.time?.of(activeData.getInfoByType(event), 'span');
  }
}
